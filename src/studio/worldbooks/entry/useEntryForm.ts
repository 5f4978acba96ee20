/*
 * Backs the form of one entry, new or existing: it ties what is typed to a draft, takes in a newer
 * version from the service, and saves. `save` stops at the first fault, then sends the changes of
 * an existing entry or the whole of a new one. Only a good answer settles the draft, after which
 * the user is told about the keywords, the entry list is asked to refresh and the page is left.
 */
import { computed, reactive } from 'vue'
import { reasonOr } from '@/api/post'
import { t } from '@/i18n'
import { pageEventBus } from '@/platform/events'
import { usePage } from '@/platform/pages'
import { useCustomDialog } from '@/ui/dialogs/dialog'
import { changesIn } from '@/ui/drafts/changesIn'
import { takeNewer } from '@/ui/drafts/takeNewer'
import { useNewest } from '@/ui/drafts/useNewest'
import { useUnsavedForm } from '@/ui/drafts/useUnsavedForm'
import { leavePage } from '@/ui/page/leavePage'
import { loadingManager } from '@/ui/dialogs/loading'
import { toast } from '@/ui/dialogs/toast'
import { useOneAtATime } from '@/ui/taps/useOneAtATime'
import {
  createEntryOnce,
  loadEntries,
  updateEntry,
  type EntryFields,
  type SavedEntry,
  type WorldbookEntry,
} from '@/worldbooks'

interface Subject {
  worldbookId: string
  /** None for a new one. */
  entry?: WorldbookEntry
  canEdit: boolean
}

export const maxContentLength = 2000

const emptyEntry = (): EntryFields => ({
  name: '',
  category: '',
  content: '',
  keywords: [],
  isConstant: false,
  triggerRegion: 'both',
})

/**
 * The id and the switch are no part of the form, so they can't turn up among the changes that are
 * sent.
 */
const fieldsOf = ({ entryId: _, isEnabled: __, ...fields }: WorldbookEntry): EntryFields => fields

/** An entry being written. What was typed outlasts the page until the service has it. */
export function useEntryForm({ worldbookId, entry, canEdit }: Subject) {
  const page = usePage()
  const { $customAlert } = useCustomDialog()
  const saved = entry ? fieldsOf(entry) : emptyEntry()
  const form = reactive({ ...saved })
  /** An emoji counts once. */
  const length = computed(() => [...form.content].length)

  // Each entry has a draft of its own, while the new entries of one book share a single key.
  const key = `worldbook_entry_draft:${worldbookId}:${entry?.entryId ?? ''}`
  const unsaved = useUnsavedForm(key, form, () => (canEdit ? saved : {}))

  // A new entry has no other version to take in. For an existing one, all entries of the book are
  // loaded and it is picked by its id; if it is gone by then, the search yields undefined.
  if (entry && canEdit)
    useNewest(
      async () => (await loadEntries(worldbookId)).find(({ entryId }) => entryId === entry.entryId),
      (newest) => takeNewer(form, saved, fieldsOf(newest)),
    )

  // Blank text counts as missing, but the fields are sent untrimmed, and spaces count towards the
  // length. 2000 characters pass, 2001 do not.
  function faultIn({ name, content }: EntryFields): string {
    if (!name.trim()) return t('worldbook.entry.nameRequired')
    if (!content.trim()) return t('worldbook.entry.contentRequired')
    if (length.value <= maxContentLength) return ''
    return t('worldbook.entry.contentTooLong', { max: maxContentLength })
  }

  const [save, isSaving] = useOneAtATime(async () => {
    const fault = faultIn(form)
    if (fault) return $customAlert(fault)
    const wait = loadingManager.show(t(`worldbook.entry.${entry ? 'updating' : 'creating'}`))
    const arrived = unsaved.send()
    const answer = entry
      ? await updateEntry(entry.entryId, { worldbookId, ...changesIn(form, saved) })
      : await createEntryOnce({ worldbookId, ...form })
    loadingManager.hide(wait)
    if (!answer.ok) return $customAlert(reasonOr(t('worldbook.changeFailed'), answer.data))
    arrived()
    toast({ text: noticeOn(answer.data), duration: 4000 })
    pageEventBus.emit('worldbookEntryRefresh')
    if (page.visible) await leavePage()
  })

  return { form, length, save, isSaving }
}

/** What became of the keywords. It shows over the page below. */
function noticeOn({ filteredKeywords = [], keywordWarnings = [] }: SavedEntry): string {
  const keywords = filteredKeywords.join(', ')
  const overlaps = keywordWarnings
    .slice(0, 3)
    .map(({ keyword, sharedCount: count }) =>
      t('worldbook.entry.keywordOverlap', { keyword, count }),
    )
  // Parts without text are dropped below. With some keywords removed and five overlaps, the notice
  // has four parts: the removed ones together, then the first three overlaps.
  const removed = keywords && t('worldbook.entry.keywordsTooShort', { keywords })
  return [removed, ...overlaps].filter(Boolean).join('\n')
}
