import { beforeEach, expect, test, vi } from 'vitest'
import { addMessage, messages } from '../../chat/message'
import { cardsIn } from '../../chat/mods/stateCard'
import { userDefines } from '../../chat/settings/userDefine'
import { chatOf } from '../../chat/turns/chatOf'
import { roleMods } from '../../mods/roleMod'
import { storyTurns } from '../../stories/turn'
import { turnsOf } from '../../novels/session'
import { card, character, recap, reply } from './answers'
import { openStandIn, type Mood } from './standIn'
import { openUser } from './user'

// Failures are wanted here, so their log is silenced. The void is needed because a spy is a
// function, and Vitest calls a function returned from beforeEach as a cleanup.
beforeEach(() => void vi.spyOn(console, 'error').mockReturnValue())

/**
 * Anything but the exact reply counts as a part, even a longer text. A name, a thought or an end
 * mark left in the reply therefore fails a mood that expects all.
 */
const amountOf = (text = '') => (text === reply ? 'all' : text ? 'a part' : 'nothing')

type User = Awaited<ReturnType<typeof openUser>>

/** What each area shows, keeps and takes points for. */
async function playAll(user: User, setMood: (isGood: boolean) => void) {
  // The areas run one after the other in this order, as they share a user and a model. Run side by
  // side, the good mood that rewrite needs for its first reply would leak into the others.
  return {
    chat: await chat(user),
    rewrite: await rewrite(user, setMood),
    guest: await guest(user),
    recap: await sumUp(user),
    story: await story(user),
    novel: await novel(user),
    'AI Generate': await generate(user),
    keywords: await keywords(user),
  }
}

async function chat({ converse, say, storedIn, isPaid }: User) {
  const conversationId = await converse()
  const paid = await isPaid(() => say(conversationId, { message: 'Hello' }))
  const [last] = storedIn(conversationId)
  // If no reply was stored, the newest message is the user’s own, which must not be measured as if
  // the model had written it.
  const kept = last?.chatRole === 'AI' ? amountOf(last.chatMessage) : 'nothing'
  return { kept, paid, isWhole: last?.finishReason === 'stop' }
}

async function rewrite(
  { converse, say, storedIn, isPaid }: User,
  setMood: (good: boolean) => void,
) {
  const conversationId = await converse()
  setMood(true)
  await say(conversationId, { message: 'Hello' })
  // The first reply had to succeed, so that there is something to rewrite. Now the tested mood
  // comes back, and it stays for the areas that follow.
  setMood(false)
  const [before, source] = storedIn(conversationId)
  const frame = { rewrite: true, chatId: source!.chatId, message: 'Hello' }
  const paid = await isPaid(() => say(conversationId, frame))
  const [now] = storedIn(conversationId)
  // A rewrite that fails must leave the old reply, so chatId tells whether the text is a new one
  // or the one from before; the text is the same in both cases.
  return { kept: amountOf(now!.chatMessage), paid, isNew: now!.chatId !== before!.chatId }
}

async function guest({ converse, say }: User) {
  return { shown: amountOf(await say(await converse(), { message: 'Hello' }, { isGuest: true })) }
}

async function sumUp({ converse, say, storedIn, store, accountId }: User) {
  const conversationId = await converse()
  const roleId = 'mei-lantern'
  store.put(userDefines, { accountId, roleId, autoCompactEnabled: true })
  const own = { conversationId, chatRole: 'USER', createTime: '' } as const
  // With the setting on, these 45 messages and “Hello” are enough for a recap. If the model fails,
  // none is found and kept is undefined.
  for (let count = 1; count <= 45; count++)
    addMessage(store, { ...own, chatId: `${conversationId}${count}`, chatMessage: 'On.' })
  await say(conversationId, { message: 'Hello' })
  // The same account goes on to the other areas, so the settings are put again without
  // autoCompactEnabled.
  store.put(userDefines, { accountId, roleId })
  return {
    kept: storedIn(conversationId)
      .find((one) => one.isSummary)
      ?.chatMessage.trim(),
  }
}

async function story({ client, store, isPaid }: User) {
  const premiseId = 'tide-museum'
  const { data } = await client.post('/story/conversation/start', { premiseId, forceNew: true })
  const { conversationId } = data
  const fields = { conversationId, premiseId, userInput: 'I wait.', model: '' }
  const paid = await isPaid(() => client.post('/story/generate', fields))
  // A failed request stores no turn; then turn is undefined, and so is kept.
  const [turn] = store.list(storyTurns, { owner: conversationId })
  return { kept: turn?.items.map(({ text }) => text), paid }
}

