/*
 * Mounts the intro in a real browser, since only laid-out text can be too long for its box. Short
 * texts must have neither button nor fade, and the long one exactly one of each.
 */
import { beforeEach, expect, test } from 'vitest'
import { render } from 'vitest-browser-vue'
import { loadTexts } from '@/i18n'
import RoleIntro from './RoleIntro.vue'

beforeEach(() => loadTexts(['roleHome']))

test.each([
  ['a short description', 'Keeps lanterns.', 0],
  [
    'a longer one that fits',
    'She keeps the lanterns on the old bridge, and has a name for every flame.',
    0,
  ],
  ['short lines, however many', 'One\n\ntwo\n\nthree\n\nfour', 0],
  ['one that is cut', 'She keeps the lanterns on the old bridge. '.repeat(6), 1],
])('%s offers the rest only if there is any', async (_, text, buttons) => {
  const screen = await render(RoleIntro, { props: { text } })
  // Polled, because a cut that is measured after layout can bring the button later than the first
  // render.
  await expect.poll(() => screen.getByRole('button').elements().length).toBe(buttons)
  expect(screen.container.querySelectorAll('.faded').length).toBe(buttons)
  if (!buttons) return

  const height = () => screen.container.clientHeight
  const before = height()
  await screen.getByRole('button', { name: 'Expand All' }).click()
  // The margin of 20 pixels keeps a rounding difference from passing as an opened text.
  expect(height()).toBeGreaterThan(before + 20)
  await screen.getByRole('button', { name: 'Collapse' }).click()
  expect(height()).toBe(before)
})
