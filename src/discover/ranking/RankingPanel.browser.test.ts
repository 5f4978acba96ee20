/*
 * Mounts the ranking panel in a browser and lets the tests decide when and how its requests are
 * answered. The faked `http.get` puts every request into `calls`, in the order the panel asks, and
 * leaves it pending until a test answers or loses it. That makes late answers, empty rankings and
 * failures easy to stage. `showPanel` plays the page around the panel and returns the handles by
 * which a test drives it and reads it.
 */
import { createPinia, setActivePinia } from 'pinia'
import { beforeEach, expect, test, vi } from 'vitest'
import { page, userEvent } from 'vitest/browser'
import { render } from 'vitest-browser-vue'
import { h, nextTick, ref, shallowReactive } from 'vue'
import { http } from '@/api/http'
import { loadTexts, setLocale } from '@/i18n'
import { pageKey } from '@/platform/pages/hooks'
import '@/ui/base.css'
import '@/ui/tokens.css'
import RankingPanel from './RankingPanel.vue'
import type { RankingEntry } from './subRankings'

interface Call {
  path: string
  query: { offset: number; limit: number }
  answer: (name: string, count: number) => void
  answerWith: (body: object) => void
  lose: (error: Error) => void
}
let calls: Call[]
/** Pages of a ranking that is shown whole. */
const wholePages = () => calls.filter(({ query }) => query.limit === 30)

beforeEach(async () => {
  setActivePinia(createPinia())
  await setLocale('en')
  await loadTexts(['discover', 'roleCard'])
  calls = []
  vi.spyOn(http, 'get').mockImplementation(
    ((url: string, options: { data: Call['query'] }) =>
      new Promise((resolve, lose) => {
        const answerWith = (data: object) => resolve({ statusCode: 200, data, header: {} })
        calls.push({
          path: url.replace('/ai/character/', ''),
          query: options.data,
          answerWith,
          lose,
          answer: (name, count) => answerWith({ rankings: rolesNamed(name, count) }),
        })
      })) as never,
  )
})

/**
 * Numbers run from 0, so `rolesNamed('r', 3)` gives r0, r1 and r2. A name thus tells which answer
 * a tile came from and its place there.
 */
const rolesNamed = (name: string, count: number) =>
  Array.from({ length: count }, (_, index) => ({
    characterRoleId: `${name}${index}`,
    roleName: `${name}${index}`,
  }))

async function showPanel(entry: RankingEntry) {
  const sub = ref('')
  const scroller = document.body.appendChild(document.createElement('div'))
  scroller.style.cssText = 'height: 600px; overflow: auto'
  // Reactive, because the panel gets its page by injection and has to notice when a test changes
  // `visible`.
  const page = shallowReactive({ visible: true, scroller })
  await render(
    () => h(RankingPanel, { entry, sub: sub.value, 'onUpdate:sub': (key) => (sub.value = key) }),
    { global: { provide: { [pageKey as symbol]: page } }, container: scroller },
  )
  // Tiles that are in the document but hidden don't count, so this lists what a reader could see.
  const names = () =>
    [...scroller.querySelectorAll('.role-tile b')]
      .filter((name) => name.checkVisibility())
      .map((name) => name.textContent)
  const toEnd = () => scroller.scrollTo(0, scroller.scrollHeight)
  return { sub, page, names, toEnd }
}

test('a ranking that was left while it loaded does not disturb the next one', async () => {
  const { sub, names, toEnd } = await showPanel('hot')
  // A key shows that ranking whole, in pages of 30; the empty string goes back to the overview of
  // the entry. The request for the week stays pending while the reader moves on to the month.
  sub.value = 'week'
  await expect.poll(wholePages).toHaveLength(1)
  sub.value = ''
  await nextTick()
  sub.value = 'month'
  await expect.poll(wholePages).toHaveLength(2)
  const [week, month] = wholePages()
  month!.answer('month', 30)
  await expect.poll(names).toHaveLength(30)
  // The answer of the abandoned ranking arrives last. It must neither replace the month's roles
  // nor shift the offset of the next page.
  week!.answer('week', 30)

  // Scrolls again at each poll, as rows rendered after one scroll move the end further down.
  const nextPage = () => {
    toEnd()
    return wholePages()
  }
  await expect.poll(nextPage).toHaveLength(3)
  wholePages()[2]!.answer('more', 30)
  await expect.poll(nextPage).toHaveLength(4)
  // Seven rows are fewer than the 30 asked for, so the ranking ends here with 30 + 30 + 7 = 67
  // roles. The scroll that follows must not ask for a fifth page.
  wholePages()[3]!.answer('last', 7)
  await expect.poll(names).toHaveLength(67)
  expect(names()[0]).toBe('month0')
  toEnd()
  expect(wholePages().map(({ query }) => query.offset)).toEqual([0, 0, 30, 60])
})

test('an entry in which nobody stood is asked for again when its reader comes back', async () => {
  const { page, names } = await showPanel('galgame')
  calls[0]!.answer('none', 0)
  await expect.element(document.body).toHaveTextContent('No data yet')
  page.visible = false
  await nextTick()
  page.visible = true
  await expect.poll(() => calls.length).toBe(2)
  calls[1]!.answer('played', 1)
  await expect.poll(names).toEqual(['played0'])
})

test('a running campaign has no order, a settled one keeps its own; empty rankings are left out', async () => {
  // With 0 for every draw the shuffle is predictable: r0 r1 r2 becomes r2 r1 r0 after the first
  // swap and r1 r2 r0 after the second.
  vi.spyOn(Math, 'random').mockReturnValue(0)
  const running = await showPanel('campaign')
  calls[0]!.answerWith({ stage: 'in_progress', cards: rolesNamed('r', 3) })
  await expect.poll(running.names).toEqual(['r1', 'r2', 'r0'])

  const settled = await showPanel('campaign')
  // The draw is still fixed at 0 here, so a shuffle would show; the places of a settled campaign
  // stay as they came.
  calls[1]!.answerWith({ stage: 'settled', rankings: rolesNamed('s', 3) })
  await expect.poll(settled.names).toEqual(['s0', 's1', 's2'])

  const hot = await showPanel('hot')
  // The two campaign panels took calls 0 and 1, so the five rankings of "hot" start at 2. The
  // second of them gets two roles and the others none, which leaves one rail.
  calls.slice(2).forEach((call, index) => call.answer('h', index === 1 ? 2 : 0))
  await expect.poll(hot.names).toEqual(['h0', 'h1'])
  await expect.poll(() => document.querySelectorAll('.stacked-rail')).toHaveLength(1)
})

test('the entry of new roles says why it is empty, once that is known', async () => {
  await showPanel('newcard')
  // The latest ranking is the first one asked for. While it has failed, nobody knows whether new
  // roles exist, so the panel offers a retry instead of the empty text. The entry has five
  // rankings, so the requests of the retry begin at index 5.
  const [latest, ...others] = calls
  latest!.lose(new Error('offline'))
  for (const call of others) call.answer('none', 0)
  await userEvent.click(page.getByRole('alert').getByRole('button'))
  for (const call of calls.slice(5)) call.answer('none', 0)
  await expect.element(document.body).toHaveTextContent('No new cards in the last 30 days')
})
