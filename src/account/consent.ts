/*
 * Asks in a dialog for agreement before login and answers true only when confirmed; any other
 * outcome counts as no.
 */
import { t } from '@/i18n'
import { askDialog } from '@/ui/dialogs/dialog'

export async function askForConsent(): Promise<boolean> {
  const answer = await askDialog({
    title: t('login.agreementTitle'),
    content: t('login.agreementConfirmContent'),
    confirmText: t('login.agreeAndContinue'),
    cancelText: t('common.cancel'),
    maskClosable: true,
  })
  return answer === 'confirmed'
}
