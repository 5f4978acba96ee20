import type { Asker } from '../frame/endpoint'
import { memory } from '../store/memory'
import { ModelQueue } from './ModelQueue'

const queues = memory(() => new ModelQueue())

/**
 * Asks a model for somebody who waits for the answer: of each account, or network of guests, one
 * question at a time, and none for whoever has gone.
 */
export function inTurn<Answer>(
  call: Pick<Asker, 'store' | 'account' | 'network' | 'request'>,
  ask: (signal: AbortSignal) => Promise<Answer>,
): Promise<Answer> {
  const { account, network, request } = call
  const asker = account?.accountId ?? network
  return queues(call.store).ask(asker, () => ask(request.signal), request.signal)
}
