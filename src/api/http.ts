import { request as transfer, type Answer } from '@/platform/request'
import { API_BASE } from '@/platform/settings'
import type { HeaderMap } from '@/platform/transfer'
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
  /** A sentence for the user. */
  error?: string
  errorCode?: string
}

type RequestOptions = CallOptions & { url: string; method?: string }
type Brief = { brief: true }

/** Joins a path to a base, whatever blanks and leading slashes it was written with. */
export function joinAddress(host: string, url: string): string {
  if (!host) return url
  return `${host.replace(/\s/g, '')}/${url.replace(/\s/g, '').replace(/^\/+/, '')}`
}

function request<Body = unknown>(options: RequestOptions & Brief): Promise<Body & Refusal>
function request<Body = unknown>(options: RequestOptions): Promise<Answer<Body & Refusal>>
async function request(options: RequestOptions) {
  const { method = 'POST', data = {}, arrayFormat = 'comma', timeout, signal } = options
  const url = joinAddress(options.host ?? API_BASE, options.url)
  const header = signedHeaders(url, { 'content-type': 'application/json', ...options.header })
  const call =
    arrayFormat === 'comma' || typeof data === 'string'
      ? { url, data }
      : { url: withListQuery(url, data, arrayFormat) }
  const answer = await withFeedback(options, () =>
    transfer({ ...call, method, header, timeout, signal }),
  )
  return options.brief ? answer.data : answer
}

function get<Body = unknown>(url: string, options: CallOptions & Brief): Promise<Body & Refusal>
function get<Body = unknown>(url: string, options?: CallOptions): Promise<Answer<Body & Refusal>>
function get(url: string, options?: CallOptions) {
  return request({ ...options, url, method: 'GET' })
}

function post<Body = unknown>(url: string, options: CallOptions & Brief): Promise<Body & Refusal>
function post<Body = unknown>(url: string, options?: CallOptions): Promise<Answer<Body & Refusal>>
function post(url: string, options?: CallOptions) {
  return request({ ...options, url, method: 'POST' })
}

/**
 * Every ordinary call to the service. An answer of any status resolves, and its caller judges it:
 * 200 is success.
 */
export const http = { get, post, request }
