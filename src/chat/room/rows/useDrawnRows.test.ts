import { expect, test } from 'vitest'
import { nextTick, reactive } from 'vue'
import type { ChatRoom } from '../room'
import { useDrawnRows } from './useDrawnRows'

test('of a long talk only what is read is drawn, whichever way the reader goes', async () => {
  const timeline = Array.from({ length: 300 }, (_, id) => ({ id, type: 1, content: '' }))
  const room = reactive({
    timeline: [] as object[],
    following: { state: 'idle' },
    history: { hasNextPage: false },
  })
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
  await drawing.drawNewer()
  expect(ends()).toEqual([15, 134])
  room.timeline = [...timeline, { id: 300, type: 1, content: 'New' }]
  while (drawing.hasNewer.value) await drawing.drawNewer()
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
