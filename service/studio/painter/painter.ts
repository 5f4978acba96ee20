import { randomInt } from 'node:crypto'
import { nameIn } from '../../model/context'
import { listModels } from '../../model/modelServer'
import { pauseBefore, wait } from '../../model/patience'
import { addressOf, configuredServer, headersOf, reasonOf, type Server } from '../../model/server'
import type { SharedFile } from '../../uploads/readUpload'

/** A server that draws, and its model, which may be left out where it has only one. */
interface Painter extends Server {
  name?: string
}

export function configuredPainter(): Painter | undefined {
  const server = configuredServer('PICTURES')
  return server && { ...server, name: process.env.PICTURES_MODEL?.trim() || undefined }
}

/** Says in one line what draws, or what is wrong and where. */
export async function describePainter(painter: Painter): Promise<string> {
  const address = addressOf(painter, 'models')
  try {
    const models = await listModels(painter)
    const name = nameIn(models, painter)
    if (name) return `Pictures are drawn by ${name} at ${painter.url}.`
    const wrong = painter.name ? `has no model ${painter.name}` : 'needs PICTURES_MODEL'
    const names = [...models.keys()].join(', ') || 'none'
    return `The picture server at ${address} ${wrong}. There are: ${names}.`
  } catch (error) {
    return `The picture server can’t be reached at ${address}: ${reasonOf(error)}.`
  }
}

export interface Wish {
  prompt: string
  width: number
  height: number
  seed?: number
  reference?: { file: SharedFile; denoise: number }
}

type Question = Record<string, string | number | undefined>

/** A server draws best in a few shapes. Pages cut a picture to theirs. */
const shapes = {
  portrait: { sides: [9 / 16, 1], known: '1024x1536' },
  square: { sides: [1, 1], known: '1024x1024' },
  landscape: { sides: [1, 9 / 16], known: '1536x1024' },
}

function shapeOf({ width, height }: Wish) {
  if (width / height <= 3 / 4) return shapes.portrait
  return width / height < 4 / 3 ? shapes.square : shapes.landscape
}

/** Most models want sides that can be divided by 8. */
function sizeIn({ sides }: (typeof shapes)['square']): string {
  const longest = parseInt(process.env.PICTURES_SIZE ?? '') || 1024
  return sides.map((side) => Math.round((side * longest) / 8) * 8).join('x')
}

/** So stable-diffusion.cpp calls its model, whatever that is. Its seed and strength stand in the prompt. */
const sdCpp = 'sd-cpp-local'
const ordersFor = (seed: number, strength?: number) =>
  ` <sd_cpp_extra_args>${JSON.stringify({ seed, strength })}</sd_cpp_extra_args>`

/** Servers take orders out of a prompt: a thousand steps, another model, what not to draw. */
const harmless = (prompt: string) => prompt.replace(/[<>|]/g, ' ')

/** The file that the server draws. Rejects when it has none. */
export async function paint(painter: Painter, wish: Wish, signal: AbortSignal): Promise<Buffer> {
  const { reference, seed = randomInt(1, 2 ** 31 - 1) } = wish
  const models = await listModels(painter).catch(() => new Map<string, unknown>())
  const orders = models.has(sdCpp) ? ordersFor(seed, reference?.denoise) : ''
  const shape = shapeOf(wish)
  const least = {
    model: painter.name ?? nameIn(models, painter),
    prompt: harmless(wish.prompt) + orders,
  }
  // OpenAI refuses what it doesn't know, and all sizes but its own. Others know neither size nor format.
  const plain = {
    ...least,
    n: 1,
    size: shape.known,
    output_format: 'jpeg',
    output_compression: 90,
  }
  const full = { ...plain, size: sizeIn(shape), seed, response_format: 'b64_json' }
  for (const question of [full, plain]) {
    const answer = await send(painter, question, reference, signal)
    if (![400, 422].includes(answer.status)) return readPicture(answer, signal)
    await answer.body?.cancel()
  }
  return readPicture(await send(painter, least, reference, signal), signal)
}

async function send(
  painter: Painter,
  question: Question,
  reference: Wish['reference'],
  signal: AbortSignal,
): Promise<Response> {
  const [address, body] = reference
    ? [addressOf(painter, 'images/edits'), formOf(question, reference.file)]
    : [addressOf(painter, 'images/generations'), JSON.stringify(question)]
  const headers = {
    ...(!reference && { 'content-type': 'application/json' }),
    ...headersOf(painter),
  }
  for (let attempt = 1; ; attempt++) {
    const answer = await fetch(address, { method: 'POST', body, headers, signal })
    const isBusy = [429, 503].includes(answer.status)
    const pause = isBusy ? pauseBefore(attempt, answer) : undefined
    if (pause === undefined) return answer
    await answer.body?.cancel()
    await wait(pause, signal)
  }
}

function formOf(question: Question, { format, bytes }: SharedFile): FormData {
  const form = new FormData()
  for (const [name, value] of Object.entries(question))
    if (value !== undefined) form.append(name, String(value))
  const name = format.replace('image/', 'picture.')
  form.append('image', new File([bytes], name, { type: format }))
  return form
}

interface Answer {
  data?: { b64_json?: string; url?: string }[]
}

/** What it says beside a picture may repeat the prompt, which is for nobody's log. */
async function readPicture(answer: Response, signal: AbortSignal): Promise<Buffer> {
  if (!answer.ok) {
    await answer.body?.cancel()
    throw new Error(`its server answers ${answer.status}`)
  }
  const told = (await answer.json().catch(() => signal.throwIfAborted())) as Answer | undefined
  const { b64_json, url } = told?.data?.[0] ?? {}
  if (b64_json) return Buffer.from(b64_json, 'base64')
  if (!url) throw new Error('its server answers no picture')
  const file = await fetch(new URL(url, answer.url), { signal })
  if (!file.ok) throw new Error(`its server has a picture, and answers ${file.status}`)
  return Buffer.from(await file.arrayBuffer())
}
