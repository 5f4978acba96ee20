/*
 * Tests the life of the cards that mods hang below replies: inventing their blocks, telling a
 * model of them, and repairing what comes back. The mods are the seeded ones, read from one store
 * that the tests share and don't change after seeding. Most tests make a task, run it through
 * inventedBlocks, promptOf or BlockKeeper, and read the resulting cards back with the extractor
 * that the client's code offers.
 */
import { expect, test } from 'vitest'
import { extractVelmmodBlocks } from '@/mods'
import type { Message } from '../message'
import { languages } from '../../frame/language'
import { mods, sourceIn } from '../../mods/mod'
import { valuesIn } from '../../mods/paramValues'
import type { ActiveMod } from './activeMod'
import type { Role } from '../../roles/role'
import { seedMods } from '../../seeds/mods'
import { Store } from '../../store/store'
import { promptOf } from '../writer/prompt/prompt'
import { BlockKeeper } from '../writer/reply/BlockKeeper'
import { inventedBlocks } from './stateBlocks'
import type { Task } from '../writer/writer'

const store = new Store(':memory:')
seedMods(store)

/**
 * Takes every seeded mod without asking for rights or room. Tests pick mods by their place in this
 * list, so the order of seeding matters to them.
 */
const activeIn = (language: Task['language'], set = {}): ActiveMod[] =>
  store.list(mods).map((mod) => ({
    mod,
    version: mod.versions[0].version,
    source: sourceIn(language, mod.versions[0]),
    values: valuesIn(language, mod.versions[0], set),
  }))

const said = (chatMessage: string) => ({ chatRole: 'AI', chatMessage }) as Message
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

interface CardData {
  title: string
  fields: { value: string | number }[]
}
const modIds = store.list(mods).map(({ modId }) => modId)
/**
 * Knows all seeded mods, so a card of a mod that should be off would be found, too.
 */
const cardsIn = (text: string) =>
  extractVelmmodBlocks(text, modIds).cards.map(({ data }) => data as CardData)

test.each(languages)('every mod with a card fills it in, in %s', (language) => {
  const active = activeIn(language)
  const cards = cardsIn(inventedBlocks(taskWith(active, { language }), 'She waits.'))
  // A mod without an enabled card must add no block.
  expect(cards).toHaveLength(active.filter(({ source }) => source.card?.enabled).length)
  for (const { title, fields } of cards) {
    expect(title).toBeTruthy()
    // A colon, slash or brace would mean that a piece of the rule or an unfilled place was taken
    // for a value.
    for (const { value } of fields) expect(String(value)).toMatch(/^[^:：/{}]+$/)
  }
})

// The first rule has colons inside its values, the second no space after the colon that opens the
// choices. Either choice will do.
test.each([
  ['an hour', 'Such as: 23:10 / 00:45', /^(23:10|00:45)$/],
  ['a number right behind the colon', 'One of:1 / 2', /^[12]$/],
])('%s is a value, too', (_, rule, expected) => {
  const [lantern] = activeIn('en')
  const fields = [{ label: 'Hour', type: 'text' as const, rule }]
  const clock = {
    ...lantern!,
    source: { ...lantern!.source, card: { enabled: true, title: '', fields } },
  }
  const [card] = cardsIn(inventedBlocks(taskWith([clock]), 'She waits.'))
  expect(card!.fields[0]!.value).toMatch(expected)
})

test('a card goes on from the last one, and follows the settings', () => {
  const [lantern] = activeIn('en', { companion: 'a very small dragon' })
  const first = inventedBlocks(taskWith([lantern!]), 'She waits.')
  expect(cardsIn(first)[0]!.fields[2]!.value).toBe('a very small dragon')
  // The first blocks now stand in the talk as the last reply, so the card has something to go on
  // from.
  const next = inventedBlocks(taskWith([lantern!], { messages: [said(first)] }), 'He nods.')
  const closeness = [first, next].map((text) => Number(cardsIn(text)[0]!.fields[0]!.value))
  // The figure must move, by six at most: from 45 to 51 passes, to 52 does not.
  expect(Math.abs(closeness[1]! - closeness[0]!)).toBeGreaterThan(0)
  expect(Math.abs(closeness[1]! - closeness[0]!)).toBeLessThanOrEqual(6)
})

