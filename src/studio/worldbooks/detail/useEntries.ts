/*
 * Keeps the entries of one book in memory and hands them to a list component in pages of 40. The
 * category filter works on that copy, so `choose` can restart the list without a new request. A
 * flag that `choose` sets and `loadPage` clears tells such a restart from a real reload.
 */
import { computed, ref, shallowRef, type ShallowRef } from 'vue'
import { reasonOr } from '@/api/post'
import { t } from '@/i18n'
import { askDialog } from '@/ui/dialogs/dialog'
import { toast } from '@/ui/dialogs/toast'
import { usePageEvent } from '@/ui/page/usePageEvent'
import {
  deleteEntry,
  loadEntries,
  updateEntry,
  type Category,
  type WorldbookEntry,
} from '@/worldbooks'

interface List {
  state: string
  refresh(): unknown
  restart(): unknown
}

/** So many are drawn at once; the rest follows while the reader scrolls. */
const pageSize = 40

/** The entries of a book, all or those of one category. */
export function useEntries(worldbookId: string, list: Readonly<ShallowRef<List | null>>) {
  const all = shallowRef<WorldbookEntry[]>([])
  const category = ref<Category | 'all'>('all')
  const shown = computed(() =>
    all.value.filter((entry) => category.value === 'all' || entry.category === category.value),
  )

  let isKnown = false
  async function loadPage(page: number) {
    if (page === 1 && !isKnown) all.value = worldbookId ? await loadEntries(worldbookId) : []
    // Good for one load only: the next time page 1 is asked for, the entries are fetched again.
    isKnown = false
    // With 90 entries shown, page 2 ends at 80 and takes rows 40 to 79; 80 < 90, so more follows.
    const end = page * pageSize
    return { rows: shown.value.slice(end - pageSize, end), more: end < shown.value.length }
  }

  function choose(chosen: Category | 'all') {
    category.value = chosen
    // No entries can also mean that none have loaded yet, so an empty book counts as known only
    // once the list has ended. This must be set before the restart, which reads it through
    // `loadPage`.
    isKnown = all.value.length > 0 || list.value?.state === 'ended'
    return list.value?.restart()
  }

  usePageEvent('worldbookEntryRefresh', () => void list.value?.refresh())

  async function turn(entry: WorldbookEntry, isEnabled: boolean) {
    // Switched before the answer arrives, and switched back below if the request fails.
    entry.isEnabled = isEnabled
    const { ok, data } = await updateEntry(entry.entryId, { worldbookId, isEnabled })
    if (ok) return
    entry.isEnabled = !isEnabled
    toast(reasonOr(t('worldbook.entry.updateFailed'), data))
  }

  async function remove({ entryId }: WorldbookEntry) {
    const answer = await askDialog({
      title: t('worldbook.entry.deleteTitle'),
      content: t('worldbook.entry.deleteContent'),
      dangerous: true,
      maskClosable: true,
    })
    if (answer !== 'confirmed') return
    const { ok, data } = await deleteEntry(worldbookId, entryId)
    if (ok) await list.value?.refresh()
    else toast(reasonOr(t('worldbook.changeFailed'), data))
  }

  return { all, shown, category, choose, loadPage, turn, remove }
}
