import { accounts } from '../../frame/account'
import type { Change } from '../../shop/points/ledger'
import { ledgerOf, left, walletOf } from '../../shop/points/wallet'
import { allKinds, ownerOf, type Kind } from '../../store/kind'
import type { Store } from '../../store/store'
import { nameOf, type Belonging } from './belongings'
import { secret, victimId } from './victim'

/** No call may lead to so many points. */
export const amount = 77_777

/** Sees what each call does to the things of the victim, and to anybody's points. */
export class Watch {
  readonly #touched = new Map<string, [Kind<unknown>, string]>()
  /** What one call did to an account isn't the fault of those that follow. */
  readonly #known = new Set<string>()

  constructor(
    readonly store: Store,
    readonly things: Map<string, Belonging>,
  ) {
    for (const kind of allKinds() as unknown as Kind<unknown>[])
      store.onChange(kind, (id) => this.#touched.set(nameOf(kind, id), [kind, id]))
  }

  /** Of the last call, which got this answer. What was harmed is mended. */
  harmOf(answer: string): string[] {
    const at = answer.indexOf(secret)
    const read = at < 0 ? [] : [`reads “${answer.slice(Math.max(0, at - 40), at + 40)}”`]
    const touched = [...this.#touched.values()]
    const harm = touched.flatMap(([kind, id]) => this.#harmTo(kind, id))
    this.#touched.clear()
    return [...read, ...harm]
  }

  #harmTo(kind: Kind<unknown>, id: string): string[] {
    const name = nameOf(kind, id)
    const thing = this.things.get(name)
    const record = this.store.get(kind, id)
    if (thing && lasting(record) !== lasting(thing.record)) {
      this.store.put(kind, thing.record)
      return [`changes ${name}`]
    }
    if (!thing && record && this.#isImposed(kind, record)) return [`adds ${name}`]
    if (['account', 'wallet'].includes(kind.name)) return this.#faultsInBalance(id)
    return []
  }

  /** Others may send notices and bring points, and add below a thing what bears their own name. */
  #isImposed(kind: Kind<unknown>, record: unknown): boolean {
    const owner = ownerOf(record, kind.owner).join(' ')
    if (owner !== `account ${victimId}`)
      return this.things.has(owner) && !(record as { accountId?: string }).accountId
    return kind.name === 'pointsEntry' ? (record as Change).points < 0 : kind.name !== 'interaction'
  }

  #faultsInBalance(accountId: string): string[] {
    const account = this.store.get(accounts, accountId)
    if (!account) return []
    const { bonus, freeChats } = walletOf(this.store, accountId)
    const ledger = ledgerOf(this.store, accountId).map(({ points }) => points)
    const given = [...ledger, ...freeChats.map((batch) => batch.amount)]
    const told = given.filter((points) => points >= amount).length
    const sum = ledger.reduce((sum, points) => sum + points, 0)
    const missing = account.score + left(bonus) - sum
    const faults = [
      ...(missing ? [`has ${missing} points that no ledger knows`] : []),
      ...(told ? [`gets as many points as it says (${told})`] : []),
    ].filter((fault) => !this.#known.has(accountId + fault))
    for (const fault of faults) this.#known.add(accountId + fault)
    return faults
  }
}

/** Plays, follows, uses and invites are counted, and friends bring points and days as a member. */
const lasting = (record: unknown) =>
  JSON.stringify(record, (name, value: unknown) =>
    /(Count|Num|^score|^member|^pastInvites)$/.test(name) ? undefined : value,
  )
