/*
 * Follows the state cards of mods through a turn of the chat: `blocksAfter` writes them behind a
 * reply, `promptOf` shows them to the model, and `BlockKeeper` takes them back out of what the
 * model streams. The tests share one store, filled once while the module loads, and only read from
 * it. Each builds its own task from the helpers, so a card goes on from an earlier one only where
 * the test puts that one into `messages`.
 */
import { expect, test } from 'vitest'
import { extractVelmmodBlocks } from '@/mods'
import type { Message } from '../message'
import { languages } from '../../frame/language'
import { mods, sourceIn } from '../../mods/mod'
import { valuesIn } from '../../mods/paramValues'
import type { ActiveMod } from '../mods/partsOfMod'
import type { Role } from '../../roles/role'
import { seedMods } from '../../seeds/mods'
import { Store } from '../../store/store'
import { promptOf } from './prompt'
import { BlockKeeper } from './BlockKeeper'
import { blocksAfter } from './stateBlocks'
import type { Task } from './writer'

const store = new Store(':memory:')
// Has to come before `modIds` and the first `activeIn`, which read the store. With no mods stored,
// the first test would expect no cards, find none and pass.
seedMods(store)

/**
 * Switches on all stored mods, in the order of the store. The tests rely on that order when they
 * take the lantern first and the coin second. `set` goes to each mod alike.
 */
const activeIn = (language: Task['language'], set = {}): ActiveMod[] =>
  store.list(mods).map((mod) => ({
    mod,
    version: mod.versions[0].version,
    source: sourceIn(language, mod.versions[0]),
    values: valuesIn(language, mod.versions[0], set),
  }))

/**
 * `lastValues` looks for blocks only in messages of the role "AI". `isSummary` is left undefined,
 * so `linesOf` takes this for an ordinary message and not for a recap.
 */
const said = (chatMessage: string) => ({ chatRole: 'AI', chatMessage }) as Message
/**
 * `rest` comes last and so wins over the defaults. Another language has to be given here and to
 * `activeIn`, as neither knows of the other.
 */
const taskWith = (mods: ActiveMod[], rest: Partial<Task> = {}): Task => ({
  role: { roleName: 'Mei', roleDetailDesc: '' } as Role,
  language: 'en',
  userName: 'Ann',
  messages: [],
  variation: '1',
  multiPass: false,
  mods,
  ...rest,
})

/**
 * Only what the tests read of a card. The cast in `cardsIn` checks nothing, so a card of another
 * shape shows up as a failing expectation.
 */
interface CardData {
  title: string
  fields: { value: string | number }[]
}
/**
 * Ids of all stored mods, not just of those a test switches on, so that a block of a mod that is
 * off would be noticed as well.
 */
const modIds = store.list(mods).map(({ modId }) => modId)
const cardsIn = (text: string) =>
  extractVelmmodBlocks(text, modIds).cards.map(({ data }) => data as CardData)

test.each(languages)('every mod with a card fills it in, in %s', (language) => {
  const active = activeIn(language)
  const cards = cardsIn(blocksAfter(taskWith(active, { language }), 'She waits.'))
  // The same condition as `hasCard`: a mod whose card is disabled must not add a block.
  expect(cards).toHaveLength(active.filter(({ source }) => source.card?.enabled).length)
  for (const { title, fields } of cards) {
    expect(title).toBeTruthy()
    // A value has to stand alone: "45" passes, while "45/100", "Mood: calm", a placeholder left in
    // braces and an empty text fail.
    for (const { value } of fields) expect(String(value)).toMatch(/^[^:：/{}]+$/)
  }
})

test('a card goes on from the last one, and follows the settings', () => {
  const [lantern] = activeIn('en', { companion: 'a very small dragon' })
  const first = blocksAfter(taskWith([lantern!]), 'She waits.')
  expect(cardsIn(first)[0]!.fields[2]!.value).toBe('a very small dragon')
  // The first card comes back as a message, which is where `lastValues` finds the values to go on
  // from.
  const next = blocksAfter(taskWith([lantern!], { messages: [said(first)] }), 'He nods.')
  const closeness = [first, next].map((text) => Number(cardsIn(text)[0]!.fields[0]!.value))
  // Closeness has to move, but by 6 at most: after 45, a 39 or 51 passes, and 45 or 52 fails. NaN
  // fails here, too.
  expect(Math.abs(closeness[1]! - closeness[0]!)).toBeGreaterThan(0)
  expect(Math.abs(closeness[1]! - closeness[0]!)).toBeLessThanOrEqual(6)
})

