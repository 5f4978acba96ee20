/*
 * Signs and opens a streamed POST. Any status but 401 is handed on with its body unread; a 401 is
 * read whole, so that the session check can judge it together with the headers that were sent.
 */
import { readBody } from '@/platform/request'
import { openStream } from '@/platform/stream'
import { API_BASE } from '@/platform/settings'
import type { HeaderMap } from '@/platform/transfer'
import { checkSession } from './endedSession'
import { signedHeaders } from './headers'
import { joinAddress } from './http'

/** Posts to an endpoint whose answer is read line by line while the service writes it. */
export async function streamRequest(
  path: string,
  data: object,
  signal?: AbortSignal,
  own: HeaderMap = {},
) {
  const url = joinAddress(API_BASE, path)
  const header = signedHeaders(url, { 'content-type': 'application/json', ...own })
  const answer = await openStream({ url, method: 'POST', data, header, signal })
  if (answer.statusCode !== 401) return answer
  const text = await answer.text()
  checkSession({ ...answer, data: readBody(text, answer.header) }, header)
  // The body has been read above, so the caller gets the kept text.
  return { ...answer, text: async () => text }
}
