import { once } from 'node:events'
import type { IncomingMessage, ServerResponse } from 'node:http'
import type { HttpBindings } from '@hono/node-server'
import type { Context, Hono } from 'hono'
import type { Answers } from '@/api/answers'
import type { LocaleCode } from '@/i18n'
import type { Account } from './account'
import { findCaller, requireAdmin, requireCaller, requireUnbanned } from './caller'
import { NotStored, type Store } from '../store/store'
import { limitCall } from './callSize'
import { Failure, fail } from './failure'
import { isRecord, readFields, sizesIn, type Field, type Values } from './fields'
import { languageOf } from './language'
import { networkOf } from './network'
import { originOf } from './origin'
import { hasRequestToken } from './requestToken'
import { badFields, badRequestToken, fault, notStored } from './texts'
import { callQueueOf } from './CallQueue'

/** What the handler of an endpoint gets. */
export interface Call<Fields = object, Caller = Account | undefined> {
  /** From path, query and body, checked. */
  fields: Fields
  account: Caller
  language: LocaleCode
  /** Start of every address that an answer names: pictures, links. */
  origin: string
  /** Where the caller is, as limits tell callers apart. */
  network: string
  store: Store
  request: Request
}

/** Who asks, for handlers that have taken the fields apart. */
export type Asker<Caller = Account | undefined> = Omit<Call<object, Caller>, 'fields'>

interface Rules<F, N, Code = 0 | 200> {
  /**
   * "required" answers guests with 401, "admin" also everybody else with 403. Without it guests
   * are served too, with `account` undefined.
   *
   * A banned account may read, but "required" refuses it whatever changes something: others could
   * see that, or the account would pay for it. "evenBanned" lets it change what is only its own,
   * take back what it gave to others, and have what it paid for in a store.
   */
  account?: N
  fields?: F
  /**
   * The stored values that the call replaces, by the names of its fields. Where today's limits are
   * lower, a text may still be as long as the one it replaces. `textOf` reads a field that was
   * sent, such as an id.
   */
  before?: (textOf: (name: string) => string, asker: Asker<Caller<N>>) => object | undefined
  /** Some endpoints wrap what they answer: `{code: 0, data}` or `{code: 200, message, data}`. */
  code?: Code
  /** Served to everybody, also without the request token of a build of this app. */
  open?: true
}

type Method = 'GET' | 'POST' | 'PUT' | 'DELETE'
type Need = 'required' | 'evenBanned' | 'admin'
type Caller<N> = N extends Need ? Account : Account | undefined

function finderFor({ method, rules: { account } }: Endpoint) {
  if (account === 'admin') return requireAdmin
  if (account === 'required' && method !== 'GET') return requireUnbanned
  return account ? requireCaller : findCaller
}

export interface Endpoint {
  method: Method
  path: string
  rules: Rules<Record<string, Field<unknown>>, Need>
  answer: (call: Call<never, never>) => unknown
}

/** Handlers return what they answer without the wrapping of `code`. */
type Unwrapped<Whole, Code> = Code extends 0 | 200
  ? Whole extends { data?: infer Data }
    ? Data
    : never
  : Whole

/** A handler may return nothing where every field is optional: it becomes an empty record. */
type OrNothing<Body> = Partial<Body> extends Body ? Body | void : Body

/** An address that `Answers` doesn't know says only "done", or writes its own response. */
type Returned<M extends string, Path extends string, Code> =
  | Response
  | (`${M} ${Path}` extends infer Name extends keyof Answers
      ? OrNothing<Unwrapped<Answers[Name], Code>>
      : Path extends `/dev/${string}`
        ? unknown
        : void)

/** What the handler returns becomes the JSON body of a 200, unless it is a Response. */
export function endpoint<
  M extends Method,
  const Path extends string,
  // eslint-disable-next-line @typescript-eslint/no-empty-object-type
  F extends Record<string, Field<unknown>> = {},
  N extends Need | undefined = undefined,
  Code extends 0 | 200 | undefined = undefined,
>(
  method: M,
  path: Path,
  rules: Rules<F, N, Code>,
  answer: (
    call: Call<Values<F>, Caller<N>>,
  ) => Returned<M, Path, Code> | Promise<Returned<M, Path, Code>>,
): Endpoint {
  return { method, path, rules, answer } as Endpoint
}

