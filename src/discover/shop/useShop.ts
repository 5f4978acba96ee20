import { shallowReactive } from 'vue'
import type { RoleCard } from '@/roles'
import { useLatest } from '@/ui/useLatest'
import { loadShopRail, loadThemeRail, type ShopRail, type Zone } from './client'

interface Shop {
  /** Absent while nothing has come yet. */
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
  let isFresh = false

  /** Rails that could not be had are asked for again each time. */
  function loadShopLists() {
    const names = (['fresh', 'hot', 'rising'] as const).filter(
      (name) => !isFresh || !shop.rails[name],
    )
    if (!names.length) return
    isFresh = true
    const isLatest = askRails()
    for (const name of names)
      loadShopRail(name, zone()).then(
        (cards) => isLatest() && (shop.rails = { ...shop.rails, [name]: cards }),
        () => {},
      )
  }

  async function loadTheme(theme: string) {
    shop.theme = theme
    shop.themeRoles = undefined
    const isLatest = askTheme()
    const roles = await loadThemeRail(theme).catch(() => [])
    if (isLatest()) shop.themeRoles = roles
  }

  /** Whatever was shown no longer fits: other roles are allowed, or another language is spoken. */
  function forget() {
    shop.rails = {}
    shop.theme = ''
    isFresh = false
  }

  return {
    shop,
    loadShopLists,
    tapTheme: (theme: string) => void (theme === shop.theme || loadTheme(theme)),
    /** The next visit asks for new rails. */
    expire: () => void (isFresh = false),
    forget,
    restart() {
      const { theme } = shop
      forget()
      loadShopLists()
      if (theme) void loadTheme(theme)
    },
  }
}
