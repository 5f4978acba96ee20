import { t } from '@/i18n'
import type { AnswerTo } from './answers'
import { http, type Refusal } from './http'

type Outcome<Body> =
  | { ok: true; statusCode: 200; data: Body }
  | { ok: false; statusCode?: number; data?: Partial<Body> & Refusal }

/**
 * Sends a change without an overlay, for a page that shows its own state and has its own words for
 * a failure. Success has a body, which most callers take over.
 */
export async function post<Path extends string>(
  url: Path,
  data: object,
): Promise<Outcome<AnswerTo<'POST', Path>>> {
  try {
    const answer = await http.post(url, { data, background: true })
    // A gateway in between may answer with a page of its own.
    if (answer.statusCode === 200 && answer.data && typeof answer.data === 'object')
      return { ok: true, statusCode: 200, data: answer.data }
    return { ok: false, statusCode: answer.statusCode, data: answer.data }
  } catch (error) {
    console.warn(`${url} got no answer:`, error)
    return { ok: false }
  }
}

/** What the service says about a refusal, else the page's own words. */
export const reasonOr = (own: string, refusal?: Partial<Refusal>) =>
  refusal?.error && refusal.error !== t('main.error') ? refusal.error : own
