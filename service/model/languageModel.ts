/** What any area can ask a language model. */
export interface Question {
  /** What the model is, knows and keeps to. */
  system: string
  messages: Line[]
  signal?: AbortSignal
}

export interface Line {
  role: 'user' | 'assistant'
  content: string
}

/** A piece of an answer. */
interface Piece {
  thought?: string
  text?: string
  /** "stop", or why the answer ended early. */
  finishReason?: string
}

/** What can end a reply after it was begun. */
export type WritingError =
  | 'service_unavailable'
  | 'rate_limit'
  | 'model_refused'
  | 'empty_response'
  | 'server_error'
  | 'timeout'
  | 'connection_error'
  | 'content_filter'

export interface LanguageModel {
  /** Base address of an API of the usual chat-completions form. */
  url: string
  name?: string
  key?: string
}

/** A model that says nothing for this long has been lost. */
const longestSilence = 60_000

/** Tells the kind of a failure only: what the model's server said is for the console. */
export class ModelFailure extends Error {
  constructor(readonly kind: WritingError) {
    super(kind)
  }
}

/** The model that the environment names. Without one, areas answer by themselves. */
export function configuredModel(): LanguageModel | undefined {
  const { MODEL_URL: url, MODEL_NAME: name, MODEL_KEY: key } = process.env
  return url ? { url, name, key } : undefined
}

/** The answer while it is written. */
export async function* streamAnswer(
  model: LanguageModel,
  question: Question,
): AsyncGenerator<Piece> {
  const { signal } = question
  const silence = new AbortController()
  let timer: NodeJS.Timeout | undefined
  const listen = () => {
    clearTimeout(timer)
    timer = setTimeout(() => silence.abort(), longestSilence)
  }
  listen()
  try {
    const end = signal ? AbortSignal.any([signal, silence.signal]) : silence.signal
    const answer = await ask(model, question, end)
    if (!answer.ok || !answer.body) {
      console.error(`The model answered ${answer.status}`, await answer.text())
      throw new ModelFailure(failureOf(answer.status))
    }
    for await (const line of linesOf(answer.body)) {
      listen()
      const piece = readPiece(line)
      if (piece) yield piece
    }
  } catch (error) {
    if (error instanceof ModelFailure || signal?.aborted) throw error
    if (silence.signal.aborted) throw new ModelFailure('timeout')
    console.error('The model could not be reached', error)
    throw new ModelFailure('connection_error')
  } finally {
    clearTimeout(timer)
  }
}

const ask = (model: LanguageModel, { system, messages }: Question, signal: AbortSignal) =>
  fetch(`${model.url.replace(/\/$/, '')}/chat/completions`, {
    method: 'POST',
    signal,
    headers: {
      'content-type': 'application/json',
      ...(model.key && { authorization: `Bearer ${model.key}` }),
    },
    body: JSON.stringify({
      model: model.name,
      stream: true,
      messages: [{ role: 'system', content: system }, ...messages],
    }),
  })

/** The whole answer as a value. Its form is up to the model, so the caller has to check it. */
export async function answerAsJson(model: LanguageModel, question: Question): Promise<unknown> {
  const system = `${question.system}\nAnswer with JSON only.`
  let text = ''
  for await (const piece of streamAnswer(model, { ...question, system })) text += piece.text ?? ''
  // Many models put a fence or a sentence around it.
  const json = /[[{].*[\]}]/s.exec(text)?.[0]
  try {
    return JSON.parse(json ?? text)
  } catch {
    console.error('The model answered no JSON', text)
    throw new ModelFailure('server_error')
  }
}

function failureOf(status: number): WritingError {
  if (status === 429) return 'rate_limit'
  if (status === 408 || status === 504) return 'timeout'
  return status >= 500 ? 'service_unavailable' : 'server_error'
}

function readPiece(line: string): Piece | undefined {
  if (!line.startsWith('data:') || line.endsWith('[DONE]')) return undefined
  const choice = JSON.parse(line.slice(5)).choices?.[0]
  if (!choice) return undefined
  const { reasoning_content: thought, content: text, refusal } = choice.delta ?? {}
  if (refusal) throw new ModelFailure('model_refused')
  if (choice.finish_reason === 'content_filter') throw new ModelFailure('content_filter')
  return { thought, text, finishReason: choice.finish_reason ?? undefined }
}

async function* linesOf(body: ReadableStream<Uint8Array>) {
  const decoder = new TextDecoder()
  let rest = ''
  for await (const bytes of body) {
    const lines = (rest + decoder.decode(bytes, { stream: true })).split('\n')
    rest = lines.pop()!
    yield* lines.map((line) => line.trim())
  }
  yield rest.trim()
}
