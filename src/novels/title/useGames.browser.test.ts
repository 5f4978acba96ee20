/*
 * Mounts the composable in a bare page and asks whether a new game would replace one under way,
 * against a service that answers late, differently or not at all.
 */
import { createPinia } from 'pinia'
import { expect, test, vi } from 'vitest'
import { render } from 'vitest-browser-vue'
import { defineComponent } from 'vue'
import { useSession } from '@/account'
import { pageKey } from '@/platform/pages/hooks'
import { NovelError, novelClient } from '../client'
import { useGames } from './useGames'

// The real module is kept around the fake client, so that NovelError is the class that hasGame
// checks for. Calls the fake lacks throw inside findProgress, which only leaves the progress as it
// was.
vi.mock('../client', async (real) => ({
  ...(await real<object>()),
  novelClient: { getSaveList: async () => [], getActiveSession: vi.fn() },
}))

/** How often the service was asked. */
let looks: number

// Only a clear no gives false: a session not begun, or a 404. A 500 leaves isPlaying undefined,
// which counts as at stake. The third case needs two looks, one when the page opens and one from
// isAtStake.
test.each([
  ['is under way', () => Promise.resolve({ session: { isBegun: true } }), true],
  ['was left before its first turn', () => Promise.resolve({ session: {} }), false],
  ['has gone on elsewhere', () => Promise.resolve({ session: { isBegun: looks > 1 } }), true],
  ['was never begun', () => Promise.reject(new NovelError(404)), false],
  ['can’t be told of', () => Promise.reject(new NovelError(500)), true],
])('a new game asks first when a game %s, however late that is known', async (_, answer, asks) => {
  looks = 0
  vi.mocked(novelClient.getActiveSession).mockImplementation(() => {
    looks++
    return new Promise((resolve) => setTimeout(resolve, 50)).then(answer) as never
  })
  let games!: ReturnType<typeof useGames>
  const Page = defineComponent(() => {
    useSession().$patch({ hasLogin: true })
    games = useGames('summer-platform')
    return () => null
  })
  const page = { query: {}, visible: true }
  await render(Page, {
    global: { plugins: [createPinia()], provide: { [pageKey as symbol]: page } },
  })
  expect(await games.isAtStake()).toBe(asks)
})
