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
import { missingBlocks } from './stateBlocks'
import type { Task } from './writer'

const store = new Store(':memory:')
seedMods(store)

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
const cardsIn = (text: string) =>
  extractVelmmodBlocks(text, modIds).cards.map(({ data }) => data as CardData)

test.each(languages)('every mod with a card fills it in, in %s', (language) => {
  const active = activeIn(language)
  const cards = cardsIn(missingBlocks(taskWith(active, { language }), 'She waits.'))
  expect(cards).toHaveLength(active.filter(({ source }) => source.card?.enabled).length)
  for (const { title, fields } of cards) {
    expect(title).toBeTruthy()
    for (const { value } of fields) expect(String(value)).toMatch(/^[^:：/{}]+$/)
  }
})

test('a card goes on from the last one, follows the settings and comes once', () => {
  const [lantern] = activeIn('en', { companion: 'a very small dragon' })
  const first = missingBlocks(taskWith([lantern!]), 'She waits.')
  expect(cardsIn(first)[0]!.fields[2]!.value).toBe('a very small dragon')
  const next = missingBlocks(taskWith([lantern!], { messages: [said(first)] }), 'He nods.')
  const closeness = [first, next].map((text) => Number(cardsIn(text)[0]!.fields[0]!.value))
  expect(Math.abs(closeness[1]! - closeness[0]!)).toBeGreaterThan(0)
  expect(Math.abs(closeness[1]! - closeness[0]!)).toBeLessThanOrEqual(6)
  expect(missingBlocks(taskWith([lantern!]), first)).toBe('')
})

test('a model reads the rules around the talk, and nothing of mods that are off', () => {
  const [lantern, coin] = activeIn('en', { companion: 'a raven' })
  const messages = [
    said(missingBlocks(taskWith([lantern!, coin!]), 'She waits.')),
    { chatRole: 'USER', chatMessage: 'Hello' } as Message,
  ]
  const { told, said: talk } = promptOf(taskWith([lantern!], { messages }))
  expect(told.filter(({ key }) => key === 'mod')[0]!.text).toContain('a raven')
  expect(talk[0]!.text).toContain('velmmod:lantern-hours')
  expect(talk[0]!.text).not.toContain('velmmod:crooked-coin')
  expect(talk.at(-1)!.text).toContain('velmmod:lantern-hours')
})
