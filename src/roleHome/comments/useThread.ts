/*
 * Keeps the comments on a role and what a user can do with them. `load` fetches a page and hands
 * it back, while the rows on display are set through `show`, and the list and the composer
 * register callbacks for starting over and for focusing the field. Likes, answers and new comments
 * change the rows in place; pinning and deleting ask the list to begin again. The writing state is
 * shared too, so choosing a comment to answer here changes what the composer sends.
 */
import { reactive, ref } from 'vue'
import { loginCheck, useSession } from '@/account'
import { reasonOr } from '@/api/post'
import { t } from '@/i18n'
import type { ListPage } from '@/ui/list/usePagedRows'
import { askDialog } from '@/ui/dialogs/dialog'
import { countAfter } from '@/ui/format/counts'
import { toast } from '@/ui/dialogs/toast'
import {
  deleteComment,
  likeComment,
  loadComments,
  loadReplies,
  pinComment,
  reportComment,
  type NewComment,
  type RoleComment,
} from './client'
import { useWriting } from './useWriting'

/** A comment, and the one that began its talk. */
export interface ReplyTarget {
  comment: RoleComment
  root: RoleComment
}

/** The comments on a role. The list, the composer and the page around them share it. */
export function useThread(roleId: string, commentId?: string) {
  const rows = ref<RoleComment[]>([])
  const total = ref(0)
  const hasLoaded = ref(false)
  const isRoleCreator = ref(false)
  const writing = useWriting(roleId)
  const expanded = reactive(new Set<string>())
  // Comments whose like is still on its way. A second tap meanwhile is ignored, or its rollback
  // could restore a wrong count. Not reactive, as it isn't returned.
  const liking = new Set<string>()
  /** Set by the list, which alone knows how to begin again. */
  let refresh = () => {}
  /** Set by the composer. */
  let focusField = () => {}

  async function load(page: number): Promise<ListPage<RoleComment>> {
    const answer = await loadComments(roleId, page, commentId)
    const comments = answer.comments ?? []
    total.value = answer.total ?? 0
    if (page === 1) {
      isRoleCreator.value = answer.isRoleCreator ?? false
      // The first page means that the list began again, so the opened talks close.
      expanded.clear()
    }
    hasLoaded.value = true
    return { rows: comments, more: answer.more }
  }

  /** All answers that are there and ten more. Without an answer nothing changes. */
  async function showMore(root: RoleComment) {
    const known = root.replies?.length ?? 0
    // Asks for one longer first page instead of the next one: with 3 answers shown it requests 13,
    // and the result replaces all of them.
    const answer = await loadReplies(roleId, root.commentId, known + 10).catch(() => undefined)
    if (!answer) return
    root.replies = answer.replies ?? []
    root.replyCount = answer.total ?? root.replyCount
    expanded.add(root.commentId)
  }

  // Without a root the comment began the talk itself, and parent and root are the same id.
  function answer(comment: RoleComment, root: RoleComment = comment) {
    if (!loginCheck('page')) return
    writing.answering.value = {
      parentId: comment.commentId,
      rootId: root.commentId,
      replyToNickName: comment.accountNickName,
    }
    focusField()
  }

  /** Shows at once, and is taken back when the service refuses it. */
  async function toggleLike(comment: RoleComment) {
    // The old values are kept for the rollback below.
    const { commentId, isLiked, likeCount } = comment
    if (!loginCheck('page') || liking.has(commentId)) return
    liking.add(commentId)
    comment.isLiked = !isLiked
    comment.likeCount = countAfter(likeCount, !isLiked)
    const { ok, data } = await likeComment(commentId, isLiked ? 'unlike' : 'like')
    liking.delete(commentId)
    if (ok) return
    Object.assign(comment, { isLiked, likeCount })
    // The fallback is empty, so without a reason to tell, the like just flips back silently.
    const reason = reasonOr('', data)
    if (reason) toast(reason)
  }

  /** Puts a comment that the service has taken where its writer looks for it. */
  function add(written: NewComment, commentId = `temp_${Date.now()}`) {
    const { nickName, avatar, id } = useSession().userInfo
    const comment: RoleComment = {
      commentId,
      accountNickName: nickName,
      accountAvatar: avatar,
      accountNumId: String(id),
      imageUrls: '',
      createTime: new Date().toISOString(),
      likeCount: 0,
      isLiked: false,
      isCreator: isRoleCreator.value,
      isPinned: false,
      canDelete: true,
      status: 1,
      isOwner: true,
      replyCount: 0,
      ...written,
    }
    // No root means a comment of its own, which goes to the top of the list; an answer goes to the
    // end of its talk.
    if (!written.rootId) {
      // The id may be there already, for instance when the list was loaded again in the meantime;
      // adding it twice would also raise the total twice.
      if (rows.value.some((one) => one.commentId === commentId)) return
      // An empty list is loaded anew instead of being given its first row here.
      if (!rows.value.length) return refresh()
      rows.value = [comment, ...rows.value]
      total.value++
      return
    }
    const root = rows.value.find((one) => one.commentId === written.rootId)
    // If the comment that began the talk is not among the loaded rows, there is nowhere to show
    // the answer, and nothing changes.
    if (!root || root.replies?.some((one) => one.commentId === commentId)) return
    root.replies = [...(root.replies ?? []), comment]
    root.replyCount++
    expanded.add(root.commentId)
  }

  async function report({ commentId }: RoleComment) {
    const { ok, data } = await reportComment({ roleId, commentId })
    if (ok) toast.success(t('comment.reportSuccess'))
    else toast(reasonOr(t('comment.reportFailed'), data))
  }

  async function togglePin({ commentId, isPinned }: RoleComment) {
    const { ok, data } = await pinComment({ roleId, commentId, action: isPinned ? 'unpin' : 'pin' })
    if (!ok) return toast(reasonOr(t('comment.pinFailed'), data))
    toast.success(t(isPinned ? 'comment.unpinSuccess' : 'comment.pinSuccess'))
    refresh()
  }

  async function remove({ commentId }: RoleComment) {
    const answer = await askDialog({ content: t('comment.deleteConfirm'), dangerous: true })
    // Any other outcome of the dialog leaves the comment alone.
    if (answer !== 'confirmed') return
    const { ok, data } = await deleteComment({ roleId, commentId })
    if (!ok) return toast(reasonOr(t('comment.deleteFailed'), data))
    toast.success(t('comment.deleted'))
    refresh()
  }

  // `reactive` unwraps the refs, so users read `thread.rows` or `thread.answering` without
  // `.value`.
  return reactive({
    roleId,
    rows,
    total,
    hasLoaded,
    isRoleCreator,
    writing,
    answering: writing.answering,
    expanded,
    load,
    showMore,
    answer,
    toggleLike,
    add,
    report,
    togglePin,
    remove,
    show: (shown: RoleComment[]) => void (rows.value = shown),
    onRefresh: (begin: () => void) => void (refresh = begin),
    stopAnswering: () => void (writing.answering.value = undefined),
    onAnswer: (focus: () => void) => void (focusField = focus),
  })
}

export type Thread = ReturnType<typeof useThread>
