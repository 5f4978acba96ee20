import { shallowReactive } from 'vue'
import type { RoleCard } from '@/roles'
import { useLatest } from '@/ui/lazy/useLatest'
import { loadShopRail, loadThemeRail, type ShopRail, type Zone } from './client'

const railNames: ShopRail[] = ['fresh', 'hot', 'rising']

interface Shop {
  /** Absent while nothing has come yet, empty when nothing could be had. */
  rails: Partial<Record<ShopRail, RoleCard[]>>
  theme: string
  themeRoles?: RoleCard[]
}

/**
 * The rails above the recommendations. They outlive a switch to another feed and keep their cards
 * until new ones are there.
 */
export function useShop(zone: () => Zone) {
  const shop = shallowReactive<Shop>({ rails: {}, theme: '' })
  const askRails = useLatest()
  const askTheme = useLatest()
  let isLatest = askRails()
  /** Rails that are here or on their way. */
  const asked = new Set<ShopRail>()
  let hasThemeFailed = false

  /** Asks for what is missing, and again for what could not be had. */
  function loadShopLists() {
    for (const name of railNames) if (!asked.has(name)) void loadRail(name, isLatest)
    if (hasThemeFailed) void loadTheme(shop.theme)
  }

  async function loadRail(name: ShopRail, isLatest: () => boolean) {
    const show = (cards?: RoleCard[]) => (shop.rails = { ...shop.rails, [name]: cards })
    asked.add(name)
    if (!shop.rails[name]?.length) show()
    const cards = await loadShopRail(name, zone()).catch(() => undefined)
    if (!isLatest()) return
    if (!cards) asked.delete(name)
    show(cards ?? shop.rails[name] ?? [])
  }

  async function loadTheme(theme: string) {
    hasThemeFailed = false
    shop.theme = theme
    shop.themeRoles = undefined
    const isLatest = askTheme()
    const roles = await loadThemeRail(theme).catch(() => undefined)
    if (!isLatest()) return
    shop.themeRoles = roles ?? []
    hasThemeFailed = !roles
  }

  /** The next visit asks for new rails. */
  function expire() {
    isLatest = askRails()
    asked.clear()
  }

  /** Whatever was shown no longer fits: other roles are allowed, or another language is spoken. */
  function forget() {
    shop.rails = {}
    shop.theme = ''
    hasThemeFailed = false
    expire()
  }

  return {
    shop,
    loadShopLists,
    tapTheme: (theme: string) => void (theme === shop.theme || loadTheme(theme)),
    expire,
    forget,
    restart() {
      const { theme } = shop
      forget()
      loadShopLists()
      if (theme) void loadTheme(theme)
    },
  }
}
