import { shallowRef } from 'vue'
import { RefusedError } from '@/api/load'
import { t } from '@/i18n'
import { onReconnect, redirectTo, usePage } from '@/platform/pages'
import { toast } from '@/ui/dialogs/toast'
import { useDelayedBack } from '@/ui/page/useDelayedBack'
import { useLatest } from '@/ui/lazy/useLatest'
import { loadWorldbook, type Worldbook } from '@/worldbooks'

export const worldbookPage = (worldbookId: string) =>
  `/pages/create/worldbookDetail?worldbookId=${encodeURIComponent(worldbookId)}` as const

/** The book that a page is about. What has loaded stays when a later try fails. */
export function useWorldbook() {
  const { worldbookId = '' } = usePage().query
  const book = shallowRef<Worldbook>()
  /** Why there is no book. */
  const failure = shallowRef('')
  const ask = useLatest()

  async function loadBook() {
    if (!worldbookId) return
    const isLatest = ask()
    failure.value = ''
    try {
      const loaded = await loadWorldbook(worldbookId)
      if (isLatest()) book.value = loaded
    } catch (error) {
      if (isLatest()) failure.value = sentenceOf(error)
    }
  }
  onReconnect(() => void (book.value ?? loadBook()))

  return { worldbookId, book, failure, loadBook }
}

/** What is said about a page that can't load. */
export function sentenceOf(error: unknown): string {
  if (error instanceof RefusedError && error.message) return error.message
  console.warn('No answer:', error)
  return t('common.networkError')
}

/** Whoever may not change a book is shown it instead. */
export function useReadInstead(worldbookId: string) {
  const leaveSoon = useDelayedBack(() => redirectTo(worldbookPage(worldbookId)))
  return () => {
    toast(t('worldbook.readonlyToast'))
    leaveSoon(250)
  }
}
