/*
 * Lets an administrator ban an account for a fixed number of days, by writing start, end and
 * reason into the stored account.
 */
import { accounts, unixSeconds } from '../frame/account'
import { findAccount } from '../frame/accountRef'
import { endpoint } from '../frame/endpoint'
import { fail } from '../frame/failure'
import { number, text } from '../frame/fields'
import { badFields } from '../frame/texts'
import { noAuthor } from './texts'

const day = 24 * 3600
const longestReason = 500
/**
 * The lengths in days that are accepted; another number is answered with 400.
 */
const choices = [1, 3, 7, 30, 9999]

export const banEndpoint = endpoint(
  'POST',
  '/ai/character/forbidUser',
  { account: 'admin', fields: { accountId: text, forbidDayNum: number, forbidReason: text } },
  ({ fields: { accountId, forbidDayNum, forbidReason: reason }, store }) => {
    const author = findAccount(store, accountId) ?? fail(404, noAuthor)
    if (!choices.includes(forbidDayNum) || reason.length > longestReason) fail(400, badFields)
    const from = unixSeconds()
    // Replaces an earlier ban instead of adding to it. Seven days end 604,800 seconds after now.
    store.put(accounts, { ...author, ban: { from, until: from + forbidDayNum * day, reason } })
  },
)
