import { ref } from 'vue'
import { getMarketplaceRollout } from '../../client/market'

/**
 * Whether mods can be acquired at present. Without an answer nobody is turned away: the service
 * itself refuses what it doesn't sell.
 */
export function useRollout() {
  const isClosed = ref(false)
  getMarketplaceRollout().then(
    ({ acquisitionEnabled }) => (isClosed.value = !acquisitionEnabled),
    (error: unknown) => console.warn('Whether the market is open is not known:', error),
  )
  return isClosed
}
