import type { MarketQuote } from '../../client/purchaseRecords'
import { field } from '../labels'
import type { PurchaseClient } from './surroundings'
import type { PurchaseSheetState } from './view'

/** The sheet with the price of its plan; of the first one on sale where none was chosen. */
export async function withPrice(
  client: PurchaseClient,
  asked: PurchaseSheetState,
): Promise<PurchaseSheetState> {
  const { plan, ...sheet } = asked.plan ? asked : await withOffers(client, asked)
  if (!plan) throw new Error('No plan is on sale')
  const quote = await client.quote(sheet.subject.modId, plan)
  if (!isComplete(quote)) throw new Error('The price is incomplete')
  return { ...sheet, plan, quote }
}

async function withOffers(client: PurchaseClient, asked: PurchaseSheetState) {
  const mod = await client.detail(asked.subject.modId)
  const { modId, authorName, offers } = mod
  const subject = { modId, name: field(mod, 'name'), authorName }
  return { ...asked, subject, offers, plan: offers[0]?.plan }
}

/** A purchase without one of these would never leave. */
const isComplete = (quote: Partial<MarketQuote>): quote is MarketQuote =>
  !!quote.modId &&
  !!quote.plan &&
  !!quote.offerRevisionId &&
  !!quote.releaseVersion &&
  Number.isFinite(quote.finalPointPrice)
