/*
 * Runs the list of characters in a real browser, since further pages load by scrolling. The faked
 * service holds 60 characters in pages of ten and one novel, and `asked` notes the sort of each
 * request for characters. The test switches orders before and after everything has loaded, and
 * counts the requests to see when the rows at hand suffice.
 */
import { expect, test, vi } from 'vitest'
import { render } from 'vitest-browser-vue'
import { load } from '@/api/load'
import { pageKey } from '@/platform/pages/hooks'
import '@/ui/tokens.css'
import RoleWorks from './RoleWorks.vue'
import type { SortOrder } from './sorting'

vi.mock('@/api/load')

/** The newest has the last name. */
const roles = Array.from({ length: 60 }, (_, nth) => ({
  characterRoleId: `${nth}`,
  roleName: `Role ${99 - nth}`,
}))

test('characters are sorted with those that are still to come, and nothing moves when they do', async () => {
  const asked: (string | undefined)[] = []
  vi.mocked(load).mockImplementation(async (url: string, query?: object) => {
    // The novel comes from another address and must be sorted in among the characters.
    if (url.includes('galgame'))
      return { data: { projects: [{ projectId: 'novel', title: 'Role 55 novel' }] } } as never
    const { pageNum, sort } = query as { pageNum: number; sort?: string }
    asked.push(sort)
    const found = sort === 'roleName' ? roles.toReversed() : roles
    // Page 2 is rows 10 to 19; page 6 is the last.
    const page = found.slice(10 * pageNum - 10, 10 * pageNum)
    return { roleList: page, hasNextPage: pageNum < 6 } as never
  })
  const scroller = document.body.appendChild(document.createElement('div'))
  scroller.style = 'height: 400px; overflow: auto'
  const global = { provide: { [pageKey as symbol]: { visible: true, scroller } } }
  const props: { order: SortOrder } = { order: 'recent' }
  const screen = await render(RoleWorks, { container: scroller, props, global })
  const names = () => [...scroller.querySelectorAll('li b')].map(({ textContent }) => textContent)
  await expect.poll(names).toContain('Role 99')
  const newest = names()

  // Scrolls until all 61 rows are there, 60 characters and the novel. After each step the rows
  // seen before must stand unchanged at the top.
  const readToEnd = async () => {
    while (names().length < 61) {
      const before = names()
      scroller.scrollTo({ top: 1e6 })
      await expect.poll(() => names().length).toBeGreaterThan(before.length)
      expect(names().slice(0, before.length)).toEqual(before)
    }
  }

  await screen.rerender({ order: 'name' })
  // The last character made is 99 - 59 = 40. It isn't on the first page of the newest, so the
  // service must have been asked in the order of names.
  await expect.poll(() => names()[0]).toBe('Role 40')
  await readToEnd()
  const sorted = names()
  expect(sorted).toEqual(sorted.toSorted())

  // All of them are here now. Only which is the newest can't be told from them.
  let { length } = asked
  await screen.rerender({ order: 'talks' })
  expect(asked).toHaveLength(length)
  await screen.rerender({ order: 'recent' })
  await expect.poll(() => names().slice(0, newest.length)).toEqual(newest)
  await readToEnd()

  // Newest first, they need no call any more.
  ;({ length } = asked)
  // From here on both orders are known in full, so switching between them shows the rows at once,
  // without polling.
  const all = names()
  await screen.rerender({ order: 'name' })
  expect(names()).toEqual(sorted)
  await screen.rerender({ order: 'recent' })
  expect(names()).toEqual(all)
  expect(asked).toHaveLength(length)

  // Without a network, too.
  vi.mocked(load).mockRejectedValue(new Error('no network'))
  await screen.rerender({ order: 'name' })
  // A refresh that fails in one order must not cost the rows of the other.
  scroller.querySelector<HTMLElement>('.refresh')!.click()
  await expect.poll(() => scroller.textContent).toContain('listLoadFailed')
  await screen.rerender({ order: 'recent' })
  expect(names()).toEqual(all)
})
