import { pipeline, Readable } from 'node:stream'
import { createGzip } from 'node:zlib'

/**
 * Answers JSON that is written no faster than it is read, as there is no room for all of it. What
 * compresses other answers would hold it.
 */
export function atPace({ headers }: Request, pieces: AsyncIterable<string>): Response {
  const isPacked = headers.get('accept-encoding')?.includes('gzip')
  const text = Readable.from(pieces, { objectMode: false })
  const body = Readable.toWeb(isPacked ? pipeline(text, createGzip(), () => {}) : text)
  return new Response(body as ReadableStream<Uint8Array<ArrayBuffer>>, {
    headers: {
      'content-type': 'application/json',
      'cache-control': 'no-store, no-transform',
      ...(isPacked && { 'content-encoding': 'gzip' }),
    },
  })
}
