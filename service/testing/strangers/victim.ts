import type { Endpoint } from '../../frame/endpoint'
import { openSession } from '../../frame/sessions'
import { endpoints } from '../../service'
import { allKinds } from '../../store/kind'
import type { Store } from '../../store/store'
import { belongingsOf, type Belonging } from './belongings'
import type { Ask } from '../ask'
import { isEnd } from '../inOrder'
import { thingOf } from './thingOf'
import { guesses, isTaken, usualCall } from '../usualCalls'

export const victimId = '1001'
/** Stands in every text that only the victim may read. */
export const secret = 'whisperingly'

/** An account that has something of everything: from the first day, by its own calls, or as a record. */
export async function openVictim(store: Store, ask: Ask): Promise<Map<string, Belonging>> {
  const session = { accountId: victimId, accountToken: openSession(store, victimId) }
  for (const endpoint of endpoints)
    if (!isEnd(endpoint)) await ask(endpoint, inOwnWords(endpoint), session)
  const found = belongingsOf(store, victimId)
  const had = new Set([...found.values()].map(({ kind }) => kind.name))
  for (const kind of allKinds())
    if (kind.owner !== 'nobody' && !had.has(kind.name))
      store.put(kind, thingOf(kind, victimId, `their ${kind.name}`))
  const things = belongingsOf(store, victimId)
  for (const thing of things.values()) if (!thing.isPublic) hush(store, thing)
  return things
}

const words = 'Known to nobody else'

function inOwnWords(endpoint: Endpoint) {
  const { fields = {} } = endpoint.rules
  const said = Object.entries(usualCall(endpoint)).map(([name, value]) => [
    name,
    value === guesses[0] && isTaken(fields[name]!, words) ? words : value,
  ])
  return Object.fromEntries(said)
}

/** Of an account, everybody may read all but the address. */
const isShown = (name: string, { kind }: Belonging) => kind.name === 'account' && name !== 'email'

function hush(store: Store, thing: Belonging) {
  const hushed = JSON.stringify(thing.record, (name, value: unknown) =>
    typeof value === 'string' && !isShown(name, thing)
      ? value.replace(/(?<=\p{L} )(?=\p{L})|^(?=\S+@)/u, `${secret} `)
      : value,
  )
  const record = JSON.parse(hushed)
  if (thing.kind.id(record) === thing.id) thing.record = store.put(thing.kind, record)
}
