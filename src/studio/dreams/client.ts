import { deleteAt } from '@/api/afterLostAnswer'
import { requestUrl } from '@/api/endpoints'
import { load } from '@/api/load'
import { post } from '@/api/post'
import { storedText } from '@/platform/storage'
import type { ImageTask } from '../drawing/client'

/** "COMPLETE" once the user has fetched the pictures. */
export type TaskState = 'RUNNING' | 'SUCCESS' | 'ERROR' | 'COMPLETE'

/** A picture that the user had drawn for a role and kept. */
export interface GalleryImage {
  id: string
  imageUrl: string
  createTime?: string | number
}

type SentImage = Partial<GalleryImage> & { imageId?: string; createdAt?: string | number }

declare module '@/api/answers' {
  interface Answers {
    'GET /ai/character/image/listTask': { tasks?: { taskId?: string; taskState?: TaskState }[] }
    'GET /ai/character/image/listImage': { imageList?: SentImage[]; hasNextPage?: boolean }
    'POST /ai/character/image/updateTask': { message?: string }
  }
}

declare module '@/platform/events' {
  interface PageEvents {
    /** The pictures of a task were kept or not. */
    taskComplete: object
    /** A picture of a role's gallery is gone. */
    galleryRefresh: object
  }
}

/** What is being drawn for a role, or was drawn last. */
export interface DreamTask {
  taskId: string
  taskState: TaskState
  prompt: string
  resultImages: string[]
  /** The service that draws. */
  dispatchType: string
}

/** The newest drawing for a role that the user hasn't dealt with. */
export async function findOpenTask(roleId: string): Promise<DreamTask | undefined> {
  const { tasks = [] } = await load(requestUrl.listTask, { roleId })
  const open = tasks.find(({ taskId, taskState }) => taskId && taskState !== 'COMPLETE')
  if (!open) return undefined
  const { taskId = '' } = open
  // Its pictures come with its detail. Until then it would count as one without any.
  const taskState = open.taskState === 'ERROR' ? 'ERROR' : 'RUNNING'
  return { taskId, taskState, prompt: '', resultImages: [], dispatchType: '' }
}

export async function loadTask(taskId: string): Promise<DreamTask> {
  const detail = await load(requestUrl.taskDetail, { taskId, accountId: storedText('accountId') })
  return {
    taskId,
    taskState: detail.taskState as TaskState,
    prompt: promptOf(detail),
    resultImages: (detail.resultImgPath ?? '').split(',').filter((address) => address.trim()),
    dispatchType: detail.dispatchType ?? '',
  }
}

function promptOf({ taskParam }: ImageTask): string {
  try {
    const param = typeof taskParam === 'string' ? JSON.parse(taskParam || '{}') : taskParam
    return String(param?.originPrompt ?? '')
  } catch {
    return ''
  }
}

/** What a finished task has to choose from. One sort of service sends an overview first. */
export const choicesOf = ({ resultImages, dispatchType }: DreamTask) =>
  dispatchType.includes('MJ') ? resultImages.slice(1) : resultImages

export const markTask = (roleId: string, taskId: string, taskState: TaskState) =>
  post(requestUrl.updateTask, { roleId, taskId, taskState })

export const deleteTask = (taskId: string) => deleteAt(requestUrl.deleteTask, { taskId })

export async function loadImages(roleId: string, pageNum: number) {
  const { imageList = [], hasNextPage = false } = await load(requestUrl.listImage, {
    pageNum,
    pageSize: 10,
    roleId,
  })
  const rows = imageList.map(({ id, imageId, imageUrl = '', createTime, createdAt }) => ({
    id: String(id ?? imageId ?? imageUrl),
    imageUrl,
    createTime: createTime ?? createdAt,
  }))
  return { rows, more: hasNextPage }
}

export const keepImages = (roleId: string, imageUrlList: string[]) =>
  post(requestUrl.addImage, { imageUrlList, roleId })

/** Pictures are named by their ids, whatever the field is called. */
export const deleteImage = (roleId: string, id: string) =>
  deleteAt(requestUrl.deleteImage, { roleId, imageUrlList: [id] })
