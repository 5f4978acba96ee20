import { expect, test, vi } from 'vitest'
import { nextTick, reactive } from 'vue'
import { loadOlder } from '../history'
import type { ChatRoom } from '../room'
import { useDrawnRows } from './useDrawnRows'

vi.mock('../history')

const messages = (length: number, from = 0) =>
  Array.from({ length }, (_, index) => ({ id: from + index + 1, type: 1, content: '' }))

const openRoom = () =>
  reactive({
    timeline: [] as object[],
    following: { state: 'idle' },
    history: { hasNextPage: false },
  })

test('of a long talk only what is read is drawn, whichever way the reader goes', async () => {
  const timeline = messages(300)
  const room = openRoom()
  const drawing = useDrawnRows(room as unknown as ChatRoom)
  const ends = () => {
    const rows = drawing.rows.value
    return [rows[0]!.index, rows.at(-1)!.index]
  }
  room.timeline = timeline
  expect(ends()).toEqual([270, 299])

  room.following.state = 'paused'
  await nextTick()
  while (drawing.hasOlder.value) await drawing.drawOlder()
  expect(ends()).toEqual([0, 119])
  drawing.drawNewer()
  expect(ends()).toEqual([15, 134])
  room.timeline = [...timeline, ...messages(1, 300)]
  while (drawing.hasNewer.value) drawing.drawNewer()
  expect(ends()).toEqual([181, 300])

  room.following.state = 'following'
  await nextTick()
  expect(ends()).toEqual([271, 300])

  room.following.state = 'paused'
  await nextTick()
  while (drawing.hasOlder.value) await drawing.drawOlder()
  room.timeline = timeline.slice(0, 100)
  expect(ends()).toEqual([0, 99])
})

test('who reads on towards the end while older messages load finds it there', async () => {
  const room = openRoom()
  const drawing = useDrawnRows(room as unknown as ChatRoom)
  const lastKey = () => drawing.rows.value.at(-1)!.key
  room.following.state = 'paused'
  room.timeline = messages(120, 100)
  while (drawing.hasOlder.value) await drawing.drawOlder()
  const last = lastKey()

  vi.mocked(loadOlder).mockImplementationOnce(async () => {
    room.timeline = [...messages(15, 85), ...room.timeline]
  })
  await drawing.drawOlder()
  expect(drawing.rows.value).toHaveLength(135)
  expect(lastKey()).toBe(last)
})
