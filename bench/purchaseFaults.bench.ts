import { loadTexts } from '@/i18n'
import { playBadDay } from '../service/testing/market/badDay'
import * as market from '../service/testing/market/purchaseSweep'
import { faults as faultsOfMarket } from '../service/testing/market/Shopper'
import { createService } from '../service/service'
import { faults } from '../service/testing/shop/phone'
import { callsOfPurchase, playPurchase } from '../service/testing/shop/purchaseSweep'
import { countFaults, type Report } from './report'

const badDays = 500

/**
 * One purchase through every fault at every call that follows the payment, in both stores, paid at once
 * or later, and one of a mod with points; then series of faults at random. Counts those after which somebody hasn't
 * got exactly what they paid for.
 */
export async function measure(report: Report) {
  console.warn = () => {}
  // The stores of these phones count nowhere else.
  process.env.VELMORA_DEV = '1'
  const { play, tell } = countFaults(report, 'purchase', 'purchases')
  for (const platform of ['ios', 'android'] as const)
    for (const fault of faults)
      for (let call = 0; call <= callsOfPurchase; call++)
        for (const lasts of [false, true])
          for (const isLent of [false, true])
            for (const isSlow of [false, true]) {
              const one = { platform, fault, call, lasts, isSlow, isLent }
              await play(JSON.stringify(one), playPurchase(one))
            }
  await loadTexts(['modPurchase', 'modErrors', 'modMarket'])
  const service = createService({ dataDir: ':memory:', dev: false })
  for (const fault of faultsOfMarket)
    for (const one of market.casesOf(fault))
      await play(JSON.stringify(one), market.playPurchase(service, one))
  for (let seed = 1; seed <= badDays; seed++)
    await play(`bad day ${seed}`, playBadDay(service, seed))
  tell()
}
