/*
 * Creates one account for each situation worth trying, such as a paying member, an admin or a
 * banned user, and gives each an email credential. A separate function switches on adult content
 * for the sample member, and needs that account to exist already.
 */
import type { Store } from '../store/store'
import { accounts, createAccount, sampleAccount, unixSeconds, type Account } from '../frame/account'
import { addCredentials } from '../account/credentials'

/** Accounts to try things with, signed in by a code sent to NAME@example.com. */
export function seedAccounts(store: Store) {
  const now = unixSeconds()
  // In seconds, like now: 365 * 24 * 3600 is 31,536,000. The membership and the ban share this
  // period.
  const year = { from: now, until: now + 365 * 24 * 3600 }
  const people: Record<string, Partial<Account>> = {
    member: { accountId: sampleAccount, nickName: 'Mira', member: year, score: 5000 },
    admin: { accountId: '1002', nickName: 'Ada', isAdmin: true, score: 5000 },
    banned: { accountId: '1003', nickName: 'Bo', ban: { ...year, reason: 'Spam in comments' } },
    blocked: { accountId: '1004', nickName: 'Blake', blocked: true },
    japanese: { accountId: '1005', nickName: 'はるか', language: 'ja' },
  }
  for (const [name, profile] of Object.entries(people)) {
    const email = `${name}@example.com`
    addCredentials(store, createAccount(store, { email, ...profile }), [`email:${email}`])
  }
}

/** Somebody has to find the characters for adults. */
export function openAdultContent(store: Store) {
  const member = store.get(accounts, sampleAccount)
  // Without the sample account, this does nothing.
  if (member) store.put(accounts, { ...member, enableNsfw: true, nsfwMixInRecommend: true })
}
