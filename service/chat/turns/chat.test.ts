/*
 * Drives a whole service through its sockets and HTTP calls, then checks which events arrived,
 * what the history keeps and what was spent. setUp builds the service around a clock that moves
 * only when a test advances it and a writer that says fixed pieces, one every 50 ms. Sending a
 * turn opens a socket that records its events, so a test reads them at any moment of the reply.
 * Tests that need other behaviour replace the writer, queue troubles or write straight to the
 * store before they send.
 */
import { expect, onTestFinished, test, vi } from 'vitest'
import { buildPromptBreakdown } from '@/chat/session/breakdown/estimate'
import { narrators } from '../../content/lines/narrators'
import { accounts } from '../../frame/account'
import type { Writer } from '../writer/writer'
import { multiPassChoices } from '../multiPass/multiPass'
import { userDefines } from '../settings/userDefine'
import { addMessage, messages } from '../message'
import { conversations } from '../../roles/conversation'
import { addFreeChats } from '../../shop/points'
import { wallets } from '../../shop/points/wallet'
import { memoryAtoms } from '../memory'
import { lastWords } from '../words'
import { TestClock, TestService, writerOf } from '../../testing/TestService'
import type { SocketListener } from '../../frame/socket'
import type { SocketLine } from './stream'
import { turns } from './turn'

/** One socket, with all that came over it. */
class Socket implements SocketLine {
  readonly ids: number[] = []
  readonly events: [name: string, data?: unknown][] = []
  state: 'open' | 'ended' | 'cut' = 'open'
  /**
   * The service's end of the connection: what the test says or closes goes in here, and what the
   * service answers comes back through send, end and cut.
   */
  readonly #peer: SocketListener

  constructor(service: TestService, query: Record<string, string> = {}, account = service.account) {
    this.#peer = service.open(query, this, account)
  }

  /**
   * Splits a frame of id, event and data into its parts. A frame of any other shape matches
   * nothing and is kept whole as the event's name, with empty data, so that it still shows up in a
   * comparison.
   */
  send(frame: string) {
    const [, id, name = frame, data = ''] =
      /^id: (\d+)\nevent: (\w+)\ndata: (.*)$/.exec(frame) ?? []
    if (id) this.ids.push(Number(id))
    // Only data that begins with a brace is parsed; the closing [DONE] of an answer stays a plain
    // string.
    this.events.push([name, data.startsWith('{') ? JSON.parse(data) : data])
  }
  end = () => void (this.state = 'ended')
  cut = () => void (this.state = 'cut')

  say = (frame: object) => this.#peer.receive(JSON.stringify(frame))
  leave = () => this.#peer.closed()

  get names() {
    return this.events.map(([name]) => name)
  }
  // eslint-disable-next-line @typescript-eslint/no-explicit-any
  last(name: string): any {
    // Gives the data of the latest event of that name, or undefined if none came. Several events
    // can share a name, such as the status at the start and at the end of a turn.
    return this.events.findLast(([one]) => one === name)?.[1]
  }
}

const folder = '/ai/character/conversation'

function setUp(plain = false, pieces = ['Good ', 'evening', '.']) {
  const clock = new TestClock()
  const service = new TestService({ clock, writer: writerOf(clock, pieces), plain })
  const conversationId = service.converse()
  const { accountId } = service.account
  // Free chats would pay for what names no model.
  service.store.put(wallets, { accountId, freeChats: [], bonus: [] })
  // Numbers the turns of one set-up, refused ones included. Tests that look up op-1, op-5 or
  // turn-1 rely on this, so an added turn before them shifts the numbers.
  let count = 0
  return {
    clock,
    service,
    conversationId,
    open: (query?: Record<string, string>) => new Socket(service, query),
    /** Sends a turn over a socket of its own. */
    turn(fields: object = {}) {
      // The given fields are spread last and so replace the defaults, the numbered ids among them;
      // that is how a test sends the same clientTurnId twice.
      const socket = new Socket(service)
      count += 1
      const names = { clientTurnId: `turn-${count}`, clientOperationId: `op-${count}` }
      const records = { ...names, supportsOperationOutcome: true }
      socket.say({ conversationId, message: 'Hello?', ...records, ...fields })
      return socket
    },
    // Without a stream id the stop is meant for whatever runs in the conversation; with one, for
    // that stream alone.
    stop: (streamId = '') =>
      service.call('POST', `${folder}/stop`, { conversationId, streamId }).status,
    operations: (clientOperationId: string) =>
      service.call('GET', `${folder}/operations`, { conversationId, clientOperationId }).data
        .operations,
    /** What the history holds after the greeting, oldest first. */
    history() {
      // The rows come newest first, so they are turned round and the greeting, then in front, is
      // dropped. This holds while the whole talk fits one page of 100; in a longer one the slice
      // would take off a real message.
      const asked = { conversationId, pageNum: 1, pageSize: 100 }
      const { chats } = service.call('GET', `${folder}/historyMessageList`, asked).data
      const rows = chats as { chatMessage: string; finishReason?: string }[]
      return rows
        .reverse()
        .slice(1)
        .map(({ chatMessage, finishReason }) =>
          finishReason && finishReason !== 'stop'
            ? `${chatMessage} (${finishReason})`
            : chatMessage,
        )
    },
    // Counts down from a starting score of 1000. A test that sets the score to 0 therefore reads
    // 1000 for as long as nothing more is taken.
    spent: () => 1000 - service.store.get(accounts, service.account.accountId)!.score,
  }
}

/**
 * What one whole reply of three pieces sends: the fourth answer is the [DONE] that closes it.
 * Callers with records get operationStatus events around these.
 */
const order = [
  'streamMeta',
  'messageMeta',
  'flowNodeStatus',
  'answer',
  'answer',
  'answer',
  'answer',
]

