import { http, type Refusal } from '@/api/http'

type Outcome<Body> =
  | { ok: true; statusCode: 200; data: Body }
  | { ok: false; statusCode?: number; data?: Partial<Body> & Refusal }

/**
 * Sends a change without holding the room up; each panel has its own words for a failure. Success
 * has a body, which most callers take over.
 */
export async function post<Body extends object>(url: string, data: object): Promise<Outcome<Body>> {
  try {
    const answer = await http.post<Body>(url, { data, background: true })
    if (answer.statusCode === 200 && answer.data)
      return { ok: true, statusCode: 200, data: answer.data }
    return { ok: false, statusCode: answer.statusCode, data: answer.data }
  } catch (error) {
    console.warn(`${url} got no answer:`, error)
    return { ok: false }
  }
}
