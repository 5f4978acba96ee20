/*
 * Checks how two devices in one conversation keep up with each other: what a room takes over when
 * its user looks again, and when a removal is refused because the other device went on. Phone and
 * laptop share one service and one clock, so a wait on either lets time pass for both. Typically
 * the laptop acts, the phone comes back or asks for a removal, and the texts its room shows are
 * compared.
 */
import { beforeAll, beforeEach, expect, test, vi } from 'vitest'
import { chatIdOf } from '@/chat/session'
import { loadTexts } from '@/i18n'
import { accounts } from '../../frame/account'
import { writerOf } from '../TestService'
import { Device, lookAgain } from './device'
import { rewriteOf } from './requests'
import { setUp } from './setUp'

beforeAll(() => loadTexts(['session']))
beforeEach(() => void vi.spyOn(console, 'warn').mockReturnValue())

/** The phone shows "Hello" and its reply, and so does the laptop, on which its user goes on. */
async function setUpTwoDevices(plain = false) {
  // What stays in rest, such as ask and shown, is bound to the phone, as is say. The laptop acts
  // through goOn or its own page.
  const { device: phone, service, clock, say, ...rest } = await setUp({ plain })
  await say('Hello')
  const laptop = new Device(service, clock, undefined, phone.conversationId)
  await laptop.wait(200)
  const { accountId } = service.account
  return {
    ...rest,
    phone,
    laptop,
    service,
    say,
    async goOn(text = 'And now?') {
      laptop.page.room.setInputContent(text)
      laptop.page.session.send()
      await laptop.wait(1000)
    },
    // The 400 pieces make a reply long enough to be still under way a few seconds after it began,
    // and finished after 20 seconds more.
    sing: () => rest.answerWith(writerOf(clock, Array(400).fill('la '))),
    async comeBack() {
      lookAgain(phone)
      await phone.wait(500)
    },
    /** Confirms that "Hello" and what follows, or another message, may go, after something has happened. */
    askDuring: (event: () => unknown, first = phone.page.room.talkList[1]!) =>
      phone.page.session.askToRemove(first, async () => {
        // The event runs inside the confirmation, while the question is still open. The answer is
        // then yes in any case, so a false result can only come from what happened meanwhile.
        await event()
        return true
      }),
    score: () => service.store.get(accounts, accountId)!.score,
  }
}

const song = 'la '.repeat(400)
/**
 * Texts of the user begin with "> ", replies have no mark. A reply still being written ends in
 * "…", and a stopped one in its reason, as in "(user_stop)".
 */
const before = ['> Hello', 'Good evening.']
const withNews = [...before, '> And now?', 'Good evening.']
const wentOn = 'This chat went on on another device. Nothing was removed.'

test('a room that comes back shows what was said elsewhere, and what is gone', async () => {
  const { phone, laptop, goOn, comeBack, shown } = await setUpTwoDevices()
  const { room } = phone.page
  const reload = vi.spyOn(room, 'reloadHistory')
  room.composer = 'Half a sen'
  await comeBack()
  // Nothing was said elsewhere yet, so coming back must not load the history again.
  expect(reload).not.toHaveBeenCalled()
  await goOn()
  expect(shown()).toEqual(before)
  await comeBack()
  expect([shown(), room.composer]).toEqual([withNews, 'Half a sen'])
  // Going back to a message keeps that message and drops what follows. Row 0 is the greeting, 1
  // "Hello", 2 its reply, so the laptop's second turn goes and the phone must drop it too.
  laptop.page.session.loadConversation(chatIdOf(laptop.page.room.talkList[2]!))
  await laptop.wait(500)
  await comeBack()
  expect(shown()).toEqual(before)
})

