import { openLink } from '@/platform/links'
import { isPageUrl, navigateTo } from '@/platform/pages'

/**
 * Replies of one role often use the same ids. What a tap leads to is looked for in its own reply,
 * and the room stays open below a page that it opens.
 */
export function keepTapInReply(event: MouseEvent) {
  const reply = event.currentTarget as HTMLElement
  const tapped = event.target as Element
  const find = (id: string) => reply.querySelector<HTMLElement>(`[id="${CSS.escape(id)}"]`)

  const address = tapped.closest('a')?.getAttribute('href')
  if (address) {
    event.preventDefault()
    if (address.startsWith('#')) find(address.slice(1))?.scrollIntoView()
    else if (isPageUrl(address)) void navigateTo(address)
    else openLink(address)
  }

  const label = tapped.closest('label')
  if (label?.control && !reply.contains(label.control)) {
    event.preventDefault()
    find(label.htmlFor)?.click()
  }
}
