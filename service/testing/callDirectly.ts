import type { Account } from '../frame/account'
import type { Store } from '../store/store'
import type { Endpoint } from '../frame/endpoint'
import { Failure } from '../frame/failure'
import { readFields } from '../frame/fields'

/** Calls one of the endpoints without port or network, for tests. It answers at once. */
export function callDirectly(
  endpoints: Endpoint[],
  { store, account }: { store: Store; account: Account },
  method: string,
  path: string,
  sent: Record<string, unknown> = {},
  headers: Record<string, string> = {},
): Answer {
  for (const endpoint of endpoints) {
    const named = endpoint.method === method && readPath(endpoint.path, path)
    if (!named) continue
    try {
      const fields = readFields(endpoint.rules.fields ?? {}, { ...sent, ...named })
      const origin = 'http://service'
      const request = new Request(origin, { headers })
      const call = { fields, account, store, language: 'en', origin, request }
      return { status: 200, data: endpoint.answer(call as never) ?? {} }
    } catch (error) {
      if (!(error instanceof Failure)) throw error
      return { status: error.status, data: { error: error.message, ...error.details } }
    }
  }
  return { status: 404, data: { error: 'Unknown path' } }
}

interface Answer {
  status: number
  // eslint-disable-next-line @typescript-eslint/no-explicit-any
  data: any
}

/** The same for endpoints that take their time, as the app gets their answer. */
export async function askDirectly(...call: Parameters<typeof callDirectly>) {
  const { status, data } = callDirectly(...call)
  try {
    const answer: unknown = await data
    const isWrapped = status === 200 && !(answer instanceof Response)
    return { statusCode: status, data: isWrapped ? { code: 200, data: answer } : answer }
  } catch (error) {
    if (!(error instanceof Failure)) throw error
    return { statusCode: error.status, data: { error: error.message, ...error.details } }
  }
}

/** The parts of a path that its pattern names, or nothing when it doesn't fit. */
function readPath(pattern: string, path: string): Record<string, string> | undefined {
  const names = pattern.split('/')
  const parts = path.split('/')
  const named: Record<string, string> = {}
  const fits = names.every((name, index) => {
    const part = parts[index]
    if (!name.startsWith(':')) return name === part
    if (part) named[name.slice(1)] = decodeURIComponent(part)
    return !!part
  })
  return fits && names.length === parts.length ? named : undefined
}
