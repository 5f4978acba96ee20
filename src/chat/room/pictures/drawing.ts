import { requestUrl } from '@/api/endpoints'
import { http } from '@/api/http'
import { storedText } from '@/platform/storage'
import type { ChatMessage } from '../../session'
import type { ChatRoom } from '../room'
import { setOrder, type PictureOrder } from './orders'
import { ratios } from './ratios'

const period = 2000
const mostReads = 120
const longestPrompt = 500

/** The reasons go to analytics only, in the words that its reports know. */
export class DrawingFailed extends Error {
  constructor(
    reason: string,
    /** The service has given the task up, so that another try is a new task. */
    readonly isFinal = false,
  ) {
    super(reason)
  }
}

export const plainText = ({ content }: ChatMessage) => content.replace(/<[^>]*>/g, '')

/** The address of the ordered picture, as soon as it is drawn; nothing when the wait is ended. */
export async function awaitPicture(
  room: ChatRoom,
  row: ChatMessage,
  order: PictureOrder,
  signal: AbortSignal,
): Promise<string | undefined> {
  const taskId = order.taskId ?? (await callZimageApi(room, row, order))
  if (!order.taskId) setOrder({ ...order, taskId })
  for (let read = 0; read < mostReads; read++) {
    if (signal.aborted) return
    const url = await readTask(taskId)
    if (url) return url
    await new Promise((resolve) => setTimeout(resolve, period))
  }
  throw new DrawingFailed('生成超时，请重试')
}

async function callZimageApi(
  { roleId, conversationId }: ChatRoom,
  row: ChatMessage,
  order: PictureOrder,
) {
  const { width, height } = ratios[order.ratio]
  const prompt = plainText(row).slice(0, longestPrompt)
  const data = { prompt, width, height, roleId, conversationId, idempotencyKey: order.key }
  const answer = await http
    .post<{ taskId?: string; id?: string }>(requestUrl.zimageTaskCreate, { data, background: true })
    .catch(() => {
      throw new DrawingFailed('网络错误，请重试')
    })
  const taskId = answer.data?.taskId || answer.data?.id
  if (answer.statusCode === 200 && taskId) return taskId
  throw new DrawingFailed(answer.data?.error || '建立任務失敗', true)
}

interface Task {
  taskState: string
  /** Addresses, separated by commas. */
  resultImgPath?: string
  taskErrMsg?: string
}

/** The address of the picture, once it is drawn. Without an answer there is still hope. */
async function readTask(taskId: string): Promise<string | undefined> {
  const data = { taskId, accountId: storedText('accountId') }
  const answer = await http
    .get<Task>(requestUrl.zimageTaskDetail, { data, background: true })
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
