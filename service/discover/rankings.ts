import { endpoint, type Call } from '../frame/endpoint'
import { count, line, oneOf, optional, place } from '../frame/fields'
import { publicRoles, type Zone } from '../roles/publicRoles'
import type { Role } from '../roles/role'
import { roleCard } from '../roles/roleCard'
import { rankedAuthors } from './authors'
import { rankedBy, sortedBy } from './order'

const day = 24 * 3600_000
const youngerThan = (days: number) => (role: Role) =>
  Date.now() - Date.parse(role.createTime) < days * day

/** How old a role may be on each ranking of new ones, in days. */
const newDays: Record<string, number> = { latest: 30, quality: 7, hot: 30, engagement: 60 }

interface Asked extends Call {
  fields: { name?: string; zone?: Zone; offset?: number; limit?: number }
}

const fields = {
  name: optional(line),
  zone: optional(oneOf(['normal', 'mixed', 'nsfw'])),
  offset: optional(place),
  limit: optional(count),
}

function ranking(
  path: `/ai/character/ranking/v2/${string}`,
  rank: (call: Asked) => object[],
  list: 'rankings' | 'cards' = 'rankings',
) {
  return endpoint('GET', path, { fields }, (call) => {
    const { offset = 0, limit = 10 } = call.fields
    return { [list]: rank(call).slice(offset, offset + limit) }
  })
}

const cards = (call: Asked, order: (roles: Role[]) => Role[]) =>
  order(publicRoles(call, call.fields.zone)).map((role) => ({
    ...roleCard(role, call),
    slotType: 'ranking',
  }))

const newCards = (call: Asked) =>
  cards(call, (roles) => {
    const { name = '' } = call.fields
    const young = roles.filter(youngerThan(newDays[name] ?? 60))
    return name === 'latest' ? young : rankedBy(name, young)
  })

const novels = (roles: Role[]) =>
  sortedBy(
    roles.filter((role) => role.projectId),
    (role) => role.talkNum,
  )

/** The theme of the season is still running, so its roles have no places yet. */
const campaign = endpoint('GET', '/ai/character/campaign/v2/ranking', { fields }, (call) => ({
  stage: 'in_progress',
  cards: cards(call, (roles) => roles.filter((role) => role.tags.includes('isekai')).slice(0, 9)),
}))

export const rankingEndpoints = [
  ranking('/ai/character/ranking/v2/fresh', (call) => cards(call, (roles) => roles), 'cards'),
  ranking('/ai/character/ranking/v2/hot/:name', (call) =>
    cards(call, (roles) => rankedBy(call.fields.name ?? '', roles)),
  ),
  ranking('/ai/character/ranking/v2/newcard/:name', newCards),
  ranking('/ai/character/ranking/v2/author/:name', (call) =>
    rankedAuthors(call.fields.name ?? '', call),
  ),
  ranking('/ai/character/ranking/v2/galgame', (call) => cards(call, novels)),
  campaign,
]