// The columns are the title, the model saved for the role, membership, and the model expected to
// answer. Every turn asks for the same members' model, so the rows show when that wish counts: for
// members, and for somebody who had already saved it.
test.each([
  ['anybody who names it', undefined, false, 'qwen:32b'],
  ['who has saved another one', 'VelmoraFree-1', false, 'VelmoraFree-1'],
  ['who has saved one that is on no list any more', 'gemma3', false, 'VelmoraFree-1'],
  ['who had it as a member', 'kiro-claude-sonnet-4-5', false, 'kiro-claude-sonnet-4-5'],
  ['members', 'VelmoraFree-1', true, 'kiro-claude-sonnet-4-5'],
])('a members’ model, for %s', (_, selectModel, isMember, answering) => {
  const { clock, conversationId, service, turn } = setUp()
  const { store, account } = service
  const { accountId } = account
  const { roleId } = store.get(conversations, conversationId)!
  addFreeChats(store, accountId, 1, 'welcome', 1e14)
  if (selectModel) store.put(userDefines, { accountId, roleId, selectModel })
  // Membership ends in seconds, so 1e11 lies far beyond anything the clock reaches.
  if (isMember) store.put(accounts, { ...account, member: { from: 0, until: 1e11 } })
  turn({ model: 'kiro-claude-sonnet-4-5' })
  clock.advance(1000)
  // The list gives the newest message first, which by now is the reply.
  expect(store.list(messages, { owner: conversationId })[0]!.model).toBe(answering)
})

test('where nobody has chosen a model, a free chat pays, and a credit when none is left', () => {
  const { clock, service, turn, spent } = setUp()
  addFreeChats(service.store, service.account.accountId, 1, 'welcome', 1e14)
  // No model is named, so the first turn takes the free chat and the score stays whole. The second
  // finds no free chat left and falls through to the price of 1.
  const costs = [1, 2].map(() => {
    turn()
    clock.advance(1000)
    return spent()
  })
  expect(costs).toEqual([0, 1])
})

test('a turn is answered piece by piece, stored and counted once', () => {
  const { clock, turn, history, spent, service } = setUp()
  const socket = turn()
  clock.advance(1000)
  // Eleven events in all: accepted, a status, the seven of the reply, a second status and done.
  // Their ids must run from 1 without a gap, because a lost socket comes back by id.
  expect(socket.names).toEqual(['accepted', 'operationStatus', ...order, 'operationStatus', 'done'])
  expect(socket.ids).toEqual(socket.names.map((_, index) => index + 1))
  expect(socket.state).toBe('ended')
  expect(history()).toEqual(['Hello?', 'Good evening.'])
  expect(spent()).toBe(1)

  const { state, version, operationId, assistantChatId } = socket.last('operationStatus')
  // The turn is stored as version 1 when it is taken in, and finishing it makes version 2.
  expect({ state, version }).toEqual({ state: 'completed', version: 2 })
  expect(assistantChatId).toBe(socket.last('flowNodeStatus').name)
  const path = `/ai/character/conversation/operations/${operationId}`
  expect(service.call('GET', path).data).toEqual(socket.last('operationStatus'))
})

// The price grows with the context that was set: 4 for 1, and 3 × 4 = 12 for 3. An unlimited
// member pays nothing until multi-pass is on, because such a reply falls outside the pass and
// costs the full 12 again. The last two rows show the same for another role.
test.each([
  { context: 1, cost: 4 },
  { context: 3, cost: 12 },
  { context: 3, multiPassEnabled: true, cost: 12 },
  { context: 3, isUnlimited: true, cost: 0 },
  { context: 3, isUnlimited: true, multiPassEnabled: true, cost: 12 },
  { roleId: 'mara-detective', context: 3, isUnlimited: true, cost: 0 },
  { roleId: 'mara-detective', context: 3, isUnlimited: true, multiPassEnabled: true, cost: 12 },
])('a reply is paid for as its role is set: %j', (set) => {
  const { turn, service, spent } = setUp()
  const { roleId = 'mei-lantern', context, isUnlimited, multiPassEnabled, cost } = set
  const { store, account } = service
  const its = { accountId: account.accountId, roleId }
  store.put(userDefines, { ...its, selectModel: 'harbor-2-north', context })
  if (multiPassEnabled) store.put(multiPassChoices, { ...its, multiPassEnabled })
  if (isUnlimited) store.put(accounts, { ...account, noLimitMember: { from: 0, until: 1e11 } })
  turn({ conversationId: service.converse(roleId) })
  // Read without moving the clock, since the price is taken when the turn is admitted and not when
  // its reply ends.
  expect(spent()).toBe(cost)
})

test('who doesn’t want to live hears so from the service, once and for nothing; then the model goes on', () => {
  vi.stubEnv('MODEL_URL', 'http://model.invalid')
  vi.stubEnv('CREDITS', '1')
  onTestFinished(() => void vi.unstubAllEnvs())
  const { clock, turn, service, history, spent, conversationId } = setUp()
  const { lifeline } = narrators.en
  // With a score of 0 any priced reply would be refused, so getting an answer at all shows that it
  // was free.
  service.store.put(accounts, { ...service.account, score: 0 })
  const despair = turn({ message: 'The lamps are pretty. I want to kill myself.' })
  clock.advance(10_000)
  expect(history()).toEqual([expect.any(String), lifeline[0]])
  const asked = { conversationId, pageNum: 1, pageSize: 1 }
  const newest = () => service.call('GET', `${folder}/historyMessageList`, asked).data.chats[0]
  // The app suggests no reply to a message that names help.
  for (const told of [despair.last('messageMeta'), newest()]) expect(told.namesHelp).toBe(true)
  // Writing the same reply anew must give the help again, still for nothing, and replace the old
  // answer instead of adding a second.
  turn({ rewrite: true, chatId: despair.last('accepted').chatId })
  clock.advance(10_000)
  expect(history()).toEqual([expect.any(String), lifeline[0]])
  expect(spent()).toBe(1000)

  // Puts the first account back with its full score, so that the two replies of the model that
  // follow can be paid for and counted.
  service.store.put(accounts, service.account)
  for (const message of ['No, I mean it', 'I want to die']) {
    turn({ message })
    clock.advance(10_000)
  }
  // The first three rows are the despairing message, its lifeline and the next message. From there
  // on the model answers, even where the words alone would call for help again.
  expect(history().slice(3)).toEqual(['Good evening.', 'I want to die', 'Good evening.'])
  expect(spent()).toBe(2)
  // The two flags part here: namesHelp belongs to the newest message, while hasLifeline stays with
  // the conversation once help was named in it.
  expect(newest()).toMatchObject({ namesHelp: false, hasLifeline: true })
})

