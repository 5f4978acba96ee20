/*
 * Checks what a model gets to read, from a stored role, settings and talk to the finished
 * question. A test service runs real turns with a scripted writer that records each task, and the
 * prompts are then built from the latest one. Something must therefore be said before a task can
 * be read. Many tests go on to change a copy of that task, to try a small context, another role or
 * other messages without storing them. Recaps and the breakdown shown to the user are held against
 * the same talk.
 */
import { randomUUID } from 'node:crypto'
import { expect, onTestFinished, test, vi } from 'vitest'
import type { LocaleCode } from '@/i18n'
import { normalizeServerReport } from '@/chat/session/breakdown/serverReport'
import { ROLE_IDS } from '@/studio/cardWriters'
import { accounts } from '../../../frame/account'
import { tokensIn } from '../../../model/tokens'
import { roleMods } from '../../../mods/roleMod'
import { seedMods } from '../../../seeds/mods'
import { TestClock, TestService, writerOf } from '../../../testing/TestService'
import { exampleWith } from '../../../roles/replyExample'
import { roles } from '../../../roles/role'
import { addMessage, messages } from '../../message'
import { directiveLists } from '../../notepad/directives'
import { notepads } from '../../notepad/notepad'
import { userDefines, type UserDefine } from '../../settings/userDefine'
import { recapQuestion } from '../recaps/recapPrompt'
import type { Task } from '../writer'
import { promptOf, questionOf } from './prompt'

/** A conversation whose tasks can be read. */
function setUp(settings: Partial<UserDefine>) {
  const clock = new TestClock()
  const tasks: Task[] = []
  const answer = writerOf(clock, ['Yes.'])
  const service = new TestService({
    clock,
    // The task is kept before the answer starts, so a test can build the prompt from the same data
    // that the writer was given.
    writer: (task, pen) => {
      tasks.push(task)
      return answer(task, pen)
    },
  })
  const conversationId = service.converse()
  const { accountId } = service.account
  // The settings are stored under this one role before any turn, so that the first recorded task
  // already carries them.
  service.store.put(userDefines, { accountId, roleId: 'mei-lantern', ...settings })
  const say = (message: string) => {
    const socket = service.open({}, { send() {}, end() {}, cut() {} })
    socket.receive(JSON.stringify({ conversationId, clientTurnId: randomUUID(), message }))
    // The scripted writer works by this clock, so time has to be moved on for a turn to run its
    // course.
    clock.advance(1000)
  }
  // This looks up the latest task at every call, so ask() after another say() reads the newer
  // prompt. Before the first say() there is none, and both fail.
  const task = () => tasks.at(-1)!
  return { service, conversationId, say, task, ask: () => questionOf(promptOf(task())) }
}

test('a model reads what the author has set, unless the user chose otherwise', () => {
  const { service, say, ask } = setUp({ jailbreak: '' })
  const role = service.store.get(roles, 'mei-lantern')!
  // The texts are put on the stored role and not on a task, so the test covers the whole way from
  // the store through the service to the prompt.
  service.store.put(roles, {
    ...role,
    userName: 'Little moth',
    roleOutputContract: 'Scene, then three choices.',
    jailbreak: 'No lanterns are harmed.',
    talkExample: [{ roleType: 'ai', content: 'Mind the flame.' }],
  })
  service.store.put(accounts, { ...service.account, enableNsfw: true })
  say('Hello')
  for (const part of ['Little moth', 'three choices', 'No lanterns', 'Mind the flame.'])
    expect(ask().system).toContain(part)
})

