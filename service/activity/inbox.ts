/*
 * Serves the inbox: how much is unread, the notices of one type page by page, and marking them as
 * read. Stored notices hold ids and words in several languages, and names, pictures and the
 * reader's language are filled in only when a page is asked for. The numbers come from the
 * counters that notice.ts keeps per account and type, so putting a notice back with isRead 1 is
 * enough to lower them.
 */
import { noticeTypes, type InteractionNotice } from '@/activity/client'
import { accounts, nameOf } from '../frame/account'
import { endpoint, type Asker } from '../frame/endpoint'
import { oneOf, place, rowCount, text } from '../frame/fields'
import { findFace } from '../roles/access'
import { nameless } from '../roles/deletedRole'
import { addressOf } from '../frame/pictures'
import { faceFor } from '../roles/roleCard'
import { wordsIn } from '../frame/words'
import { inSteps } from '../store/inSteps'
import { interactions, type Interaction, type Told } from './notice'

const unreadCount = endpoint(
  'GET',
  '/ai/character/interaction/unread-count',
  { account: 'required' },
  ({ store, account }) => {
    // The keys are those of countsFor in notice.ts, "<account> unread <type>". What follows the
    // prefix is the type, under which the result is read below.
    const unread = store.counts(interactions, `${account.accountId} unread `)
    // Types without anything unread have no counter, and the app gets a 0 for them. With one
    // follow and one subscribe unread, those are 1, the others 0 and the total 2.
    const counts = noticeTypes.map((type) => [type, unread.get(type) ?? 0] as const)
    const total = counts.reduce((sum, [, count]) => sum + count, 0)
    return { total, ...Object.fromEntries(counts) }
  },
)

/** Its first page is 0. */
const list = endpoint(
  'GET',
  '/ai/character/interaction/list',
  { account: 'required', fields: { type: oneOf(noticeTypes), pageNum: place, pageSize: rowCount } },
  ({ fields: { type, pageNum, pageSize }, ...reader }) => {
    const { store, account } = reader
    const page = { limit: pageSize, offset: pageNum * pageSize }
    const found = store.list(interactions, { owner: account.accountId, where: { type }, ...page })
    return {
      list: found.map((one) => describe(one, reader)),
      total: store.count(interactions, `${account.accountId} ${type}`),
    }
  },
)

/**
 * Survives that the sender or the role is gone. Without the sender there is no name. Without the
 * role roleId is left out, so that nothing links to it, and the card is that of a nameless role.
 */
function describe(one: Interaction, reader: Asker): InteractionNotice {
  const { messageId, type, subType, isRead, senderUserId, characterRoleId, content, told } = one
  const sender = senderUserId ? reader.store.get(accounts, senderUserId) : undefined
  const role = characterRoleId ? findFace(reader, characterRoleId) : undefined
  return {
    messageId,
    type,
    subType,
    isRead,
    senderUserId,
    senderName: sender && nameOf(sender),
    senderAvatar: addressOf(sender?.avatar ?? '', reader.origin),
    roleId: role && characterRoleId,
    ...(characterRoleId && faceFor(reader, role ?? nameless({ characterRoleId }))),
    content,
    told: told && inWordsFor(reader, told),
    createTime: one.createTime,
  }
}

function inWordsFor({ language, origin }: Asker, { sentence, what, why, ...told }: Told) {
  // The name is put in by a function because a plain replacement text would give "$&" and the like
  // in a name a special meaning.
  const said = wordsIn(language, sentence).replace('{what}', () => wordsIn(language, what))
  return {
    text: `${said}\n${wordsIn(language, why)}`.trim(),
    deepLink: told.deepLink,
    pictures: told.pictures?.map((picture) => addressOf(picture, origin)),
  }
}

const read = endpoint(
  'POST',
  '/ai/character/interaction/read',
  { account: 'evenBanned', fields: { messageId: text } },
  ({ fields: { messageId }, store, account }) => {
    // A notice of somebody else, or one that is gone, is passed over without an error.
    const one = store.get(interactions, messageId)
    if (one?.accountId === account.accountId) store.put(interactions, { ...one, isRead: 1 })
  },
)

/**
 * Both the size of a page and the sign that more may follow: a shorter page is the last.
 */
const atOnce = 100

const markAllRead = endpoint(
  'POST',
  '/ai/character/interaction/mark-all-read',
  { account: 'evenBanned', fields: { type: oneOf(noticeTypes) } },
  ({ fields: { type }, store, account: { accountId: owner } }) => {
    const unread = { owner, where: { type, isRead: 0 }, limit: atOnce }
    // Below the earliest time, 0, so the first page leaves nothing out.
    let after = -1
    return inSteps(store, () => {
      // What was marked no longer matches isRead 0, so going back over the same moment finds only
      // the rest of it.
      const page = store.list(interactions, { ...unread, after })
      for (const one of page) store.put(interactions, { ...one, isRead: 1 })
      // Several may share a time.
      after = (page.at(-1)?.createTime ?? 0) - 1
      // With exactly 200 unread, the second page is full as well, and a third, empty one ends it.
      return page.length === atOnce
    })
  },
)

export const inboxEndpoints = [unreadCount, list, read, markAllRead]
