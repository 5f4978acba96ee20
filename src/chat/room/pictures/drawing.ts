import { awaitDrawing, orderDrawing } from '@/api/pictureTasks'
import type { ChatMessage } from '../../session'
import type { ChatRoom } from '../room'
import { plainText } from '../../text'
import { setOrder, type PictureOrder } from './orders'
import { ratios } from './ratios'

/** The address of the ordered picture, as soon as it is drawn; nothing when the wait is ended. */
export async function awaitPicture(
  { roleId, conversationId }: ChatRoom,
  row: ChatMessage,
  order: PictureOrder,
  signal: AbortSignal,
): Promise<string | undefined> {
  if (order.taskId) return awaitDrawing(order.taskId, signal)
  const { width, height } = ratios[order.ratio]
  const wish = { prompt: plainText(row.content), width, height, roleId, conversationId }
  const taskId = await orderDrawing({ ...wish, idempotencyKey: order.key })
  setOrder({ ...order, taskId })
  return awaitDrawing(taskId, signal)
}