test('a model reads the blocks below the last reply only, and nothing of mods that are off', () => {
  const [lantern, coin] = activeIn('en', { companion: 'a raven' })
  const reply = said(inventedBlocks(taskWith([lantern!, coin!]), 'She waits.'))
  const hello = { chatRole: 'USER', chatMessage: 'Hello' } as Message
  // Messages made by said have no position, so each gets its index here.
  const told = (messages: Message[], mods: ActiveMod[]) =>
    promptOf(taskWith(mods, { messages: messages.map((one, position) => ({ ...one, position })) }))
  const words = { ...reply, chatMessage: `She waits.${reply.chatMessage}` }
  // Two replies carry blocks of both mods, but the prompt may repeat just the later reply's block,
  // and of the lantern alone, as the coin is not among the task's mods.
  const prompt = told([words, hello, words, hello], [lantern!])
  expect(prompt.told.filter(({ key }) => key === 'mod')[0]!.text).toContain('a raven')
  expect(prompt.said.map(({ role, key }) => `${role} ${key}`)).toEqual([
    'assistant history',
    'user history',
    'assistant history',
    'assistant mod',
    'user currentInput',
    ...Array(3).fill('user mod'),
  ])
  // The colon keeps out remarks that merely speak of velmmod blocks. A blank line parts the two
  // blocks of the reply, and the lantern's comes first.
  expect(prompt.said.filter(({ text }) => text.includes('velmmod:'))).toEqual([
    expect.objectContaining({ text: reply.chatMessage.trim().split('\n\n')[0] }),
  ])
  // The greeting has no block of its own.
  const [, beginning] = told([said('Careful.'), hello], [coin!]).said
  // With no earlier block to go on from, the coin's card shows the figure it starts with.
  expect(cardsIn(beginning!.text)[0]!.fields[0]!.value).toBe(6)
})

test('where replies are cards, the blocks of mods wait for the first whole one', () => {
  const mods = activeIn('en').slice(0, 1)
  const role = { roleName: 'Mei', roleDetailDesc: '', replyForm: 'card' } as Role
  const hello = { chatRole: 'USER', chatMessage: 'Hello' } as Message
  // Turns the whole prompt into one text, so that a trace of a block in any part of it is found.
  const asked = (last: string) =>
    JSON.stringify(promptOf(taskWith(mods, { role, messages: [said(last), hello] })))
  expect(asked('Careful.')).not.toContain('velmmod')
  expect(asked('<choices>\n<choice>Go</choice>\n</choices>')).toContain('velmmod')
})

/**
 * Leaves out the card's third field on purpose, and gives the first as "45/100" where a plain 45
 * is expected back.
 */
const fields = [
  { label: 'Closeness', type: 'progress', value: '45/100', max: 100 },
  { label: 'Mood', type: 'tag', value: 'playful' },
]
const json = JSON.stringify({ title: 'Tonight', fields })
const name = 'velmmod:lantern-hours'

/** What the screen shows while a reply is written, and what stands below it once it is over. */
function keep(mods: ActiveMod[], reply: string, rest: Partial<Task> = {}) {
  const keeper = new BlockKeeper(taskWith(mods, rest))
  // Feeds the reply in pieces of up to seven characters, line breaks included, so fences and names
  // arrive torn apart as they may from a model.
  const shown = (reply.match(/[^]{1,7}/g) ?? []).map((piece) => keeper.take(piece)).join('')
  // What the keeper held back, and the finished cards, come with the end.
  const text = shown + keeper.end(true)
  return { shown, text, words: extractVelmmodBlocks(text, modIds).cleanedContent.trim() }
}

