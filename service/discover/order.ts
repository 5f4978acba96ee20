import { turns } from '../chat/turns/turn'
import { hashOf, scatter } from '../content/random'
import { sortedBy } from '../frame/sorting'
import { recentChats } from '../roles/conversation'
import type { ListedRole } from '../roles/listedRole'
import { remembered } from '../store/memory'
import { countRecent } from '../store/recent'
import type { Store } from '../store/store'

/** How many days each ranking looks back. Days are those of UTC, so that 24 hours lie in two. */
const recentDays: Record<string, number> = {
  '24h': 2,
  '72h': 4,
  week: 7,
  month: 30,
  hot: 2,
  quality: 7,
  engagement: 7,
  retention: 7,
}

/** One chat alone, however long, proves less than several do. */
const doubt = 3
const average = (sum = 0, chats = 0) => sum / (chats + doubt)

/** What people did lately, by the id of a role. */
function measured(name: string, store: Store): (roleId: string) => number {
  const days = recentDays[name] ?? 0
  if (name === 'retention') {
    const [returned, begun] = [
      recentChats(store, 'returned', days),
      recentChats(store, 'begun', days),
    ]
    return (id) => average(returned.get(id), begun.get(id))
  }
  const chats = recentChats(store, 'written', days)
  if (name !== 'engagement') return (id) => chats.get(id) ?? 0
  const written = countRecent(store, turns, days)
  return (id) => average(written.get(id), chats.get(id))
}

/** The roles with which people did what a ranking counts, the most first. Among equals the newest lead. */
export function ranked(roles: readonly ListedRole[], name: string, store: Store): ListedRole[] {
  const heat = measured(name, store)
  const heatOf = (role: ListedRole) => (name === 'all' ? role.talkNum : heat(role.characterRoleId))
  return sortedBy(
    roles.filter((role) => heatOf(role) > 0),
    heatOf,
  )
}

const day = 24 * 3600_000
export const youngerThan = (days: number) => (role: ListedRole) =>
  Date.now() - role.publishedAt < days * day

/** Orders by chance shuffle groups, then the roles in each: so a page needs to sort only a few. */
const groupCount = 256
const groupsOf = (roles: readonly ListedRole[]) =>
  remembered(roles, 'by luck', () => {
    const groups = Array.from({ length: groupCount }, (_, luck) => ({
      luck,
      own: [] as ListedRole[],
    }))
    for (const role of roles) groups[role.luck & (groupCount - 1)]!.own.push(role)
    return groups
  })

/** The beginning of an order by chance, which is the same for the same name. */
export function byChance(roles: readonly ListedRole[], name: string, count: number): ListedRole[] {
  const order = hashOf(name)
  const chanceOf = ({ luck }: { luck: number }) => scatter(order ^ luck)
  const chosen: ListedRole[] = []
  for (const { own } of sortedBy(groupsOf(roles), chanceOf))
    if (chosen.length < count) chosen.push(...sortedBy(own, chanceOf))
  return chosen
}
