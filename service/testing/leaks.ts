import type { Endpoint } from '../frame/endpoint'
import type { Field } from '../frame/fields'
import { endpoints } from '../service'
import type { testClient } from './testClient'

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

function call(
  client: Hidden['client'],
  { method, path, rules }: Endpoint,
  ids: object,
  reader: object,
) {
  const fields = Object.entries(rules.fields ?? {})
  const usual = fields.map(([name, field]) => [name, usualValue(name, field)])
  const sent: Record<string, unknown> = { ...Object.fromEntries(usual), ...ids }
  const address = path.replace(/:(\w+)/g, (_, name) => encodeURIComponent(String(sent[name])))
  if (method !== 'GET')
    return client.call(method, address, sent, { 'idempotency-key': path, ...reader })
  const query = new URLSearchParams()
  for (const [name, value] of Object.entries(sent))
    if (value !== undefined) query.set(name, String(value))
  return client.get(`${address}?${query}`, reader)
}

const fitting: Record<string, unknown> = {
  pageNum: 0,
  pageSize: 50,
  limit: 50,
  operation: 'update',
  writeContractVersion: 'mod.author.save.v1',
}
const anything = [undefined, 1, true, [], {}]
/** What a field may choose from. An endpoint that answers 400 misses one here. */
const choices = [
  ...['character', 'click', 'comment', 'en', 'last30d', 'like', 'man', 'mixed', 'mod', 'none'],
  ...['open', 'free', 'pin', 'private', 'public', 'role', 'RUNNING', 'safety', 'day'],
]

/** The first value that fits. */
function usualValue(name: string, field: Field<unknown>): unknown {
  const fits = (value: unknown) => {
    try {
      field(value)
      return true
    } catch {
      return false
    }
  }
  return [fitting[name], ...anything, ...choices].find(fits)
}
