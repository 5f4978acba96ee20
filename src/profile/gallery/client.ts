import { requestUrl } from '@/api/endpoints'
import { load } from '@/api/load'
import { storedText } from '@/platform/storage'

/** The pictures that the user kept of a role; without a role those filed nowhere. */
export interface ImageGroup {
  roleId?: string
  roleName?: string
  roleAvatar?: string
  imageList: { id: string; imageUrl: string }[]
}

/** "COMPLETE" once the user has fetched the pictures. */
export type TaskState = 'RUNNING' | 'SUCCESS' | 'ERROR' | 'COMPLETE'

/** What is being drawn for a role, or was drawn last. */
export interface DrawingTask extends Omit<ImageGroup, 'imageList'> {
  taskId: string
  taskState: TaskState
  resultImages: string[]
}

declare module '@/api/answers' {
  interface Answers {
    'GET /ai/character/image/listAllImages': { roleList?: ImageGroup[] }
    'GET /ai/character/image/listTask': { tasks?: { taskId: string; taskState?: TaskState }[] }
  }
}

export const loadImages = async () => (await load(requestUrl.listAllImages)).roleList ?? []

/** The newest drawing for a role that the user hasn't dealt with. */
export async function loadTask({ roleId, roleName, roleAvatar }: ImageGroup) {
  const { tasks = [] } = await load(requestUrl.listTask, { roleId })
  const open = tasks.find(({ taskState }) => taskState !== 'COMPLETE')
  return open && { roleId, roleName, roleAvatar, ...(await loadDetail(open.taskId)) }
}

export async function loadDetail(taskId: string) {
  const detail = await load(requestUrl.taskDetail, {
    taskId,
    accountId: storedText('accountId'),
  })
  const resultImages = (detail.resultImgPath ?? '').split(',').filter((one) => one.trim())
  return { taskId, taskState: detail.taskState as TaskState, resultImages }
}
