/*
 * Answers the app's questions about the caller's own account and takes changes to it. Reading
 * turns the stored account into the flat record that the app expects, with the memberships, points
 * and ban worked out for the moment of the request. Changing merges the sent fields into the
 * account, checks whether a banned account may do so, and then stores the whole. Both fall back on
 * a made-up name where the stored or sent one is blank.
 */
import type { LocaleCode } from '@/i18n'
import { hasCheckedIn } from '../shop/checkin/streak'
import { endpoint } from '../frame/endpoint'
import { oneOf, optional, text, textUpTo } from '../frame/fields'
import { languages } from '../frame/language'
import { addressOf, storedPicture } from '../frame/pictures'
import { left, pointsOf, walletOf } from '../shop/points'
import type { Store } from '../store/store'
import {
  accounts,
  adultContentOf,
  isOnTheHouse,
  isRunning,
  longestBio,
  longestName,
  type Account,
  type Period,
  madeUpName,
} from '../frame/account'
import { refuseBanned } from '../frame/caller'
import { keepSession } from '../frame/sessions'
import { againstRules, longBio, longName } from './texts'

export const userInfo = endpoint(
  'GET',
  '/ai/character/userInfo',
  { account: 'required' },
  ({ account, request, store, origin, language }) => {
    // A missing header gives null, which becomes undefined here, so the JSON answer then has no
    // accountToken at all.
    const accountToken = request.headers.get('accountToken') ?? undefined
    if (accountToken) keepSession(store, accountToken)
    return { ...userRecord(store, account, origin, language), accountToken }
  },
)

/**
 * Banned accounts get this far, because some of their changes are allowed: the ban is looked at
 * below, once it is known what would change.
 */
export const changeUserInfo = endpoint(
  'POST',
  '/ai/character/changeUserInfo',
  {
    account: 'evenBanned',
    fields: {
      nickName: optional(textUpTo(longestName, longName)),
      avatar: optional(text),
      gender: optional(oneOf(['man', 'women', ''])),
      authorDesc: optional(textUpTo(longestBio, longBio)),
      language: optional(oneOf(languages)),
    },
    before: (_, { account }) => account,
  },
  ({ account, fields, store, origin }) => {
    const { avatar: sent } = fields
    // Not sent and sent empty are different: without an avatar the stored one stays as it is,
    // while an empty text still goes through storedPicture.
    const avatar = sent === undefined ? account.avatar : storedPicture(sent, origin)
    // Who takes their name away has the one of the beginning again.
    const nickName = (fields.nickName ?? account.nickName).trim() || madeUpName(account.accountId)
    const updateTime = new Date().toISOString()
    // The order matters. The sent fields cover the old ones, and then the prepared name and avatar
    // cover the raw ones that were sent.
    const changed = { ...account, ...fields, nickName, avatar, updateTime }
    // What others get to see of an account. Gender and language are not among it, so a banned
    // account can still change those.
    const seen = ['nickName', 'avatar', 'authorDesc'] as const
    // Compares values, not what was sent: "Ann " is trimmed to "Ann", which is no change if the
    // account is called so already. It has to come before the put, or the refused change would be
    // stored.
    if (seen.some((name) => changed[name] !== account[name])) refuseBanned(account)
    store.put(accounts, changed)
  },
)

/** The app takes over exactly these fields: one that is left out is gone from the app. */
function userRecord(store: Store, account: Account, origin: string, language: LocaleCode) {
  // forbidReason is filled for as long as a ban is on record, and isForbid says whether it is
  // running. signIn.ts writes bans with an empty reason, which show againstRules instead.
  const { ban } = account
  // While everything is on the house, stored periods are left out: isMember is true, but the start
  // and end times of all three memberships are empty.
  const { member, tryMember, noLimitMember }: Partial<Account> = isOnTheHouse() ? {} : account
  return {
    id: Number(account.accountId),
    accountId: account.accountId,
    nickName: account.nickName.trim() || madeUpName(account.accountId),
    email: account.email,
    avatar: addressOf(account.avatar, origin),
    authorDesc: account.authorDesc,
    gender: account.gender,
    language: account.language,
    CreateTime: account.createTime,
    LastUpdateTime: account.updateTime,
    isMember: isOnTheHouse() || isRunning(member),
    memberCreateTime: startOf(member),
    memberExpireTime: endOf(member),
    isTryMember: isRunning(tryMember),
    tryMemberCreateTime: startOf(tryMember),
    tryMemberExpireTime: endOf(tryMember),
    isNoLimitMember: isRunning(noLimitMember),
    noLimitMemberCreateTime: startOf(noLimitMember),
    noLimitMemberExpireTime: endOf(noLimitMember),
    isUseLimitMember: true,
    isDiscount: false,
    score: pointsOf(account),
    tempScoreTotal: left(walletOf(store, account.accountId).bonus),
    watchAdvertiseNum: 0,
    checkedInToday: hasCheckedIn(store, account.accountId),
    isAdmin: account.isAdmin,
    ...adultContentOf(account),
    hasReadNotice: !account.unreadNotice,
    systemNotice: account.unreadNotice ?? '',
    isForbid: isRunning(ban),
    forbidReason: ban ? ban.reason || againstRules[language] : '',
    forbidStartTime: startOf(ban),
    forbidEndTime: endOf(ban),
  }
}

/**
 * Without a period the app gets an empty text instead of undefined, which would drop the field
 * from the JSON.
 */
const startOf = (period?: Period) => period?.from ?? ''
const endOf = (period?: Period) => period?.until ?? ''
