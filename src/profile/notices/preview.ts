import { withoutStars } from '@/ui/format/withoutStars'

const longest = 80
const newFor = 7 * 24 * 3600_000

const withinLine = /<\/?(a|b|strong|i|em|u|s|span|code|mark|small)\b[^>]*>/gi
const headingEndOrListItem = /<\/h\d>|<li\b[^>]*>|^\s*[-*] /gim

/** What Markdown puts around words, or before a line. */
const marks = /^#{1,6} |^> |`|!?\[([^\]]*)\]\([^()]*\)/gm

/** The first words of an announcement on one line, without its markup. */
export function previewOf(content = ''): string {
  const words = withoutStars(content)
    .replace(withinLine, '')
    .replace(headingEndOrListItem, ' · ')
    .replace(marks, '$1')
    .replace(/<[^<>]+>|&nbsp;/g, ' ')
    .replace(/\s+/g, ' ')
    .trim()
  return words.length > longest ? `${words.slice(0, longest)}...` : words
}

export const isNew = (createTime?: string): boolean =>
  !!createTime && Date.now() - Date.parse(createTime) < newFor
