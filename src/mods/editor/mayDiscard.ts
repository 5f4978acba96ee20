import { t } from '@/i18n'
import { askDialog } from '@/ui/dialogs/dialog'

/** Asks before words are lost that nobody has saved. */
export async function mayDiscard(): Promise<boolean> {
  const answer = await askDialog({
    content: t('mod.params.dirtyMessage'),
    cancelText: t('mod.params.dirtyKeep'),
    confirmText: t('mod.params.dirtyDiscard'),
    dangerous: true,
  })
  return answer === 'confirmed'
}
