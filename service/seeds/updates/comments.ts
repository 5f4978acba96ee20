import { comments } from '../../roles/comment'
import type { Store } from '../../store/store'

/** What is pinned or rejected once stood among the comments of its time. */
export function reorderComments(store: Store) {
  for (const comment of store.list(comments))
    if (comment.isPinned || comment.isRejected) store.put(comments, comment)
}

/** Answers could once name another role than what they answer, whose author then couldn't remove them. */
export function settleStrayAnswers(store: Store) {
  for (const comment of store.list(comments)) {
    const { characterRoleId } = store.get(comments, comment.rootId ?? '') ?? comment
    if (characterRoleId !== comment.characterRoleId)
      store.put(comments, { ...comment, characterRoleId })
  }
}
