import { storedText, tabStorage } from '@/platform/storage'
import { draftManager } from '@/ui/drafts/draftManager'
import { createModAttemptKey } from '../client/attemptKeys'

const tabKey = 'mod_editor_tab'
const mostTabs = 9

/** The same after a reload. */
function thisTab(): string {
  const known = storedText(tabKey, tabStorage)
  if (known) return known
  tabStorage.set(tabKey, createModAttemptKey('tab'))
  return storedText(tabKey, tabStorage)
}

/** The unsaved edits of one mod. Each tab keeps its own, and writes over nobody else's. */
export function editsOnDevice<Edits extends object>(name: string) {
  const keys = Array.from({ length: mostTabs }, (_, tab) => (tab ? `${name}.${tab + 1}` : name))
  const load = (key: string) => draftManager.loadDraft<Edits & { tab?: string }>(key)
  const ownKey = () => keys.find((key) => load(key)?.tab === thisTab())

  return {
    keep(edits: Edits) {
      const key = ownKey() ?? keys.find((free) => !load(free)) ?? name
      draftManager.saveDraft(key, { ...edits, tab: thisTab() })
    },
    forget() {
      const key = ownKey()
      if (key) draftManager.clearDraft(key)
    },
    /** What was left the last time: of this tab, else of one that may be closed by now. */
    find() {
      const key = ownKey() ?? keys.find(load)
      const left = key && load(key)
      if (!left) return undefined
      return {
        edits: left as Edits,
        remove: () => draftManager.clearDraft(key),
        /** It waits for another visit, whatever is typed in this one. */
        putOff: () => draftManager.saveDraft(key, { ...left, tab: '' }),
      }
    },
  }
}
