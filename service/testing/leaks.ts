import type { Endpoint } from '../frame/endpoint'
import { endpoints } from '../service'
import { askOf, type Ask } from './ask'
import type { testClient } from './testClient'
import { wholeCall } from './usualCalls'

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
  const ask = askOf(hidden.client.store)
  const leaks: string[] = []
  // Reading comes first: a change may end what would be found.
  const isRead = ({ method }: Endpoint) => method === 'GET'
  for (const endpoint of [...endpoints.filter(isRead), ...endpoints.filter((one) => !isRead(one))])
    leaks.push(...(await leakOf(endpoint, ask, reader, hidden)))
  return leaks
}

async function leakOf(endpoint: Endpoint, ask: Ask, reader: object, { named, secret }: Hidden) {
  const ids = Object.keys(endpoint.rules.fields ?? {}).flatMap((field) =>
    named.filter(({ fields }) => fields.test(field)).map(({ id }) => [field, id]),
  )
  if (endpoint.method !== 'GET' && !ids.length) return []
  const askFor = (ids: string[][]) =>
    ask(endpoint, { ...wholeCall(endpoint), ...Object.fromEntries(ids) }, reader)
  const { status, text } = await askFor(ids)
  const unknown = ids.length ? await askFor(ids.map(([field]) => [field!, 'nothing'])) : { status }
  // A call that isn't understood proves nothing.
  const isUnderstood = !ids.length || status !== 400
  const isSilent = [401, 403, 404, 409, unknown.status].includes(status)
  return isUnderstood && isSilent && !secret.test(text)
    ? []
    : [`${endpoint.method} ${endpoint.path}: ${status} ${text}`]
}
