import { navigateTo } from '@/platform/pages'
import type { ChatMessage } from '../../session'
import type { ChatRoom } from '../room'

export function goReportWithMessage({ roleId }: ChatRoom, { content }: ChatMessage) {
  const messageContent = [...content].slice(0, 200).join('')
  return navigateTo(`/pages/chat/roleReport?${new URLSearchParams({ roleId, messageContent })}`)
}
