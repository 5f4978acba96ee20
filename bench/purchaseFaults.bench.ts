import { faults } from '../service/shop/appPurchases/phone'
import { callsOfPurchase, playPurchase } from '../service/shop/appPurchases/purchaseSweep'
import { countFaults, type Report } from './report'

/**
 * One purchase through every fault at every call that follows the payment, in both stores. Counts
 * those after which somebody hasn't got exactly what they paid for.
 */
export async function measure(report: Report) {
  console.warn = () => {}
  const { play, tell } = countFaults(report, 'purchase', 'purchases')
  for (const platform of ['ios', 'android'] as const)
    for (const fault of faults)
      for (let call = 0; call <= callsOfPurchase; call++)
        for (const lasts of [false, true])
          for (const isLent of [false, true]) {
            const one = { platform, fault, call, lasts, isLent }
            await play(JSON.stringify(one), playPurchase(one))
          }
  tell()
}
