import { t } from '@/i18n'
import type { AnswerTo } from './answers'
import { http, type CallOptions, type Refusal } from './http'

export type Outcome<Body> =
  | { ok: true; statusCode: 200; data: Body }
  | { ok: false; statusCode?: number; data?: Partial<Body> & Partial<Refusal> }

/**
 * Sends a change without an overlay, for a page that shows its own state and has its own words for
 * a failure. Success has a body, which most callers take over.
 */
export const post = <Path extends string>(url: Path, data: object, options?: CallOptions) =>
  outcomeOf<AnswerTo<'POST', Path>>(http.post(url, { data, background: true, ...options }))

/** How a change went that `post` can't send, for instance an upload. */
export async function outcomeOf<Body>(
  call: Promise<{ statusCode: number; data: unknown }>,
): Promise<Outcome<Body>> {
  try {
    const { statusCode, data } = await call
    // A gateway in between may answer with a page of its own.
    if (statusCode === 200 && data && typeof data === 'object')
      return { ok: true, statusCode, data: data as Body }
    return { ok: false, statusCode, data: data as Partial<Body> & Refusal }
  } catch (error) {
    console.warn('A change got no answer:', error)
    return { ok: false }
  }
}

/** What the service says about a refusal, else the page's own words. */
export const reasonOr = (own: string, refusal?: Partial<Refusal>) =>
  refusal?.error && refusal.error !== t('main.error') ? refusal.error : own
