/*
 * Leads the user through deleting the account: two confirmations, the request, then clearing the
 * device and starting again at the login page. The account is read from storage before and after
 * the request, since the session may change while the answer is on its way.
 */
import { reasonOr } from '@/api/post'
import { t } from '@/i18n'
import { reLaunch } from '@/platform/pages'
import { storedText } from '@/platform/storage'
import { startAnew } from '@/platform/startAnew'
import { askDialog, modal } from '@/ui/dialogs/dialog'
import { loadingManager } from '@/ui/dialogs/loading'
import { deleteAccount } from './client'
import { forgetAccount } from './forgetAccount'

const questions = () => [
  {
    title: t('userinfo.delete_account_confirm_title'),
    content: t('userinfo.delete_account_confirm_message'),
    confirmText: t('userinfo.continue'),
  },
  {
    title: t('userinfo.final_confirm_title'),
    content: t('userinfo.final_confirm_message'),
    confirmText: t('userinfo.delete'),
    dangerous: true,
  },
]

/** Asks twice, since nothing brings the account back. */
export async function askToDeleteAccount() {
  for (const question of questions()) {
    const answer = await askDialog({
      ...question,
      cancelText: t('common.cancel'),
      maskClosable: true,
    })
    // Cancelling or closing either dialog ends it here, before anything is sent.
    if (answer !== 'confirmed') return
  }
  const wait = loadingManager.show(t('userinfo.deleting'))
  // Read before the request: if the session ends meanwhile, the id is still known for clearing up.
  // With anna before and nothing after, it goes on and forgets anna; with bert after, it stops.
  const deleted = storedText('accountId')
  const { ok, statusCode, data } = await deleteAccount({}).finally(() => loadingManager.hide(wait))
  const signedIn = storedText('accountId')
  // Somebody else goes on here.
  if (signedIn && signedIn !== deleted) return
  // Without a status code no answer came, so the text speaks of the network.
  if (!ok)
    return modal.alert({
      title: t('main.tip'),
      content: reasonOr(t(statusCode ? 'userinfo.delete_failed' : 'common.networkError'), data),
    })

  // Done before the dialog, so the data is gone even if the app is closed while that is open.
  forgetAccount(deleted)
  await modal.alert({ title: t('main.success'), content: t('userinfo.delete_success') })
  await reLaunch('/pages/login/verify-login')
  // What pages hold in memory goes too.
  startAnew()
}
