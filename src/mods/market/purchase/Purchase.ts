import { t, type TextKey } from '@/i18n'
import type { MarketModCard, Plan } from '../../client/marketCard'
import { ModRequestError } from '../../client/modRequest'
import {
  modErrorReason,
  modErrorText,
  modIsServerFault,
  modRetryAfterSeconds,
} from '../../commerce/errorText'
import { field } from '../labels'
import { beginAttempt, endAttempt, heldAttempt, quoteSignature, type Attempt } from './attempt'
import { createClaim } from './claim'
import { send, settle, type Outcome } from './outcome'
import { withPrice } from './price'
import type { Surroundings } from './surroundings'
import type { PurchaseSheetState, PurchaseView, Subject } from './view'
import { addedText, conflictText, notBoughtText } from './words'

const unclear: TextKey = 'mod.marketplaceV2.purchaseUnknown'
const failed: TextKey = 'mod.marketplaceV2.purchaseError'

/** Nobody has to watch a payment for longer. */
const patience = 10_000

/**
 * The way to a mod:
 *
 *     free ──> claim ──> acquired
 *     for points ──> quote ──> the user confirms ──> stored ──> sent ──> acquired or refused
 *                                                      └── no answer: the service's record decides
 *
 * While an outcome is unknown the attempt stays stored, and nothing else can be bought. A tap buys
 * what the sheet shows, or nothing.
 */
export class Purchase {
  readonly #claim: (subject: Subject) => Promise<void>
  #stopCounting = () => {}

  constructor(
    readonly view: PurchaseView,
    readonly surroundings: Surroundings,
  ) {
    this.#claim = createClaim(view, surroundings)
  }

  /** Settles what a restart has cut off, and shows it. */
  async resume() {
    const held = heldAttempt(this.surroundings)
    if (!held) return
    this.#showHeld(held, t(unclear))
    const outcome = await this.#settleHeld(held)
    if (outcome?.kind === 'completed') this.surroundings.openMod(held.quote.modId)
  }

  /** The line is back, and with it the outcome of what the user no longer watches. */
  async askAgain() {
    const held = heldAttempt(this.surroundings)
    if (held) await this.#settleHeld(held)
  }

  /** Claims a free mod, and shows the price of any other. The first of its offers is chosen. */
  async acquire(mod: MarketModCard) {
    const { view, surroundings } = this
    if (view.isClaiming || !surroundings.loginCheck()) return
    const { modId, authorName, offers } = mod
    const subject = { modId, name: field(mod, 'name'), authorName }
    if (!mod.commercial) return this.#claim(subject)
    const plan = offers[0]?.plan
    const held = heldAttempt(surroundings)
    const isOther = held && (held.quote.modId !== modId || (plan && held.quote.plan !== plan))
    if (isOther) return this.#showHeld(held, conflictText(held))
    if (held && view.payment) return this.#showHeld(held, '')
    await this.#quote({ ...emptySheet, subject, plan })
  }

  /** More time for a mod that the user has, or had. */
  async renew(modId: string) {
    if (!this.surroundings.loginCheck()) return
    const held = heldAttempt(this.surroundings)
    if (held)
      return this.#showHeld(held, held.quote.modId === modId ? t(unclear) : conflictText(held))
    await this.#quote({ ...emptySheet, subject: { modId, name: '', authorName: '' } })
  }

  async choosePlan(plan: Plan) {
    const { sheet, payment } = this.view
    if (sheet && !payment) await this.#quote({ ...sheet, plan, note: '' })
  }

  /** Asks for the price that is shown, once more. */
  async requote() {
    const { sheet, payment } = this.view
    if (sheet && !payment) await this.#quote({ ...sheet, quoting: 'again' })
  }

  /** The user agrees to pay what the sheet says. */
  async confirm() {
    const { sheet, payment, wait } = this.view
    // The session may have ended since the price was asked for.
    if (!sheet?.quote || payment || wait || !this.surroundings.loginCheck()) return
    this.#say('')
    const earlier = sheet.attempt ?? heldAttempt(this.surroundings)
    if (earlier && earlier.quote.modId !== sheet.quote.modId)
      return this.#showHeld(earlier, conflictText(earlier))
    await this.#pay(async () => {
      if (!earlier || (await this.#isOutOfTheWay(earlier, sheet))) await this.#buy(sheet)
    })
  }

  close() {
    if (this.view.payment === 'new') return
    this.view.sheet = null
    this.#waitFor(0)
  }

