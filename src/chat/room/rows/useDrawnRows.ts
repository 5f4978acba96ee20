import { computed, nextTick, ref, toRaw, watch } from 'vue'
import { loadOlder } from '../history'
import type { ChatRoom } from '../room'
import { createRowKeys } from './rowKeys'

/** A long conversation is drawn from its end: so many rows at most, and this many after a cut. */
const most = 60
const least = 30
const step = 15

/**
 * The rows that are drawn. Older ones come back, from memory or from the server, while the reader
 * goes up, and leave again when the end is followed.
 */
export function useDrawnRows(room: ChatRoom) {
  const keyOf = createRowKeys()
  const first = ref(0)

  watch(
    () => room.timeline.length,
    (length) => {
      const isRead = room.following.state === 'paused'
      if (length - first.value > most && !isRead) first.value = length - least
      else first.value = Math.min(first.value, Math.max(0, length - least))
    },
    { flush: 'sync' },
  )

  // A reply is given its own id while it streams, and loses the one that it began with.
  watch(
    () => room.timeline.at(-1),
    (row) => row && keyOf(row),
    { flush: 'sync' },
  )

  /** Follows which rows there are, not what they hold: a streaming reply draws its row alone. */
  const rows = computed(() => {
    const { timeline } = room
    if (!timeline.length) return []
    return toRaw(timeline)
      .slice(first.value)
      .map((row, offset) => ({ key: keyOf(row), index: first.value + offset }))
  })

  async function drawOlder() {
    if (first.value) first.value = Math.max(0, first.value - step)
    else await loadOlder(room)
    await nextTick()
  }

  const hasOlder = computed(() => first.value > 0 || room.history.hasNextPage)
  return { rows, hasOlder, drawOlder }
}
