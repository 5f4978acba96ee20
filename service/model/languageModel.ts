import { configuredServer, type Server } from './server'

/** What any area can ask a language model. */
export interface Question {
  /** What the model is, knows and keeps to. */
  system: string
  /** Oldest first. Those that no longer fit are left out. */
  messages: ModelMessage[]
  signal?: AbortSignal
  /**
   * For callers that can’t take a word back: leaves thoughts out, and holds text back while it may
   * be one.
   */
  isFinal?: boolean
  /** Fails if the answer is cut off. */
  mustEnd?: boolean
  /** Letters, without thoughts. A model that writes more has lost its way. */
  longest?: number
  /** Fails if the question is too long for the model. Otherwise it would be shortened. */
  mustFit?: boolean
  /** Nobody waits for the first word: the question is asked in spare time. */
  canWait?: boolean
}

export interface ModelMessage {
  role: 'user' | 'assistant'
  content: string
}

/** A piece of an answer. */
export interface Piece {
  thought?: string
  text?: string
  /** Only the end of the thoughts was marked: the text so far belongs to them. */
  textWasThought?: true
  /** The text was told as thoughts before. */
  wasThought?: true
  /** What the server calls the model. */
  writtenBy?: string
  /** The server can't answer yet, and is asked again. */
  retrying?: Retry
  /** Comes last, and only with an answer that is whole or as long as it may be. */
  finishReason?: 'stop' | 'length'
}

export interface Retry {
  attempt: number
  max: number
  error: WritingError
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

export interface LanguageModel extends Server {
  name?: string
  /** How many tokens the model holds, prompt and answer together. */
  context?: number
}

/** Tells the kind of a failure only: what the model's server said is for the console. */
export class ModelFailure extends Error {
  constructor(
    readonly kind: WritingError,
    message: string = kind,
  ) {
    super(message)
  }
}

/** The models that the environment names. Where it names none, a server’s only one has to be found. */
export function configuredModels(): LanguageModel[] {
  const server = configuredServer('MODEL')
  if (!server) return []
  const { MODEL_NAME = '', MODEL_CONTEXT } = process.env
  const names = MODEL_NAME.split(',').map((name) => name.trim())
  const context = Number(MODEL_CONTEXT) || undefined
  const named = [...new Set(names.filter(Boolean))]
  return (named.length ? named : [undefined]).map((name) => ({ ...server, name, context }))
}

/** The chosen model, or the first for a choice that isn’t there. Without any, areas answer by themselves. */
export function configuredModel(chosen?: string): LanguageModel | undefined {
  const models = configuredModels()
  return models.find(({ name }) => name === chosen) ?? models[0]
}
