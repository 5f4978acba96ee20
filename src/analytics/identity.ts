import { storage } from '@/platform/storage'

const clientKey = 'ga4_client_id'
const sessionKey = 'ga4_session'
/** A session goes on when the app comes back within half an hour. */
const sessionGap = 1_800_000

export interface AnalyticsIdentity {
  clientId: string
  sessionId: string
}

const seconds = (now: number) => String(Math.floor(now / 1000))

/** Who is measured, and in which session; decided once per start of the app. */
export function startIdentity(now = Date.now()): AnalyticsIdentity {
  return { clientId: clientId(now), sessionId: sessionId(now) }
}

function clientId(now: number): string {
  const made = `${Math.floor(2147483647 * Math.random())}.${seconds(now)}`
  try {
    const stored = storage.get(clientKey)
    if (typeof stored === 'string' && stored) return stored
    storage.set(clientKey, made)
  } catch (error) {
    console.warn('Failed to init GA4 client ID:', error)
  }
  return made
}

function sessionId(now: number): string {
  try {
    const stored = storage.get(sessionKey) as { id: string; lastActivity: number } | undefined
    const goesOn = stored && now - stored.lastActivity < sessionGap
    const id = goesOn ? stored.id : seconds(now)
    storage.set(sessionKey, { id, lastActivity: now })
    return id
  } catch (error) {
    console.warn('Failed to init GA4 session:', error)
    return seconds(now)
  }
}

export function keepSessionAlive(id: string) {
  try {
    storage.set(sessionKey, { id, lastActivity: Date.now() })
  } catch {
    // The session id in memory goes on; only its length after a restart is lost.
  }
}
