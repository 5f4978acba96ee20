import { expect, test } from 'vitest'
import { addMessage, messages } from '../../chat/message'
import { memoryAtoms } from '../../chat/memory'
import { notepads } from '../../chat/notepad/notepad'
import { roleMods } from '../../mods/roleMod'
import { seedMods } from '../../seeds/mods'
import { plantWorldbook } from '../../seeds/worldbooks'
import type { Store } from '../../store/store'
import { bindings } from '../../worldbooks/worldbook'
import { openTalk, partAlike, textOf } from './longTalk'

const roleId = 'mei-lantern'
const wind = 'The wind turns once more. '
const places = ['Anchor', 'Bell', 'Crane', 'Dock']

/** What a role knows beside the talk. */
function tellOfHarbour(store: Store, accountId: string, conversationId: string) {
  const lines = Array(24).fill('The harbour bells say what the fog keeps to itself.')
  const content = [...lines, 'The parrot is called Ink.'].join('\n')
  store.put(notepads, { conversationId, content })
  plantWorldbook(
    store,
    { worldbookId: 'book', accountId, name: 'Harbour' },
    places.map((name) => ({
      name,
      category: '',
      keywords: [name],
      content: 'It stands where the water is deep. '.repeat(8),
    })),
  )
  store.put(bindings, { targetType: 'character', targetId: roleId, worldbookId: 'book', accountId })
}

function addMods(store: Store, accountId: string) {
  seedMods(store)
  const own = { accountId, roleId, version: '1.0.0', paramsValue: {}, addedAt: '', enabled: true }
  for (const modId of ['lantern-hours', 'crooked-coin']) store.put(roleMods, { ...own, modId })
}

const recapsIn = (store: Store, conversationId: string) =>
  store.list(messages, { owner: conversationId }).filter(({ isSummary }) => isSummary)

test.each<[holds: string, { context?: number; leastAlike: number; hasMods?: boolean }]>([
  ['4096 tokens', { context: 4096, leastAlike: 150 }],
  ['8192 tokens', { context: 8192, leastAlike: 160 }],
  ['32000 tokens', { context: 32_000, leastAlike: 160 }],
  ['32000 tokens, with two mods', { context: 32_000, leastAlike: 160, hasMods: true }],
  ['nobody knows how much', { leastAlike: 160 }],
])('holding %s, a model remembers, and reads little again', async (_, one) => {
  const { model, service, store, conversationId, say } = await openTalk(one.context, {
    autoCompactEnabled: true,
    permanentMemory: true,
    compactExtraInstruction: 'Leave nothing out.',
  })
  const { accountId } = service.account
  tellOfHarbour(store, accountId, conversationId)
  if (one.hasMods) addMods(store, accountId)
  const prompts: string[] = []
  for (let turn = 1; turn <= 200; turn++) {
    const told = turn === 3 ? 'FACT-key lies under the pier.' : places[turn / 10 - 1]
    await say(`Turn ${turn}. ${told ?? ''} ${wind.repeat(turn % 19)}`)
    const isAsked = (text: string) => text.includes(`Turn ${turn}.`)
    prompts.push(textOf(model.asked.findLast(({ messages }) => isAsked(messages.at(-1)!.content))!))
  }
  for (const part of [
    'You remember: FACT-key',
    'The parrot is called Ink.',
    'Now they wait for the ferry.',
  ])
    expect(prompts.at(-1)).toContain(part)
  expect(prompts[39]).toContain('(Dock: ')
  const alike = prompts.filter((prompt, at) => partAlike(prompts[at - 1] ?? '', prompt) >= 0.8)
  expect(alike.length).toBeGreaterThanOrEqual(one.leastAlike)
  expect(recapsIn(store, conversationId).length).toBeLessThanOrEqual(40)
})

test('a recap that begins late tells of the beginning first, then of all the rest', async () => {
  const { store, conversationId, say } = await openTalk(4096, { autoCompactEnabled: true })
  for (let count = 1; count <= 1000; count++)
    addMessage(store, {
      chatId: `m${count}`,
      conversationId,
      createTime: '',
      chatRole: count % 2 ? 'USER' : 'AI',
      chatMessage: `${count % 100 === 1 ? `FACT-${count}. ` : ''}${wind.repeat(count % 9)}`,
    })
  await say('Turn 1.')
  const [first] = recapsIn(store, conversationId)
  expect(first!.chatMessage).toMatch(/FACT-1\b/)
  expect(first!.chatMessage).not.toContain('FACT-901')
  for (let turn = 2; turn <= 20; turn++) await say(`Turn ${turn}.`)
  const [last, ...earlier] = recapsIn(store, conversationId)
  expect(last!.chatMessage.match(/FACT/g)).toHaveLength(10)
  expect(earlier.length).toBeLessThan(19)
})

test('the last recap is read on for as long as no other one takes its place', async () => {
  const { model, store, conversationId, say } = await openTalk(4096, {})
  const own = { conversationId, createTime: '', chatRole: 'AI' } as const
  addMessage(store, { ...own, chatId: 'recap', chatMessage: 'They met.', isSummary: true })
  for (let count = 1; count <= 700; count++)
    addMessage(store, { ...own, chatId: `m${count}`, chatMessage: 'On.' })
  await say('And?')
  expect(textOf(model.asked.at(-1)!)).toContain('What happened before:\nThey met.')
})

test('a message that is too long by itself is read by its beginning and its end', async () => {
  const { model, say } = await openTalk(4096, { autoCompactEnabled: true })
  await say(`FACT-first ${wind.repeat(800)} FACT-last`)
  await say('And?')
  expect(model.refused).toBe(0)
  expect(textOf(model.asked.at(-1)!)).toMatch(/FACT-first.*FACT-last/s)
  for (let turn = 1; turn <= 20; turn++) await say(`Turn ${turn}. ${wind.repeat(9)}`)
  expect(textOf(model.asked.at(-1)!)).toMatch(/What happened before.*FACT-first FACT-last/s)
})

test('nothing is noted twice, and a model hears what it has noted', async () => {
  const { model, store, conversationId, say } = await openTalk(4096, { permanentMemory: true })
  const asked = () =>
    model.asked.filter(({ messages }) => /still know/.test(messages.at(-1)!.content))
  for (const message of 'abcdef') await say(message)
  await expect.poll(asked, { interval: 1 }).toHaveLength(2)
  await say('g')
  const [note, ...others] = store.list(memoryAtoms, { owner: conversationId })
  expect(others).toEqual([])
  expect(textOf(asked()[1]!)).toContain(`(You have noted already: ${note!.atomValue})`)
})
