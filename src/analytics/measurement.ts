/*
 * Posts events and user properties as JSON to the measurement endpoint, under one client and
 * session identity that is settled at the first send. The senders don't look for a secret
 * themselves, so callers ask isMeasurementConfigured first. A failed request ends in a warning,
 * and the promise still resolves.
 */
import { request } from '@/platform/request'
import { settings } from '@/platform/settings'
import { keepSessionAlive, startIdentity, type AnalyticsIdentity } from './identity'

const placeholder = 'YOUR_API_SECRET_HERE'

let identity: AnalyticsIdentity | undefined

export function isMeasurementConfigured(): boolean {
  return settings.analyticsSecret !== '' && settings.analyticsSecret !== placeholder
}

/** Starts or continues the session, so that later events count to it. */
function startMeasurement(): AnalyticsIdentity {
  // Storage is asked once; after that the session id stays the same while the app runs, however
  // long it is idle.
  return (identity ??= startIdentity())
}

export function sendMeasuredEvent(name: string, params: object, userId: string | undefined) {
  const { sessionId } = startMeasurement()
  keepSessionAlive(sessionId)
  // The caller's parameters are spread first, so a session_id among them gives way to the real
  // one.
  const measured = { ...params, engagement_time_msec: 100, session_id: sessionId, platform: 'app' }
  return send({ events: [{ name, params: measured }] }, userId)
}

export function sendMeasuredProperties(properties: object, userId: string | undefined) {
  // Each value gets a wrapper of its own: { plan: 'x' } becomes { plan: { value: 'x' } }.
  const values = Object.entries(properties).map(([name, value]) => [name, { value }])
  return send({ user_properties: Object.fromEntries(values) }, userId)
}

async function send(content: object, userId: string | undefined) {
  const { analyticsEndpoint, analyticsId, analyticsSecret } = settings
  try {
    const answer = await request({
      url: `${analyticsEndpoint}?measurement_id=${analyticsId}&api_secret=${analyticsSecret}`,
      method: 'POST',
      header: { 'Content-Type': 'application/json' },
      data: {
        client_id: startMeasurement().clientId,
        ...(userId && { user_id: userId }),
        ...content,
      },
    })
    if (answer.statusCode !== 204 && answer.statusCode !== 200)
      console.warn(`GA4 Measurement Protocol error: ${answer.statusCode}`, answer.data)
  } catch (error) {
    console.warn('GA4 Measurement Protocol request failed:', error)
  }
}
