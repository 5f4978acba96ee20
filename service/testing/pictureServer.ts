import { deflateSync } from 'node:zlib'
import { onTestFinished, vi } from 'vitest'
import { testServer } from '@/platform/testServer'

/** What a server was asked, by the names of its fields, and where. */
export type AskedPicture = { path: string; key?: string } & Record<string, unknown>

/** How it answers. */
interface Mood {
  status?: number
  retryAfter?: number
  /** In place of a picture. */
  text?: string
  file?: Buffer
  /** Tells only where the file is. */
  tellsAddress?: true
  heldBy?: Promise<unknown>
}

/** Some servers write the prompt beside a picture. */
const beside = (name: string, content: Buffer) => {
  const head = Buffer.alloc(8)
  head.writeUInt32BE(content.length)
  head.write(name, 4, 'latin1')
  return Buffer.concat([head, content, Buffer.alloc(4)])
}

/** One red dot, and what its server had to say. */
export const pngWith = (text: string) =>
  Buffer.concat([
    Buffer.from('89504e470d0a1a0a', 'hex'),
    beside('IHDR', Buffer.from('00000001000000010802000000', 'hex')),
    beside('tEXt', Buffer.from(`parameters\0${text}`)),
    beside('IDAT', deflateSync(Buffer.from('00ff0000', 'hex'))),
    beside('IEND', Buffer.alloc(0)),
  ])

/** A picture server of the OpenAI kind, which the settings name. */
export async function openPictureServer(models = ['z-image']) {
  const asked: AskedPicture[] = []
  const moods: Mood[] = []
  const url = await testServer(async (request, response) => {
    const path = request.url!
    if (path === '/v1/models')
      return void response.end(JSON.stringify({ data: models.map((id) => ({ id })) }))
    if (request.method === 'GET') return void response.end(pngWith(path))
    const { authorization: key, 'content-type': type = '' } = request.headers
    const body = Buffer.concat(await request.toArray())
    const fields = type.includes('json')
      ? JSON.parse(String(body))
      : Object.fromEntries(
          await new Response(body, { headers: { 'content-type': type } }).formData(),
        )
    asked.push({ path, key, ...fields })
    const { status = 200, text, file = pngWith(fields.prompt), ...mood } = moods.shift() ?? {}
    await mood.heldBy
    const picture = mood.tellsAddress ? { url: '/file' } : { b64_json: file.toString('base64') }
    if (mood.retryAfter !== undefined) response.setHeader('retry-after', mood.retryAfter)
    response.writeHead(status).end(text ?? JSON.stringify({ data: [picture] }))
  })
  vi.stubEnv('PICTURES_URL', url)
  onTestFinished(() => void vi.unstubAllEnvs())
  return {
    url,
    asked,
    /** The next answers come so, one each. */
    next: (...some: Mood[]) => void moods.push(...some),
  }
}