  /** The page is gone. What it has begun goes on. */
  leave() {
    this.#stopCounting()
  }

  async #pay<Result>(work: () => Promise<Result>): Promise<Result> {
    const { view, surroundings } = this
    view.payment = 'new'
    const stop = surroundings.clock.after(patience, () => (view.payment = 'slow'))
    try {
      return await work()
    } finally {
      stop()
      view.payment = undefined
    }
  }

  async #settleHeld(held: Attempt): Promise<Outcome | undefined> {
    if (this.view.payment) return undefined
    return this.#pay(async () => {
      const outcome = await settle(this.surroundings, held)
      // Nobody has tapped anything now, so nobody is asked to confirm a new price either.
      const { view } = this
      if (outcome.kind === 'refused' && view.sheet?.attempt) view.sheet = null
      this.#tell(held, outcome, t(failed))
      return outcome
    })
  }

  /** Shows the sheet with the price of its plan as soon as that is known. */
  async #quote(wanted: PurchaseSheetState, message = '') {
    const { quoting = 'anew' } = wanted
    const asked = { ...wanted, attempt: undefined, quote: undefined, quoting, message }
    const isShown = () => this.view.sheet === asked
    this.view.sheet = asked
    try {
      const priced = await withPrice(this.surroundings.client, asked)
      if (isShown()) this.view.sheet = { ...priced, quoting: undefined }
    } catch (error) {
      console.warn('There is no price for a mod:', error)
      // Only the service knows that a price has changed.
      const isRefused = error instanceof ModRequestError && !modIsServerFault(error)
      const text = modErrorText(error, isRefused ? 'mod.marketplaceV2.quoteError' : failed)
      if (isShown()) this.view.sheet = { ...asked, quoting: undefined, message: text }
    }
  }

  /** An earlier purchase comes first. True when it bought nothing and this one may follow. */
  async #isOutOfTheWay(earlier: Attempt, { quote }: PurchaseSheetState): Promise<boolean> {
    const outcome = await settle(this.surroundings, earlier)
    const isSame = quoteSignature(earlier.quote) === quoteSignature(quote!)
    if (outcome.kind === 'refused' && (!isSame || isUsedUp(outcome))) {
      endAttempt(this.surroundings, earlier)
      return true
    }
    this.#tell(earlier, outcome, t(failed))
    return false
  }

  async #buy({ quote, subject }: PurchaseSheetState) {
    // Another tab may have begun one meanwhile.
    const held = heldAttempt(this.surroundings)
    if (held) return this.#showHeld(held, conflictText(held))
    const begin = () => beginAttempt(this.surroundings, quote!, subject)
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
    if (outcome.kind === 'unknown') return void (view.sheet && this.#showHeld(attempt, t(unclear)))
    endAttempt(surroundings, attempt)
    if (outcome.kind === 'completed') return this.#tellBought(attempt)
    if (!isAbout(view.sheet, attempt)) return surroundings.toast(notBoughtText(attempt))
    const { error } = outcome
    const message = refusal ?? modErrorText(error, 'mod.marketplaceV2.purchaseRefused')
    this.#say(message)
    this.#waitFor(modRetryAfterSeconds(error))
    // The price that was refused can't be confirmed again.
    if (view.sheet && modErrorReason(error) === 'quote_stale') void this.#quote(view.sheet, message)
  }

  /** A sheet about something else stays: that has a price, and a tap, of its own. */
  #tellBought(attempt: Attempt) {
    const { surroundings, view } = this
    const { subject, quote } = attempt
    const note = addedText(subject, quote)
    surroundings.toast(note)
    surroundings.acquired(quote.modId)
    if (view.sheet && !isAbout(view.sheet, attempt)) void this.#quote({ ...view.sheet, note })
    else view.sheet = null
  }

  #say(message: string) {
    const { view } = this
    if (view.sheet) view.sheet = { ...view.sheet, attempt: undefined, message }
  }

  #showHeld(attempt: Attempt, message: string) {
    const { subject, quote } = attempt
    this.view.sheet = { ...emptySheet, subject, plan: quote.plan, quote, attempt, message }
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

const emptySheet = { offers: [], note: '', message: '' }

const isAbout = (sheet: PurchaseSheetState | null, { quote }: Attempt): boolean =>
  sheet?.subject.modId === quote.modId && sheet.plan === quote.plan

const isUsedUp = (outcome: Outcome): boolean =>
  outcome.kind === 'refused' && modErrorReason(outcome.error) === 'rollout_attempt_terminal'
