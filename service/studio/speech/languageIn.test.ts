/*
 * Shows that a few foreign words don't sway the language, and that the menus decide where Han
 * stands alone.
 */
import { expect, test } from 'vitest'
import { languageIn } from './languageIn'

test.each([
  ['Good evening, 美玲. The lamps are lit.', 'zh-Hans', 'en-US'],
  ['오늘 밤 OK?', 'en', 'ko-KR'],
  ['東京都庁前駅で待つ。', 'en', 'ja-JP'],
  ['你好，Mei，我在桥上等你。', 'en', 'zh-CN'],
  ['我们去那家奶茶の店吧，听说今天晚上不打烊。', 'en', 'zh-CN'],
  ['晚安', 'zh-Hant', 'zh-TW'],
  ['了解', 'ja', 'ja-JP'],
] as const)('%s, read with menus in %s, is %s', (text, menus, language) => {
  expect(languageIn(text, menus)).toBe(language)
})
