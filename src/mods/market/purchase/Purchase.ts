import { t, type TextKey } from '@/i18n'
import { createModAttemptLifecycle } from '../../client/attemptKeys'
import type { MarketModCard, Plan } from '../../client/marketCard'
import { ModRequestError } from '../../client/modRequest'
import type { MarketQuote } from '../../client/purchaseRecords'
import {
  modErrorReason,
  modErrorText,
  modIsServerFault,
  modRetryAfterSeconds,
} from '../../commerce/errorText'
import { field } from '../labels'
import { beginAttempt, endAttempt, heldAttempt, quoteSignature, type Attempt } from './attempt'
import { send, settle, type Outcome } from './outcome'
import { withPrice } from './price'
import type { Surroundings } from './surroundings'
import type { PurchaseSheetState, PurchaseView } from './view'

const unclear: TextKey = 'mod.marketplaceV2.purchaseUnknown'
const failed: TextKey = 'mod.marketplaceV2.purchaseError'

/**
 * The way to a mod:
 *
 *     free ──> claim ──> acquired
 *     for points ──> quote ──> the user confirms ──> stored ──> sent ──> acquired or refused
 *                                                      └── no answer: the service's record decides
 *
 * While an outcome is unknown the attempt stays stored, and nothing else can be bought.
 */
export class Purchase {
  readonly #claims = createModAttemptLifecycle('free_claim')
  #stopCounting = () => {}

  constructor(
    readonly view: PurchaseView,
    readonly surroundings: Surroundings,
  ) {}

