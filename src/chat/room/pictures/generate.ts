import { bytesToHex, randomBytes } from '@noble/hashes/utils.js'
import { ga4Events } from '@/analytics/events'
import { isRefused } from '@/api/afterLostAnswer'
import { DrawingFailed } from '@/api/pictureTasks'
import { t } from '@/i18n'
import { toast } from '@/ui/dialogs/toast'
import { chatIdOf, matchesId, type ChatMessage } from '../../session'
import type { ChatRoom } from '../room'
import { attachPicture } from './attached'
import { awaitPicture } from './drawing'
import { closeOrder, orderOf, removeOrder, setOrder, type PictureOrder } from './orders'
import type { Ratio } from './ratios'

export function reportPicture(
  { roleId, conversationId }: ChatRoom,
  event: string,
  params: Record<string, unknown>,
) {
  ga4Events.reportCustomEvent(event, {
    role_id: roleId,
    conversation_id: conversationId,
    ...params,
  })
}

const newKey = () => bytesToHex(randomBytes(16))

/** Orders a picture. Whoever draws the reply follows the order. */
export function orderPicture(row: ChatMessage, ratio: Ratio) {
  setOrder({ chatId: chatIdOf(row), ratio, key: newKey(), state: 'generating' })
}

/** The same wish again. It is a new task only when the service has given the old one up. */
export const retryPicture = (order: PictureOrder) =>
  setOrder({ ...order, refusal: undefined, state: 'generating' })

/** Sees an order through until its picture hangs under the reply, or until the signal. */
export async function followOrder(room: ChatRoom, row: ChatMessage, signal: AbortSignal) {
  const order = orderOf(row)!
  try {
    const url = await awaitPicture(room, row, order, signal)
    // The reply may have changed, and have other pictures by now.
    const now = room.timeline.find((one) => matchesId(one, order.chatId))
    if (!url || !now || signal.aborted) return
    if (await attachPicture(room, now, url)) removeOrder(order)
    else setOrder({ ...orderOf(row)!, state: 'success', url })
    toast(t('chat.imageGenerateSuccess'))
    reportPicture(room, 'chat_image_generated', { status: 'success' })
  } catch (error) {
    if (!(error instanceof DrawingFailed)) throw error
    const failed = { ...(orderOf(row) ?? order), state: 'failed' as const }
    const refusal = refusalOf(error)
    if (error.isFinal) closeOrder({ ...failed, taskId: undefined, key: newKey(), refusal })
    else setOrder(failed)
    reportPicture(room, 'chat_image_generated', { status: 'failed', error: error.message })
  }
}

const refusalOf = (error: DrawingFailed): PictureOrder['refusal'] =>
  isRefused(error) ? { reason: error.message, needsCredits: error.statusCode === 402 } : undefined
