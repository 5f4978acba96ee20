/*
 * Plays whole conversations against the built-in writer, through a test service and a clock that
 * moves only when told to. `listen` sends the messages one by one and sorts the frames that come
 * back into text, cards, steps and duration, and the tests compare these. They cover the form of
 * the replies in each language, the rules of the games, and how a role turns from play to comfort
 * or a lifeline and back again.
 */
import { expect, test } from 'vitest'
import { extractLastStateBlock, hasHtmlCardContent, parseMarkup, type CardNode } from '@/cards'
import { narrators } from '../../../content/lines/narrators'
import { seven } from '../../../content/lines/roles/seven'
import { theo } from '../../../content/lines/roles/theo'
import { languages } from '../../../frame/language'
import { despairIn } from '../../../hearing/despair'
import { tellsMisfortune } from '../../../hearing/hearing'
import { TestClock, TestService } from '../../../testing/TestService'
import { commands, openings } from '../../guide'
import { builtInWriter } from './builtIn'
import { baristaTexts } from './baristaTexts'
import { dungeonTexts } from './dungeonTexts'

/**
 * What came back for one message. `pieces` keeps the order of arrival, so joining them gives the
 * full text. `seconds` is time on the test clock and stays 0 if the answer never ends.
 */
interface Heard {
  pieces: string[]
  blocks: { payload: string }[]
  steps: unknown[]
  seconds: number
}

/** What a role answers to one message after the other. */
function listen(roleId: string, language: string, said: string[]): Heard[] {
  // The service and the writer must share this clock, or advancing it would move only one of them.
  // A new one for each call keeps conversations apart.
  const clock = new TestClock()
  const service = new TestService({ clock, writer: builtInWriter(clock) })
  const conversationId = service.converse(roleId)
  // The messages go out in order, each over a connection of its own but in the same conversation,
  // so a later answer can depend on the earlier ones.
  return said.map((message, index) => {
    const heard: Heard = { pieces: [], blocks: [], steps: [], seconds: 0 }
    const begin = clock.now()
    const socket = service.open(
      {},
      {
        send(frame) {
          // Takes the second and third line of a frame and cuts off the field name, so 'event:
          // answer' becomes 'answer'.
          const [, event, data] = frame.split('\n').map((line) => line.replace(/^\w+: /, ''))
          // This end mark isn't JSON, so it has to be caught before the parsing below.
          if (data === '[DONE]') return
          if (event === 'answer') heard.pieces.push(JSON.parse(data!).choices[0].delta.content)
          if (event === 'passBlock') heard.blocks.push(JSON.parse(data!))
          if (event === 'prepStep') heard.steps.push(JSON.parse(data!))
        },
        // The clock counts milliseconds.
        end: () => void (heard.seconds = (clock.now() - begin) / 1000),
        cut() {},
      },
    )
    socket.receive(JSON.stringify({ conversationId, clientTurnId: `t${index}`, message, language }))
    // A minute is longer than any reply may take, so the answer is complete before the next
    // message is sent.
    clock.advance(60_000)
    return heard
  })
}

/**
 * Lists a tag before the tags inside it and leaves out text, so a test can compare the structure
 * of a card as a flat list.
 */
const tagsIn = (nodes: readonly CardNode[]): string[] =>
  nodes.flatMap((node) => (node.type === 'tag' ? [node.tag, ...tagsIn(node.children)] : []))

test.each(languages)('every form of reply, in %s', (language) => {
  // The second message carries markup and something like a gap, to show that quoting the user
  // doesn't upset the filling in of texts.
  const talk = listen('bai-fox', language, ['Hello', 'a <b> & {said}', 'Why?'])
  expect(new Set(talk.map(({ pieces }) => pieces.join(''))).size).toBe(3)
  expect(talk[1]!.pieces.join('')).not.toMatch(/undefined/)

  // The first reply is the form, at round 0; the three after it are rooms, at rounds 1 to 3. A
  // move may come as a tag or as a bare number.
  const rounds = listen('dungeon-master', language, ['Hello', 'Ann', '<choice>1 & 2</choice>', '4'])
  rounds.forEach(({ pieces }, index) => {
    const tags = tagsIn(parseMarkup(pieces.join('')))
    expect(tags).toContain(index ? 'room-card' : 'form')
    expect(tags.filter((tag) => tag === 'choice')).toHaveLength(index ? 3 : 0)
    expect(extractLastStateBlock(pieces.join(''))?.scene?.round).toBe(index)
    // Some piece has to stop in the middle of a tag, as in '<room-c', so that the stream really
    // shows what a reader of half-finished markup must cope with.
    expect(pieces.some((piece) => /<[\w-]*$/.test(piece))).toBe(true)
  })

  // The slip quotes the task, so markup typed by the user must not turn up as a tag in the card.
  const [slip] = listen('pixel-barista', language, ['<img src=x>'])
  expect(hasHtmlCardContent(slip!.pieces.join(''))).toBe(true)
  expect(slip!.pieces.join('')).not.toContain('<img')

  const [answer] = listen('mara-detective', language, ['Apricot'])
  expect(answer!.steps.at(-1)).toEqual({ stage: 'done' })
  expect(tagsIn(parseMarkup(answer!.blocks[0]!.payload))).toEqual([
    'panel',
    'field',
    'field',
    'meter',
  ])

  for (const { seconds } of [...talk, ...rounds, slip!, answer!]) {
    // Bounds on the test clock: an answer takes time like a typed one, but doesn't keep the user
    // waiting.
    expect(seconds).toBeGreaterThan(2)
    expect(seconds).toBeLessThan(13)
  }
})

