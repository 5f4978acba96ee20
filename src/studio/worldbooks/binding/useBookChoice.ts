/*
 * Lets the user pick a book for a target and saves the pick when `done` is called. `original` is
 * what the target is known to have and `chosen` is what the page shows; their difference decides
 * which calls `move` makes. A staged target skips the service and is written to the draft alone.
 * Afterwards the choice is announced and the page is left.
 */
import { ref } from 'vue'
import { reasonOr } from '@/api/post'
import { t } from '@/i18n'
import { onShow, usePage } from '@/platform/pages'
import { leavePage } from '@/ui/page/leavePage'
import { loadingManager } from '@/ui/dialogs/loading'
import { toast } from '@/ui/dialogs/toast'
import { useLatest } from '@/ui/lazy/useLatest'
import { useOneAtATime } from '@/ui/taps/useOneAtATime'
import { usePageEvent } from '@/ui/page/usePageEvent'
import { bindWorldbook, loadBoundWorldbook, unbindWorldbook, type Worldbook } from '@/worldbooks'
import { announceBinding, isSameTarget, keepInDraft, readTarget } from './binding'

/** Which book the target is to have. `bookOf` finds what the page knows of it. */
export function useBookChoice(bookOf: (id: string) => Worldbook | undefined) {
  const page = usePage()
  const { target, isStaged, stagedId } = readTarget(page.query)

  /** Empty for none, undefined until it is known. */
  const chosen = ref(isStaged ? stagedId : undefined)
  // Undefined means not loaded yet, which must stay distinct from the empty string for no book.
  let original = chosen.value
  let hasChosen = false

  function choose(id: string) {
    chosen.value = id
    hasChosen = true
  }

  const ask = useLatest()
  /** What the user has chosen meanwhile stays chosen. */
  async function loadBinding() {
    if (isStaged) return
    const isLatest = ask()
    try {
      const bound = (await loadBoundWorldbook(target))?.worldbookId ?? ''
      if (!isLatest()) return
      // Updated even when the user has already chosen, because saving needs to know which book to
      // unbind.
      original = bound
      if (!hasChosen) chosen.value = bound
    } catch (error) {
      console.warn('The binding did not load:', error)
    }
  }
  onShow(() => void loadBinding())

  usePageEvent('worldbookBindRefresh', (bound) => {
    if (!isSameTarget(bound, target)) return
    // The announced book takes the place of a choice made here, and a later load may replace it
    // again.
    hasChosen = false
    chosen.value = bound.boundIds[0] ?? ''
  })

  const [done, isSaving] = useOneAtATime(async () => {
    // Tries once more if the first load failed or is still under way. Should it fail again, saving
    // stops, as an attached book could otherwise go unnoticed.
    if (original === undefined) await loadBinding()
    const id = chosen.value
    if (original === undefined || id === undefined) return toast(t('worldbook.bind.error'))
    const hasChanged = id !== original
    if (!isStaged && hasChanged && !(await move(original, id))) return
    // For a target that isn't staged, an unchanged choice leaves the draft as it is, though it is
    // still announced.
    if (isStaged || hasChanged) keepInDraft(target, id, bookOf(id))
    announceBinding(target, id, bookOf(id))
    // The user may have gone elsewhere during the calls, and then that other page must not be
    // closed.
    if (page.visible) await leavePage()
  })

  /** Where one of the two calls fails, the page shows what the service holds. */
  async function move(from: string, to: string): Promise<boolean> {
    const wait = loadingManager.show(t('worldbook.bind.binding'))
    // An empty id needs no call. From "old" to "new" makes two, from none to "new" only the
    // binding.
    const answers = await Promise.all([
      ...(to ? [bindWorldbook(to, target)] : []),
      ...(from ? [unbindWorldbook(from, target)] : []),
    ])
    const failed = answers.find((answer) => !answer.ok)
    if (failed) {
      hasChosen = false
      // Stays if the reload below fails as well. `hasChosen` is reset first, or the reload would
      // leave `chosen` alone.
      chosen.value = from
      await loadBinding()
      toast(reasonOr(t('worldbook.bind.partialError'), failed.data))
    }
    loadingManager.hide(wait)
    return !failed
  }

  return { target, isStaged, chosen, choose, done, isSaving }
}
