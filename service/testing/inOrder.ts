import type { Endpoint } from '../frame/endpoint'

/** It takes back or deletes what another one made. */
export const isEnd = ({ method, path }: Endpoint) =>
  /delete|withdraw|revoke|\/un[a-z]/i.test(method + path)

const placeOf = (endpoint: Endpoint) =>
  endpoint.path.endsWith('/deleteAccount') ? 2 : Number(isEnd(endpoint))

/** What ends a thing comes after what works with it, and the end of the account last. */
export const inOrder = (endpoints: Endpoint[]) =>
  endpoints.toSorted((one, other) => placeOf(one) - placeOf(other))
