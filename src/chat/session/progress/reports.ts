import type { SessionState } from '../state/SessionState'

/** Used where the user has chosen none. */
export const defaultModel = 'qwen:32b'

/** Usage events of a turn. The first words of its message go along. */
export function reportChatEvent(
  { host, turn, surroundings }: SessionState,
  event: string,
  params: Record<string, unknown>,
  email?: string,
) {
  const common = {
    message: turn?.draft.slice(0, 100) || 'unknown_message',
    model_name: host.model || defaultModel,
    role_id: host.roleId,
    conversation_id: host.conversationId,
    event_category: 'chat_error',
  }
  surroundings.report(event, { ...common, ...params }, email)
}
