import { randomUUID } from 'node:crypto'
import { offeredRoles } from '../authors/hidden'
import { endpoint } from '../frame/endpoint'
import { line, oneOf, optional, rowCount, text } from '../frame/fields'
import { dislikes, publicRoles } from '../roles/publicRoles'
import type { ListedRole } from '../roles/listedRole'
import { roles } from '../roles/role'
import { remembered } from '../store/memory'
import { withTag } from '../roles/groups'
import { listedCard } from '../roles/roleCard'
import type { Store } from '../store/store'
import { leaning, themesOf } from './leaning'
import { ranked } from './order'
import { highest, pageBy } from '../frame/sorting'
import { pageOf, paging } from '../frame/paging'

/** So many of the week’s favourites stand in front of the editors’ picks. */
const mostFavourites = 4

const favourites = (roles: readonly ListedRole[], store: Store) =>
  remembered(roles, 'favourites', () => ranked(roles, 'week', store).slice(0, mostFavourites))

const picked = (roles: readonly ListedRole[]) =>
  remembered(roles, 'picked', () =>
    roles.filter(({ recommendStatus }) => recommendStatus === 'recommended'),
  )

const featured = endpoint(
  'GET',
  '/ai/character/recommend/featured',
  { fields: paging },
  ({ fields, ...call }) => {
    const roles = offeredRoles(call)
    // A disliked pick leaves its page, and not the list: the next page would skip another one.
    const { page, ...rest } = pageOf(picked(publicRoles(call)), fields)
    const offered = page.filter((role) => roles.includes(role))
    // Favourites change while people chat, and must not move the picks. The app leaves out doubles.
    const led = fields.pageNum === 1 ? [...favourites(roles, call.store), ...offered] : offered
    const roleList = [...new Set(led)].map((role) => listedCard(role, call))
    // The app tells what its reader dislikes only where it has a session to name.
    return { roleList, sessionId: randomUUID(), ...rest }
  },
)

const trending = endpoint(
  'GET',
  '/ai/character/ranking',
  { fields: paging },
  ({ fields, ...call }) => {
    const { page, ...rest } = pageBy(offeredRoles(call), (role) => role.talkNum, fields)
    return { roleList: page.map((role) => listedCard(role, call)), ...rest }
  },
)

/** The session's name makes its order, so that its pages never repeat a card. */
const recommended = (path: '/ai/character/recommend/v2' | '/ai/character/recommend') =>
  endpoint(
    'GET',
    path,
    { fields: { ...paging, type: line, sessionId: optional(line) } },
    ({ fields: { type, sessionId, ...asked }, ...call }) => {
      const all = offeredRoles(call)
      const isForYou = type === 'recommend'
      const begin = () => [randomUUID(), ...(isForYou ? themesOf(call, all) : [])].join(' ')
      const session = sessionId || begin()
      const found = isForYou ? all : withTag(all, type)
      const shown = leaning(found, session, asked.pageNum * asked.pageSize + 1)
      const { page, ...rest } = pageOf(shown, asked)
      const roleList = page.map((role) => ({ ...listedCard(role, call), slotType: 'explore' }))
      return { roleList, sessionId: session, ...rest }
    },
  )

const byTag = endpoint(
  'GET',
  '/ai/character/recommend/byTag/v2',
  { fields: { tag: line, pageSize: rowCount } },
  ({ fields: { tag, pageSize }, ...call }) => {
    const found = withTag(offeredRoles(call), tag)
    const shown = highest(found, (role) => role.talkNum, pageSize)
    return { roleList: shown.map((role) => ({ ...listedCard(role, call), slotType: 'theme' })) }
  },
)

const event = endpoint(
  'POST',
  '/ai/character/recommend/event',
  { fields: { roleId: text, eventType: oneOf(['click', 'dislike']) } },
  ({ fields: { roleId, eventType }, account, store }) => {
    if (!account || eventType !== 'dislike' || !store.has(roles, roleId)) return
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
