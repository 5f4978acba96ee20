/*
 * Checks that a reader shows the same text however the stream of a reply is cut, and that secrets
 * stay out of it. Replies are fed in pieces of 1 to 1000 characters, since the steps within the
 * reader hold back endings that they can't decide on yet. One helper sends them through `Thoughts`
 * first, while the tests of secrets and of cut-off replies call the reader directly. A reader
 * keeps the state of one reply, so every run builds its own, and `end` has to follow the last
 * `take` to release what is still held.
 */
import { expect, test } from 'vitest'
import { randomOf } from '../../../content/random'
import type { Piece } from '../../../model/languageModel'
import { Thoughts } from '../../../model/reply/thoughts'
import type { Role } from '../../../roles/role'
import type { Message } from '../../message'
import type { ActiveMod } from '../../mods/activeMod'
import { promptOf } from '../prompt/prompt'
import type { Task } from '../writer'
import { cleaned, untouched, type Told } from './replies'
import { ReplyReader } from './ReplyReader'

const modWith = (suffixRules: string) =>
  ({
    mod: { modId: 'm' },
    source: { industryFields: { mainPrompt: '', prefixRules: '', suffixRules } },
    values: {},
  }) as unknown as ActiveMod

function readerFor({ name = 'Lantern Mei', user = 'Ann', form, rules, lore }: Told = {}) {
  const task: Task = {
    role: { roleName: name, roleDetailDesc: '', replyForm: form } as Role,
    language: 'en',
    userName: user,
    messages: [{ chatRole: 'USER', chatMessage: 'Hello' } as Message],
    mods: rules ? [modWith(rules)] : [],
    lore: lore ? [lore] : [],
    variation: '',
    multiPass: false,
  }
  // The prompt has to come from the same task: the reader takes from it the asides that it removes
  // when a model repeats them.
  return new ReplyReader(task, promptOf(task))
}

/** What is shown of an answer in pieces of this length. */
function read(answer: string, size: number, told?: Told) {
  const [thoughts, reader] = [new Thoughts(), readerFor(told)]
  // `[^]` matches line breaks, too, which a dot would skip and so lose from the reply. An empty
  // answer has no match, so `answer` must not be empty.
  const pieces: Piece[] = answer.match(new RegExp(`[^]{1,${size}}`, 'g'))!.map((text) => ({ text }))
  let shown = ''
  for (const piece of [...pieces, { finishReason: 'stop' as const }])
    for (const { text = '', finishReason } of thoughts.read(piece)) {
      shown += reader.take(text)
      // The text that comes with the finish reason is taken first, as `end` flushes every step.
      if (finishReason) return shown + reader.end(true)
    }
  return shown
}

/**
 * The reply stands twice, as input and as what is expected, so that these rows fit the table of
 * `cleaned`.
 */
const asItStands = untouched.map(([what, reply, told]): (typeof cleaned)[number] => [
  what,
  reply,
  reply,
  told,
])

test.each([...asItStands, ...cleaned])('%s', (_what, reply, shown, told) => {
  for (const size of [1, 3, 7, 1000]) expect(read(reply, size, told), `by ${size}`).toBe(shown)
})

/**
 * A state is parsed and written anew, so blanks between its fields are gone: `{"round": 2}` comes
 * out as `{"round":2}`.
 */
const state = '{"scene":{"round":2}}'
const rain = '<section><p>Rain.</p></section>'

// Without a fifth value `secret` must stay undefined, which differs from '', the sign that all has
// come out.
test.each<[what: string, form: Told['form'], reply: string, shown: string, secret?: string]>([
  [
    'in the state of a card',
    'card',
    `<state>\n{"scene": {"round": 2}, "secret": "The {old} gardener."}\n</state>`,
    `<state>${state}</state>`,
    'The {old} gardener.',
  ],
  [
    'in a state that a small model breaks',
    'card',
    `<state>{"scene":{"round":2},"secret":["Ann","the key",}`,
    `<state>${state}</state>`,
    '["Ann","the key"]',
  ],
  [
    'in a state that is never closed',
    'card',
    '<state>{"scene":{"round":2},"secret":"Ann"}\n<choices><choice>Run</choice></choices>',
    `<state>${state}</state><choices><choice>Run</choice></choices>`,
    'Ann',
  ],
  [
    'in place of which the example stands',
    'card',
    '<state>{"secret":"What the user must not know yet"}</state>',
    '<state>{}</state>',
  ],
  ['that has come out', 'card', '<state>{"secret":""}</state>', '<state>{}</state>', ''],
  [
    'in the scene of a card',
    'card',
    '<state>{"scene":{"round":2,"Secret":"Ann."}}</state>',
    `<state>${state}</state>`,
    'Ann.',
  ],
  ['in a tag of its own', 'card', `<secret>Ann.</secret><n>Rain.</n>`, '<n>Rain.</n>', 'Ann.'],
  ['behind a page', 'html', `${rain}\n<!-- The gardener. -->`, `${rain}\n`, 'The gardener.'],
  ['of a page that only names its parts', 'html', `<!-- weather -->${rain}`, rain],
])('a secret %s is known to its writer alone', (_, form, reply, shown, secret) => {
  for (const size of [1, 3, 7, 1000]) {
    const reader = readerFor({ form })
    const pieces = reply.match(new RegExp(`[^]{1,${size}}`, 'g'))!
    const told = pieces.map((piece) => reader.take(piece)).join('') + reader.end(true)
    // `secret` is read after `end`, because only then does a last comment with no tag behind it
    // count as one.
    expect([told, reader.secret], `by ${size}`).toEqual([shown, secret])
  }
})

// `"current":2` might have become 25, so the state is emptied but its tags stay. A state closed
// before the cut is kept.
test('of a state that was cut off nothing is taken: half a figure would be a wrong one', () => {
  const read = (reply: string) => {
    const reader = readerFor({ form: 'card' })
    return reader.take(reply) + reader.end(false)
  }
  expect(read('<n>Rain.</n><state>{"status":[{"label":"Oil","current":2')).toBe(
    '<n>Rain.</n><state></state>',
  )
  const whole = '<state>{"scene":{"round":2}}</state><choices><choice>Ru'
  expect(read(whole)).toBe(whole)
})

const scraps = [
  ...['*', '**', '<', '<n>', '</n>', '<!-- rain -->', '<state>{"secret":"Ann"}</state>'],
  ...['```', '\n', ' ', 'rain', ')'],
]

test.each(['text', 'card', 'html'] as const)(
  'a %s is the same however its stream is cut',
  (form) => {
    const random = randomOf(form)
    const some = () => scraps[Math.floor(random() * scraps.length)]!
    for (let count = 0; count < 300; count++) {
      const reply = Array.from({ length: 12 }, some).join('')
      const told = { form: form === 'text' ? undefined : form }
      // Twelve scraps of at most 31 characters make 372, so 1000 takes the reply in one piece.
      const whole = read(reply, 1000, told)
      for (const size of [1, 3]) expect(read(reply, size, told), `${reply} by ${size}`).toBe(whole)
    }
  },
)

test('good words don’t wait', () => {
  expect(readerFor().take('She')).toBe('She')
  // `<sc` alone would wait, as it could still become a tag that `Secrets` looks for; here the `>`
  // has settled it.
  expect(readerFor({ form: 'card' }).take('<scene><n>It')).toBe('<scene><n>It')
  expect(readerFor({ form: 'card' }).take('*She')).toBe('*She')
})
