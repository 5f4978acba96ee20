import { formatMessage } from './format'
import type { TextKey, Values } from './keys'
import { findText } from './tables'

/** The text of a key in the UI language, with its placeholders filled. */
export function t<Key extends TextKey>(key: Key, ...[values, count]: Values<Key>): string {
  return formatMessage(findText(key) ?? key, values, count)
}

/**
 * The text whose form follows the count. The count also fills {n} and {count}, unless a value
 * says how to write it: 1200 can choose the form while "1.2k" is shown.
 */
export function tc<Key extends TextKey>(
  key: Key,
  count: number | string,
  ...[values]: Values<Key, 'n' | 'count'>
): string {
  return formatMessage(findText(key) ?? key, { n: count, count, ...values }, Number(count))
}

/** Tells a key that came from the server from one that has no text here. */
export const hasText = (key: string): key is TextKey => findText(key) !== undefined

/** The phrases of a text that holds several: "one|two|three". */
export const textList = (key: TextKey): string[] =>
  (findText(key) ?? '').split('|').filter((phrase) => phrase !== '')
