/*
 * Starts two independent loads when the page loads: the price list and the text of the rules.
 * Neither waits for the other, and each handles its own failure, so one can fail while the other
 * still fills its ref.
 */
import { ref, shallowRef } from 'vue'
import { requestUrl } from '@/api/endpoints'
import { load, RefusedError } from '@/api/load'
import { onLoad } from '@/platform/pages'
import { useCustomDialog } from '@/ui/dialogs/dialog'
import { parseOrderTypeData, usualPriceList } from '../catalogue/priceList'

/** What is for sale. Until the service has told, and should it fail, the usual plans are. */
export function usePriceList() {
  const { $customAlert } = useCustomDialog()
  const prices = shallowRef(usualPriceList())
  const isReady = ref(false)
  const unlimitedRules = ref('')

  async function loadPrices() {
    try {
      // The list shown so far goes in as the second argument; if the load rejects, it simply
      // stays.
      prices.value = parseOrderTypeData(await load(requestUrl.getOrderType), prices.value)
    } catch (error) {
      console.warn('The price list did not load', error)
    }
    // Set after a failure too, so it means that loading has ended, not that it succeeded.
    isReady.value = true
  }

  async function loadRules() {
    try {
      unlimitedRules.value = (await load(requestUrl.getConstant, { type: 'NoLimitDes' })).desc
    } catch (error) {
      // Only a refusal carries a message for the user; other errors are just logged.
      if (error instanceof RefusedError) await $customAlert(error.message)
      else console.warn('The rules of unlimited cards did not load', error)
    }
  }

  onLoad(() => {
    void loadPrices()
    void loadRules()
  })
  return { prices, isReady, unlimitedRules }
}
