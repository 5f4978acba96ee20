import { requestUrl } from '@/api/endpoints'
import { load } from '@/api/load'

interface Voice {
  voiceId: string
  voiceName: string
}

interface Voices {
  presetVoices?: Voice[]
  customVoices?: Voice[]
}

/** The name of a voice; undefined when nobody knows it. */
export async function findVoiceName(id: string): Promise<string | undefined> {
  const { presetVoices = [], customVoices = [] } = await load<Voices>(requestUrl.voiceList).catch(
    (): Voices => ({}),
  )
  if (!presetVoices.length) return findOlderVoiceName(id)
  return [...customVoices, ...presetVoices].find(({ voiceId }) => voiceId === id)?.voiceName
}

async function findOlderVoiceName(id: string): Promise<string | undefined> {
  type Voices = { speechList?: { value: string | number; text: string }[] }
  const { speechList = [] } = await load<Voices>(requestUrl.speechList)
  return speechList.find(({ value }) => String(value) === id)?.text
}
