/*
 * Keeps the last ten searches in the device's storage. Each change reads the stored list, builds a
 * new one and writes it back whole, so no copy in memory can go stale.
 */
import { storage, type KeyValueStorage } from '@/platform/storage'

const storageKey = 'searchHistory'
const length = 10

export interface PastSearch {
  text: string
}

/** What was searched on this device, the latest first. */
export function readHistory(store: KeyValueStorage = storage): PastSearch[] {
  // Stored data may have any shape: what is no list reads as empty, and entries without a text are
  // dropped.
  const kept = store.get(storageKey)
  return Array.isArray(kept) ? kept.filter((past) => typeof past?.text === 'string') : []
}

export function remember(text: string, store: KeyValueStorage = storage) {
  // The same text is taken out before it goes in front, so it moves up instead of appearing twice.
  // Case matters: "S5" and "s5" are two searches.
  keep([{ text }, ...without(text, store)].slice(0, length), store)
}

export const forget = (text: string, store: KeyValueStorage = storage) =>
  keep(without(text, store), store)

export const forgetAll = (store: KeyValueStorage = storage) => keep([], store)

const without = (text: string, store: KeyValueStorage) =>
  readHistory(store).filter((past) => past.text !== text)

/** A full storage must not stop a search. */
function keep(history: PastSearch[], store: KeyValueStorage) {
  try {
    store.set(storageKey, history)
  } catch (error) {
    console.warn('The search history could not be stored', error)
  }
}
