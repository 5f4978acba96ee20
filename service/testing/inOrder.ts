import type { Endpoint } from '../frame/endpoint'

/** It takes back or deletes what another one made, or ends the session that all are called with. */
export const isEnd = ({ method, path }: Endpoint) =>
  /delete|withdraw|revoke|logout|\/un[a-z]/i.test(method + path)

const last = ['/ai/character/deleteAccount', '/ai/character/logout']

const placeOf = (endpoint: Endpoint) =>
  last.includes(endpoint.path) ? 2 + last.indexOf(endpoint.path) : Number(isEnd(endpoint))

/** What ends a thing comes after what works with it, and what ends the account or its session last. */
export const inOrder = (endpoints: Endpoint[]) =>
  endpoints.toSorted((one, other) => placeOf(one) - placeOf(other))