  /** Settles what a restart has cut off. */
  async resume() {
    const held = heldAttempt(this.surroundings)
    if (!held) return
    await this.#whileBusy(async () => {
      this.#showHeld(held, t(unclear))
      this.#tell(held, await settle(this.surroundings, held), t(failed))
    })
  }

  /** Claims a free mod, and shows the price of any other. The first of its offers is chosen. */
  async acquire(mod: MarketModCard) {
    const { view, surroundings } = this
    if (view.isBusy || !surroundings.loginCheck()) return
    if (!mod.commercial) return this.#whileBusy(() => this.#claim(mod.modId))
    const { modId, authorName, offers } = mod
    const plan = offers[0]?.plan
    const held = heldAttempt(surroundings)
    if (held && (held.quote.modId !== modId || (plan && held.quote.plan !== plan)))
      return this.#showHeld(held, conflictText(held))
    const subject = { modId, name: field(mod, 'name'), authorName }
    await this.#quote({ ...emptySheet, subject, plan })
  }

  /** More time for a mod that the user has, or had. */
  async renew(modId: string) {
    if (this.view.isBusy || !this.surroundings.loginCheck()) return
    const held = heldAttempt(this.surroundings)
    if (held)
      return this.#showHeld(held, held.quote.modId === modId ? t(unclear) : conflictText(held))
    await this.#quote({ ...emptySheet, subject: { modId, name: '', authorName: '' } })
  }

  async choosePlan(plan: Plan) {
    const { sheet, isBusy } = this.view
    if (sheet && !isBusy) await this.#quote({ ...sheet, plan })
  }

  /** Asks for the price that is shown, once more. */
  async requote() {
    const { sheet, isBusy } = this.view
    if (sheet && !isBusy) await this.#quote(sheet)
  }

  /** The user agrees to pay what the sheet says. */
  async confirm() {
    const { sheet, isBusy, wait } = this.view
    const quote = sheet?.quote
    // The session may have ended since the price was asked for.
    if (!quote || isBusy || wait || !this.surroundings.loginCheck()) return
    await this.#whileBusy(async () => {
      this.#say('')
      const held = heldAttempt(this.surroundings)
      const isDecided = held && (await this.#settleBefore(held, quote))
      if (!isDecided) await this.#buy(quote, sheet)
    })
  }

  close() {
    if (this.view.isBusy) return
    this.view.sheet = null
    this.#waitFor(0)
  }

  /** The page is gone. What it has begun goes on. */
  leave() {
    this.#stopCounting()
  }

  async #whileBusy(work: () => Promise<void>) {
    this.view.isBusy = true
    try {
      await work()
    } finally {
      this.view.isBusy = false
    }
  }

  async #claim(modId: string) {
    const { client, toast, acquired } = this.surroundings
    const identity = `${modId}:claim`
    try {
      await client.claim(modId, this.#claims.keyFor(identity))
    } catch (error) {
      console.warn(`The mod "${modId}" was not claimed:`, error)
      return toast(t(failed))
    }
    this.#claims.finish(identity)
    toast(t('mod.marketplaceV2.purchaseSuccess'))
    acquired(modId)
  }

  /** Shows the sheet with the price of its plan as soon as that is known. */
  async #quote(wanted: PurchaseSheetState, message = '') {
    const asked = { ...wanted, quote: undefined, isQuoting: true, message }
    const isShown = () => this.view.sheet === asked
    this.view.sheet = asked
    try {
      const priced = await withPrice(this.surroundings.client, asked)
      if (isShown()) this.view.sheet = { ...priced, isQuoting: false }
    } catch (error) {
      console.warn('There is no price for a mod:', error)
      // Only the service knows that a price has changed.
      const isRefused = error instanceof ModRequestError && !modIsServerFault(error)
      const text = modErrorText(error, isRefused ? 'mod.marketplaceV2.quoteError' : failed)
      if (isShown()) this.view.sheet = { ...asked, isQuoting: false, message: text }
    }
  }

  /** An earlier purchase comes first. False when it bought nothing and this one may follow. */
  async #settleBefore(held: Attempt, quote: MarketQuote): Promise<boolean> {
    const outcome = await settle(this.surroundings, held)
    const isSame = quoteSignature(held.quote) === quoteSignature(quote)
    if (outcome.kind === 'refused' && (!isSame || isUsedUp(outcome))) {
      endAttempt(this.surroundings, held)
      return false
    }
    this.#tell(held, outcome, t(failed))
    return true
  }

  async #buy(quote: MarketQuote, { subject }: PurchaseSheetState) {
    const begin = () => beginAttempt(this.surroundings, quote, subject)
    let attempt = begin()
    if (!attempt) return this.#say(t(failed))
    let outcome = await send(this.surroundings, attempt)
    if (isUsedUp(outcome)) {
      endAttempt(this.surroundings, attempt)
      attempt = begin()
      if (!attempt) return this.#say(t(failed))
      outcome = await send(this.surroundings, attempt)
    }
    if (outcome.kind !== 'unknown') return this.#tell(attempt, outcome)
    const settled = await settle(this.surroundings, attempt)
    this.#tell(attempt, settled, t('mod.marketplaceV2.purchaseNotCharged'))
  }

  /** A refusal is told in the service's words unless there are others. */
  #tell(attempt: Attempt, outcome: Outcome, refusal?: string) {
    const { surroundings, view } = this
    if (outcome.kind === 'unknown') return this.#say(t(unclear))
    endAttempt(surroundings, attempt)
    if (outcome.kind === 'completed') {
      view.sheet = null
      surroundings.toast(t('mod.marketplaceV2.purchaseSuccess'))
      return surroundings.acquired(attempt.quote.modId)
    }
    const { error } = outcome
    const message = refusal ?? modErrorText(error, 'mod.marketplaceV2.purchaseRefused')
    this.#say(message)
    this.#waitFor(modRetryAfterSeconds(error))
    // The price that was refused can't be confirmed again.
    if (view.sheet && modErrorReason(error) === 'quote_stale') void this.#quote(view.sheet, message)
  }

  #say(message: string) {
    const { view } = this
    if (view.sheet) view.sheet = { ...view.sheet, message }
  }

  #showHeld({ subject, quote }: Attempt, message: string) {
    this.view.sheet = { ...emptySheet, subject, plan: quote.plan, quote, message }
  }

  #waitFor(seconds: number) {
    const { clock } = this.surroundings
    const end = clock.now() + seconds * 1000
    const count = () => {
      this.view.wait = Math.max(0, Math.ceil((end - clock.now()) / 1000))
      if (this.view.wait) this.#stopCounting = clock.after(1000, count)
    }
    this.#stopCounting()
    count()
  }
}

const emptySheet = { offers: [], isQuoting: false, message: '' }

const isUsedUp = (outcome: Outcome): boolean =>
  outcome.kind === 'refused' && modErrorReason(outcome.error) === 'rollout_attempt_terminal'

const conflictText = ({ subject }: Attempt): string =>
  t('mod.marketplaceV2.pendingPurchaseConflict', {
    name: subject.name || subject.modId,
    author: subject.authorName || t('mod.marketplaceV2.authorUnavailable'),
  })
