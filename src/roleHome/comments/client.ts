import { createOnce } from '@/api/createOnce'
import { deleteAt } from '@/api/afterLostAnswer'
import { requestUrl } from '@/api/endpoints'
import { load } from '@/api/load'
import { post } from '@/api/post'

/** What somebody wrote below a role, or an answer to it. */
export interface RoleComment {
  commentId: string
  accountNickName: string
  accountAvatar: string
  /** Opens the home page of whoever wrote it. */
  accountNumId: string
  content: string
  /** Addresses, separated by commas. */
  imageUrls: string
  createTime: string
  likeCount: number
  isLiked: boolean
  /** Written by the author of the role. */
  isCreator: boolean
  isPinned: boolean
  canDelete: boolean
  /** 2 when a review has rejected it; then only its writer sees it. */
  status: number
  isOwner: boolean
  /** Answers on the service; `replies` may hold the first few of them. */
  replyCount: number
  replies?: RoleComment[]
  /** The comment that was answered, the one that began the thread, and who was answered. */
  parentId?: string
  rootId?: string
  replyToNickName?: string
}

declare module '@/api/answers' {
  interface Answers {
    'GET /ai/character/comment/list': {
      comments?: RoleComment[]
      total?: number
      isRoleCreator?: boolean
    }
    'GET /ai/character/comment/replies': { replies?: RoleComment[]; total?: number }
    'POST /ai/character/comment/create': { commentId?: string }
  }
}

const pageSize = 20

/** The first page begins with the comment that is named. */
export async function loadComments(roleId: string, pageNum: number, commentId?: string) {
  const answer = await load(requestUrl.commentList, { roleId, pageNum, pageSize, commentId })
  return { ...answer, more: pageNum * pageSize < (answer.total ?? 0) }
}

export const loadReplies = (roleId: string, rootId: string, pageSize: number) =>
  load(requestUrl.commentReplies, { rootId, roleId, pageNum: 1, pageSize })

/** Which comment is answered, and the one that began that talk. */
export interface Answered {
  parentId: string
  rootId: string
  replyToNickName: string
}

export interface NewComment extends Partial<Answered> {
  roleId: string
  content: string
  imageUrls?: string
}

const wholeTalk = 1000

export const createComment = createOnce(
  (comment: NewComment) => post(requestUrl.commentCreate, comment),
  async ({ roleId, rootId, content }) => {
    const written = rootId
      ? (await loadReplies(roleId, rootId, wholeTalk)).replies
      : (await loadComments(roleId, 1)).comments
    const alike = (written ?? []).filter((one) => one.isOwner && one.content === content)
    return alike.map(({ commentId }) => ({ commentId }))
  },
  'unanswered_comment',
)

export const likeComment = (commentId: string, action: 'like' | 'unlike') =>
  post(requestUrl.commentLike, { commentId, action })

type OwnComment = { roleId: string; commentId: string }

export const pinComment = (comment: OwnComment & { action: 'pin' | 'unpin' }) =>
  post(requestUrl.commentPin, comment)

export const deleteComment = (comment: OwnComment) => deleteAt(requestUrl.commentDelete, comment)

export const reportComment = (comment: OwnComment) => post(requestUrl.commentReport, comment)

/** The pictures of a comment. */
export const picturesOf = ({ imageUrls }: RoleComment) =>
  (imageUrls || '').split(',').flatMap((address) => address.trim() || [])
