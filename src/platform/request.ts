import { noteCall } from './line'
import { asNoAnswer, limitTransfer, type HeaderMap } from './transfer'

export const DEFAULT_TIMEOUT = 60_000

export interface RequestOptions {
  url: string
  method?: string
  /** The query of a GET; the body of anything else, a text as it stands and the rest as JSON. */
  data?: unknown
  header?: HeaderMap
  /** Milliseconds until the answer must be complete. */
  timeout?: number
  signal?: AbortSignal
}

export interface Answer<Body = unknown> {
  statusCode: number
  /** Parsed when it is JSON, else the text. */
  data: Body
  /** Names in lower case. */
  header: HeaderMap
}

/** Resolves for every HTTP status; rejects with a `NoAnswerError` only when no answer came. */
export async function request<Body = unknown>(options: RequestOptions): Promise<Answer<Body>> {
  const limit = limitTransfer(options.timeout || DEFAULT_TIMEOUT, options.signal)
  try {
    const response = await send(options, limit.signal)
    const text = await response.text()
    const header = Object.fromEntries(response.headers)
    noteCall('answered')
    return { statusCode: response.status, data: readBody(text, header) as Body, header }
  } catch (error) {
    const failure = asNoAnswer(error)
    if (failure.reason !== 'abort') noteCall('lost')
    throw failure
  } finally {
    limit.release()
  }
}

/** Starts the transfer. */
export function send(options: RequestOptions, signal?: AbortSignal): Promise<Response> {
  const { url, method = 'GET', data } = options
  const headers = new Headers()
  // One name written in two ways is one header, not a list of both values.
  for (const [name, value] of Object.entries(options.header ?? {})) headers.set(name, value)
  if (method === 'GET') return fetch(withQuery(url, data), { headers, signal })
  const body = typeof data === 'string' ? data : JSON.stringify(data)
  return fetch(url, { method, body, headers, signal })
}

function withQuery(url: string, data: unknown): string {
  const pairs = Object.entries(data ?? {})
    .filter(([, value]) => value !== undefined && value !== null)
    .map(([name, value]) => `${encodeURIComponent(name)}=${encodeURIComponent(queryText(value))}`)
  if (!pairs.length) return url
  return url + (url.includes('?') ? '&' : '?') + pairs.join('&')
}

function queryText(value: unknown): string {
  if (Array.isArray(value)) return value.join(',')
  return typeof value === 'object' ? JSON.stringify(value) : String(value)
}

/** What an answer says: JSON is parsed, any other text stays as it is. */
export function readBody(text: string, header: HeaderMap): unknown {
  if (!header['content-type']?.includes('json')) return text
  try {
    return JSON.parse(text)
  } catch {
    return text
  }
}
