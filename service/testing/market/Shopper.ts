import { mortalClock } from '@/platform/clock'
import { memoryStorage, storage } from '@/platform/storage'
import { getMarketplaceDetail } from '@/mods/client/market'
import type { Plan } from '@/mods'
import { Purchase } from '@/mods/market/purchase/Purchase'
import { appSurroundings } from '@/mods/market/purchase/surroundings'
import { createPurchaseView } from '@/mods/market/purchase/view'
import { accounts, createAccount } from '../../frame/account'
import { plainAccounts } from '../../frame/caller'
import { TestClock } from '../TestService'
import { mods } from '../../mods/mod'
import { modPurchases } from '../../mods/market/commerce/purchase'
import { modRights } from '../../mods/right'
import { entries } from '../../shop/points/ledger'
import type { createService } from '../../service'

export type Service = Pick<ReturnType<typeof createService>, 'app' | 'store'>

/** What can happen to a call on its way. */
export const faults = [
  'it is lost',
  'its answer is lost',
  'it arrives late',
  'it arrives twice',
  'a gateway refuses it',
  'a gateway answers in its place',
  'the service fails after it',
  'it still runs',
  'the line is silent after it',
  'the page is reloaded before it',
  'the page is reloaded after it',
  'somebody else signs in',
] as const
export type Fault = (typeof faults)[number]

/** One plan of one mod. */
export interface Good {
  modId: string
  plan: Plan
}
export const compass: Good = { modId: 'borrowed-compass', plan: 'week' }
/** For some months of the mod. */
export const enough = 1000
/** Who waits this long for an answer does something else. */
const patience = 11_000
const longestSilence = 60_000
const never = () => new Promise<never>(() => {})
const pageOf = (status: number, text = '<html>Please wait</html>') =>
  new Response(text, { status, headers: { 'content-type': 'text/html' } })

interface Tab {
  purchase?: Purchase
  isOver: boolean
  /** Ends what it has planned. */
  stop(): void
}

/** Somebody with a phone who wants mods. What the phone has stored outlives the pages. */
export class Shopper {
  readonly storage = memoryStorage()
  readonly clock = new TestClock()
  readonly accountId: string
  readonly other: string
  /** What was on the screen when "Confirm and spend points" was tapped. */
  readonly agreedTo: (Good & { price: number })[] = []
  /** What the app has said that came of it. */
  readonly told: string[] = []
  /** Sheets that closed as if they had bought what they showed. */
  readonly wrongSheets: Good[] = []
  /** What happens to a call, by its number since the page was first opened. */
  faultAt = (_call: number): Fault | undefined => undefined
  #calls = 0
  #late: (() => Promise<unknown>)[] = []
  #tab: Tab = { isOver: true, stop() {} }
  #otherTab: Tab = { isOver: true, stop() {} }
  #doSomethingElse = () => {}

  constructor(
    readonly service: Service,
    readonly firstScore = enough,
  ) {
    const { store } = service
    const open = (score: number) => createAccount(store, { score }).accountId
    this.accountId = open(firstScore)
    this.other = open(enough)
    for (const one of [this.accountId, this.other]) plainAccounts(store).add(one)
  }

  get purchase(): Purchase {
    return this.#tab.purchase!
  }

  /** Opens the market anew. */
  async openPage() {
    this.#close()
    storage.set('accountId', this.accountId)
    globalThis.fetch = this.#fetch
    const clock = mortalClock(this.clock)
    const purchase = new Purchase(createPurchaseView(), {
      ...appSurroundings,
      clock,
      storage: this.storage,
      loginCheck: () => true,
      toast: (text) => void this.told.push(text),
      acquired() {},
      openMod() {},
    })
    this.#tab = { isOver: false, stop: clock.stop, purchase }
    await this.#onPage(() => purchase.resume())
  }

  /** To the market in the browser's other tab. */
  async switchTab() {
    ;[this.#tab, this.#otherTab] = [this.#otherTab, this.#tab]
    if (this.#tab.isOver) await this.openPage()
  }

  async choose({ modId, plan } = compass) {
    await this.#onPage(async () => {
      const mod = await getMarketplaceDetail(modId).catch(() => undefined)
      const offers = mod?.offers.filter((offer) => offer.plan === plan)
      if (mod && offers) await this.purchase.acquire({ ...mod, offers })
    })
  }