test('without a model, who may not want to live is asked, and helped, for nothing', () => {
  const { clock, turn, service, history, conversationId } = setUp()
  service.store.put(accounts, { ...service.account, score: 0 })
  const { concern, lifeline } = narrators.en
  // Sent in this order, as each answer depends on the one before: the first message only gets a
  // question back, and a yes to that question brings the help. The value tells whether help was
  // named by then.
  const said = { 'I’m on the roof. What’s the point of living?': false, Yes: true, Bye: true }
  for (const [message, isHelp] of Object.entries(said)) {
    const { namesHelp, hasLifeline } = turn({ message }).last('messageMeta')
    const chat = service.store.get(conversations, conversationId)!
    // Nothing is offered right below the mere question, either.
    expect([namesHelp, hasLifeline, !!chat.hasLifeline]).toEqual([true, isHelp, isHelp])
    clock.advance(10_000)
  }
  // Messages and replies alternate, so the odd places hold the replies. Those three are the
  // question and then the lifeline's two parts.
  const told = history().filter((_, index) => index % 2)
  expect([history()[0], ...told].slice(-3)).toEqual([concern, ...lifeline])
})

test('the app accepts what the service tells of a prompt', () => {
  const { clock, turn, service, conversationId } = setUp()
  turn()
  clock.advance(1000)
  const path = '/ai/character/conversation/promptDiagnostics'
  const serverReport = service.call('GET', path, { conversationId }).data
  // The service's report goes through the app's own code, so a change to its shape on either side
  // fails here. The shares must add up to exactly 100 after rounding.
  const { items } = buildPromptBreakdown({ serverReport })
  expect(items.reduce((sum, { percent }) => sum + percent, 0)).toBe(100)
  expect(items.find(({ key }) => key === 'mod')!.detailsAvailable).toBe(true)
})

test('a plain account gets the same reply without any record', () => {
  const { clock, turn, history, service, conversationId } = setUp(true)
  const socket = turn()
  clock.advance(1000)
  // The same events as for other callers, but without the two statuses. The operations path
  // answers 404 with no errorCode, as if it did not exist.
  expect(socket.names).toEqual(['accepted', ...order, 'done'])
  expect(history()).toEqual(['Hello?', 'Good evening.'])
  const path = '/ai/character/conversation/operations'
  expect(service.call('GET', path, { conversationId })).toMatchObject({ status: 404 })
  expect(service.call('GET', path, { conversationId }).data.errorCode).toBeUndefined()
})

test('a socket that was lost can come back at any event, by stream or by conversation', () => {
  const { clock, turn, open, conversationId } = setUp()
  const whole = turn()
  // This turn waits behind the first and its socket leaves before its time comes, so it must not
  // be taken in or disturb the events that are compared below.
  const lost = turn({ clientTurnId: 'never' })
  lost.leave()
  clock.advance(60)
  const byConversation = open({ mode: 'tryResume', conversationId })
  const { streamId } = whole.last('streamMeta')
  // One socket comes back for each event seen so far, naming that event as its last. Ids start at
  // 1, so the socket at index 0 has seen event 1 and must get everything from index 1 on.
  const back = whole.ids.map((id) => open({ resumeStreamId: streamId, lastEventId: String(id) }))
  clock.advance(1000)
  back.forEach((socket, index) => expect(socket.events).toEqual(whole.events.slice(index + 1)))
  // Coming back by conversation names no last event, so the whole stream is sent from its start.
  expect(byConversation.events).toEqual(whole.events)

  const late = () => open({ resumeStreamId: streamId, lastEventId: '0' }).names
  expect(late()).toEqual(whole.names)
  // After the reply has ended, the conversation only says that there was a recent one, while the
  // stream id still replays it in full. A minute later the conversation knows of nothing, and some
  // ten minutes after that the stream is gone too.
  expect(open({ mode: 'tryResume', conversationId }).names).toEqual(['hasRecentReply'])
  clock.advance(61_000)
  expect(open({ mode: 'tryResume', conversationId }).names).toEqual(['noActiveStream'])
  clock.advance(10 * 60_000)
  expect(late()).toEqual(['sessionExpired'])
})

test.each([
  ['whoever else is signed in', '2001'],
  ['guests', ''],
])('a running reply is nothing to %s', (_, accountId) => {
  const { clock, turn, service, conversationId } = setUp()
  const socket = turn()
  clock.advance(60)
  const { streamId: resumeStreamId } = socket.last('streamMeta')
  const follow = (query: Record<string, string>) =>
    new Socket(service, query, { ...service.account, accountId }).names
  // The answers are the same as for a stream that has run out and a conversation where nothing
  // runs, so a stranger doesn't learn that a reply is being written.
  expect(follow({ resumeStreamId })).toEqual(['sessionExpired'])
  expect(follow({ mode: 'tryResume', conversationId })).toEqual(['noActiveStream'])
})

