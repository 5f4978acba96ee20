import { shallowRef } from 'vue'
import { useLogin, useSession } from '@/account'
import { http } from '@/api/http'
import { realClock } from '@/platform/clock'
import { device } from '@/platform/device'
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
  granted: () => void useLogin().getUserInfo(),
})

const store = once(async (): Promise<StoreManager> => {
  const apple = device.platform === 'ios' && appleStore()
  const google = device.platform === 'android' && googleStore()
  if (apple) return new (await import('./AppleManager')).AppleManager(surroundings(), apple)
  if (google) return new (await import('./GoogleManager')).GoogleManager(surroundings(), google)
  throw new PurchaseError('failed', 'This phone has no store')
})

/** At the start of the app. The shop opens the store again when it can't be opened now. */
export async function startStore() {
  try {
    const manager = await store()
    // A purchase that is under way delivers by itself.
    watchLine(() => isBuying.value || void manager.deliverAll())
    await manager.start()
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
  }
}
