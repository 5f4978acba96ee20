/*
 * Checks that Scribe makes the same messages and the same outcome of an answer, whatever its
 * layout and however its stream is cut. The write helper plays both the model and the reader: it
 * feeds an answer piece by piece to a new Scribe and gathers what the pen is told. The tests share
 * one seeded story, and those that need another cast spread it into a task of their own.
 */
import { expect, test } from 'vitest'
import { randomOf } from '../../content/random'
import { seedStories } from '../../seeds/stories'
import { Store } from '../../store/store'
import { premises } from '../premise'
import { Scribe } from './Scribe'
import type { Outcome, StoryPen, StoryTask } from './storyWriter'

const store = new Store(':memory:')
seedStories(store)
const premise = store.get(premises, 'tide-museum')!
const task: StoryTask = {
  language: 'en',
  premise,
  stats: {},
  lore: [],
  earlier: [],
  input: 'I wait.',
  variation: '1',
}

/** What stands on paper after an answer that comes in pieces of this length. */
function write(answer: string, length: number, asked = task) {
  const lines: string[] = []
  let outcome: Outcome | undefined
  // Begin opens an entry and write adds to the last one, so each entry is one message. A turn that
  // fails leaves the outcome undefined.
  const pen: StoryPen = {
    begin: ({ speaker }) => void lines.push(speaker ? `[${speaker}] ` : ''),
    write: (text) => void (lines[lines.length - 1] += text),
    mark() {},
    finish: (end) => void (outcome = end),
    fail() {},
  }
  const scribe = new Scribe(asked, pen)
  // A piece may end anywhere, even within a name or a divider, and the last one may be shorter.
  for (let at = 0; at < answer.length; at += length) scribe.take(answer.slice(at, at + length))
  scribe.finish()
  return { lines, outcome }
}

/**
 * The small letters matter: “trust” is expected back as “Trust”. Cases below replace “5}” and
 * “vesna”, each of which occurs here once.
 */
const record = `{"suggestions": [{"text": "Wait", "kind": "wait"}], "changes": [{"name": "vesna", "stat": "trust", "by": 5}]}`
const prose = 'It drips.\nVesna: *softly* Listen.'

// The rows are layouts of the same prose and record, so one expectation serves them all. Dividers,
// fences, frames and remarks must leave no message, and a name in a line of its own must join the
// words after it. A number with a plus sign isn't valid JSON, so that row fails if the record is
// only read strictly.
test.each([
  ['as it was asked', `${prose}\n===\n${record}`],
  ['with other dividers', `It drips.\n\n***\n\nVesna: *softly* Listen.\n---\n${record}`],
  ['with a heading above the record', `${prose}\n=== Record ===\n${record}`],
  ['with the divider behind its last line', `${prose} ===\n${record}`],
  ['in one line with the record', `${prose} === ${record}`],
  [
    'with remarks that were for itself',
    `(Vesna has Trust 0 of 100, “Wary”.)\n${prose}\n(Vesna’s Trust increases to 20; Nerve decreases to 20)\n===\n${record}`,
  ],
  ['without a divider', `${prose}\n${record}`],
  ['with a fence', `${prose}\n\`\`\`json\n${record}\n\`\`\``],
  ['within a fence', `\`\`\`markdown\n${prose}\n===\n${record}\n\`\`\``],
  [
    'with a screen in a fence',
    `\`\`\`\n+--+\nIt drips.\n╚══╝\n\`\`\`\nVesna: *softly* Listen.\n===\n${record}`,
  ],
  ['with a name in a line of its own', `It drips.\n**Vesna:**\n\n*softly* Listen.\n===\n${record}`],
  ['with a plus sign', `${prose}\n===\n${record.replace('5}', '+5}')}`],
  ['with a number as text', `${prose}\n===\n${record.replace('5}', '"+5"}')}`],
  ['with words around the record', `${prose}\n=====\nHere {it} is:\n${record}\nEnjoy!`],
  ['with bold names', `It drips.\n**Vesna**: *softly* Listen.\n===\n${record}`],
  ['with bold names and a gap', `It drips.\n**Vesna **: *softly* Listen.\n===\n${record}`],
  ['with bold colons', `It drips.\n**Vesna:** *softly* Listen.\n===\n${record}`],
])('a turn that a model writes %s', (_, answer) => {
  for (const length of [1, 7, answer.length])
    expect(write(answer, length)).toEqual({
      lines: ['It drips.', '[Vesna] *softly* Listen.'],
      outcome: {
        suggestions: [{ text: 'Wait', kind: 'wait' }],
        changes: [{ roleId: premise.cast[0]!.roleId, stat: 'Trust', by: 5 }],
        isGoalReached: false,
      },
    })
})

