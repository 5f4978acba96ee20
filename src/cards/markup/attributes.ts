/*
 * Turns the text behind a tag's name into a record of attributes without ever refusing it. One
 * position moves through the text: a name is matched there, then a value, and the value's end is
 * where the next name is looked for. Quotes that don't pair up are settled by what surrounds them,
 * chiefly whether another attribute begins there.
 */
import { closingCjkQuote } from './unitScan'

const closers: Record<string, string> = {
  '"': '"',
  "'": "'",
  '「': '」',
  '『': '』',
  '“': '”',
  '‘': '’',
}
const entities: Record<string, string> = {
  '&amp;': '&',
  '&lt;': '<',
  '&gt;': '>',
  '&quot;': '"',
  '&apos;': "'",
}

/**
 * These patterns are sticky: they match exactly at lastIndex or not at all, so matchAt must set it
 * before each use.
 */
const name = /[A-Za-z_][\w:-]*/y
const blanks = /\s*/y
const unquoted = /\S*/y
const endOrNextAttribute = /\s*(?:$|[A-Za-z_][\w:-]*\s*=)/y

function matchAt(pattern: RegExp, text: string, at: number): string | undefined {
  pattern.lastIndex = at
  return pattern.exec(text)?.[0]
}

const skipBlanks = (text: string, at: number) => at + matchAt(blanks, text, at)!.length

/** Reads what stands behind a tag's name, forgiving mixed and missing quotes. */
export function readAttributes(text: string): Record<string, string> {
  const attrs: Record<string, string> = {}
  let at = 0
  while (at < text.length) {
    const key = matchAt(name, text, at)
    if (!key) {
      // What can't begin a name is stepped over one character at a time, so stray quotes or signs
      // can't stall the loop.
      at++
      continue
    }
    at = skipBlanks(text, at + key.length)
    // A name without "=" is dropped: "b c=" yields only c, with an empty value.
    if (text[at] !== '=') continue
    const value = readValue(text, skipBlanks(text, at + 1))
    // One pass decodes once: "&amp;lt;" becomes "&lt;" and not "<".
    attrs[key] = value.text.replace(/&(?:amp|lt|gt|quot|apos);/g, (entity) => entities[entity]!)
    at = value.end
  }
  return attrs
}

function readValue(text: string, start: number): { text: string; end: number } {
  const opener = text[start] ?? ''
  const closer = closers[opener]
  if (!closer) {
    const value = matchAt(unquoted, text, start)!
    return { text: value, end: start + value.length }
  }
  const first = start + 1
  for (let at = first; at < text.length; at++) {
    const char = text[at]!
    // A CJK closing quote ends a value opened with a straight double quote only before the end or
    // another attribute. So “hi” may stand inside a sentence, while go” at the end closes it.
    if (char === closer || (opener === '"' && closesLikeQuote(text, at)))
      return { text: text.slice(first, at), end: at + 1 }
    // Behind a CJK opener this compares with an empty string, which no character equals, so only
    // its own closer ends such a value.
    if (char === (opener === '"' ? "'" : opener === "'" ? '"' : '')) {
      const next = attributeBefore(text, at, first)
      // In x='foo b="bar" the double quote behind b= ends x at "foo", and reading goes on at b.
      if (next !== undefined) return { text: text.slice(first, next).trimEnd(), end: next }
    }
  }
  return { text: text.slice(first).trimEnd(), end: text.length }
}

function closesLikeQuote(text: string, at: number): boolean {
  return closingCjkQuote.test(text[at]!) && matchAt(endOrNextAttribute, text, at + 1) !== undefined
}

/**
 * A value that was never closed runs into the next attribute. The other kind of quote, right
 * behind a name and "=", shows where: the result is the place of that name.
 */
function attributeBefore(text: string, quote: number, first: number): number | undefined {
  const backOver = (pattern: RegExp, from: number) => {
    let at = from
    while (at > first && pattern.test(text[at - 1]!)) at--
    return at
  }
  const equals = backOver(/\s/, quote) - 1
  if (equals < first || text[equals] !== '=') return undefined
  const end = backOver(/\s/, equals)
  const start = backOver(/[\w:-]/, end)
  return start < end && /[A-Za-z_]/.test(text[start]!) ? start : undefined
}
