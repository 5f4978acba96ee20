import { pageOf, paging } from '../../frame/paging'
import { endpoint } from '../../frame/endpoint'
import { fail } from '../../frame/failure'
import { moment, number, oneOf, optional } from '../../frame/fields'
import { badFields } from '../../frame/texts'
import type { Store } from '../../store/store'
import { spanOf, statisticsOf, within, type Span } from './statistics'
import { ledgerOf } from './wallet'

const longest = 366 * 24 * 3600_000

const period = {
  period: oneOf(['last24Hours', 'last3Days', 'last7Days', 'custom']),
  timezoneOffset: number,
  startTime: optional(moment),
  endTime: optional(moment),
}

function entriesIn(store: Store, accountId: string, span: Span) {
  if (Math.abs(span.timezoneOffset) > 24 * 60 || span.until - span.from > longest)
    fail(400, badFields)
  return ledgerOf(store, accountId).filter(within(span))
}

const statistics = endpoint(
  'GET',
  '/ai/character/scoreStatistics',
  { account: 'required', fields: period },
  ({ fields, account, store }) => {
    const span = spanOf(fields, Date.now())
    return statisticsOf(entriesIn(store, account.accountId, span), span)
  },
)

const records = endpoint(
  'GET',
  '/ai/character/scoreRecordList',
  { account: 'required', fields: { ...paging, ...period } },
  ({ fields, account, store }) => {
    const found = entriesIn(store, account.accountId, spanOf(fields, Date.now()))
    const { page, ...rest } = pageOf(found, fields)
    return {
      records: page.map(({ points, time }) => ({
        lastUpdateTime: new Date(time).toISOString(),
        record: points > 0 ? `+${points}` : String(points),
        recordType: points > 0 ? ('add' as const) : ('reduce' as const),
      })),
      ...rest,
    }
  },
)

export const pointsEndpoints = [statistics, records]
