import { t } from '@/i18n'
import { askDialog } from '@/ui/dialogs/dialog'
import { chatIdOf, type ChatMessage } from '../../session'
import type { ChatRoom } from '../room'

export async function confirmRewind({ session }: ChatRoom, row: ChatMessage) {
  const answer = await askDialog({
    title: t('chat.tip'),
    content: t('chat.tracebackConfirmation'),
    dangerous: true,
    maskClosable: true,
  })
  if (answer === 'confirmed') session.loadConversation(chatIdOf(row))
}
