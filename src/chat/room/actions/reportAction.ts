import { ga4Events } from '@/analytics/events'
import { defaultModel } from '../../session'
import type { ChatRoom } from '../room'

/** Usage events of what is done with a message. Its first words go along. */
export function reportAction(
  room: ChatRoom,
  event: string,
  { message, ...params }: { message?: string } & Record<string, unknown> = {},
) {
  ga4Events.reportCustomEventWithStandardParams(event, {
    ...(message !== undefined && { message: message.slice(0, 100) || 'unknown_message' }),
    model_name: room.settings.selectModel || defaultModel,
    role_id: room.roleId,
    conversation_id: room.conversationId,
    ...params,
  })
}