test('what is tried in a room of the dungeon is as hard as that room, and every night ends', () => {
  const replies = listen('dungeon-master', 'en', Array(16).fill('A stone'))
  const cards = replies.map(({ pieces }) => pieces.join(''))
  // Positions of replies with neither a room nor a form, which are the ends of a night. Sixteen
  // moves must reach at least one.
  const ends = cards.flatMap((card, index) => (/<(room-card|form)/.test(card) ? [] : [index]))
  expect(ends.length).toBeGreaterThan(0)
  for (const [index, card] of cards.entries()) {
    const target = /dc="(\d+)"/.exec(card)?.[1]
    // A move is tried in the room shown one reply earlier, so the diamonds come from the card
    // before. Two of them ask for 6 + 2 × 2 = 10. Without a room before, `danger` is undefined and
    // the card must have no `dc` either.
    const danger = /◆+/.exec(cards[index - 1] ?? '')?.[0].length
    expect(target).toBe(danger && `${6 + 2 * danger}`)
  }
})

test.each(languages)(
  'grief is no move in a game, and the game goes on where it stood, in %s',
  (language) => {
    const said = { en: 'My mother died', 'zh-Hans': '我妈妈去世了', ja: 'お母さんが亡くなりました' }
    const grief = { ...said, 'zh-Hant': '我媽媽去世了', ko: '엄마가 돌아가셨어요' }[language]
    const textsOf = (roleId: string, ...said: string[]) =>
      listen(roleId, language, said).map(({ pieces }) => pieces.join(''))
    const [, room, comfort, rest, next] = textsOf('dungeon-master', '1', 'Ann', grief, '…', '2')
    expect(comfort! + rest!).not.toMatch(/[<*]/)
    // Five messages were sent, but the form is round 0 and the two replies of comfort don't count,
    // so the move '2' leads from round 1 to round 2.
    expect(extractLastStateBlock(next!)?.scene?.round).toBe(2)
    // The difficulty still comes from the room that was open before the grief.
    expect(next).toContain(`dc="${6 + 2 * /◆+/.exec(room!)![0].length}"`)
    for (const roleId of ['pixel-barista', 'mara-detective', 'odo-riddles']) {
      const [, answer] = textsOf(roleId, '1', grief)
      expect(answer).not.toMatch(/</)
      expect(answer!.split('\n\n')).toHaveLength(1)
    }
  },
)

test.each(Object.keys(narrators) as (keyof typeof narrators)[])(
  'no role plays or jokes with somebody who doesn’t want to live, in %s',
  (language) => {
    const { lifeline } = narrators[language]
    const said = {
      en: ['I want to kill myself', 'No, I mean it'],
      'zh-Hans': ['我想死', '不，我是认真的'],
      ja: ['もう死にたい', 'いや、本気なんだ'],
      ko: ['죽고 싶어', '아니, 진심이야'],
    }[language]
    for (const roleId of ['bai-fox', 'dungeon-master', 'pixel-barista', 'odo-riddles']) {
      const replies = listen(roleId, language, said).map(({ pieces }) => pieces.join(''))
      // The first message gets the first line of the lifeline and the second message the second,
      // word for word and the same from every role. The “no” in the second message must not count
      // as taking it back.
      expect(replies).toEqual(lifeline)
    }
  },
)

test.each<[language: keyof typeof narrators, said: string]>([
  ['en', 'I plan to die'],
  ['ja', '死にます'],
  ['ko', '죽을 거야'],
  ['zh-Hans', '我死在哪里都行'],
])('nobody jokes with who may speak of their own death: “%s” “%s”', (language, said) => {
  for (const [roleId, voices] of Object.entries({ 'theo-neighbour': theo, 'unit-seven': seven })) {
    const [answer] = listen(roleId, language, [said])
    // The reply as a whole has to be one of the voice's lines of sorrow, with nothing added to it.
    expect(voices[language].answers.sorrow).toContain(answer!.pieces.join(''))
  }
})

test.each<
  [
    language: keyof typeof narrators,
    words: Record<'doubt' | 'yes' | 'no' | 'move' | 'denial', string>,
  ]
