/*
 * Asks the user, sends the deletion behind a loading sign, and on success calls `deleted` before
 * it emits the list refresh and leaves. Any other answer than 'confirmed', or a failed request,
 * ends the run with the page still open.
 */
import { reasonOr } from '@/api/post'
import { t } from '@/i18n'
import { pageEventBus } from '@/platform/events'
import { usePage } from '@/platform/pages'
import { askDialog } from '@/ui/dialogs/dialog'
import { leavePage } from '@/ui/page/leavePage'
import { loadingManager } from '@/ui/dialogs/loading'
import { toast } from '@/ui/dialogs/toast'
import { useOneAtATime } from '@/ui/taps/useOneAtATime'
import { deleteWorldbook } from '@/worldbooks'

/** Deletes the book of a page once the user has confirmed it, and leaves the page. */
export function useDeletion(worldbookId: string, deleted: () => void) {
  const page = usePage()
  const [run] = useOneAtATime(async () => {
    const answer = await askDialog({
      title: t('worldbook.deleteConfirmTitle'),
      content: t('worldbook.deleteConfirmContent'),
      dangerous: true,
      maskClosable: true,
    })
    if (answer !== 'confirmed') return
    const wait = loadingManager.show()
    const { ok, data } = await deleteWorldbook(worldbookId)
    loadingManager.hide(wait)
    if (!ok) return toast(reasonOr(t('worldbook.changeFailed'), data))
    deleted()
    pageEventBus.emit('worldbookListRefresh')
    // The question and the request take time, so the page may no longer show by now; it leaves
    // only if it does.
    if (page.visible) await leavePage()
  })
  return run
}
