import { randomUUID } from 'node:crypto'
import { endpoint } from '../../frame/endpoint'
import { oneOf, optional, text, textUpTo } from '../../frame/fields'
import { defineKind } from '../../store/kind'
import { requireMod } from '../access'

interface MarketReport {
  reportId: string
  accountId: string
  targetType: 'mod' | 'author' | 'review'
  modId: string
  reviewId?: string
  reason: string
  details?: string
  createTime: string
}

const marketReports = defineKind<MarketReport>({
  name: 'marketReport',
  id: ({ reportId }) => reportId,
  owner: { kind: 'mod', id: ({ modId }) => modId },
  deletedWith: { kind: 'account', id: ({ accountId }) => accountId },
  time: ({ createTime }) => Date.parse(createTime),
})

const reasons = [
  'safety',
  'privacy',
  'policy',
  'rights',
  'marketplace_integrity',
  'legal',
  'other',
] as const

/** What somebody thinks is wrong with a mod, its author or a review. */
export const report = endpoint(
  'POST',
  '/ai/mod/market/report',
  {
    account: 'evenBanned',
    fields: {
      targetType: oneOf(['mod', 'author', 'review']),
      modId: text,
      reviewId: optional(text),
      reason: oneOf(reasons),
      details: optional(textUpTo(1000)),
    },
    code: 0,
  },
  ({ fields, ...asker }) => {
    requireMod(asker, fields.modId)
    const { accountId } = asker.account
    const createTime = new Date().toISOString()
    asker.store.put(marketReports, { ...fields, reportId: randomUUID(), accountId, createTime })
  },
)
