import { send, type RequestOptions } from './request'
import type { HeaderMap } from './transfer'

export interface StreamAnswer {
  statusCode: number
  header: HeaderMap
  /** Each complete line as soon as it arrives. Ending the loop early stops the transfer. */
  lines(): AsyncGenerator<string, void>
  /** The whole body, for an answer that reports a failure. */
  text(): Promise<string>
}

/**
 * A request whose answer is read while it is written. It has no time limit of its own: a reply may
 * take minutes. Rejects, and so do the lines, with the browser's own error.
 */
export async function openStream(options: Omit<RequestOptions, 'timeout'>): Promise<StreamAnswer> {
  const response = await send(options, options.signal)
  return {
    statusCode: response.status,
    header: Object.fromEntries(response.headers),
    lines: () => readLines(response.body),
    text: () => response.text(),
  }
}

async function* readLines(body: ReadableStream<Uint8Array> | null) {
  if (!body) return
  const reader = body.getReader()
  const decoder = new TextDecoder()
  let rest = ''
  try {
    for (;;) {
      const { done, value } = await reader.read()
      if (done) return
      const lines = (rest + decoder.decode(value, { stream: true })).split('\n')
      rest = lines.pop() ?? ''
      yield* lines
    }
  } finally {
    await reader.cancel()
  }
}
