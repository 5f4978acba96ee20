import type { Account } from './account'
import type { Asker } from './endpoint'
import { callQueueOf } from './CallQueue'

/**
 * The body as it was sent, for endpoints that tell what is wrong with a text themselves. Undefined
 * when it is larger than `largest` bytes: the rest isn't read.
 */
export async function textBody(
  { request, account, store }: Asker<Account>,
  largest: number,
): Promise<string | undefined> {
  const pieces: Uint8Array[] = []
  let size = 0
  for await (const piece of request.body ?? []) {
    size += piece.length
    if (size > largest) return undefined
    pieces.push(piece)
  }
  await callQueueOf(store).wait(account.accountId, size)
  return Buffer.concat(pieces).toString('utf8')
}
