import { fail } from '../../../frame/failure'
import { sendFile } from '../../../frame/sendFile'
import { badFields } from '../../../frame/texts'
import type { MadeSound } from './MadeSound'

const headers = { 'content-type': 'audio/mpeg', 'cache-control': 'no-store' }

/**
 * Answers a sound while it is made. Apple’s player asks for exact stretches, and plays nothing whose
 * length it doesn’t know: it gets the sound when all of it is there.
 */
export async function sendMade(request: Request, sound: MadeSound): Promise<Response> {
  const range = request.headers.get('range') ?? 'bytes=0-'
  if (sound.state === 'making' && range === 'bytes=0-')
    // A proxy would keep the beginning until there is more.
    return new Response(sound.stream(), {
      headers: { ...headers, 'x-accel-buffering': 'no' },
    })
  return sendFile(request, (await sound.whole()) ?? fail(404, badFields), headers)
}
