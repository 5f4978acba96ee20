import { withoutTags } from '@/ui/format/withoutTags'
import { blockTag } from './htmlText'
import { withoutBlocks } from './withoutBlocks'

const cardBlock = /^<\/?(?:n|d|quote|choice)\b/i
/** Stands beside others on its line. */
const cell = /^<\/?(?:t[dh]|hc-tag)\b/i

const endsLine = (tag: string) => (blockTag.test(tag) || cardBlock.test(tag)) && !cell.test(tag)

/** What parts the words around these tags on the screen, where no blank or line break is written. */
function gapAt(tags: string): string {
  const written = withoutTags(tags)
  // A name stands on the line of what its owner says.
  if (written.trim()) return ''
  const each = tags.match(/<[^<>]*>/g)!
  const breaks = each.filter((tag) => /^<br\b/i.test(tag)).length
  const lines = Math.max(breaks, Number(each.some(endsLine))) - written.split('\n').length + 1
  if (lines > 0) return '\n'.repeat(lines)
  return !written && each.some((tag) => cell.test(tag)) ? ' ' : ''
}

/** The words of a reply, without its markup. */
export const plainText = (reply: string) =>
  withoutTags(
    withoutBlocks(reply).replace(/(?<!\s)\s*(?:<[^<>]*>\s*)+/g, (tags) => tags + gapAt(tags)),
  ).trim()
