import { createModAttemptKey } from '../../client/attemptKeys'
import type { MarketQuote } from '../../client/purchaseRecords'
import { asText, isRecord, recordOf } from '../../client/values'
import type { Surroundings } from './surroundings'
import type { Subject } from './view'

/**
 * A purchase that the user has confirmed. It is stored from before its request leaves until the
 * service has said what became of it, so that no restart buys twice or forgets.
 */
export interface Attempt {
  accountId: string
  /** By which the service knows the request when it comes again. */
  key: string
  quote: MarketQuote
  subject: Subject
}

type Place = Pick<Surroundings, 'storage' | 'accountId'>

const storageKey = (accountId: string) => `mod-market-purchase-intent:v1:${accountId}`

/** Tells one price from another. */
export const quoteSignature = (quote: Partial<MarketQuote>): string =>
  [quote.modId, quote.plan, quote.offerRevisionId, quote.releaseVersion, quote.finalPointPrice]
    .map((value) => String(value ?? ''))
    .join('|')

/** Nothing when the device can't keep it; then nothing may be bought. */
export function beginAttempt(
  { storage, accountId }: Place,
  quote: MarketQuote,
  subject: Subject,
): Attempt | undefined {
  const attempt = {
    accountId: accountId(),
    key: createModAttemptKey('mod_purchase'),
    quote,
    subject,
  }
  const { key } = attempt
  try {
    const stored = { key, signature: quoteSignature(quote), quote, subject }
    storage.set(storageKey(attempt.accountId), stored)
    return attempt
  } catch (error) {
    console.warn('A purchase could not be stored:', error)
    return undefined
  }
}

/** The attempt of this account that nobody knows the outcome of. */
export function heldAttempt({ storage, accountId }: Place): Attempt | undefined {
  const owner = accountId()
  const { key, signature, quote, subject } = recordOf(owner && storage.get(storageKey(owner)))
  if (!asText(key).trim() || !isRecord(quote) || quoteSignature(quote) !== signature)
    return undefined
  const { modId, name, authorName } = recordOf(subject)
  const isSame = modId === quote.modId
  return {
    accountId: owner,
    key: asText(key).trim(),
    quote: quote as unknown as MarketQuote,
    subject: {
      modId: asText(quote.modId),
      name: isSame ? asText(name).trim() : '',
      authorName: isSame ? asText(authorName).trim() : '',
    },
  }
}

/** The service has decided. A newer attempt stays. */
export function endAttempt({ storage }: Place, { accountId, key }: Attempt) {
  const place = storageKey(accountId)
  if (recordOf(storage.get(place)).key === key) storage.remove(place)
}
