/*
 * Tries the service with odd input, endpoint by endpoint. In the first test an author stores odd
 * values wherever they are taken, and then nobody who reads may meet a status of 500 or more. In
 * the second an id that is too long is put wherever an id can stand, in requests and in the chat's
 * socket, and has to be refused. Both start from the usual call of an endpoint and change one
 * place at a time.
 */
import { expect, test, vi } from 'vitest'
import { addMessage, lastMessage } from './chat/message'
import { chatOf } from './chat/turns/chatOf'
import type { TurnFrame } from './chat/turns/turnFrame'
import { accounts, createAccount } from './frame/account'
import type { Endpoint } from './frame/endpoint'
import { isRecord } from './frame/fields'
import { openSession } from './frame/sessions'
import { asSaved } from './mods/authoring/ownMod'
import { mods } from './mods/mod'
import { modRights } from './mods/right'
import { putRole, roles } from './roles/role'
import { endpoints } from './service'
import { askOf } from './testing/ask'
import { hurry } from './testing/hurry'
import { isEnd } from './testing/inOrder'
import { changedAt, oddities, placesIn } from './testing/oddCalls'
import { bodyOf, type Sent } from './testing/requestOf'
import { plantTalk } from './testing/talk'
import { testClient } from './testing/testClient'
import { isTaken, usualCall } from './testing/usualCalls'

const modId = 'members-lighthouse'
const roleId = 'own-medic'
/**
 * Whatever isn't a GET counts as writing. Endpoints that isEnd picks out are in neither list.
 */
const [reading, writing] = [true, false].map((isGet) =>
  endpoints.filter((one) => !isEnd(one) && (one.method === 'GET') === isGet),
) as [Endpoint[], Endpoint[]]

/** The usual call, with these things in it wherever it names such. */
function callNaming(things: Sent, endpoint: Endpoint): Sent {
  // Only names that the usual call already has are replaced. Others are not added, so one set of
  // things can serve all endpoints.
  const usual = Object.entries(usualCall(endpoint))
  return Object.fromEntries(usual.map(([name, value]) => [name, things[name] ?? value]))
}

function openService() {
  // Keeps errors off the screen but remembers them, so that a fault can be reported with the last
  // one logged.
  const log = vi.spyOn(console, 'error').mockReturnValue()
  hurry()
  const { store } = testClient()
  plantTalk(store)
  const session = (accountId: string) => ({
    accountId,
    accountToken: openSession(store, accountId),
  })
  // An administrator may call whatever there is.
  store.put(accounts, { ...store.get(accounts, '1001')!, isAdmin: true })
  return { log, store, session, ask: askOf(store), author: session('1001') }
}

test.each(oddities)('where an author writes %s, others read on', async (_, change) => {
  const { log, store, session, ask, author } = openService()
  putRole(store, { ...store.get(roles, roleId)!, replyForm: 'card' })
  // The version is read anew for each call, since a write that was taken may have moved it on.
  // Within this test the name hides the imported isTaken.
  const isTaken = async (endpoint: Endpoint, sent: Sent) => {
    const expectedVersion = asSaved(store.get(mods, modId)!).versions[0].version
    return (await ask(endpoint, { ...sent, expectedVersion }, author)).status < 300
  }
  for (const endpoint of writing) {
    let sent = callNaming({ modId }, endpoint)
    // Where even the usual call is refused, a refusal of an odd one would tell nothing.
    if (await isTaken(endpoint, sent))
      for (const place of placesIn(sent)) {
        const odd = changedAt(sent, place, change)
        // Odd values pile up: one that was taken stays in the call while the next place is tried.
        // A change that leaves the body as it was is not sent.
        if (bodyOf(odd) !== bodyOf(sent) && (await isTaken(endpoint, odd))) sent = odd
      }
  }
  // Asked after all the odd writes, so that what is approved here already holds them.
  for (const endpoint of writing)
    if (endpoint.path.endsWith('/approve')) await isTaken(endpoint, usualCall(endpoint))
  // Lets timers that the writes have set, and that are due within a minute, run before anyone
  // reads.
  vi.advanceTimersByTime(60_000)

  const { accountId } = createAccount(store, { score: 10_000 })
  const reader = session(accountId)
  store.put(modRights, { accountId, modId, kind: 'free_permanent', acquiredAt: '2026-01-01' })
  const faults: unknown[] = []
  /** What the reader has begun: a chat, and a story. */
  const begun: Record<string, Sent> = {}
  // The first part of the path is the family: "/ai/conversation/start" belongs to "ai". What a
  // start answers goes into later calls of its family, so it has to come before the endpoints that
  // need its ids.
  const see = async (endpoint: Endpoint, caller: object) => {
    const { path } = endpoint
    const family = path.split('/')[1]!
    const sent = callNaming({ modId, roleId, ...begun[family] }, endpoint)
    const { status, text } = await ask(endpoint, sent, caller)
    // A refusal below 500 is a fair answer to an odd value and is no fault.
    if (status >= 500) faults.push([path, log.mock.lastCall])
    if (status < 300 && path.endsWith('/conversation/start')) begun[family] = JSON.parse(text)
  }
  // The reader writes before anything is read, because the chat below needs the conversation that
  // is begun here.
  for (const endpoint of writing) await see(endpoint, reader)

  const { conversationId } = begun.ai as { conversationId: string }
  const chatMessage = '<state>{"status":[{"label":"Doubt","current":1,"max":9}]}</state>'
  const createTime = new Date().toISOString()
  addMessage(store, { conversationId, chatId: 'a', chatRole: 'AI', chatMessage, createTime })
  const line = { send: () => {}, end: () => {}, cut: () => {} }
  const caller = { accountId, language: 'en', isPlainAccount: false } as const
  const frame = { conversationId, message: 'Hi', clientTurnId: 'a', language: 'en' }
  // Forgets what was logged so far, so that the check below sees the errors of this one reply
  // only.
  log.mockClear()
  chatOf(store).connect(line, caller, { protocolVersion: '2' }).receive(bodyOf(frame))
  // The reply is still being made when receive returns, so the test waits until none is under way.
  await vi.waitFor(() => expect(chatOf(store).replyIn(conversationId)).toBeUndefined())
  expect([lastMessage(store, conversationId)?.chatRole, log.mock.calls]).toEqual(['AI', []])

  for (const caller of [reader, author, {}])
    for (const endpoint of reading) await see(endpoint, caller)
  expect(faults).toEqual([])
})

