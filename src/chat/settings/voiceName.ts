/*
 * Looks up the name to show for a voice id, first among the user's own and the preset voices, and
 * in the older list when no presets came.
 */
import { requestUrl } from '@/api/endpoints'
import { load } from '@/api/load'

declare module '@/api/answers' {
  interface Answers {
    'GET /ai/character/voice/list': Voices
    'GET /ai/character/role/speechList': { speechList?: OlderVoice[] }
  }
}

interface Voice {
  voiceId: string
  voiceName: string
}

/** Those that were there before there were presets. */
interface OlderVoice {
  value: string | number
  text: string
}

interface Voices {
  presetVoices?: Voice[]
  customVoices?: Voice[]
}

/** The name of a voice; undefined when nobody knows it. */
export async function findVoiceName(id: string): Promise<string | undefined> {
  // A failed request counts as an empty list and so leads to the older one, whose own failure
  // reaches the caller.
  const { presetVoices = [], customVoices = [] } = await load(requestUrl.voiceList).catch(
    (): Voices => ({}),
  )
  if (!presetVoices.length) return findOlderVoiceName(id)
  return [...customVoices, ...presetVoices].find(({ voiceId }) => voiceId === id)?.voiceName
}

async function findOlderVoiceName(id: string): Promise<string | undefined> {
  const { speechList = [] } = await load(requestUrl.speechList)
  // Older ids may be numbers: 12 matches "12".
  return speechList.find(({ value }) => String(value) === id)?.text
}
