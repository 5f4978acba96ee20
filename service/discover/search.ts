import { randomInt } from 'node:crypto'
import { offeredRoles } from '../authors/hidden'
import { endpoint, type Asker } from '../frame/endpoint'
import { line, longestLine, optional, text } from '../frame/fields'
import type { Text } from '../frame/language'
import { pageAfter } from '../roles/order'
import { publicRoles } from '../roles/publicRoles'
import type { ListedRole } from '../roles/listedRole'
import { addressOf } from '../frame/pictures'
import { listedCard } from '../roles/roleCard'
import { remembered } from '../store/memory'
import { outline } from '../store/outline'
import { withIds, withTag } from '../roles/groups'
import { tagNames } from '../roles/tags'
import { askedIn, plainLetters, spellingsOf } from '../frame/spellings'
import { spokenIn, wordsIn } from '../frame/words'
import { isPublicWorld, longestDescription, worlds, type World } from '../studio/worlds/world'
import { highest } from '../frame/sorting'
import { pageOf, paging } from '../frame/paging'

/** Whether what somebody looks for stands in a text. */
type Matcher = (said: string) => boolean

function matcherOf(asked: string): Matcher {
  const spellings = spellingsOf(asked).filter(Boolean)
  return (said) => spellings.some((spelling) => said.includes(spelling))
}

function tagWith(label: string) {
  const spellings = spellingsOf(askedIn(label))
  return Object.keys(tagNames).find((tag) =>
    Object.values(tagNames[tag]!).some((known) => spellings.includes(plainLetters(known))),
  )
}

/** In front of a word, where “herself” has no “elf”. Other scripts may write words together. */
const start = String.raw`(?<![\p{Script=Latin}\d](?=[\p{Script=Latin}\d]))`

function beginsWith(word: string): Matcher {
  const words = new RegExp(`${start}(?:${spellingsOf(word).join('|')})`, 'u')
  return (said) => words.test(said)
}

/** Where a role can have what is looked for, the best place last. */
const places = { nowhere: 0, text: 1, tag: 2, name: 3 }

function placeOf(has: Matcher, { language }: Asker): (role: ListedRole) => number {
  const isMeant = (names: Text) => has(plainLetters(names[spokenIn(language)]))
  const themes = new Set(Object.keys(tagNames).filter((tag) => isMeant(tagNames[tag]!)))
  return ({ found, tags }) => {
    if (has(wordsIn(language, found.name))) return places.name
    if (tags.some((tag) => themes.has(tag)) || found.tags.some(has)) return places.tag
    return has(wordsIn(language, found.desc)) ? places.text : places.nowhere
  }
}

interface Found {
  role: ListedRole
  /** Where it has the whole label. Words that stand apart are nowhere. */
  place: number
  /** The same, but nowhere if it has the label only within words, as “herself” has “elf”. */
  asWord: number
  /** Whether it is written with the same signs and accents: “Dr.” is no dragon, and José no Joseph. */
  asTyped: boolean
}

/** Each takes a look through all roles. */
const mostWords = 10

function answerTo(label: string, call: Asker): (role: ListedRole) => Found | undefined {
  const placeOfLabel = placeOf(matcherOf(askedIn(label)), call)
  const isTyped = writtenAs(label, call)
  const words = [...new Set(plainLetters(label).match(/[\p{L}\p{N}]+/gu))].slice(0, mostWords)
  // Also the same word twice, as in “dragon dragon”, but no “yo-yo”.
  const areSeveral = words.length > 1 || /\s/.test(askedIn(label))
  const [placeOfFirst = placeOfLabel, ...placesOfOthers] = words.map((word) =>
    placeOf(beginsWith(word), call),
  )
  return (role) => {
    // Whoever has the whole label has all of its words, too.
    if (!placesOfOthers.every((placeOfWord) => placeOfWord(role))) return undefined
    const place = placeOfLabel(role)
    const beginsSo = placeOfFirst(role) !== places.nowhere
    if (!place && !(beginsSo && areSeveral)) return undefined
    return { role, place, asWord: beginsSo ? place : places.nowhere, asTyped: isTyped(role) }
  }
}

