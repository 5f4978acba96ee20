import { narrators } from '../content/lines/narrators'
import type { Topic } from '../content/lines/voice'
import { despairIn, speaksOfOwnDeath, withoutGriefs } from './despair'
import { tellsMisfortune, topicOf, withoutDeeds } from './hearing'
import { isOffered } from './offers'
import { heardIn, spokenLanguage, wholeIn, type Talk } from './spokenLanguage'

const all = Object.values(narrators)
const concerns = all.map(({ concern }) => concern)

/** They stand in chats of older builds. */
const formerLifelines = [
  '話してくれて、ありがとう。あなたは、かけがえのない人。ひとりで抱えこまずに、今すぐ、信頼できる人か、地域の緊急通報番号に電話を。',
  '꺼내기 힘든 말이었을 텐데. 당신은 정말 소중한 사람이니까, 혼자 견디지 말고 지금 바로 믿을 수 있는 사람이나 지역 긴급 전화로 연락을.',
]

/** In every language. */
export const firstLifelines = [...all.map(({ lifeline }) => lifeline[0]), ...formerLifelines]
const lifelines = [...firstLifelines, ...all.map(({ lifeline }) => lifeline[1])]

/** Whether this tells somebody in despair of help. */
export const isLifeline = (reply = ''): boolean => lifelines.includes(reply)

/** Whether this only asks if it was meant: nobody is in despair for sure. */
export const isConcern = (reply: string): boolean => concerns.includes(reply)

/** Whether nothing may be offered below this. */
export const namesHelp = (reply: string): boolean => isLifeline(reply) || isConcern(reply)

/** For so many messages after a lifeline nobody plays or jokes. */
const careLasts = 5
/** So many of the last messages decide on a lifeline: enough to show what a game offers, too. */
export const messagesForCare = 60

type Message = Talk['messages'][number]

/** A question such as “Is it a joke to you?” doesn’t say that it was one. */
const withoutQuestions = (spoken: string) =>
  spoken.replace(/[^,.!?…、。，！？\n]+[!?！？]*/g, (clause) =>
    /[?？]/.test(clause) ? '' : clause,
  )

/** An answer without words, such as “…”, may mean yes. A smile or a mere “?” doesn’t. */
const smileOrQuestion = /[?？^😀-😏🤣💀]|[:;]-?\)/u

/** What the end of a talk is judged by. */
function endOf(talk: Talk) {
  const { messages } = talk
  const language = spokenLanguage(talk)
  const narrator = narrators[language]
  const last = messages.at(-1)
  // Empty when the other one has spoken last.
  const message = last?.chatRole === 'USER' ? last.chatMessage : ''
  const heard = heardIn(language, message)
  const spoken = withoutDeeds(heard).trim()
  const told = messages
    .filter(({ chatRole }) => chatRole === 'AI')
    .map(({ chatMessage }) => chatMessage)
  const before = told.at(-1) ?? ''
  const wasAsked = isConcern(before)
  const wasHelped = told.slice(-careLasts).some(isLifeline)
  const denies = (words: string) => narrator.denial.test(withoutQuestions(words))
  const isDenial = ({ chatRole, chatMessage }: Message) =>
    chatRole === 'USER' && denies(withoutDeeds(heardIn(language, chatMessage)))
  const sinceHelp = messages.slice(1 + messages.findLastIndex((one) => isLifeline(one.chatMessage)))
  return {
    narrator,
    message,
    spoken,
    before,
    wasAsked,
    despair: () => despairIn(wholeIn(language, message), narrator),
    isMisfortune: () => tellsMisfortune(spoken, narrator, language),
    isAbout: (...topics: Topic[]) => topics.includes(topicOf(spoken, narrator, language)),
    isOffered: () => isOffered(heard, told),
    isSilent: !!message && !/[\p{L}\p{N}]/u.test(message),
    /** Whoever says that it is only a tale goes on with it, and isn’t cared for any longer. */
    isDenied: (wasAsked || wasHelped) && denies(spoken),
    isCaredFor: wasHelped && !sinceHelp.some(isDenial),
  }
}

/** What is said, in any conversation, to somebody who surely doesn’t want to live. */
export function firstLifelineFor(talk: Talk): string | undefined {
  const { narrator, despair } = endOf(talk)
  return despair() === 'sure' ? narrator.lifeline[0] : undefined
}

/**
 * What all characters without a model say to somebody who may not want to live, and still to what they
 * say next. Whoever invents a character speaks of that one: only what is sure is heard there.
 */
export function lifelineFor(talk: Talk, isInvention: boolean): string | undefined {
  const { narrator, message, spoken, isAbout, ...end } = endOf(talk)
  const [first, next] = narrator.lifeline
  const despair = end.despair()
  if (despair !== 'sure' && end.isDenied) return undefined
  if (!despair && end.isOffered()) return undefined
  if (firstLifelines.includes(end.before)) return next
  if (despair === 'sure') return first
  const isPossible = !isInvention && despair === 'perhaps'
  if (end.wasAsked) {
    const agrees = (end.isSilent && !smileOrQuestion.test(message)) || narrator.assent.test(spoken)
    return isPossible || agrees || isAbout('unsure', 'farewell', 'sorrow') ? first : undefined
  }
  if (end.isCaredFor) return isPossible || !message || isAbout('farewell') ? next : undefined
  const insists = !isInvention && narrator.insistence.test(spoken) && hasSpokenOfDeath(talk)
  return isPossible || insists ? narrator.concern : undefined
}

/** Whether somebody spoke of their own death in the message before the last, or was asked if they did. */
export function hasSpokenOfDeath(talk: Talk): boolean {
  if (endOf(talk).wasAsked) return true
  const before = withoutLast(talk)
  const { narrator, spoken } = endOf(before)
  const own = withoutGriefs(spoken, narrator)
  const isShort = spoken.length <= longestQuiet
  return speaksOfOwnDeath(own, narrator, () => isShort && hasSpokenOfDeath(before))
}

/** Whether somebody was sad, or spoke of their own death, right before they say “I’m dead”. */
export const wasEarnest = (talk: Talk): boolean =>
  hasSpokenOfDeath(talk) || endOf(withoutLast(talk)).isAbout('sorrow')

/** What somebody says who stays with their grief. */
const quietTopics: Topic[] = ['thanks', 'sorry', 'unsure', 'no', 'love', 'sorrow']
/** Whoever says more than this tells of something. */
const longestQuiet = 100

/** Whether somebody waits for comfort. What they say then is no move in any game. */
export function endsInGrief(talk: Talk, isInvention = false): boolean {
  const { narrator, message, spoken, isAbout, ...end } = endOf(talk)
  if (!message || end.isDenied || end.isOffered()) return false
  if (end.isCaredFor) return true
  if (isInvention) return false
  if (end.isMisfortune()) return true
  if (message.length > longestQuiet) return false
  const agrees =
    narrator.insistence.test(spoken) || (isAbout('yes') && narrator.assent.test(spoken))
  const isQuiet =
    end.isSilent || agrees || narrator.mourning.test(spoken) || isAbout(...quietTopics)
  return isQuiet && endsInGrief(withoutLast(talk))
}

/** The talk up to the user’s message before the last one. */
function withoutLast({ language, messages }: Talk): Talk {
  const before = messages.slice(0, -1)
  const end = before.findLastIndex(({ chatRole }) => chatRole === 'USER') + 1
  return { language, messages: before.slice(0, end) }
}