test('a model is told whether it plays a man or a woman where no text tells it', () => {
  const { say, task } = setUp({})
  say('Hello')
  // Only a copy of the task is changed, and the sex stays “man” throughout, so the description
  // alone decides whether the sentence appears.
  const read = (roleDetailDesc: string) => {
    const words = { roleDesc: 'Keeps the lamps.', roleWelcome: 'Careful.', roleDetailDesc }
    const role = { ...task().role, ...words, roleSex: 'man' as const }
    return questionOf(promptOf({ ...task(), role })).system
  }
  expect(read('Knows every bell.')).toContain('Lantern Mei is a man.')
  // Each of these speaks of a woman, by pronoun or by noun, in English or Japanese. The text wins
  // over the set sex, even where the two disagree.
  for (const told of ['She knows every bell.', 'She misses him.', 'A woman of 24.', '24歳の女性。'])
    expect(read(told)).not.toContain('is a man')
})

test('a model reads all that the user has chosen, noted and instructed', () => {
  const { service, conversationId, say, ask } = setUp({
    userName: 'Captain',
    userDefine: 'A retired pirate',
    systemPrompt: 'Tides matter.',
    templateStyle: 'story',
    replyLength: 'high',
    talkExample: [{ roleType: 'ai', content: 'Ahoy, lantern.' }],
    jailbreak: 'No sea monsters.',
  })
  service.store.put(notepads, { conversationId, content: 'The parrot is called Ink.' })
  const list = [{ sourceId: '1', text: 'Rhyme', origin: 'manual' as const }]
  service.store.put(directiveLists, { conversationId, list })
  say('Hello')
  // Two settings are looked for by the wording they turn into: the style “story” reads “as in a
  // novel”, and the length “high” reads “Six paragraphs”.
  const { system, messages } = ask()
  for (const part of [
    'Captain',
    'A retired pirate',
    'Tides matter.',
    'as in a novel',
    'Six paragraphs',
    'Ahoy, lantern.',
    'No sea monsters.',
    'Ink',
  ])
    expect(system).toContain(part)
  // What is read last is kept to best.
  expect(messages.at(-1)!.content).toMatch(
    /Hello\n\n\(In every reply, where “I” is Captain: Rhyme\)$/,
  )
})

test('what the user has marked is known for as long as they want, and who said it', () => {
  const { service, conversationId, say, task, ask } = setUp({ userName: 'Ann' })
  say('My cat is called Ink.')
  // The list runs from the newest message back, so dropping the first leaves out the answer, and
  // the user's line comes before the older greeting.
  const [cat, greeting] = service.store.list(messages, { owner: conversationId }).slice(1)
  const mark = (chatId: string, isPinned: boolean) =>
    service.call('POST', '/ai/character/conversation/pinChat', { chatId, isPinned })
  // The cat is marked before the greeting, yet the prompt tells the greeting first: the order is
  // that of the talk, not that of the marking.
  mark(cat!.chatId, true)
  mark(greeting!.chatId, true)
  // So many turns push the marked line out of the messages that are read, which leaves the system
  // text as the one place that can still tell it.
  for (let turn = 1; turn <= 25; turn++) say(`Turn ${turn}`)
  expect(JSON.stringify(ask().messages)).not.toContain('Ink')
  expect(ask().system).toMatch(
    /what Lantern Mei said: Careful.*what Ann said: My cat is called Ink/s,
  )

  // Each text of some 9000 letters is cut to a quarter of the room, keeping its beginning and its
  // end. Four such quotes fill the room, so the fifth is left out.
  const long = { ...cat!, chatMessage: `So it began. ${'It rained. '.repeat(900)}So it ended.` }
  const { told } = promptOf({ ...task(), holds: 4096, marked: Array(5).fill(long) })
  expect(told.filter(({ text }) => /Ann said: So it began.*So it ended/s.test(text))).toHaveLength(
    4,
  )

  // Either way ends the remembering: taking the mark off, or deleting the marked message itself.
  mark(cat!.chatId, false)
  service.call('POST', '/ai/character/conversation/deleteChat', { chatId: greeting!.chatId })
  say('And now?')
  expect(ask().system).not.toContain('remember what')
})

