/*
 * Asks before typed text is thrown away; cancelling, Escape, a tap beside the dialog or a newer
 * question all keep it.
 */
import { t } from '@/i18n'
import { askDialog } from '../dialogs/dialog'

/** Whether what was typed may go. */
export async function confirmDiscard(): Promise<boolean> {
  const answer = await askDialog({
    title: t('notepad.discardTitle'),
    content: t('notepad.discardContent'),
    confirmText: t('notepad.discardOk'),
    cancelText: t('notepad.keepEditing'),
    dangerous: true,
    maskClosable: true,
  })
  return answer === 'confirmed'
}
