/*
 * Holds the period outside the card, as a parent does, and picks a custom range twice by way of
 * the visible controls.
 */
import { expect, test, vi } from 'vitest'
import { render } from 'vitest-browser-vue'
import { h, ref } from 'vue'
import { pageKey } from '@/platform/pages/hooks'
import type { Period } from './period'
import StatisticsCard from './StatisticsCard.vue'

vi.mock('./client', () => ({ loadStatistics: async () => undefined }))

test('whoever has chosen a range of days can choose another', async () => {
  const period = ref<Period>({ preset: 'last24Hours' })
  // Writing the ref renders the card again with the period it has just emitted.
  const choose = (chosen: Period) => (period.value = chosen)
  const screen = await render(
    () => h(StatisticsCard, { period: period.value, 'onUpdate:period': choose }),
    { global: { provide: { [pageKey as symbol]: { visible: true } } } },
  )
  // The second round is the one that matters: it starts with a range already chosen.
  for (let range = 0; range < 2; range++) {
    await screen.getByRole('tab', { name: 'Custom' }).click()
    const done = screen.getByRole('button', { name: 'OK' })
    await expect.poll(() => done.query()).toBeTruthy()
    await done.click()
  }
})
