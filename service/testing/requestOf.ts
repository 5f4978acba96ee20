/*
 * Turns an endpoint and loose values into an address and fetch options. GET puts the values in the
 * query, an endpoint with a file field gets a form, and others get JSON.
 */
import type { Endpoint } from '../frame/endpoint'
import { file } from '../frame/fields'

export type Sent = Record<string, unknown>

/** JSON that is sent as it stands. */
export class Json {
  constructor(readonly text: string) {}
}

const jsonOf = (value: unknown) => (value instanceof Json ? value.text : JSON.stringify(value))
/**
 * Cutting comes before the removal of lone surrogates, because a cut can split a pair, and
 * encodeURIComponent throws on the half that is left.
 */
const textOf = (value: unknown, longest?: number) =>
  (typeof value === 'string' ? value : (jsonOf(value) ?? ''))
    .slice(0, longest)
    .replace(/\p{Surrogate}/gu, '')
export const bodyOf = (sent: Sent) =>
  `{${Object.entries(sent).map(([name, value]) => `"${name}":${jsonOf(value) ?? 'null'}`)}}`

/** A call as it goes over the network: address, body and form as the endpoint takes them. */
export function requestOf({ method, path, rules }: Endpoint, sent: Sent): [string, RequestInit] {
  // An empty value becomes "-", so that its segment of the path does not vanish.
  const address = path.replace(/:(\w+)/g, (_, name) =>
    encodeURIComponent(textOf(sent[name], 2000) || '-'),
  )
  if (method === 'GET') {
    const query = Object.entries(sent).map(([name, value]) => [name, textOf(value, 9000)])
    return [`${address}?${new URLSearchParams(query)}`, {}]
  }
  const isUpload = Object.values(rules.fields ?? {}).includes(file)
  if (!isUpload) return [address, { method, body: bodyOf(sent) }]
  const body = new FormData()
  for (const [name, value] of Object.entries(sent))
    body.append(name, value instanceof File ? value : textOf(value))
  return [address, { method, body }]
}
