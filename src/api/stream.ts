import { openStream } from '@/platform/stream'
import { API_BASE } from '@/platform/settings'
import { signedHeaders } from './headers'
import { joinAddress } from './http'

/** Posts to an endpoint whose answer is read line by line while the service writes it. */
export function streamRequest(path: string, data: object, signal?: AbortSignal) {
  const url = joinAddress(API_BASE, path)
  const header = signedHeaders(url, { 'content-type': 'application/json' })
  return openStream({ url, method: 'POST', data, header, signal })
}
