/*
 * Lets one shopper tap at random against the given service and returns what is wrong in the end.
 * Taps and faults draw from one seeded source, so an added draw changes the rest of the day for
 * each seed.
 */
import { randomOf } from '../../content/random'
import { problemsOf } from './purchaseSweep'
import { compass, faults, Shopper, type Good, type Service } from './Shopper'

const steps = 25
const goods: Good[] = [compass, { ...compass, plan: 'month' }, { modId: 'newspaper', plan: 'week' }]

/** Somebody taps about while the network comes and goes. The same seed plays the same day. */
export async function playBadDay(service: Service, seed: number): Promise<string[]> {
  const random = randomOf(`shopping ${seed}`)
  const pick = <T>(list: readonly T[]) => list[Math.floor(random() * list.length)]!
  const shopper = new Shopper(service, pick([100, 500, 5000]))
  const faultsOfDay = faults.filter((fault) => fault !== 'somebody else signs in')
  shopper.faultAt = () => (random() < 0.4 ? pick(faultsOfDay) : undefined)
  await shopper.openPage()
  // Repeated entries give weight: of eleven, three choose and two confirm. An advance of 70
  // seconds outlasts a silent call, one of 5 doesn't.
  const taps = [
    () => shopper.choose(pick(goods)),
    () => shopper.choose(pick(goods)),
    () => shopper.choose(pick(goods)),
    () => shopper.confirm(),
    () => shopper.confirm(),
    () => shopper.purchase.close(),
    () => shopper.openPage(),
    () => shopper.switchTab(),
    () => shopper.askAgain(),
    () => shopper.clock.advance(pick([5_000, 70_000])),
    () => shopper.changeDiscount(pick([0, 20, 50])),
  ]
  for (let step = 0; step < steps; step++) await pick(taps)()
  // The discount is kept in the service, which the next shopper shares.
  shopper.changeDiscount(0)
  await shopper.comeBack()
  return problemsOf(shopper)
}
