import { navigateTo } from '@/platform/pages'
import type { ChatMessage } from '../../session'
import type { ChatRoom } from '../room'

export const goReportWithMessage = ({ roleId }: ChatRoom, { content }: ChatMessage) =>
  navigateTo(
    `/pages/chat/roleReport?roleId=${roleId}` +
      `&messageContent=${encodeURIComponent([...content].slice(0, 200).join(''))}`,
  )
