/*
 * Checks the short form of counts in four languages, and which language a tag counts in.
 */
import { expect, test } from 'vitest'
import { formatCount, resolveCountLocale } from './counts'

// The unit is chosen before rounding, so 999999 becomes 1000K and not 1M. 1.25 rounds up to 1.3,
// but 1.15 is stored slightly below itself and gives 1.1.
test.each([
  [0, '0', '0', '0', '0'],
  [-5, '0', '0', '0', '0'],
  ['', '0', '0', '0', '0'],
  ['many', '0', '0', '0', '0'],
  [Infinity, '0', '0', '0', '0'],
  [0.5, '0', '0', '0', '0'],
  [999.9, '999', '999', '999', '999'],
  ['1234', '1.2K', '1.2K', '1.2K', '1.2천'],
  [1250, '1.3K', '1.3K', '1.3K', '1.3천'],
  [1150, '1.1K', '1.1K', '1.1K', '1.1천'],
  [9999, '10K', '10K', '10K', '10천'],
  [12345, '12.3K', '1.2W', '1.2万', '1.2만'],
  [999999, '1000K', '100W', '100万', '100만'],
  [1250000, '1.3M', '125W', '125万', '125만'],
  [123456789, '123.5M', '12345.7W', '12345.7万', '12345.7만'],
  [1500000000000, '1500B', '150000000W', '150000000万', '150000000만'],
])('%s is %s, %s, %s, %s', (value, ...expected) => {
  expect(['en', 'zh-Hans', 'ja', 'ko'].map((code) => formatCount(value, code))).toEqual(expected)
})

// Region or script decides between the two kinds of Chinese; unlisted languages count as English.
test.each([
  ['zh_TW', 'zh-Hant'],
  ['zh-HK', 'zh-Hant'],
  ['zh', 'zh-Hans'],
  ['zh-CN', 'zh-Hans'],
  ['ja-JP', 'ja'],
  ['fr', 'en'],
  ['', 'en'],
])('%s counts as %s', (tag, language) => {
  expect(resolveCountLocale(tag)).toBe(language)
})
