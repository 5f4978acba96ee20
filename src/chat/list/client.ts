/*
 * Holds the requests of the Chat tab: followed roles, stories, updates, notices, pins and
 * deletions. The loaders turn the different shapes of an answer into plain lists or counts, so
 * callers needn't know them. Pinning and deleting describe a row through `buildItemPayload`,
 * except that a story is deleted by its own route.
 */
import { deleteAt } from '@/api/afterLostAnswer'
import { requestUrl } from '@/api/endpoints'
import { http } from '@/api/http'
import { load } from '@/api/load'
import type { FollowSort, FollowUpdateItem } from '@/chat/follow'
import type { RoleCard } from '@/roles'
import type { StoryConversation } from '@/stories'
import { buildItemPayload, isStory, type ConversationItem } from './conversation'
import type { Notice } from './news/notice'
import { storyRow } from './playThrough'

/**
 * Adds the answers of these routes to the shared table of types. It has no effect at run time, so
 * the loaders below still check what they get.
 */
declare module '@/api/answers' {
  interface Answers {
    'GET /ai/character/conversation/unified': Paged & { conversations?: ConversationItem[] }
    'GET /ai/character/followRole': Paged & { roleList?: RoleCard[]; total?: number }
    'GET /ai/character/follow/updates': { items: FollowUpdateItem[] }
    'GET /ai/character/notice/list': { noticeList?: Notice[]; notices?: Notice[] }
  }
}

interface Paged {
  hasNextPage?: boolean
}

export const loadFollowedRoles = (pageNum: number, sort: FollowSort) =>
  load(requestUrl.getFollowRoleList, { pageNum, pageSize: 10, sort })

type Listed<Row> = Row[] | { list?: Row[] }

export async function loadStoryRows(): Promise<ConversationItem[]> {
  // The rows may lie in `data` or be the answer itself, and either may be a bare list or hold one
  // in `list`. Without any, the result is empty.
  const answer = await load('/story/conversation/list')
  const data = (answer.data ?? answer) as Listed<StoryConversation>
  const stories = Array.isArray(data) ? data : data.list
  return (stories ?? []).map(storyRow)
}

export async function loadFollowUpdates(): Promise<FollowUpdateItem[]> {
  const { items } = await load(requestUrl.followUpdates, {
    limit: 10,
  })
  // Throws where the other lists would turn out empty, so that a malformed answer isn't taken for
  // no updates.
  if (!Array.isArray(items)) throw new Error('The updates of followed roles are not a list')
  return items
}

export async function loadNotices(): Promise<Notice[]> {
  const page = { pageNum: 1, pageSize: 5 }
  const { noticeList, notices } = await load(requestUrl.noticeList, page)
  // The first that is a list wins, even an empty one: `notices` counts only when `noticeList` is
  // no list.
  return [noticeList, notices].find(Array.isArray) ?? []
}

export const loadUnreadCount = async () =>
  (await load(requestUrl.interactionUnreadCount)).total ?? 0

/** Pins the conversation, or lets it go when it is pinned. */
export const togglePin = (item: ConversationItem) =>
  http.post(item.isPinned ? requestUrl.unpinConversation : requestUrl.pinConversation, {
    data: buildItemPayload(item),
    showLoading: false,
  })

/** Whether the conversation is gone, also when it was gone before. */
export async function deleteConversation(item: ConversationItem): Promise<boolean> {
  const { conversationId } = item
  // A story is named by its conversation alone. Other rows also send their type and item id, which
  // is the session for a visual novel and the role for a chat.
  const [url, data] = isStory(item)
    ? ['/story/conversation/delete', { conversationId }]
    : [requestUrl.deleteConversation, { ...buildItemPayload(item), conversationId }]
  const { ok, statusCode } = await deleteAt(url, data)
  // A 404 means there is nothing left to delete, so it counts as success. Other failures give
  // false.
  return ok || statusCode === 404
}

export const markNoticeRead = () =>
  http.post(requestUrl.updateHasReadNotive, { showLoading: false })