test.each<[knows: string, notebook: number, character: number, left: string[]]>([
  ['little', 10, 0, ['first note', 'middle note', 'last note', 'lore', 'memory', 'recap']],
  ['a long notebook', 150, 0, ['first note', 'last note', 'recap']],
  ['a long character', 10, 5900, ['first note', 'middle note', 'last note', 'lore', 'recap']],
])('with 4096 tokens and %s, the least important gives way', (_, notebook, character, left) => {
  const { say, task } = setUp({})
  for (let turn = 1; turn <= 20; turn++) say(`Turn ${turn}. ${'It rains. '.repeat(20)}`)
  // This filler stands both before and after the middle note, so 150 makes 300 lines of 28
  // letters. Whole lines are then dropped from the middle, and the middle note goes with them.
  const note = 'What the harbour bells say.\n'.repeat(notebook)
  const recap = {
    ...task().messages[0]!,
    isSummary: true,
    tellsUntil: 1,
    chatMessage: `The recap. ${'They talked. '.repeat(200)}`,
  }
  // The task is given a context of 4096 tokens and something of every kind, so that the kinds
  // compete for room. A character of 5900 stands for 536 repeats of eleven letters, as repeat()
  // drops the fraction.
  const { told, said } = promptOf({
    ...task(),
    holds: 4096,
    role: { ...task().role, roleDetailDesc: 'She waits. '.repeat(character / 11) },
    messages: [recap, ...task().messages],
    notebook: `The first note.\n${note}The middle note.\n${note}The last note.`,
    lore: ['The lore.'],
    memories: [{ atomValue: 'The memory.', importance: 0.5 }],
  })
  const text = [...told, ...said].map(({ text }) => text).join('\n')
  const all = ['first note', 'middle note', 'last note', 'lore', 'memory', 'recap']
  // The comparison is exact, so a part that stays when it should give way fails the test just as a
  // lost one does. The order is that of the list above, not of the prompt.
  expect(all.filter((part) => text.includes(`The ${part}.`))).toEqual(left)
  // Whatever else is dropped, more than five earlier messages must remain, or the model would lose
  // the thread of the talk.
  expect(said.filter(({ key }) => key === 'history').length).toBeGreaterThan(5)
})

// The menus settle what the letters leave open: 了解 could be Chinese too, but counts as Japanese
// with Japanese menus, and “ok” as Korean with Korean ones. “Bonjour” isn't taken for Japanese,
// and the model is left to follow the user.
test.each<[language: LocaleCode, said: string, rule: string]>([
  ['en', 'Hello', 'the language the user writes in'],
  ['ja', 'Bonjour', 'the language the user writes in'],
  ['en', '你好，你是谁？', 'Chinese'],
  ['zh-Hant', '你好，你是誰？', 'Simplified Chinese'],
  ['ja', '了解', 'Japanese'],
  ['ko', 'ok', 'Korean'],
])('with %s menus, "%s" is answered in %s', (language, said, rule) => {
  const { service, say, task } = setUp({})
  say(said)
  const { nickName } = service.account
  // The language is changed on the task after the turn, so one and the same talk serves for every
  // kind of menu.
  const { system } = questionOf(promptOf({ ...task(), language }))
  expect(system).toContain(`Write in ${rule}, unless`)
  // Nobody chose the nickname that an account begins with.
  expect(system).not.toContain(nickName)
})

test('lore is told in one remark, whole, and what was named last comes first', () => {
  const { say, task } = setUp({})
  say('Hello')
  const lore = ['Bell: It rings.', `Fog: ${'The fog.'.repeat(80)}`, 'Crane: The Crane.']
  // At 2500 letters this entry is too long for the room that is left behind others, but it can be
  // shortened to fit when it comes first.
  const dock = `Dock: ${'Wet. '.repeat(500)}`
  const told = (lore: string[]) =>
    promptOf({ ...task(), holds: 4096, lore })
      .said.filter(({ key }) => key === 'worldbook')
      .map(({ text }) => text)
  const remark = '(What Lantern Mei knows, and the reply need not tell: '
  // An entry is named where its text doesn’t do that.
  expect(told([...lore, dock])).toEqual([
    `${remark}Bell: It rings. ${'The fog.'.repeat(80)} The Crane.)`,
  ])
  // Put first, the long entry is shortened to the whole room, so nothing is left for the three
  // short ones.
  expect(told([dock, ...lore])).toEqual([expect.stringMatching(/tell: Dock: Wet.*Wet\. *\)$/s)])
})

