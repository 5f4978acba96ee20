import { endsOf } from '../../../model/endsOf'
import { tokensOfFrame } from '../../../model/tokens'
import { wordsWithoutChoices } from '../../words'
import type { Task } from '../writer'
import { namesIn } from './names'
import type { Section } from './section'
import { fitting, roomForAsides } from './tokenBudget'

/** So many long messages share what there is room for. Of short ones there may be more. */
const mostLong = 4

/**
 * What the user has asked to be remembered, oldest first. It stands there even while the talk tells it,
 * so that every prompt begins alike.
 */
export function markedIn(task: Task): Section[] {
  const { marked = [], holds } = task
  const { name, user } = namesIn(task)
  const room = roomForAsides(holds)
  const longest = room / Math.min(mostLong, marked.length) - tokensOfFrame
  const newestFirst = marked.toReversed().map((message): Section => {
    const speaker = message.chatRole === 'AI' ? name : user
    const words = wordsWithoutChoices(message)
    const text = words && `Always remember what ${speaker} said: ${words}`
    return { key: 'memory', text: endsOf(text, longest) }
  })
  return fitting(newestFirst, room).reverse()
}
