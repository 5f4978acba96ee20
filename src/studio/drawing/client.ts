import { requestUrl } from '@/api/endpoints'
import { http } from '@/api/http'
import { reasonOr } from '@/api/post'
import { t } from '@/i18n'
import { storedText } from '@/platform/storage'

/** A picture that the service draws. */
export interface ImageTask {
  taskId: string
  /** "SUCCESS" and "ERROR" end it. */
  taskState: string
  /** Addresses, separated by commas. */
  resultImgPath?: string
  taskErrMsg?: string
  /** What it was ordered with, most often as JSON text. */
  taskParam?: string | { originPrompt?: string }
  /** The service that draws. */
  dispatchType?: string
}

declare module '@/api/answers' {
  interface Answers {
    'POST /ai/character/generateSDPrompt': { prompt?: string }
    'GET /ai/flux/task/detail': ImageTask
  }
}

/** The task that came of it, or why there is none. */
export type Order = { taskId: string } | { error: string }

/** Orders one picture. */
export async function orderPicture(url: string, data: object): Promise<Order> {
  try {
    const answer = await http.post(url, { data, host: '', background: true })
    const { taskId } = (answer.data ?? {}) as { taskId?: string }
    if (answer.statusCode === 200 && taskId) return { taskId }
    return { error: reasonOr(t('createMain.createTaskFailed'), answer.data) }
  } catch (error) {
    console.warn('The picture could not be ordered:', error)
    return { error: t('common.networkError') }
  }
}

const batch = 4

/** Orders four pictures at once. Answers the tasks that came through, or why there are none. */
export async function orderPictures(prompt: string, imageUrl?: string): Promise<string[] | string> {
  const common = { prompt, steps: 15, seed: 0, upscale: false }
  const data = imageUrl
    ? { ...common, imageUrl, denoise: 0.75 }
    : { ...common, width: 512, height: 910 }
  const url = imageUrl ? requestUrl.fluxImg2Img : requestUrl.taskCreate
  const orders = await Promise.all(Array.from({ length: batch }, () => orderPicture(url, data)))
  const taskIds = orders.flatMap((order) => ('taskId' in order ? order.taskId : []))
  const [refused] = orders.flatMap((order) => ('error' in order ? order.error : []))
  return taskIds.length || !refused ? taskIds : refused
}

export const readTask = (taskId: string) =>
  http.get(requestUrl.taskDetail, {
    data: { taskId, accountId: storedText('accountId') },
    background: true,
  })
