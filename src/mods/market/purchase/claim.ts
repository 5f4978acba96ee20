import { t } from '@/i18n'
import { createModAttemptLifecycle } from '../../client/attemptKeys'
import { sendTwice } from '../../client/modRequest'
import type { Surroundings } from './surroundings'
import type { PurchaseView, Subject } from './view'
import { addedText } from './words'

/** Takes free mods, one at a time. */
export function createClaim(view: PurchaseView, { client, toast, acquired }: Surroundings) {
  const keys = createModAttemptLifecycle('free_claim')
  return async (subject: Subject) => {
    const { modId } = subject
    const identity = `${modId}:claim`
    const claim = () => client.claim(modId, keys.keyFor(identity))
    view.isClaiming = true
    try {
      // Under the same key it is one claim, also when only its answer was lost.
      await sendTwice(claim)
      keys.finish(identity)
      toast(addedText(subject))
      acquired(modId)
    } catch (error) {
      console.warn(`The mod "${modId}" was not claimed:`, error)
      toast(t('mod.marketplaceV2.purchaseError'))
    } finally {
      view.isClaiming = false
    }
  }
}
