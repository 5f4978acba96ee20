/*
 * Turns a server's answer into pieces, whether it comes as one JSON body or as a stream of lines.
 * Lines are put together from bytes, read one by one and translated by the same function that
 * reads a whole body. Errors and refusals are thrown as failures, and reading stops at the first
 * piece with a finish reason.
 */
import { ModelFailure, type Piece } from '../languageModel'
import { failureOf } from '../modelServer'

interface Chunk {
  model?: string
  error?: { code?: unknown } | string
  choices?: { delta?: Told; message?: Told; finish_reason?: string | null }[]
}

interface Told {
  content?: string | null
  reasoning?: string | null
  reasoning_content?: string | null
  refusal?: string | null
}

/** Reads an answer to its end. One that ends without saying so is broken. */
export async function* receiveAnswer(answer: Response): AsyncGenerator<Piece> {
  if (answer.headers.get('content-type')?.includes('json')) {
    // The "stop" comes first so that a reason in the answer, such as "length", replaces it.
    yield { finishReason: 'stop', ...pieceOf((await answer.json()) as Chunk) }
    return
  }
  for await (const line of linesOf(answer.body!)) {
    const piece = readLine(line)
    if (!piece) continue
    yield piece
    if (piece.finishReason) return
  }
  console.error('The model’s answer broke off')
  throw new ModelFailure('connection_error')
}

function readLine(line: string): Piece | undefined {
  // Blank lines and other fields give no match and are skipped.
  const [, name, data] = /^(data|error): ?(.+)$/.exec(line) ?? []
  if (!data) return undefined
  if (data === '[DONE]') return { finishReason: 'stop' }
  const read = JSON.parse(data) as Chunk
  return pieceOf(name === 'error' ? { error: read as { code?: unknown } } : read)
}

function pieceOf({ model, error, choices }: Chunk): Piece | undefined {
  if (error) {
    console.error('The model gave up', error)
    // A code that is no number counts as 500. With "content_filter" as its code, the failure is
    // still told by the JSON passed along.
    const status = typeof error === 'string' ? 500 : Number(error.code) || 500
    throw failureOf(status, JSON.stringify(error))
  }
  const choice = choices?.[0]
  if (!choice) return undefined
  const { content, reasoning, reasoning_content, refusal } = choice.delta ?? choice.message ?? {}
  if (refusal) throw new ModelFailure('model_refused')
  const reason = choice.finish_reason
  if (reason === 'content_filter') throw new ModelFailure('content_filter')
  if (reason === 'error') throw new ModelFailure('server_error')
  return {
    writtenBy: model,
    thought: reasoning || reasoning_content || undefined,
    text: content || undefined,
    ...(reason && { finishReason: reason === 'length' ? 'length' : 'stop' }),
  }
}

async function* linesOf(body: ReadableStream<Uint8Array>) {
  const decoder = new TextDecoder()
  let rest = ''
  for await (const bytes of body) {
    const lines = (rest + decoder.decode(bytes, { stream: true })).split('\n')
    // The last part may be an unfinished line, so it waits for the next bytes.
    rest = lines.pop()!
    yield* lines.map((line) => line.trim())
  }
  // The stream may end without a line break, and its last line may hold the finish.
  yield rest.trim()
}