test.each([
  ['at the next visit', lookAgain],
  ['at the end', (phone: Device) => phone.page.session.showHeldNews()],
])('who reads further up is shown only news that join on, and the rest %s', async (_, find) => {
  const { phone, goOn, comeBack, shown } = await setUpTwoDevices()
  phone.page.room.isReadingBack = true
  await goOn()
  await comeBack()
  expect(shown()).toEqual(withNews)
  // Eight more turns are too many to join on to what the room shows, so it stays as it was instead
  // of showing a gap.
  for (let count = 1; count <= 8; count++) await goOn(`${count}`)
  await comeBack()
  expect(shown()).toEqual(withNews)
  phone.page.room.isReadingBack = false
  find(phone)
  await phone.wait(500)
  expect(shown().slice(-2)).toEqual(['> 8', 'Good evening.'])
})

test.each([false, true])('a new reply removes only what its device shows (%s)', async (plain) => {
  const { phone, goOn, ask, shown, score } = await setUpTwoDevices(plain)
  const { room } = phone.page
  room.model = 'willow-mini'
  await goOn()
  // Read after the laptop's turn, so that a later difference comes from the phone's requests
  // alone.
  const paid = score()
  // The phone still shows "Hello" and one reply, and replacing that reply would also remove the
  // laptop's turn. The request is refused, costs nothing and brings the unseen turn into the room.
  await ask(rewriteOf(room.talkList)!, 5000)
  expect([shown(), room.notices]).toEqual([withNews, [wentOn]])
  expect(score()).toBe(paid)
  // Now the phone shows the later turn, so replacing the first reply may remove it. The new reply
  // has the same words, hence the same texts as at the start, but the score falls.
  await ask(rewriteOf(room.talkList.slice(0, 3))!)
  expect(shown()).toEqual(before)
  expect(score()).toBeLessThan(paid)
})

test('a rewind removes only what its device shows', async () => {
  const { phone, goOn, shown } = await setUpTwoDevices()
  const { room, session } = phone.page
  const rewind = async () => {
    session.loadConversation(chatIdOf(room.talkList[1]!))
    await phone.wait(500)
  }
  await goOn()
  await rewind()
  expect([shown(), room.notices]).toEqual([withNews, [wentOn]])
  // The same rewind passes the second time because the first, refused one has shown the laptop's
  // turn. The list of notices stays at one.
  await rewind()
  expect([shown(), room.notices]).toEqual([['> Hello'], [wentOn]])
})

test('a rewind that finds the network hours later removes nothing that came since', async () => {
  const { phone, goOn, shown } = await setUpTwoDevices()
  phone.page.network.isOffline = true
  phone.page.session.loadConversation(chatIdOf(phone.page.room.talkList[1]!))
  await phone.wait(100)
  // The rewind is still unsent when the page's clock stops, and the laptop goes on meanwhile.
  // After the reload it must be judged by what the phone showed when it was asked for, and no
  // trace of it may stay in storage.
  phone.page.clock.stop()
  await goOn()
  await phone.wait(3 * 3600_000, 60_000)
  phone.reload()
  await phone.wait(500)
  expect([shown(), phone.page.room.notices]).toEqual([withNews, [wentOn]])
  expect(phone.storage.keys()).toEqual([])
})

test.each([false, true])(
  'a look from another device stops no reply, nor writes it down there (%s)',
  async (plain) => {
    const { phone, laptop, goOn, sing } = await setUpTwoDevices(plain)
    sing()
    await goOn('Sing')
    await phone.leave(200)
    await phone.wait(300)
    // By this second leave the phone has been back for 300 ms and may have taken up the laptop's
    // reply. Leaving must neither stop that reply nor store anything about it.
    await phone.leave(200)
    expect(phone.storage.keys()).toEqual([])
    await laptop.wait(20_000)
    expect(laptop.page.room.texts.slice(-2)).toEqual(['> Sing', song])
  },
)

test('who gave up on a reply and leaves stops no later one of another device', async () => {
  const { phone, laptop, goOn, say, sing, answerWith } = await setUpTwoDevices()
  let end = () => {}
  answerWith((_task, pen) => {
    // Keeps the pen of the unfinished reply, so that the test can end it by hand long after the
    // phone has given up on it.
    end = () => pen.fail('timeout')
    return () => {}
  })
  // Just over five minutes, after which the phone no longer waits for the reply and its timeline
  // is free again.
  await say('Sing', 301_000)
  lookAgain(phone)
  await phone.wait(5000)
  expect(phone.page.session.isTimelineMutationBlocked).toBe(false)
  end()
  sing()
  await goOn('Sing')
  await phone.leave(200)
  await laptop.wait(20_000)
  expect(laptop.page.room.texts.at(-1)).toBe(song)
})

