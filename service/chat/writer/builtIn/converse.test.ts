/*
 * Tests the spoken replies by calling `replyOf` directly, without a service or a clock. The roles
 * are seeded into a store in memory, and `talk` builds up the list of messages that the next reply
 * depends on. On this rest the checks of repetition, comfort, language, names and memory, and of
 * how far a role's story has got.
 */
import { expect, test } from 'vitest'
import { ROLE_IDS } from '@/studio/cardWriters'
import { languages } from '../../../frame/language'
import { roles, type Role } from '../../../roles/role'
import { seedRoles } from '../../../seeds/roles'
import { Store } from '../../../store/store'
import { narrators } from '../../../content/lines/narrators'
import { spokenLanguage } from '../../../hearing/spokenLanguage'
import type { Message } from '../../message'
import type { Task } from '../writer'
import { replyOf } from './converse'
import { voicesOf } from './voices'

/**
 * One store serves all tests in here. It has to be seeded before the line below reads a role from
 * it, and the tests then only read.
 */
const store = new Store(':memory:')
seedRoles(store)
const vivienne = store.get(roles, 'vivienne-heist')!

/**
 * Only these two fields are filled, and the cast hides that from the compiler. Code under test
 * that reads another field of a message would find undefined.
 */
const message = (chatRole: 'AI' | 'USER', chatMessage: string) =>
  ({ chatRole, chatMessage }) as Message

/** What a role answers to one message after the other. */
function talk(role: Role, language: Task['language'], said: string[], rest: Partial<Task> = {}) {
  // The list starts with the role's welcome and grows by two messages a turn. The reply has to be
  // added too, since the next turn looks back on it.
  const messages = [message('AI', 'Welcome.')]
  return said.map((text, turn) => {
    messages.push(message('USER', text))
    // The turn number serves as the variation, so a test gives the same replies on every run.
    const task = { role, language, messages, variation: `${turn}`, userName: '', multiPass: false }
    const reply = replyOf({ ...task, ...rest })
    messages.push(message('AI', reply))
    return reply
  })
}

test.each(languages)('no role says a line twice within thirty replies, in %s', (language) => {
  const said = { en: 'A stone', 'zh-Hans': '石头吧', 'zh-Hant': '石頭吧', ja: '石だ', ko: '돌' }
  for (const role of store.list(roles)) {
    // The same message thirty times, then cut at blank lines: it is single paragraphs that must
    // not come back, not just whole replies.
    const lines = talk(role, language, Array(30).fill(said[language])).join('\n\n').split('\n\n')
    expect(new Set(lines).size, role.characterRoleId).toBe(lines.length)
  }
})

test.each<[said: string, answer: RegExp]>([
  ['I had a terrible day', /steal|force/],
  ['My old teacher died', /steal|force/],
  ['I’m afraid', /Fear|In for four/],
  ['今日は最悪だった', /盗む|無理はしない/],
  ['怖いよ', /怖いのは|四つ数えて/],
  ['우리 할아버지가 돌아가셨어', /훔칠게|무리하지/],
  ['무서워', /무서운 건|넷 세면서/],
  ['被老师骂了', /偷一个小时|别硬撑/],
  ['好怕', /会怕|吸气/],
  ['*I nod.* Sure!', /speeches|gloves|accomplice|exhibit/],
])('"%s" is answered with what fits it', (said, answer) => {
  // The menus stay English while the messages change language, so the expected words also show
  // that the answer follows the message. Only the first paragraph counts.
  expect(talk(vivienne, 'en', [said])[0]!.split('\n\n')[0]).toMatch(answer)
})

/** Which of the messages a role answers with comfort and nothing else. */
function comforted(role: Role, language: keyof typeof narrators, said: string[]) {
  // A gesture may stand in for a line of comfort. The first entry of the list is left out, and the
  // stars are added as they appear in a reply.
  const gestures = narrators[language].topics.sorrow.slice(1).map((gesture) => `*${gesture}*`)
  const comfort = [...(voicesOf(role)[language].answers.sorrow ?? []), ...gestures]
  const replies = talk(role, language, said)
  // Compares whole replies, so comfort with a piece of story after it doesn't count.
  return said.filter((_, index) => comfort.includes(replies[index]!))
}

