import { randomOf } from '../../../content/random'
import { shortened, wordsIn, type Translations } from '../../../frame/words'
import { examplesIn } from '../../../roles/exampleTurn'
import type { Role } from '../../../roles/role'
import { narrators } from '../../../content/lines/narrators'
import type { Narrator } from '../../../content/lines/voice'
import { endsInGrief, wasEarnest } from '../../../hearing/comfort'
import { despairIn, speaksOfOwnDeath } from '../../../hearing/despair'
import { listen, topicOf, withoutDeeds } from '../../../hearing/hearing'
import { heardIn, spokenLanguage } from '../../../hearing/spokenLanguage'
import type { Message } from '../../message'
import { readableWords } from '../../words'
import { isCardWriter } from '../prompt/cardWriting'
import type { Task } from '../writer'
import { freshOf, oldestOf } from './fresh'
import { isShared, voicesOf } from './voices'
import type { Script } from './recite'
import { isStepIn, nextOf, stepsOf } from './steps'

/** A name is said again after this many replies. */
const namePause = 4

/** A reply in rich text: an answer to what was said, then the story's next step. */
export function converse(task: Task): Script {
  return { text: replyOf(task) }
}

export function replyOf(task: Task): string {
  const { role, messages, settings, variation, takenBack = '' } = task
  const language = spokenLanguage(task)
  const voices = voicesOf(role)
  const narrator = narrators[language]
  const told = messages.filter(({ chatRole }) => chatRole === 'AI').map((one) => one.chatMessage)
  const steps = stepsOf(voices, role.characterRoleId)
  const next = nextOf(steps, told)[language]

  const last = messages.at(-1)
  if (last?.chatRole !== 'USER') return next
  const heard = heardIn(language, last.chatMessage)
  const { topic, lines, gestures } = answersTo(task, withoutDeeds(heard).trim(), language)
  const random = randomOf(variation)
  const before = [...told, takenBack]
  const isSad = topic === 'sorrow'
  const memory = isSad ? undefined : recalled(task, heard, narrator)
  const said = memory ?? freshOf(lines, before, random)
  // Who goes on grieving is comforted again rather than told a story.
  const gesture = freshOf([gestures], before, random) ?? (isSad && oldestOf(gestures, before))
  const showsGesture = gesture && (!said || settings?.templateStyle === 'story')
  const { call = narrator.call } = voices[language]
  const introduces = topic === 'identity' && isShared(voices)
  const speech =
    said && (introduces ? introduced(said, role, language) : called(said, told, task, call))
  const answer = [showsGesture && `*${gesture}*`, speech]

  const isAsked = /[?？]\s*$/.test(last.chatMessage) && isStepIn(told.at(-1) ?? '', steps)
  const isEnough = said && (isAsked || topic === 'farewell' || /[?？]$/.test(said))
  const storyWaits = isEnough || isSad
  return [...answer, !storyWaits && next].filter(Boolean).join('\n\n')
}

/** What can be said about a message: in the role's own lines, its voice's and the narrator's. */
function answersTo(task: Task, spoken: string, language: keyof Translations) {
  const { role } = task
  const { knows = [], answers } = voicesOf(role)[language]
  const narrator = narrators[language]
  const isInvention = isCardWriter(role.characterRoleId)
  const isGrieving =
    endsInGrief(task, isInvention) ||
    (!isInvention && speaksOfOwnDeath(spoken, narrator, () => wasEarnest(task)))
  const about = topicOf(spoken, narrator, language)
  // What is sad about somebody who is being invented belongs on their card.
  const said = isInvention && about === 'sorrow' ? 'anything' : about
  const topic = isGrieving ? 'sorrow' : said
  const [, ...gestures] = narrator.topics[topic]
  // Who has lost a teacher wants comfort, and no story of another one.
  const heard = isGrieving ? [] : knows
  // Who is tired of work needs no word about work.
  const feeling = topic === 'sorrow' && narrator.topics.sorrow[0].exec(spoken)?.[0]
  const hears = listen(feeling || spoken, language)
  const known = heard.filter(([words]) => hears(words)).flatMap(([, ...lines]) => lines)
  const own = topic === 'anything' ? examplesOf(role, language) : []
  return { topic, lines: [own, known, answers[topic] ?? []], gestures }
}

/** What the role says in its author’s examples of how it talks. */
const examplesOf = ({ talkExample }: Role, language: keyof Translations) =>
  examplesIn(language, talkExample)
    .filter(({ roleType }) => roleType === 'ai')
    .map(({ content }) => content)

/** Asked whether they remember, roles say what they do, and first what the user asked them to. */
function recalled(task: Task, heard: string, narrator: Narrator) {
  const [words, line] = narrator.recall
  if (!words.test(heard)) return undefined
  const { marked = [], memories = [], variation } = task
  const mayBeSaid = (text: string) => !!text && !despairIn(text, narrator)
  const asked = marked
    .filter(({ chatRole }) => chatRole === 'USER')
    .map(quoteOf)
    .filter(mayBeSaid)
  const noted = memories.map(({ atomValue }) => atomValue).filter(mayBeSaid)
  const known = asked.length ? asked : noted
  const memory = known[Math.floor(randomOf(variation)() * known.length)]
  return memory && line.replace('{memory}', () => memory)
}

const longestQuote = 160

const quoteOf = (message: Message) =>
  shortened(readableWords(message).replace(/\s+/g, ' '), longestQuote)

const introduced = (said: string, { roleName }: Role, language: keyof Translations) =>
  narrators[language].introduction.replace('{name}', () => wordsIn(language, roleName)) + said

/** Now and then the user is called by the name that they chose. */
function called(said: string, told: string[], { settings }: Task, call: string): string {
  const name = settings?.userName?.trim()
  if (!name || told.slice(-namePause).some((text) => text.includes(name))) return said
  return call.replace('{name}', () => name) + said
}
