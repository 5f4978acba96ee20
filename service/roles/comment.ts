import type { Account } from '../frame/account'
import type { Kind, Store } from '../store/store'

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
  replyToNickName?: string
}

export const comments: Kind<Comment> = {
  name: 'comment',
  id: ({ commentId }) => commentId,
  owner: ({ rootId, characterRoleId }) => rootId ?? characterRoleId,
  time: ({ createTime }) => Date.parse(createTime),
}

export interface CommentLike {
  accountId: string
  commentId: string
}

export const commentLikes: Kind<CommentLike> = {
  name: 'commentLike',
  id: ({ accountId, commentId }) => `${accountId}/${commentId}`,
  owner: ({ commentId }) => commentId,
}

const mayRead = (comment: Comment, reader?: Account) =>
  !comment.isRejected || comment.accountId === reader?.accountId

/** The comments below a role that this reader can be shown: pinned ones first, then the newest. */
export function commentsOn(store: Store, roleId: string, reader?: Account): Comment[] {
  const found = store.list(comments, { owner: roleId }).filter((one) => mayRead(one, reader))
  return [...found.filter(({ isPinned }) => isPinned), ...found.filter((one) => !one.isPinned)]
}

/** In the order of the talk. */
export const repliesTo = (store: Store, rootId: string, reader?: Account): Comment[] =>
  store
    .list(comments, { owner: rootId })
    .filter((one) => mayRead(one, reader))
    .reverse()
