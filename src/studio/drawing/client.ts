import { requestUrl } from '@/api/endpoints'
import { http } from '@/api/http'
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

const batch = 4

/** Orders four pictures at once and answers the tasks that came through. */
export async function orderPictures(prompt: string, imageUrl?: string): Promise<string[]> {
  const common = { prompt, steps: 15, seed: 0, upscale: false }
  const data = imageUrl
    ? { ...common, imageUrl, denoise: 0.75 }
    : { ...common, width: 512, height: 910 }
  const url = imageUrl ? requestUrl.fluxImg2Img : requestUrl.taskCreate
  const orders = await Promise.allSettled(
    Array.from({ length: batch }, () => http.post(url, { data, host: '', background: true })),
  )
  return orders.flatMap((order) => {
    const answer = order.status === 'fulfilled' ? order.value : undefined
    const { taskId } = (answer?.data ?? {}) as { taskId?: string }
    return answer?.statusCode === 200 && taskId ? [taskId] : []
  })
}

export const readTask = (taskId: string) =>
  http.get(requestUrl.taskDetail, {
    data: { taskId, accountId: storedText('accountId') },
    background: true,
  })
