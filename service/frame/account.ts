import { randomInt } from 'node:crypto'
import type { LocaleCode } from '@/i18n'
import { defineKind } from '../store/kind'
import type { Store } from '../store/store'
import { monthOf } from './month'
import { shortened } from './words'

/** A time during which something holds, in Unix seconds. */
export interface Period {
  from: number
  until: number
}

export interface Account {
  /** Decimal digits: the app also reads it as a number. */
  accountId: string
  email: string
  nickName: string
  avatar: string
  authorDesc: string
  gender: 'man' | 'women' | ''
  /** Absent until the user has chosen one. */
  language?: LocaleCode
  createTime: string
  updateTime: string
  isAdmin: boolean
  /** Can't sign in. */
  blocked: boolean
  /** A banned user stays signed in, but may not write or chat. */
  ban?: Period & { reason: string }
  member?: Period
  tryMember?: Period
  noLimitMember?: Period
  score: number
  enableNsfw: boolean
  nsfwMixInRecommend: boolean
  /** An announcement that the user hasn't read yet. */
  unreadNotice?: string
  /** The user had an account before, and the gifts for newcomers with it. */
  isReturning?: boolean
  /** Account whose invite brought this one. Empty once that one has left. */
  invitedBy?: string
  /** When the invite was redeemed. Older records lack it: that was always at the sign-up then. */
  invitedAt?: string
  /** The months in which the user has invited people who have left since. */
  pastInvites?: string[]
  /** Where the user came from: campaign, landing page. */
  attribution: Record<string, unknown>
}

/** An account with which everybody may try things. */
export const sampleAccount = '1001'

/** Whether what somebody does shows in public figures. What authors do with their own works doesn’t. */
export const isCounted = (accountId: string, author?: string) =>
  !!accountId && accountId !== sampleAccount && accountId !== author

export const accounts = defineKind<Account>({
  name: 'account',
  id: (account) => account.accountId,
  owner: 'nobody',
  time: (account) => Date.parse(account.createTime),
  indexes: ['invitedBy', 'isAdmin'],
  countsFor: ({ accountId, invitedBy = '', pastInvites = [], ...times }) => [
    ...(isCounted(invitedBy) ? [`${monthOfInvite(times)} ${invitedBy}`] : []),
    ...(isCounted(accountId) ? pastInvites.map((month) => `${month} ${accountId}`) : []),
  ],
})

const monthOfInvite = ({ createTime, invitedAt = createTime }: Partial<Account>) =>
  monthOf(new Date(invitedAt!))

/** When an invited account leaves, its invite still counts for whoever has invited it. */
export function keepInvite(store: Store, account: Account) {
  const inviter = store.get(accounts, account.invitedBy ?? '')
  if (!inviter) return
  const pastInvites = [...(inviter.pastInvites ?? []), monthOfInvite(account)]
  store.put(accounts, { ...inviter, pastInvites })
}

/** Empties `invitedBy` in one of the accounts that name this one. Answers whether there was one. */
export function forgetInviter(store: Store, invitedBy: string): boolean {
  const [invited] = store.list(accounts, { where: { invitedBy }, limit: 1 })
  if (invited) store.put(accounts, { ...invited, invitedBy: '' })
  return !!invited
}

export const administrators = (store: Store): Account[] =>
  store.list(accounts, { where: { isAdmin: 1 } })

export const longestName = 40
export const longestBio = 500

/** How others see whose account it is. Some names were stored before there was a limit. */
export const nameOf = (account: Account | undefined): string =>
  shortened(account?.nickName ?? '', longestName)

export const madeUpName = (accountId: string) => `User ${accountId.slice(-4)}`

/** Empty until the user has chosen one. */
export const chosenNameOf = ({ accountId, nickName }: Account): string =>
  nickName === madeUpName(accountId) ? '' : nickName

/** Newcomers start with unlimited chat for this long. */
const trialSeconds = 3600

export function createAccount(store: Store, known: Partial<Account>): Account {
  const createTime = new Date().toISOString()
  const accountId = known.accountId ?? freeAccountId(store)
  return store.put(accounts, {
    accountId,
    email: '',
    avatar: '',
    authorDesc: '',
    gender: '',
    createTime,
    updateTime: createTime,
    isAdmin: false,
    blocked: false,
    ...(known.isReturning ? { score: 0 } : newcomerGifts()),
    enableNsfw: false,
    nsfwMixInRecommend: false,
    attribution: {},
    ...known,
    nickName: known.nickName || madeUpName(accountId),
  })
}

function newcomerGifts() {
  const now = unixSeconds()
  return {
    ...(!isOnTheHouse() && { noLimitMember: { from: now, until: now + trialSeconds } }),
    // Enough for a first card made of a conversation.
    score: 200,
  }
}

export const unixSeconds = () => Math.floor(Date.now() / 1000)

export const secondsLeft = (period?: Period) => Math.max(0, (period?.until ?? 0) - unixSeconds())

export const isRunning = (period?: Period) => secondsLeft(period) > 0

/** Whether whoever runs the service has brought the models. Then there are no others. */
export const hasModels = () => !!process.env.MODEL_URL

/** Whoever brings the models has paid already. */
export const isOnTheHouse = () => hasModels() && process.env.CREDITS !== '1'

/** Credits, by the shop's rules, for a turn where whoever runs the service brings the models. */
export const priceOfOwnModel = () => (isOnTheHouse() ? 0 : 1)

/** Whoever tries out the membership is a member, too. */
export const isMember = ({ member, tryMember }: Account) =>
  isOnTheHouse() || isRunning(member) || isRunning(tryMember)

/** What an account may find and be told of characters for adults. */
export function adultContentOf({ accountId, enableNsfw, nsfwMixInRecommend }: Account) {
  // Guests chat as an account without an id.
  const isOpen = process.env.ADULT_CONTENT === '1' && accountId !== ''
  return {
    enableNsfw: isOpen || enableNsfw,
    nsfwMixInRecommend: isOpen || nsfwMixInRecommend,
  }
}

/** Time that is bought adds to what is left. */
export function prolong(period: Period | undefined, seconds: number): Period {
  const now = unixSeconds()
  return isRunning(period)
    ? { from: period!.from, until: period!.until + seconds }
    : { from: now, until: now + seconds }
}

function freeAccountId(store: Store): string {
  const accountId = String(randomInt(10_000_000, 100_000_000))
  return store.get(accounts, accountId) ? freeAccountId(store) : accountId
}