const longId = 'a'.repeat(201)
/**
 * Numbers are skipped to find the field's name, so the place "roleIds", "0" counts as "roleIds".
 * The pattern takes "id", "modId" and "roleIds", but not "paid".
 */
const isIdAt = (place: string[]) =>
  /(^i|I)[dD]s?$/.test(place.findLast((name) => !/^\d+$/.test(name))!)

/** What fields don't know they leave out, unless they take anything. */
const isRead = ({ rules: { fields = {} } }: Endpoint, sent: Sent) =>
  Object.entries(fields).some(
    ([name, field]) =>
      isTaken(field, sent[name]) && JSON.stringify(field(sent[name]))?.includes(longId),
  )

test('an id of 201 letters is taken nowhere', async () => {
  const { store, ask, author } = openService()
  const plain = { operation: 'create', roleOutputContract: '', roleWelcome: 'Hi' }
  const taken: string[] = []
  for (const endpoint of endpoints) {
    const usual = callNaming({ ...plain, modId: 'open-cipher' }, endpoint)
    for (const place of placesIn(usual)) {
      // Where an id stands it is replaced. A record gets a further field instead, which finds
      // those that pass on fields they don't know.
      const sent = changedAt(usual, place, (part) => {
        if (typeof part === 'string' && isIdAt(place)) return longId
        return isRecord(part) ? { ...part, anyId: longId } : part
      })
      // If no field lets the long id through, it is dropped before it can matter, and no request
      // is made. Otherwise the answer has to be 400.
      const isRefused =
        !isRead(endpoint, sent) || (await ask(endpoint, sent, author)).status === 400
      if (!isRefused) taken.push(`${endpoint.path}: ${place.join('.')}`)
    }
  }

  // The type asks for an entry for each field of the frame whose name ends in "Id", so a new one
  // can't be forgotten here.
  type IdName = Extract<keyof TurnFrame, `${string}Id`>
  const ids: Record<IdName, string> = {
    ...{ conversationId: 'seed-bai-fox', clientTurnId: 'a', chatId: '1' },
    ...{ newestChatId: '1', clientOperationId: 'a' },
  }
  for (const name of Object.keys(ids)) {
    let told = ''
    const line = { send: (text: string) => void (told += text), end: () => {}, cut: () => {} }
    const caller = { accountId: '1001', language: 'en', isPlainAccount: false } as const
    const peer = chatOf(store).connect(line, caller, { protocolVersion: '2' })
    // One id at a time is too long. It has to come after the spread, or the short one would
    // replace it.
    peer.receive(bodyOf({ ...ids, message: 'Hi', [name]: longId }))
    if (!told.includes('message_invalid')) taken.push(`the chat’s socket: ${name}`)
  }
  expect(taken).toEqual([])
})