test('lore that a reply only repeated isn’t read as the character’s own words', () => {
  const { say, task } = setUp({})
  say('Hello')
  const lore = ['Mill: It stands still.\nNobody asks why.']
  const [greeting, hello] = task().messages
  const read = (chatMessage: string) =>
    promptOf({ ...task(), lore, messages: [{ ...greeting!, chatMessage }, hello!] }).said[0]!.text
  // The first repeats the entry with its name, in italics over two lines; the second has one
  // sentence of it in brackets. Both are dropped, along with the blank line before them.
  for (const repeated of ['*Mill: It stands still.*\n*Nobody asks why.*', '(It stands still.)'])
    expect(read(`She nods.\n\n${repeated}`)).toBe('She nods.')
  // The same sentence without italics or brackets is the character's own speech, and has to stay
  // even though the lore says it too.
  expect(read('It stands still. She nods.')).toBe('It stands still. She nods.')
})

test('the next recap reads the last one whole, a reply its beginning and its end', () => {
  const { say, task } = setUp({})
  say('Hello')
  // This comes to almost 10,000 letters, far more than a reply has room for, with a distinct first
  // and last sentence that show which ends were kept.
  const chatMessage = `They met. ${'They talked. '.repeat(750)}Now they wait.`
  const recap = { ...task().messages[0]!, isSummary: true, tellsUntil: 0, chatMessage }
  const known = { ...task(), holds: 8192, messages: [recap, ...task().messages] }
  // The next recap replaces this one, so whatever it didn't read here would be lost for good.
  expect(recapQuestion(known).messages[0]!.content).toContain(chatMessage)
  const { text } = promptOf(known).told.find(({ key }) => key === 'summary')!
  expect(text).toMatch(/They met\. .*talked\.\n\[…\]\nThey talked\. .*Now they wait\.$/s)
  // An eighth of the context is the most that a recap may take in a reply: 1024 of 8192 tokens,
  // the mark for the gap included.
  expect(tokensIn(text)).toBeLessThanOrEqual(8192 / 8)
})

// The length grows far more slowly than the context: 32 times the tokens allow about three times
// the words. For Japanese it is given in characters, as words aren't set apart there.
test.each([
  ['Hello', 4096, '300 words'],
  ['Hello', 131_072, '950 words'],
  ['こんにちは', 4096, '500 characters'],
])('after "%s", with %i tokens, a recap has at most %s', (said, holds, length) => {
  const { say, task } = setUp({})
  say(said)
  const { messages } = recapQuestion({ ...task(), holds })
  expect(messages.at(-1)!.content).toContain(`in at most ${length}.`)
})

