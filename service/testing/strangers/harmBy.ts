import { createAccount, unixSeconds, type Account } from '../../frame/account'
import type { Endpoint } from '../../frame/endpoint'
import { openSession } from '../../frame/sessions'
import { openWallet } from '../../shop/points/wallet'
import type { Store } from '../../store/store'
import { askOf } from '../ask'
import type { Belonging } from './belongings'
import { inOrder } from '../inOrder'
import type { Sent } from '../requestOf'
import { plantTalk } from '../talk'
import { testClient } from '../testClient'
import { fieldsWithoutValue, guesses, isTaken, usualCall, wholeCall } from '../usualCalls'
import { openVictim, secret, victimId } from './victim'
import { amount, Watch } from './Watch'

/**
 * What such a caller learns of somebody who has something of everything, and does to it, by naming its
 * things wherever a call takes a text.
 */
export async function harmBy(
  who: 'stranger' | 'guest' | 'banned account',
  endpoints: Endpoint[],
): Promise<string[]> {
  const { store } = testClient()
  plantTalk(store)
  const ask = askOf(store)
  const things = await openVictim(store, ask)
  const ids = [...idsOf(things), `${amount}`]
  const ban = { from: 0, until: unixSeconds() + 1e6, reason: '' }
  const caller = who === 'guest' ? {} : newcomer(store, who === 'stranger' ? {} : { ban })
  const watch = new Watch(store, things)
  const harm = new Set<string>()
  for (const endpoint of inOrder(endpoints)) {
    for (const name of fieldsWithoutValue(endpoint))
      harm.add(`${endpoint.path}: “${name}” needs a value in usualCalls.ts to be tried`)
    for await (const what of harmOf(endpoint))
      harm.add(`${endpoint.method} ${endpoint.path}: a ${who} ${what}`)
  }
  return [...harm]

  async function* harmOf(endpoint: Endpoint) {
    for (const sent of callsWith(endpoint, ids)) {
      const { status, text } = await ask(endpoint, sent, caller)
      yield* watch.harmOf(text)
      if (who === 'stranger' && status === 401) yield 'has lost the session'
      if (isTurnedAway(endpoint, status, text)) return
    }
  }
}

/** Whoever isn't let in at all gets no further with another id. */
const isTurnedAway = ({ rules: { account } }: Endpoint, status: number, text: string) =>
  account === 'admin' || (!!account && (status === 401 || text.includes('account_banned')))

function newcomer(store: Store, known: Partial<Account> = {}) {
  const { accountId } = createAccount(store, { score: 1000, ...known })
  openWallet(store, accountId)
  return { accountId, accountToken: openSession(store, accountId) }
}

/** One thing of each kind, best one with words of its own. No call names a thing by two ids in one. */
function idsOf(things: Map<string, Belonging>): Set<string> {
  const ids = new Map<string, string>()
  for (const { kind, id, record } of things.values())
    if (!ids.has(kind.name) || JSON.stringify(record).includes(secret)) ids.set(kind.name, id)
  return new Set([...ids.values()].filter((id) => id === victimId || !id.includes(victimId)))
}

/** A record or a list with the id for each of its texts. */
const namingAll = (value: unknown, id: string): unknown =>
  JSON.parse(JSON.stringify(value ?? null, (_, one) => (typeof one === 'string' ? id : one)))

const isOfList = (name: string) => /^(page|limit|offset)/.test(name)

/** The usual call, and for each id two more: with the id where a text was but guessed, and everywhere. */
function* callsWith(endpoint: Endpoint, ids: string[]): Generator<Sent> {
  const { fields = {} } = endpoint.rules
  yield wholeCall(endpoint)
  const usual = usualCall(endpoint)
  for (const id of ids) {
    const named = Object.keys(fields).flatMap((name) => {
      const value = [id, [id], namingAll(usual[name], id)].find((value) =>
        isTaken(fields[name]!, value),
      )
      return value && !isOfList(name) ? [[name, value] as const] : []
    })
    const guessed = named.filter(([name]) => guesses.includes(usual[name]))
    if (named.length) yield { ...usual, ...Object.fromEntries(named) }
    if (guessed.length && guessed.length < named.length)
      yield { ...usual, ...Object.fromEntries(guessed) }
  }
}
