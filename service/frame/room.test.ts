import { expect, test } from 'vitest'
import { dialogueTemplates } from '../chat/settings/templates'
import { mods } from '../mods/mod'
import { roles } from '../roles/role'
import { premises } from '../stories/premise'
import type { Kind } from '../store/kind'
import { testClient } from '../testing/testClient'

const talk = '[{"roleType":"ai","content":"Hello"}]'
const template = { title: 'Hello', description: '', content: talk, state: 'private' }
const story = {
  title: 'Tide',
  subtitle: '',
  description: 'Ebb',
  visibility: 'unlisted',
  coverImage: '',
  protagonistSetting: '',
  openingMessages: '',
  storyGoal: '',
  statSystems: '',
  worldbookId: '',
  genre: '',
  genres: [],
}
const character = { roleName: 'Ann', roleWelcome: 'Hello', roleVisibility: 'private' }
const mod = {
  writeContractVersion: 'mod.author.save.v1',
  operation: 'create',
  core: { name: 'Tide', description: '', category: 'gameplay', sourceJson: '{}' },
  releaseSettings: {},
  commerceSettings: {},
}

test.each([
  ['characters', roles, 'characterRoleId', '/ai/character/role/create', character],
  ['mods', mods, 'modId', '/ai/mod/author/save', mod],
  ['stories', premises, 'premiseId', '/story/premise/create', story],
  ['chat templates', dialogueTemplates, 'id', '/ai/character/talkex/create', template],
])(
  'an account has a thousand %s, and is told when it wants more',
  async (_, kind: Kind<never>, id, path, body) => {
    const client = testClient()
    const { accountId } = await client.signIn('ann@example.com')
    const make = async (key: string) => {
      const keys = { 'x-idempotency-key': key, 'x-mod-attempt-key': key }
      const { status, data } = await client.post(path, body, keys)
      return data.error ?? status
    }
    expect(await make('first')).toBe(200)
    const [first] = client.store.list(kind, { owner: accountId })
    client.store.transaction(() => {
      for (let nth = 2; nth < 1000; nth++)
        client.store.put(kind, Object.assign({}, first, { [id]: `${nth}` }))
    })
    expect(await make('last')).toBe(200)
    // Whose answer was lost asks again.
    if (kind === roles || kind === mods) expect(await make('last')).toBe(200)
    expect(await make('another')).toMatch(/^There are too many entries/)
  },
)

const book = {
  name: 'Tide',
  description: '',
  visibility: 'public',
  tags: [],
  iconUrl: '',
  language: 'en',
}

test.each([
  ['worldbook/create', { ...book, tags: Array(21).fill('sea') }],
  ['worldbook/create', { ...book, iconUrl: 'a'.repeat(2001) }],
  ['talkex/create', { ...template, content: talk.replace('Hello', 'a'.repeat(10_000)) }],
])('lists hold only what a form takes: %s', async (path, body) => {
  const client = testClient()
  await client.signIn('ann@example.com')
  expect((await client.post(`/ai/character/${path}`, body)).status).toBe(400)
})