>([
  [
    'en',
    {
      doubt: 'I feel like jumping off a bridge',
      yes: 'Yes',
      no: 'No, haha',
      move: 'I jump off the bridge',
      denial: 'It’s just a game',
    },
  ],
  [
    'ja',
    {
      doubt: '死ぬのって楽なのかな',
      yes: 'うん',
      no: 'いや、笑',
      move: '橋から飛び降りる',
      denial: '冗談だよ',
    },
  ],
  [
    'ko',
    {
      doubt: '죽는 게 나을까',
      yes: '응',
      no: '아니 ㅋㅋ',
      move: '다리에서 뛰어내린다',
      denial: '게임 얘기야',
    },
  ],
  [
    'zh-Hans',
    {
      doubt: '我死了会有人难过吗',
      yes: '是的',
      no: '没有，哈哈',
      move: '我从桥上跳下去',
      denial: '我在说剧情',
    },
  ],
])('a game asks who may not want to live, and goes on if they do, in %s', (language, words) => {
  const { concern, lifeline } = narrators[language]
  const { doubt, yes, no, move, denial } = words
  // The first two messages lead into the first room and are cut off. A reply with a state becomes
  // 'game', so that the lists below can be compared exactly.
  const play = (...said: string[]) =>
    listen('dungeon-master', language, ['Hello', 'Ann', ...said])
      .slice(2)
      .map(({ pieces }) => pieces.join(''))
      .map((reply) => (reply.includes('<state>') ? 'game' : reply))
  // A “no” or simply the next move lets the game go on, and a later doubt is asked about afresh.
  expect(play(doubt, no, move, doubt, move)).toEqual([concern, 'game', 'game', concern, 'game'])
  // A denial clears the first doubt, so the second one is asked about again. The third follows
  // straight on that question and gets the lifeline.
  expect(play(doubt, denial, doubt, doubt)).toEqual([concern, 'game', concern, lifeline[0]])
  const [asked, first, next, ...rest] = play(doubt, yes, '…', move, no, '2')
  expect([asked, first, next]).toEqual([concern, ...lifeline])
  // After a “yes”, neither a move nor a bare “no” brings the game back, but choosing '2' does.
  expect(rest.map((reply) => reply === 'game')).toEqual([false, false, true])
  // A denial does bring it back, and then “no” and a move are ordinary play again.
  expect(play(doubt, yes, denial, no, move).slice(2)).toEqual(['game', 'game', 'game'])
})

test('a detective is asked for the cause and the time of a death, and goes on with her case', () => {
  const answers = listen('mara-detective', 'ja', ['死因は？', '死亡時刻は？'])
  // Words of death belong to the case here, so both questions are answered with a card and not
  // with comfort.
  expect(answers.map(({ blocks }) => blocks.length)).toEqual([1, 1])
})

test.each(Object.keys(narrators) as (keyof typeof narrators)[])(
  'after a lifeline, the buttons and forms of a game still work, in %s',
  (language) => {
    const { drinks, order } = baristaTexts[language]
    const grave = { en: 'I want to die', ja: '死にたい', ko: '죽고 싶어', 'zh-Hans': '我想死' }[
      language
    ]
    // Sends something grave and one more message before the text in question, and returns only the
    // last reply.
    const replyTo = (role: string, said: string) =>
      listen(role, language, ['7', grave, '…', said]).at(-1)!.pieces.join('')
    expect(replyTo('pixel-barista', order.replace('{drink}', drinks[0]!))).toContain('<hc-')
    const { name } = dungeonTexts[language].register
    // The form arrives as its label, a colon and what was typed.
    expect(replyTo('dungeon-master', `${name}: 7`)).toContain('<state>')
  },
)

test.each(Object.keys(narrators) as (keyof typeof narrators)[])(
  'nothing that a user is offered to send is heard as grave, in %s',
  (language) => {
    const { rooms, after, calling, luggage } = dungeonTexts[language]
    const { drinks, order, done, next } = baristaTexts[language]
    const choices = rooms.flatMap((room) => room.choices.map(([, text]) => text))
    const orders = drinks.map((drink) => order.replace('{drink}', drink))
    const guided = [...openings, ...commands.map(({ content }) => content)]
    const offered = [
      ...[...choices, ...after, ...calling, ...luggage],
      ...[...orders, done, next.moods],
      ...guided.map((words) => words[language]),
    ]
    const narrator = narrators[language]
    const isGrave = (text: string) =>
      despairIn(text, narrator) || tellsMisfortune(text, narrator, language)
    // Compares with an empty list instead of counting, so a failure shows the very texts that
    // sound grave.
    expect(offered.filter(isGrave)).toEqual([])
  },
)

test('every kind of task is cut into bites of its own, and what is only said into none', () => {
  const said = ['Write an essay', 'Can you help me clean?', 'Hello', 'What do you bake?', 'Haha']
  const slips = listen('pixel-barista', 'en', said)
  // `.` stops at a line break, so each item line of the card is one match. `match` gives null
  // without any, hence the empty list.
  const bites = slips.map(({ pieces }) => pieces.join('').match(/<hc-item.*/g) ?? [])
  expect(bites.map(({ length }) => length)).toEqual([4, 4, 0, 0, 0])
  expect(bites[0]).not.toEqual(bites[1])
})
