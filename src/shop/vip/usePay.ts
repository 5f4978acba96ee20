/*
 * Takes a plan from the tap on a button to the result page or a message. `pay` first turns away
 * what can't be bought here, then shows the loading sign while `buy` runs, and hides it before any
 * dialog or page opens. Failures go through `tellFailure`, which picks the words by the reason in
 * the `PurchaseError`.
 */
import { loginCheck } from '@/account'
import { t } from '@/i18n'
import { device } from '@/platform/device'
import { navigateTo } from '@/platform/pages'
import { useCustomDialog } from '@/ui/dialogs/dialog'
import { loadingManager } from '@/ui/dialogs/loading'
import { toast } from '@/ui/dialogs/toast'
import type { ShopPlan } from '../catalogue/priceList'
import { buy, isBuying, PurchaseError } from '../purchase'

/** Sells a plan through the store of the phone, and tells how it went. */
export function usePay() {
  const { $customAlert } = useCustomDialog()

  async function pay(plan: ShopPlan | undefined) {
    if (!plan) return toast(t('vip.select_product'))
    if (device.platform === 'web') return $customAlert(t('stripe.webOnlyDesc'), t('main.tip'))
    // `buy` sets `isBuying` before it first waits, so a second tap ends here instead of starting
    // another purchase.
    if (isBuying.value || !loginCheck('page')) return
    const wait = loadingManager.show(t('vip.processing'))
    try {
      const { transactionId, isPending } = await buy(plan.value)
      loadingManager.hide(wait)
      if (isPending) await $customAlert(t('iap.pendingMessage'), t('iap.pendingTitle'))
      else await navigateTo(resultPage(plan, transactionId))
    } catch (error) {
      loadingManager.hide(wait)
      await tellFailure(error)
    }
  }

  function tellFailure(error: unknown) {
    console.warn('Nothing was bought', error)
    // An error of any other kind counts as "failed"; a cancelled purchase is logged but not told.
    const reason = error instanceof PurchaseError ? error.reason : 'failed'
    if (reason === 'cancelled') return
    const text = t(reason === 'undelivered' ? 'vip.payment_pending' : 'vip.payment_failed')
    return $customAlert(text, t('main.tip'))
  }

  return { pay, isBuying }
}

function resultPage(plan: ShopPlan, transactionId: string) {
  // Encodes the values, so a plan name with a space or "&" can't break the query.
  const query = new URLSearchParams({
    session_id: transactionId,
    item_id: plan.value,
    item_name: nameOf(plan),
    price: String(plan.price),
    currency: 'USD',
  })
  return `/pages/mine/payment-success?${query}` as const
}

function nameOf(plan: ShopPlan): string {
  if ('name' in plan) return plan.name
  // A plan without a name goes by its points, 500 giving "500 Points", or else by its gift.
  return 'points' in plan ? `${plan.points} Points` : plan.gift
}
