import type { LocaleCode } from '@/i18n'
import { withoutOpenBlock } from '@/mods'
import type { Retry, WritingError } from '../../model/languageModel'
import { QueuedReply } from '../../model/ModelQueue'
import type { Pen, PrepStep } from '../writer/writer'
import { messages, type NewMessage, type PassBlock } from '../message'
import { finalErrors, finishReasons, isWorthReplacing, outcomeOf } from './outcome'
import { ReplyEvents } from './replyEvents'
import { interruptTurn, storeReply } from './storedReply'
import type { ReplyStream } from './stream'
import type { Surroundings } from '../surroundings'
import { endTurn, undoAdmission, updateTurn, type Outcome, type Turn } from './turn'

interface Plan {
  turn: Turn
  isV3: boolean
  namesHelp: boolean
  hasLifeline: boolean
  model: string
  language: LocaleCode
}

/** Whoever waits for a first word is told this often that it still comes. */
const noticePause = 10_000
/** A crash takes no more of what was shown than was written in this time. */
const draftPause = 1000
/** A full disk gets this long before the next try. */
const storingPause = 2000

/** One reply while it is written: tells its stream, and stores how it ended. */
export class Reply implements Pen {
  /** Called once, when the reply has ended and is stored. */
  readonly whenEnded = new Set<() => void>()
  readonly queued = new QueuedReply((error) => this.fail(error))
  readonly #chatId: string
  readonly #tell: ReplyEvents
  #stopWriting = () => {}
  #cancelNotice = () => {}
  #cancelStoring?: () => void
  #text = ''
  #thinking = ''
  #secret?: string
  #isStored = false
  /** Of many tries to store a reply on a full disk, the log tells of the first. */
  #isLogged = false
  /** How the reply ended, while that can't be stored. */
  #ending?: () => void

  constructor(
    readonly stream: ReplyStream,
    readonly plan: Plan,
    readonly surroundings: Surroundings,
  ) {
    this.#chatId = surroundings.newId()
    this.#tell = new ReplyEvents(stream, { ...plan, chatId: this.#chatId })
  }

