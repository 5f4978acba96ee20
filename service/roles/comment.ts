import type { Account } from '../frame/account'
import { defineKind } from '../store/kind'
import type { Store } from '../store/store'

/** What somebody wrote below a role, or an answer to it. */
export interface Comment {
  commentId: string
  characterRoleId: string
  accountId: string
  content: string
  imageUrls: string
  createTime: string
  isPinned?: boolean
  /** Only its writer still sees it. */
  isRejected?: boolean
  rootId?: string
  parentId?: string
}

/** Pinned ones stand before all others of their role, however old they are. */
const headStart = 1e15

export const comments = defineKind<Comment>({
  name: 'comment',
  id: ({ commentId }) => commentId,
  owner: {
    kind: ({ rootId }) => (rootId ? 'comment' : 'role'),
    id: ({ rootId, characterRoleId }) => rootId || characterRoleId,
  },
  deletedWith: { kind: 'account', id: ({ accountId }) => accountId },
  // Rejected ones stand last: only their authors read them, and the pages of others have no gaps.
  time: ({ createTime, isPinned, isRejected, rootId }) =>
    isRejected ? 0 : Date.parse(createTime) + (isPinned && !rootId ? headStart : 0),
  countsFor: ({ rootId, characterRoleId, isRejected, accountId }) => {
    const place = rootId || characterRoleId
    return [isRejected ? `${place} ${accountId}` : place]
  },
})

/** An answer to an answer stands in the same talk: below its first comment. */
export function inTalk<Answer extends Pick<Comment, 'rootId' | 'parentId'>>(
  store: Store,
  answer: Answer,
): Answer {
  const { rootId = '', parentId } = answer
  let first = store.get(comments, rootId)
  // Older builds let answers stand below each other.
  while (first?.rootId) first = store.get(comments, first.rootId)
  if (!first || first.commentId === rootId) return answer
  return { ...answer, rootId: first.commentId, parentId: parentId || rootId }
}

interface CommentLike {
  accountId: string
  commentId: string
}

export const commentLikes = defineKind<CommentLike>({
  name: 'commentLike',
  id: ({ accountId, commentId }) => `${accountId}/${commentId}`,
  owner: { kind: 'comment', id: ({ commentId }) => commentId },
  deletedWith: { kind: 'account', id: ({ accountId }) => accountId },
  countsFor: ({ commentId }) => [commentId],
})

const mayRead = (comment: Comment, reader?: Account) =>
  !comment.isRejected || comment.accountId === reader?.accountId

interface Page {
  limit: number
  offset: number
}

/** A page of the comments below a role that this reader can be shown: pinned ones first, then the newest. */
export const commentsOn = (store: Store, roleId: string, page: Page, reader?: Account): Comment[] =>
  store.list(comments, { owner: roleId, ...page }).filter((one) => mayRead(one, reader))

/** How many this reader can be shown below a role, or below a comment. */
export const countComments = (store: Store, place: string, reader?: Account): number =>
  store.count(comments, place) +
  (reader ? store.count(comments, `${place} ${reader.accountId}`) : 0)

/** A page of the answers to a comment, in the order of the talk. The reader's rejected ones stand last. */
export function repliesTo(
  store: Store,
  rootId: string,
  { limit, offset }: Page,
  reader?: Account,
): Comment[] {
  const replies = store.list(comments, { owner: rootId, after: 0, limit, offset })
  const open = store.count(comments, rootId)
  if (replies.length === limit || countComments(store, rootId, reader) === open) return replies
  const rejected = store.list(comments, { owner: rootId, offset: open })
  const own = rejected.filter((one) => mayRead(one, reader)).reverse()
  const start = Math.max(0, offset - open)
  return [...replies, ...own.slice(start, start + limit - replies.length)]
}
