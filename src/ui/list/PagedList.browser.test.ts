/*
 * Runs the paged list in a real browser and plays the server by hand. showList() mounts it in a
 * 600px frame and records each question in `asked`, where the test answers or fails it whenever it
 * likes, so answers can be late, overtaken or lost. Tests then compare the rendered rows and the
 * number of questions. No texts are loaded here, so buttons and notes are found by their text
 * keys.
 */
import { expect, test } from 'vitest'
import { render } from 'vitest-browser-vue'
import { defineComponent, h, ref } from 'vue'
import { pageKey } from '@/platform/pages/hooks'
import '../tokens.css'
import '../base.css'
import PagedList from './PagedList.vue'
import type { ListPage } from './usePagedRows'

interface Item {
  id: number
  text: string
}

interface Asked {
  page: number
  cursor?: string
  answer: (page: ListPage<Item>) => void
  fail: (statusCode?: number) => void
}

/**
 * Ids and texts count up together: items(21, 3) gives ids 21 to 23 with the texts "row 21" to "row
 * 23".
 */
const items = (from: number, count: number, text = 'row'): Item[] =>
  Array.from({ length: count }, (_, index) => ({
    id: from + index,
    text: `${text} ${from + index}`,
  }))

/** A list whose questions the test answers itself, in any order. */
async function showList(props: Record<string, unknown> = {}) {
  // Grows by one with each call of `load`, so asked[n] is question n counted from zero, and its
  // length shows whether the list asked too often.
  const asked: Asked[] = []
  const load = (page: number, cursor?: string) =>
    new Promise<ListPage<Item>>((answer, reject) =>
      asked.push({
        page,
        cursor,
        answer,
        // The status code sits on the error itself, where the list looks for it to tell a guest
        // from a failure.
        fail: (statusCode) => reject(Object.assign(new Error('failed'), { statusCode })),
      }),
    )
  const list = ref<{ state: string; refresh(who?: 'nobody'): void; restart(): void }>()
  const Frame = defineComponent(
    () => () =>
      h('div', { style: 'height: 600px' }, [
        h(
          PagedList<Item>,
          { ref: list, boxed: true, load, rowKey: (row: Item) => row.id, ...props },
          {
            // The click changes the row object in place, without telling the list; the test of
            // changed rows relies on it.
            default: ({ row }: { row: Item }) =>
              h('p', { style: 'height: 100px', onClick: () => (row.text += '!') }, row.text),
          },
        ),
      ]),
  )
  const page = { visible: true }
  const screen = await render(Frame, { global: { provide: { [pageKey as symbol]: page } } })
  const texts = () =>
    [...screen.container.querySelectorAll('li')].map((element) => element.textContent)
  const scroll = (top: number) => screen.container.querySelector('.paged-list')!.scrollTo({ top })
  return { screen, asked, list, texts, scroll }
}

test('a failed page keeps the rows and is asked for again', async () => {
  const { screen, asked, texts, scroll } = await showList()
  // Twenty rows of 100px reach far below the 600px frame, so the second page isn't asked for until
  // the test scrolls.
  asked[0]!.answer({ rows: items(1, 20), more: 'after-20' })
  await expect.poll(texts).toHaveLength(20)
  expect(asked).toHaveLength(1)

  scroll(1500)
  await expect.poll(() => asked).toHaveLength(2)
  asked[1]!.fail()
  await screen.getByRole('button', { name: 'common.listLoadFailed.retry' }).click()
  expect(texts()).toHaveLength(20)
  // The position moves on only after success, so the retry repeats page 2 with the same cursor
  // instead of skipping to page 3.
  expect(asked.slice(1).map(({ page, cursor }) => [page, cursor])).toEqual([
    [2, 'after-20'],
    [2, 'after-20'],
  ])

  asked[2]!.answer({ rows: items(21, 3), more: false })
  await expect.poll(texts).toHaveLength(23)
  await expect.element(screen.getByText('list.end')).toBeInTheDocument()
})

test('what failed is asked for again when the network is back, and only that', async () => {
  const { screen, asked, texts } = await showList()
  const networkComes = () => window.dispatchEvent(new Event('online'))
  asked[0]!.fail()
  await expect.element(screen.getByRole('alert')).toBeVisible()
  networkComes()
  // asked[1] is read right after the event, so the list has to ask within the event's own handler.
  asked[1]!.answer({ rows: items(1, 3), more: false })
  await expect.poll(texts).toHaveLength(3)
  // Nothing is in a failed state any more, so this second event must not add a question.
  networkComes()
  expect(asked).toHaveLength(2)
})

