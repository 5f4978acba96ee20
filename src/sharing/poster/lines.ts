import type { Piece } from './words'

export type Measure = (text: string, isAside: boolean) => number

const cjk = '\\p{sc=Han}\\p{sc=Hiragana}\\p{sc=Katakana}ー'
const opening = '「『（《〈【〔［｛“‘'
const closing =
  '、。，．！？：；…—～・·」』）》〉】〕］｝”’々ーぁぃぅぇぉっゃゅょゎァィゥェォッャュョヮヵヶ'
/**
 * Chinese and Japanese break between any two characters, but no line begins with a sign that closes
 * something or a small letter, and none ends with a sign that opens something.
 */
const unit = new RegExp(
  `\\n|[^\\S\\n]+|[${opening}]*(?:[${cjk}]|[^\\s${cjk}${opening}]+)[${closing}]*|[${opening}]+`,
  'gu',
)

/** Breaks a text into lines that are no wider than given. */
export function linesOf(pieces: readonly Piece[], width: number, measure: Measure): Piece[][] {
  const lines: Piece[][] = [[]]
  let used = 0
  const breakLine = () => {
    lines.push([])
    used = 0
  }
  const add = (text: string, isAside: boolean, length: number) => {
    const line = lines.at(-1)!
    const last = line.at(-1)
    if (last?.isAside === isAside) last.text += text
    else line.push({ text, isAside })
    used += length
  }
  for (const { text, isAside } of pieces)
    for (const [word] of text.matchAll(unit)) {
      if (word === '\n') breakLine()
      else if (word.trim() || used) {
        const length = measure(word, isAside)
        const isTooLong = used + length > width
        if (isTooLong && !word.trim()) continue
        if (isTooLong && used) breakLine()
        if (length <= width) add(word, isAside, length)
        else
          for (const sign of word) {
            const signLength = measure(sign, isAside)
            if (used && used + signLength > width) breakLine()
            add(sign, isAside, signLength)
          }
      }
    }
  return lines
}
