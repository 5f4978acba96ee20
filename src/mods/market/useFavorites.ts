/*
 * Keeps the ids of the user's favorite mods and switches single ones on and off. `load` fills
 * `ids` page by page, `toggle` changes it once the service has agreed and then tells the rest of
 * the page by an event. Both share `changing`, the ids whose request is still under way.
 */
import { reactive } from 'vue'
import { loginCheck, useSession } from '@/account'
import { t } from '@/i18n'
import { pageEventBus } from '@/platform/events'
import { listMarketplaceFavorites, setMarketplaceFavorite } from '../client/assets'
import { modToast } from '../modToast'

declare module '@/platform/events' {
  interface PageEvents {
    'modFavorite:changed': { modId: string; active: boolean }
  }
}

/** Which mods the user keeps an eye on. They are asked for when somebody first wants to know. */
export function useFavorites() {
  const session = useSession()
  const ids = reactive(new Set<string>())
  const changing = reactive(new Set<string>())
  let loading: Promise<void> | undefined

  async function loadAll() {
    let cursor = ''
    do {
      const page = await listMarketplaceFavorites({ cursor, limit: 50 })
      // A page may have been put together before a running toggle took effect, so it must not add
      // that id.
      for (const { modId } of page.items) if (modId && !changing.has(modId)) ids.add(modId)
      if (page.nextCursor === cursor) break
      cursor = page.nextCursor
    } while (cursor)
  }

  /** Without them every mod can be added, and a second time does no harm. */
  function load() {
    if (!session.hasLogin) return
    // Callers share one promise, and after a success nothing is fetched again. A failure clears
    // it, so the next call retries; ids from pages that did arrive stay.
    loading ??= loadAll().catch((error: unknown) => {
      console.warn('The favorites did not load:', error)
      loading = undefined
    })
  }

  async function toggle(modId: string) {
    if (!loginCheck('page') || changing.has(modId)) return
    // Fixed before the request, so that service, set and event all get the same value.
    const active = !ids.has(modId)
    changing.add(modId)
    try {
      await setMarketplaceFavorite(modId, active)
      if (active) ids.add(modId)
      else ids.delete(modId)
      pageEventBus.emit('modFavorite:changed', { modId, active })
    } catch (error) {
      console.warn(`The favorite "${modId}" was not changed:`, error)
      modToast(t('mod.marketplaceV2.favoriteError'))
    } finally {
      changing.delete(modId)
    }
  }

  return { ids, changing, load, toggle }
}

export type Favorites = ReturnType<typeof useFavorites>
