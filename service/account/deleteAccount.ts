import { accounts } from '../frame/account'
import { endpoint } from '../frame/endpoint'

/** Nothing of the account stays, nor what it left with others: comments, follows, notices. */
export const deleteAccount = endpoint(
  'POST',
  '/ai/character/deleteAccount',
  { account: 'required' },
  ({ account, store }) => store.forget(accounts, account.accountId),
)
