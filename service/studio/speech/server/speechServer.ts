import { addressOf, headersOf, reasonOf, type Server } from '../../../model/server'
import { listVoices, voiceFor } from './serverVoices'

/** Most servers know this name, whatever speaks there. */
const modelName = () => process.env.SPEECH_MODEL || 'tts-1'

interface SpokenLine {
  input: string
  voice?: string
  speed: number
}

/** Has a line spoken, and answers its sound as it comes. Servers refuse fields that they don’t know. */
export async function askSpeech(server: Server, line: SpokenLine, signal: AbortSignal) {
  const answer = await fetch(addressOf(server, 'audio/speech'), {
    method: 'POST',
    signal,
    headers: { 'content-type': 'application/json', ...headersOf(server) },
    body: JSON.stringify({ model: modelName(), ...line, response_format: 'mp3' }),
  })
  const type = answer.headers.get('content-type') ?? 'nothing'
  if (answer.ok && /^audio\/(mpeg|mp3)/.test(type)) return answer.body!
  await answer.body?.cancel()
  throw new Error(`it answers ${answer.ok ? `${type} in place of an mp3` : answer.status}`)
}

/** Has it say a word, which proves address, key, model and voice at once, and wakes the model. */
export async function describeSpeech(server: Server): Promise<string> {
  try {
    const voice = voiceFor(await listVoices(server), 'preset-amber', 'en-US')
    const sound = await askSpeech(
      server,
      { input: 'Hello.', voice, speed: 1 },
      AbortSignal.timeout(60_000),
    )
    await sound.cancel()
    return `The characters speak by ${modelName()} at ${server.url}.`
  } catch (error) {
    const address = addressOf(server, 'audio/speech')
    return `The characters’ devices speak for them: ${address} doesn’t, ${reasonOf(error)}.`
  }
}
