import { randomUUID } from 'node:crypto'
import { offeredRoles } from '../authors/hidden'
import { endpoint } from '../frame/endpoint'
import { count, line, oneOf, optional, text } from '../frame/fields'
import { randomOf } from '../content/random'
import { dislikes } from '../roles/publicRoles'
import type { Role } from '../roles/role'
import { roleCard } from '../roles/roleCard'
import { sortedBy } from './order'
import { pageOf, paging } from '../frame/paging'

const isPicked = (role: Role) => role.recommendStatus === 'recommended'
const withTag = (tag: string) => (role: Role) => role.tags.includes(tag)

const featured = endpoint(
  'GET',
  '/ai/character/recommend/featured',
  { fields: paging },
  ({ fields, ...call }) => {
    const { page, ...rest } = pageOf(offeredRoles(call).filter(isPicked), fields)
    return { roleList: page.map((role) => roleCard(role, call)), ...rest }
  },
)

const trending = endpoint(
  'GET',
  '/ai/character/ranking',
  { fields: paging },
  ({ fields, ...call }) => {
    const { page, ...rest } = pageOf(
      sortedBy(offeredRoles(call), (role) => role.talkNum),
      fields,
    )
    return { roleList: page.map((role) => roleCard(role, call)), ...rest }
  },
)

/** The session's name makes its order, so that its pages never repeat a card. */
const recommended = (path: '/ai/character/recommend/v2' | '/ai/character/recommend') =>
  endpoint(
    'GET',
    path,
    { fields: { ...paging, type: line, sessionId: optional(line) } },
    ({ fields: { type, sessionId, ...asked }, ...call }) => {
      const session = sessionId || randomUUID()
      const all = offeredRoles(call)
      const found = type === 'recommend' ? all : all.filter(withTag(type))
      const order = sortedBy(found, (role) => randomOf(session + role.characterRoleId)())
      const { page, ...rest } = pageOf(order, asked)
      const roleList = page.map((role) => ({ ...roleCard(role, call), slotType: 'explore' }))
      return { roleList, sessionId: session, ...rest }
    },
  )

const byTag = endpoint(
  'GET',
  '/ai/character/recommend/byTag/v2',
  { fields: { tag: line, pageSize: count } },
  ({ fields: { tag, pageSize }, ...call }) => {
    const found = sortedBy(offeredRoles(call).filter(withTag(tag)), (role) => role.talkNum)
    const shown = found.slice(0, pageSize)
    return { roleList: shown.map((role) => ({ ...roleCard(role, call), slotType: 'theme' })) }
  },
)

const event = endpoint(
  'POST',
  '/ai/character/recommend/event',
  { fields: { roleId: text, eventType: oneOf(['click', 'dislike']) } },
  ({ fields: { roleId, eventType }, account, store }) => {
    if (!account || eventType !== 'dislike') return
    store.put(dislikes, { accountId: account.accountId, characterRoleId: roleId })
  },
)

export const feedEndpoints = [
  featured,
  trending,
  recommended('/ai/character/recommend/v2'),
  recommended('/ai/character/recommend'),
  byTag,
  event,
]
