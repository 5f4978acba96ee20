import { expect, test } from 'vitest'
import { effectScope, nextTick, reactive } from 'vue'
import { setLocale } from '@/i18n'
import { useCardTree } from './useCardTree'

test('a card that arrives in pieces ends in the script of its reader', async () => {
  await setLocale('zh-Hant')
  const card = reactive({ text: '<scene><n>她的头', isLive: true })
  const tree = effectScope().run(() => useCardTree(() => card))!
  card.text += '发乱了</n></scene>'
  card.isLive = false
  await expect.poll(() => JSON.stringify(tree.value)).toContain('她的頭髮亂了')
})

test('the first words show at once, however the tag before them was cut', async () => {
  const card = reactive({ text: '<n', isLive: true })
  const tree = effectScope().run(() => useCardTree(() => card))!
  card.text += '>Rain'
  await nextTick()
  await new Promise((next) => setTimeout(next))
  expect(JSON.stringify(tree.value)).toContain('Rain')
})
