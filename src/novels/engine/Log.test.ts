import { expect, test } from 'vitest'
import type { HistoryRow } from '../records'
import { Log, newLogView } from './Log'

const rowOf = (turnNumber: number): HistoryRow => ({
  role: 'assistant',
  turnNumber,
  aiDialogues: [{ text: `${turnNumber}` }, { text: '…' }],
})

/** A game in which so many turns were told. */
function setUp(told: number) {
  const turns = Array.from({ length: told }, (_, index) => rowOf(index + 1))
  let isDown = false
  const log = new Log(
    newLogView(),
    {
      // Pages count from the newest turn backwards, as Log expects. With 32 turns, offset 4 and
      // limit 20 give turns 28 down to 9, and hasMore holds because 24 < 32.
      async getChatHistory(_, limit = 20, offset = 0) {
        if (isDown) throw new Error('The line is down')
        const newestFirst = turns.toReversed()
        const chatHistory = newestFirst.slice(offset, offset + limit)
        const hasMore = offset + limit < turns.length
        // Only the page at offset 0 carries the opening; spreading false adds nothing.
        return { chatHistory, hasMore, ...(!offset && { openingDialogues: [{ text: 'Once' }] }) }
      },
    },
    's',
  )
  const play = (turn: number) => {
    turns.push(rowOf(turn))
    log.add(
      turn,
      ...['', '…'].map((text) => ({ character: '', characterName: '', text: text || `${turn}` })),
    )
  }
  const order = () => log.view.chapters.map(({ turn }) => turn)
  return { log, play, order, cut: (down: boolean) => (isDown = down) }
}

test('pages of older turns come between the opening and what is known', async () => {
  const { log, play, order } = setUp(30)
  await log.loadFirst()
  expect(order()).toEqual([undefined, 28, 29, 30])
  // The last turn is read once more, and others follow between two pages.
  log.add(30, { character: '', characterName: '', text: '30' })
  play(31)
  play(32)
  await log.loadMore(32)
  await log.loadMore(32)
  expect(order()).toEqual([undefined, ...Array.from({ length: 32 }, (_, index) => index + 1)])
  expect(log.entries).toHaveLength(1 + 2 * 32)
  expect(log.view.hasMore).toBe(false)
})

test('what made room for newer lines can be loaded again', async () => {
  const { log, play, order } = setUp(0)
  for (let turn = 1; turn <= 60; turn++) play(turn)
  // 60 turns of two entries make 120, so the oldest 20 entries, turns 1 to 10, have dropped out.
  expect([log.entries.length, order()[0], log.view.hasMore]).toEqual([100, 11, true])
  await log.loadMore(60)
  expect(order()).toEqual(Array.from({ length: 60 }, (_, index) => index + 1))
})

test('what did not load at first comes later, and the opening with it', async () => {
  const { log, play, order, cut } = setUp(3)
  cut(true)
  await expect(log.loadFirst()).rejects.toThrow()
  cut(false)
  play(4)
  expect(log.view.hasMore).toBe(true)
  await log.loadMore(4)
  expect(order()).toEqual([undefined, 1, 2, 3, 4])
})
