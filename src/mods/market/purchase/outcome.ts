import { ModRequestError } from '../../client/modRequest'
import type { MarketOrder } from '../../client/purchaseRecords'
import { modErrorReason } from '../../commerce/errorText'
import type { Attempt } from './attempt'
import type { Surroundings } from './surroundings'

export type Outcome =
  | { kind: 'completed'; order: MarketOrder }
  /** Nothing was taken, and nothing will be under this key. */
  | { kind: 'refused'; error: unknown }
  /** Nobody can say yet whether points were taken. */
  | { kind: 'unknown' }

type Place = Pick<Surroundings, 'client' | 'accountId'>

const refusals = [400, 403, 404, 409, 422, 429]
const undecided = ['purchase_in_progress', 'service_unavailable']

/** Gateways refuse too, without knowing anything. Only the service gives a reason. */
function isRefusal(error: unknown): boolean {
  const reason = modErrorReason(error)
  return (
    error instanceof ModRequestError &&
    refusals.includes(error.statusCode) &&
    reason !== '' &&
    !undecided.includes(reason)
  )
}

/** Asks for the purchase, once more under the same key if need be: it is done once. */
export async function send(place: Place, { accountId, quote, key }: Attempt): Promise<Outcome> {
  // Somebody else has signed in meanwhile, and would pay.
  if (place.accountId() !== accountId) return { kind: 'unknown' }
  try {
    return { kind: 'completed', order: await place.client.purchase(quote, key) }
  } catch (error) {
    return isRefusal(error) ? { kind: 'refused', error } : { kind: 'unknown' }
  }
}

/** Finds out what became of an attempt. What the service has never heard of is sent again. */
export async function settle(place: Place, attempt: Attempt): Promise<Outcome> {
  if (place.accountId() !== attempt.accountId) return { kind: 'unknown' }
  try {
    return { kind: 'completed', order: await place.client.status(attempt.key) }
  } catch (error) {
    const isAbsent = error instanceof ModRequestError && error.statusCode === 404
    return isAbsent ? send(place, attempt) : { kind: 'unknown' }
  }
}
