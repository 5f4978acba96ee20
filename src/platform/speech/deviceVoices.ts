import type { Words } from './words'

/** Systems list voices for fun among the others. These are people, by the names that they have there. */
const people = {
  female:
    /(?:^|\s)(?:female|samantha|karen|moira|tessa|zira|hazel|susan|kyoko|haruka|ayumi|yuna|heami|tingting|ting-ting|meijia|mei-jia|huihui|yaoyao|hanhan|yating)\b|\+female3\b/i,
  male: /(?:^|\s)(?:male|daniel|aaron|alex|tom|arthur|david|mark|george|hattori|otoya|ichiro|li-mu|kangkang|zhiwei)\b|\+male2\b/i,
}
const longestWait = 3000

let arrival: Promise<void> | undefined

/** Browsers have their voices some time after they were first asked. Only the first sound waits for them. */
export function fetchVoices(): Promise<void> {
  return (arrival ??= new Promise((resolve) => {
    const speech = globalThis.speechSynthesis
    if (!speech) return resolve()
    addEventListener('click', allowSpeech, { once: true, capture: true })
    if (speech.getVoices().length) return resolve()
    speech.onvoiceschanged = () => resolve()
    setTimeout(resolve, longestWait)
  }))
}

/**
 * Some phones stay silent until something was said at a tap itself, and replies are said later. A text
 * without any sign blocks the voices of Linux.
 */
const allowSpeech = () =>
  speechSynthesis.speak(Object.assign(new SpeechSynthesisUtterance('.'), { volume: 0 }))

/** A voice for these words that needs no network: others send private talk to the servers of strangers. */
export async function findVoice(words: Words): Promise<SpeechSynthesisVoice | undefined> {
  await fetchVoices()
  const able = (globalThis.speechSynthesis?.getVoices() ?? []).filter(
    (voice) => isLocal(voice) && speaks(voice, words.lang),
  )
  return able.sort((one, other) => fitness(other, words) - fitness(one, words))[0]
}

/** Firefox takes those of Linux for a network’s. */
const isLocal = ({ localService, voiceURI }: SpeechSynthesisVoice) =>
  localService || voiceURI.startsWith('urn:moz-tts:speechd:')

/** "en_US" on Android; Mandarin may be "cmn". */
const tagOf = (lang: string) => lang.toLowerCase().replaceAll('_', '-').replace(/^cmn/, 'zh')

/** What Hong Kong calls Chinese is Cantonese. */
const speaks = ({ lang }: SpeechSynthesisVoice, wanted: string) =>
  tagOf(lang).split('-')[0] === tagOf(wanted).split('-')[0] && !/[-_]hk/i.test(lang)

/** Whose voice it is counts most, then the region, then what the user’s browser would take. */
function fitness(voice: SpeechSynthesisVoice, { lang, gender }: Words): number {
  const isOf = (known: string) => people[known as keyof typeof people]?.test(voice.name)
  return (
    (isOf(gender) ? 8 : 0) +
    (isOf('female') || isOf('male') ? 4 : 0) +
    (tagOf(voice.lang) === tagOf(lang) ? 2 : 0) +
    (voice.default ? 1 : 0)
  )
}
