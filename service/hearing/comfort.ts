import { narrators } from '../content/lines/narrators'
import type { Topic } from '../content/lines/voice'
import { tellsDespair, tellsMisfortune, topicOf } from './hearing'
import { heardIn, spokenLanguage, wholeIn, type Talk } from './spokenLanguage'

/** Empty when the other one has spoken last. */
function lastSaid({ messages }: Talk): string {
  const last = messages.at(-1)
  return last?.chatRole === 'USER' ? last.chatMessage : ''
}

/** Whether somebody who doesn’t want to live waits for an answer. */
export function endsInDespair(talk: Talk): boolean {
  const language = spokenLanguage(talk)
  return tellsDespair(wholeIn(language, lastSaid(talk)), narrators[language])
}

/** What somebody says who only takes comfort. */
const quietTopics: Topic[] = ['thanks', 'sorry', 'unsure', 'yes', 'no']

/** Whether somebody waits for an answer whom something befell. That is no move in any game. */
export function endsInGrief(talk: Talk): boolean {
  const language = spokenLanguage(talk)
  const narrator = narrators[language]
  const said = heardIn(language, lastSaid(talk))
  if (tellsMisfortune(said, narrator, language)) return true
  if (!said || !hasGrieved(talk)) return false
  return !/[\p{L}\p{N}]/u.test(said) || quietTopics.includes(topicOf(said, narrator, language))
}

/** What somebody says who may still think of their grief. */
export const grievingTopics: readonly Topic[] = [
  ...quietTopics,
  'sorrow',
  'love',
  'anything',
  'deed',
]

/** How many messages later that is. */
const griefLasts = 6

/**
 * Whether somebody told of a misfortune, and has neither agreed nor spoken of anything else since. Who
 * didn’t want to live is thought of in any case.
 */
export function hasGrieved(talk: Talk): boolean {
  const language = spokenLanguage(talk)
  const narrator = narrators[language]
  const earlier = talk.messages
    .filter(({ chatRole }) => chatRole === 'USER')
    .slice(0, -1)
    .slice(-griefLasts)
    .map(({ chatMessage }) => heardIn(language, chatMessage))
  if (earlier.some((said) => tellsDespair(said, narrator))) return true
  for (const said of earlier.reverse()) {
    if (tellsMisfortune(said, narrator, language)) return true
    const topic = topicOf(said, narrator, language)
    if (topic === 'thanks' || topic === 'yes' || !grievingTopics.includes(topic)) return false
  }
  return false
}

export const firstLifeline = (talk: Talk): string => narrators[spokenLanguage(talk)].lifeline[0]

/** In every language. */
export const firstLifelines = Object.values(narrators).map(({ lifeline }) => lifeline[0])

/** What anybody says to somebody who doesn’t want to live, and still to what they say next. */
export function lifelineFor(talk: Talk): string | undefined {
  const before = talk.messages.findLast(({ chatRole }) => chatRole === 'AI')
  if (before && firstLifelines.includes(before.chatMessage))
    return narrators[spokenLanguage(talk)].lifeline[1]
  return endsInDespair(talk) ? firstLifeline(talk) : undefined
}
