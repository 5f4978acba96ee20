import { mortalClock } from '@/platform/clock'
import { memoryStorage, storage } from '@/platform/storage'
import { getMarketplaceDetail } from '@/mods/client/market'
import { Purchase } from '@/mods/market/purchase/Purchase'
import { appSurroundings } from '@/mods/market/purchase/surroundings'
import { createPurchaseView } from '@/mods/market/purchase/view'
import { accounts, createAccount } from '../../frame/account'
import { plainAccounts } from '../../frame/caller'
import { TestClock } from '../TestService'
import { mods } from '../../mods/mod'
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
  'the page is reloaded before it',
  'the page is reloaded after it',
  'somebody else signs in',
] as const
export type Fault = (typeof faults)[number]

const modId = 'borrowed-compass'
/** For some months of the mod. */
export const enough = 1000
const never = () => new Promise<never>(() => {})
const pageOf = (status: number, text = '<html>Please wait</html>') =>
  new Response(text, { status, headers: { 'content-type': 'text/html' } })

/** Somebody with a phone who wants one mod. What the phone has stored outlives the page. */
export class Shopper {
  readonly storage = memoryStorage()
  readonly clock = new TestClock()
  readonly accountId: string
  readonly other: string
  /** The prices that were on the screen when "Confirm and spend points" was tapped. */
  readonly agreedTo: number[] = []
  /** How often the app has said that the mod is there now. */
  told = 0
  /** What happens to a call, by its number since the page was first opened. */
  faultAt = (_call: number): Fault | undefined => undefined
  purchase!: Purchase
  #calls = 0
  #late: (() => Promise<unknown>)[] = []
  #page = { isOver: false, stop() {} }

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

  /** Opens the market anew. */
  async openPage() {
    this.#close()
    storage.set('accountId', this.accountId)
    globalThis.fetch = this.#fetch
    const clock = mortalClock(this.clock)
    this.#page = { isOver: false, stop: clock.stop }
    this.purchase = new Purchase(createPurchaseView(), {
      ...appSurroundings,
      clock,
      storage: this.storage,
      loginCheck: () => true,
      toast() {},
      acquired: () => void this.told++,
    })
    await this.#onPage(() => this.purchase.resume())
  }

  async chooseMod() {
    await this.#onPage(async () => {
      const mod = await getMarketplaceDetail(modId).catch(() => undefined)
      if (mod) await this.purchase.acquire(mod)
    })
  }

  async confirm() {
    await this.#onPage(() => {
      const { sheet, isBusy, wait } = this.purchase.view
      if (sheet?.quote && !isBusy && !wait) this.agreedTo.push(sheet.quote.finalPointPrice)
      return this.purchase.confirm()
    })
  }

  /** Comes back with a good network, after all that was on its way has arrived. */
  async comeBack() {
    this.faultAt = () => undefined
    await this.#deliver()
    await this.openPage()
  }

  get message() {
    return this.purchase.view.sheet?.message ?? ''
  }

  get isOwner() {
    return !!this.service.store.get(modRights, `${this.accountId} ${modId}`)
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
    const mod = this.service.store.get(mods, modId)!
    const plans = mod.plans!.map((plan) => ({ ...plan, discountPercent }))
    this.service.store.put(mods, { ...mod, plans })
  }

  #close() {
    this.#page.isOver = true
    this.#page.stop()
    this.#leave()
  }

  #leave = () => {}

  /** Nobody taps on a page that is gone, or waits for it. */
  async #onPage(act: () => Promise<unknown>) {
    if (this.#page.isOver) return
    const left = new Promise<void>((leave) => (this.#leave = leave))
    await Promise.race([act(), left])
  }

  async #deliver() {
    for (const arrive of this.#late.splice(0)) await arrive()
  }

  #fetch: typeof fetch = async (input, init) => {
    const page = this.#page
    if (page.isOver) return never()
    const path = String(input).replace(/^https?:\/\/[^/]+/, '')
    const arrive = async () => this.service.app.request(path, init)
    const fault = this.faultAt(this.#calls++)
    const answer = await this.#befall(fault, arrive)
    if (fault !== 'it arrives late') await this.#deliver()
    return page.isOver ? never() : answer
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
}
