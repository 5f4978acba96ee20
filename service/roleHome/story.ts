/*
 * Stores short stories that belong to a role, and lets their writers create, show, hide and delete
 * them. Public stories can be read by whoever may see the role, private ones by their writer and
 * administrators. `mayChange` decides both who reads a private story and, through `requireOwn`,
 * who changes or deletes one.
 */
import { randomUUID } from 'node:crypto'
import { accounts, type Account } from '../frame/account'
import { refuseBanned } from '../frame/caller'
import { endpoint } from '../frame/endpoint'
import { fail } from '../frame/failure'
import { line, oneOf, optional, text, textUpTo } from '../frame/fields'
import { defineKind } from '../store/kind'
import type { Store } from '../store/store'
import { requireLivingRole, requireRole } from '../roles/access'
import { addressOf } from '../frame/pictures'
import { noRole } from '../roles/texts'

/** A short scenario that belongs to one role. */
interface RoleStory {
  storyId: string
  accountId: string
  characterRoleId: string
  storyTitle: string
  storyDesc: string
  storyWelcome: string
  storyCompleteTarget: string
  storyCompleteCond: string
  storyVisibility: 'public' | 'private'
}

/**
 * The writer's account owns a story, not the role's author, and the two can be different people.
 * The role is named apart from that, under `deletedWith`.
 */
export const stories = defineKind<RoleStory>({
  name: 'roleStory',
  id: ({ storyId }) => storyId,
  owner: { kind: 'account', id: ({ accountId }) => accountId },
  deletedWith: { kind: 'role', id: ({ characterRoleId }) => characterRoleId },
})
const visibility = oneOf(['public', 'private'])

const create = endpoint(
  'POST',
  '/ai/character/story/create',
  {
    account: 'required',
    fields: {
      characterRoleId: text,
      storyTitle: line,
      storyDesc: textUpTo(1000),
      storyWelcome: textUpTo(200),
      storyCompleteTarget: optional(textUpTo(200)),
      storyCompleteCond: optional(textUpTo(200)),
      storyVisibility: visibility,
    },
  },
  ({ fields: { storyCompleteTarget = '', storyCompleteCond = '', ...written }, ...reader }) => {
    requireLivingRole(reader, written.characterRoleId)
    const { accountId } = reader.account
    const goal = { storyCompleteTarget, storyCompleteCond }
    // The new id and the signed-in account come after the spread, so no field of the request can
    // take their place.
    reader.store.put(stories, { ...written, ...goal, storyId: randomUUID(), accountId })
  },
)

const detail = endpoint(
  'GET',
  '/ai/character/story/detail',
  { fields: { storyId: text } },
  ({ fields: { storyId }, ...reader }) => {
    const { store, origin } = reader
    const found = store.get(stories, storyId) ?? fail(404, noRole)
    // The same answer as for an unknown id, so a private story isn't given away by its failure.
    if (found.storyVisibility === 'private' && !mayChange(found, reader.account)) fail(404, noRole)
    const { accountId, characterRoleId, ...story } = found
    // A story is no easier to see than its role: if the reader may not see that, a public story
    // fails as well.
    const role = requireRole(reader, characterRoleId)
    return {
      story: {
        ...story,
        id: role.id,
        roleAvatar: addressOf(role.roleAvatar, origin),
        authorName: store.get(accounts, accountId)?.nickName ?? '',
        talkNum: 0,
        completeNum: 0,
      },
    }
  },
)

/**
 * A guest has no account, so both sides fail and the result is false.
 */
const mayChange = ({ accountId }: RoleStory, reader?: Account) =>
  reader?.isAdmin || reader?.accountId === accountId

function requireOwn(store: Store, account: Account, storyId: string): RoleStory {
  const story = store.get(stories, storyId) ?? fail(404, noRole)
  // Here a story of somebody else gives 403, unlike in `detail`, which answers 404 for a private
  // one.
  return mayChange(story, account) ? story : fail(403, noRole)
}

const changeVisible = endpoint(
  'POST',
  '/ai/character/story/changeVisible',
  { account: 'evenBanned', fields: { storyId: text, storyVisibility: visibility } },
  ({ fields: { storyId, storyVisibility }, store, account }) => {
    // Banned accounts may still hide their stories, but not make them public.
    if (storyVisibility !== 'private') refuseBanned(account)
    // `requireOwn` runs before anything is stored and returns the whole row, of which the
    // visibility alone changes.
    store.put(stories, { ...requireOwn(store, account, storyId), storyVisibility })
  },
)

const remove = endpoint(
  'POST',
  '/ai/character/story/delete',
  { account: 'evenBanned', fields: { storyId: text } },
  ({ fields: { storyId }, store, account }) =>
    store.delete(stories, requireOwn(store, account, storyId).storyId),
)

export const roleStoryEndpoints = [create, detail, changeVisible, remove]
