import { endpoint, type Call } from '../frame/endpoint'
import { fail } from '../frame/failure'
import { number, optional, text } from '../frame/fields'
import { badFields } from '../frame/texts'
import { hum } from './hum'

interface Wish {
  text: string
  speechSpeed?: number
  voiceId?: string
  speechId?: string
}

/** That of a role without a voice of its own. */
const usualVoice = 'preset-amber'
const lowest = 110
const range = 160

/** The address says all about the sound, so nothing is kept. */
function speak({ fields, origin }: Call<Wish>) {
  const voice = fields.voiceId || (fields.speechId ?? fail(400, badFields)) || usualVoice
  const pitch = lowest + ([...voice].reduce((sum, sign) => sum + sign.codePointAt(0)!, 0) % range)
  const syllables = Math.ceil([...fields.text].length / 3 / (fields.speechSpeed || 1))
  return { url: `${origin}/sounds/speech/${pitch}-${Math.min(syllables, 99)}.wav` }
}

const fields = {
  text,
  speechSpeed: optional(number),
  voiceId: optional(text),
  speechId: optional(text),
}

const sound = endpoint(
  'GET',
  '/sounds/speech/:file',
  { open: true, fields: { file: text } },
  ({ fields: { file } }) => {
    const [, pitch, syllables] = /^(\d{3})-(\d{1,2})\.wav$/.exec(file) ?? fail(404, badFields)
    return new Response(hum(Number(syllables), Number(pitch)), {
      headers: { 'content-type': 'audio/wav', 'cache-control': 'public, max-age=86400' },
    })
  },
)

export const speechEndpoints = [
  endpoint('POST', '/ai/character/tts/v2', { fields }, speak),
  endpoint('POST', '/ai/character/tts', { fields }, speak),
  sound,
]