async function novel({ client, store, isPaid }: User) {
  const projectId = 'summer-platform'
  const { data } = await client.post('/galgame/ai/session/start', { projectId })
  const { sessionId } = data.data.session
  const wish = { userChoice: 'Wait', userMessage: '', lastSeenTurn: 0, prefetch: false }
  const paid = await isPaid(() => client.post('/galgame/ai/generate', { sessionId, ...wish }))
  return { kept: turnsOf(store, sessionId)[0]?.lines.map(({ text }) => text), paid }
}

const generate = async ({ client }: User) =>
  (await client.get('/ai/character/generateRole')).data.roleInfo

const keywords = async ({ client }: User) =>
  (await client.post('/ai/character/worldbook/ai/keywords', { name: 'A', content: 'B' })).data
    .keywords

const whole = {
  chat: { kept: 'all', paid: true, isWhole: true },
  rewrite: { kept: 'all', paid: true, isNew: true },
  guest: { shown: 'all' },
  recap: { kept: recap },
  story: { kept: ['The corridor smells of rain.'], paid: true },
  novel: { kept: ['The kettle hums.'], paid: true },
  'AI Generate': character,
  keywords: ['lantern', 'bridge'],
}

/**
 * Nothing arrived, so nothing is kept or paid. Only the rewrite still has all of its text, since
 * the reply from before the trouble stays in place.
 */
const refused = {
  chat: { kept: 'nothing', paid: false, isWhole: false },
  rewrite: { kept: 'all', paid: false, isNew: false },
  guest: { shown: 'nothing' },
  recap: { kept: undefined },
  story: { kept: undefined, paid: false },
  novel: { kept: undefined, paid: false },
  'AI Generate': undefined,
  keywords: undefined,
}

/**
 * Where text is shown as it comes, the part that arrived remains, unpaid. The rewrite, recap,
 * story, novel, character and keywords end as if the model had refused, without half a result.
 */
const broken = {
  ...refused,
  chat: { kept: 'a part', paid: false, isWhole: false },
  guest: { shown: 'a part' },
}

const moods: [does: string, Mood, typeof whole | typeof refused | typeof broken][] = [
  ['answers', {}, whole],
  ['marks the end of the stream only', { finish: null }, whole],
  ['gives a reason for the end only', { isMarked: false }, whole],
  ['answers in one piece', { isWhole: true }, whole],
  ['thinks in a field', { thoughts: 'reasoning' }, whole],
  ['thinks in another field', { thoughts: 'reasoning_content' }, whole],
  ['thinks in its text', { thoughts: '<think>' }, whole],
  ['thinks in brackets', { thoughts: '[THINK]' }, whole],
  ['marks only the end of its thoughts', { thoughts: 'only end marked' }, whole],
  ['writes on behind its end', { around: ['', '<|im_end|>\n<|im_start|>user\nAnd?'] }, whole],
  ['writes its name in front', { aroundReply: ['**Lantern Mei:** ', ''] }, whole],
  ['repeats an aside', { aroundReply: ['(Go on from there.)\n\n', ''] }, whole],
  ['breaks off with an error', { trouble: 'error' }, broken],
  ['ends without a reason', { trouble: 'end' }, broken],
  ['falls silent', { trouble: 'silence' }, broken],
  ['loses the line', { trouble: 'lost line' }, broken],
  ['is out of order', { status: 500 }, refused],
  ['knows no such key', { status: 401 }, refused],
]

test.each(moods)('a model that %s', async (_does, mood, expected) => {
  const model = await openStandIn()
  const user = await openUser()
  const setMood = (isGood: boolean) => model.turn(isGood ? {} : mood)
  setMood(false)
  expect(await playAll(user, setMood)).toEqual(expected)
})

test('a card in a fence is freed of it, and so is an older one in the next prompt', async () => {
  const model = await openStandIn()
  const { converse, say, storedIn, store } = await openUser()
  const conversationId = await converse('dungeon-master')
  const [before, after] = ['The door creaks.\n\n```html\n', '\n```']
  const shownCard = card.replaceAll('*', '')
  // The fence and the blank line before it are gone, and one line break is left between the
  // sentence and the card.
  const shown = `The door creaks.\n${shownCard}`
  model.turn({ aroundReply: [before, after] })
  expect(await say(conversationId, { message: 'Hello' })).toBe(shown)
  const [stored] = storedIn(conversationId)
  expect(stored!.chatMessage).toBe(shown)
  // Puts the fence back into the stored reply, as an older message would have it. The next prompt
  // must then be cleaned by itself, without help from the store.
  store.put(messages, { ...stored!, chatMessage: before + shownCard + after })
  await say(conversationId, { message: 'On' })
  // The last message is “On”, so the one before it is the reply with the card.
  expect(model.asked.at(-1)!.messages.at(-2)).toEqual({ role: 'assistant', content: shown })
})

