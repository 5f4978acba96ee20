import { computed, ref, shallowRef } from 'vue'
import { onReconnect } from '@/platform/pages'
import { useLatest } from '@/ui/lazy/useLatest'
import { getMarketplaceDetail } from '../../client/market'
import type { MarketModCard, MarketModDetail } from '../../client/marketCard'

/** What a list knows of a mod, or a link: at least its id. */
export type KnownMod = Pick<MarketModCard, 'modId'> & Partial<MarketModCard>

/** One mod of the market. What is known of it shows until the rest is here. */
export function useDetail(known: KnownMod) {
  const state = ref<'loading' | 'failed' | 'loaded'>('loading')
  const loaded = shallowRef<MarketModDetail>()
  const ask = useLatest()

  async function load() {
    const isLatest = ask()
    state.value = 'loading'
    try {
      const detail = await getMarketplaceDetail(known.modId)
      if (!isLatest()) return
      loaded.value = detail
      state.value = 'loaded'
    } catch (error) {
      if (!isLatest()) return
      console.warn(`The mod "${known.modId}" did not load:`, error)
      state.value = 'failed'
    }
  }
  void load()
  onReconnect(() => state.value === 'failed' && load())

  const mod = computed<KnownMod & Partial<MarketModDetail>>(() => loaded.value ?? known)
  return { state, mod, loaded, load }
}