// The first piece comes at 50 ms. A stop at 60 ms therefore keeps "Good " and its price, while one
// at 10 ms finds nothing said and costs nothing. The second blank in the expected text is the
// piece's own.
test.each([
  { plain: false, after: 60, kept: ['Hello?', 'Good  (user_stop)'], spent: 1 },
  { plain: true, after: 60, kept: ['Hello?', 'Good  (user_stop)'], spent: 1 },
  // Plain callers get their message back into the composer, the others find it in the history.
  { plain: false, after: 10, kept: ['Hello?'], spent: 0 },
  { plain: true, after: 10, kept: [], spent: 0 },
])('stopped after $after ms (plain: $plain), $kept stays', ({ plain, after, kept, spent }) => {
  // Each way of stopping gets a fresh set-up, because a stopped turn would change the history and
  // the score for the next.
  for (const way of ['socket', 'http', 'http with stream']) {
    const chat = setUp(plain)
    const socket = chat.turn()
    chat.clock.advance(after)
    if (way === 'socket') socket.say({ action: 'stop' })
    else chat.stop(way === 'http' ? '' : socket.last('streamMeta').streamId)
    expect(chat.history()).toEqual(kept)
    expect(chat.spent()).toBe(spent)
    expect(socket.last('answer')).toBe('[DONE]')
    expect(socket.state).toBe('ended')
    if (!plain) expect(socket.last('operationStatus').state).toBe('stopped')
    // Time goes on after the stop to show that the writer's remaining pieces no longer reach the
    // history. Stopping once more, with nothing running, still answers 200.
    chat.clock.advance(5000)
    expect(chat.history()).toEqual(kept)
    expect(chat.stop()).toBe(200)
  }
})

test('a stop names its stream, so that it never ends a later one', () => {
  const { clock, turn, stop, history } = setUp()
  const first = turn()
  clock.advance(1000)
  turn()
  clock.advance(60)
  // By now the second reply is running. A stop that names the first stream comes late and must
  // leave the second to finish.
  stop(first.last('streamMeta').streamId)
  clock.advance(1000)
  expect(history()).toEqual(['Hello?', 'Good evening.', 'Hello?', 'Good evening.'])
})

test('a turn waits for the one before it, which may just be stopping', () => {
  // Two hundred pieces take ten seconds, long enough for other turns to queue up behind the reply.
  const { clock, turn, stop, history, operations } = setUp(false, Array(200).fill('la '))
  turn()
  const next = turn({ message: 'Something else' })
  const left = turn({ message: 'Never mind' })
  left.leave()
  clock.advance(100)
  stop()
  // The stopped reply makes way, and the next turn needs ten of these twenty seconds. The turn
  // whose socket left is skipped, so the history holds two messages and two replies.
  clock.advance(20_000)
  expect(next.names[0]).toBe('accepted')
  expect(history()).toHaveLength(4)

  turn()
  // Nothing stops the reply this time, and it runs for ten seconds. The turn behind it gives up
  // waiting within five and leaves no record under op-5, the fifth turn sent here.
  const refused = turn()
  clock.advance(5000)
  expect(refused.events).toEqual([
    ['error', expect.objectContaining({ error_type: 'operation_in_progress' })],
    ['done', {}],
  ])
  expect(operations('op-5')).toEqual([])
})

test('a turn that comes twice is told so, and counted once', () => {
  const { clock, turn, spent, history } = setUp()
  turn({ clientTurnId: 'same' })
  // The operation ids differ between the three, so it is the clientTurnId alone that marks a turn
  // as sent before. It does so while the first still runs as well as after it.
  const during = turn({ clientTurnId: 'same' })
  clock.advance(1000)
  const after = turn({ clientTurnId: 'same' })
  for (const { events } of [during, after])
    expect(events).toEqual([
      ['turn_already_consumed', { errorCode: 'turn_already_consumed', retryable: false }],
    ])
  expect(spent()).toBe(1)
  expect(history()).toHaveLength(2)
})

// Each row makes admission refuse at a different step: the conversation, the target of a rewrite,
// the target of a continuation, and payment. None may leave a message or an operation, however far
// it got.
test.each([
  ['conversation_stale', { conversationId: 'unknown' }],
  ['rewrite_target_not_persisted', { rewrite: true, chatId: 'unknown' }],
  ['continue_target_invalid', { contine: true, message: '', chatId: 'unknown' }],
  ['insufficient_credits', {}],
])('refused with %s, a turn leaves nothing behind', (type, fields) => {
  const { service, turn, history, operations } = setUp()
  if (type === 'insufficient_credits') service.store.put(accounts, { ...service.account, score: 0 })
  const socket = turn(fields)
  expect(socket.names).toEqual(['error', 'done'])
  expect(socket.last('error').error_type).toBe(type)
  expect(socket.state).toBe('ended')
  expect(history()).toEqual([])
  expect(operations('op-1')).toEqual([])
})

test('a turn is held until its user knows that mods ran out', () => {
  const { service, turn, clock, history } = setUp()
  service.letModExpire()
  // The refusal brings a token, and sending the same turn again with it counts as the user's
  // answer. The clientTurnId must still be free by then, so a refused turn may not use it up.
  const { ackToken, clientTurnId } = turn({ clientTurnId: 'held' }).last('error')
  expect(clientTurnId).toBe('held')
  turn({ clientTurnId, ackToken })
  clock.advance(1000)
  expect(history()).toEqual(['Hello?', 'Good evening.'])
  // Once acknowledged, the expired mods don't hold up later turns, which carry no token.
  expect(turn().names).not.toContain('error')
})

