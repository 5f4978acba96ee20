import { storedText, type KeyValueStorage } from '@/platform/storage'
import { stateOf, version, type Draft } from './draft'

export interface Found<Form = Record<string, unknown>> {
  place: string
  draft: Draft<Form>
}

export const anyText = () => Math.random().toString(36).slice(2)

/**
 * Each draft stands on the device, which outlives the tab, and in the tab itself: that copy is there
 * after a reload, whatever other tabs have given up and however full the device is.
 */
export function createDraftCopies(device: KeyValueStorage, tab: KeyValueStorage) {
  const tabId = idOf(tab)
  const areas = [tab, device]

  const draftIn = (area: KeyValueStorage, place: string) => area.get(place) as Draft | undefined
  const draftsAt = (place: string) =>
    areas.map((area) => draftIn(area, place)).filter((draft) => !!draft)
  const statesAt = (place: string): string[] => draftsAt(place).map(stateOf)

  /** Answers what went wrong. */
  function write(area: KeyValueStorage, place: string, draft: Draft): string | undefined {
    try {
      area.set(place, draft)
      return undefined
    } catch (error) {
      console.error('[DraftManager] Save draft failed:', error)
      return error instanceof Error ? error.message : String(error)
    }
  }

  /** Only what is `known` goes. */
  function remove({ place, known }: { place: string; known: string[] }) {
    for (const area of areas) {
      const draft = draftIn(area, place)
      if (draft && known.includes(stateOf(draft))) area.remove(place)
    }
  }

  /** Those of this tab before those of others, and then the newest first. */
  function find(isNamed: (place: string) => boolean): Found[] {
    const rankOf = (area: KeyValueStorage, draft: Draft) =>
      `${area === tab || draft._draftMeta.tab === tabId ? 1 : 0} ${stateOf(draft)}`
    return areas
      .flatMap((area) =>
        area
          .keys()
          .filter((place) => isNamed(place) && isReadable(area, place))
          .map((place) => ({ place, draft: draftIn(area, place)! }))
          .map((found) => ({ ...found, rank: rankOf(area, found.draft) })),
      )
      .sort((one, other) => other.rank.localeCompare(one.rank))
  }

  /** A draft of another format is removed: no form can read it. */
  function isReadable(area: KeyValueStorage, place: string): boolean {
    if (draftIn(area, place)?._draftMeta?.version === version) return true
    console.warn('[DraftManager] Draft version mismatch, clearing...')
    area.remove(place)
    return false
  }

  /** The other copy of a draft may be older: there was no room for the last words. */
  const statesOf = ({ place, draft }: Found) =>
    draftsAt(place)
      .filter((one) => stateOf(one) === stateOf(draft) || one._draftMeta.tab === tabId)
      .map(stateOf)

  return { tabId, draftIn, statesAt, statesOf, write, remove, find }
}

/** The same after a reload. */
function idOf(tab: KeyValueStorage): string {
  const key = 'drafts_tab'
  const known = storedText(key, tab) || anyText()
  try {
    tab.set(key, known)
  } catch (error) {
    console.warn('After a reload this tab is a new one:', error)
  }
  return known
}
