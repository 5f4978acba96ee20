import { storedText, tabStorage } from '@/platform/storage'

export const ALL_CATEGORY = 'all'

const key = 'velmoraModelCategory'

/** The category that was looked through last; empty when none was chosen. */
export const browsedCategory = () => storedText(key, tabStorage)

export function rememberBrowsedCategory(category: string) {
  try {
    tabStorage.set(key, category)
  } catch {
    // The next visit begins where a first one does.
  }
}

export const forgetBrowsedCategory = () => tabStorage.remove(key)
