import type { Endpoint } from '../frame/endpoint'
import { endpoints } from '../service'
import type { testClient } from './testClient'
import { isTaken, usualCall } from './usualCalls'

/** Fields by which endpoints learn of what they are to tell, and what they are asked for. */
interface Named {
  fields: RegExp
  id: string
}

interface Hidden {
  client: ReturnType<typeof testClient>
  named: Named[]
  /** Words that no answer may have. */
  secret: RegExp
}

/**
 * What the service lets somebody know who may not know of a thing. Whatever is read is searched, and
 * each endpoint that takes the thing's id has to refuse, or to answer as if there were none.
 */
export async function leaksTo(reader: object, hidden: Hidden): Promise<string[]> {
  const leaks: string[] = []
  // Reading comes first: a change may end what would be found.
  const isRead = ({ method }: Endpoint) => method === 'GET'
  for (const endpoint of [...endpoints.filter(isRead), ...endpoints.filter((one) => !isRead(one))])
    leaks.push(...(await leakOf(endpoint, reader, hidden)))
  return leaks
}

async function leakOf(endpoint: Endpoint, reader: object, { client, named, secret }: Hidden) {
  const ids = Object.keys(endpoint.rules.fields ?? {}).flatMap((field) =>
    named.filter(({ fields }) => fields.test(field)).map(({ id }) => [field, id]),
  )
  if (endpoint.method !== 'GET' && !ids.length) return []
  const ask = (ids: string[][]) => call(client, endpoint, Object.fromEntries(ids), reader)
  const { status, data } = await ask(ids)
  const said = JSON.stringify(data) ?? ''
  const unknown = ids.length ? await ask(ids.map(([field]) => [field!, 'nothing'])) : { status }
  // A call that isn't understood proves nothing.
  const isUnderstood = !ids.length || status !== 400
  const isSilent = [401, 403, 404, 409, unknown.status].includes(status)
  return isUnderstood && isSilent && !secret.test(said)
    ? []
    : [`${endpoint.method} ${endpoint.path}: ${status} ${said}`]
}

function call(client: Hidden['client'], endpoint: Endpoint, ids: object, reader: object) {
  const { method, path, rules } = endpoint
  const whole = Object.entries(wholeLists).filter(([name, value]) => {
    const field = rules.fields?.[name]
    return field && isTaken(field, value)
  })
  const sent = { ...usualCall(endpoint), ...Object.fromEntries(whole), ...ids }
  const address = path.replace(/:(\w+)/g, (_, name) => encodeURIComponent(String(sent[name])))
  if (method !== 'GET')
    return client.call(method, address, sent, { 'idempotency-key': path, ...reader })
  const query = Object.entries(sent).map(([name, value]) => [name, String(value)])
  return client.get(`${address}?${new URLSearchParams(query)}`, reader)
}

/** Wherever something may stand. */
const wholeLists = { pageNum: 0, pageSize: 50, limit: 50, type: 'comment' }
