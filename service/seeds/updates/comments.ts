import { comments } from '../../roles/comment'
import type { Store } from '../../store/store'

/** Answers could once name another role than what they answer, whose author then couldn't remove them. */
export function settleStrayAnswers(store: Store) {
  for (const comment of store.each(comments)) {
    const { characterRoleId } = store.get(comments, comment.rootId ?? '') ?? comment
    if (characterRoleId !== comment.characterRoleId)
      store.put(comments, { ...comment, characterRoleId })
  }
}
