import { computed, nextTick, ref, toRaw, watch } from 'vue'
import { loadOlder } from '../history'
import type { ChatRoom } from '../room'
import { createRowKeys } from './rowKeys'

/** A long conversation is drawn from its end: so many rows at most, and this many after a cut. */
const most = 60
const least = 30
/** While somebody reads elsewhere, so many around that place. */
const mostRead = 120
const step = 15

/**
 * The rows that are drawn. Older ones come back, from memory or from the server, while the reader
 * goes up, and newer ones on the way down; as many leave at the other end. All of them together
 * would make a slow phone lag with every letter that is typed.
 */
export function useDrawnRows(room: ChatRoom) {
  const keyOf = createRowKeys()
  const first = ref(0)
  /** Rows behind the last one that is drawn. */
  const hidden = ref(0)

  const isRead = () => room.following.state === 'paused'

  function toEnd() {
    const { length } = room.timeline
    hidden.value = 0
    if (length - first.value > most) first.value = length - least
  }

  watch(
    () => room.timeline.length,
    (length, before) => {
      // A talk is rewound from its end, and another one begins anew.
      hidden.value = Math.max(0, hidden.value - Math.max(0, before - length))
      if (!isRead()) toEnd()
      first.value = Math.min(first.value, Math.max(0, length - hidden.value - least))
    },
    { flush: 'sync' },
  )
  watch(isRead, (isRead) => !isRead && toEnd())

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
      .slice(first.value, timeline.length - hidden.value)
      .map((row, offset) => ({ key: keyOf(row), index: first.value + offset }))
  })

  /** The last message, while others are read: a form that was begun there waits to be finished. */
  const unseen = computed(() => {
    const row = hidden.value ? toRaw(room.timeline).at(-1) : undefined
    return row && { key: keyOf(row), index: room.timeline.length - 1 }
  })

  async function drawOlder() {
    const isInMemory = first.value > 0
    first.value = Math.max(0, first.value - step)
    // Now, while the reader is here: when an answer comes, it may be the end that is being read.
    if (isRead()) hidden.value += Math.max(0, rows.value.length - mostRead)
    if (!isInMemory) await loadOlder(room)
    await nextTick()
  }

  function drawNewer() {
    hidden.value = Math.max(0, hidden.value - step)
    first.value += Math.max(0, rows.value.length - mostRead)
  }

  const hasOlder = computed(() => first.value > 0 || room.history.hasNextPage)
  const hasNewer = computed(() => hidden.value > 0)
  return { rows, unseen, hasOlder, hasNewer, drawOlder, drawNewer }
}
