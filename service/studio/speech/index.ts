/*
 * Turns a text into the address of a sound, and serves the sound at that address. Both POST paths
 * share speak, which settles on a voice the reader may hear before it asks soundOf. The GET path
 * first looks for a sound made by the speech server; failing that, the file name itself says what
 * to hum.
 */
import { endpoint, type Asker, type Call } from '../../frame/endpoint'
import { fail } from '../../frame/failure'
import { number, optional, text } from '../../frame/fields'
import { sendFile } from '../../frame/sendFile'
import { badFields } from '../../frame/texts'
import { usualVoice } from '../voices/presets'
import { isAudible, isFromLibrary, requireAudibleVoice, voices } from '../voices/voice'
import { hum } from './hum'
import { sendMade } from './server/sendMade'
import { soundMaker, soundOf } from './soundOf'

interface Wish {
  text: string
  speechSpeed?: number
  voiceId?: string
  speechId?: string
  inviteCode?: string
}

async function speak({ fields, ...reader }: Call<Wish>) {
  // An empty voiceId gives way to speechId. If that is absent the call fails, but if it is empty
  // the usual voice speaks.
  const asked = fields.voiceId || (fields.speechId ?? fail(400, badFields)) || usualVoice()
  // Others still go by voices that were deleted, or that are private again.
  const voice = isAudible(reader, asked) ? asked : usualVoice(genderOf(reader, asked))
  // Counts the voice that really speaks, not the one asked for.
  if (isFromLibrary(voice)) countUse(reader, voice)
  return { url: await soundOf(reader, { ...fields, voice }) }
}

/**
 * A voice no longer stored has no gender, and usualVoice then gets undefined.
 */
const genderOf = ({ store }: Asker, voiceId: string) =>
  store.get(voices, voiceId.toLowerCase())?.gender

function countUse(reader: Asker, voiceId: string) {
  const voice = requireAudibleVoice(reader, voiceId.toLowerCase())
  reader.store.put(voices, { ...voice, useCount: voice.useCount + 1 })
}

const fields = {
  text,
  speechSpeed: optional(number),
  voiceId: optional(text),
  speechId: optional(text),
  inviteCode: optional(text),
}

const sound = endpoint(
  'GET',
  '/sounds/speech/:file',
  { open: true, fields: { file: text } },
  ({ fields: { file }, store, request }) => {
    const made = soundMaker(store).find(file.replace(/\.mp3$/, ''))
    if (made) return sendMade(request, made)
    // "180-12.wav" hums 12 syllables at a pitch of 180. The name holds all that is needed, so
    // nothing is stored, and the answer may be cached for a day.
    const [, pitch, syllables] = /^(\d{3})-(\d{1,2})\.wav$/.exec(file) ?? fail(404, badFields)
    return sendFile(request, hum(Number(syllables), Number(pitch)), {
      'content-type': 'audio/wav',
      'cache-control': 'public, max-age=86400',
    })
  },
)

export const speechEndpoints = [
  endpoint('POST', '/ai/character/tts/v2', { fields }, speak),
  endpoint('POST', '/ai/character/tts', { fields }, speak),
  sound,
]