export function serveEndpoint(app: Hono, store: Store, endpoint: Endpoint) {
  const { method, path, rules, answer } = endpoint
  const find = finderFor(endpoint)
  app.on(method, path, async (context) => {
    const request = context.req.raw
    try {
      if (!rules.open && !hasRequestToken(request.headers))
        fail(403, badRequestToken, { errorCode: 'request_token_invalid' })
      const { incoming, outgoing } = (context.env ?? {}) as Partial<HttpBindings>
      // Calls that came through one connection at once are answered one after the other.
      if (outgoing && !outgoing.socket) await once(outgoing, 'socket')
      const known = describeCall(store, request, incoming)
      // Refuses callers who may not call this before their body is read.
      const caller = find(store, request.headers)?.accountId ?? known.network
      const body = rules.fields && (await sentBody(context, rules.fields))
      await callQueueOf(store).wait(caller, body?.byteLength, outgoing as ServerResponse)
      // Read only now: while a call waits, its body takes far less room as it came.
      const sent = rules.fields ? await sentFields(context, body) : {}
      // The account is read again, and no `await` may follow before the handler: it may write the
      // account back, and would undo what has changed meanwhile.
      const asker = { ...known, account: find(store, request.headers) }
      const textOf = (name: string) => (typeof sent[name] === 'string' ? sent[name] : '')
      const stored = sizesIn(() => rules.before?.(textOf, asker as Asker<never>))
      const call = { ...asker, fields: readFields(rules.fields ?? {}, sent, stored) }
      const result = await answer(call as Call<never, never>)
      if (isResponse(result)) {
        if (!outgoing?.destroyed) return result
        // Nothing else ends a stream whose caller left before it began.
        await result.body?.cancel()
        return new Response()
      }
      const text = JSON.stringify(wrap(result, rules.code))
      const isGuest = caller === known.network
      const content = callQueueOf(store).send(caller, text, outgoing as ServerResponse, isGuest)
      return new Response(content, { headers: { 'content-type': 'application/json' } })
    } catch (error) {
      return refusal(error, request, rules.code !== undefined)
    }
  })
}

export function describeCall(store: Store, request: Request, incoming?: IncomingMessage) {
  const language = languageOf(request.headers)
  // A caller that has hung up has no address any more, and is no proxy of ours.
  const connected = incoming && (incoming.socket.remoteAddress ?? '')
  const network = networkOf(request.headers, connected)
  return { language, origin: originOf(request), network, store, request }
}

/** `instanceof` fails on a port: the global `Response` isn’t the class of `Response.json` there. */
const isResponse = (result: unknown): result is Response =>
  Object.prototype.toString.call(result) === '[object Response]'

async function sentBody(context: Context, fields: Record<string, Field<unknown>>) {
  // Most calls have no body, and to look for one takes as long as many answers.
  if (context.req.method === 'GET') return undefined
  await limitCall(context, fields)
  const { raw } = context.req
  return raw.body ? raw.arrayBuffer() : undefined
}

async function sentFields({ req }: Context, body?: ArrayBuffer): Promise<Record<string, unknown>> {
  return { ...req.query(), ...(body && (await readBody(body, req.raw.headers))), ...req.param() }
}

async function readBody(body: ArrayBuffer, headers: Headers): Promise<Record<string, unknown>> {
  try {
    if (headers.get('content-type')?.startsWith('multipart/form-data'))
      return await readForm(body, headers)
    const text = new TextDecoder().decode(body)
    const read: unknown = text ? JSON.parse(text) : {}
    if (isRecord(read)) return read
  } catch {
    // A body that can't be read is refused below, like one of another form.
  }
  return fail(400, badFields)
}

/** More than any form has. To read more parts, or a longer type, would keep all others waiting. */
const [mostParts, longestType] = [1000, 200]

async function readForm(body: ArrayBuffer, headers: Headers) {
  const parts = Buffer.from(body).toString('latin1').split('\r\n--', mostParts)
  if (parts.length === mostParts || headers.get('content-type')!.length > longestType)
    fail(400, badFields)
  const form = await new Response(body, { headers }).formData()
  return Object.fromEntries([...form].map(asTyped))
}

/** Forms send a line break as two signs, and their limits count the one that was typed. */
const asTyped = ([name, value]: [string, FormDataEntryValue]) => [
  name,
  typeof value === 'string' ? value.replaceAll('\r\n', '\n') : value,
]

function wrap(result: unknown = {}, code?: 0 | 200) {
  if (code === 0) return { code, data: result }
  if (code === 200) return { code, message: '', data: result }
  return result
}

/** The answer to a call that failed. Details of a fault stay in the log. */
export function refusal(error: unknown, request: Request, hasCode = false): Response {
  // A call that was broken off because its caller has gone is no fault.
  const isFault = !(error instanceof Failure) && !request.signal.aborted
  if (isFault) console.error(`${request.method} ${request.url}`, error)
  const { status, text, details } = error instanceof Failure ? error : failureOf(error)
  const sentence = text[languageOf(request.headers)]
  const coded = hasCode ? { code: status, message: sentence } : {}
  return Response.json({ ...coded, error: sentence, ...details }, { status })
}

const failureOf = (error: unknown) =>
  error instanceof NotStored ? new Failure(503, notStored) : new Failure(500, fault)
