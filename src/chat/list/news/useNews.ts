import { computed, watch } from 'vue'
import { useChatFollow, type FollowUpdateItem } from '@/chat/follow'
import { onReconnect } from '@/platform/pages'
import { loadFollowUpdates, loadNotices, loadUnreadCount } from '../client'
import { useFresh } from '../useFresh'
import { activeNotice, dismiss, type Notice } from './notice'

interface News {
  /** Of followed roles and authors. Absent when they could not be had. */
  updates?: FollowUpdateItem[]
  notices: Notice[]
  /** What others did with the user's roles and comments. Absent like the updates. */
  unread?: number
}

/** What is new for the user. It comes as a whole, so that nothing is pushed around by a part. */
export function useNews() {
  const { value: news, refresh } = useFresh(async (): Promise<News> => {
    const [updates, notices, unread] = await Promise.all([
      loadFollowUpdates().catch(() => undefined),
      loadNotices().catch(() => []),
      loadUnreadCount().catch(() => news.value?.unread),
    ])
    return { updates, notices, unread }
  })

  onReconnect(() => {
    const { updates, unread } = news.value ?? {}
    return (updates && unread !== undefined) || refresh()
  })

  const follow = useChatFollow()
  watch(news, (latest) => latest?.updates && follow.setUpdateStripList(latest.updates))

  return {
    news,
    notice: computed(() => news.value && activeNotice(news.value.notices)),
    dismissNotice({ id }: Notice) {
      if (id) dismiss(id)
      if (news.value)
        news.value = { ...news.value, notices: news.value.notices.filter((one) => one.id !== id) }
    },
  }
}
