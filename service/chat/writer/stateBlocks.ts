import type { ActiveMod } from '../mods/partsOfMod'
import { blockOf, cardsIn, nextCard, valuesIn, type Values } from '../mods/stateCard'
import type { Task } from './writer'

const hasCard = ({ source }: ActiveMod) => source.card?.enabled === true

export const modsWithCards = ({ mods = [] }: Pick<Task, 'mods'>) => mods.filter(hasCard)

/** The values of a mod’s last block in the conversation. */
export function lastValues(active: ActiveMod, { messages }: Pick<Task, 'messages'>): Values {
  const { modId } = active.mod
  const last = messages.findLast(
    ({ chatRole, chatMessage }) => chatRole === 'AI' && cardsIn(chatMessage, modId).length,
  )
  return valuesIn(active, cardsIn(last?.chatMessage ?? '', modId).at(-1)?.data)
}

/** One block for each mod with a card. They go on from the last ones where a reply said nothing. */
export const blocksAfter = (task: Task, reply: string, said: SaidByMods = new Map()): string =>
  modsWithCards(task)
    .map((active) => {
      const { modId } = active.mod
      const before = lastValues(active, task)
      const told = { before, said: said.get(modId) ?? [], reply, variation: task.variation }
      return `\n\n${blockOf(modId, nextCard(active, told))}`
    })
    .join('')

/** By the ids of mods. */
export type SaidByMods = ReadonlyMap<string, Values>
