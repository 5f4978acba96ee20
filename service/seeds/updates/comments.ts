import { interactions } from '../../activity/notice'
import { comments, inTalk, type Comment } from '../../roles/comment'
import type { Store } from '../../store/store'

/**
 * Answers could once name another role than what they answer, whose author then couldn't remove them.
 * They could stand below other answers, too, thousands deep.
 */
export function settleAnswers(store: Store) {
  for (const comment of store.each(comments)) {
    const settled = inTalk(store, comment)
    const { characterRoleId } = store.get(comments, settled.rootId ?? '') ?? comment
    if (settled !== comment || characterRoleId !== comment.characterRoleId)
      store.put(comments, { ...settled, characterRoleId })
  }
}

/** Notices didn't name the answers that they tell of, and stayed when these were deleted. */
export function nameAnswers(store: Store) {
  // Each tells of what its sender had written last.
  const last = new Map<string, Comment>()
  const written = store.each(comments)
  let next = written.next()
  for (const notice of store.each(interactions)) {
    const { type, subType, answerId = '', senderUserId = '', content, createTime } = notice
    if (type !== 'comment' || subType || store.has(comments, answerId)) continue
    for (; !next.done && comments.time!(next.value) <= createTime; next = written.next())
      last.set(next.value.accountId, next.value)
    const answer = last.get(senderUserId)
    if (answer && answer.content === content)
      store.put(interactions, { ...notice, answerId: answer.commentId })
    else store.delete(interactions, notice.messageId)
  }
}
