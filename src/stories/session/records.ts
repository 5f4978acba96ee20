import type { Refusal } from '@/api/http'
import { reasonOr } from '@/api/post'
import type { StorySurroundings } from './surroundings'

/** What ends a start: a step that got no good answer, in words for the reader. */
export class StartFailure extends Error {}

type Call = [
  around: StorySurroundings,
  method: 'GET' | 'POST',
  path: string,
  data: object,
  options?: { timeout?: number },
]

/** The record of a successful answer. */
export const askFor = async <Body>(...call: Call) => (await answerTo<Body>(...call)).record

/** The record of a step of the start, which ends without it. */
export async function requireRecord<Body>(failed: string, ...call: Call): Promise<Body> {
  const { record, refusal } = await answerTo<Body>(...call)
  if (record) return record
  throw new StartFailure(reasonOr(failed, refusal))
}

async function answerTo<Body>(
  ...[around, method, path, data, options]: Call
): Promise<{ record?: Body; refusal?: Partial<Refusal> }> {
  try {
    const call = method === 'GET' ? around.get : around.post
    const { statusCode, data: body } = await call(path, data, options)
    if (typeof body !== 'object' || !body) return {}
    if (statusCode !== 200) return { refusal: body }
    const { data: record = body } = body as { data?: object }
    return { record: (Array.isArray(record) ? record : { ...body, ...record }) as Body }
  } catch (error) {
    console.warn(`${path} got no answer`, error)
    return {}
  }
}
