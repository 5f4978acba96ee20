import { starred } from '@/ui/format/withoutStars'

export interface PartOfText {
  text: string
  /** What happens, and not what is said. */
  isDeed: boolean
}

/**
 *     *She looks up.* You came.  →  a deed, and what is said
 *     You *really* came.         →  what is said: a stressed word stands within its sentence
 */
export function partsOfText(text: string): PartOfText[] {
  const parts: PartOfText[] = []
  let said = ''
  let end = 0
  const add = (text: string, isDeed: boolean) =>
    text.trim() && parts.push({ text: text.trim(), isDeed })
  for (const match of text.matchAll(starred)) {
    const [whole, words = ''] = match
    said += text.slice(end, match.index)
    end = match.index + whole.length
    const isStress =
      /[\p{L}\p{N},，、]\s*$/u.test(said.slice(-9)) || /^\s+\p{Ll}/u.test(text.slice(end, end + 9))
    if (isStress) said += words
    else {
      add(said, false)
      add(words, true)
      said = ''
    }
  }
  add(said + text.slice(end), false)
  return parts
}
