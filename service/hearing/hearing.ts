import type { Narrator, Topic } from '../content/lines/voice'
import type { Translations } from '../frame/words'

type Language = keyof Translations

/** Tells whether words are said. */
type Hears = (words: RegExp) => boolean

/** Chinese has few borders to go by: in 我好想你, 好想 counts as a word, and 想你 as none. */
export const listen = (text: string, language: Language): Hears =>
  language === 'zh-Hans' ? (words) => words.test(text) : listenAtBorders(text, language)

/** Behind what Koreans in a hurry write together with the next word, and Chinese always: 我爸 counts as one. */
const behindHaste =
  /(?<=(?<!\p{L})(?:나|다|오늘|요즘|너무|정말|진짜|완전|많이){1,2}|[我你您他她它])/gu

/** Where words begin. Each one found holds a copy of the text, so a long one is looked through in parts. */
function* wordsBegin(text: string, language: Language): Generator<number> {
  const segmenter = new Intl.Segmenter(language, { granularity: 'word' })
  for (const { 0: part, index: start } of text.matchAll(/[^]{1,1000}(?=[\s、。]|$)|[^]{1,1000}/g))
    for (const { index } of segmenter.segment(part)) yield start + index
}

/**
 * Words count only where a word begins: あいつ doesn’t ask いつ, and who says 도망쳤어 has run away,
 * though 망쳤어 in it means that all went wrong.
 */
function listenAtBorders(text: string, language: Language): Hears {
  const afterHaste = Array.from(text.matchAll(behindHaste), ({ index }) => index)
  const begins = [0, ...wordsBegin(text, language), ...afterHaste]
  return (wanted) => {
    const here = new RegExp(wanted, `${wanted.flags}y`)
    return begins.some((index) => {
      here.lastIndex = index
      return here.test(text)
    })
  }
}

const crying =
  /\b(cr(y|ies|ied|ying)|sob(s|bed|bing)?|weep(s|ing)?)\b|泣|涙|哭|泪|울[고었]|운다|눈물/i

/** What somebody does stands between stars or in brackets. That is play, except crying. */
export const withoutDeeds = (message: string) =>
  message.replace(/\*[^*]*\*|（[^（）]*）|\([^()]*\)/g, (deed) => (crying.test(deed) ? deed : ''))

/** In a long message the first ones tell what it is about. */
const mostClauses = 50

/** Hears only what somebody says of their own day: “Don’t be sad” tells of no sorrow. */
function ownClauses(spoken: string, { harmless }: Narrator, language: Language) {
  const clauses = spoken.match(/[^,.!?…、。，！？\n]+[!?！？]*/g) ?? []
  return clauses
    .slice(0, mostClauses)
    .map((clause) => ({ clause, hears: listenAtBorders(clause, language) }))
    .filter(({ hears }) => !harmless.some(hears))
}

function listenForSorrow(spoken: string, narrator: Narrator, language: Language): Hears {
  const felt = ownClauses(spoken, narrator, language)
  return (words) => felt.some(({ hears }) => hears(words))
}

/** Whether a clause tells of a death, an illness or what others did. */
export function tellsGrief(clause: string, { griefs, despair }: Narrator): boolean {
  const said = clause.replace(/['’]/g, '')
  return griefs.some((words) => words.test(said)) && !despair.playful.test(said)
}

/** Whether something befell who says this. */
export const tellsMisfortune = (spoken: string, narrator: Narrator, language: Language): boolean =>
  ownClauses(spoken, narrator, language).some(
    ({ clause, hears }) => tellsGrief(clause, narrator) || narrator.misfortunes.some(hears),
  )

/** A greeting is answered by itself only where nothing follows that asks for more. */
export function topicOf(spoken: string, narrator: Narrator, language: Language): Topic {
  if (tellsMisfortune(spoken, narrator, language)) return 'sorrow'
  const { topics } = narrator
  const find = (text: string) => {
    const hears = listen(text, language)
    const hearsSorrow = listenForSorrow(text, narrator, language)
    const all = Object.keys(topics) as Topic[]
    const found = all.find((one) => (one === 'sorrow' ? hearsSorrow : hears)(topics[one][0]))!
    return found === 'laughter' && narrator.insistence.test(text) ? 'anything' : found
  }
  const [greeting] = topics.greeting
  if (!greeting.test(spoken)) return find(spoken)
  const rest = find(spoken.replace(greeting, '').replace(/^\P{L}+/u, ''))
  return rest === 'deed' || rest === 'anything' ? 'greeting' : rest
}
