import { endpoint, type Asker } from '../frame/endpoint'
import { line } from '../frame/fields'
import { publicRoles } from '../roles/publicRoles'
import type { Role } from '../roles/role'
import { addressOf } from '../frame/pictures'
import { roleCard } from '../roles/roleCard'
import { tagNames } from '../roles/tags'
import { spellingsOf } from '../frame/spellings'
import { spokenIn, wordsIn } from '../frame/words'
import { isPublicWorld, worlds, type World } from '../studio/worlds/world'
import { sortedBy } from './order'
import { pageOf, paging } from '../frame/paging'

/** Whether what somebody looks for stands in a text. */
type Names = (said: string) => boolean

function namesOf(asked: string): Names {
  const spellings = spellingsOf(asked).filter(Boolean)
  return (said) => {
    const text = said.toLowerCase()
    return spellings.some((spelling) => text.includes(spelling))
  }
}

function tagWith(label: string) {
  const spellings = spellingsOf(label)
  return Object.keys(tagNames).find((tag) =>
    Object.values(tagNames[tag]!).some((known) => spellings.includes(known.toLowerCase())),
  )
}

/** How well a role answers a question: by name, by theme, by what it says. 0 is not at all. */
function relevance(role: Role, has: Names, { language }: Asker): number {
  if (has(wordsIn(language, role.roleName))) return 3
  if (role.tags.some((tag) => has(tagNames[tag]?.[spokenIn(language)] ?? ''))) return 2
  return has(wordsIn(language, role.roleDesc)) ? 1 : 0
}

const tagResult = (tag: string, call: Asker) => ({
  type: 'tagList' as const,
  tag: tagNames[tag]![call.language],
  ...groupOf((role) => role.tags.includes(tag), call),
})

const worldResult = (world: World, call: Asker) => ({
  type: 'world' as const,
  worldId: world.worldId,
  worldIcon: addressOf(world.worldIcon, call.origin),
  worldName: wordsIn(call.language, world.worldName, 200),
  description: wordsIn(call.language, world.worldDescription, 1000),
  ...groupOf((role) => world.roleIds.includes(role.characterRoleId), call),
})

function groupOf(belongs: (role: Role) => boolean, call: Asker) {
  const roles = publicRoles(call).filter(belongs)
  return {
    totalRole: roles.length,
    totalTalks: roles.reduce((sum, role) => sum + role.talkNum, 0),
    roleList: sortedBy(roles, (role) => role.talkNum)
      .slice(0, 10)
      .map((role) => roleCard(role, call)),
  }
}

const worldsNamed = (has: Names, { store, language }: Asker) =>
  store
    .list(worlds)
    .filter(isPublicWorld)
    .filter(({ worldName }) => has(wordsIn(language, worldName)))

const search = endpoint(
  'GET',
  '/ai/character/community/search',
  { fields: { ...paging, label: line } },
  ({ fields: { label, ...asks }, ...call }) => {
    const has = namesOf(label)
    const score = (role: Role) => relevance(role, has, call)
    const found = sortedBy(
      publicRoles(call).filter(score),
      (role) => score(role) * 1e9 + role.talkNum,
    )
    const theme = tagWith(label)
    const rows = [
      ...(theme ? [tagResult(theme, call)] : []),
      ...worldsNamed(has, call).map((world) => worldResult(world, call)),
      ...found.map((role) => ({
        type: 'role' as const,
        searchRelevanceTier: score(role) > 1 ? ('high' as const) : ('related' as const),
        ...roleCard(role, call),
      })),
    ]
    const { page, ...rest } = pageOf(rows, asks)
    return {
      results: page,
      total: rows.length,
      pages: Math.ceil(rows.length / asks.pageSize),
      ...rest,
    }
  },
)

/** A few themes and names to begin with, others each time. */
const suggestLabel = endpoint('GET', '/ai/character/community/suggestLabel', {}, (call) => {
  const words = [
    ...Object.values(tagNames).map((names) => names[call.language]),
    ...publicRoles(call).map((role) => wordsIn(call.language, role.roleName)),
  ]
  const labels = sortedBy(words, () => Math.random()).slice(0, 8)
  return { labels: labels.map((label) => ({ text: label })) }
})

const rolesByTag = endpoint(
  'GET',
  '/ai/character/community/getRoleListByTag',
  { fields: { ...paging, label: line } },
  ({ fields: { label, ...asks }, ...call }) => {
    const tag = tagWith(label)
    const roles = publicRoles(call).filter((role) => tag && role.tags.includes(tag))
    const { page } = pageOf(roles, asks)
    const results = page.map((role) => ({ type: 'role' as const, ...roleCard(role, call) }))
    return { results }
  },
)

export const searchEndpoints = [search, suggestLabel, rolesByTag]