test('a failed first page offers a retry in place of the list', async () => {
  const { screen, asked, texts } = await showList()
  asked[0]!.fail()
  await screen.getByRole('button', { name: 'common.listLoadFailed.retry' }).click()
  asked[1]!.answer({ rows: items(1, 2), more: false })
  await expect.poll(texts).toEqual(['row 1', 'row 2'])
  // So short a list ends without the closing note, unlike the 23 rows in the test above.
  expect(screen.getByText('list.end').elements()).toHaveLength(0)
})

test('an answer to an older question never reaches the newer list', async () => {
  const { asked, list, texts } = await showList()
  // The first question is still open here; restarting makes it outdated before it is answered.
  list.value!.restart()
  asked[1]!.answer({ rows: items(1, 1, 'new'), more: false })
  await expect.poll(texts).toEqual(['new 1'])
  asked[0]!.answer({ rows: items(1, 3, 'old'), more: true })
  // A dropped answer leaves nothing to wait for, and a poll would pass at once. The pause gives a
  // wrong row time to appear.
  await new Promise((resolve) => setTimeout(resolve, 20))
  expect(texts()).toEqual(['new 1'])
})

test('a refresh shows the old rows until the new ones are here, also when it fails', async () => {
  const { asked, list, texts } = await showList()
  asked[0]!.answer({ rows: items(1, 2, 'old'), more: false })
  await expect.poll(texts).toHaveLength(2)
  list.value!.refresh()
  asked[1]!.fail()
  await expect.poll(texts).toEqual(['old 1', 'old 2'])
  // A failed refresh must not block the next one, which here replaces both old rows with a single
  // new one.
  list.value!.refresh()
  asked[2]!.answer({ rows: items(7, 1, 'new'), more: false })
  await expect.poll(texts).toEqual(['new 7'])
})

test('a list that comes back with the rows that its page has kept asks for newer ones', async () => {
  const { asked, list, texts } = await showList({ rows: items(1, 2, 'kept') })
  // Read without polling: kept rows are there from the first drawing, while the question for newer
  // ones is already out.
  expect(texts()).toEqual(['kept 1', 'kept 2'])
  asked[0]!.answer({ rows: items(1, 2, 'new'), more: false })
  await expect.poll(texts).toEqual(['new 1', 'new 2'])
  list.value!.refresh()
  // Two questions in all: one on coming back and one for this refresh.
  expect(asked).toHaveLength(2)
})

test('a refresh keeps the place of a reader who is far down, also when it comes at the second try', async () => {
  const { screen, asked, list, texts, scroll } = await showList()
  asked[0]!.answer({ rows: items(1, 20), more: true })
  await expect.poll(texts).toHaveLength(20)
  scroll(1500)
  await expect.poll(() => asked).toHaveLength(2)
  asked[1]!.answer({ rows: items(21, 20), more: true })
  await expect.poll(texts).toHaveLength(40)

  // Two pages are shown, so the next would be page 3 and the refresh covers pages 1 to 2. The
  // retry has to repeat that whole span, not just the first page.
  list.value!.refresh()
  asked[2]!.fail()
  await screen.getByRole('button', { name: 'common.listLoadFailed.retry' }).click()
  // asked[2] was the failed try, so pages 1 and 2 are asked[3] and asked[4]. Their rows are
  // shifted by one, as if the first had been removed: page 1 brings 2 to 21 and page 2 brings 22
  // to 41. All 40 old rows stay until both are here.
  for (const page of [1, 2]) {
    await expect.poll(() => asked[page + 2]?.page).toBe(page)
    expect(texts()).toHaveLength(40)
    asked[page + 2]!.answer({ rows: items(20 * page - 18, 20), more: true })
  }
  await expect.poll(() => texts().at(-1)).toBe('row 41')
  expect(texts()).toHaveLength(40)
})

test('whoever scrolls while the newest rows are on their way isn’t thrown up by them', async () => {
  const { asked, list, texts, scroll } = await showList()
  asked[0]!.answer({ rows: items(1, 10), more: true })
  // Ten rows end only about 400px below the frame, near enough for the list to ask for page 2
  // without a scroll.
  await expect.poll(() => asked).toHaveLength(2)
  asked[1]!.answer({ rows: items(11, 10), more: false })
  await expect.poll(texts).toHaveLength(20)

  list.value!.refresh()
  // The scroll comes after the refresh has begun. Whether the place is to be kept is asked after
  // each page, not at the start, so this still counts. The frame that follows lets the scroll
  // event arrive before the answer does.
  scroll(1300)
  await new Promise(requestAnimationFrame)
  asked[2]!.answer({ rows: items(1, 10, 'new'), more: true })
  await expect.poll(() => asked[3]?.page).toBe(2)
  expect(texts()).toHaveLength(20)
  asked[3]!.answer({ rows: items(11, 10, 'new'), more: false })
  await expect.poll(() => texts().at(-1)).toBe('new 20')
})

