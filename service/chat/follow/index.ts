/*
 * Lets an account follow roles, lists those it follows, and reports news about them. News has two
 * sources: followed roles edited since the account last opened them, and recent roles of followed
 * authors. Both compare a role's last edit with the stored time of the account's last view, so
 * marking a role as viewed is what clears it from the news.
 */
import { countTask } from '../../shop/checkin'
import { currentChats } from '../list/chatTabItems'
import { sortedBy } from '../../frame/sorting'
import { pageOf, paging } from '../../frame/paging'
import { endpoint, type Asker } from '../../frame/endpoint'
import { oneOf, optional, rowCount, text } from '../../frame/fields'
import { tell } from '../../activity/tell'
import { findListed, requireLivingRole, requireRole } from '../../roles/access'
import type { ListedRole } from '../../roles/listedRole'
import { inOrder, roleSorts } from '../../roles/order'
import { wantedRoles } from '../../roles/publicRoles'
import { listedCard } from '../../roles/roleCard'
import type { Account } from '../../frame/account'
import { follows } from '../../roles/follow'
import { views } from '../../roles/view'

type Reader = Asker<Account>

/** How long a role of a followed author is news. */
const newRoleTime = 14 * 24 * 3600_000

/**
 * Follows of roles and of authors share one kind of record and are told apart by `what`.
 */
const followed = ({ store, account }: Reader, what: 'role' | 'author') =>
  store.list(follows, { owner: account.accountId }).filter((follow) => follow.what === what)

/**
 * An id for which no listed role is found drops out here, while the follow itself stays in the
 * store.
 */
const followedRoles = (reader: Reader) =>
  followed(reader, 'role').flatMap(({ id }) => findListed(reader, id) ?? [])

/**
 * The key must match the one under which markViewed stores its record; without a view the result
 * is undefined.
 */
const lastViewOf = ({ store, account }: Reader, role: ListedRole) =>
  store.get(views, `${account.accountId}/${role.characterRoleId}`)?.lastViewedAt

const list = endpoint(
  'GET',
  '/ai/character/followRole',
  { account: 'required', fields: { ...paging, sort: optional(oneOf(roleSorts)) } },
  ({ fields, ...reader }) => {
    const found = inOrder(followedRoles(reader), reader.language, fields.sort)
    const { page, size, hasNextPage } = pageOf(found, fields)
    // Fetched once for the page, then searched for each role, so that a row can say whether there
    // is a chat with it.
    const chats = currentChats(reader.store, reader.account.accountId)
    const roleList = page.map((role) => ({
      ...listedCard(role, reader),
      lastViewedAt: lastViewOf(reader, role),
      conversationRoleId: chats.find(({ roleId }) => roleId === role.characterRoleId)?.roleId,
    }))
    return { roleList, size, total: found.length, hasNextPage }
  },
)

/** Changes since the last visit, and what followed authors have published. */
const updates = endpoint(
  'GET',
  '/ai/character/follow/updates',
  { account: 'required', fields: { limit: rowCount } },
  ({ fields: { limit }, ...reader }) => {
    // The timestamps are ISO text, which sorts in the order of time. Followed roles must also have
    // a view on record to count as updated, whereas an author's new role is news even if it was
    // never opened.
    const isNews = (role: ListedRole) =>
      (lastViewOf(reader, role) ?? '') < role.shown.contentLastEditedAt
    const items = [
      ...followedRoles(reader)
        .filter((role) => lastViewOf(reader, role) && isNews(role))
        .map((role) => updateItem('role_update', role, reader)),
      ...newRolesOfAuthors(reader)
        .filter(isNews)
        .map((role) => updateItem('author_new_role', role, reader)),
    ]
    // The limit is applied after both sources are merged and sorted, so the latest items are kept
    // whichever source they come from.
    return {
      items: sortedBy(items, (item) => Date.parse(item.contentLastEditedAt)).slice(0, limit),
    }
  },
)

function newRolesOfAuthors(reader: Reader): ListedRole[] {
  const authors = new Set(followed(reader, 'author').map(({ id }) => id))
  // Roles that are followed themselves are left to the other source, or one role could be reported
  // twice.
  const own = followed(reader, 'role').map(({ id }) => id)
  // A role published 13 days ago still counts, one published 15 days ago doesn't, even if it was
  // never opened.
  const since = Date.now() - newRoleTime
  return wantedRoles(reader)
    .filter((role) => role.publishedAt > since && authors.has(role.accountId))
    .filter((role) => !own.includes(role.characterRoleId))
}

/**
 * Takes from the full card just what a line of news shows, and adds the reader's last view.
 */
function updateItem(type: 'role_update' | 'author_new_role', role: ListedRole, reader: Reader) {
  const card = listedCard(role, reader)
  const { roleName, roleAvatar, authorName, authorAvatar, authorId, contentLastEditedAt } = card
  return {
    type,
    roleId: role.characterRoleId,
    cardType: card.cardType,
    projectId: card.projectId,
    roleName,
    roleAvatar,
    authorName,
    authorAvatar,
    authorId,
    lastViewedAt: lastViewOf(reader, role),
    contentLastEditedAt,
  }
}

const follow = endpoint(
  'POST',
  '/ai/character/role/follow',
  { account: 'required', fields: { roleId: text } },
  ({ fields: { roleId }, ...reader }) => {
    // The id is taken from the role that was found, not from the request, and its author is the
    // one to be told.
    const { characterRoleId: id, accountId: author } = requireLivingRole(reader, roleId)
    const { store, account } = reader
    const { accountId } = account
    const known = store.get(follows, `${accountId}/role/${id}`)
    // Following again ends here, so the author isn't told twice, the task isn't counted twice and
    // the first date stays.
    if (known) return
    store.put(follows, { accountId, what: 'role', id, followedAt: new Date().toISOString() })
    tell(store, author, { type: 'follow', senderUserId: accountId, characterRoleId: id })
    countTask(store, accountId, 'favorite_role')
  },
)

/**
 * Doesn't look the role up, so a follow can be dropped even when its role is gone. Banned accounts
 * may do this as well.
 */
const unfollow = endpoint(
  'POST',
  '/ai/character/role/unfollow',
  { account: 'evenBanned', fields: { roleId: text } },
  ({ fields: { roleId }, store, account }) =>
    store.delete(follows, `${account.accountId}/role/${roleId}`),
)

const markViewed = endpoint(
  'POST',
  '/ai/character/role/markViewed',
  { account: 'evenBanned', fields: { roleId: text } },
  ({ fields: { roleId }, ...reader }) => {
    // Checks that the reader can get at the role before a view of it is stored.
    const { characterRoleId } = requireRole(reader, roleId)
    const { accountId } = reader.account
    const lastViewedAt = new Date().toISOString()
    // Stored by account and role, so a later view takes the place of the earlier one.
    reader.store.put(views, { accountId, characterRoleId, lastViewedAt })
  },
)

export const followEndpoints = [list, updates, follow, unfollow, markViewed]