test.each<[string, (phone: Device) => unknown, unknown]>([
  ['nothing', () => {}, song],
  ['a reload', (phone) => phone.reload(), song],
  ['a visit elsewhere', (phone) => phone.leave(300), song],
  ['a lost line', (phone) => phone.page.network.cut(), song],
  [
    'a line that fell silent while nobody looked',
    async (phone) => {
      phone.page.network.hang()
      await phone.wait(1100)
      lookAgain(phone)
    },
    song,
  ],
  [
    'a stop',
    (phone) => phone.page.session.onActionBtnClick(),
    expect.stringMatching(/^(la ){20,40} \(user_stop\)$/),
  ],
])('a reply for another device streams in, and outlasts %s', async (_, happens, ending) => {
  // Each case happens on the phone while it follows a reply that the laptop asked for. Only the
  // stop may change the ending, and then on both devices.
  const { phone, laptop, goOn, comeBack, shown, sing } = await setUpTwoDevices()
  sing()
  await goOn('Sing')
  await comeBack()
  expect(shown()).toEqual([...before, '> Sing', expect.stringMatching(/^(la ){20,}…$/)])
  await happens(phone)
  await phone.wait(1500)
  // At least 20 pieces were there before the event. At least 40 and still "…" shows that the text
  // goes on growing on the phone, and does not just appear whole at the end.
  if (ending === song) expect(phone.page.room.texts.at(-1)).toMatch(/^(la ){40,}…$/)
  await phone.wait(20_000)
  for (const { page } of [phone, laptop])
    expect(page.room.texts.slice(1)).toEqual([...before, '> Sing', ending])
  expect(phone.storage.keys()).toEqual([])
})

test('a room that comes back while a new reply is written elsewhere shows it, too', async () => {
  const { phone, laptop, comeBack, shown, sing } = await setUpTwoDevices()
  sing()
  laptop.page.session.send(rewriteOf(laptop.page.room.talkList))
  await laptop.wait(500)
  await comeBack()
  // The old reply stays beside the new one while that is being written. Only when the new one is
  // complete does it take the old one's place.
  expect(shown()).toEqual([...before, expect.stringMatching(/^(la )+…$/)])
  await phone.wait(20_000)
  expect(shown()).toEqual(['> Hello', song])
})

test('a reply is not joined while its stop is unconfirmed, nor after five minutes', async () => {
  const { phone, laptop, say, shown, answerWith } = await setUpTwoDevices()
  answerWith(() => () => {})
  await say('Sing')
  const { network, room, session } = phone.page
  // Bound before network.call is replaced, since the replacement passes GET requests on to it.
  // Everything else gets a 500, so the service never confirms the stop, though the history can
  // still be read.
  const call = network.call.bind(network)
  network.call = async (...sent) =>
    sent[0] === 'GET' ? call(...sent) : { statusCode: 500, data: {} }
  network.cut()
  session.onActionBtnClick()
  void room.reloadHistory()
  await phone.wait(500)
  expect([shown(), session.isTimelineMutationBlocked]).toEqual([[...before, '> Sing'], false])

  // For the service the reply is still under way, so the laptop joins it and its timeline is
  // blocked. After 300,000 ms more, a reload no longer joins it.
  lookAgain(laptop)
  await laptop.wait(500)
  expect(laptop.page.session.isTimelineMutationBlocked).toBe(true)
  await laptop.wait(300_000, 1000)
  laptop.reload()
  await laptop.wait(500)
  expect(laptop.page.session.isTimelineMutationBlocked).toBe(false)
})

