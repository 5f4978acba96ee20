/*
 * Serves announcements to everybody and the unread counts of one account. Announcements come from
 * the store, are cut to the page asked for and only then worded in the caller's language. The
 * other two endpoints require an account: one clears a field of the account itself, the other only
 * reads the interactions it owns.
 */
import { accounts } from '../accounts/account'
import { paging, pageOf } from '../discover/paging'
import { endpoint } from '../frame/endpoint'
import { wordsIn } from '../roles/words'
import { interactions, notices, type Interaction } from './notice'

const list = endpoint(
  'GET',
  '/ai/character/notice/list',
  { fields: paging },
  ({ fields, store, language }) => ({
    noticeList: pageOf(store.list(notices), fields).page.map((notice) => ({
      id: notice.id,
      title: wordsIn(language, notice.title),
      subtitle: notice.subtitle && wordsIn(language, notice.subtitle),
      content: wordsIn(language, notice.content),
      createTime: notice.createTime,
    })),
  }),
)

/** The notice that is meant for this account alone, and told until it is read. */
const readOwnNotice = endpoint(
  'POST',
  '/ai/character/updateHasReadNotive',
  { account: 'required' },
  ({ store, account }) => void store.put(accounts, { ...account, unreadNotice: undefined }),
)

const unreadCount = endpoint(
  'GET',
  '/ai/character/interaction/unread-count',
  { account: 'required' },
  ({ store, account }) => {
    const unread = store
      .list(interactions, { owner: account.accountId })
      .filter(({ isRead }) => !isRead)
    // Counts within the rows already narrowed to unread ones, so the store is read once. Two
    // unread likes and one unread comment give total 3, like 2, comment 1 and 0 elsewhere.
    const count = (type: Interaction['type']) => unread.filter((one) => one.type === type).length
    return {
      total: unread.length,
      follow: count('follow'),
      subscribe: count('subscribe'),
      like: count('like'),
      comment: count('comment'),
      system: count('system'),
    }
  },
)

export const noticeEndpoints = [list, readOwnNotice, unreadCount]