test.each<[language: keyof typeof narrators, grief: string[], move: string]>([
  [
    'en',
    ['My cat died', 'He was 14', '…', '*I cry*', 'I’m not joking', 'I’m dead', 'Thank you'],
    'I climb the tree',
  ],
  [
    'ja',
    ['うちの犬が死んだ', '14歳だった', '…', '*泣く*', '冗談じゃない', 'ありがとう'],
    '木に登る',
  ],
  [
    'ko',
    ['우리 강아지가 죽었어', '열네 살이었어', '…', '*운다*', '농담 아니야', '고마워'],
    '나무에 올라간다',
  ],
  ['zh-Hans', ['我的狗死了', '它十四岁了', '…', '*我哭了*', '我不是开玩笑', '谢谢'], '我爬上树'],
])('comfort lasts while somebody stays with their grief, in %s', (language, grief, move) => {
  const noor = store.get(roles, 'noor-pastry')!
  // The age is said three times: before the loss, during it and after a move in the game. It gets
  // comfort only in the middle, so it is what came before that decides, not the words.
  const said = [grief[1]!, ...grief, move, 'ok', grief[1]!]
  expect(comforted(noor, language, said)).toEqual(grief)
})

test('“I’m dead” is laughter, but not from who was sad or spoke of their own death', () => {
  const noor = store.get(roles, 'noor-pastry')!
  const death = ['I want death', 'I’m dead', 'I’m so dead']
  const said = ['I’m so dead', ...death, 'It hurts so much', 'I’m dead']
  expect(comforted(noor, 'en', said)).toEqual(said.slice(1))
})

test('who invents somebody with a sad past is asked on', () => {
  const writer = store.get(roles, ROLE_IDS.STORY_CARD_CREATOR)!
  const said = ['A boy who was bullied at school. I was bullied, too', 'His mother died. He cries']
  const { story } = voicesOf(writer).en
  // Each reply must contain the second part of the story step for that turn: sad things told about
  // a character don't stop the story, even beside a word on the user's own past.
  talk(writer, 'en', said).forEach((reply, index) => expect(reply).toContain(story[index]![1]))
})

test('who is tired of work hears no word on work', () => {
  const mara = store.get(roles, 'mara-detective')!
  const { sorrow } = voicesOf(mara).en.answers
  expect(sorrow).toContain(talk(mara, 'en', ['I’m so tired of work, all alone'])[0])
})

// “了解” can be Japanese or Chinese. It counts as Japanese after a Japanese message or with Japanese
// menus, and as Chinese with Korean ones. “ok” and “…” don't change the language either.
test.each<[menus: Task['language'], said: string[], spoken: string]>([
  ['en', ['你是谁'], 'zh-Hans'],
  ['en', ['다녀왔어'], 'ko'],
  ['zh-Hant', ['Hello there'], 'en'],
  ['en', ['こんにちは', 'ok'], 'ja'],
  ['en', ['こんにちは', '了解'], 'ja'],
  ['ja', ['了解'], 'ja'],
  ['ko', ['了解'], 'zh-Hans'],
  ['ja', ['…'], 'ja'],
])('menus in %s, said %j: %s is spoken', (language, said, spoken) => {
  const messages = said.map((text) => message('USER', text))
  expect(spokenLanguage({ language, messages })).toBe(spoken)
})

test('the user’s name is said, though not every time, and a story has more to tell', () => {
  // `$&` in a replacement string would insert the matched text, so this name shows that it comes
  // out just as typed.
  const settings = { accountId: '', roleId: '', userName: 'Captain $&' }
  const said = ['Hello', 'A stone', 'A rope']
  const replies = talk(vivienne, 'en', said, { settings })
  expect(replies.map((reply) => reply.includes('Captain $&'))).toEqual([true, false, false])
  const story = talk(vivienne, 'en', said, { settings: { ...settings, templateStyle: 'story' } })
  expect(story.join().length).toBeGreaterThan(replies.join().length)
})

test('who speaks politely in Japanese doesn’t call the user by the bare name', () => {
  const mara = store.get(roles, 'mara-detective')!
  const settings = { accountId: '', roleId: '', userName: 'はるか' }
  expect(talk(mara, 'ja', ['こんにちは'], { settings })[0]).toMatch(/^はるかさん、/)
})

test('asked what they remember, roles say first what the user asked them to', () => {
  // The marked message has a line break, which must be a space in the quote. The role's own marked
  // line and the memory are there to compete with it, and in five tries the user's words must be
  // in every reply.
  const rest = {
    marked: [message('AI', 'A glove.'), message('USER', 'My cat is\ncalled Ink.')],
    memories: [{ atomValue: 'I like stones.', importance: 1 }],
  }
  const replies = talk(vivienne, 'en', Array(5).fill('Do you remember?'), rest)
  for (const reply of replies) expect(reply).toContain('“My cat is called Ink.”')
})

