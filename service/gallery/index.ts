/*
 * Answers two calls about the pictures that a user has of roles: all of them grouped by role, and
 * the drawings ordered for one role with their states. A task holds neither a picture nor a state.
 * tasksOf finds both through the drawing stored under the same id, and both endpoints build on it.
 * They only read records of the account that asks.
 */
import type { ImageGroup, TaskState } from '@/profile/gallery/client'
import type { Account } from '../accounts/account'
import { endpoint, type Asker } from '../frame/endpoint'
import { text } from '../frame/fields'
import { addressOfPicture, rolePictures, stateOf } from '../illustrations/rolePictures'
import { roles } from '../roles/role'
import { addressOf, roleCard } from '../roles/roleCard'
import type { Kind } from '../store/store'

/** A picture that somebody had drawn for a role and kept. */
interface KeptImage {
  id: string
  accountId: string
  /** Empty: filed under no role. */
  roleId: string
  imageUrl: string
}

export const keptImages: Kind<KeptImage> = {
  name: 'keptImage',
  id: ({ id }) => id,
  owner: ({ accountId }) => accountId,
}

/** A drawing that somebody ordered for a role. */
interface RoleTask {
  taskId: string
  accountId: string
  roleId: string
  /** The user has fetched what came of it. */
  isCollected?: boolean
}

/**
 * Its id is that of the drawing in rolePictures, and putting a task again under it replaces the
 * old one.
 */
export const roleTasks: Kind<RoleTask> = {
  name: 'roleTask',
  id: ({ taskId }) => taskId,
  owner: ({ accountId }) => accountId,
}

/**
 * What was collected is COMPLETE whatever became of the drawing. Otherwise the drawing decides,
 * and a task whose drawing is gone is an ERROR.
 */
const tasksOf = ({ store, account }: Asker<Account>) =>
  store.list(roleTasks, { owner: account.accountId }).map((task) => {
    const drawing = store.get(rolePictures, task.taskId)
    const taskState: TaskState = task.isCollected
      ? 'COMPLETE'
      : drawing
        ? stateOf(drawing)
        : 'ERROR'
    return { ...task, taskState }
  })

const all = endpoint(
  'GET',
  '/ai/character/image/listAllImages',
  { account: 'required' },
  (reader) => {
    const { store, account, origin } = reader
    // A collected task is COMPLETE, not SUCCESS, so it adds no picture here. Pictures that were
    // kept come from keptImages.
    const finished = tasksOf(reader)
      .filter(({ taskState }) => taskState === 'SUCCESS')
      .map(({ taskId, roleId }) => ({ id: taskId, roleId, imageUrl: addressOfPicture(taskId) }))
    const groups = new Map<string, ImageGroup>()
    for (const { id, roleId, imageUrl } of [
      ...finished,
      ...store.list(keptImages, { owner: account.accountId }),
    ]) {
      // The map keeps the order in which roles first turn up, so those with finished drawings come
      // before those with kept ones only.
      const group = groups.get(roleId) ?? groupOf(roleId, reader)
      groups.set(roleId, group)
      group.imageList.push({ id, imageUrl: addressOf(imageUrl, origin) })
    }
    // A role whose first drawing isn't done yet is there too: the app looks for it by its role.
    for (const { roleId } of tasksOf(reader))
      if (!groups.has(roleId)) groups.set(roleId, groupOf(roleId, reader))
    return { roleList: [...groups.values()] }
  },
)

function groupOf(roleId: string, reader: Asker<Account>): ImageGroup {
  // Without such a role, as for pictures filed under none, the group still appears, with its name
  // and avatar undefined.
  const role = reader.store.get(roles, roleId)
  const { roleName, roleAvatar } = role ? roleCard(role, reader) : {}
  return { roleId, roleName, roleAvatar, imageList: [] }
}

const tasks = endpoint(
  'GET',
  '/ai/character/image/listTask',
  { account: 'required', fields: { roleId: text } },
  ({ fields: { roleId }, ...reader }) => ({
    tasks: tasksOf(reader)
      .filter((task) => task.roleId === roleId)
      .map(({ taskId, taskState }) => ({ taskId, taskState })),
  }),
)

export const galleryEndpoints = [all, tasks]
