/*
 * Renders a league row in a browser with the app's styles, since its measured widths show whether
 * text overflows.
 */
import { expect, test } from 'vitest'
import { render } from 'vitest-browser-vue'
import '@/ui/tokens.css'
import '@/ui/base.css'
import LeagueRow from './LeagueRow.vue'

test('a long name without a blank ends in its own place', async () => {
  const userName = 'W'.repeat(40)
  const { getByText } = await render(LeagueRow, {
    props: { row: { rank: 1, userName }, isOwn: false },
  })
  const name = getByText(userName).element()
  // Content wider than its box would make scrollWidth the greater of the two.
  expect(name.scrollWidth).toBe(name.clientWidth)
})
