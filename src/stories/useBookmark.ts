/*
 * Keeps the ids of marked stories as one JSON list in storage, with a ref that follows this
 * story's mark.
 */
import { ref } from 'vue'
import { t } from '@/i18n'
import { storage } from '@/platform/storage'
import { toast } from '@/ui/dialogs/toast'
import { readList } from './premise'

const storageKey = 'story_bookmarks'
const read = () => readList<string>(storage.get(storageKey) as string) ?? []

/** Whether a story is among those that the reader marked on this device. */
export function useBookmark(premiseId: string) {
  const isBookmarked = ref(read().includes(premiseId))

  function toggle() {
    // Read anew, so that marks set for other stories meanwhile survive; without this id, adding it
    // can't list it twice.
    const others = read().filter((id) => id !== premiseId)
    const isAdded = !isBookmarked.value
    try {
      storage.set(storageKey, JSON.stringify(isAdded ? [...others, premiseId] : others))
    } catch (error) {
      console.warn('A bookmark could not be stored', error)
      return toast(t('main.fail'))
    }
    // Comes after the write: when that throws, the ref still shows the old mark.
    isBookmarked.value = isAdded
    const duration = 1200
    if (isAdded) toast({ text: t('story.detail.bookmarkAdded'), type: 'success', duration })
    else toast({ text: t('story.detail.bookmarkRemoved'), duration })
  }

  return { isBookmarked, toggle }
}
