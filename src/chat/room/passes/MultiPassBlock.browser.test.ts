/*
 * Mounts the block with a given payload and outcome, and checks that structured parts appear as
 * panels or a loading note while their raw JSON stays out of the text.
 */
import { beforeEach, expect, test } from 'vitest'
import { render } from 'vitest-browser-vue'
import { loadTexts, setLocale } from '@/i18n'
import { pageKey } from '@/platform/pages/hooks'
import MultiPassBlock from './MultiPassBlock.vue'

beforeEach(async () => {
  await setLocale('en')
  await loadTexts(['roomTools', 'cards'])
})

const show = (payload: string, outcome: 'ok' | 'failed' = 'ok') =>
  render(MultiPassBlock, {
    global: { provide: { [pageKey as symbol]: { visible: true } } },
    props: {
      block: { passType: 'status', outcome, format: '', payload, usageRef: 'u1' },
      enabledModIds: ['tide'],
    },
  })

test('a state is drawn as its panel, never as text', async () => {
  const state = { scene: { location: 'Pier' }, status: [{ label: 'Calm', current: 3, max: 4 }] }
  // Plain text and a tagged state share one payload, so both ways of drawing are checked together.
  const screen = await show(`It rains.\n<state>${JSON.stringify(state)}</state>`)
  await expect.element(screen.getByText('It rains.')).toBeVisible()
  await expect.element(screen.getByText('3 / 4')).toBeVisible()
  // `location` is a key of the JSON, so finding it would mean that the raw state was shown.
  expect(screen.container.textContent).not.toContain('location')
})

test('a block that has no end yet shows that it loads', async () => {
  // The fence stops in the middle of its JSON, as in a reply that is still arriving.
  const screen = await show('It rains.\n```velmmod:tide\n{"secret":')
  await expect.element(screen.getByText('Loading status…')).toBeVisible()
  expect(screen.container.textContent).not.toContain('secret')
})

test('a pass that failed says so', async () => {
  const screen = await show('', 'failed')
  await expect
    .element(screen.getByRole('status'))
    .toHaveTextContent('The reply itself is unaffected')
})
