import type { UserInfo } from '@/account'
import { t } from '@/i18n'
import { formatDate } from '@/ui/format/dates'

type Tier = 'unlimited' | 'member' | 'trial'

interface Membership {
  tier: Tier
  /** 2024-03-07, for hours of unlimited chat with the time. Empty when it never ends. */
  until: string
}

/** What the user has of memberships, the best one first. */
export function membershipsOf(user: UserInfo): Membership[] {
  const all: (false | undefined | Membership)[] = [
    user.isNoLimitMember && {
      tier: 'unlimited',
      until: timeText(user.noLimitMemberExpireTime).slice(0, 16),
    },
    user.isMember && { tier: 'member', until: timeText(user.memberExpireTime).slice(0, 10) },
    user.isTryMember && { tier: 'trial', until: timeText(user.tryMemberExpireTime).slice(0, 10) },
  ]
  return all.filter((one) => !!one)
}

/** A line for each membership. */
export function membershipLines(user: UserInfo): string[] {
  const memberships = membershipsOf(user)
  const label = {
    unlimited: t('mine.main.unlimitedExpireLabel'),
    trial: t('mine.main.trialExpireLabel'),
    member: t(memberships.length > 1 ? 'mine.main.memberExpireLabel' : 'mine.main.expireDateLabel'),
  }
  const forever = t(user.isAdmin ? 'mine.main.vipAdmin' : 'mine.main.vipForever')
  return memberships.map(({ tier, until }) => (until ? `${label[tier]}：${until}` : forever))
}

/** Times come as text, or as a number of seconds or milliseconds. */
function timeText(time: string | number | undefined): string {
  if (!time) return ''
  if (typeof time === 'string' && time.includes('-')) return formatDate(time)
  const number = Number(time)
  return number ? formatDate(number < 1e12 ? number * 1000 : number) : ''
}
