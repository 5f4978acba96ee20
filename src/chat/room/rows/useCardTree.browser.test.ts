import { expect, test } from 'vitest'
import { effectScope, nextTick, reactive } from 'vue'
import { useCardTree } from './useCardTree'

test('the first words show at once, however the tag before them was cut', async () => {
  const card = reactive({ text: '<n', isLive: true })
  const tree = effectScope().run(() => useCardTree(() => card))!
  card.text += '>Rain'
  await nextTick()
  await new Promise((next) => setTimeout(next))
  expect(JSON.stringify(tree.value)).toContain('Rain')
})
