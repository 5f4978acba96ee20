/*
 * Opens the report page with the role's id and the message cut to 200 code points, both escaped by
 * `URLSearchParams`.
 */
import { navigateTo } from '@/platform/pages'
import { truncateUnicodeCodePoints } from '@/ui/format/codePoints'
import type { ChatMessage } from '../../session'
import type { ChatRoom } from '../room'

export function goReportWithMessage({ roleId }: ChatRoom, { content }: ChatMessage) {
  const messageContent = truncateUnicodeCodePoints(content, 200)
  return navigateTo(`/pages/chat/roleReport?${new URLSearchParams({ roleId, messageContent })}`)
}
