/*
 * Takes a chat session through one awkward situation per test, on a test clock and a network in
 * memory. A test gets its device and helpers from setUp, talks with say or ask, changes the writer
 * or the network, lets time pass, and compares the rows, the composer and often the number of
 * counted turns. In the expected rows "> " marks the user's words, "…" a reply that is still
 * coming, and brackets the reason why one ended. A reload or a leave replaces device.page, so a
 * page taken before it is the old one.
 */
import { beforeAll, beforeEach, expect, test, vi } from 'vitest'
import { chatIdOf } from '@/chat/session'
import { loadTexts } from '@/i18n'
import { accounts } from '../../frame/account'
import { userDefines } from '../../chat/settings/userDefine'
import { promptOf } from '../../chat/writer/prompt/prompt'
import { addMessage, lastMessage } from '../../chat/message'
import { writerOf } from '../TestService'
import { lookAgain, type Device } from './device'
import { continuationOf, rewriteOf } from './requests'
import { setUp } from './setUp'

beforeAll(() => loadTexts(['session']))
beforeEach(() => void vi.spyOn(console, 'warn').mockReturnValue())

const notSent = "Your message wasn't sent. It's back in the text box."

test.each([false, true])(
  'a new reply replaces the old one only when it stands (%s)',
  async (plain) => {
    const { device, clock, say, ask, shown, answerWith } = await setUp({ plain })
    await say('Hello')
    answerWith(writerOf(clock, ['Good ', 'night.']))
    device.page.room.setInputContent('And tomorrow?')
    // After 80 milliseconds no new word has come: the old reply still stands, with the waiting row
    // below it.
    await ask(rewriteOf(device.page.room.talkList)!, 80)
    expect(shown()).toEqual(['> Hello', 'Good evening.', '…'])
    await device.wait(1000)
    expect(shown()).toEqual(['> Hello', 'Good night.'])

    // Fails without writing a word, so the reply from before has to stay, with the error below it.
    answerWith((_task, pen) => {
      pen.fail('rate_limit')
      return () => {}
    })
    await ask(rewriteOf(device.page.room.talkList)!)
    expect(shown()).toEqual([
      '> Hello',
      'Good night.',
      expect.stringMatching(/^ \((rate|rewrite)_/),
    ])
    expect(device.page.room.composer).toBe('And tomorrow?')
  },
)

test('a new try takes away at once what told that the model was out of reach', async () => {
  const { device, clock, say, ask, shown, answerWith } = await setUp()
  answerWith((_task, pen) => {
    pen.fail('service_unavailable')
    return () => {}
  })
  await say('Hello')
  expect(shown()).toEqual(['> Hello', ' (error)'])
  answerWith(writerOf(clock, ['Good ', 'evening.']))
  // The error is the last row, so the message it belongs to is the second from the end.
  const chatId = chatIdOf(device.page.room.talkList.at(-2)!)
  // Looks after 40 milliseconds, before the first word, to see that the error goes with the new
  // try and not with its success.
  await ask({ kind: 'retry_generation', chatId, message: 'Hello' }, 40)
  expect(shown()).toEqual(['> Hello', '…'])
  await device.wait(1000)
  expect(shown()).toEqual(['> Hello', 'Good evening.'])
})

test('a continuation leaves what the user has typed', async () => {
  const { device, clock, say, ask, shown, answerWith } = await setUp()
  await say('Hello')
  device.page.room.setInputContent('Wait')
  answerWith(writerOf(clock, ['Sit down.']))
  await ask(continuationOf(device.page.room.talkList)!)
  expect(shown()).toEqual(['> Hello', 'Good evening.', 'Sit down.'])
  expect(device.page.room.composer).toBe('Wait')
})

test('a stopped reply refuses nobody: the next message waits for its end', async () => {
  // After 200 milliseconds three of the nine digits are shown. The second message is sent right
  // after the stop, without a pause for the first reply to end.
  const { device, say, shown, counted } = await setUp({ pieces: [...'123456789'] })
  await say('Count', 200)
  device.page.session.onActionBtnClick()
  await say('Again')
  expect(shown()).toEqual(['> Count', '123 (user_stop)', '> Again', '123456789'])
  expect(counted()).toBe(2)
})

test('a stop that nobody heard is told again after a restart', async () => {
  const { device, say, shown } = await setUp({ pieces: Array(40).fill('la ') })
  await say('Sing', 200)
  // Offline before the stop, so that the service can't hear of it. The reload brings a network
  // that is online again, while the storage stays and still knows the stop.
  device.page.network.isOffline = true
  device.page.session.onActionBtnClick()
  await device.wait(200)
  device.reload()
  await device.wait(500)
  expect(shown()).toEqual(['> Sing', expect.stringMatching(/^(la ){3,12} \(user_stop\)$/)])
  // Nothing left in the storage means that the stop has been told and needs no third try.
  expect(device.storage.keys()).toEqual([])
})

test.each([
  { inPasses: false, stands: /^(la ){3,12} \(user_stop\)$/ },
  { inPasses: true, stands: /^(la ){40}$/ },
])('a reply whose user leaves ends, unless it has several passes: $inPasses', async (set) => {
  const { device, say, shown } = await setUp({ pieces: Array(40).fill('la ') })
  // Set before the message is sent. The user is away for three seconds in both cases; only the
  // reply in several passes reaches all forty pieces.
  device.page.room.multiPassEffective = set.inPasses
  await say('Sing', 200)
  await device.leave(3000)
  await device.wait(500)
  expect(shown()).toEqual(['> Sing', expect.stringMatching(set.stands)])
})

test.each<[string, (device: Device) => unknown]>([
  ['a look at another app', () => {}],
  [
    'a tunnel',
    async (device) => {
      const { network } = device.page
      network.isOffline = true
      network.cut()
      await device.wait(8000)
      network.isOffline = false
    },
  ],
  [
    'a gateway that fails',
    async (device) => {
      // Stays in place during the eight seconds, until the test puts its own call there after the
      // event.
      device.page.network.call = async () => ({ statusCode: 502, data: '' })
      lookAgain(device)
      await device.wait(8000)
    },
  ],
  ['a reload', (device) => device.reload()],
])('a reply that takes seven minutes outlasts %s after five', async (_, happens) => {
  const { device, service, clock, say, shown, answerWith } = await setUp()
  // Stretches each pause of the writer 200 times, which puts about ten seconds between two words.
  // The 42 words then take some 420 seconds, and 33 of them stand after 331 to 339.
  const slowly = {
    ...clock,
    after: (pause: number, work: () => void) => clock.after(pause * 200, work),
  }
  answerWith(writerOf(slowly, Array(42).fill('la ')))
  await say('Sing', 325_000)
  await happens(device)
  // The record is at hand before the line is.
  device.page.network.call = async (method, path, sent) => {
    // Asks the service directly, without the network's travel time.
    const { status, data } = service.call(method, path, { ...sent })
    return { statusCode: status, data }
  }
  lookAgain(device)
  await device.wait(6000, 10)
  expect(shown()).toEqual(['> Sing', expect.stringMatching(/^(la ){33}…$/)])
  // Two more minutes go past the 420 seconds that the whole reply needs.
  await device.wait(120_000)
  expect(shown()).toEqual(['> Sing', 'la '.repeat(42)])
  expect(device.page.room.notices).toEqual([])
})

test('a reply that took too long holds nobody up who leaves and comes back', async () => {
  const { device, clock, say, shown, answerWith } = await setUp()
  // Neither writes nor ends, and does nothing when it is cancelled. The turn can only be given up
  // by the page.
  answerWith(() => () => {})
  await say('Sing')
  await device.wait(300_000, 1000)
  device.page.session.resumePendingOperationOnForeground()
  await device.wait(5000)
  expect(device.page.session.isTimelineMutationBlocked).toBe(false)
  await device.leave(500)
  answerWith(writerOf(clock, ['La.']))
  await say('Again', 5000)
  expect(shown().slice(-2)).toEqual(['> Again', 'La.'])
})

test('a reply that took too long and was never named holds nobody up, either', async () => {
  const { device, clock, say, shown, answerWith } = await setUp()
  answerWith(() => () => {})
  // The line breaks 30 milliseconds after sending, before the page has learned what the reply is
  // called.
  await say('Sing', 30)
  device.page.network.isOffline = true
  device.page.network.cut()
  // With the network away for longer than five minutes, the page can't ask what became of the
  // turn.
  await device.wait(400_000, 1000)
  device.page.network.isOffline = false
  await device.leave(500)
  answerWith(writerOf(clock, ['La.']))
  await say('Again', 5000)
  expect(shown().slice(-2)).toEqual(['> Again', 'La.'])
})

test('a message that the history has shown does not come back to the composer, too', async () => {
  const { device, say, shown } = await setUp({ plain: true, pieces: Array(40).fill('la ') })
  await say('Sing', 60)
  device.reload()
  const { network, room, session } = device.page
  // The hook fires when the new page's socket opens, so no frame of the reply gets through on it.
  // It stays set and silences later sockets, too.
  network.onFrame = () => network.hang()
  await device.wait(200)
  expect(shown()).toEqual(['> Sing', '…'])
  // The stop is pressed offline, where a message without confirmation would return to the
  // composer. This one has been seen in the history, so it must stand there alone.
  network.isOffline = true
  session.onActionBtnClick()
  await device.wait(200)
  expect([shown(), room.composer]).toEqual([['> Sing'], ''])
})

test('what another tab sends while a reply is written is told, or stands in a composer', async () => {
  const { device, say, answerWith, clock } = await setUp()
  answerWith(writerOf(clock, Array(40).fill('on ')))
  // A second page on the same storage and conversation, with its own clock and network. The first
  // remains device.page.
  const tab = device.openPage()
  await device.wait(200)
  await say('From here', 300)
  tab.room.setInputContent('From there')
  tab.session.send()
  await device.wait(100)
  // The tab closes 100 milliseconds after sending. Its clock stops before the cut, so that it
  // can't react to the lost line any more.
  tab.clock.stop()
  tab.network.cut()
  await device.wait(20_000)
  const { room } = device.openPage(tab.room.composer)
  await device.wait(20_000)
  // Either place will do; what counts is that the words are not gone.
  expect([...room.texts, room.composer].join()).toContain('From there')
})

test('a message that arrived without an answer is not paid twice', async () => {
  const { device, say, shown, counted } = await setUp({ plain: true })
  await say('Hello', 30)
  device.page.network.isOffline = true
  device.page.network.cut()
  // Without records the page can't find out that the message arrived, and gives it back with a
  // notice.
  await device.wait(30_000)
  expect(device.page.room).toMatchObject({ composer: 'Hello', notices: [notSent] })

  device.page.network.isOffline = false
  device.page.session.send()
  await device.wait(3000)
  expect(shown()).toEqual(['> Hello', 'Good evening.'])
  expect(device.page.room.composer).toBe('')
  // The same text was sent twice, yet it is one message, one reply and one counted turn.
  expect(counted()).toBe(1)
})

test('a message that waited in a room that was left is sent by the next one alone', async () => {
  const { device, shown, counted } = await setUp()
  const { session, room } = device.page
  room.setInputContent('Hello')
  await device.leave()
  // This is the session of the room that was left. Its draft has moved to the new page, so a send
  // from here must not add a second message.
  session.send()
  device.page.session.send()
  await device.wait(3000)
  expect([shown(), counted()]).toEqual([['> Hello', 'Good evening.'], 1])
})

test('a message that never left goes out after a restart, and stands before its reply', async () => {
  const { device, say, shown, counted } = await setUp({ plain: true, pieces: [...'123456789'] })
  // The hook fires when the socket opens. What the page sends at that moment is still on its way
  // and is lost with the cut, so the new page has to send it. That page's network has no hook, so
  // it reloads once.
  device.page.network.onFrame = () => device.reload()
  await say('Hello', 500)
  expect(shown()).toEqual(['> Hello', expect.stringMatching(/^1.*…$/)])
  await device.wait(1000)
  expect(shown()).toEqual(['> Hello', '123456789'])
  expect(counted()).toBe(1)
})

test('text that comes back stands above what was typed since', async () => {
  const { device, say, shown } = await setUp()
  device.page.network.isOffline = true
  await say('Hello', 0)
  // Typed before the failure is known, so the returned text meets a composer that isn't empty. The
  // older text goes first, on a line of its own.
  device.page.room.setInputContent('Are you there?')
  await device.wait(1000)
  expect(device.page.room.composer).toBe('Hello\nAre you there?')
  expect(shown()).toEqual([])
})

test('a device that stores nothing sends nothing, and says so', async () => {
  const { device, say, shown, counted } = await setUp()
  // Only writing fails, as in a browser whose storage is full. What can't be remembered must not
  // be sent, since it could be lost without a trace.
  device.storage.set = () => {
    throw new DOMException('The quota is exceeded', 'QuotaExceededError')
  }
  await say('Hello')
  expect(device.page.room).toMatchObject({ composer: 'Hello', notices: [notSent] })
  expect([shown(), counted()]).toEqual([[], 0])
})

test('an unreadable entry is removed, an incomplete one gives its text back', async () => {
  const { device } = await setUp()
  const key = `vx:activeStream:${device.conversationId}`
  device.storage.set(key, 'torn')
  // No time passes before the check: the torn entry has to go while the page opens.
  device.reload()
  expect(device.storage.keys()).toEqual([])
  // This entry is readable but lacks parts, so its turn can't be resumed. The text is all that can
  // be saved from it.
  device.storage.set(key, { version: 2, pendingPayload: { message: 'Hello' }, updatedAt: 1 })
  device.reload()
  expect(device.storage.keys()).toEqual([])
  expect(device.page.room).toMatchObject({ composer: 'Hello', notices: [notSent] })
})

test('expired mods hold a message until its user agrees', async () => {
  const { device, service, say, shown, counted } = await setUp()
  service.letModExpire()
  await say('Hello')
  const { session, room } = device.page
  expect([shown(), room.composer, session.view.modExpiry?.step]).toEqual([[], 'Hello', 'asking'])

  // Refusing settles nothing for good: the next send asks again.
  session.cancelModExpiryAcknowledgement()
  session.send()
  expect(session.view.modExpiry).toMatchObject({
    step: 'asking',
    expiredMods: [{ nameEn: 'Borrowed Compass', canRenew: true }],
  })
  // The user goes on typing while the question is open. Consent covers only the "Hello" that was
  // held, so the second line stays in the composer.
  room.setInputContent('Hello\nAnd how are you?')
  session.continueWithoutExpiredMods()
  await device.wait(1000)
  expect(shown()).toEqual(['> Hello', 'Good evening.'])
  expect([room.composer, counted()]).toEqual(['And how are you?', 1])
})

test('a rollback is repeated until it is done, under one id', async () => {
  const { device, say, shown, counted } = await setUp()
  await say('Hello')
  await say('And now?')
  // The third row is the second message, so "Hello" and its reply stay.
  const target = device.page.room.talkList[2]!
  device.page.network.isOffline = true
  device.page.session.loadConversation(String(target.chatId ?? target.id))
  await device.wait(3000)
  // A send during the unfinished rollback is refused with a notice and must leave no row behind.
  await say('Too early', 100)
  expect(device.page.room.notices).toEqual([
    'Please wait for the current chat operation to finish.',
  ])
  device.page.network.isOffline = false
  await device.wait(10_000)
  expect(shown()).toEqual(['> Hello', 'Good evening.'])
  expect([counted(), device.storage.keys()]).toEqual([3, []])
})

test('a message is given back only when the records lacked it for two seconds', async () => {
  const { device, say } = await setUp()
  const { room, session, network } = device.page
  // Cuts each socket as soon as it opens, so the page can learn of the message only from the
  // records.
  network.onFrame = () => network.cut()
  await say('Hello', 100)
  // Five looks, 150 milliseconds apart, end about 850 milliseconds after sending. Many looks in a
  // short time must not count as two seconds of absence.
  for (let times = 0; times < 5; times++) {
    session.resumePendingOperationOnForeground()
    await device.wait(150)
  }
  expect(room.composer).toBe('')
  await device.wait(2500)
  expect(room).toMatchObject({ composer: 'Hello', notices: [notSent] })
})

/** More was said than a reply reads. */
async function setUpLongTalk() {
  const all = await setUp()
  const { service, device } = all
  const { conversationId } = device
  const { accountId } = service.account
  // Lets the service sum up by itself, for this account and role.
  service.store.put(userDefines, { accountId, roleId: 'mei-lantern', autoCompactEnabled: true })
  for (let count = 1; count <= 40; count++) {
    const message = { chatRole: 'USER', chatMessage: `${count}`, createTime: '' } as const
    // Written straight into the store, so that no turn runs and no reply stands between the forty
    // messages.
    addMessage(service.store, { chatId: `m${count}`, conversationId, ...message })
  }
  return all
}

test('a long story is summed up before it goes on', async () => {
  const { device, clock, say, ask, shown, answerWith } = await setUpLongTalk()
  const reply = writerOf(clock, ['Good ', 'evening.'])
  const recap = writerOf(clock, ['They ', 'counted.'])
  // One number for each call of the writer: the recap, the reply, its rewrite and the next reply.
  // The rewrite reads as much as the reply it replaces; the next one reads two more, as a reply
  // and a message have been added.
  const read: number[] = []
  answerWith((task, pen) => {
    read.push(promptOf(task).said.filter(({ isAside }) => !isAside).length)
    return (task.isRecap ? recap : reply)(task, pen)
  })
  // Looks after 100 milliseconds, while the recap is still being written.
  await say('Hello', 100)
  expect(device.page.session.view.compactStatus).toBe('compacting')
  await device.wait(1000)
  await ask(rewriteOf(device.page.room.talkList)!)
  expect(shown().slice(-3)).toEqual(['> Hello', 'They counted.', 'Good evening.'])
  await say('And now?')
  expect(shown().slice(-2)).toEqual(['> And now?', 'Good evening.'])
  // The recap reads what the replies no longer do.
  expect(read).toEqual([20, 22, 22, 24])
})

test.each([
  ['', ['They counted.']],
  [' that came to nothing', []],
])('below a recap%s one sees that a reply is on its way, also after a reload', async (_, told) => {
  const { device, clock, say, shown, answerWith } = await setUpLongTalk()
  const recap = writerOf(clock, told)
  // Forty pieces go before the words, so the reply is still on its way when the rows are compared,
  // before and after the reload.
  const slowReply = writerOf(clock, [...Array<string>(40).fill(''), 'Good evening.'])
  answerWith((task, pen) => (task.isRecap ? recap : slowReply)(task, pen))
  await say('Hello')
  expect(shown()).toEqual(['> Hello', ...told, '…'])
  device.reload()
  await device.wait(500)
  // The new page has loaded earlier messages as well, so only the end is compared: three rows with
  // a recap, two without.
  expect(shown().slice(-2 - told.length)).toEqual(['> Hello', ...told, '…'])
  await device.wait(2000)
  expect(shown().slice(-2 - told.length)).toEqual(['> Hello', ...told, 'Good evening.'])
})

test('a line that is lost for a moment doesn’t hide that a story is being summed up', async () => {
  const { device, clock, say, shown, answerWith } = await setUpLongTalk()
  // Eighty pieces ahead of the words keep the recap going for more than the two seconds after the
  // cut.
  const slowRecap = writerOf(clock, [...Array<string>(80).fill(''), 'They counted.'])
  const reply = writerOf(clock, ['Good evening.'])
  answerWith((task, pen) => (task.isRecap ? slowRecap : reply)(task, pen))
  await say('Hello', 100)
  device.page.network.cut()
  await device.wait(2000)
  expect(device.page.session.view.compactStatus).toBe('compacting')
  await device.wait(5000)
  // The status must also be cleared once the recap is done, though the line broke in between.
  expect(device.page.session.view.compactStatus).toBe('')
  expect(shown().slice(-3)).toEqual(['> Hello', 'They counted.', 'Good evening.'])
})

test('what was summed up while one read shows above the next reply, once, and stays there', async () => {
  const { device, service, clock, say, ask, shown, answerWith } = await setUp()
  const { accountId } = service.account
  service.store.put(userDefines, { accountId, roleId: 'mei-lantern', autoCompactEnabled: true })
  const reply = writerOf(clock, ['Good evening.'])
  const recap = writerOf(clock, ['They counted.'])
  answerWith((task, pen) => (task.isRecap ? recap : reply)(task, pen))
  // True once the newest stored message is a summary, one made after a reply and ahead of the next
  // message.
  const isToldAhead = () => lastMessage(service.store, device.conversationId)?.isSummary
  // Talks until the service has summed up ahead of time. Nothing else ends this loop, so it relies
  // on the setting above.
  for (let count = 1; !isToldAhead(); count++) await say(`${count}`)
  device.reload()
  await device.wait(1000)
  // Below the newest reply stands what belongs to it.
  expect(shown().at(-1)).toBe('Good evening.')
  const last = ['> Hello', 'They counted.', 'Good evening.']
  await say('Hello')
  expect(shown().slice(-3)).toEqual(last)
  // The rewrite replaces only the reply; the recap above it must neither go nor be told again.
  await ask(rewriteOf(device.page.room.talkList)!)
  expect(shown().slice(-3)).toEqual(last)
  device.reload()
  await device.wait(1000)
  expect(shown().slice(-3)).toEqual(last)
  expect(shown().filter((row) => row === 'They counted.')).toHaveLength(1)
})

test('a preparation that broke off is taken up again in its own row', async () => {
  const { device, service, clock, say, shown, answerWith } = await setUp()
  // Reports a stage and then falls silent, so the turn is still in preparation when the service
  // closes the chat.
  answerWith((_task, pen) => {
    pen.prepare({ stage: 'drafting' })
    return () => {}
  })
  await say('Plan the heist')
  service.chat.close()
  await device.wait(1000)
  const row = device.page.room.talkList.at(-1)!
  expect(row).toMatchObject({ agentInterrupted: true, prepTrail: ['Drafting this reply'] })

  answerWith(writerOf(clock, ['First, the map.']))
  device.page.room.setInputContent('Hurry')
  // With an interrupted row at the end, the button takes that row up again instead of sending the
  // draft. "Hurry" therefore stays, and no new message appears.
  device.page.session.onActionBtnClick()
  await device.wait(1000)
  expect(shown()).toEqual(['> Plan the heist', 'First, the map.'])
  expect(device.page.room.composer).toBe('Hurry')
})

test('a turn whose outcome never shows lets go of the composer after five minutes', async () => {
  const { device, say, answerWith } = await setUp()
  answerWith(() => () => {})
  await say('Hello')
  // Each further socket is cut on opening, so the page keeps trying without ever learning the
  // outcome.
  device.page.network.onFrame = () => device.page.network.cut()
  device.page.network.cut()
  // Just under five minutes the composer is still held; another minute takes it past the limit.
  await device.wait(290_000, 1000)
  expect(device.page.session.isTimelineMutationBlocked).toBe(true)
  await device.wait(60_000, 1000)
  expect(device.page.session.isTimelineMutationBlocked).toBe(false)
  expect(device.page.room.notices).toHaveLength(1)
})

test.each([false, true])(
  'two messages that nobody has confirmed outlive a stop and a slow history (%s)',
  async (plain) => {
    const { device, say, counted } = await setUp({ plain })
    // Sockets stay open but silent from the moment they open, so "First" gets no confirmation.
    device.page.network.onFrame = () => device.page.network.hang()
    await say('First', 200)
    device.reload()
    // Set on the reloaded page only. The page opened by the leave below is quick again, while
    // answers to the old one still come late.
    device.page.network.lateness = () => 5000
    await device.wait(100)
    device.page.session.onActionBtnClick()
    await say('Second', 100)
    await device.leave(200)
    await device.wait(60_000, 500)
    const { room } = device.page
    // Rows come first and lines of the composer after them. Each text has to be found once,
    // wherever it ended up.
    const places = [...room.talkList.map(({ content }) => content), ...room.composer.split('\n')]
    expect(places.filter((text) => text === 'First' || text === 'Second')).toEqual([
      'Second',
      'First',
    ])
    expect(counted()).toBe(1)
  },
)

test('a rewind goes on in the room that is opened before its answer', async () => {
  const { device, say, shown } = await setUp()
  await say('Hello')
  await say('And now?')
  // The answer takes over a second, but the room is left after half of one, so the new page opens
  // while the rewind is under way.
  device.page.network.lateness = () => 1000
  device.page.session.loadConversation(String(device.page.room.talkList[2]!.id))
  await device.leave(500)
  await device.wait(2000)
  await say('Again')
  expect(shown()).toEqual(['> Hello', 'Good evening.', '> Again', 'Good evening.'])
})

test('a new reply that no network asks for leaves the composer alone, and says what failed', async () => {
  const { device, say, ask, shown } = await setUp()
  await say('Hello')
  device.page.network.isOffline = true
  // The second failure must replace the error row of the first, not add another.
  for (let tries = 0; tries < 2; tries++) {
    await ask(rewriteOf(device.page.room.talkList)!)
    expect(shown()).toEqual(['> Hello', 'Good evening.', ' (network_error)'])
  }
  // A rewrite has no typed text to give back, so neither the composer nor the notices may change.
  expect(device.page.room).toMatchObject({ composer: '', notices: [] })
  device.page.network.isOffline = false
  await ask(rewriteOf(device.page.room.talkList)!)
  expect(shown()).toEqual(['> Hello', 'Good evening.'])
})

test.each([false, true])(
  'a refused message tells why, once, and can be sent again (%s)',
  async (plain) => {
    const { device, service, say, shown } = await setUp({ plain })
    const refuse = { side: 'socket', kind: 'refuse', errorType: 'server_busy' } as const
    // One refusal is queued per try. The second must leave a single error row again, and the text
    // once in the composer.
    for (let tries = 0; tries < 2; tries++) {
      service.chat.troubles.push(refuse)
      await say('Hello', 10_000)
      expect(shown()).toEqual([' (server_error)'])
      expect(device.page.room.composer).toBe('Hello')
    }
    expect(device.page.room.talkList.at(-1)).toMatchObject({ allowedActions: ['retry'] })
    await say('Hello')
    expect(shown()).toEqual(['> Hello', 'Good evening.'])

    // No refusal is queued this time: the turn is turned down because the account has nothing left
    // to spend.
    service.store.put(accounts, { ...service.account, score: 0 })
    device.page.room.model = 'willow-mini'
    await say('And now?', 10_000)
    expect(shown().at(-1)).toBe(' (insufficient_credits)')
  },
)

test.each([false, true])('a reply goes on as soon as the network is back (%s)', async (plain) => {
  const { device, say, shown } = await setUp({ plain, pieces: Array(600).fill('la ') })
  const { network, session } = device.page
  // Splitting gives one part more than there are pieces, hence the subtraction.
  const sung = () => shown()[1]!.split('la ').length - 1
  await say('Sing')
  // In the first round the app is told to look again and has 300 milliseconds; in the second it
  // must find out by itself within 5500.
  for (const tellsBack of [true, false]) {
    network.isOffline = true
    network.cut()
    const before = sung()
    await device.wait(10_000)
    expect(sung()).toBe(before)
    network.isOffline = false
    if (tellsBack) session.resumePendingOperationOnForeground()
    await device.wait(tellsBack ? 300 : 5500)
    // The service goes on writing during the ten seconds offline. More than 190 new pieces show
    // that the page catches up on these, too, and doesn't just go on from now.
    expect(sung()).toBeGreaterThan(before + 190)
  }
  network.hang()
  await device.wait(1500)
  session.resumePendingOperationOnForeground()
  await device.wait(5000)
  expect(shown()).toEqual(['> Sing', 'la '.repeat(600)])
})

test('a reply goes on soon after its line has fallen silent', async () => {
  const { device, say, shown } = await setUp({ pieces: Array(600).fill('la ') })
  await say('Sing')
  device.page.network.hang()
  // Counts characters, three to a piece: 500 more are about 167 pieces. Nobody tells the page to
  // look again here, so it must notice the silence itself.
  const before = shown()[1]!.length
  await device.wait(10_000)
  expect(shown()[1]!.length).toBeGreaterThan(before + 500)
})

test.each([false, true])(
  'a reply is told to be complete once, however it came (%s)',
  async (plain) => {
    const { device, clock, say, shown, answerWith } = await setUp({ plain })
    const { room, network } = device.page
    // Watches this room alone, so the test must not reload or leave.
    const finished = vi.spyOn(room, 'onReplyFinished')
    await say('Hello', 5000)
    expect(finished).toHaveBeenCalledTimes(1)

    answerWith(writerOf(clock, [...'123456789']))
    await say('Count', 150)
    // Hanging closes nothing, so the page sees an open line without frames while its calls fail.
    network.isOffline = true
    network.hang()
    await device.wait(5000)
    network.isOffline = false
    await device.wait(60_000, 500)
    expect(shown()).toEqual(['> Hello', 'Good evening.', '> Count', '123456789'])
    // The count runs on from the first reply: two calls are one for each.
    expect(finished).toHaveBeenCalledTimes(2)
  },
)

test('of two messages that came back, only the one that never arrived goes out', async () => {
  const { device, say, shown, counted } = await setUp({ plain: true })
  await say('First', 60)
  device.page.network.isOffline = true
  await device.leave(1000)
  // The leave has opened a page whose network is online, so it has to be taken offline again.
  device.page.network.isOffline = true
  await say('Second', 200)
  expect(device.page.room.composer).toBe('First\nSecond')
  device.page.network.isOffline = false
  // Both texts stand in the composer, but "First" had reached the service. Sending must tell them
  // apart: two counted turns, not three.
  device.page.session.onActionBtnClick()
  await device.wait(2000)
  expect(shown()).toEqual(['> First', 'Good evening.', '> Second', 'Good evening.'])
  expect([device.page.room.composer, counted()]).toEqual(['', 2])
})

test.each([
  ['hides', true, 200],
  ['doubles', true, 60],
  ['hides', false, 200],
])(
  'a page of the history that is older than a reply never %s it (%s)',
  async (_, plain, moment) => {
    const { device, clock, say, ask, shown, answerWith } = await setUp({ plain })
    const { network, room } = device.page
    // Bound to its network, because the method uses private members and would fail without it.
    const call = network.call.bind(network)
    async function loadSlowly() {
      // Holds the answer back for three seconds after the service gave it. The page of the history
      // is then older than what the reply has become since.
      network.call = async (...sent) => {
        const answer = await call(...sent)
        await new Promise<void>((arrived) => clock.after(3000, arrived))
        return answer
      }
      void room.reloadHistory()
      // The request has already taken the slow call, since reloadHistory runs up to it without a
      // pause. Later calls are quick again.
      network.call = call
      await device.wait(5000)
    }
    answerWith(writerOf(clock, [...'123456789']))
    await say('Count', moment)
    await loadSlowly()
    expect(shown()).toEqual(['> Count', '123456789'])
    answerWith(writerOf(clock, [...'987654321']))
    // The same with a rewrite, where the outdated page still holds the reply that is being
    // replaced.
    await ask(rewriteOf(room.talkList)!, moment)
    await loadSlowly()
    expect(shown()).toEqual(['> Count', '987654321'])
  },
)
