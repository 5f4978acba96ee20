import { t } from '@/i18n'
import { request as transfer, type Answer } from '@/platform/request'
import { API_BASE } from '@/platform/settings'
import { NoAnswerError, type HeaderMap } from '@/platform/transfer'
import { signedHeaders } from './headers'
import { withListQuery, type ListFormat } from './listQuery'

export interface CallOptions {
  /** The query of a GET, the JSON body of anything else. */
  data?: object | string
  /** Laid over the signed headers. */
  header?: HeaderMap
  /** Put before the path; empty for a full address. */
  host?: string
  /** Milliseconds; 0 leaves the platform's own limit. */
  timeout?: number
  /** A call that the user didn't start: no overlay and no toast. */
  background?: boolean
  showLoading?: boolean
  loadingText?: string
  /** The toast when no answer comes. */
  errorMsg?: string
  /** Resolves with the body alone. */
  brief?: boolean
  arrayFormat?: 'comma' | ListFormat
  signal?: AbortSignal
}

type RequestOptions = CallOptions & { url: string; method?: string }
type Brief = { brief: true }

/** How a call shows itself. The user interface stands above this folder, so it is handed in. */
export interface Feedback<Handle = unknown> {
  toast(text: string): void
  showLoading(text: string): Handle
  hideLoading(handle: Handle): void
}

let feedback: Feedback = { toast() {}, showLoading() {}, hideLoading() {} }

export function installFeedback<Handle>(installed: Feedback<Handle>) {
  feedback = installed as Feedback
}

/** Joins a path to a base, whatever blanks and leading slashes it was written with. */
export function joinAddress(host: string, url: string): string {
  if (!host) return url
  return `${host.replace(/\s/g, '')}/${url.replace(/\s/g, '').replace(/^\/+/, '')}`
}

function request<Body = unknown>(options: RequestOptions & Brief): Promise<Body>
function request<Body = unknown>(options: RequestOptions): Promise<Answer<Body>>
async function request<Body>(options: RequestOptions): Promise<Answer<Body> | Body> {
  const { method = 'POST', timeout, signal, arrayFormat = 'comma' } = options
  const { background = false, showLoading = !background } = options
  let url = joinAddress(options.host ?? API_BASE, options.url)
  let data = options.data ?? {}
  const header = signedHeaders(url, { 'content-type': 'application/json', ...options.header })
  if (arrayFormat !== 'comma' && typeof data === 'object') {
    url = withListQuery(url, data, arrayFormat)
    data = {}
  }
  const overlay = showLoading && {
    handle: feedback.showLoading(options.loadingText || t('common.loading')),
  }
  try {
    const answer = await transfer<Body>({ url, method, data, header, timeout, signal })
    return options.brief ? answer.data : answer
  } catch (error) {
    const stopped = error instanceof NoAnswerError && error.reason === 'abort'
    if (!background && !stopped) feedback.toast(options.errorMsg ?? t('common.networkError'))
    throw error
  } finally {
    if (overlay) feedback.hideLoading(overlay.handle)
  }
}

function get<Body = unknown>(url: string, options: CallOptions & Brief): Promise<Body>
function get<Body = unknown>(url: string, options?: CallOptions): Promise<Answer<Body>>
function get(url: string, options?: CallOptions) {
  return request({ ...options, url, method: 'GET' })
}

function post<Body = unknown>(url: string, options: CallOptions & Brief): Promise<Body>
function post<Body = unknown>(url: string, options?: CallOptions): Promise<Answer<Body>>
function post(url: string, options?: CallOptions) {
  return request({ ...options, url, method: 'POST' })
}

/**
 * Every ordinary call to the service. An answer of any status resolves, and its caller judges it:
 * 200 is success, else the body's `error` is a sentence for the user.
 */
export const http = { get, post, request }
