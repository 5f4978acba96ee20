import { expect, test } from 'vitest'
import { computed } from 'vue'
import { setLocale } from './tables'
import { tify } from './tify'
import { toTraditional } from './traditional'

test.each([
  ['们', '們'],
  ['个', '个'],
  ['发', '发'],
  ['她的头发在月光下发亮，后来皇后干杯。', '她的頭髮在月光下發亮，後來皇后乾杯。'],
  ['為什麼你们不說話', '為什麼你们不說話'],
  ['睡不着', '睡不著'],
  ['台灣', '台灣'],
  ['Hello', 'Hello'],
])('%s is written %s', (text, converted) => {
  expect(toTraditional(text)).toBe(converted)
})

test('what was drawn follows once the converter is there, in Traditional Chinese only', async () => {
  const name = computed(() => tify('龙与骑士'))
  expect(name.value).toBe('龙与骑士')
  await setLocale('zh-Hant')
  await expect.poll(() => name.value).toBe('龍與騎士')
  await setLocale('ja')
  expect(name.value).toBe('龙与骑士')
})
