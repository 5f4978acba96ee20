/*
 * Defines the ranking endpoints, which share one set of optional fields. `ranking` turns a
 * function that orders rows into an endpoint, and `ofRoles` makes such a function from an order of
 * roles: it takes the roles offered to the caller, remembers their order, cuts out the rows asked
 * for and only then makes cards of them. Authors bring their own function, and the campaign has an
 * endpoint of its own.
 */
import { offeredRoles } from '../authors/hidden'
import { endpoint, type Call } from '../frame/endpoint'
import { line, oneOf, optional, place, rowCount } from '../frame/fields'
import type { Zone } from '../roles/publicRoles'
import type { ListedRole } from '../roles/listedRole'
import { refusedIn, themes } from '../roles/campaign'
import { without, withTag } from '../roles/groups'
import { listedCard } from '../roles/roleCard'
import { rememberedRows } from '../store/memory'
import type { Store } from '../store/store'
import { rankedAuthors } from './authors'
import { ranked, youngerThan } from './order'
import { sortedBy } from '../frame/sorting'

/** How old a role may be on each ranking of new ones, in days. */
const newDays: Record<string, number> = { latest: 30, quality: 7, hot: 30, engagement: 60 }

interface Asked extends Call {
  fields: { name?: string; zone?: Zone; offset?: number; limit?: number }
}

const fields = {
  name: optional(line),
  zone: optional(oneOf(['normal', 'mixed', 'nsfw'])),
  offset: optional(place),
  limit: optional(rowCount),
}

/** The beginning of an order, as far as it was asked for. */
type Rank<Row> = (call: Asked, count: number) => Row[]

function ranking(
  path: `/ai/character/ranking/v2/${string}`,
  rank: Rank<object>,
  list: 'rankings' | 'cards' = 'rankings',
) {
  // What `rank` receives as `count` is where the rows end, not how many there are: offset 20 and
  // limit 10 give 30, and `ofRoles` slices from 20 to 30.
  return endpoint('GET', path, { fields }, (call) => ({ [list]: rank(call, endOf(call)) }))
}

type Roles = readonly ListedRole[]

type Order = (roles: Roles, name: string, store: Store) => Roles

/** The whole order is remembered: else each length that is asked for would have it made anew. */
const ofRoles =
  (title: string, rank: Order): Rank<object> =>
  (call, count) => {
    // The title is part of the key because names recur: `quality` exists among both the hot and
    // the new roles, with different orders. Cards depend on the caller, so they stay out of what
    // is remembered.
    const { zone, name = '', offset = 0 } = call.fields
    const roles = offeredRoles(call, zone)
    return rememberedRows(roles, `${title} ${name}`, () => rank(roles, name, call.store))
      .slice(offset, count)
      .map((role) => rankedCard(role, call))
  }

const rankedCard = (role: ListedRole, call: Call) => ({
  ...listedCard(role, call),
  slotType: 'ranking',
})

const endOf = ({ fields: { offset = 0, limit = 10 } }: Asked) => offset + limit

/**
 * Age and activity have separate limits: `engagement` takes roles published within 60 days and
 * measures their last 7. `latest` keeps the order it was given, while the others drop roles with
 * no activity.
 */
const newRoles: Order = (roles, name, store) => {
  const young = roles.filter(youngerThan(newDays[name] ?? 60))
  return name === 'latest' ? young : ranked(young, name, store)
}

const novels: Order = (roles) =>
  sortedBy(
    roles.filter(({ projectId }) => projectId),
    ({ talkNum }) => talkNum,
  )

/** The theme of the season is still running, so its roles have no places yet. */
const campaign = endpoint('GET', '/ai/character/campaign/v2/ranking', { fields }, (call) => {
  // Refused entries go before the cut, so they take none of the nine places.
  const entries = withTag(offeredRoles(call, call.fields.zone), themes[0].tag)
  return {
    stage: 'in_progress',
    cards: without(entries, 'characterRoleId', refusedIn(call.store, themes[0]))
      .slice(call.fields.offset, 9)
      .map((role) => rankedCard(role, call)),
  }
})

export const rankingEndpoints = [
  ranking(
    '/ai/character/ranking/v2/fresh',
    ofRoles('fresh', (roles) => roles),
    'cards',
  ),
  ranking('/ai/character/ranking/v2/hot/:name', ofRoles('hot', ranked)),
  ranking('/ai/character/ranking/v2/newcard/:name', ofRoles('new', newRoles)),
  ranking('/ai/character/ranking/v2/author/:name', rankedAuthors),
  ranking('/ai/character/ranking/v2/galgame', ofRoles('novels', novels)),
  campaign,
]
