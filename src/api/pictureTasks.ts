import { untilForeground } from '@/platform/foreground'
import { storedText } from '@/platform/storage'
import { requestUrl } from './endpoints'
import { http } from './http'

declare module '@/api/answers' {
  interface Answers {
    'POST /ai/zimage/task/create': { taskId?: string; id?: string }
    'GET /ai/zimage/task/detail': Task
  }
}

/** The reasons go to reports, in the words that those know. That of a refused order is for the user. */
export class DrawingFailed extends Error {
  constructor(
    reason: string,
    /** The service has given the task up, so that another try is a new task. */
    readonly isFinal = false,
    /** Of the refused order. */
    readonly statusCode?: number,
  ) {
    super(reason)
  }
}

interface PictureWish {
  prompt: string
  width: number
  height: number
  roleId: string
  conversationId: string
  /** Whatever is asked for under the same key is one task, drawn and paid once. */
  idempotencyKey: string
}

const longestPrompt = 500
const period = 2000
const mostReads = 120

/** Orders a picture and answers its task. */
export async function orderDrawing(wish: PictureWish): Promise<string> {
  const data = { ...wish, prompt: wish.prompt.slice(0, longestPrompt) }
  const answer = await http
    .post(requestUrl.zimageTaskCreate, { data, background: true })
    .catch(() => {
      throw new DrawingFailed('网络错误，请重试')
    })
  const taskId = answer.data?.taskId || answer.data?.id
  if (answer.statusCode === 200 && taskId) return taskId
  // A service that stumbled may have taken the order all the same.
  const { statusCode } = answer
  throw new DrawingFailed(answer.data?.error || '建立任務失敗', statusCode < 500, statusCode)
}

/**
 * The picture's address, as soon as it is drawn; nothing when the signal ends the wait. Nothing is
 * asked while the user is elsewhere.
 */
export async function awaitDrawing(
  taskId: string,
  signal?: AbortSignal,
): Promise<string | undefined> {
  for (let read = 0; read < mostReads; read++) {
    await untilForeground()
    if (signal?.aborted) return
    const url = await readTask(taskId)
    if (url) return url
    await new Promise((resolve) => setTimeout(resolve, period))
  }
  throw new DrawingFailed('生成超时，请重试')
}

interface Task {
  taskState: string
  /** Addresses, separated by commas. */
  resultImgPath?: string
  taskErrMsg?: string
}

/** Without an answer there is still hope. */
async function readTask(taskId: string): Promise<string | undefined> {
  const data = { taskId, accountId: storedText('accountId') }
  const answer = await http
    .get(requestUrl.zimageTaskDetail, { data, background: true })
    .catch(() => undefined)
  if (answer?.statusCode !== 200 || !answer.data) return
  const { taskState, resultImgPath = '', taskErrMsg } = answer.data
  if (taskState === 'ERROR' || taskState === 'FAILED')
    throw new DrawingFailed(taskErrMsg || '生成失败', true)
  if (taskState !== 'SUCCESS') return
  const url = resultImgPath.split(',').find((address) => address.trim())
  if (url) return url.trim()
  throw new DrawingFailed('图片生成成功但未获取到图片地址', true)
}
