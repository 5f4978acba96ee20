import { openWindow } from '@/platform/links'
import { platforms } from './platforms'

// Ways to share on social networks that no page offers yet.

interface Shared {
  url?: string
  text?: string
  /** What only some platforms take. */
  hashtag?: string
  hashtags?: string
  quote?: string
  via?: string
}

/** What a platform takes, under its own names; it can't do without the first. */
const fields: Record<string, (shared: Shared) => Record<string, string | undefined>> = {
  facebook: ({ url, quote, hashtag }) => ({ u: url, quote, hashtag }),
  twitter: ({ url, text, hashtags, via }) => ({ url, text, hashtags, via }),
  telegram: ({ url, text }) => ({ url, text }),
  reddit: ({ url, text }) => ({ url, title: text }),
  line: (shared) => ({ url: shared.url && textWithLink(shared) }),
  whatsapp: (shared) => ({ text: textWithLink(shared) }),
  threads: (shared) => ({ text: textWithLink(shared) }),
}

const textWithLink = ({ url, text }: Shared) => [text, url].filter(Boolean).join('\n')

/** What makes the address that opens a platform; for some, the text to be pasted there. */
export function getShareMethod(platform: string): ((shared: Shared) => string) | undefined {
  const key = platform.toLowerCase()
  const known = platforms.find((one) => one.key === key)
  const fieldsOf = fields[key]
  if (!known?.address || !fieldsOf) return known && textWithLink
  return (shared) => {
    const [first, ...others] = Object.entries(fieldsOf(shared))
    if (!first?.[1]) {
      console.error(`${known.name}: ${first?.[0]} is missing`)
      return ''
    }
    const query = new URLSearchParams()
    for (const [name, value] of [first, ...others]) if (value) query.set(name, value)
    return `${known.address!('', '').split('?')[0]}?${query}`
  }
}

interface Sharing {
  platform: string
  url?: string
  text?: string
  extra?: Shared
  openWindow?: boolean
}

/** Opens a platform in a window of its own, or answers what would open. */
export function share({ platform, url, text, extra, openWindow: opens = true }: Sharing) {
  const method = getShareMethod(platform)
  if (!method) return console.error('[share-utils] Unsupported platform:', platform)
  const result = method({ url, text, ...extra })
  if (!result) return
  return opens && result.startsWith('http') ? openWindow(result) : result
}