  async confirm() {
    const { view } = this.purchase
    const quote = view.sheet?.quote
    if (this.#tab.isOver || !quote || view.payment || view.wait) return
    const { modId, plan, finalPointPrice: price } = quote
    this.agreedTo.push({ modId, plan, price })
    await this.#onPage(() => this.purchase.confirm())
    const isBought = this.bought.some((one) => one.modId === modId && one.plan === plan)
    if (!view.sheet && !isBought) this.wrongSheets.push({ modId, plan })
  }

  /** What the page does when the line is back. */
  askAgain = () => this.#onPage(() => this.purchase.askAgain())

  /** Comes back with a good network, after all that was on its way has arrived. */
  async comeBack() {
    this.faultAt = () => undefined
    await this.#deliver()
    this.#otherTab.isOver = true
    await this.openPage()
  }

  get message() {
    return this.purchase.view.sheet?.message ?? ''
  }

  isOwner = ({ modId }: Good) => !!this.service.store.get(modRights, `${this.accountId} ${modId}`)

  /** What the service has sold, order by order. */
  get bought() {
    return this.service.store
      .list(modPurchases, { owner: this.accountId })
      .flatMap(({ order }) => order ?? [])
      .map(({ modId, plan, finalPointPrice }) => ({
        modId: modId!,
        plan: plan!,
        price: finalPointPrice!,
      }))
      .reverse()
  }

  /** What was taken for mods, order by order. */
  get paid() {
    return this.service.store
      .list(entries, { owner: this.accountId })
      .filter(({ reason }) => reason === 'mod')
      .map(({ points }) => -points)
      .reverse()
  }

  scoreOf = (accountId: string) => this.service.store.get(accounts, accountId)!.score

  changeDiscount(discountPercent: number) {
    const mod = this.service.store.get(mods, compass.modId)!
    const plans = mod.plans!.map((plan) => ({ ...plan, discountPercent }))
    this.service.store.put(mods, { ...mod, plans })
  }

  #close() {
    this.#tab.isOver = true
    this.#tab.stop()
    this.#doSomethingElse()
  }

  /** Nobody taps on a page that is gone, or waits for it. */
  async #onPage(act: () => Promise<unknown>) {
    if (this.#tab.isOver) return
    const bored = new Promise<void>((leave) => (this.#doSomethingElse = leave))
    await Promise.race([act(), bored])
  }

  async #deliver() {
    for (const arrive of this.#late.splice(0)) await arrive()
  }

  #fetch: typeof fetch = async (input, init) => {
    const tab = this.#tab
    if (tab.isOver) return never()
    const path = String(input).replace(/^https?:\/\/[^/]+/, '')
    const arrive = async () => this.service.app.request(path, init)
    const fault = this.faultAt(this.#calls++)
    const answer = await this.#befall(fault, arrive)
    if (fault !== 'it arrives late') await this.#deliver()
    return tab.isOver ? never() : answer
  }

  async #befall(fault: Fault | undefined, arrive: () => Promise<Response>): Promise<Response> {
    switch (fault) {
      case 'it is lost':
        throw new TypeError('Failed to fetch')
      case 'its answer is lost':
        await arrive()
        throw new TypeError('Failed to fetch')
      case 'it arrives late':
        this.#late.push(arrive)
        throw new TypeError('Failed to fetch')
      case 'it arrives twice':
        await arrive()
        return arrive()
      case 'a gateway refuses it':
        return pageOf(404)
      case 'a gateway answers in its place':
        return pageOf(200)
      case 'the service fails after it':
        await arrive()
        return Response.json({ error: 'Fault' }, { status: 500 })
      case 'it still runs':
        await arrive()
        return Response.json({ errorCode: 'mod_commerce_purchase_in_progress' }, { status: 202 })
      case 'the line is silent after it':
        await arrive()
        return this.#keepSilent()
      case 'the page is reloaded before it':
        this.#close()
        return never()
      case 'the page is reloaded after it':
        await arrive()
        this.#close()
        return never()
      case 'somebody else signs in':
        // Before the tap, it is they who buy.
        if (this.agreedTo.length) storage.set('accountId', this.other)
        return arrive()
      default:
        return arrive()
    }
  }

  #keepSilent() {
    const lost = new Promise<never>((_, fail) =>
      this.clock.after(longestSilence, () => fail(new TypeError('Failed to fetch'))),
    )
    this.clock.advance(patience)
    this.#doSomethingElse()
    return lost
  }
}