  begin(write: (pen: Pen) => () => void) {
    this.#tell.accepted(this.plan.turn)
    const tellToWait = () => {
      this.#cancelNotice = this.surroundings.clock.after(noticePause, () => {
        this.stream.emit('waiting', {})
        tellToWait()
      })
    }
    tellToWait()
    try {
      this.#stopWriting = write(this)
    } catch (error) {
      console.error('The writer failed', error)
      this.fail('server_error')
    }
  }

  prepare(step: PrepStep) {
    this.#cancelNotice()
    this.plan.turn.prepSteps.push(step)
    this.#keepDraft()
    this.stream.emit('prepStep', step)
  }

  think(piece: string) {
    this.queued.begins()
    this.#cancelNotice()
    this.#thinking += piece
    this.#keepDraft()
    this.#tell.thought(piece)
  }

  write(piece: string) {
    this.queued.begins()
    this.#cancelNotice()
    this.#text += piece
    this.#keepDraft()
    this.#tell.wrote(piece)
  }

  /** All text so far was a thought. Screens show it as text until they load the history. */
  takeForThoughts() {
    this.queued.begins()
    this.#thinking += this.#text
    this.#text = ''
  }

  takeForText(thought: string) {
    if (this.#thinking.endsWith(thought)) this.#thinking = this.#thinking.slice(0, -thought.length)
  }

  keepSecret(secret: string) {
    this.queued.begins()
    this.#secret = secret
  }

  retry({ attempt, max, error }: Retry) {
    this.#cancelNotice()
    this.stream.emit('retrying', { attempt, max, error_type: error })
  }

  endText(finishReason = 'stop') {
    const isStored = this.#change(() => {
      this.#store(finishReason)
      this.#storeDraft()
    })
    if (isStored) return this.#tell.textEnded(finishReason)
    this.#stopWriting()
    this.finish(finishReason)
  }

  attach(block: PassBlock) {
    const { store } = this.surroundings
    const isStored = this.#change(() => {
      const message = store.get(messages, this.#chatId)
      const passBlocks = [...(message?.passBlocks ?? []), block]
      if (message) store.put(messages, { ...message, passBlocks })
    })
    if (isStored) this.stream.emit('passBlock', block)
  }

  finish(finishReason = 'stop') {
    if (!this.#text.trim()) return this.fail('empty_response')
    const isTold = this.#isStored
    this.#end(
      () => {
        if (!isTold) this.#store(finishReason)
        this.#settle('completed')
      },
      () => isTold || this.#tell.textEnded(finishReason),
    )
  }

  fail(error: WritingError): void {
    // A pass that failed takes nothing from the reply.
    if (this.#isStored) return this.finish()
    const isFinal = finalErrors.includes(error)
    this.#end(
      () => {
        // What a failed rewrite or continuation would have replaced or followed stays as it was.
        if (this.#kind === 'send' && this.#hasOutput) this.#store(finishReasons[error])
        this.#settle(isFinal ? 'failed_terminal' : 'failed_retryable', error)
      },
      () => this.#tell.failed(error),
    )
  }

  /** What was written so far stays, unless it is next to nothing. */
  stop() {
    if (this.#ending) return
    this.#stopWriting()
    if (this.#isStored) return this.finish()
    this.#end(
      () => {
        if (this.#isWorthKeeping) {
          this.#store('user_stop')
          // The conversation was deleted meanwhile. What the user has read stays paid for.
          if (!this.#isStored && this.#text.trim())
            this.plan.turn = { ...this.plan.turn, payment: undefined }
        }
        this.#settle('stopped')
        if (!this.#isStored && this.#kind === 'send' && !this.plan.turn.followed)
          undoAdmission(this.surroundings.store, this.plan.turn)
      },
      () => this.#tell.textEnded('user_stop'),
    )
  }

  /** The service ends before the reply does. What can't be stored now, its next start finds in the draft. */
  interrupt() {
    this.#stopWriting()
    const { store, clock } = this.surroundings
    const interrupt = () => {
      const turn = { ...this.plan.turn, draft: this.#messageOf('stop') }
      this.plan.turn = interruptTurn(store, turn, clock.now())
    }
    this.#change(this.#ending ?? interrupt)
    this.#close()
  }

  /** The reply as far as it is written. */
  get text() {
    return this.#text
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

  #messageOf(finishReason: string): NewMessage {
    const { isV3, model } = this.plan
    return {
      chatId: this.#chatId,
      conversationId: this.stream.conversationId,
      chatRole: 'AI',
      chatMessage: withoutOpenBlock(this.#text),
      ...(this.#thinking && { contentThinking: this.#thinking }),
      secret: this.#secret,
      isV3,
      model,
      finishReason,
      createTime: new Date(this.surroundings.clock.now()).toISOString(),
    }
  }

  #keepDraft() {
    this.#cancelStoring ??= this.surroundings.clock.after(draftPause, () => {
      this.#cancelStoring = undefined
      this.#change(() => this.#storeDraft())
    })
  }

  #storeDraft() {
    const draft = this.#messageOf('stop')
    this.plan.turn = updateTurn(this.surroundings.store, { ...this.plan.turn, draft })
  }

  #store(finishReason: string) {
    const { store } = this.surroundings
    this.#isStored = storeReply(store, this.plan.turn, this.#messageOf(finishReason))
  }

  #settle(state: Outcome['state'], reasonCode?: string) {
    const { store, clock } = this.surroundings
    const chatId = this.#isStored ? this.#chatId : undefined
    const outcome = outcomeOf({ kind: this.#kind, state, chatId, text: this.#text, reasonCode })
    this.plan.turn = endTurn(store, this.plan.turn, outcome, clock.now())
  }

  /** Whether the changes are stored. If not, nothing has changed here either. */
  #change(work: () => void): boolean {
    const { turn } = this.plan
    const isStored = this.#isStored
    try {
      this.surroundings.store.transaction(work)
      return true
    } catch (error) {
      if (!this.#isLogged) console.error('A reply could not be stored', error)
      this.#isLogged = true
      this.plan.turn = turn
      this.#isStored = isStored
      return false
    }
  }

  /** Stores how the reply ended, then tells it. */
  #end(ending: () => void, tell = () => {}) {
    this.queued.ends()
    this.#cancelNotice()
    this.#cancelStoring?.()
    if (this.#change(ending)) {
      tell()
      return this.#close()
    }
    // A reply that can’t be stored waits here until it can. Its caller hears of the failure at once.
    this.#ending = ending
    this.#tell.failed('server_error')
    this.#tell.done()
    this.#cancelStoring = this.surroundings.clock.after(storingPause, () => this.#end(ending))
  }

  #close() {
    this.#cancelNotice()
    this.#cancelStoring?.()
    this.#tell.done(this.plan.turn)
    for (const work of this.whenEnded) work()
  }
}