test('a model reads the rules around the talk, and nothing of mods that are off', () => {
  const [lantern, coin] = activeIn('en', { companion: 'a raven' })
  // Both mods wrote a block into this message, but only the lantern is still on when the prompt is
  // made.
  const messages = [
    said(blocksAfter(taskWith([lantern!, coin!]), 'She waits.')),
    { chatRole: 'USER', chatMessage: 'Hello' } as Message,
  ]
  const { told, said: talk } = promptOf(taskWith([lantern!], { messages }))
  expect(told.filter(({ key }) => key === 'mod')[0]!.text).toContain('a raven')
  expect(talk[0]!.text).toContain('velmmod:lantern-hours')
  expect(talk[0]!.text).not.toContain('velmmod:crooked-coin')
  // The last entry of the talk names the block too, although the user's "Hello" held none.
  expect(talk.at(-1)!.text).toContain('velmmod:lantern-hours')
})

/**
 * Leaves out the third field of the card on purpose, and gives closeness as "45/100", to see both
 * put right. The labels are those of the lantern's card, as a block without a name can only be
 * known by them.
 */
const fields = [
  { label: 'Closeness', type: 'progress', value: '45/100', max: 100 },
  { label: 'Mood', type: 'tag', value: 'playful' },
]
const json = JSON.stringify({ title: 'Tonight', fields })
const name = 'velmmod:lantern-hours'

// The same record in different wrappings. "twice" must still give one card, since what was said is
// kept by the id of the mod.
test.each([
  ['whole', `\`\`\`${name}\n${json}\n\`\`\``],
  ['never closed', `\`\`\`${name}\n${json}`],
  ['in another fence', `\`\`\`json\n${json}\n\`\`\``],
  ['without a fence', `${name}\n${json}`],
  ['without its name, too', json],
  ['over several lines', `\`\`\` ${name}\n${JSON.stringify(JSON.parse(json), null, 2)}\n\`\`\``],
  ['twice', `\`\`\`${name}\n${json}\n\`\`\`\n\n\`\`\`${name}\n${json}\n\`\`\``],
])('a block that comes back %s is a card, wherever it stands', (_, block) => {
  const [lantern] = activeIn('en')
  // Once the block ends the reply, and once the story goes on behind it.
  for (const reply of [`She waits.\n\n${block}\n`, `She waits.\n${block}\n\nHe nods.`]) {
    // A keeper holds text back between calls, so each reply needs a new one.
    const keeper = new BlockKeeper(taskWith([lantern!]))
    // Cuts the reply into pieces of up to seven characters, line breaks included, which "." would
    // skip. The name has 21 characters, so it never arrives in one piece.
    const shown = (reply.match(/[^]{1,7}/g) ?? []).map((piece) => keeper.take(piece)).join('')
    // From the block on, nothing is shown before the end, not even "He nods.", nor the line breaks
    // in front of the block.
    expect(shown).toBe('She waits.')
    const text = shown + keeper.end(true)
    const { cleanedContent } = extractVelmmodBlocks(text, modIds)
    // Compares only lines with text, so the number of blank lines left around the block doesn't
    // matter.
    expect(cleanedContent.split('\n').filter(Boolean)).toEqual(
      reply.endsWith('nods.') ? ['She waits.', 'He nods.'] : ['She waits.'],
    )
    const [card, ...more] = cardsIn(text)
    expect(more).toEqual([])
    const values = card!.fields.map(({ value }) => value)
    // "45/100" has become the number 45, and "a grey cat", which the block didn't mention, comes
    // from the mod's own values.
    expect(values.slice(0, 3)).toEqual([45, 'playful', 'a grey cat'])
  }
})

test('a block that nobody can read goes on from the last one, and takes no other with it', () => {
  const [lantern, coin] = activeIn('en')
  const keeper = new BlockKeeper(taskWith([lantern!, coin!]))
  const luck = { fields: [{ label: 'Luck', type: 'progress', value: 3 }] }
  // Cuts off the closing "]}" and puts ",}" in its place, so the list of fields is never closed.
  const broken = `\`\`\`${name}\n${json.slice(0, -2)},}\n\`\`\``
  const good = `\`\`\`velmmod:crooked-coin\n${JSON.stringify(luck)}\n\`\`\``
  const text = keeper.take(`She waits.\n\n${broken}\n\n${good}`) + keeper.end(true)
  expect(extractVelmmodBlocks(text, modIds).cleanedContent.trim()).toBe('She waits.')
  // The 45 in the broken block is not picked up: closeness is 40, as there is no earlier message
  // to go on from. The coin's 3 shows that the block behind it was still read.
  expect(cardsIn(text).map(({ fields }) => fields[0]!.value)).toEqual([40, 3])
})
