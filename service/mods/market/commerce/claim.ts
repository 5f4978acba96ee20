/*
 * Gives the asking account a permanent right to a listed mod that isn't for sale, and moves no
 * points. The checks and the grant run in the callback of onceFor, so each refusal leaves before
 * anything is granted, and grant itself still refuses an account whose right is suspended.
 */
import { endpoint } from '../../../frame/endpoint'
import { text } from '../../../frame/fields'
import { onceFor } from '../../attempt'
import { anyMod } from '../../access'
import { isListed } from '../../mod'
import { isForSale } from '../offers'
import { grant } from './grant'
import { refuse } from './refuse'

/** Takes a mod that costs nothing. */
export const claimFree = endpoint(
  'POST',
  '/ai/mod/market/claim-free',
  { account: 'required', fields: { modId: text }, code: 0 },
  ({ fields: { modId }, account: { accountId }, store, request }) =>
    onceFor(store, accountId, request.headers, () => {
      const mod = anyMod(store, modId) ?? refuse(404, 'mod_not_found')
      if (!isListed(mod)) refuse(409, 'mod_not_listed')
      if (isForSale(mod)) refuse(409, 'free_claim_unavailable')
      return { entitlement: grant(store, accountId, modId, 'free_permanent'), noRefund: false }
    }),
)
