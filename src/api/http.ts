import { t } from '@/i18n'
import { request as transfer, type Answer } from '@/platform/request'
import { API_BASE } from '@/platform/settings'
import { NoAnswerError, type HeaderMap } from '@/platform/transfer'
import type { AnswerTo } from './answers'
import { checkSession } from './endedSession'
import { withFeedback, type FeedbackOptions } from './feedback'
import { signedHeaders } from './headers'
import { withListQuery, type ListFormat } from './listQuery'

export interface CallOptions extends FeedbackOptions {
  /** The query of a GET, the JSON body of anything else. */
  data?: object | string
  /** Laid over the signed headers. */
  header?: HeaderMap
  /** Put before the path; empty for a full address. */
  host?: string
  /** Milliseconds; 0 leaves the platform's own limit. */
  timeout?: number
  /** Resolves with the body alone. */
  brief?: boolean
  arrayFormat?: 'comma' | ListFormat
  signal?: AbortSignal
}

/** What a body holds when the call had no success, beside what its caller expects of one. */
export interface Refusal {
  /** A sentence for the user, always there. */
  error: string
  errorCode?: string
}

type RequestOptions = CallOptions & { url: string; method?: string }
type Brief = { brief: true }

/** Joins a path to a base, whatever blanks and leading slashes it was written with. */
export function joinAddress(host: string, url: string): string {
  if (!host) return url
  return `${host.replace(/\s/g, '')}/${url.replace(/\s/g, '').replace(/^\/+/, '')}`
}

function request(options: RequestOptions & Brief): Promise<Refusal>
function request(options: RequestOptions): Promise<Answer<Refusal>>
async function request(options: RequestOptions) {
  const { method = 'POST', data = {}, arrayFormat = 'comma', timeout, signal } = options
  const url = joinAddress(options.host ?? API_BASE, options.url)
  const header = signedHeaders(url, { 'content-type': 'application/json', ...options.header })
  const call =
    arrayFormat === 'comma' || typeof data === 'string'
      ? { url, data }
      : { url: withListQuery(url, data, arrayFormat) }
  const answer = await withFeedback(options, async () => {
    const answer = await transfer({ ...call, method, header, timeout, signal })
    if (isFromElsewhere(answer, method)) throw new NoAnswerError('network')
    checkSession(answer, header)
    return answer
  })
  if (answer.statusCode >= 300) answer.data = withSentence(answer.data)
  return options.brief ? answer.data : answer
}

/**
 * A network that wants its own sign-in first answers every call with a page, and calls that success.
 * The service has a record for whoever asks one.
 */
function isFromElsewhere({ statusCode, data, header }: Answer, method: string) {
  if (statusCode >= 300 || typeof data !== 'string') return false
  return !!header['content-type']?.includes('html') || (method === 'GET' && !data)
}

/** A gateway in between answers with a page of its own, or with nothing. */
function withSentence(body: unknown): Refusal {
  const known = typeof body === 'object' && body !== null ? (body as Partial<Refusal>) : {}
  return {
    ...known,
    // An answer may be here before the texts are.
    get error() {
      return known.error || t('main.error')
    },
  }
}

type Body<Method extends string, Path extends string> = AnswerTo<Method, Path> & Refusal

function get<Path extends string>(
  url: Path,
  options: CallOptions & Brief,
): Promise<Body<'GET', Path>>
function get<Path extends string>(
  url: Path,
  options?: CallOptions,
): Promise<Answer<Body<'GET', Path>>>
function get(url: string, options?: CallOptions): Promise<unknown> {
  return request({ ...options, url, method: 'GET' })
}

function post<Path extends string>(
  url: Path,
  options: CallOptions & Brief,
): Promise<Body<'POST', Path>>
function post<Path extends string>(
  url: Path,
  options?: CallOptions,
): Promise<Answer<Body<'POST', Path>>>
function post(url: string, options?: CallOptions): Promise<unknown> {
  return request({ ...options, url, method: 'POST' })
}

/**
 * Every ordinary call to the service. An answer of any status resolves, and its caller judges it:
 * 200 is success. Only the answer that ends the user's session doesn't: the app has told it.
 */
export const http = { get, post, request }
