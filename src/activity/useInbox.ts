import { computed, ref, watch, type Ref } from 'vue'
import {
  loadNotices,
  loadUnread,
  markAllRead as tellAllRead,
  markRead,
  noticeTypes,
  type InteractionNotice,
  type NoticeType,
} from './client'
import { openNotice } from './openNotice'
import { useLatest } from '@/ui/lazy/useLatest'

export const isRead = ({ isRead }: InteractionNotice) => isRead === 1 || isRead === true

const noneUnread = () => Object.fromEntries(noticeTypes.map((type) => [type, 0])) as Counts
type Counts = Record<NoticeType, number>

/** The user's notices, one kind at a time, and how many of each are unread. */
export function useInbox() {
  const type: Ref<NoticeType> = ref('follow')
  const rows = ref<InteractionNotice[]>([])
  const unread = ref(noneUnread())
  // The rows of one kind aren't shown as those of another while these are on their way.
  watch(type, () => (rows.value = []))

  const ask = useLatest()
  /** Answers whether there is something new of the kind that is shown. */
  async function fetchUnreadCounts(): Promise<boolean> {
    const isLatest = ask()
    const known = unread.value[type.value]
    try {
      const counts = await loadUnread()
      if (!isLatest()) return false
      for (const kind of noticeTypes) unread.value[kind] = counts[kind] ?? 0
    } catch (error) {
      console.warn('The unread notices could not be counted', error)
    }
    return unread.value[type.value] > known
  }

  /** Whoever comes for what is new finds it, though its tab may stand outside the screen. */
  function openNews() {
    if (!unread.value[type.value])
      type.value = noticeTypes.find((kind) => unread.value[kind]) ?? type.value
  }

  async function markAllRead() {
    const kind = type.value
    if (!unread.value[kind]) return
    const { ok } = await tellAllRead(kind)
    if (!ok) return
    unread.value[kind] = 0
    if (kind === type.value) for (const row of rows.value) row.isRead = 1
  }

  /** The mark is gone at once, whatever becomes of the call. */
  function open(notice: InteractionNotice) {
    if (!isRead(notice)) {
      notice.isRead = 1
      void markRead(notice.messageId)
      if (unread.value[type.value]) unread.value[type.value]--
    }
    return openNotice(notice)
  }

  return {
    type,
    rows,
    unread,
    currentUnread: computed(() => unread.value[type.value]),
    load: (page: number) => loadNotices(type.value, page),
    fetchUnreadCounts,
    openNews,
    markAllRead,
    open,
    reset() {
      unread.value = noneUnread()
      rows.value = []
    },
  }
}