test('at its end a list stays still until all of it is here, and nobody hears of a failure', async () => {
  const { screen, asked, list, texts, scroll } = await showList()
  asked[0]!.answer({ rows: items(1, 10), more: true })
  await expect.poll(() => asked).toHaveLength(2)
  asked[1]!.answer({ rows: items(11, 5), more: false })
  await expect.poll(texts).toHaveLength(15)
  scroll(1500)
  await expect.element(screen.getByText('list.end')).toBeInViewport()

  // Each round asks three questions. In the first, asked[2] is overtaken by asked[3], and asked[4]
  // for page 2 fails. In the second, asked[5] is overtaken by asked[6], and asked[7] succeeds
  // after the loop.
  for (const first of [3, 6]) {
    // After the failed round the state has to return to "ended", not "failed". The second refresh
    // starts while the first is running, so it takes over the state that the first would have
    // fallen back to.
    await expect.poll(() => list.value!.state).toBe('ended')
    // The second one overtakes the first.
    list.value!.refresh('nobody')
    list.value!.refresh('nobody')
    asked[first]!.answer({ rows: items(1, 10, 'new'), more: true })
    await expect.poll(() => asked[first + 1]?.page).toBe(2)
    expect(texts()).toContain('row 15')
    await expect.element(screen.getByText('list.end')).toBeInViewport()
    if (first === 3) asked[4]!.fail()
  }
  asked[7]!.answer({ rows: items(11, 1, 'new'), more: false })
  // The new list is shorter: 10 and 1 rows replace the old 15, with none of them left over.
  await expect.poll(texts).toEqual(items(1, 11, 'new').map(({ text }) => text))
})

// The pages overlap in id 2: the first brings 1 and 2, the second 2 and 3. Either way the row
// appears once and holds its place between its neighbours; only its text tells which of the two
// was kept.
test.each([
  ['the shown row stays', undefined, ['first 1', 'first 2', 'second 3']],
  [
    'the page prefers the later one',
    (_: Item, later: Item) => later,
    ['first 1', 'second 2', 'second 3'],
  ],
])('of two rows with one key, %s', async (_, keep, expected) => {
  const { asked, texts } = await showList({ keep })
  asked[0]!.answer({ rows: items(1, 2, 'first'), more: true })
  await expect.poll(() => asked).toHaveLength(2)
  asked[1]!.answer({ rows: items(2, 2, 'second'), more: false })
  await expect.poll(texts).toEqual(expected)
})

test('a row that is changed in place is drawn again', async () => {
  const { screen, asked, texts } = await showList()
  asked[0]!.answer({ rows: items(1, 1), more: false })
  await expect.poll(texts).toEqual(['row 1'])
  // The list makes its rows reactive, so this change in place is drawn without a new question.
  await screen.getByText('row 1').click()
  await expect.poll(texts).toEqual(['row 1!'])
})

test('pulling down from the top refreshes', async () => {
  const { screen, asked, texts, scroll } = await showList()
  asked[0]!.answer({ rows: items(1, 20), more: false })
  await expect.poll(texts).toHaveLength(20)
  const pull = async (distance: number) => {
    const row = screen.container.querySelector('li')!
    const send = (type: string, y: number) =>
      row.dispatchEvent(
        new PointerEvent(type, {
          clientX: 9,
          clientY: y,
          isPrimary: true,
          bubbles: true,
          pointerId: 1,
        }),
      )
    send('pointerdown', 0)
    send('pointermove', 20)
    send('pointermove', distance)
    send('pointerup', distance)
    await new Promise((resolve) => setTimeout(resolve, 20))
  }
  // The threshold is 80: a pull of 70 falls short and one of 90 refreshes. The pause inside pull()
  // gives an unwanted question time to show up.
  await pull(70)
  expect(asked).toHaveLength(1)
  await pull(90)
  await expect.poll(() => asked).toHaveLength(2)
  asked[1]!.answer({ rows: items(1, 20), more: false })
  const list = screen.container.querySelector<HTMLElement>('.paged-list')!
  // The listener is set before scrolling, so the event can't be missed. Without waiting for it,
  // the list might still take itself to be at the top.
  const scrolled = new Promise((resolve) => (list.onscroll = resolve))
  scroll(300)
  await scrolled
  // Far beyond the threshold, yet without effect, because a pull begins only at the top.
  await pull(200)
  expect(asked).toHaveLength(2)
})

test('a guest is asked to sign in instead of trying again', async () => {
  const { screen, asked } = await showList()
  asked[0]!.fail(401)
  await expect.element(screen.getByRole('button', { name: 'mine.main.login' })).toBeVisible()
})
