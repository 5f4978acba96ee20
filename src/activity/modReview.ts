/*
 * Recognises notices about mod reviews and takes a one-line description and a link from them. The
 * content is parsed first, because it may name the kind when the notice itself has no subType. A
 * link is not passed on as it came: its path and ids are checked, and a new one is built from the
 * values that are known.
 */
import { t } from '@/i18n'
import type { PageUrl } from '@/platform/pages'
import type { InteractionNotice } from './client'

const subTypes = ['mod_review_created', 'mod_review_author_reply']
const longestDescription = 280
const longestId = 128

/** What a notice says of a review in the mod market; nothing for any other notice. */
export function readModReviewNotice({ subType, content }: InteractionNotice) {
  const said = recordIn(content)
  // The first of the three that isn't empty decides, so a notice with another subType is turned
  // down even if its content names a review.
  if (!said || !subTypes.includes(String(subType || said.subType || said.kind))) return undefined
  const description = typeof said.description === 'string' ? said.description : ''
  // Collapsing comes before the cut, so line breaks and runs of spaces don't use up the limit.
  const words = description.replace(/\s+/g, ' ').trim().slice(0, longestDescription)
  return {
    description: words || t('mod.marketplaceV2.notificationDescriptionFallback'),
    deepLink: sanitizeModReviewDeepLink(said.deepLink),
  }
}

function recordIn(content: unknown): Record<string, unknown> | undefined {
  try {
    const read: unknown = typeof content === 'string' ? JSON.parse(content) : content
    return typeof read === 'object' && read !== null ? (read as Record<string, unknown>) : undefined
  } catch {
    return undefined
  }
}

/** A link that a notice brings may lead into the mod market only. Empty for every other one. */
export function sanitizeModReviewDeepLink(link: unknown): PageUrl | '' {
  if (typeof link !== 'string') return ''
  const [path, query = ''] = link.split('?')
  if (path !== '/pages/mod/modMarket') return ''
  const asked = valuesIn(query)
  const modId = asked.get('modId')?.trim() ?? ''
  const reviewId = asked.get('reviewId')?.trim() ?? ''
  // modId is required and reviewId may be missing, but a malformed reviewId voids the whole link.
  if (!isId(modId) || (reviewId && !isId(reviewId))) return ''
  const view = asked.get('view')?.trim() === 'assets' ? '&view=assets' : ''
  const review = reviewId && `&reviewId=${encodeURIComponent(reviewId)}`
  return `/pages/mod/modMarket?modId=${encodeURIComponent(modId)}${view}${review}`
}

const isId = (id: string) => id !== '' && id.length <= longestId && !/\s/.test(id)

/** Parts that can't be decoded are left out. */
function valuesIn(query: string): Map<string, string> {
  const values = new Map<string, string>()
  for (const part of query.split('&')) {
    // Only the first equals sign separates: "a=b=c" gives the name "a" and the value "b=c".
    const [name = '', ...value] = part.split('=')
    try {
      values.set(decodeURIComponent(name), decodeURIComponent(value.join('=')))
    } catch {
      continue
    }
  }
  return values
}