test('cards are read as they were written, and summed up without what they offered and counted', () => {
  const { service, conversationId, say, task, ask } = setUp({})
  // These replies go straight into the store, because the scripted writer has nothing to say but
  // “Yes.”
  const offer = (chatId: string, chatMessage: string) =>
    addMessage(service.store, {
      chatId,
      conversationId,
      chatRole: 'AI',
      chatMessage,
      createTime: '',
    })
  const card = `<n>Come in.</n>
<choices><choice>Take the lamp</choice></choices>
<state>{"status":[{"label":"Oil","current":3}]}</state>`
  const page = `<section><p>It rains.</p>
<hc-meter label="Oil" value="3"><hc-btn send="Go">Take the lamp</hc-btn></section>`
  offer('card', card)
  // The user's own “<state>” and “<choices>” are plain words. Were they stripped like the markup
  // of a reply, the rest of the sentence could vanish with them, so the recap is checked for both
  // endings.
  say('Less <state> of the art, and I promise you the moon.')
  offer('page', page)
  say('<choices> are what I want.')
  const spoken = ['promise you the moon.', 'what I want.']
  const told = ask()
    .messages.map(({ content }) => content)
    .join('\n')
  for (const part of [card, page, ...spoken]) expect(told).toContain(part)
  const { content } = recapQuestion(task()).messages[0]!
  for (const part of ['Come in.', 'It rains.', ...spoken]) expect(content).toContain(part)
  // “lamp” occurs only in the choice and the button, and “Oil” only in the state and the meter, so
  // neither word may reach the recap.
  expect(content).not.toMatch(/lamp|Oil/)
})

const oil = '{"label":"Oil","current":3}'
const foe = '{"label":"A guard","current":9}'
/**
 * This earlier reply has a whole state with both figures. The later replies below are completed
 * from it.
 */
const before = `<n>Come in.</n>\n<state>{"scene":{"round":2},"status":[${oil},${foe}]}</state>`

// The last column is the state that is written behind the reply, and an empty one means that none
// is. A missing status brings back both figures. A status that was given brings back only the
// figure that the role's example names, so the guard stays gone.
test.each([
  ['a card that was stopped', '<n>The lamp', `{"scene":{"round":2},"status":[${oil},${foe}]}`],
  [
    'one that tells half',
    '<n>Rain.</n><state>{"scene":{"round":3}}</state>',
    `{"scene":{"round":3},"status":[${oil},${foe}]}`,
  ],
  [
    'one that forgets a figure of its example, and is rid of a foe',
    '<n>Rain.</n><state>{"scene":{"round":3},"status":[{"label":"Coins","current":1,"max":9}]}</state>',
    `{"scene":{"round":3},"status":[{"label":"Coins","current":1,"max":9},${oil}]}`,
  ],
  ['a whole one', `<n>Rain.</n><state>{"scene":{"round":3},"status":[${oil}]}</state>`, ''],
])('the last reply tells all that stands, behind %s', (_, chatMessage, left) => {
  const { say, task } = setUp({})
  say('Hello')
  const [greeting, hello] = task().messages
  // The example names Oil alone. That is what tells a lasting figure from a passing one such as
  // the guard.
  const roleOutputContract = `<scene></scene>\n<state>{"status":[${oil}]}</state>`
  const { said } = promptOf({
    ...task(),
    role: { ...task().role, replyForm: 'card', roleOutputContract },
    messages: [
      { ...greeting!, chatMessage: before },
      hello!,
      { ...greeting!, chatMessage },
      hello!,
    ],
  })
  // Only cards and states begin with a tag here, so this filter leaves out the user's words and
  // the reminder.
  expect(said.map(({ text }) => text).filter((text) => text.startsWith('<'))).toEqual([
    before,
    chatMessage,
    ...(left ? [`<state>${left}</state>`] : []),
  ])
})

