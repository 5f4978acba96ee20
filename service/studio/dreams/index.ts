/*
 * Builds the whole gallery of an account, one group of pictures for each role, and joins this
 * endpoint with those for kept images and role tasks. Finished drawings go by the id of their task
 * and kept pictures by their own, and `deleteImage` takes either.
 */
import type { ImageGroup } from '@/profile/gallery/client'
import type { Account } from '../../frame/account'
import { endpoint, type Asker } from '../../frame/endpoint'
import { addressOfPicture } from '../drawing/collection'
import { findFace } from '../../roles/access'
import { addressOf } from '../../frame/pictures'
import { faceFor } from '../../roles/roleCard'
import { keptImageEndpoints, keptImages } from './keptImages'
import { roleTaskEndpoints, tasksOf } from './roleTasks'

export { keptImages } from './keptImages'
export { roleTasks } from './roleTasks'

const all = endpoint(
  'GET',
  '/ai/character/image/listAllImages',
  { account: 'required' },
  (reader) => {
    const { store, account, origin } = reader
    const tasks = tasksOf(reader)
    // Collected tasks are `COMPLETE` and drop out here, so a drawing isn’t shown again beside the
    // pictures kept from it.
    const finished = tasks
      .filter(({ taskState }) => taskState === 'SUCCESS')
      .map(({ taskId, roleId }) => ({ id: taskId, roleId, imageUrl: addressOfPicture(taskId) }))
    const groups = new Map<string, ImageGroup>()
    for (const { id, roleId, imageUrl } of [
      ...finished,
      ...store.list(keptImages, { owner: account.accountId }),
    ]) {
      // A `Map` keeps the order of insertion, so roles with a finished drawing come first.
      const group = groups.get(roleId) ?? groupOf(roleId, reader)
      groups.set(roleId, group)
      group.imageList.push({ id, imageUrl: addressOf(imageUrl, origin) })
    }
    // A role whose first drawing isn't done yet is there too: the app looks for it by its role.
    for (const { roleId } of tasks)
      if (!groups.has(roleId)) groups.set(roleId, groupOf(roleId, reader))
    return { roleList: [...groups.values()] }
  },
)

function groupOf(roleId: string, reader: Asker<Account>): ImageGroup {
  const role = findFace(reader, roleId)
  // When no role is found, the spread adds nothing and the group has its id and pictures only.
  return { roleId, ...(role && faceFor(reader, role)), imageList: [] }
}

export const galleryEndpoints = [all, ...keptImageEndpoints, ...roleTaskEndpoints]