const coin = 'crooked-coin'

/** Somebody whose replies have a card, in a new chat. */
async function openWithCard() {
  const user = await openUser()
  const own = { accountId: user.accountId, roleId: 'mei-lantern', modId: coin, version: '1.0.0' }
  user.store.put(roleMods, { ...own, enabled: true, paramsValue: {}, addedAt: '' })
  return { ...user, conversationId: await user.converse() }
}

test.each<[how: string, Mood, finishReason: string]>([
  ['whole', {}, 'stop'],
  ['too long', { finish: 'length' }, 'length'],
  ['broken off', { trouble: 'end' }, 'network_error'],
  ['silent', { trouble: 'silence' }, 'error'],
])('a %s reply is stored with whole cards, or without any', async (_, mood, finishReason) => {
  const model = await openStandIn()
  const { say, storedIn, conversationId } = await openWithCard()
  const opening = `\n\n\`\`\`velmmod:${coin}\n`
  const data = { fields: [{ label: 'Luck', value: 3 }], title: 'A coin of silver '.repeat(9) }
  model.next({ ...mood, aroundReply: ['', `${opening}${JSON.stringify(data)}\n\`\`\``] })
  const shown = await say(conversationId, { message: 'Hello' })
  // The opening of the card has been shown in each of these cases, also where the stored reply
  // must do without it.
  expect(shown).toContain(reply + opening)
  const [last] = storedIn(conversationId)
  expect(last!.finishReason).toBe(finishReason)
  // A reply that broke off or fell silent loses the card along with its opening fence. One that
  // ended with “length” goes on to the check below, as its card had been closed.
  if (mood.trouble) return expect(last!.chatMessage).toBe(reply)
  const [card] = cardsIn(last!.chatMessage, coin)
  // The model filled in a single field, but three are stored: the value it gave, and two that were
  // added to complete the card.
  expect(card!.data).toMatchObject({ fields: [{ value: 3 }, {}, {}] })
})

test('a model that fills in the cards and forgets to answer is asked without them', async () => {
  const model = await openStandIn()
  const { say, storedIn, conversationId } = await openWithCard()
  model.next({ text: `\`\`\`velmmod:${coin}\n{"fields": []}\n\`\`\`` })
  await say(conversationId, { message: 'Hello' })
  // The text comes from the second request and the card from the first, and they are stored as one
  // message with the text in front.
  expect(storedIn(conversationId)[0]!.chatMessage).toMatch(/You came\."\n\n```velmmod/)
  const asked = model.asked.map(({ messages }) => JSON.stringify(messages).includes('velmmod'))
  // The second prompt doesn’t mention the cards at all, so the model can’t fill them in again
  // instead of answering.
  expect(asked).toEqual([true, false])
})

// The first two cases have the same mood and differ in who ends the silence: the user, which gives
// “user_stop”, or the service, which gives “error”.
test.each([
  ['is stopped', { trouble: 'silence' }, 'user_stop'],
  ['falls silent', { trouble: 'silence' }, 'error'],
  ['is cut off', { finish: 'length' }, 'empty_response'],
] as const)(
  'a model that %s while it thinks goes on with the next turn',
  async (does, mood, end) => {
    const model = await openStandIn()
    const { converse, say, storedIn, store } = await openUser()
    const conversationId = await converse()
    model.next({ thoughts: 'reasoning', onlyThinks: true, ...mood })
    // The stop is put off with setImmediate, so it doesn’t run inside the call that is still
    // handing over the thought.
    const stop = () => void setImmediate(() => chatOf(store).stop(conversationId))
    await say(
      conversationId,
      { message: 'Hello' },
      { onThought: does === 'is stopped' ? stop : undefined },
    )
    expect(storedIn(conversationId)[0]).toMatchObject({ chatMessage: '', finishReason: end })
    // The mood was set for one request, so the next one is answered in full, and the empty reply
    // in the store must not get in its way.
    expect(await say(conversationId, { message: 'Are you there?' })).toBe(reply)
  },
)