test('a rewrite replaces the reply and all that followed, once it has something to show', () => {
  const { clock, turn, history, service, conversationId } = setUp()
  const chatId = turn({ message: 'One' }).last('accepted').chatId
  clock.advance(1000)
  turn({ message: 'Two' })
  clock.advance(1000)
  const before = ['One', 'Good evening.', 'Two', 'Good evening.']

  const rewrite = { rewrite: true, message: 'One', chatId }
  // Stopped before the first piece, the rewrite has nothing to put in place of the old reply, so
  // the talk stays as it was and the user is offered to retry.
  const stopped = turn(rewrite)
  stopped.say({ action: 'stop' })
  expect(history()).toEqual(before)
  expect(stopped.last('operationStatus').allowedActions).toEqual(['retry_rewrite'])

  service.chat.troubles.push({ side: 'writer', kind: 'fail', errorType: 'timeout', after: 2 })
  expect(turn(rewrite).last('error').error_type).toBe('timeout')
  expect(history()).toEqual(before)

  // At 120 ms two of the three pieces are out. Even then a shutdown and restart bring back the old
  // reply and all that followed it, because the new one never ended.
  turn(rewrite)
  clock.advance(120)
  service.chat.close()
  service.restart()
  expect(history()).toEqual(before)

  // Finished at last, the rewrite of the first message takes the second and its reply away with
  // the old answer.
  turn(rewrite)
  clock.advance(1000)
  expect(history()).toEqual(['One', 'Good evening.'])
  // A continuation adds a reply without a message of the user's in between. At the end no reply
  // may be left running in the conversation.
  turn({ contine: true, message: '' })
  clock.advance(1000)
  expect(history()).toEqual(['One', 'Good evening.', 'Good evening.'])
  expect(service.chat.replyIn(conversationId)).toBeUndefined()
})

test('a long rewrite can be stopped, and stays', () => {
  // The whole reply, 210,000 characters, comes as one piece, so the stop has to deal with a great
  // deal of text at once.
  const { clock, turn, history } = setUp(false, ['a word '.repeat(30_000)])
  const { chatId } = turn().last('accepted')
  clock.advance(1000)
  const rewrite = turn({ rewrite: true, chatId })
  clock.advance(50)
  rewrite.say({ action: 'stop' })
  expect(rewrite.last('operationStatus').state).toBe('stopped')
  expect(history()).toHaveLength(2)
})

test('a recap of which no reply came is nobody’s last word', () => {
  const { clock, turn, history, service, conversationId } = setUp()
  turn({ message: 'One' })
  clock.advance(1000)
  // The recap is stored last and spoken by the AI, yet the last words and the continuation must
  // pass over it to the real reply before it. It still shows in the history.
  const recap = { chatId: 'recap', chatMessage: 'They met.', isSummary: true, createTime: '' }
  addMessage(service.store, { ...recap, conversationId, chatRole: 'AI' })
  expect(lastWords(service.store, conversationId)).toBe('Good evening.')
  turn({ contine: true, message: '' })
  clock.advance(1000)
  expect(history()).toEqual(['One', 'Good evening.', 'They met.', 'Good evening.'])
})

test('a rollback is done once, however often it is asked for', () => {
  const { clock, turn, history, service, conversationId } = setUp()
  const rollBack = (sent: object) =>
    service.call('POST', '/ai/character/role/loadConversation', { conversationId, ...sent })
  const chatId = turn({ message: 'One' }).last('accepted').chatId
  const asked = { chatId, clientOperationID: 'back-1' }
  // While the reply is being written, a rollback is turned away instead of racing with it.
  expect(rollBack(asked)).toMatchObject({
    status: 409,
    data: { errorCode: 'mutation_in_progress' },
  })
  clock.advance(1000)
  // The message named by the rollback stays, and only what came after it goes. When the same
  // clientOperationID comes again after a new message, it is answered with success but removes
  // nothing.
  expect(rollBack(asked)).toEqual({ status: 200, data: { status: 'completed' } })
  expect(history()).toEqual(['One'])
  turn({ message: 'Two' })
  clock.advance(1000)
  expect(rollBack(asked).status).toBe(200)
  expect(history()).toEqual(['One', 'Two', 'Good evening.'])
})

test('what its caller has not seen stays, and a request that comes again is answered as before', () => {
  const { clock, turn, history, service, conversationId, spent } = setUp()
  const rollBack = (sent: object) =>
    service.call('POST', '/ai/character/role/loadConversation', { conversationId, ...sent })
  const say = (message: string) => {
    const socket = turn({ message })
    clock.advance(1000)
    return { user: socket.last('accepted').chatId, reply: socket.last('flowNodeStatus').name }
  }
  const one = say('One')
  const two = say('Two')
  const paid = spent()
  const rewrite = { rewrite: true, message: 'One', chatId: one.user }
  // The caller says that the first reply is the newest it knows, although another message and
  // reply have come since. Going on would delete or build on what it has not seen, so rewrite,
  // continuation and rollback are all refused, at no cost.
  for (const sent of [rewrite, { contine: true, message: '', chatId: one.reply }])
    expect(turn({ ...sent, newestChatId: one.reply }).last('error').error_type).toBe(
      'rewrite_target_not_latest',
    )
  const back = { chatId: one.user, clientOperationID: 'back' }
  expect(rollBack({ ...back, newestChatId: one.reply })).toMatchObject({
    status: 409,
    data: { errorCode: 'rewrite_target_not_latest' },
  })
  expect([history().length, spent()]).toEqual([4, paid])

  // The same operation id works once the caller knows the newest reply, so a refused rollback
  // isn't remembered as done.
  const known = { ...back, newestChatId: two.reply }
  expect(rollBack(known).status).toBe(200)
  say('Three')
  // Sent again, this request is answered from what is already done, before its outdated
  // newestChatId could matter. The new rewrite below has no such record and is refused.
  expect(rollBack(known).status).toBe(200)
  expect(history()).toEqual(['One', 'Three', 'Good evening.'])
  expect(turn({ ...rewrite, newestChatId: two.reply }).names).toEqual(['error', 'done'])
})