test.each([
  ['Nora', ['Tom Hale', 'Nora Finch'], 'Nora Finch'],
  ['FINCH', ['Tom Hale', 'Nora Finch'], 'Nora Finch'],
  ['Finch', ['Tom Finch', 'Nora Finch'], undefined],
  ['Nora', ['Nora Finch', 'Nora'], 'Nora'],
  ['Dr. Finch', ['Tom Finch', 'Dr. Nora Finch'], 'Dr. Nora Finch'],
  ['Dr. Finch', ['Dr. Tom Finch', 'Dr. Nora Finch'], undefined],
  ['Keeper', ['The Baker', 'Keeper, the old one'], 'Keeper, the old one'],
  ['Lighthouse Keeper', ['The Lighthouse Keeper'], 'The Lighthouse Keeper'],
  ['The lighthouse', ['The Lighthouse Keeper'], undefined],
  ['诺拉', ['汤姆', '诺拉·芬奇'], '诺拉·芬奇'],
  ['펠', ['베스나', '펠 영감'], '펠 영감'],
  ['하늘', ['김하늘', '이바다'], '김하늘'],
  ['小雨', ['林小雨', '王明'], '林小雨'],
  ['小雨', ['林小雨', '陈小雨'], undefined],
  ['さくら', ['桜井さくら', '桜井ひろし'], '桜井さくら'],
  ['太郎', ['金太郎', '田中 太郎'], '田中 太郎'],
  ['아버지', ['할아버지'], undefined],
  ['リス', ['アリス'], undefined],
  ['黑客', ['駭客', '黑客'], '黑客'],
  ['托馬斯', ['艾拉', '托马斯·芬奇'], '托马斯·芬奇'],
  ['7', ['Agent 7'], undefined],
  ['A', ['Agent A'], undefined],
])('who speaks and changes as “%s” in a cast of %j: %s', (called, names, speaker) => {
  // The name doubles as the id, so the ids in the outcome can be compared with the expected
  // speaker directly.
  const cast = names.map((name) => ({ ...premise.cast[0]!, roleId: name, name }))
  // The language is the same for all rows. In it, 托馬斯 must still find 托马斯·芬奇, who is written in
  // the other script.
  const asked = { ...task, language: 'zh-Hant' as const, premise: { ...premise, cast } }
  // With “7” the line reads “7:30.”, a time of day, which must stay narration although the cast
  // has an Agent 7.
  const answer = `${called}:30.\n===\n${record.replace('vesna', called)}`
  for (const length of [1, answer.length]) {
    const { lines, outcome } = write(answer, length, asked)
    // A name that fits nobody, or two roles equally well, gives no speaker: the line is told
    // whole, with the name in it, and the change in the record is dropped.
    expect(lines).toEqual([speaker ? `[${speaker}] 30.` : `${called}:30.`])
    expect(outcome!.changes.map(({ roleId }) => roleId)).toEqual(speaker ? [speaker] : [])
  }
})

test('however long names are and however much changes, nobody else waits', () => {
  // Gives “n0 n1 … n65”, which all ten roles bear, so the name is both long and ambiguous.
  const name = Array.from({ length: 66 }, (_, nth) => `n${nth}`).join(' ')
  const cast = Array.from({ length: 10 }, () => ({ ...premise.cast[0]!, name }))
  const changes = Array.from({ length: 1400 }, () => ({ name: 'Nobody', stat: 'Trust', by: 5 }))
  const answer = `It drips.\n===\n${JSON.stringify({ changes })}`
  // Processor time, not time on the clock, so that other work on the machine hardly counts. It
  // comes in microseconds: divided by 1000, the limit is one second. JavaScript runs on one
  // thread, where a slow answer would hold up all other readers.
  const before = process.cpuUsage()
  write(answer, answer.length, { ...task, premise: { ...premise, cast } })
  expect(process.cpuUsage(before).user / 1000).toBeLessThan(1000)
})

test('a turn is the same however its stream is cut', () => {
  const words = 'It drips|Vesna|Vesna:|:|**|(|)|[|—|`|```|```json|~|=|"'.split('|')
  // The line break is there four times among 25 scraps, so about one in six drawn is a break, and
  // a mix of 16 has between two and three on average.
  const scraps = [
    ...words,
    ...['\n', '\n', '\n', '\n', ' ', ' ', '-'.repeat(40)],
    '===',
    '{',
    record,
  ]
  const random = randomOf('mixes')
  const scrap = () => scraps[Math.floor(random() * scraps.length)]!
  for (let mix = 0; mix < 1000; mix++) {
    const answer = Array.from({ length: 16 }, scrap).join('')
    // The answer read in one piece is the measure for the others. The mix is part of both sides so
    // that a failure shows which one it was.
    const whole = { answer, ...write(answer, answer.length) }
    for (const length of [1, 3]) expect({ answer, ...write(answer, length) }).toEqual(whole)
  }
})

test('what only looks like a divider or a remark is told', () => {
  // The heading is told because a word other than “record” or “json” stands between its signs. The
  // last “=” is held back while it may begin a divider, and is written once the line ends.
  for (const length of [1, 7])
    expect(write('=== Log ===\n(It rains.) One = one. 1 == 1\nVesna: So =', length).lines).toEqual([
      '=== Log ===',
      '(It rains.) One = one. 1 == 1',
      '[Vesna] So =',
    ])
})

// A bare string counts as “do”, and so does an object without a kind. In an object of kinds the
// key gives the kind, for a single text as well as for a list.
test.each([
  ['["Wait", "Leave"]', ['do', 'do']],
  ['{"wait": "Wait", "do": ["Leave"]}', ['wait', 'do']],
  ['[{"kind": "wait", "text": "Wait"}, {"text": "Leave"}]', ['wait', 'do']],
])('suggestions are read that a model writes as %s', (suggestions, [first, second]) => {
  const { outcome } = write(`It drips.\n===\n{"suggestions": ${suggestions}}`, 7)
  expect(outcome?.suggestions).toEqual([
    { text: 'Wait', kind: first },
    { text: 'Leave', kind: second },
  ])
})

test.each([
  ['no record', ''],
  ['an empty list', '\n===\n{"suggestions": []}'],
])('a turn with %s offers what one can do in any story', (_, end) => {
  // Without a record, Scribe hands on an empty string, and the turn still has to finish rather
  // than fail.
  const { outcome } = write(`It drips.${end}`, 7)
  // Looks for one offer among those made, so others may stand beside it. It names Vesna, so it is
  // fitted to the cast.
  expect(outcome?.suggestions).toContainEqual({
    text: 'Go first, and let Vesna follow',
    kind: 'do',
  })
})
