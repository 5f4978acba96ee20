import { afterEach, expect, test, vi } from 'vitest'
import type { Endpoint } from '../frame/endpoint'
import type { Field } from '../frame/fields'
import { openSession } from '../frame/sessions'
import { endpoints } from '../service'
import { testClient } from '../testing/testClient'
import { roles, type Role } from './role'

const roleId = 'keeper-of-hours'
/** Nobody may hear these who may not know of the role. */
const secret = /Ottilie|drowned belfry|mind the stair|Is she real/i

/** Fields that name a role or a comment below one: whatever endpoint has one is asked. */
const namesRole = /roleId$|^slug$|^targetId$/i
const namesComment = /^(commentId|rootId)$/

/** What fields are sent: the first that fits. Choices that a new endpoint offers may be missing here. */
const pages: Record<string, unknown> = { pageNum: 0, pageSize: 50, limit: 50 }
const anything = [undefined, 1, true, [], {}]
const choices = [
  ...['character', 'click', 'comment', 'en', 'last30d', 'like', 'man', 'mixed', 'mod', 'none'],
  ...['pin', 'private', 'public', 'role', 'RUNNING'],
]

function usual(name: string, field: Field<unknown>): unknown {
  const fits = (value: unknown) => {
    try {
      field(value)
      return true
    } catch {
      return false
    }
  }
  return [pages[name], ...anything, ...choices].find(fits)
}

/** A role that people knew when it was public. */
async function beginning() {
  vi.spyOn(console, 'info').mockReturnValue()
  const client = testClient()
  const { store } = client
  const known = store.get(roles, 'mr-hale')!
  const put = (changes: Partial<Role>) =>
    store.put(roles, { ...known, accountId: '1001', ...words, ...changes })
  const words = {
    characterRoleId: roleId,
    roleName: 'Ottilie',
    roleDesc: 'Lives in a drowned belfry.',
    roleWelcome: 'Please mind the stair.',
    theme: { css: '.drowned-belfry {}' },
  }
  put({ roleVisibility: 'public' })

  const folder = '/ai/character'
  const say = async (content: string, answered = {}) =>
    (await client.post(`${folder}/comment/create`, { roleId, content, ...answered })).data.commentId
  const talker = await client.signIn('talker@example.com')
  await client.post(`${folder}/conversation/start`, { roleId })
  const commentId = await say('Is she real?')

  const stranger = await client.signIn('stranger@example.com')
  const rootId = await say('Who knows.')
  await client.post(`${folder}/role/follow`, { roleId })
  await client.post(`${folder}/role/markViewed`, { roleId })
  const imageUrlList = ['https://example.com/a.png']
  await client.post(`${folder}/image/addImage`, { roleId, imageUrlList })
  await client.post('/ai/role/mod/toggle', { roleId, modId: 'weather-glass', enabled: true })
  client.use(talker.accountId, talker.accountToken)
  await say('Somebody does.', { rootId })

  const session = (accountId: string) => ({
    accountId,
    accountToken: openSession(store, accountId),
  })
  const readers = {
    guest: {},
    stranger,
    talker,
    author: session('1001'),
    admin: session('1002'),
  }
  client.use()
  return { client, put, readers, commentId }
}

type Client = ReturnType<typeof testClient>

async function ask(client: Client, { method, path, rules }: Endpoint, named: object, who: object) {
  const fields = Object.entries(rules.fields ?? {})
  const sent: Record<string, unknown> = {
    ...Object.fromEntries(fields.map(([name, field]) => [name, usual(name, field)])),
    ...named,
  }
  const address = path.replace(/:(\w+)/g, (_, name) => encodeURIComponent(String(sent[name])))
  if (method !== 'GET') return client.call(method, address, sent, who)
  const query = Object.entries(sent).filter(([, value]) => value !== undefined)
  return client.get(
    `${address}?${new URLSearchParams(query.map(([name, value]) => [name, `${value}`]))}`,
    who,
  )
}

/** The fields of an endpoint by which it learns of which role it is to tell. */
const naming = ({ rules }: Endpoint, role: string, comment: string) =>
  Object.fromEntries(
    Object.keys(rules.fields ?? {}).flatMap((name) => {
      if (namesRole.test(name)) return [[name, role]]
      return namesComment.test(name) ? [[name, comment]] : []
    }),
  )

/** What is wrong with the answer to somebody who may not know that there is the role. */
async function leakOf(client: Client, endpoint: Endpoint, commentId: string, who: object) {
  const named = naming(endpoint, roleId, commentId)
  const isAsked = Object.keys(named).length > 0
  if (endpoint.method !== 'GET' && !isAsked) return []
  const { status, data } = await ask(client, endpoint, named, who)
  const said = JSON.stringify(data) ?? ''
  const unknown = isAsked && (await ask(client, endpoint, naming(endpoint, 'nobody', 'none'), who))
  const isAlike = !unknown || (status !== 400 && [unknown.status, 403].includes(status))
  return isAlike && !secret.test(said)
    ? []
    : [`${endpoint.method} ${endpoint.path}: ${status} ${said}`]
}

afterEach(() => void vi.restoreAllMocks())

const everybody = ['guest', 'stranger', 'talker', 'author', 'admin']

test.each([
  ['public', everybody],
  ['unlisted', everybody],
  ['private', ['talker', 'author', 'admin']],
  ['waitReview', ['talker', 'author', 'admin']],
  ['deleted', []],
] as const)(
  'a role that is %s is there for %j, and nobody else hears of it',
  async (state, who) => {
    const { client, put, readers, commentId } = await beginning()
    if (state === 'deleted') client.store.delete(roles, roleId)
    else put({ roleVisibility: state, contentLastEditedAt: '2099-01-01T00:00:00Z' })

    const found: string[] = []
    for (const [name, reader] of Object.entries(readers)) {
      const { status } = await client.get(`/ai/character/role/detail?roleId=${roleId}`, reader)
      if (status === 200) found.push(name)
    }
    expect(found).toEqual(who)

    // Reading comes first: a call may end what it would find.
    const isRead = ({ method }: Endpoint) => method === 'GET'
    const inOrder = [...endpoints.filter(isRead), ...endpoints.filter((one) => !isRead(one))]
    for (const name of ['guest', 'stranger'] as const)
      if (!found.includes(name))
        for (const endpoint of inOrder)
          expect(await leakOf(client, endpoint, commentId, readers[name])).toEqual([])
  },
)
