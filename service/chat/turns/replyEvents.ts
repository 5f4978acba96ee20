/*
 * Turns the progress of one reply into named events on its ReplyStream, which numbers and keeps
 * them. A private phase decides the events that mark a passage: the first piece of either sort
 * announces the reply, and the first written piece after thoughts closes the thinking. Call done
 * last, as it ends the stream and whatever is emitted later is dropped.
 */
import type { LocaleCode } from '@/i18n'
import type { WritingError } from '../../model/languageModel'
import { replyFailed } from '../texts'
import type { ReplyStream } from './stream'
import type { Turn } from './turn'

interface Told {
  chatId: string
  isV3: boolean
  namesHelp: boolean
  hasLifeline: boolean
  language: LocaleCode
}

/** Tells the callers of one reply what becomes of it, in the order that they rely on. */
export class ReplyEvents {
  #phase: 'preparing' | 'thinking' | 'writing' = 'preparing'

  constructor(
    readonly stream: ReplyStream,
    readonly reply: Told,
  ) {}

  accepted(turn: Turn) {
    this.stream.emit('accepted', { chatId: turn.operation.sourceChatId })
    this.#operation(turn)
    this.stream.emit('streamMeta', { streamId: this.stream.streamId })
    const { isV3, namesHelp, hasLifeline } = this.reply
    this.stream.emit('messageMeta', { isV3, namesHelp, hasLifeline })
  }

  thought(piece: string) {
    this.#enter('thinking')
    this.stream.emit('thinking', { choices: [{ delta: { reasoning_content: piece } }] })
  }

  wrote(piece: string) {
    this.#enter('writing')
    this.#answer({ content: piece }, null)
  }

  /**
   * A reply of thoughts alone never entered 'writing', so its thinking is closed here. A finish
   * reason other than 'stop' goes out with an empty delta, before '[DONE]' closes the answer.
   */
  textEnded(finishReason: string) {
    if (this.#phase === 'thinking') this.stream.emit('thinking', '[DONE]')
    if (finishReason !== 'stop') this.#answer({}, finishReason)
    this.stream.emit('answer', '[DONE]')
  }

  failed(error: WritingError) {
    const sentence = replyFailed[this.reply.language]
    this.stream.emit('error', { error_type: error, error: sentence, message: sentence })
  }

  /**
   * The operation goes out before 'done', since nothing can follow the end. Without a turn, only
   * 'done' is sent.
   */
  done(turn?: Turn) {
    const type = turn?.payment?.exhausted
    if (type) this.stream.emit('quotaExhausted', { type })
    if (turn) this.#operation(turn)
    this.stream.emit('done', {})
    this.stream.end()
  }

  /**
   * Two thoughts and then a text give flowNodeStatus, thinking, thinking, thinking '[DONE]',
   * answer.
   */
  #enter(phase: 'thinking' | 'writing') {
    if (this.#phase === 'preparing') this.stream.emit('flowNodeStatus', { name: this.reply.chatId })
    if (this.#phase === 'thinking' && phase === 'writing') this.stream.emit('thinking', '[DONE]')
    this.#phase = phase
  }

  #operation({ followed, operation }: Turn) {
    if (followed) this.stream.emit('operationStatus', operation)
  }

  #answer(delta: { content?: string }, finishReason: string | null) {
    this.stream.emit('answer', { choices: [{ delta, finish_reason: finishReason }] })
  }
}