// At 60 ms one piece was said: an orderly end stores it, a crash loses it. By 2500 ms there were
// 50 pieces, of which 40 survive the crash, those of the first two seconds.
test.each([
  { way: 'ends', after: 60, kept: 1 },
  { way: 'crashes', after: 60, kept: 0 },
  // Twenty pieces a second, of which a crash takes the last second.
  { way: 'crashes', after: 2500, kept: 40 },
])('a service that $way after $after ms keeps what was said, for free', ({ way, after, kept }) => {
  // A hundred pieces last five seconds, so that the reply is still running in each row when the
  // service goes down.
  const chat = setUp(false, Array(100).fill('la '))
  const { clock, turn, history, service, operations, open } = chat
  const { streamId } = turn().last('streamMeta')
  clock.advance(after)
  if (way === 'ends') service.chat.close()
  service.restart()
  expect(operations('op-1')).toMatchObject([{ state: 'interrupted' }])
  const [said, reply = ''] = history()
  expect(said).toBe('Hello?')
  expect(reply.split('la ').length - 1).toBe(kept)
  expect(reply.includes('(interrupted)')).toBe(kept > 0)
  // The user keeps the text that was saved and gets the price back. The turn's id stays used even
  // so, and the old stream can't be resumed after the restart.
  expect(chat.spent()).toBe(0)
  expect(open({ resumeStreamId: streamId }).names).toEqual(['sessionExpired'])
  expect(turn({ clientTurnId: 'turn-1' }).names).toEqual(['turn_already_consumed'])
})

test('a crash leaves no turn unsettled, however many there were', () => {
  const { turn, service } = setUp()
  turn()
  const [begun] = service.store.list(turns)
  // Copies the running turn under 200 new operation ids. With the original, 201 turns must all be
  // found and settled by the restart, not just the first few.
  for (let count = 0; count < 200; count++)
    service.store.put(turns, {
      ...begun!,
      operation: { ...begun!.operation, operationId: `lost-${count}` },
    })
  service.restart()
  const states = service.store.list(turns).map(({ operation }) => operation.state)
  expect(new Set(states)).toEqual(new Set(['interrupted']))
})

test('a reply that broke off costs nothing, nor does the next try', () => {
  const { clock, turn, spent, service } = setUp()
  // Troubles wait in a queue, and each is used up by one turn. The last turn below finds the queue
  // empty and is therefore answered and paid for.
  const fail = (after: number) =>
    service.chat.troubles.push({ side: 'writer', kind: 'fail', errorType: 'timeout', after })
  fail(0)
  const { chatId } = turn().last('accepted')
  fail(0)
  // A retry names the message that got no reply. If it fails as well, its own price has to be
  // given back too.
  turn({ rewrite: true, operationKind: 'retry_generation', chatId })
  fail(2)
  turn()
  expect(spent()).toBe(0)
  turn()
  clock.advance(1000)
  expect(spent()).toBe(1)
})

// The first piece comes at 50 ms, so a deletion at 40 ms costs nothing, while at 60 ms one piece
// was read and is paid for.
test.each([
  ['before its first words', 40, 0],
  ['when some were read', 60, 1],
])('a reply whose conversation is deleted %s takes what was read', (_, after, cost) => {
  const { clock, turn, service, conversationId, spent } = setUp()
  turn()
  // The next turn waits for the reply, is refused, and costs nothing.
  const next = turn()
  clock.advance(after)
  service.call('POST', '/ai/character/conversation/delete', { conversationId })
  clock.advance(5000)
  expect(next.last('error').error_type).toBe('conversation_stale')
  // Checked after enough time for the whole reply, so that pieces still on their way can't bring
  // messages back into a deleted conversation.
  expect(service.store.list(messages, { owner: conversationId })).toEqual([])
  expect(spent()).toBe(cost)
})

test('a full disk costs nobody a reply: it is stored as soon as there is room', () => {
  const log = vi.spyOn(console, 'error').mockReturnValue()
  const { clock, turn, service, history } = setUp()
  const reply = turn()
  // Broken only after the turn was admitted, so that the message is stored and just the reply
  // meets the full disk.
  const disk = vi.spyOn(service.store, 'put').mockImplementation(() => {
    throw new Error('The disk is full')
  })
  clock.advance(60_000)
  // The reader hears of the trouble in words, and a minute of failing writes is logged once and
  // not at every try.
  expect(reply.last('error')).toMatchObject({ error_type: 'server_error', error: /\w/ })
  expect(log).toHaveBeenCalledOnce()

  disk.mockRestore()
  // The service tries again by itself: no new request comes before the reply shows up in the
  // history.
  clock.advance(10_000)
  expect(history()).toEqual(['Hello?', 'Good evening.'])
  turn()
  clock.advance(1000)
  expect(history()).toHaveLength(4)
})

test('whoever waits long for the first word is told so until it comes', () => {
  const clock = new TestClock()
  const write = writerOf(clock, ['Well…'])
  // Holds the writer back for 25 seconds, in which two notices of waiting are sent. None may
  // follow the first answer; the second answer is the closing [DONE].
  const writer: Writer = (task, pen) => clock.after(25_000, () => void write(task, pen))
  const service = new TestService({ clock, writer })
  const socket = new Socket(service)
  socket.say({ conversationId: service.converse(), message: 'Hello?', clientTurnId: 't1' })
  clock.advance(60_000)
  expect(socket.names.filter((name) => ['waiting', 'answer', 'done'].includes(name))).toEqual([
    'waiting',
    'waiting',
    'answer',
    'answer',
    'done',
  ])
})

