import { shallowRef, watch } from 'vue'
import { useLogin, useSession } from '@/account'
import { http } from '@/api/http'
import { realClock } from '@/platform/clock'
import { device } from '@/platform/device'
import { pageEventBus } from '@/platform/events'
import { watchLine } from '@/platform/line'
import { appleStore, googleStore } from '@/platform/purchaseStores'
import { storage } from '@/platform/storage'
import { once } from './once'
import { PurchaseError, type Purchase, type StoreManager, type Surroundings } from './purchase'

export { PurchaseError } from './purchase'

const surroundings = (): Surroundings => ({
  clock: realClock,
  storage,
  accountId: () => useSession().accountId,
  post: (path, data) => http.post(path, { data, background: true }),
  granted() {
    void useLogin().getUserInfo()
    pageEventBus.emit('user-state-refresh')
  },
})

const store = once(async (): Promise<StoreManager> => {
  const apple = device.platform === 'ios' && appleStore()
  const google = device.platform === 'android' && googleStore()
  if (apple) return new (await import('./AppleManager')).AppleManager(surroundings(), apple)
  if (google) return new (await import('./GoogleManager')).GoogleManager(surroundings(), google)
  throw new PurchaseError('failed', 'This phone has no store')
})

/** At the start of the app. A payment may clear while it is open, or wait for who signs in. */
export function startStore() {
  watchLine(deliverAll)
  watch(() => useSession().accountId, deliverAll, { immediate: true })
}

/** A purchase that is under way delivers by itself. */
async function deliverAll() {
  if (isBuying.value) return
  try {
    await (await store()).deliverAll()
  } catch (error) {
    console.warn('The store could not be opened', error)
  }
}

/** The purchase that is under way, also when its page was left. There is one at a time. */
export const isBuying = shallowRef(false)

/** Rejects with a `PurchaseError`. */
export async function buy(orderType: string): Promise<Purchase> {
  isBuying.value = true
  try {
    return await (await store()).purchase(orderType)
  } finally {
    isBuying.value = false
    // Whatever came meanwhile had to wait.
    void deliverAll()
  }
}
