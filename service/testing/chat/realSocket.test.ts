/*
 * Sends one message per case over real sockets to a local server, breaks the turn midway, and
 * compares the page with the store once it has settled. The setup puts a recording WebSocket in
 * place of the global one and starts the server before a case can sign in. The cases then run side
 * by side on one store and one server, each with its own account, conversation and storage.
 */
import { randomUUID } from 'node:crypto'
import { createServer } from 'node:http'
import type { AddressInfo } from 'node:net'
import { afterAll, beforeAll, expect, test, vi } from 'vitest'
import { WebSocket } from 'ws'
import { mortalClock, realClock } from '@/platform/clock'
import { loadTexts } from '@/i18n'
import { openSocket, type SocketEvents } from '@/platform/socket'
import { memoryStorage } from '@/platform/storage'
import type { HeaderMap } from '@/platform/transfer'
import { serveSockets } from '../../frame/socket'
import { appHeaders, testClient } from '../testClient'
import { openChat } from '../../chat/turns/chatOf'
import { chatSocket } from '../../chat/turns/chatSocket'
import { messages } from '../../chat/message'
import { writerOf } from '../TestService'
import { openRoom, rowsOf } from './room'

/** Before the stream has its name, and among the words of the reply. */
const moments = [2, 8]
/**
 * Three faults, two moments and two kinds of account make twelve cases.
 */
const cases = ['cut', 'reload', 'stop'].flatMap((fault) =>
  moments.flatMap((moment) => [
    { fault, moment, isPlain: false },
    { fault, moment, isPlain: true },
  ]),
)

/**
 * Shared by all cases. A page finds its own socket as the last one here, right after opening it.
 */
const opened: WebSocket[] = []
const server = createServer()
let client: ReturnType<typeof testClient>
let address = ''

beforeAll(async () => {
  await loadTexts(['session'])
  vi.spyOn(console, 'warn').mockReturnValue()
  class KnownSocket extends WebSocket {
    constructor(url: string, protocols: string[]) {
      super(url, protocols)
      // The page may give a socket up before it opens, which throws nothing in a browser.
      this.on('error', () => {})
      opened.push(this)
    }
  }
  vi.stubGlobal('WebSocket', KnownSocket)
  client = testClient()
  const writer = writerOf(realClock, [...'12345678'])
  openChat({ store: client.store, clock: realClock, newId: randomUUID, writer })
  serveSockets(server, client.store, [chatSocket])
  // Port 0 lets the system choose a free port, so the address is known only once the server
  // listens.
  await new Promise<void>((done) => server.listen(0, done))
  address = `ws://localhost:${(server.address() as AddressInfo).port}${chatSocket.path}`
})
afterAll(() => {
  server.close()
  vi.unstubAllGlobals()
})

test('turns survive on real sockets what they survive in memory', async () => {
  const callers: HeaderMap[] = []
  // Accounts are made one after another; only the turns run at the same time.
  for (const { isPlain } of cases) callers.push(await signIn(isPlain))
  await Promise.all(cases.map((one, index) => play(one, callers[index]!)))
})

/**
 * A plain caller has its records switched off while signed in, and from then on sends no token.
 */
async function signIn(isPlain: boolean): Promise<HeaderMap> {
  const { accountId, accountToken } = await client.signIn(`${randomUUID()}@example.com`)
  if (!isPlain) return { accountId, accountToken }
  await client.post('/dev/records', { accountId, on: false })
  return { accountId }
}

async function play({ fault, moment, isPlain }: (typeof cases)[number], caller: HeaderMap) {
  const start = { roleId: 'mei-lantern' }
  const { data } = await client.post('/ai/character/conversation/start', start, caller)
  const storage = memoryStorage()
  // A reload puts another page here, so what follows reads the variable anew instead of keeping a
  // session.
  let page = openPage()
  await vi.waitUntil(() => page.room.talkList.length > 0)
  page.room.setInputContent('Count')
  page.session.send()
  const isSettled = () => {
    const { entries, isTimelineMutationBlocked, isBehind } = page.session
    // A stop ends the reply on the page before the service has heard of it.
    const isStopOnItsWay = !!entries.readPendingStopSettlement(data.conversationId)
    return !isStopOnItsWay && !isTimelineMutationBlocked && !isBehind
  }
  await vi.waitUntil(isSettled)

  const stored = rowsOf(client.store.list(messages, { owner: data.conversationId }))
  const shown = page.room.talkList.filter((row) => !row.systemOnly)
  const wordsOf = (rows: typeof shown) => rows.map(({ content }) => content)
  expect(wordsOf(shown), `${fault} at ${moment}, ${isPlain}`).toEqual(wordsOf(stored))
  // The stored rows and the composer together must hold the text once: none would be a loss, two a
  // double.
  expect([...wordsOf(stored), page.room.composer].filter((text) => text === 'Count')).toHaveLength(
    1,
  )

  function openPage(draft = '') {
    const clock = mortalClock(realClock)
    // On a reload the old clock stops first, so that the old page's timers can't answer the broken
    // line. The new page takes over the composer and the same storage. A stop leaves the socket
    // open.
    const strike = (socket: WebSocket) => {
      if (fault === 'stop') return page.session.sendStop()
      if (fault === 'reload') clock.stop()
      socket.terminate()
      if (fault === 'reload') page = openPage(page.room.composer)
    }
    const call = async (method: string, path: string, sent?: object) => {
      const { status, data } = await client.call(method, path, sent, caller)
      return { statusCode: status, data }
    }
    return openRoom(data.conversationId, draft, {
      clock,
      nextFrame: (work) => clock.after(16, work),
      storage,
      openSocket(query: string, events: SocketEvents) {
        // Counts down to the strike: from 2 it reaches 0 with the second frame. A resumed stream
        // starts at 0 and goes to -1, so it is spared and the turn can end.
        let left = query.includes('esume') ? 0 : moment
        const message = (text: string) => {
          // The page handles the frame first, then the fault strikes.
          events.message(text)
          left -= 1
          if (left === 0) strike(socket)
        }
        const headers = { ...appHeaders(), ...caller }
        const opening = openSocket(`${address}?${query}`, headers, { ...events, message })
        // Nothing is awaited between opening and this line, so no other case can have added a
        // socket.
        const socket = opened.at(-1)!
        return opening
      },
      service: { answersPings: false },
      get: (path, query = {}) => call('GET', `${path}?${new URLSearchParams({ ...query })}`),
      post: (path, body) => call('POST', path, body),
      accountId: () => caller.accountId!,
      canFollowRecords: () => !isPlain,
      sessionEnded() {},
      report() {},
    })
  }
}
