import type { Answers } from '@/api/answers'
import { http } from '@/api/http'
import type { Outcome } from '@/api/post'
import { NoAnswerError, type HeaderMap } from '@/platform/transfer'
import { asNumber, asText, isRecord, recordOf } from './values'

interface ModRequestOptions {
  /** The query of a GET, the body of anything else. */
  data?: object | string
  header?: HeaderMap
  /** The only status that counts as success. Without it any from 200 to 299 does. */
  expectedStatus?: number
}

type Method = 'GET' | 'POST' | 'PUT' | 'DELETE'

/** What the service wraps as `data`. */
type Payload<M extends Method, Path extends string> = `${M} ${Path}` extends infer Name extends
  keyof Answers
  ? Answers[Name] extends { data?: infer Data }
    ? NonNullable<Data>
    : unknown
  : unknown

/**
 * Every call of a mod screen. It shows nothing by itself: the screens tell their own progress and
 * have their own words for a failure.
 */
export function sendModRequest<M extends Method, const Path extends string>(
  method: M,
  path: Path,
  options: ModRequestOptions = {},
): Promise<Payload<M, Path>> {
  const send = () => request(method, path, options)
  // These say how something shall be, not what shall happen.
  return method === 'PUT' || method === 'DELETE' ? sendTwice(send) : send()
}

async function request<M extends Method, const Path extends string>(
  method: M,
  path: Path,
  { data, header, expectedStatus }: ModRequestOptions,
): Promise<Payload<M, Path>> {
  const answer = await http.request({ method, url: path, data, header, background: true })
  const payload = unwrapModResponse(checkModResponse(answer, expectedStatus)) as Payload<M, Path>
  // A change may be answered without a body. A list that is missing isn't empty.
  if (method === 'GET' && !answer.data) throw new Error(`${path} answered nothing`)
  return payload
}

interface Response {
  statusCode: number
  data?: unknown
}

/** The service answered, but not with success. */
export class ModRequestError extends Error {
  readonly code?: string
  readonly statusCode: number
  /** What is wrong with single values. */
  readonly errors?: unknown[]
  /** What has changed meanwhile, for example. */
  readonly data?: unknown
  /** How long to wait before the next try; 0 when the service doesn't say. */
  readonly retryAfterSeconds: number
  readonly limitScope: string

  constructor({ statusCode, data }: Response) {
    const body = recordOf(data)
    super(asText(body.error || body.message || body.reason, 'MOD request failed'))
    const wait = asNumber(body.retryAfterSeconds)
    this.code = (body.errorCode || body.code) as string | undefined
    this.statusCode = statusCode
    this.errors = body.errors as unknown[] | undefined
    this.data = body.data
    this.retryAfterSeconds = wait > 0 ? Math.ceil(wait) : 0
    this.limitScope = typeof body.limitScope === 'string' ? body.limitScope : ''
  }
}

/** Whether the request may have been carried out all the same. Nothing is after a session's end. */
export const isUndecided = (error: unknown) =>
  error instanceof ModRequestError
    ? error.statusCode >= 500
    : !(error instanceof NoAnswerError && error.reason === 'abort')

/** For what does no harm when it is done twice: a lost answer is asked for once more. */
export const sendTwice = <Answer>(send: () => Promise<Answer>): Promise<Answer> =>
  send().catch((error: unknown) => {
    if (!isUndecided(error)) throw error
    return send()
  })

/**
 * Sends a change that can be made only once. Its answer may be lost, and then a second tap is
 * refused: `isDone` asks what holds before either counts as a failure.
 */
export async function sendOnce(send: () => Promise<unknown>, isDone: () => Promise<boolean>) {
  try {
    await send()
  } catch (error) {
    const mayBeDone = isUndecided(error) || isLate(error)
    if (!mayBeDone || !(await isDone().catch(() => false))) throw error
  }
}

/** What `createOnce` has made. A refusal is the same error as that of any other call. */
export async function madeBy<Made>(making: Promise<Outcome<{ data?: Made }>>): Promise<Made> {
  const { ok, statusCode = 0, data } = await making
  if (!ok) throw new ModRequestError({ statusCode, data })
  return data.data as Made
}

const isLate = (error: unknown) =>
  error instanceof ModRequestError &&
  (error.statusCode === 404 || error.code === 'mod_status_conflict')

export function checkModResponse<Given extends Response>(answer: Given, expected?: number): Given {
  const { statusCode } = answer
  const isAccepted = statusCode >= 200 && statusCode < 300
  if (!isAccepted || (expected && statusCode !== expected)) throw new ModRequestError(answer)
  return answer
}

/** An answer may be wrapped, bare or without a body. A page of some gateway is none. */
export function unwrapModResponse({ data: body }: Pick<Response, 'data'>): unknown {
  if (typeof body === 'string' && body.trim()) throw new Error('The mods service sent no record')
  return (isRecord(body) && body.data) || body || {}
}
