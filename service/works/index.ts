import type {} from '@/studio/tab/client'
import type { Account } from '../frame/account'
import { pageOf } from '../frame/paging'
import { endpoint, type Asker } from '../frame/endpoint'
import { fail } from '../frame/failure'
import { place, rowCount, text } from '../frame/fields'
import { figuresOf } from '../roles/figures'
import { roles, type Role } from '../roles/role'
import { addressOf } from '../frame/pictures'
import { roleCard } from '../roles/roleCard'
import { noRole } from '../roles/texts'
import { wordsIn } from '../frame/words'
import type { Kind } from '../store/kind'
import { premises } from '../stories/premise'
import { worlds } from '../studio/worlds/world'
import { worldFor } from '../studio/worlds/worldFor'

/** Pages count from 1; some callers begin at 0. */
const paging = { pageNum: place, pageSize: rowCount }
const from1 = <Paging extends { pageNum: number }>(fields: Paging) => ({
  ...fields,
  pageNum: Math.max(1, fields.pageNum),
})

const ownRoles = ({ store, account }: Asker<Account>) =>
  store.list(roles, { owner: account.accountId })
const isNovel = ({ projectId }: Role) => projectId !== undefined

const stats = endpoint('GET', '/ai/character/createStats', { account: 'required' }, (call) => {
  const own = ownRoles(call)
  return {
    data: {
      totalRoles: own.filter((role) => !isNovel(role)).length,
      totalWorlds: call.store.list(worlds, { owner: call.account.accountId }).length,
      totalTalks: own.reduce((sum, role) => sum + figuresOf(call.store, role).talkNum, 0),
    },
  }
})

const roleList = endpoint(
  'GET',
  '/ai/character/role/list',
  { account: 'required', fields: paging },
  ({ fields, ...call }) => {
    const { page, ...rest } = pageOf(
      ownRoles(call).filter((role) => !isNovel(role)),
      from1(fields),
    )
    return {
      roleList: page.map((role) => ({
        ...roleCard(role, call),
        roleDetailDesc: wordsIn(call.language, role.roleDetailDesc),
        roleWelcome: wordsIn(call.language, role.roleWelcome),
        roleVisibility: role.roleVisibility,
        reviewStatus: role.reviewStatus ?? '',
        updatedAt: Date.parse(role.contentLastEditedAt),
      })),
      ...rest,
    }
  },
)

const novelList = endpoint(
  'GET',
  '/galgame/ai/project/my',
  { account: 'required', code: 200 },
  (call) => ({
    projects: ownRoles(call)
      .filter(isNovel)
      .map((role) => ({
        projectId: role.projectId!,
        title: wordsIn(call.language, role.roleName),
        description: wordsIn(call.language, role.roleDesc),
        coverImage: addressOf(role.roleAvatar, call.origin),
        playCount: role.talkNum,
        isPublished: role.roleVisibility === 'public',
        reviewStatus: role.reviewStatus ?? '',
        contentRating: role.contentRating,
      })),
  }),
)

const novelDelete = endpoint(
  'POST',
  '/galgame/ai/project/delete',
  { account: 'evenBanned', fields: { projectId: text } },
  ({ fields: { projectId }, ...call }) => {
    const novel = ownRoles(call).find((role) => role.projectId === projectId) ?? fail(404, noRole)
    call.store.delete(roles, novel.characterRoleId)
  },
)

const storyList = endpoint(
  'GET',
  '/story/premise/my',
  { account: 'required', code: 200, fields: paging },
  ({ fields, account, store, language, origin }) => {
    const { page } = pageOf(store.list(premises, { owner: account.accountId }), from1(fields))
    return {
      list: page.map((premise) => ({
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
  { account: 'required', fields: paging },
  ({ fields, ...call }) => {
    const own = call.store.list(worlds, { owner: call.account.accountId })
    const { page, ...rest } = pageOf(own, from1(fields))
    return { worldList: page.map((world) => worldFor(call, world)), ...rest }
  },
)

const storyDelete = endpoint(
  'POST',
  '/story/premise/delete',
  { account: 'evenBanned', fields: { premiseId: text } },
  ({ fields: { premiseId }, ...call }) => removeOwn(call, premises, premiseId),
)

const worldDelete = endpoint(
  'POST',
  '/ai/character/world/delete',
  { account: 'evenBanned', fields: { worldId: text } },
  ({ fields: { worldId }, ...call }) => removeOwn(call, worlds, worldId),
)

/** Administrators may remove what others made. */
function removeOwn<Work extends { accountId?: string }>(
  { store, account }: Asker<Account>,
  kind: Kind<Work>,
  id: string,
) {
  const { accountId } = store.get(kind, id) ?? fail(404, noRole)
  if (accountId !== account.accountId && !account.isAdmin) fail(403, noRole)
  store.delete(kind, id)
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