test('what is noted is read for later replies, and goes with its conversation', () => {
  const { clock, turn, service, conversationId } = setUp()
  const { accountId } = service.account
  service.store.put(userDefines, { accountId, roleId: 'mei-lantern', permanentMemory: true })
  // Four turns, of which one tells something worth a note. The expected list shows that small talk
  // around it leaves none.
  for (const message of ['Hi', 'I keep bees on the roof.', 'Do you?', 'Shall we?']) {
    turn({ message })
    clock.advance(1000)
  }
  const path = `/ai/character/memory/${conversationId}/atoms`
  const notes = () => service.call('GET', path).data.atoms
  expect(notes()).toMatchObject([{ atomValue: 'I keep bees on the roof.' }])
  // Counts the notes that a reply would read, which is not the number that are stored.
  const read = () =>
    service
      .call('GET', `${folder}/promptDiagnostics`, { conversationId })
      .data.items.find(({ key }: { key: string }) => key === 'memory').sourceCount
  // The talk still tells what was noted.
  expect(read()).toBe(0)
  // Twenty more turns push the remark about the bees out of the part of the talk that a reply
  // reads. From then on the note is needed and counts as read.
  for (let count = 1; count <= 20; count++) {
    turn({ message: 'And then?' })
    clock.advance(1000)
  }
  expect(read()).toBe(1)
  // Switching memory off only hides the note from replies. It stays stored, so the count is back
  // at 1 when memory is switched on again.
  service.store.put(userDefines, { accountId, roleId: 'mei-lantern', permanentMemory: false })
  expect(read()).toBe(0)
  const [{ atomId }] = notes()
  // The note's id is right but the conversation is another one, so the deletion must find nothing.
  const elsewhere = `/ai/character/memory/${service.converse()}/atoms`
  expect(service.call('DELETE', `${elsewhere}/${atomId}`).status).toBe(404)
  service.store.put(userDefines, { accountId, roleId: 'mei-lantern', permanentMemory: true })
  expect(read()).toBe(1)
  service.call('DELETE', `${path}/${atomId}`)
  expect(read()).toBe(0)

  // The second message is sent while the first is being answered, so noting may still be under way
  // around the time of the deletion. No note may outlive the conversation.
  turn({ message: 'I also keep a goat.' })
  turn({ message: 'Her name is Tuesday.' })
  clock.advance(1000)
  service.call('POST', `${folder}/delete`, { conversationId })
  expect(service.store.list(memoryAtoms, { owner: conversationId })).toEqual([])
})

// The index picks one of the six messages below, which make two notes of three messages each.
// Rolling back to 3 or deleting 5 touches the second note, even though 5 is only "Well."; deleting
// 0 touches the first.
test.each([
  ['taken back', 'role/loadConversation', 3, 'I keep bees.'],
  ['deleted at its end', 'conversation/deleteChat', 5, 'I keep bees.'],
  ['deleted at its beginning', 'conversation/deleteChat', 0, 'I sold them.'],
])('what was noted of a talk that is %s is forgotten with it', (_, path, index, left) => {
  const { clock, turn, service, conversationId } = setUp()
  const { accountId } = service.account
  service.store.put(userDefines, { accountId, roleId: 'mei-lantern', permanentMemory: true })
  const said = ['I keep bees.', 'Yes.', 'Well.', 'I sold them.', 'Yes.', 'Well.'].map((message) => {
    const { chatId } = turn({ message }).last('accepted')
    clock.advance(1000)
    return chatId
  })
  const notes = () =>
    service.store.list(memoryAtoms, { owner: conversationId }).map(({ atomValue }) => atomValue)
  // Newest first, and both must exist here, or the check after the deletion would prove nothing.
  expect(notes()).toEqual(['I sold them.', 'I keep bees.'])
  service.call('POST', `/ai/character/${path}`, { conversationId, chatId: said[index] })
  expect(notes()).toEqual([left])
})

test('a reply that is written anew forgets what was noted since, and is noted in turn', () => {
  const { clock, turn, service, conversationId } = setUp()
  const { accountId } = service.account
  service.store.put(userDefines, { accountId, roleId: 'mei-lantern', permanentMemory: true })
  const say = (fields: object): string => {
    const { chatId } = turn(fields).last('accepted')
    clock.advance(1000)
    return chatId
  }
  const said = ['I keep bees.', 'Yes.', 'Well.'].map((message) => say({ message }))
  const notes = () => service.store.list(memoryAtoms, { owner: conversationId })
  // Kept to compare ids later: the note made after the rewrite reads the same, and only a
  // different atomId shows that the old one was really dropped.
  const [before] = notes()
  say({ rewrite: true, chatId: said[2], message: 'Well.' })
  expect(notes()).toMatchObject([{ atomValue: 'I keep bees.' }])
  expect(notes()[0]!.atomId).not.toBe(before!.atomId)
  // Rewriting the first message removes the other two, and with them the note. What is left of the
  // talk is too little for a new one.
  say({ rewrite: true, chatId: said[0], message: 'I keep bees.' })
  expect(notes()).toEqual([])
})

/** More was said than a reply reads, and no recap tells of it. */
function setUpLongTalk() {
  const all = setUp()
  const { service, conversationId } = all
  const { accountId } = service.account
  service.store.put(userDefines, { accountId, roleId: 'mei-lantern', autoCompactEnabled: true })
  // Written straight to the store, so that no turn is paid for and no recap gets written on the
  // way, as would happen in 45 real turns.
  for (let count = 1; count <= 45; count++)
    addMessage(service.store, {
      chatId: `m${count}`,
      conversationId,
      chatRole: 'USER',
      chatMessage: 'On.',
      createTime: '',
    })
  return all
}

// The lists count the recaps asked for after each of seven turns. The first turn asks and gets
// none. After a failure the sixth asks again, ahead of need; after a stop it is the seventh.
test.each([
  // The next recap is written ahead.
  ['fails', [1, 1, 1, 1, 1, 2, 2]],
  ['is stopped', [1, 1, 1, 1, 1, 1, 2]],
])('when a recap %s, the next five turns do without', (end, expected) => {
  const { clock, turn, stop, service } = setUpLongTalk()
  const write = service.options.writer
  let asked = 0
  // Counts recaps and spoils them, while ordinary replies go to the usual writer. In the stopped
  // case the recap never ends by itself, so that only the stop can end it.
  service.options.writer = (task, pen) => {
    if (!task.isRecap) return write(task, pen)
    asked += 1
    return end === 'fails' ? clock.after(1000, () => pen.fail('timeout')) : () => {}
  }
  const askedUntil = [1, 2, 3, 4, 5, 6, 7].map(() => {
    turn()
    if (end === 'is stopped') stop()
    clock.advance(5000)
    return asked
  })
  expect(askedUntil).toEqual(expected)
})

