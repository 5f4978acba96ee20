/*
 * Has the service copy a book once the login check passes, then shows a success message and opens
 * the copy's page after 500 ms. An answer without an id is treated as a failure, since there would
 * be no page to open.
 */
import { loginCheck } from '@/account'
import { reasonOr } from '@/api/post'
import { t } from '@/i18n'
import { pageEventBus } from '@/platform/events'
import { navigateTo } from '@/platform/pages'
import { loadingManager } from '@/ui/dialogs/loading'
import { toast } from '@/ui/dialogs/toast'
import { useDelayedBack } from '@/ui/page/useDelayedBack'
import { useOneAtATime } from '@/ui/taps/useOneAtATime'
import { forkWorldbook } from '@/worldbooks'
import { worldbookPage } from './useWorldbook'

/** Copies a book for the user, and opens the copy. */
export function useFork() {
  // Carries the id to the delayed step, which is set up once, before there is any answer. It must
  // be filled before `openSoon` is called.
  let copyId = ''
  const openSoon = useDelayedBack(() => navigateTo(worldbookPage(copyId)))

  return useOneAtATime(async (worldbookId: string) => {
    if (!loginCheck('page')) return
    const wait = loadingManager.show(t('worldbook.square.forking'))
    const { ok, data } = await forkWorldbook(worldbookId)
    loadingManager.hide(wait)
    const failed = t('worldbook.square.forkFailed')
    if (!ok) return toast(reasonOr(failed, data))
    if (!data.worldbookId) return toast(failed)
    copyId = data.worldbookId
    toast.success(t('worldbook.square.forkSuccess'))
    await openSoon(500)
    // Not before: another book would come to lie under the finger.
    pageEventBus.emit('worldbookListRefresh')
  })
}
