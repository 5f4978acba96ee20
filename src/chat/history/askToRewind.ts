import { t } from '@/i18n'
import { askDialog } from '@/ui/dialogs/dialog'

/** Whether all that follows a message may go. */
export async function askToRewind(): Promise<boolean> {
  const answer = await askDialog({
    title: t('chat.tip'),
    content: t('chat.tracebackConfirmation'),
    dangerous: true,
    maskClosable: true,
  })
  return answer === 'confirmed'
}
