/*
 * Counts, lists and deletes the roles, novels, stories and worlds of the signed-in author. Roles
 * and novels come out of the same list from rolesOf and are told apart by their projectId. The
 * lists bring the page number to 1 or more before they cut a page. Deleting is open to banned
 * accounts too, and each deletion settles whose work it is before it touches the store.
 */
import type {} from '@/studio/tab/client'
import type { Account } from '../frame/account'
import { pageOf } from '../frame/paging'
import { endpoint, type Asker } from '../frame/endpoint'
import { fail } from '../frame/failure'
import type { Text } from '../frame/language'
import { oneOf, optional, place, rowsUpTo, text, wholeList } from '../frame/fields'
import { deleteRole } from '../leaving/deleteRole'
import { deleteStory } from '../leaving/deleteStory'
import { takeDownStory } from '../leaving/takeDown'
import { requireAnyRole } from '../roles/access'
import { figuresOf } from '../roles/figures'
import { openingWords } from '../roles/greeting'
import { rolesOf } from '../roles/groups'
import type { ListedRole } from '../roles/listedRole'
import { inOrder, pageAfter, roleSorts } from '../roles/order'
import { addressOf } from '../frame/pictures'
import { listedCard } from '../roles/roleCard'
import { noRole } from '../roles/texts'
import { wordsIn } from '../frame/words'
import { requirePremise } from '../stories/access'
import { listedStories, premises } from '../stories/premise'
import { notYourStory } from '../stories/texts'
import { noWorld, notYourWorld } from '../studio/worlds/texts'
import { worlds } from '../studio/worlds/world'
import { worldFor } from '../studio/worlds/worldFor'

/** Pages count from 1; some callers begin at 0. */
const paging = { pageNum: place, pageSize: wholeList }
/** Worlds and stories are large. */
const shortPages = { pageNum: place, pageSize: rowsUpTo(20) }
/**
 * Page 0 becomes page 1, so both are the first page. The other fields pass through unchanged.
 */
const from1 = <Paging extends { pageNum: number }>(fields: Paging) => ({
  ...fields,
  pageNum: Math.max(1, fields.pageNum),
})

/** Where the store finds that page. */
const placeOf = (fields: { pageNum: number; pageSize: number }) => {
  // Without from1, page 0 would give a negative offset.
  const { pageNum, pageSize } = from1(fields)
  // Page 3 with 20 rows a page begins at offset 40.
  return { limit: pageSize, offset: (pageNum - 1) * pageSize }
}

/**
 * Holds novels too, so callers who want just one sort have to filter with isNovel.
 */
const ownRoles = ({ store, account }: Asker<Account>) => rolesOf(store, account.accountId)
/**
 * A novel is stored as a role that has a projectId. This is why novelDelete can remove it with
 * deleteRole.
 */
const isNovel = ({ projectId }: ListedRole) => projectId !== undefined

const stats = endpoint('GET', '/ai/character/createStats', { account: 'required' }, (call) => {
  // Novels are left out of totalRoles, but their talks are part of totalTalks, which adds up the
  // whole list.
  const own = ownRoles(call)
  return {
    data: {
      totalRoles: own.filter((role) => !isNovel(role)).length,
      totalWorlds: call.store.count(worlds, call.account.accountId),
      totalTalks: own.reduce((sum, role) => sum + figuresOf(call.store, role.shown).talkNum, 0),
    },
  }
})

const roleList = endpoint(
  'GET',
  '/ai/character/role/list',
  {
    account: 'required',
    fields: { ...paging, sort: optional(oneOf(roleSorts)), after: optional(text) },
  },
  ({ fields: { sort, after, ...asked }, ...call }) => {
    // Novels go before sorting and paging. Taken out later, they would leave gaps in the pages.
    const own = ownRoles(call).filter((role) => !isNovel(role))
    const found = inOrder(own, call.language, sort)
    // What pageAfter gives besides the page itself is passed on in the answer as it is.
    const { page, ...rest } = pageAfter(found, after, from1(asked))
    return {
      roleList: page.map((role) => {
        // The long description and the greeting are taken from the whole role, which is fetched
        // for the roles on this page and not for all that were found.
        const whole = requireAnyRole(call.store, role.characterRoleId)
        return {
          ...listedCard(role, call),
          roleDetailDesc: wordsIn(call.language, whole.roleDetailDesc),
          roleWelcome: openingWords(whole, call.language),
          roleVisibility: role.roleVisibility,
          reviewStatus: role.shown.reviewStatus ?? '',
          updatedAt: Date.parse(role.shown.contentLastEditedAt),
        }
      }),
      ...rest,
    }
  },
)

/**
 * Gives all novels at once, without pages. The filter has made sure of projectId, which the type
 * still calls optional; hence the exclamation mark.
 */
