import { interactions } from '../activity/notice'
import { accounts, administrators, type Account } from '../frame/account'
import type { Store } from '../store/store'
import { accountBehind } from './credentials'

/** Its codes stand in the console, so that it is the host's in any case. */
const hostAddress = 'admin@example.com'

const addresses = () =>
  `${hostAddress},${process.env.ADMINS ?? ''}`
    .toLowerCase()
    .split(',')
    .map((address) => address.trim())

/** Those who can sign in with one of the addresses. */
const listed = (store: Store): Account[] =>
  addresses().flatMap((address) => accountBehind(store, `email:${address}`) ?? [])

const toldTo = (store: Store, account: Account | undefined, subType: 'report' | 'waiting') =>
  account ? store.list(interactions, { owner: account.accountId, where: { subType } }) : []

/** Whoever becomes an administrator hears of all that was reported before. */
export function appointAdministrators(store: Store) {
  const [known] = administrators(store)
  for (const account of listed(store).filter(({ isAdmin }) => !isAdmin)) {
    const { accountId } = store.put(accounts, { ...account, isAdmin: true })
    for (const report of toldTo(store, known, 'report')) {
      const messageId = `${report.messageId} ${accountId}`
      store.put(interactions, { ...report, messageId, accountId, isRead: 0 })
    }
  }
}

/** At the start, when the list may be another one. Whoever isn't on it any more keeps none of this. */
export const renewAdministrators = (store: Store) =>
  store.transaction(() => {
    appointAdministrators(store)
    const ids = listed(store).map(({ accountId }) => accountId)
    for (const account of administrators(store)) {
      if (ids.includes(account.accountId)) continue
      store.put(accounts, { ...account, isAdmin: false })
      const told = [...toldTo(store, account, 'report'), ...toldTo(store, account, 'waiting')]
      for (const { messageId } of told) store.delete(interactions, messageId)
    }
  })
