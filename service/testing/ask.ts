/*
 * Serves each endpoint in a small Hono app of its own at its first call and keeps it there for
 * later ones.
 */
import { Hono } from 'hono'
import { serveEndpoint, type Endpoint } from '../frame/endpoint'
import type { Store } from '../store/store'
import { requestOf, type Sent } from './requestOf'
import { appHeaders } from './testClient'

export type Ask = ReturnType<typeof askOf>

/** Calls endpoints one by one, without the way past all others, which takes longer than most answers. */
export function askOf(store: Store) {
  const apps = new Map<Endpoint, Hono>()
  let calls = 0
  let headers = appHeaders()
  return async (endpoint: Endpoint, sent: Sent, caller: object) => {
    let app = apps.get(endpoint)
    if (!app) {
      apps.set(endpoint, (app = new Hono()))
      serveEndpoint(app, store, endpoint)
      // Taken anew with each newly served endpoint; calls in between share the last ones.
      headers = appHeaders()
    }
    const [address, request] = requestOf(endpoint, sent)
    // Keys run 0, 1, 2, so no call repeats another unless its `caller`, spread last, brings a key.
    const own = { ...headers, 'idempotency-key': `${calls++}`, ...caller }
    const answer = await app.request(address, { ...request, headers: own })
    return { status: answer.status, text: await answer.text() }
  }
}
