import { openLink } from '../links'
import { linkToPlace } from './address'
import { isPageUrl, navigateTo, switchTab } from './navigation'

/** Follows a link that stands in a text: to a page of this app, which may be a tab, or out of it. */
export async function followLink(address: string) {
  // To a part of the same text, which would make way for its own page without a word.
  if (address.startsWith('#')) return
  const { origin, pathname, search } = new URL(address, location.href)
  const page = linkToPlace(origin === location.origin ? pathname + search : address)
  if (!isPageUrl(page)) return openLink(address)
  await navigateTo(page).catch(() => switchTab(page))
}
