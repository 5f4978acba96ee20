import { openLink } from '../links'
import { isPageUrl, navigateTo, switchTab } from './navigation'

/** Follows a link that stands in a text: to a page of this app, which may be a tab, or out of it. */
export async function followLink(address: string) {
  if (!isPageUrl(address)) return openLink(address)
  await navigateTo(address).catch(() => switchTab(address))
}
