/*
 * Tells whether one book is attached to the page's target and switches that on or off. `boundId`
 * holds the id attached now, first from `readTarget` and then from the service each time the page
 * shows. `toggle` and `forget` change it and pass the result on to the draft and to other pages
 * through `announce`.
 */
import { computed, ref } from 'vue'
import { reasonOr } from '@/api/post'
import { t } from '@/i18n'
import { onShow, usePage } from '@/platform/pages'
import { toast } from '@/ui/dialogs/toast'
import { useLatest } from '@/ui/lazy/useLatest'
import { useOneAtATime } from '@/ui/taps/useOneAtATime'
import { bindWorldbook, loadBoundWorldbook, unbindWorldbook } from '@/worldbooks'
import { announceBinding, keepInDraft, readTarget, type BoundBook } from './binding'

/** Attaches the book of a page to the role that the page was opened for, if it was. */
export function useAttachment(worldbookId: string, bookNow: () => BoundBook | undefined) {
  const { query } = usePage()
  const { target, isStaged, stagedId } = readTarget(query)
  const canBind = query.targetType === 'character'

  const boundId = ref(stagedId)
  const isBound = computed(() => boundId.value === worldbookId)

  const ask = useLatest()
  async function loadBinding() {
    // A staged target has its book in the draft, so the service has nothing to tell.
    if (!canBind || isStaged) return
    const isLatest = ask()
    try {
      const book = await loadBoundWorldbook(target)
      if (isLatest()) boundId.value = book?.worldbookId ?? ''
    } catch (error) {
      console.warn('The binding did not load:', error)
    }
  }
  onShow(() => void loadBinding())

  const [toggle, isBinding] = useOneAtATime(async () => {
    // An answer that is under way knows nothing of this.
    ask()
    const before = boundId.value
    const binds = !isBound.value
    // Set before the call, so that the page shows the change at once; a refusal puts `before`
    // back.
    boundId.value = binds ? worldbookId : ''
    if (!isStaged) {
      const { ok, data } = await (binds ? bindWorldbook : unbindWorldbook)(worldbookId, target)
      if (!ok) {
        boundId.value = before
        return toast(reasonOr(t('worldbook.bind.error'), data))
      }
    }
    // Reached only when the service agreed or wasn't needed. Taking the book off passes none, so
    // the announced list is empty.
    announce(binds ? bookNow() : undefined)
  })

  function announce(book?: BoundBook) {
    keepInDraft(target, boundId.value, book)
    announceBinding(target, boundId.value, book)
  }

  /** A book that was deleted is attached to nothing. */
  function forget() {
    // If another book is attached, deleting this one must not clear it. No unbinding is requested
    // here; only the draft and other pages are told.
    if (!canBind || !isBound.value) return
    boundId.value = ''
    announce()
  }

  return { canBind, isBound, toggle, isBinding, forget }
}