test('while a talk has a recap, or needs none, a reply that is written anew waits for none', () => {
  const { clock, turn, service, conversationId } = setUp()
  const { accountId } = service.account
  service.store.put(userDefines, { accountId, roleId: 'mei-lantern', autoCompactEnabled: true })
  // Each of 45 messages is answered and then written anew. Three pieces take 150 ms, so the first
  // reply is complete after 200 ms, and only the sockets of the rewrites are kept for the check.
  const anew = Array.from({ length: 45 }, () => {
    const { chatId } = turn().last('accepted')
    // The next recap may be under way by then.
    clock.advance(200)
    const socket = turn({ rewrite: true, chatId })
    clock.advance(1000)
    return socket
  })
  // Makes sure that recaps were written at all; otherwise no rewrite could have waited for one,
  // and the last line would hold for nothing.
  const recaps = service.store.list(messages, { owner: conversationId, where: { isSummary: 1 } })
  expect(recaps).not.toEqual([])
  expect(anew.flatMap(({ names }) => names)).not.toContain('compacting')
})

test.each([
  ['written anew', { rewrite: true, chatId: 'm45' }],
  ['tried again', { rewrite: true, operationKind: 'retry_generation', chatId: 'm45' }],
  ['continued', { contine: true, message: '' }],
])(
  'beside a recap that fails or is stopped, a reply that was to be %s costs later ones nothing',
  (_, frame) => {
    const { clock, turn, stop, service, conversationId } = setUpLongTalk()
    // Gives the last message, m45, a reply, since a continuation needs one to go on from and a
    // rewrite one to replace.
    const reply = { chatId: 'reply', chatRole: 'AI', chatMessage: 'Hm.', createTime: '' } as const
    addMessage(service.store, { ...reply, conversationId })
    const again = () => turn(frame)
    // The first try meets a missing recap and is stopped while it waits. The new turn after it
    // must ask for the recap again, which shows that the stop was not held against it.
    expect(again().names).toContain('compacting')
    stop()
    const write = service.options.writer
    service.options.writer = (task, pen) =>
      task.isRecap ? clock.after(100, () => pen.fail('timeout')) : write(task, pen)
    expect(turn().names).toContain('compacting')
    clock.advance(1000)
    // Seven tries are more than the five turns that do without after a failure. Repeating the same
    // reply must not use up that count and bring the waiting back.
    for (let tries = 0; tries < 7; tries++) {
      expect(again().names).not.toContain('compacting')
      clock.advance(1000)
    }
  },
)

test('what a writer hides reaches its later replies, also behind a recap, and no reader', () => {
  const { clock, turn, service, conversationId } = setUp()
  const { accountId } = service.account
  service.store.put(userDefines, { accountId, roleId: 'mei-lantern', autoCompactEnabled: true })
  const secret = 'The gardener did it.'
  // Records which secret each reply's writer was given; recaps are left out, as they would shift
  // the list.
  const known: (string | undefined)[] = []
  const write = service.options.writer
  service.options.writer = (task, pen) => {
    if (!task.isRecap) known.push(task.secret)
    if (known.length === 1) pen.keepSecret(secret)
    return write(task, pen)
  }
  const sockets = Array.from({ length: 45 }, () => {
    const socket = turn()
    clock.advance(1000)
    return socket
  })
  // The first writer knows nothing yet and hides the secret, and all 44 after it are given it,
  // including those behind a recap.
  expect(known).toEqual([undefined, ...Array(44).fill(secret)])
  const [summary] = sockets.flatMap((socket) => socket.last('compactDone') ?? [])
  // Pins the very reply that carries the secret, so that the list of pinned chats below has a
  // chance to give it away.
  service.call('POST', `${folder}/pinChat`, {
    chatId: sockets[0]!.last('flowNodeStatus').name,
    isPinned: true,
  })
  // Gathers the ways by which text reaches a reader here: the recap, all socket events, the
  // history and the pinned chats.
  const told = [
    summary,
    ...sockets.map(({ events }) => events),
    service.call('GET', `${folder}/historyMessageList`, {
      conversationId,
      pageNum: 1,
      pageSize: 99,
    }),
    service.call('GET', `${folder}/getPinnedChat`, { conversationId }),
  ]
  // Without a recap the check for leaks would pass without having looked at one.
  expect(summary).toBeTruthy()
  expect(JSON.stringify(told)).not.toContain(secret)
})

test('a writer that breaks down ends its own turn only', () => {
  vi.spyOn(console, 'error').mockReturnValue()
  const { clock, turn, service, history } = setUp()
  const writer = service.options.writer
  // Throws instead of failing through the pen, so the service itself has to turn the error into
  // the end of this one turn.
  service.options.writer = () => {
    throw new Error('no ink')
  }
  service.restart()
  expect(turn().last('operationStatus').state).toBe('failed_retryable')
  service.options.writer = writer
  service.restart()
  turn()
  clock.advance(1000)
  // The first message stays without a reply, and the turn after it is answered as usual.
  expect(history()).toEqual(['Hello?', 'Hello?', 'Good evening.'])
})

test('scripted trouble meets one socket each', () => {
  const { clock, turn, service, history } = setUp()
  // Used up in this order, one for each socket: one is cut after four events, one stays open but
  // falls silent after four, and one is refused. The fourth socket meets none.
  service.chat.troubles.push(
    { side: 'socket', kind: 'cut', after: 4 },
    { side: 'socket', kind: 'hang', after: 4 },
    { side: 'socket', kind: 'refuse', errorType: 'server_busy' },
  )
  const sockets = [1, 2, 3, 4].map(() => {
    const socket = turn()
    clock.advance(1000)
    return [socket.events.length, socket.state, socket.last('error')?.error_type]
  })
  // The seven events of a reply, and with them accepted, two statuses and done.
  const whole = order.length + 4
  expect(sockets).toEqual([
    [4, 'cut', undefined],
    [4, 'open', undefined],
    [2, 'ended', 'server_busy'],
    [whole, 'ended', undefined],
  ])
  // Trouble with a socket doesn't stop the reply behind it: the cut and the silent one are stored
  // like the last, which makes three messages and three replies. Only the refused turn left
  // nothing.
  expect(history()).toHaveLength(6)
})
