import { comments } from '../roles/comment'
import { follows } from '../roles/follow'
import { endpoint } from '../frame/endpoint'
import { interactions } from '../activity/notice'

/** Nothing of the account stays, nor what it left with others: comments, follows, notices. */
export const deleteAccount = endpoint(
  'POST',
  '/ai/character/deleteAccount',
  { account: 'required' },
  ({ account: { accountId }, store }) =>
    store.transaction(() => {
      for (const comment of store.list(comments))
        if (comment.accountId === accountId) store.forget(comment.commentId)
      for (const interaction of store.list(interactions))
        if (interaction.senderUserId === accountId) store.forget(interaction.messageId)
      for (const follow of store.list(follows))
        if (follow.id === accountId) store.delete(follows, follows.id(follow))
      store.forget(accountId)
    }),
)
