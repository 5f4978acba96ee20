/*
 * Two endpoints let an account look up the operations of its turns, one by operation id, the other
 * by conversation. Both turn plain accounts away first, then check who owns the conversation, and
 * show only turns that are followed. The list runs from the oldest to the newest, although the
 * turns are handed over the other way round.
 */
import type { Account } from '../../frame/account'
import { plainAccounts } from '../../frame/caller'
import { endpoint } from '../../frame/endpoint'
import { fail } from '../../frame/failure'
import { optional, rowCount, text } from '../../frame/fields'
import { unknownPath } from '../../frame/texts'
import type { Store } from '../../store/store'
import { callerOf } from '../caller'
import { chatOf } from './chatOf'
import { noMessage } from '../texts'
import { followedTurns, turns, turnsCalled, type Turn } from './turn'

const byId = endpoint(
  'GET',
  '/ai/character/conversation/operations/:operationId',
  { account: 'required', fields: { operationId: text } },
  ({ fields: { operationId }, ...call }) => {
    refusePlain(call)
    const turn = call.store.get(turns, operationId)
    // A turn that doesn't exist, isn't followed or belongs to somebody else gets the same 404, so
    // the answer doesn't tell which it was.
    const isOwn =
      turn?.followed && chatOf(call.store).owns(callerOf(call), turn.operation.conversationId)
    return isOwn ? turn.operation : fail(404, noMessage, { errorCode: 'operation_not_found' })
  },
)

const byClientId = endpoint(
  'GET',
  '/ai/character/conversation/operations',
  {
    account: 'required',
    fields: {
      conversationId: text,
      clientOperationId: optional(text),
      limit: optional(rowCount),
    },
  },
  ({ fields: { conversationId, clientOperationId, limit = 20 }, ...call }) => {
    refusePlain(call)
    // Here a conversation of somebody else gives an empty list, not an error.
    if (!chatOf(call.store).owns(callerOf(call), conversationId)) return operationList([])
    const { store } = call
    if (!clientOperationId) return operationList(followedTurns(store, conversationId, limit))
    const name = 'operation.clientOperationId'
    const found = turnsCalled(store, conversationId, name, clientOperationId)
    // Filtering comes before the cut, so turns that aren't followed use up none of the limit: with
    // a limit of 2, an unfollowed first turn still leaves room for the two after it.
    return operationList(found.filter(({ followed }) => followed).slice(0, limit))
  },
)

export const operationEndpoints = [byId, byClientId]

/** The operations of these turns, the oldest first. */
export const operationList = (newestFirst: Turn[]) => ({
  schemaVersion: 'outcome_v1',
  operationStatusAvailable: true,
  operations: newestFirst.map(({ operation }) => operation).reverse(),
})

/** For plain accounts the service is one that keeps no records. */
function refusePlain({ account, store }: { account: Account; store: Store }) {
  if (plainAccounts(store).has(account.accountId)) fail(404, unknownPath)
}