test('where a reply was stopped within its state, the question tells a whole one alone', () => {
  const { say, task } = setUp({})
  say('Hello')
  const [greeting, hello] = task().messages
  const told = [before, '<n>Rain.</n>\n<state>'].map((chatMessage) => ({
    ...greeting!,
    chatMessage,
  }))
  const role = { ...task().role, replyForm: 'card' as const }
  const { said } = promptOf({ ...task(), role, messages: [told[0]!, hello!, told[1]!, hello!] })
  const texts = said.map(({ text }) => text)
  // indexOf looks for an equal text, so the cut-off tag must be gone from the reply. Otherwise it
  // gives -1, the slice holds one text at most, and there is no second one to match.
  expect(texts.slice(texts.indexOf('<n>Rain.</n>'))[1]).toMatch(/^<state>\{.*"Oil".*<\/state>$/)
})

test('a message without text goes into no prompt', () => {
  const { service, conversationId, say, task, ask } = setUp({})
  say('Hello')
  const reply = { conversationId, chatRole: 'AI', createTime: '' } as const
  // A reply that was stopped while the model still thought has thoughts but only a blank as its
  // text. It is stored, yet neither a reply nor a recap may pass it on as an empty message.
  addMessage(service.store, {
    ...reply,
    chatId: 'stopped',
    chatMessage: ' ',
    contentThinking: 'Hm',
  })
  say('Are you there?')
  const recap = recapQuestion(task())
  for (const { content } of [...ask().messages, ...recap.messages])
    expect(content.trim()).not.toBe('')
})

test('a role that writes cards sees its greeting as one', () => {
  const { say, task } = setUp({})
  say('Hello')
  const role = { ...task().role, replyForm: 'card' as const }
  // The stored greeting is plain text. It is wrapped only while the prompt is built, so with
  // isPlain the same message comes out as it was written.
  const [greeting] = promptOf({ ...task(), role }).said
  expect(greeting!.text).toMatch(/^<scene>.*Mei<\/speaker><d>Careful.*<\/scene>$/s)
  expect(promptOf({ ...task(), role, isPlain: true }).said[0]!.text).toMatch(/^Careful/)
})

// No other tag may follow <choices> in the card's reminder, which keeps the choices the last thing
// that is named.
test.each([
  [
    'card',
    /Hello\n\n\(Answer with a whole card, <state> included: <scene>, then <choices>:[^<]*\)$/,
  ],
  ['html', /Hello\n\n\(Answer with a whole <section>.*<hc-btn>.*\)$/],
] as const)('behind the user’s words, a model is reminded to write %s', (replyForm, asked) => {
  const { say, task } = setUp({})
  say('Hello')
  const known = { ...task(), role: { ...task().role, replyForm } }
  expect(questionOf(promptOf(known)).messages.at(-1)!.content).toMatch(asked)
  const plain = questionOf(promptOf({ ...known, isPlain: true }))
  expect(plain.messages.at(-1)!.content).toBe('Hello')
})

test('an author’s own example takes the place of the usual one, and words go with it', () => {
  const { say, task } = setUp({})
  say('Hello')
  const read = (roleOutputContract: string) => {
    const role = { ...task().role, replyForm: 'card' as const, roleOutputContract }
    const { system, messages } = questionOf(promptOf({ ...task(), role }))
    return { system, last: messages.at(-1)!.content }
  }
  const own = read(exampleWith('card', [{ icon: '🏮', label: 'Lanterns', current: 3, max: 3 }]))
  // One scene means that the author's example replaced the usual one and wasn't added to it.
  expect(own.system.match(/<scene/g)).toHaveLength(1)
  expect(own.system).toMatch(/"Lanterns","current":3,"max":3}\],"secret":"/)
  expect(own.system).not.toMatch(/"Life"|mood|tone/)
  // The role is copied along with the task, so the assignment on the next line leaves the recorded
  // task as it was.
  const guest = { ...task(), role: { ...task().role, replyForm: 'card' as const }, isPlain: true }
  guest.role.roleOutputContract = exampleWith('card', [])
  expect(questionOf(promptOf(guest)).system).not.toContain('<scene')
  // The author's state is spread over lines, lacks a comma and has one too many. It is expected
  // back on a single line as valid JSON, with a secret added. The second match is the sentence of
  // the rule that explains <state>.
  const spread = read(`<scene></scene>
<state>
{ "status": [{ "label": "Oil", "current": 3 }] "scene": {}, }
</state>`)
  expect(spread.system.match(/<state>.*/g)).toEqual([
    expect.stringMatching(
      /^<state>\{"status":\[\{"label":"Oil","current":3\}\],.*"secret":".*\}<\/state>$/,
    ),
    expect.anything(),
  ])
  // A contract in words has no markup to show, so the model gets an example without figures, and
  // the author's words behind it.
  const worded = read('A scene, how much honey is left as status, three options.')
  expect(worded.system).toMatch(/"status":\[\].*how much honey/s)
})

test('who makes cards asks for an idea, and offers to make the card once there is enough', () => {
  const { say, task } = setUp({})
  // Card writers are given the card form only where hasModels() holds. The setting is taken back
  // after the test, so that it can't change the ones that follow.
  vi.stubEnv('MODEL_URL', 'http://model')
  onTestFinished(() => void vi.unstubAllEnvs())
  const cardWriter = { characterRoleId: ROLE_IDS.GAME_CARD_CREATOR, roleDesc: 'A game' }
  // The default is worked out at each call, so ask() follows the talk while it grows.
  const ask = (messages = task().messages) =>
    questionOf(promptOf({ ...task(), role: { ...task().role, ...cardWriter }, messages }))
  say('Hello')
  const { system } = ask()
  expect(system).toMatch(/invent a small game/)
  expect(system).not.toMatch(/play everybody|Game Over|Stay in character/)
  say('鬼ごっこ')
  // Two messages of the user are one short of enough, so the choices don't yet offer to make the
  // card.
  expect(ask().messages.at(-1)!.content).toMatch(/<choices>(?!.*✨)/)
  // A recap stands for talk that came before it, so with one a single message is enough for the
  // offer. The label is Japanese because the user wrote in that language.
  const recap = { ...task().messages[0]!, isSummary: true, tellsUntil: 1 }
  const label = '<choice>✨ カードを直接生成</choice>'
  expect(ask([recap, ...task().messages.slice(-1)]).messages.at(-1)!.content).toContain(label)
  say('鬼は三人')
  expect(ask().messages.at(-1)!.content).toContain(label)
})

test('the breakdown counts what the model got, and nothing else', () => {
  const { service, conversationId, say, ask } = setUp({ context: 2 })
  for (let turn = 1; turn <= 45; turn++) say(`Message ${turn}`)
  const { system, messages } = ask()

  const path = '/ai/character/conversation/promptDiagnostics'
  const { items, total } = service.call('GET', path, { conversationId }).data
  const count = (key: string) => items.find((item: { key: string }) => item.key === key).sourceCount
  // The question joins what stands beside the last message to it, so all messages but one are
  // history, and that one is the current input.
  expect(count('history')).toBe(messages.length - 1)
  expect(count('currentInput')).toBe(1)
  const letters = [system, ...messages.map(({ content }) => content)].join('').length
  // The letters are counted from the question itself, so a long section that the breakdown missed
  // or counted twice would show here.
  expect(Math.abs(total.charCount - letters)).toBeLessThan(100)
})

test('the breakdown counts all that mods add', () => {
  const { service, conversationId, say, ask } = setUp({})
  seedMods(service.store)
  const { accountId } = service.account
  // Both mods are switched on before the turn, since a task recorded earlier wouldn't carry them.
  for (const modId of ['lantern-hours', 'crooked-coin'])
    service.store.put(roleMods, {
      accountId,
      roleId: 'mei-lantern',
      modId,
      version: '1.0.0',
      paramsValue: {},
      addedAt: '',
      enabled: true,
    })
  say('Hello')
  const path = '/ai/character/conversation/promptDiagnostics'
  const { items, total } = service.call('GET', path, { conversationId }).data
  const { system, messages } = ask()
  const letters = [system, ...messages.map(({ content }) => content)].join('').length
  expect(Math.abs(total.charCount - letters)).toBeLessThan(100)
  // The report goes through the app's own reader, which shows that the details arrive there in a
  // shape it accepts, one for each mod.
  const report = normalizeServerReport({ items, schemaVersion: 2, supported: true })
  expect(report!.items.find(({ key }) => key === 'mod')!.details).toHaveLength(2)
})