test('a room that comes back shows the last reply in its new words', async () => {
  const { phone, service, comeBack, shown } = await setUpTwoDevices()
  const chatId = chatIdOf(phone.page.room.talkList.at(-1)!)
  // Changes the words without adding or removing a message, so a room that compared only the
  // number of messages would miss it.
  service.call('POST', '/ai/character/conversation/rewriteChatById', {
    chatId,
    content: 'Good night.',
  })
  await comeBack()
  expect(shown()).toEqual(['> Hello', 'Good night.'])
})

test('what comes from elsewhere while a question stands open is kept', async () => {
  const { phone, goOn, comeBack, ask, askDuring, shown } = await setUpTwoDevices(true)
  const { room } = phone.page
  const others = room.talkList.slice(1)
  await ask({ kind: 'send', message: 'From here' })
  expect(typeof room.talkList[3]!.id).toBe('number')
  // Not awaited, so that the history arrives while the question is open. The phone's own message
  // then changes its id from a number to a string, which must not count as news.
  void room.reloadHistory()
  expect(await askDuring(() => phone.wait(500))).toBe(true)
  expect(typeof room.talkList[3]!.id).toBe('string')
  const rows = room.talkList
  const [older, recap] = others.map((row) => ({ ...row, id: `other ${row.id}` }))
  // Rows with unknown ids are no news when they stand before the ones shown, like older history,
  // or when they are a summary. Only the laptop's turn further down makes the answer false.
  const comeAround = () => (room.talkList = [older!, ...rows, { ...recap!, isSummary: true }])
  expect(await askDuring(comeAround)).toBe(true)
  room.talkList = rows
  await goOn()
  expect([await askDuring(comeBack), room.notices]).toEqual([false, [wentOn]])
  expect(shown().slice(-2)).toEqual(withNews.slice(-2))
})

test('a question during a reply keeps what was said elsewhere before, and the reply is no news', async () => {
  const { phone, goOn, ask, askDuring, shown } = await setUpTwoDevices()
  const replyEnds = () => phone.wait(1000)
  // After 50 ms the reply is still being written, so it ends during the question. The phone asked
  // for it, so the removal may go ahead.
  await ask({ kind: 'send', message: 'From here' }, 50)
  expect(await askDuring(replyEnds)).toBe(true)
  await goOn()
  await ask({ kind: 'send', message: 'Again' }, 50)
  // The laptop spoke before "Again", but the phone had not seen it. That turn turns up along with
  // the reply and must not be removed unseen.
  expect(await askDuring(replyEnds)).toBe(false)
  expect(shown()).toContain('> And now?')
})

test('a reply that was replaced or removed is news only when that was done elsewhere', async () => {
  const { phone, laptop, comeBack, ask, askDuring } = await setUpTwoDevices()
  const { room } = phone.page
  const replaced = room.talkList.at(-1)
  await ask(rewriteOf(room.talkList)!)
  // The row asked about is gone from the room, but the phone itself replaced it, so this is no
  // news.
  expect(await askDuring(() => {}, replaced)).toBe(true)
  // The laptop must first see the phone's new reply. Otherwise its own request would name the one
  // already replaced.
  lookAgain(laptop)
  await laptop.wait(500)
  const replaceElsewhere = async () => {
    laptop.page.session.send(rewriteOf(laptop.page.room.talkList))
    await laptop.wait(1000)
    await comeBack()
  }
  expect(await askDuring(replaceElsewhere, room.talkList.at(-1))).toBe(false)
  const rewindElsewhere = async () => {
    laptop.page.session.loadConversation(chatIdOf(laptop.page.room.talkList[1]!))
    await laptop.wait(500)
    await comeBack()
  }
  expect(await askDuring(rewindElsewhere, room.talkList.at(-1))).toBe(false)
})

test('a message that was stopped before its reply is no news when it comes back during a question', async () => {
  const { phone, say, answerWith, askDuring, shown } = await setUpTwoDevices()
  answerWith(() => () => {})
  await say('From here', 200)
  phone.page.session.onActionBtnClick()
  expect(shown()).toEqual(before)
  // The stopped message has left the page but comes back from the service during the question. It
  // was sent from this phone, so it does not hold up the removal.
  expect(await askDuring(() => phone.wait(500))).toBe(true)
  expect(shown()).toContain('> From here')
})