test.each([
  ['whole', `\`\`\`${name}\n${json}\n\`\`\``],
  ['never closed', `\`\`\`${name}\n${json}`],
  ['in another fence', `\`\`\`json\n${json}\n\`\`\``],
  ['without a fence', `${name}\n${json}`],
  ['without its name, too', json],
  ['over several lines', `\`\`\` ${name}\n${JSON.stringify(JSON.parse(json), null, 2)}\n\`\`\``],
  ['twice', `\`\`\`${name}\n${json}\n\`\`\`\n\n\`\`\`${name}\n${json}\n\`\`\``],
  ['below a line', `---\n\n\`\`\`${name}\n${json}\n\`\`\``],
])('a block that comes back %s is a card, wherever it stands', (_, block) => {
  const [lantern] = activeIn('en')
  // The block stands once at the very end and once before further words.
  for (const reply of [`She waits.\n\n${block}\n`, `She waits.\n${block}\n\nHe nods.`]) {
    const { shown, text, words } = keep([lantern!], reply)
    // A card is shown to be on its way as soon as the block names its mod.
    const opening = block.includes(name) ? `\n\n\`\`\`${name}\n` : ''
    // Neither the JSON nor a stray fence or line may flash up. Words behind the block are held
    // back until the end, so "He nods." is missing here as well.
    expect(shown).toBe(`She waits.${opening}`)
    expect(words.split(/\n+/)).toEqual(
      reply.endsWith('nods.') ? ['She waits.', 'He nods.'] : ['She waits.'],
    )
    // A block sent twice must still leave one card.
    const [card, ...more] = cardsIn(text)
    expect(more).toEqual([])
    const values = card!.fields.map(({ value }) => value)
    // The third value was never sent and comes from the mod's own setting.
    expect(values.slice(0, 3)).toEqual([45, 'playful', 'a grey cat'])
  }
})

test('what a model leaves out stays as it stood, and takes no other block with it', () => {
  const [lantern, coin] = activeIn('en')
  const before = said(`Hi.${inventedBlocks(taskWith([lantern!, coin!]), 'Hi.')}`)
  const valuesOf = (text: string) =>
    cardsIn(text).map(({ fields }) => fields.map((one) => one.value))
  const [first, second] = valuesOf(before.chatMessage)
  const luck = { fields: [{ label: 'Luck', type: 'progress', value: 3 }] }
  // Cuts off the closing bracket and brace and adds others, so the list never closes and the text
  // is no valid JSON.
  const broken = `\`\`\`${name}\n${json.slice(0, -2)},}\n\`\`\``
  const good = `\`\`\`velmmod:crooked-coin\n${JSON.stringify(luck)}\n\`\`\``
  const reply = `She waits.\n\n${broken}\n\n${good}`
  const { text, words } = keep([lantern!, coin!], reply, { messages: [before] })
  expect(words).toBe('She waits.')
  // The broken block leaves the lantern's card as it stood, while the coin takes the 3 and keeps
  // its other values.
  expect(valuesOf(text)).toEqual([first, [3, ...second!.slice(1)]])
  // Without a block behind it, the line at the end belongs to the reply and stays, unlike the one
  // above a block.
  const silent = keep([lantern!, coin!], 'She waits.\n\n---', { messages: [before] })
  expect(silent.words).toBe('She waits.\n\n---')
  expect(valuesOf(silent.text)).toEqual([first, second])
})

test('a figure that is none ends no chat, whether a greeting or a model tells it', () => {
  const [lantern] = activeIn('en')
  // Turning this value into a text or number throws, as its toString is no function. It comes both
  // from the greeting and from the reply, so neither offers a usable figure.
  const block = `\`\`\`${name}\n{"fields":[{"value":{"toString":1}}]}\n\`\`\``
  const { text } = keep([lantern!], `She waits.\n\n${block}`, { messages: [said(block)] })
  expect(cardsIn(text)[0]!.fields[0]!.value).toBeTypeOf('number')
})
