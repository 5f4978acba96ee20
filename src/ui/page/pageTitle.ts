import { hasText, t } from '@/i18n'
import type { PageEntry } from '@/platform/pages'

/** A page's title in the UI language; a page without one carries the product's name. */
export function pageTitle({ title, route }: PageEntry): string {
  if (title !== undefined) return title
  if (!route.title) return 'Velmora'
  if ('text' in route.title) return route.title.text
  const { key } = route.title
  return hasText(key) ? t(key) : 'Velmora'
}

/** What the page's own bar is going to say. */
export function pageHeading({ route: { heading, title }, query }: PageEntry): string {
  const own = typeof heading === 'function' ? heading(query) : heading
  const key = own ?? (title && 'key' in title ? title.key : '')
  return hasText(key) ? t(key) : ''
}
