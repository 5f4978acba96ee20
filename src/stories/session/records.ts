import type { StorySurroundings } from './surroundings'

/** The record of a successful answer. */
export async function askFor<Body>(
  around: StorySurroundings,
  method: 'GET' | 'POST',
  path: string,
  data: object,
  options?: { timeout?: number },
) {
  try {
    const call = method === 'GET' ? around.get : around.post
    const { statusCode, data: body } = await call(path, data, options)
    if (statusCode !== 200 || typeof body !== 'object' || !body) return undefined
    const { data: record = body } = body as { data?: object }
    return (Array.isArray(record) ? record : { ...body, ...record }) as Body
  } catch (error) {
    console.warn(`${path} got no answer`, error)
    return undefined
  }
}
