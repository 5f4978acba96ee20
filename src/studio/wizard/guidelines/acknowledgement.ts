import { requestUrl } from '@/api/endpoints'
import { http } from '@/api/http'
import { storage, type KeyValueStorage } from '@/platform/storage'

/** What the service knows of an acknowledgement, in a wrapping or without. */
interface Known {
  acknowledged?: boolean
  /** ISO 8601 or milliseconds. */
  ackAt?: string | number
}

declare module '@/api/answers' {
  interface Answers {
    'GET /ai/account/policy-ack': { data?: Known }
    'POST /ai/account/policy-ack': { data?: Known }
  }
}

const policyKey = 'card_review_guidelines'
/** Another version has to be acknowledged anew. */
const policyVersion = '2026-07-02'
const policy = { policyKey, policyVersion }

export interface Acknowledgement {
  acknowledged: true
  ackAt: number
  source: 'server' | 'local'
  needsServerSync: boolean
}

export const policyAckStorageKey = (accountId: string) =>
  ['vx:policy-ack', policyKey, policyVersion, accountId ? `u_${hashOf(accountId)}` : 'guest'].join(
    ':',
  )

function hashOf(text: string): string {
  let hash = 5381
  for (let at = 0; at < text.length; at++) hash = (hash * 33 + text.charCodeAt(at)) % 2 ** 32
  return hash.toString(36)
}

function readCache(accountId: string, store: KeyValueStorage): Acknowledgement | undefined {
  const kept = store.get(policyAckStorageKey(accountId)) as Acknowledgement | undefined
  return kept?.acknowledged === true ? kept : undefined
}

function keep(
  accountId: string,
  store: KeyValueStorage,
  ack: Omit<Acknowledgement, 'acknowledged'>,
) {
  try {
    store.set(policyAckStorageKey(accountId), { acknowledged: true, ...ack })
  } catch (error) {
    console.warn('The acknowledgement could not be kept:', error)
  }
}

/** Keeps what the service confirms. Whatever else it answers is no acknowledgement. */
function keepConfirmed(accountId: string, store: KeyValueStorage, body: { data?: Known } & Known) {
  const known = body?.data ?? body
  if (known?.acknowledged !== true) return false
  const told = known.ackAt ?? NaN
  const ackAt = (typeof told === 'number' ? told : Date.parse(told)) || Date.now()
  keep(accountId, store, { ackAt, source: 'server', needsServerSync: false })
  return true
}

/**
 * Whether the guidelines still have to be read. What was acknowledged without the service, or before
 * signing in, is handed in for the account.
 */
export async function mustAcknowledge(accountId: string, store = storage): Promise<boolean> {
  const own = readCache(accountId, store)
  if (own?.source === 'server' && !own.needsServerSync) return false
  if (own || readCache('', store)) {
    if (accountId) await acknowledge(accountId, store)
    return false
  }
  if (!accountId) return true
  try {
    const { data } = await http.get(requestUrl.policyAck, { data: policy, background: true })
    return !keepConfirmed(accountId, store, data)
  } catch {
    return true
  }
}

/** Without an answer it stays on the device, for the next time that the guidelines are asked for. */
export async function acknowledge(accountId: string, store = storage) {
  if (accountId) {
    const sent = http.post(requestUrl.policyAck, { data: policy, background: true })
    const answer = await sent.catch(() => undefined)
    if (answer && keepConfirmed(accountId, store, answer.data)) return
  }
  keep(accountId, store, { ackAt: Date.now(), source: 'local', needsServerSync: true })
}
