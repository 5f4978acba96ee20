import { requestUrl } from '@/api/endpoints'
import { load } from '@/api/load'
import { findOpenTask, loadTask, type DreamTask } from '@/studio'

/** The pictures that the user kept of a role; without a role those filed nowhere. */
export interface ImageGroup {
  roleId?: string
  roleName?: string
  roleAvatar?: string
  imageList: { id: string; imageUrl: string }[]
}

/** What is being drawn for a role, or was drawn last. */
export type DrawingTask = DreamTask & Omit<ImageGroup, 'imageList'>

declare module '@/api/answers' {
  interface Answers {
    'GET /ai/character/image/listAllImages': { roleList?: ImageGroup[] }
  }
}

export const loadImages = async () => (await load(requestUrl.listAllImages)).roleList ?? []

/** The newest drawing for a role that the user hasn't dealt with. */
export async function loadDrawing({ roleId = '', roleName, roleAvatar }: ImageGroup) {
  const open = await findOpenTask(roleId)
  return open && { roleId, roleName, roleAvatar, ...(await loadTask(open.taskId)) }
}
