import { takeGuestChats } from '../chat/guestChats'
import { optional, record, text, type Values } from '../frame/fields'
import { countGiftsOf } from '../shop/checkin/lastGifts'
import { rewardInvite } from '../shop/invites/reward'
import { fillPurse } from '../shop/points'
import type { Store } from '../store/store'
import {
  accounts,
  createAccount,
  isOnTheHouse,
  secondsLeft,
  unixSeconds,
  type Account,
} from '../frame/account'
import { plainAccounts } from '../frame/caller'
import { lettersIn } from '../frame/lettersIn'
import { openSession } from '../frame/sessions'
import { appointAdministrators } from './administrators'
import { accountBehind, addCredentials } from './credentials'
import { aftermathOf, type Aftermath } from './deletedCredentials'

/** What every way to sign in sends along: only new accounts keep who invited them, and how they came. */
export const arrivalFields = {
  inviteCode: optional(text),
  attribution: optional(record),
  /** Of what they have said as guests, with commas between them. */
  conversationIds: optional(text),
}
export type Arrival = Values<typeof arrivalFields>

/** More than a link says. Whoever lists comments reads the accounts of all their authors. */
const longestAttribution = 2000

/**
 * Signs in the account that the first known credential leads to, or a new one with this profile.
 * Credentials that led nowhere lead to it from then on.
 */
export function signIn(
  store: Store,
  names: string[],
  profile: Partial<Account>,
  { inviteCode = '', attribution = {}, conversationIds }: Arrival,
) {
  return store.transaction(() => {
    const known = names.map((name) => accountBehind(store, name)).find(Boolean)
    const before = known ? undefined : aftermathOf(store, names)
    const invitedBy = before ? undefined : store.get(accounts, inviteCode)?.accountId
    const kept = lettersIn(attribution) > longestAttribution ? {} : attribution
    const account =
      known ?? startAccount(store, { ...profile, invitedBy, attribution: kept }, before)
    if (!known && invitedBy) rewardInvite(store, account, invitedBy)
    addCredentials(store, account, names)
    appointAdministrators(store)
    takeGuestChats(store, account, conversationIds)
    const rewarded = store.get(accounts, account.accountId)!
    fillPurse(store, rewarded)
    return signInAnswer(store, rewarded, !known)
  })
}

function startAccount(store: Store, profile: Partial<Account>, before?: Aftermath): Account {
  if (!before) return createAccount(store, profile)
  const { bannedUntil: until, giftsOn } = before
  const ban = until ? { from: unixSeconds(), until, reason: '' } : undefined
  const account = createAccount(store, { ...profile, isReturning: true, ban })
  countGiftsOf(store, account.accountId, giftsOn)
  return account
}

export function signInAnswer(store: Store, account: Account, isNewUser = false) {
  if (account.blocked)
    return { accountId: '', isNewUser: false, showTrialPopup: false, noLimitTrialRemaining: 0 }
  const { accountId, noLimitMember } = account
  const trial = isNewUser && !isOnTheHouse() ? secondsLeft(noLimitMember) : 0
  return {
    accountId,
    accountToken: plainAccounts(store).has(accountId) ? undefined : openSession(store, accountId),
    isNewUser,
    showTrialPopup: trial > 0,
    noLimitTrialRemaining: trial,
  }
}
