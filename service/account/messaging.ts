import type {} from '@/account'
import { endpoint } from '../frame/endpoint'

/**
 * Who the user is on the messaging server. A real one gives out the token, to this service alone:
 * the server's secret never leaves it. There is none here, and the stand-in takes any token.
 */
export const messagingToken = endpoint(
  'GET',
  '/ai/character/getIMToken',
  { account: 'required' },
  ({ account: { accountId } }) => ({ userID: accountId, imToken: `local ${accountId}` }),
)
