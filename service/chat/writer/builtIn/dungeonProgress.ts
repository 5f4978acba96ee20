import type { Message } from '../../message'

/** What the player has. The state block of each reply tells it, so that the next one can go on. */
export interface Progress {
  /** Counts on over the nights. In each, the signature, every room and the end are one round. */
  round: number
  life: number
  nerve: number
  fondness: number
  gold: number
  items: string[]
}

export type Place = Record<'location' | 'time' | 'mood', string>

export const beginning: Progress = {
  round: 0,
  life: 20,
  nerve: 10,
  fondness: 10,
  gold: 3,
  items: [],
}

type Names = Record<'keeper' | 'life' | 'nerve' | 'fondness', string>

export function stateBlock(
  { round, life, nerve, fondness, gold, items }: Progress,
  names: Names,
  place: Place,
): string {
  const state = {
    scene: { ...place, round },
    status: [
      { key: 'life', icon: '❤️', label: names.life, current: life, max: 20 },
      { key: 'nerve', icon: '🔥', label: names.nerve, current: nerve, max: 20 },
    ],
    relationships: [{ target: names.keeper, label: names.fondness, affinity: fondness, max: 100 }],
    inventory: { gold, items: items.map((name) => ({ id: name, name, count: 1, type: 'key' })) },
  }
  return `<state>${JSON.stringify(state)}</state>`
}

export const hasState = ({ chatRole, chatMessage }: Message): boolean =>
  chatRole === 'AI' && chatMessage.includes('<state>')

export function readProgress(reply = ''): Progress | undefined {
  const block = /<state>([^<]*)<\/state>/.exec(reply)?.[1]
  if (!block) return undefined
  try {
    const { scene, status, relationships, inventory } = JSON.parse(block)
    return {
      round: scene.round,
      life: status[0].current,
      nerve: status[1].current,
      fondness: relationships[0].affinity,
      gold: inventory.gold,
      items: inventory.items.map((item: { name: string }) => item.name),
    }
  } catch {
    // The user may have rewritten the reply.
    return undefined
  }
}
