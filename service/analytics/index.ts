import { readSettings } from '../../build/settings'
import { endpoint } from '../frame/endpoint'
import { fail } from '../frame/failure'
import { line, listOf, optional, record, text } from '../frame/fields'
import { badFields } from '../frame/texts'
import { memory } from '../store/memory'
import type { Store } from '../store/store'

const secret = readSettings().APP_ANALYTICS_SECRET
/** Bytes: reports come from anybody, and may not fill the memory. */
const mostKept = 2 ** 21

/** As JSON, which takes far less room than what it tells of. */
const kept = memory(() => ({ reports: [] as Buffer[], size: 0 }))

/** What the app has reported since the service started, oldest first. */
export const reportsTo = (store: Store): object[] =>
  kept(store).reports.map((report) => JSON.parse(String(report)))

/** The oldest ones make room. */
function keep(store: Store, report: object) {
  const all = kept(store)
  const added = Buffer.from(JSON.stringify(report))
  all.reports.push(added)
  all.size += added.length
  while (all.size > mostKept) all.size -= all.reports.shift()!.length
}

export function forgetReports(store: Store) {
  Object.assign(kept(store), { reports: [], size: 0 })
}

const collect = endpoint(
  'POST',
  '/mp/collect',
  {
    open: true,
    fields: {
      api_secret: text,
      client_id: line,
      user_id: optional(line),
      events: optional(listOf(record)),
      user_properties: optional(record),
    },
  },
  ({ fields: { api_secret, ...report }, store }) => {
    if (api_secret !== secret) fail(400, badFields)
    keep(store, report)
    return new Response(null, { status: 204 })
  },
)

export const analyticsEndpoints = [collect]
