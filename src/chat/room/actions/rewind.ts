import { t } from '@/i18n'
import { askDialog } from '@/ui/dialog'
import type { ChatMessage } from '../../session'
import type { ChatRoom } from '../room'

export async function confirmRewind({ session }: ChatRoom, row: ChatMessage) {
  const answer = await askDialog({
    title: t('chat.tip'),
    content: t('chat.tracebackConfirmation'),
    maskClosable: true,
  })
  if (answer === 'confirmed') session.loadConversation(String(row.chatId || row.id))
}