const novelList = endpoint(
  'GET',
  '/galgame/ai/project/my',
  { account: 'required', code: 200 },
  (call) => ({
    projects: ownRoles(call)
      .filter(isNovel)
      .map(({ roleVisibility, shown: role }) => ({
        projectId: role.projectId!,
        title: wordsIn(call.language, role.roleName),
        description: wordsIn(call.language, role.roleDesc),
        coverImage: addressOf(role.roleAvatar, call.origin),
        playCount: role.talkNum,
        isPublished: roleVisibility === 'public',
        reviewStatus: role.reviewStatus ?? '',
        contentRating: role.contentRating,
      })),
  }),
)

const novelDelete = endpoint(
  'POST',
  '/galgame/ai/project/delete',
  { account: 'evenBanned', fields: { projectId: text } },
  async ({ fields: { projectId }, ...call }) => {
    // The search covers the caller's own works alone, so a novel of somebody else gets the same
    // 404 as one that does not exist, for administrators too.
    const novel = ownRoles(call).find((role) => role.projectId === projectId) ?? fail(404, noRole)
    await deleteRole(call.store, requireAnyRole(call.store, novel.characterRoleId))
  },
)

/**
 * With code: 200 the answer is wrapped, and callers find the list under data.list.
 */
const storyList = endpoint(
  'GET',
  '/story/premise/my',
  { account: 'required', code: 200, fields: shortPages },
  ({ fields, account, store, language, origin }) => {
    // filter makes a new array, so the sorting below leaves the one from listedStories as it was.
    const own = listedStories(store).filter(({ accountId }) => accountId === account.accountId)
    // Newest first, whatever the play counts are.
    own.sort((one, other) => other.createTime - one.createTime)
    const { page } = pageOf(own, from1(fields))
    // Sorting and paging need just the short listing; the full stories are fetched for one page.
    // One that the store no longer has is dropped.
    const shown = page.flatMap(({ premiseId }) => store.get(premises, premiseId) ?? [])
    // A draft is shown as private, whatever visibility is stored with it.
    return {
      list: shown.map((premise) => ({
        premiseId: premise.premiseId,
        title: wordsIn(language, premise.title),
        description: wordsIn(language, premise.description),
        coverImage: addressOf(premise.coverImage, origin),
        visibility: premise.isDraft ? 'private' : premise.visibility,
        reviewStatus: premise.reviewStatus ?? '',
        playCount: premise.playCount,
      })),
    }
  },
)

const worldList = endpoint(
  'GET',
  '/ai/character/world/list',
  { account: 'required', fields: shortPages },
  ({ fields, ...call }) => {
    const { store, account } = call
    const { limit, offset } = placeOf(fields)
    // The store cuts this page itself, while storyList sorts its rows first and cuts them
    // afterwards.
    const page = store.list(worlds, { owner: account.accountId, limit, offset })
    // With 30 worlds and 20 to a page, the first page has a next one since 0 + 20 < 30, and the
    // second has none since 20 + 20 is not below 30.
    return {
      worldList: page.map((world) => worldFor(call, world)),
      size: page.length,
      hasNextPage: offset + limit < store.count(worlds, account.accountId),
    }
  },
)

const storyDelete = endpoint(
  'POST',
  '/story/premise/delete',
  { account: 'evenBanned', fields: { premiseId: text } },
  async ({ fields: { premiseId }, store, account }) => {
    const premise = requirePremise(store, premiseId)
    requireAuthor(premise, account, notYourStory)
    // Past requireAuthor, a caller who is not the author can only be an administrator.
    const isOwn = premise.accountId === account.accountId
    // Authors delete their story, administrators take down that of another. Both functions get the
    // same arguments and are awaited, so a failure reaches the caller.
    await (isOwn ? deleteStory : takeDownStory)(store, premise)
  },
)

const worldDelete = endpoint(
  'POST',
  '/ai/character/world/delete',
  { account: 'evenBanned', fields: { worldId: text } },
  ({ fields: { worldId }, store, account }) => {
    // An unknown id ends in 404 before anybody's rights are looked at; a world of somebody else
    // ends in 403.
    requireAuthor(store.get(worlds, worldId) ?? fail(404, noWorld), account, notYourWorld)
    store.delete(worlds, worldId)
  },
)

/** Administrators may remove what others made. */
function requireAuthor({ accountId }: { accountId?: string }, account: Account, refusal: Text) {
  // A work without an accountId matches no caller, which leaves it to administrators.
  if (accountId !== account.accountId && !account.isAdmin) fail(403, refusal)
}

/** What an author has made, for the Create tab. */
export const workEndpoints = [
  stats,
  roleList,
  novelList,
  novelDelete,
  storyList,
  storyDelete,
  worldList,
  worldDelete,
]
