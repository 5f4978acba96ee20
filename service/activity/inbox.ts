import { noticeTypes, type InteractionNotice, type NoticeType } from '@/activity/client'
import { accounts, nameOf, type Account } from '../frame/account'
import { endpoint, type Asker } from '../frame/endpoint'
import { count, oneOf, place, text } from '../frame/fields'
import { findRole } from '../roles/access'
import { addressOf } from '../frame/pictures'
import { roleCard } from '../roles/roleCard'
import type { Store } from '../store/store'
import { interactions, type Interaction } from './notice'

const inboxOf = (store: Store, { accountId }: Account) =>
  store.list(interactions, { owner: accountId })

const unreadCount = endpoint(
  'GET',
  '/ai/character/interaction/unread-count',
  { account: 'required' },
  ({ store, account }) => {
    const unread = inboxOf(store, account).filter(({ isRead }) => !isRead)
    const count = (type: NoticeType) => unread.filter((one) => one.type === type).length
    const counts = Object.fromEntries(noticeTypes.map((type) => [type, count(type)]))
    return { total: unread.length, ...counts }
  },
)

/** Its first page is 0. */
const list = endpoint(
  'GET',
  '/ai/character/interaction/list',
  { account: 'required', fields: { type: oneOf(noticeTypes), pageNum: place, pageSize: count } },
  ({ fields: { type, pageNum, pageSize }, ...reader }) => {
    const found = inboxOf(reader.store, reader.account).filter((one) => one.type === type)
    const start = pageNum * pageSize
    return {
      list: found.slice(start, start + pageSize).map((one) => describe(one, reader)),
      total: found.length,
    }
  },
)

function describe(one: Interaction, reader: Asker): InteractionNotice {
  const { messageId, type, subType, isRead, senderUserId, characterRoleId, content } = one
  const sender = senderUserId ? reader.store.get(accounts, senderUserId) : undefined
  const role = characterRoleId ? findRole(reader, characterRoleId) : undefined
  const card = role && roleCard(role, reader)
  return {
    messageId,
    type,
    subType,
    isRead,
    senderUserId,
    senderName: sender && nameOf(sender),
    senderAvatar: addressOf(sender?.avatar ?? '', reader.origin),
    roleId: card?.characterRoleId,
    roleName: card?.roleName,
    roleAvatar: card?.roleAvatar,
    roleBackground: card?.roleBackground,
    content,
    createTime: one.createTime,
  }
}

const read = endpoint(
  'POST',
  '/ai/character/interaction/read',
  { account: 'evenBanned', fields: { messageId: text } },
  ({ fields: { messageId }, store, account }) => {
    const one = store.get(interactions, messageId)
    if (one?.accountId === account.accountId) store.put(interactions, { ...one, isRead: 1 })
  },
)

const markAllRead = endpoint(
  'POST',
  '/ai/character/interaction/mark-all-read',
  { account: 'evenBanned', fields: { type: oneOf(noticeTypes) } },
  ({ fields: { type }, store, account }) =>
    store.transaction(() => {
      for (const one of inboxOf(store, account))
        if (one.type === type && !one.isRead) store.put(interactions, { ...one, isRead: 1 })
    }),
)

export const inboxEndpoints = [unreadCount, list, read, markAllRead]
