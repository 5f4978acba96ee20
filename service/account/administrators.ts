import { interactions } from '../activity/notice'
import { noticeId } from '../activity/tell'
import { accounts, administrators, type Account } from '../frame/account'
import type { Store } from '../store/store'
import { accountBehind } from './credentials'

/** Its codes stand in the console, so that it is the host's in any case. */
const hostAddress = 'admin@example.com'

/** Names may stand beside them, as mail programs copy them. */
const addresses = () =>
  `${hostAddress} ${process.env.ADMINS ?? ''}`
    .toLowerCase()
    .split(/[\s<>,;]+/)
    .filter((word) => word.includes('@'))

/** Those who can sign in with one of the addresses. */
const listed = (store: Store): Account[] =>
  addresses().flatMap((address) => accountBehind(store, `email:${address}`) ?? [])

/** What only administrators are told: what was reported, and what waits for them. */
const toldTo = (store: Store, { accountId: owner }: Account) =>
  ['report', 'waiting'].flatMap((subType) =>
    store.list(interactions, { owner, where: { subType } }),
  )

/** Whoever becomes an administrator hears of all that the first one was told. */
export function appointAdministrators(store: Store) {
  const first = administrators(store).at(-1)
  for (const account of listed(store).filter(({ isAdmin }) => !isAdmin)) {
    const { accountId } = store.put(accounts, { ...account, isAdmin: true })
    for (const notice of first ? toldTo(store, first) : []) {
      const messageId = noticeId(accountId, notice)
      store.put(interactions, { ...notice, messageId, accountId, isRead: 0 })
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
      for (const { messageId } of toldTo(store, account)) store.delete(interactions, messageId)
    }
  })
