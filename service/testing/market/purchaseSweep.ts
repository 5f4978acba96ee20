import { enough, faults, Shopper, type Fault, type Service } from './Shopper'

/** The mod, its price, the purchase, the question what became of it, and the second try. */
const callsOfPurchase = 5
const tooLittle = 10

interface PurchaseCase {
  fault: Fault
  /** The call that it befalls. */
  call: number
  /** What befalls the two calls that follow. */
  next?: Fault
  /** Who can't pay is refused. */
  score: number
}

/** One purchase with every pair of faults in which this one comes first. */
export const casesOf = (fault: Fault): PurchaseCase[] =>
  Array.from({ length: callsOfPurchase }, (_, call) => call).flatMap((call) =>
    [undefined, ...faults].flatMap((next) =>
      [enough, tooLittle].map((score) => ({ fault, call, next, score })),
    ),
  )

/** Plays one purchase through a fault. Returns what is wrong after the shopper came back. */
export async function playPurchase(service: Service, played: PurchaseCase): Promise<string[]> {
  const { fault, call, next, score } = played
  const shopper = new Shopper(service, score)
  shopper.faultAt = (now) => {
    if (now === call) return fault
    return now === call + 1 || now === call + 2 ? next : undefined
  }
  await shopper.openPage()
  await shopper.chooseMod()
  await shopper.confirm()
  await shopper.comeBack()
  return problemsOf(shopper)
}

/** Points fall by a price that was agreed to, exactly when the mod is there, and the user knows. */
export function problemsOf(shopper: Shopper): string[] {
  const { paid, agreedTo, isOwner, told, accountId, other, scoreOf } = shopper
  const left = [...agreedTo]
  const isAgreed = paid.every((price) => {
    const nth = left.indexOf(price)
    if (nth >= 0) left.splice(nth, 1)
    return nth >= 0
  })
  const problems = {
    [`${paid} was paid, and ${agreedTo} agreed to`]: !isAgreed,
    [`${paid.length} purchases, and ${told} were told`]: paid.length !== told,
    'the mod and its payment came apart': isOwner !== paid.length > 0,
    'the balance doesn’t say what was paid':
      scoreOf(accountId) !== shopper.firstScore - paid.reduce((sum, price) => sum + price, 0),
    'somebody else has paid': scoreOf(other) !== enough,
    'a purchase is still held': shopper.storage.keys().length > 0,
  }
  return Object.keys(problems).filter((problem) => problems[problem])
}
