import type { LocaleCode } from '@/i18n'
import type { Pen, Task, Writer, WritingError } from '../../writer/writer'
import { addMessage, messages, removeMessagesAfter, type PassBlock } from '../conversation'
import { replyFailed } from '../texts'
import { undoAdmission } from './admission'
import { finalErrors, finishReasons, isWorthReplacing, outcomeOf } from './outcome'
import type { ReplyStream } from './stream'
import type { Surroundings } from './surroundings'
import { endTurn, type Outcome, type PrepStep, type Turn } from './turn'

interface Plan {
  turn: Turn
  isV3: boolean
  model: string
  language: LocaleCode
}

/** Whoever has waited this long for a first word is told that it still comes. */
const patience = 10_000

/** One reply while it is written: tells its stream, and stores how it ended. */
export class Reply implements Pen {
  /** Called once, when the reply has ended and is stored. */
  readonly whenEnded = new Set<() => void>()
  readonly #chatId: string
  #stopWriting = () => {}
  #cancelNotice = () => {}
  #text = ''
  #thinking = ''
  #phase: 'preparing' | 'thinking' | 'writing' = 'preparing'
  #isStored = false

  constructor(
    readonly stream: ReplyStream,
    readonly plan: Plan,
    readonly surroundings: Surroundings,
  ) {
    this.#chatId = surroundings.newId()
  }

  begin(writer: Writer, task: Task) {
    const { turn, isV3 } = this.plan
    this.stream.emit('accepted', { chatId: turn.operation.sourceChatId })
    this.#tellOperation()
    this.stream.emit('streamMeta', { streamId: this.stream.streamId })
    this.stream.emit('messageMeta', { isV3 })
    const tellToWait = () => this.stream.emit('waiting', {})
    this.#cancelNotice = this.surroundings.clock.after(patience, tellToWait)
    try {
      this.#stopWriting = writer(task, this)
    } catch (error) {
      console.error('The writer failed', error)
      this.fail('server_error')
    }
  }

  prepare(step: PrepStep) {
    this.#cancelNotice()
    this.plan.turn.prepSteps.push(step)
    this.stream.emit('prepStep', step)
  }

  think(piece: string) {
    this.#enter('thinking')
    this.#thinking += piece
    this.stream.emit('thinking', { choices: [{ delta: { reasoning_content: piece } }] })
  }

  write(piece: string) {
    this.#enter('writing')
    this.#text += piece
    this.#tellPiece({ content: piece }, null)
  }

  endText(finishReason = 'stop') {
    this.#store(finishReason)
    this.#tellEnd(finishReason)
  }

  attach(block: PassBlock) {
    const message = this.surroundings.store.get(messages, this.#chatId)
    if (!message) return
    const passBlocks = [...(message.passBlocks ?? []), block]
    this.surroundings.store.put(messages, { ...message, passBlocks })
    this.stream.emit('passBlock', block)
  }

  finish(finishReason = 'stop') {
    if (!this.#text.trim()) return this.fail('empty_response')
    if (this.#isStored) {
      this.#settle('completed')
    } else {
      this.surroundings.store.transaction(() => {
        this.#store(finishReason)
        this.#settle('completed')
      })
      this.#tellEnd(finishReason)
    }
    this.#close()
  }

  fail(error: WritingError): void {
    // A pass that failed takes nothing from the reply.
    if (this.#isStored) return this.finish()
    const isFinal = finalErrors.includes(error)
    this.surroundings.store.transaction(() => {
      // What a failed rewrite or continuation would have replaced or followed stays as it was.
      if (this.#kind === 'send' && this.#hasOutput) this.#store(finishReasons[error])
      this.#settle(isFinal ? 'failed_terminal' : 'failed_retryable', error)
    })
    const sentence = replyFailed[this.plan.language]
    this.stream.emit('error', { error_type: error, error: sentence, message: sentence })
    this.#close()
  }

  /** What was written so far stays, unless it is next to nothing. */
  stop() {
    this.#stopWriting()
    if (this.#isStored) return this.finish()
    this.surroundings.store.transaction(() => {
      if (this.#isWorthKeeping) this.#store('user_stop')
      this.#settle('stopped')
      if (!this.#isStored && this.#kind === 'send' && !this.plan.turn.followed)
        undoAdmission(this.surroundings.store, this.plan.turn)
    })
    this.#tellEnd('user_stop')
    this.#close()
  }

  /** The service ends before the reply does. */
  interrupt() {
    this.#stopWriting()
    if (this.#isStored) return this.finish()
    const hasProgress = this.plan.turn.prepSteps.length > 0 && !this.#hasOutput
    this.surroundings.store.transaction(() => {
      if (this.#kind === 'send' && this.#hasOutput) this.#store('interrupted')
      this.#settle('interrupted', hasProgress ? 'agent_progress_preserved' : undefined)
    })
    this.#close()
  }

  get #kind() {
    return this.plan.turn.operation.kind
  }

  get #hasOutput() {
    return (this.#text + this.#thinking).trim() !== ''
  }

  get #isWorthKeeping() {
    if (this.#kind !== 'rewrite_response' || !this.plan.turn.followed) return this.#hasOutput
    return isWorthReplacing(this.#text) || isWorthReplacing(this.#thinking)
  }

  #enter(phase: 'thinking' | 'writing') {
    this.#cancelNotice()
    if (this.#phase === 'preparing') this.stream.emit('flowNodeStatus', { name: this.#chatId })
    if (this.#phase === 'thinking' && phase === 'writing') this.stream.emit('thinking', '[DONE]')
    this.#phase = phase
  }

  #store(finishReason: string) {
    const { store, clock } = this.surroundings
    const { isV3, model, turn } = this.plan
    const isRewrite = this.#kind === 'rewrite_response' || this.#kind === 'retry_generation'
    if (isRewrite) removeMessagesAfter(store, store.get(messages, turn.operation.sourceChatId)!)
    this.#isStored = true
    addMessage(store, {
      chatId: this.#chatId,
      conversationId: this.stream.conversationId,
      chatRole: 'AI',
      chatMessage: this.#text,
      ...(this.#thinking && { contentThinking: this.#thinking }),
      isV3,
      model,
      finishReason,
      createTime: new Date(clock.now()).toISOString(),
    })
  }

  #settle(state: Outcome['state'], reasonCode?: string) {
    const { store, clock } = this.surroundings
    const chatId = this.#isStored ? this.#chatId : undefined
    const outcome = outcomeOf({ kind: this.#kind, state, chatId, text: this.#text, reasonCode })
    this.plan.turn = endTurn(store, this.plan.turn, outcome, clock.now())
  }

  #tellOperation() {
    const { followed, operation } = this.plan.turn
    if (followed) this.stream.emit('operationStatus', operation)
  }

  #tellPiece(delta: { content?: string }, finishReason: string | null) {
    this.stream.emit('answer', { choices: [{ delta, finish_reason: finishReason }] })
  }

  #tellEnd(finishReason: string) {
    if (this.#phase === 'thinking') this.stream.emit('thinking', '[DONE]')
    if (finishReason !== 'stop') this.#tellPiece({}, finishReason)
    this.stream.emit('answer', '[DONE]')
  }

  #close() {
    this.#cancelNotice()
    this.#tellOperation()
    this.stream.emit('done', {})
    this.stream.end()
    for (const work of this.whenEnded) work()
  }
}
