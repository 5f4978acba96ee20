import { addressOf, headersOf, type Server } from '../../../model/server'
import { presetVoices, type PresetId } from '../../voices/presets'

/** What most servers call their voices, in the order of ours. Each of them speaks every language. */
const usual = ['nova', 'ash', 'shimmer', 'echo', 'alloy', 'coral', 'onyx', 'sage', 'fable']
const longestLookUp = 5000

interface Voices {
  names: string[]
  /** The first one speaks for our first, and so on. */
  areInOrder: boolean
}

/** By address. */
const known = new Map<string, Promise<Voices>>()

/** The voices of a server, or those of `SPEECH_VOICES` where its own list doesn’t do. */
export async function listVoices(server: Server): Promise<Voices> {
  const chosen = process.env.SPEECH_VOICES?.split(',').map((name) => name.trim())
  if (chosen?.[0]) return { names: chosen, areInOrder: true }
  const list = known.get(server.url) ?? askVoices(server)
  known.set(server.url, list)
  list.catch(() => known.delete(server.url))
  return list
}

/** They are asked for anew: after a failure, the server may have others. */
export const forgetVoices = (server: Server) => void known.delete(server.url)

type Listed = string | { id?: string; voice_id?: string; name?: string }

async function askVoices(server: Server): Promise<Voices> {
  const answer = await fetch(addressOf(server, 'audio/voices'), {
    signal: AbortSignal.timeout(longestLookUp),
    headers: headersOf(server),
  })
  // Many servers have no list. One that is starting may have it soon.
  if (answer.status >= 429) throw new Error(`it answers ${answer.status}`)
  const told = (await answer.json().catch(() => undefined)) as { voices?: Listed[] } | undefined
  const listed = Array.isArray(told?.voices) ? told.voices : []
  const names = listed.flatMap((one) =>
    typeof one === 'string' ? one : (one.id ?? one.voice_id ?? one.name ?? []),
  )
  return names.length && !names.includes('nova')
    ? { names, areInOrder: false }
    : { names: usual, areInOrder: true }
}

const languages: Record<string, string> = { a: 'en', b: 'en', j: 'ja', z: 'zh' }

/** "jf_alpha" is a Japanese woman, and "ja_JP-…" somebody Japanese. Other names tell nothing. */
function tellsOf(name: string): { language?: string; gender?: string } {
  const [, letter, sex] = /^([a-z])([fm])_/.exec(name) ?? []
  if (letter)
    return { language: languages[letter] ?? letter, gender: sex === 'f' ? 'female' : 'male' }
  return { language: /^([a-z]{2})[-_][A-Z]{2}\b/.exec(name)?.[1] }
}

/** Who of them speaks for one of ours, if anybody knows the language. */
export function voiceFor({ names, areInOrder }: Voices, speaker: PresetId, lang: string) {
  const nthOf = (some: typeof presetVoices) => some.findIndex(({ voiceId }) => voiceId === speaker)
  const able = names.filter((name) =>
    [undefined, lang.slice(0, 2)].includes(tellsOf(name).language),
  )
  const own = areInOrder && names[nthOf(presetVoices)]
  if (own && able.includes(own)) return own
  const { gender } = presetVoices[nthOf(presetVoices)]!
  const alike = able.filter((name) => tellsOf(name).gender === gender)
  return alike.length
    ? alike[nthOf(presetVoices.filter((voice) => voice.gender === gender)) % alike.length]
    : able[nthOf(presetVoices) % able.length]
}
