/*
 * Loads the pages of one feed and reports what its reader does with the roles. The first page
 * comes through firstPage and brings a session id, which later pages and every report carry. Page
 * 1 therefore has to come first: until an id is known, reports are dropped.
 */
import { openRole, type RoleCard } from '@/roles'
import type { ListPage } from '@/ui/list/usePagedRows'
import { useLatest } from '@/ui/lazy/useLatest'
import { loadFeed, reportRecommendEvent, type FeedOrder } from './client'
import { firstPage } from './firstVisit'

/** One feed as its list needs it, and what the recommendations learn of its reader. */
export function useFeed(type: string, order: FeedOrder) {
  const ask = useLatest()
  let sessionId = ''

  async function load(page: number): Promise<ListPage<RoleCard>> {
    const isLatest = ask()
    const feed = await (page === 1
      ? firstPage.ask(type, order)
      : loadFeed(type, page, { order, sessionId }))
    // An answer overtaken by a newer load still returns its rows but leaves the session alone; a
    // page that names no session keeps the one in use.
    if (isLatest()) sessionId = feed.sessionId || sessionId
    return { rows: feed.roleList ?? [], more: feed.hasNextPage === true }
  }

  function report(eventType: 'click' | 'dislike', role: RoleCard) {
    if (!sessionId) return
    const { characterRoleId: roleId, slotType = '' } = role
    reportRecommendEvent({ sessionId, roleId, eventType, slotType })
  }

  function open(role: RoleCard) {
    if (role.slotType) report('click', role)
    return openRole(role)
  }

  return { load, open, dislike: (role: RoleCard) => report('dislike', role) }
}