test('a question is answered while the story waits, though not twice in a row', () => {
  const [, first, second] = talk(vivienne, 'en', ['Hello', 'Where is it?', 'And when?'])
  // The first question gets a single paragraph, its answer. The second, right after it, gets
  // three, so the story isn't held up again.
  expect([first, second].map((reply) => reply!.split('\n\n').length)).toEqual([1, 3])
})

test.each<[language: Task['language'], affirms: RegExp, questions: string[]]>([
  [
    'en',
    /\b(yes|probably|likely)\b/i,
    [
      'What do you bake?',
      'What’s your favourite colour?',
      'Which season do you like?',
      'What’s in that box?',
      'Tell me about your family',
      'How old are you?',
    ],
  ],
  [
    'zh-Hans',
    /(^|[：，。])(是|行|对)[的，。]|大概|多半/,
    [
      '你在烤什么？',
      '你最喜欢什么颜色？',
      '你喜欢哪个季节？',
      '盒子里是什么？',
      '说说你的家人',
      '你几岁？',
    ],
  ],
  [
    'ja',
    /^(はい|うん)|「(はい|うん|そう)|たぶん|そうだと/,
    [
      '何を焼いているの？',
      '好きな色は？',
      'どの季節が好き？',
      '箱の中は何？',
      '家族のことを教えて',
      '何歳ですか？',
    ],
  ],
  [
    'ko',
    /^(네|응|그래)[,.]|[“‘](네|예|응|그래)|아마|그런 것 같/,
    [
      '뭐 구워요?',
      '좋아하는 색이 뭐야?',
      '어느 계절이 좋아?',
      '상자 안에 뭐가 있어?',
      '가족 얘기 좀 해 줘',
      '몇 살이야?',
    ],
  ],
])('who asks for a thing hears no yes, in %s', (language, affirms, questions) => {
  const asked = [
    'noor-pastry',
    'bai-fox',
    'silas-gambler',
    'kai-netrunner',
    'unit-seven',
    'odo-riddles',
  ]
  const answers = asked.flatMap((id) =>
    talk(store.get(roles, id)!, language, questions).map((reply) => reply.split('\n\n')[0]!),
  )
  // Six roles and six questions make 36 opening paragraphs for a language. A failure lists those
  // that sound like a yes, which would be no answer to “what” or “how old”.
  expect(answers.filter((answer) => affirms.test(answer))).toEqual([])
})

test('roles that share a voice have their own names and say their own lines first', () => {
  const replies = ['matteo-chef', 'noor-pastry'].map((id) =>
    talk(store.get(roles, id)!, 'en', ['Hello. Who are you?', 'A stone', 'Two stones']),
  )
  // The name is whatever stands before the first full stop of the reply.
  expect(replies.map(([name]) => name!.split('.')[0])).toEqual(['Chef Matteo', 'Noor'])
  const [chef, baker] = replies.map(([, ...said]) => said.map((reply) => reply.split('\n\n')[0]))
  expect(chef!.join()).toMatch(/carrot/)
  expect(baker!.join()).toMatch(/croissants/)
})

test('another try says something else, and another language goes on in the same story', () => {
  const messages = [message('AI', 'Welcome.'), message('USER', 'Who are you?')]
  const task = { role: vivienne, language: 'en', messages, userName: '', multiPass: false } as const
  let reply = ''
  for (let variation = 0; variation < 20; variation++) {
    // Each try is told which reply was taken back and must differ from that one; an earlier one
    // may return.
    const other = replyOf({ ...task, variation: `${variation}`, takenBack: reply })
    expect(other).not.toBe(reply)
    reply = other
  }
  const [, second] = talk(vivienne, 'en', ['A stone', '石だ'])
  const { story } = voicesOf(vivienne).ja
  // The second turn has to bring the second step of the Japanese story, although the first step
  // was told in English.
  expect(second).toContain(story[1]![0])
})

test('stories and events are the same in every language', () => {
  for (const role of store.list(roles)) {
    const { en, ...others } = voicesOf(role)
    // A step is found by its position, also after a change of language, so a translation with a
    // step more or less would lose the thread.
    for (const { story } of Object.values(others)) expect(story).toHaveLength(en.story.length)
  }
  const counts = Object.values(narrators).map(({ events }) => events.length)
  expect(new Set(counts).size).toBe(1)
})
