import { accounts, nameOf, type Account } from '../../frame/account'
import { endpoint, type Asker } from '../../frame/endpoint'
import { fail } from '../../frame/failure'
import { text, textUpTo } from '../../frame/fields'
import { badFields, longList } from '../../frame/texts'
import { ownMod } from '../authoring/ownMod'
import { notNow } from '../texts'
import { contributionOf, contributions, statusOf } from './contribution'

/** A proposal of the caller's, or one for a mod of theirs. */
function requireSide(call: Asker<Account>, contributionId: string) {
  const contribution = contributionOf(call, contributionId)
  if (contribution.accountId !== call.account.accountId) ownMod(call, contribution.modId)
  return contribution
}

const read = endpoint(
  'GET',
  '/ai/mod/contribution/comments',
  { account: 'required', fields: { contributionId: text }, code: 0 },
  ({ fields: { contributionId }, ...call }) => ({
    items: requireSide(call, contributionId).comments.map(({ accountId, text, time }) => ({
      name: nameOf(call.store.get(accounts, accountId)),
      text,
      createTime: time,
    })),
  }),
)

const mostComments = 200

/** Once a proposal is settled, the other side doesn't come by any more. */
const write = endpoint(
  'POST',
  '/ai/mod/contribution/comment',
  { account: 'required', fields: { contributionId: text, text: textUpTo(4000) }, code: 0 },
  ({ fields: { contributionId, text: words }, ...call }) => {
    const { store, account } = call
    const contribution = requireSide(call, contributionId)
    const { accountId } = account
    if (!words.trim()) fail(400, badFields)
    const last = contribution.comments.at(-1)
    // Whoever got no answer sends the same again.
    if (last?.accountId === accountId && last.text === words.trim()) return
    if (statusOf(contribution, store) !== 'pending')
      fail(409, notNow, { errorCode: 'mod_status_conflict' })
    if (contribution.comments.length >= mostComments) fail(400, longList(mostComments))
    const written = { accountId, text: words.trim(), time: new Date().toISOString() }
    store.put(contributions, { ...contribution, comments: [...contribution.comments, written] })
  },
)

/** What both sides of a proposal say about it. */
export const comments = [read, write]
