/*
 * Stops the reply in a conversation that the caller owns; for one owned by somebody else, the stop
 * is skipped without an error.
 */
import { endpoint } from '../../frame/endpoint'
import { optional, text } from '../../frame/fields'
import { callerOf } from '../caller'
import { chatOf } from './chatOf'

export const stopEndpoint = endpoint(
  'POST',
  '/ai/character/conversation/stop',
  { fields: { conversationId: text, streamId: optional(text) } },
  ({ fields: { conversationId, streamId }, ...call }) => {
    const chat = chatOf(call.store)
    if (chat.owns(callerOf(call), conversationId)) chat.stop(conversationId, streamId)
  },
)
