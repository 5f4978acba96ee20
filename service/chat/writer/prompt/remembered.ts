import { endsOf } from '../../../model/endsOf'
import { tokensOfFrame } from '../../../model/tokens'
import type { Memory } from '../../memory'
import type { Message } from '../../message'
import type { Task } from '../writer'
import type { Section } from './section'
import { fitting } from './tokenBudget'

/**
 * What the role remembers of the time before the talk that it still reads. The talk tells the rest, so
 * that this changes only when the talk’s beginning moves.
 */
export function rememberedBefore(first: Message | undefined, task: Task, room: number): Section[] {
  const { memories = [] } = task
  const sections = memories
    .filter(({ tellsUntil = 0 }) => !first || tellsUntil < first.position)
    .map((memory) => ({ ...memory, key: 'memory' as const, text: textOf(memory, room) }))
  const chosen = new Set(fitting(byWorth(sections), room))
  return sections.filter((section) => chosen.has(section))
}

const textOf = ({ atomValue }: Memory, room: number) =>
  endsOf(`You remember: ${atomValue}`, room - tokensOfFrame)

/** The most important first. Small models rate most alike: equal ones are picked from all times. */
function byWorth<One extends Memory>(memories: One[]): One[] {
  const counts = new Map<number, number>()
  return memories
    .map((memory) => {
      const place = counts.get(memory.importance) ?? 0
      counts.set(memory.importance, place + 1)
      return { memory, rank: rankOf(place) }
    })
    .sort((one, other) => other.memory.importance - one.memory.importance || other.rank - one.rank)
    .map(({ memory }) => memory)
}

/** Ranks the first place highest, then each 64th, each 32nd…: the best are always spread evenly. */
const rankOf = (place: number) => place & -place || Infinity
