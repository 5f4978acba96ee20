import { followLink, isPageUrl } from '@/platform/pages'

/**
 * Replies of one role often use the same ids. What a tap leads to is looked for in its own reply,
 * and the room stays open below a page that it opens.
 */
export function keepTapInReply(event: MouseEvent) {
  const reply = event.currentTarget as HTMLElement
  const tapped = event.target as Element
  const find = (id: string) => reply.querySelector<HTMLElement>(`[id="${CSS.escape(id)}"]`)

  const link = tapped.closest('a')
  if (link) {
    event.preventDefault()
    // Links in drawings have a name of their own for it.
    const address = link.getAttribute('href') ?? link.getAttribute('xlink:href') ?? ''
    if (address.startsWith('#')) find(address.slice(1))?.scrollIntoView()
    else if (address) open(address)
  }

  const label = tapped.closest('label')
  if (label?.control && !reply.contains(label.control)) {
    event.preventDefault()
    find(label.htmlFor)?.click()
  }
}

/** Only links to our own sites are left in a reply, and those show the same pages as this app. */
function open(address: string) {
  const { pathname, search } = new URL(address, 'https://app')
  const page = pathname + search
  void followLink(isPageUrl(page) ? page : address)
}