/** Only a label with signs or accents prefers somebody. The others need no second look. */
function writtenAs(label: string, { language }: Asker): (role: ListedRole) => boolean {
  if (label.trim().toLowerCase() === askedIn(label)) return () => false
  const has = matcherOf(label)
  return ({ shown: { roleName, roleDesc } }) =>
    [roleName, roleDesc].some((words) => has(wordsIn(language, words).toLowerCase()))
}

const bestFirst = (one: Found, other: Found) =>
  other.asWord - one.asWord ||
  other.place - one.place ||
  Number(other.asTyped) - Number(one.asTyped) ||
  other.role.talkNum - one.role.talkNum

const tagResult = (tag: string, call: Asker) => ({
  type: 'tagList' as const,
  tag: tagNames[tag]![call.language],
  ...groupOf(withTag(publicRoles(call), tag), call),
})

const worldResult = (world: World, call: Asker) => ({
  type: 'world' as const,
  worldId: world.worldId,
  worldIcon: addressOf(world.worldIcon, call.origin),
  worldName: wordsIn(call.language, world.worldName, longestLine),
  description: wordsIn(call.language, world.worldDescription, longestDescription),
  ...groupOf(withIds(publicRoles(call), world.roleIds), call),
})

function groupOf(roles: readonly ListedRole[], call: Asker) {
  return {
    totalRole: roles.length,
    totalTalks: roles.reduce((sum, role) => sum + role.talkNum, 0),
    roleList: highest(roles, (role) => role.talkNum, 10).map((role) => listedCard(role, call)),
  }
}

const listedWorlds = outline(worlds, (world) => (isPublicWorld(world) ? world : undefined))

const worldsNamed = (has: Matcher, { store, language }: Asker) =>
  listedWorlds(store).filter(({ worldName }) => has(plainLetters(wordsIn(language, worldName))))

const search = endpoint(
  'GET',
  '/ai/character/community/search',
  { fields: { ...paging, label: line } },
  ({ fields: { label, ...asks }, ...call }) => {
    const theme = tagWith(label)
    const rows = [
      ...(theme ? [theme] : []),
      ...worldsNamed(matcherOf(askedIn(label)), call),
      ...rolesFor(label, call),
    ]
    const { page, ...rest } = pageOf(rows, asks)
    return {
      results: page.map((row) => describe(row, call)),
      total: rows.length,
      pages: Math.ceil(rows.length / asks.pageSize),
      ...rest,
    }
  },
)

function describe(row: string | World | Found, call: Asker) {
  if (typeof row === 'string') return tagResult(row, call)
  return 'role' in row ? roleResult(row, call) : worldResult(row, call)
}

/** The best answers first, and the busiest among those that are as good. */
function rolesFor(label: string, call: Asker): Found[] {
  const roles = publicRoles(call)
  return remembered(roles, `${call.language} ${label}`, () =>
    roles
      .map(answerTo(label, call))
      .filter((found) => found !== undefined)
      .sort(bestFirst),
  )
}

const roleResult = ({ role, asWord }: Found, call: Asker) => ({
  type: 'role' as const,
  searchRelevanceTier: asWord > places.text ? ('high' as const) : ('related' as const),
  ...listedCard(role, call),
})

const suggested = 8

/** A few themes and names to begin with, others each time. */
const suggestLabel = endpoint('GET', '/ai/character/community/suggestLabel', {}, (call) => {
  const themes = Object.values(tagNames)
  const roles = offeredRoles(call)
  const places = new Set<number>()
  while (places.size < suggested) places.add(randomInt(themes.length + roles.length))
  const labels = [...places].map(
    (place) =>
      themes[place]?.[call.language] ??
      wordsIn(call.language, roles[place - themes.length]!.shown.roleName),
  )
  return { labels: labels.map((label) => ({ text: label })) }
})

const rolesByTag = endpoint(
  'GET',
  '/ai/character/community/getRoleListByTag',
  { fields: { ...paging, label: line, after: optional(text) } },
  ({ fields: { label, after, ...asked }, ...call }) => {
    const tag = tagWith(label)
    const roles = tag ? withTag(publicRoles(call), tag) : []
    const { page, hasNextPage } = pageAfter(roles, after, asked)
    const results = page.map((role) => ({ type: 'role' as const, ...listedCard(role, call) }))
    return { results, hasNextPage }
  },
)

export const searchEndpoints = [search, suggestLabel, rolesByTag]
