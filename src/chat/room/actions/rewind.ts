import { t } from '@/i18n'
import { askDialog } from '@/ui/dialogs/dialog'
import { chatIdOf, type ChatMessage } from '../../session'
import type { ChatRoom } from '../room'

export async function confirmRewind({ session }: ChatRoom, row: ChatMessage) {
  const question = {
    title: t('chat.tip'),
    content: t('chat.tracebackConfirmation'),
    dangerous: true,
    maskClosable: true,
  }
  const ask = async () => (await askDialog(question)) === 'confirmed'
  if (await session.askToRemove(row, ask)) session.loadConversation(chatIdOf(row))
}
