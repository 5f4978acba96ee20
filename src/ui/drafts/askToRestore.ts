import { t } from '@/i18n'
import { askDialog, type DialogOptions } from '../dialogs/dialog'

/**
 * Asks whether a draft that was left comes back: whoever says no gives it up for good. `isOvertaken`
 * tells that the service has newer texts.
 */
export const askToRestore = (isOvertaken = false, question?: DialogOptions) =>
  askDialog({
    content: t('create.loadDraftConfirm'),
    ...question,
    ...(isOvertaken && { content: t('create.olderDraftConfirm') }),
    confirmText: t('sc.restoreDraftConfirm'),
    cancelText: t('sc.restoreDraftCancel'),
    isFinal: true,
  })
