/*
 * Gathers the endpoints that let a test read what the service would have sent, or bring an account
 * into a state that is slow to reach by hand. The handlers read and write the same store as the
 * rest of the service, so what they set counts from the next request on. Those of the chat and the
 * card preview are defined elsewhere and join the same list.
 */
import { accounts } from '../frame/account'
import { plainAccounts } from '../frame/caller'
import { providers, signIdentity } from '../account/identity'
import { outbox } from '../account/outbox'
import { createJumpToken } from '../account/webJump'
import { forgetReports, reportsTo } from '../analytics'
import { createCardPreview } from '../roleHome/cardPreview'
import { chatDevEndpoints } from '../chat/turns/devEndpoints'
import { endpoint } from '../frame/endpoint'
import { flag, number, oneOf, optional, text } from '../frame/fields'
import { openWallet, wallets, withBatch } from '../shop/points/wallet'

/** What tests and developers may look at and set; served in development mode only. */
export const devEndpoints = [
  ...chatDevEndpoints,
  createCardPreview,

  endpoint(
    'GET',
    '/dev/outbox',
    { open: true, fields: { email: optional(text) } },
    ({ fields: { email }, store }) =>
      outbox(store).filter((letter) => email === undefined || letter.email === email),
  ),

  endpoint('GET', '/dev/analytics', { open: true }, ({ store }) => reportsTo(store)),

  endpoint('DELETE', '/dev/analytics', { open: true }, ({ store }) => forgetReports(store)),

  endpoint(
    'POST',
    '/dev/identity',
    {
      open: true,
      fields: {
        provider: oneOf(providers),
        sub: text,
        email: optional(text),
        emailVerified: optional(flag),
        expiresIn: optional(number),
      },
    },
    async ({ fields: { provider, sub, email, emailVerified = true, expiresIn = 600 }, store }) => {
      // An address counts as verified unless the request says otherwise, so a test of unverified
      // ones has to send false.
      const claims = { sub, email, email_verified: emailVerified }
      return { token: await signIdentity(store, provider, claims, expiresIn) }
    },
  ),

  endpoint(
    'POST',
    '/dev/webJump',
    { open: true, fields: { accountId: text } },
    ({ fields: { accountId }, store }) => ({ token: createJumpToken(store, accountId) }),
  ),

  /** Leaves an account so many free chats, and no time without limits. */
  endpoint(
    'POST',
    '/dev/freeChats',
    { open: true, fields: { accountId: text, left: number } },
    ({ fields: { accountId, left }, store }) => {
      // The account has to exist already; the exclamation mark tells the compiler so and checks
      // nothing.
      const account = store.get(accounts, accountId)!
      store.put(accounts, { ...account, noLimitMember: undefined })
      // Starts from an empty list, so the new batch replaces what was left instead of adding to
      // it. The rest of the wallet stays.
      const freeChats = withBatch([], 'welcome', left)
      store.put(wallets, { ...openWallet(store, accountId), freeChats })
    },
  ),

  endpoint(
    'POST',
    '/dev/records',
    { open: true, fields: { accountId: text, on: flag } },
    ({ fields: { accountId, on }, store }) => {
      // The set holds the accounts that are switched off, hence "on" takes one out.
      if (on) plainAccounts(store).delete(accountId)
      else plainAccounts(store).add(accountId)
    },
  ),
]
