/*
 * Checks in a browser how two places that share one lazy part fail, retry and finally show it
 * together. The loader is a mock, so its calls can be counted against what the places ask for.
 */
import { expect, test, vi } from 'vitest'
import { render } from 'vitest-browser-vue'
import { h } from 'vue'
import { loadTexts } from '@/i18n'
import { pageKey } from '@/platform/pages/hooks'
import { lazyPart } from './lazyPart'

test('a part that could not be had comes with a tap, or when the network is back', async () => {
  await loadTexts(['shared'])
  const load = vi.fn(() => Promise.reject<{ default: () => unknown }>(new Error('No line')))
  const Part = lazyPart(load)
  const screen = await render(
    () => h('div', [h(Part, { text: 'one' }), h(Part, { text: 'two' })]),
    {
      global: { provide: { [pageKey as symbol]: { visible: true } } },
    },
  )
  const tryAgain = screen.getByRole('button', { name: 'Try again' })
  await expect.poll(() => tryAgain.elements()).toHaveLength(2)
  // Both places wait for the same load, so two failures on screen mean one request.
  expect(load).toHaveBeenCalledTimes(1)

  await tryAgain.first().click()
  await expect.poll(() => load.mock.calls.length).toBe(2)
  await expect.poll(() => tryAgain.elements()).toHaveLength(2)

  // Vue takes `default` out of a loaded object only if it is marked as a module.
  const module = { __esModule: true, default: ({ text }: { text: string }) => `Part ${text}` }
  load.mockResolvedValue(module as never)
  window.dispatchEvent(new Event('online'))
  await expect.element(screen.getByText('Part two')).toBeInTheDocument()
  // Both places hear the event, but the first retry clears `tryAgain`, so only one request is
  // added.
  expect(load).toHaveBeenCalledTimes(3)
})
