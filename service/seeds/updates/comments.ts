import { interactions } from '../../activity/notice'
import { comments, type Comment } from '../../roles/comment'
import type { Store } from '../../store/store'

/** Answers could once name another role than what they answer, whose author then couldn't remove them. */
export function settleStrayAnswers(store: Store) {
  for (const comment of store.each(comments)) {
    const { characterRoleId } = store.get(comments, comment.rootId ?? '') ?? comment
    if (characterRoleId !== comment.characterRoleId)
      store.put(comments, { ...comment, characterRoleId })
  }
}

/** Notices didn't name the answers that they tell of, and stayed when these were deleted. */
export function nameAnswers(store: Store) {
  const answers = new Map<string, Pick<Comment, 'commentId' | 'createTime'>[]>()
  const keyOf = (writer = '', content = '') => `${writer} ${content}`
  for (const { accountId, content, commentId, createTime } of store.each(comments)) {
    const alike = answers.get(keyOf(accountId, content)) ?? []
    answers.set(keyOf(accountId, content), alike)
    alike.push({ commentId, createTime })
  }
  for (const notice of store.each(interactions)) {
    if (notice.type !== 'comment' || notice.subType || notice.answerId) continue
    const answer = answers
      .get(keyOf(notice.senderUserId, notice.content))
      ?.findLast(({ createTime }) => Date.parse(createTime) <= notice.createTime)
    if (answer) store.put(interactions, { ...notice, answerId: answer.commentId })
    else store.delete(interactions, notice.messageId)
  }
}
