import type { Message } from '../message'
import type { ActiveMod } from './activeMod'
import { blockOf, cardsIn, nextCard, standingCard, valuesIn, type Values } from './stateCard'

/** What the writer of a reply knows of mods and of the talk. */
interface Known {
  mods?: ActiveMod[]
  messages: Message[]
  variation: string
}

const hasCard = ({ source }: ActiveMod) => source.card?.enabled === true

export const modsWithCards = ({ mods = [] }: Pick<Known, 'mods'>) => mods.filter(hasCard)

export const withoutCards = <Task extends Pick<Known, 'mods'>>(task: Task): Task => ({
  ...task,
  mods: task.mods?.map((one) => ({ ...one, source: { ...one.source, card: undefined } })),
})

/** The values of a mod’s last block in the conversation. */
export function lastValues(active: ActiveMod, { messages }: Pick<Known, 'messages'>): Values {
  const { modId } = active.mod
  const last = messages.findLast(
    ({ chatRole, chatMessage }) => chatRole === 'AI' && cardsIn(chatMessage, modId).length,
  )
  return valuesIn(active, cardsIn(last?.chatMessage ?? '', modId).at(-1)?.data)
}

/** What a reply's blocks say, by the ids of their mods. */
export type SaidByMods = ReadonlyMap<string, Values>

export interface Block {
  modId: string
  text: string
}

/** A block for each mod with a card. What a model left out stays as it stood. */
export const blocksAfter = (task: Known, said: SaidByMods): Block[] =>
  modsWithCards(task).map((active) => {
    const { modId } = active.mod
    const before = lastValues(active, task)
    const values = before.map((value, index) => said.get(modId)?.[index] ?? value)
    return { modId, text: blockOf(modId, standingCard(active, values)) }
  })

/** The blocks below a reply that was written without a model. */
export const inventedBlocks = (task: Known, reply: string): string =>
  modsWithCards(task)
    .map((active) => {
      const told = { before: lastValues(active, task), reply, variation: task.variation }
      return `\n\n${blockOf(active.mod.modId, nextCard(active, told))}`
    })
    .join('')
