import { timeToSay } from './timeToSay'

/** Seconds of speech. Every device and every speech server takes so much at once. */
const longest = 15

/** A text in whole sentences, or in whole words where a sentence is too long. */
export function piecesOf(text: string): string[] {
  const pieces: string[] = []
  const parts = split(text, 'sentence').flatMap((sentence) =>
    timeToSay(sentence) > longest ? split(sentence, 'word') : sentence,
  )
  for (const part of parts) {
    const longer = (pieces.at(-1) ?? '') + part
    if (pieces.length && timeToSay(longer) <= longest) pieces[pieces.length - 1] = longer
    else pieces.push(part)
  }
  return pieces
}

/** What is left of a text once it was said for so many seconds. A sentence that broke off is said again. */
export function restAfter(text: string, seconds: number): string {
  let left = seconds
  return split(text, 'sentence')
    .filter((sentence) => (left -= timeToSay(sentence)) < 0)
    .join('')
}

const split = (text: string, granularity: 'sentence' | 'word') =>
  Array.from(new Intl.Segmenter(undefined, { granularity }).segment(text), (part) => part.segment)
