import { requestUrl } from '@/api/endpoints'
import { load } from '@/api/load'
import { strOmit } from '@/ui/format/strOmit'
import { withoutTags } from '@/ui/format/withoutTags'

/** A role that the user has looked at or talked to. */
export interface Visit {
  conversationId: string
  conversationRoleId?: string
  roleName?: string
  roleAvatar?: string
  lastChat?: string
  roleWelcome?: string
  lastUpdateTime?: string
}

declare module '@/api/answers' {
  interface Answers {
    'GET /ai/character/role/browseHistory': { histories?: Visit[]; total?: number }
  }
}

const pageSize = 20

/** The service counts these pages from 0. */
export async function loadVisits(page: number) {
  const pageNum = page - 1
  const { histories = [], total = 0 } = await load(requestUrl.browseHistory, { pageNum, pageSize })
  return { rows: histories, more: pageNum * pageSize + histories.length < total }
}

const sections = ['today', 'yesterday', 'thisWeek', 'earlier'] as const
const day = 24 * 3600_000

/** The visits under their headings, in the order in which the service gave them. */
export function byDay(visits: readonly Visit[], now = new Date()) {
  const midnight = new Date(now).setHours(0, 0, 0, 0)
  const sectionOf = ({ lastUpdateTime }: Visit) => {
    const time = Date.parse(lastUpdateTime ?? '')
    if (time >= midnight) return 'today'
    if (time >= midnight - day) return 'yesterday'
    return time >= midnight - 7 * day ? 'thisWeek' : 'earlier'
  }
  return sections
    .map((name) => ({ name, visits: visits.filter((visit) => sectionOf(visit) === name) }))
    .filter(({ visits }) => visits.length)
}

/** What was said last, or how the role begins, without markup. */
export const lastWords = ({ lastChat, roleWelcome }: Visit): string =>
  strOmit(
    withoutTags(lastChat || roleWelcome || '')
      .trim()
      .replace(/[#*_`]/g, '')
      .replace(/\n+/g, ' '),
    60,
  )
