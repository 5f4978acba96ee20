/*
 * Sends a task to a chat-completions API and passes the streamed answer on to a pen, piece by
 * piece. The bytes are cut into lines, each line is read as a choice, and its thought and text go
 * to the pen at once. One AbortController is shared by the caller's cancel function, the silence
 * timer and the failure path, and its signal also marks that the pen must hear nothing more. HTTP
 * errors, refusals and filters are turned into error kinds, while whatever is thrown ends as a
 * connection error.
 */
import { promptOf } from './prompt'
import type { Pen, Task, Writer, WritingError } from './writer'

interface Model {
  /** Base address of an API of the usual chat-completions form. */
  url: string
  name?: string
  /**
   * Sent as a bearer token; without it the request carries no authorization header.
   */
  key?: string
}

/** A model that says nothing for this long has been lost. */
const longestSilence = 60_000

/** Has a language model write the replies. What goes wrong there is told by its kind only. */
export const modelWriter =
  (model: Model): Writer =>
  (task, pen) => {
    const request = new AbortController()
    write(model, task, pen, request).catch((error) => {
      // Aborting makes the fetch or the stream throw. That is either the caller's cancel or a
      // failure the pen has already been told of, so it ends here quietly.
      if (request.signal.aborted) return
      console.error('The model could not be reached', error)
      pen.fail('connection_error')
    })
    return () => request.abort()
  }

async function write(model: Model, task: Task, pen: Pen, request: AbortController) {
  const { signal } = request
  let silence: NodeJS.Timeout | undefined
  // Aborting before telling the pen closes the connection and turns any later failure into a
  // no-op.
  const fail = (error: WritingError) => {
    if (signal.aborted) return
    request.abort()
    pen.fail(error)
  }
  // Starts the wait anew. The first call covers the time until the answer begins, the later ones
  // the gap between two lines.
  const listen = () => {
    clearTimeout(silence)
    silence = setTimeout(() => fail('timeout'), longestSilence)
  }
  listen()
  try {
    const answer = await fetch(`${model.url.replace(/\/$/, '')}/chat/completions`, {
      method: 'POST',
      signal,
      headers: {
        'content-type': 'application/json',
        ...(model.key && { authorization: `Bearer ${model.key}` }),
      },
      body: JSON.stringify({ model: model.name, stream: true, messages: promptOf(task) }),
    })
    if (!answer.ok || !answer.body) {
      // The body goes to the log only; the pen gets no more than the kind.
      console.error(`The model answered ${answer.status}`, await answer.text())
      return fail(errorOf(answer.status))
    }
    let finishReason: string | undefined
    for await (const line of linesOf(answer.body)) {
      listen()
      // One chunk can hold several lines, so the reply may be cancelled while some already
      // received are still waiting to be read.
      if (signal.aborted) return
      const choice = readChoice(line)
      const { reasoning_content: thought, content, refusal } = choice?.delta ?? {}
      if (thought) pen.think(thought)
      if (content) pen.write(content)
      if (refusal) return fail('model_refused')
      // Later events may carry null or no choice at all, so the last real reason is kept.
      finishReason = choice?.finish_reason ?? finishReason
    }
    if (signal.aborted) return
    if (finishReason === 'content_filter') return fail('content_filter')
    pen.finish(finishReason)
  } finally {
    // A timer left running would report a timeout after the reply had finished.
    clearTimeout(silence)
  }
}

function errorOf(status: number): WritingError {
  // The order matters: 504 has to be caught as a timeout before the general test for 500 and
  // above. So 502 gives service_unavailable, 504 timeout and 401 server_error.
  if (status === 429) return 'rate_limit'
  if (status === 408 || status === 504) return 'timeout'
  return status >= 500 ? 'service_unavailable' : 'server_error'
}

interface Choice {
  delta?: { content?: string; reasoning_content?: string; refusal?: string }
  finish_reason?: string | null
}

function readChoice(line: string): Choice | undefined {
  // Comments, blank lines and the end mark carry no choice. Malformed JSON after the prefix
  // throws, and the writer reports that as a connection error.
  if (!line.startsWith('data:') || line.endsWith('[DONE]')) return undefined
  return JSON.parse(line.slice(5)).choices?.[0]
}

async function* linesOf(body: ReadableStream<Uint8Array>) {
  // In stream mode the decoder holds back the bytes of an unfinished character until the next
  // chunk completes it.
  const decoder = new TextDecoder()
  let rest = ''
  for await (const bytes of body) {
    const lines = (rest + decoder.decode(bytes, { stream: true })).split('\n')
    // The last piece has no newline yet, so it waits for the next chunk: "ab\ncd" yields "ab" and
    // keeps "cd". Split returns at least one piece, so pop finds something.
    rest = lines.pop()!
    yield* lines.map((line) => line.trim())
  }
  // A stream may end without a newline; its last line would be lost otherwise.
  yield rest.trim()
}
