import { readSettings } from '../../build/settings'
import { endpoint } from '../frame/endpoint'
import { fail } from '../frame/failure'
import { listOf, optional, record, text } from '../frame/fields'
import { badFields } from '../frame/texts'
import { memory } from '../store/memory'

const secret = readSettings().APP_ANALYTICS_SECRET
const kept = 1000

/** What the app has reported since the service started, oldest first. */
export const reports = memory<object[]>(() => [])

const collect = endpoint(
  'POST',
  '/mp/collect',
  {
    open: true,
    fields: {
      api_secret: text,
      client_id: text,
      user_id: optional(text),
      events: optional(listOf(record)),
      user_properties: optional(record),
    },
  },
  ({ fields: { api_secret, ...report }, store }) => {
    if (api_secret !== secret) fail(400, badFields)
    reports(store).push(report)
    reports(store).splice(0, reports(store).length - kept)
    return new Response(null, { status: 204 })
  },
)

export const analyticsEndpoints = [collect]
