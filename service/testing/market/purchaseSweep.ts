import { planLabel } from '@/mods/market/labels'
import { mods } from '../../mods/mod'
import { compass, enough, faults, Shopper, type Fault, type Good, type Service } from './Shopper'

/** The mod, its price, the purchase, the question what became of it, and the second try. */
const callsOfPurchase = 5
const tooLittle = 10
const otherAccount: Fault = 'somebody else signs in'

interface PurchaseCase {
  fault: Fault
  /** The call that it befalls. */
  call: number
  /** What befalls the two calls that follow. */
  next?: Fault
  /** Who can't pay is refused. */
  score: number
  /** What another tab shows all along, and the next tap is for. */
  rival?: Good
}

const rivals: Good[] = [
  { ...compass, plan: 'month' },
  { modId: 'newspaper', plan: 'week' },
]

/** One purchase with every pair of faults in which this one comes first. */
export const casesOf = (fault: Fault): PurchaseCase[] =>
  Array.from({ length: callsOfPurchase }, (_, call) => call).flatMap((call) =>
    [undefined, ...faults].flatMap((next) => [
      { fault, call, next, score: tooLittle },
      { fault, call, next, score: enough },
      // What somebody else taps, they buy.
      ...(fault === otherAccount || (next && next !== fault) ? [] : rivals).map((rival) => {
        return { fault, call, next, score: enough, rival }
      }),
    ]),
  )

/** Plays one purchase through a fault. Returns what is wrong after the shopper came back. */
export async function playPurchase(service: Service, played: PurchaseCase): Promise<string[]> {
  const { fault, call, next, score, rival } = played
  const shopper = new Shopper(service, score)
  await shopper.openPage()
  if (rival) {
    await shopper.choose(rival)
    await shopper.switchTab()
  }
  let now = 0
  shopper.faultAt = () => {
    const since = now++ - call
    if (since === 0) return fault
    return since === 1 || since === 2 ? next : undefined
  }
  await shopper.choose()
  await shopper.confirm()
  if (rival) {
    await shopper.switchTab()
    await shopper.confirm()
  }
  await shopper.comeBack()
  return problemsOf(shopper)
}

/**
 * Each order is one that the user agreed to as the sheet showed it, was told by its name, and came
 * with its mod; and points fell by its price.
 */
export function problemsOf(shopper: Shopper): string[] {
  const { bought, paid, agreedTo, told, wrongSheets, accountId, other, scoreOf } = shopper
  const left = agreedTo.map(textOf)
  const isAgreed = bought.map(textOf).every((order) => {
    const nth = left.indexOf(order)
    if (nth >= 0) left.splice(nth, 1)
    return nth >= 0
  })
  const additions = told.filter((text) => text.startsWith('Added'))
  const toTell = bought.map(additionOf(shopper))
  const problems = {
    [`${textOf(bought)} was bought, and ${textOf(agreedTo)} agreed to`]: !isAgreed,
    [`${toTell} was bought, and ${additions} told`]:
      [...new Set(additions)].sort().join() !== [...new Set(toTell)].sort().join() ||
      additions.length < toTell.length,
    [`sheets of ${textOf(wrongSheets)} closed as if they had been bought`]: wrongSheets.length > 0,
    'a mod and its payment came apart': !bought.every(shopper.isOwner),
    'the balance doesn’t say what was bought':
      paid.join() !== bought.map(({ price }) => price).join() ||
      scoreOf(accountId) !== shopper.firstScore - paid.reduce((sum, price) => sum + price, 0),
    'somebody else has paid': scoreOf(other) !== enough,
    'a purchase is still held': shopper.storage.keys().length > 0,
  }
  return Object.keys(problems).filter((problem) => problems[problem])
}

const textOf = (value: unknown) => JSON.stringify(value)

/** The sentence that tells of an order. */
const additionOf =
  ({ service }: Shopper) =>
  ({ modId, plan, price }: Shopper['bought'][0]) => {
    const name = service.store.get(mods, modId)!.name as { en: string }
    return `Added to My MODs: ${name.en} · ${planLabel(plan)} · ${price} points`
  }
