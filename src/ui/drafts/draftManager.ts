import {
  storage as deviceStorage,
  storedText,
  tabStorage,
  type KeyValueStorage,
} from '@/platform/storage'
import { isSame } from './draftContent'

const version = '1.0'

interface DraftMeta {
  /** ISO 8601, UTC. */
  savedAt: string
  version: string
  source: 'auto' | 'manual'
  /** Whose draft it is; empty for a guest's, which goes to whoever signs in next. */
  accountId?: string
  /** Which tab wrote it. */
  tab?: string
}

export type Draft<Form = Record<string, unknown>> = Partial<Form> & { _draftMeta: DraftMeta }

/** What its author has made, without what we know of it. */
export const fieldsOf = <Form>({ _draftMeta: _, ...fields }: Partial<Draft<Form>> = {}) =>
  fields as Partial<Form>

type DraftSaved = { success: true; timestamp: string } | { success: false; error: string }

interface Saving {
  /** For a form that outlasts the session, and gets another key meanwhile. */
  author?: string
  /** The author has asked for it. */
  manual?: boolean
}

/** What this tab goes on with under a key. */
interface Opened {
  place: string
  /** Whose form it is, even if their session ends while they write. */
  accountId: string
  /** The state of the place that this tab has read or written. It touches no other. */
  known: string
}

const isEmpty = ''
const anyText = () => Math.random().toString(36).slice(2)

/**
 * Keeps drafts on the device, each for one account and one thing. Where another account or another
 * tab has written under the same key, the second one gets a place beside it, so that nobody's words
 * go. Nothing here throws: a form works without its draft.
 */
export function createDraftManager(storage: KeyValueStorage, tab = anyText()) {
  const opened = new Map<string, Opened>()

  const currentAccount = () => storedText('accountId', storage)
  const draftAt = (place: string) => storage.get(place) as Draft | undefined

  function stateOf(place: string): string {
    const meta = draftAt(place)?._draftMeta
    return meta ? `${meta.savedAt} ${meta.tab}` : isEmpty
  }

  function saveDraft(key: string, data: object, { author, manual }: Saving = {}): DraftSaved {
    const savedAt = new Date().toISOString()
    const source = manual ? 'manual' : 'auto'
    const accountId = author || opened.get(key)?.accountId || currentAccount()
    const _draftMeta: DraftMeta = { savedAt, version, source, accountId, tab }
    const place = placeFor(key)
    const kept = draftAt(place)
    // A tab that shows what another one writes leaves it to that one.
    if (!manual && kept && isSame(fieldsOf(kept), data))
      return { success: true, timestamp: kept._draftMeta.savedAt }
    try {
      storage.set(place, { ...data, _draftMeta })
      opened.set(key, { place, accountId, known: stateOf(place) })
      return { success: true, timestamp: savedAt }
    } catch (error) {
      console.error('[DraftManager] Save draft failed:', error)
      return { success: false, error: error instanceof Error ? error.message : String(error) }
    }
  }

  function placeFor(key: string): string {
    const { place, known } = opened.get(key) ?? { place: key, known: isEmpty }
    const isFree = (one: string) => [isEmpty, known].includes(stateOf(one))
    return [place, key].find(isFree) ?? `${key}#${anyText()}`
  }

  /**
   * The newest draft that the current account has, of this tab before those of others. The next one
   * shows once this one is cleared. `author` is for a form that may outlast the session.
   */
  function loadDraft<Form>(key: string, author = ''): Draft<Form> | undefined {
    const accountId = author || currentAccount()
    const [newest] = placesOf(key, accountId)
      .filter((place) => isReadable(place) && isFor(accountId, place))
      .sort((one, other) => (rankOf(one) < rankOf(other) ? 1 : -1))
    const known = newest ? stateOf(newest) : isEmpty
    opened.set(key, { place: newest ?? key, accountId, known })
    return newest ? (draftAt(newest) as Draft<Form>) : undefined
  }

  const rankOf = (place: string) =>
    `${draftAt(place)?._draftMeta.tab === tab ? 1 : 0} ${stateOf(place)}`

  /** Earlier versions of the app kept the draft of an absent account under its id. */
  const placesOf = (key: string, accountId: string) =>
    storage
      .keys()
      .filter((name) => [key, `${key}_${accountId}`].includes(name) || name.startsWith(`${key}#`))

  const isFor = (accountId: string, place: string) =>
    ['', accountId].includes(draftAt(place)?._draftMeta.accountId ?? '')

  /** A draft of another format is removed: no form can read it. */
  function isReadable(place: string): boolean {
    if (draftAt(place)?._draftMeta?.version === version) return true
    console.warn('[DraftManager] Draft version mismatch, clearing...')
    storage.remove(place)
    return false
  }

  /** Its author has sent it or given it up. */
  function clearDraft(key: string) {
    if (!opened.has(key)) loadDraft(key)
    const { place, known } = opened.get(key)!
    if (known && stateOf(place) === known) storage.remove(place)
  }

  /** For a draft that an earlier version of the app kept under a name for many things. */
  function renameDraft<Form>(before: string, nameOf: (draft: Partial<Form>) => string) {
    const draft = loadDraft<Form>(before)
    if (draft && saveDraft(nameOf(draft), fieldsOf(draft)).success) clearDraft(before)
  }

  /** Leaves what is kept for another time: what is saved next stands beside it. */
  function putAside(key: string) {
    const form = opened.get(key) ?? { place: key, accountId: currentAccount() }
    opened.set(key, { ...form, known: isEmpty })
  }

  /** What was written before signing in is theirs from now on, and nobody else's. */
  function giveGuestDraftsTo(accountId: string) {
    for (const place of storage.keys()) {
      const draft = draftAt(place)
      if (!draft?._draftMeta || draft._draftMeta.accountId) continue
      try {
        storage.set(place, { ...draft, _draftMeta: { ...draft._draftMeta, accountId } })
      } catch (error) {
        console.warn("A guest's draft stays without an owner:", error)
      }
    }
  }

  const getAllDrafts = () =>
    storage
      .keys()
      .filter((key) => key.includes('_draft'))
      .map((key) => ({ key, meta: draftAt(key)?._draftMeta }))
      .map(({ key, meta }) => ({ key, savedAt: meta?.savedAt, source: meta?.source }))

  return {
    ...{ saveDraft, loadDraft, clearDraft, renameDraft, putAside },
    ...{ giveGuestDraftsTo, getAllDrafts },
  }
}

/** The same after a reload. */
function thisTab(): string {
  const key = 'drafts_tab'
  const known = storedText(key, tabStorage) || anyText()
  try {
    tabStorage.set(key, known)
  } catch (error) {
    console.warn('After a reload this tab is a new one:', error)
  }
  return known
}

export const draftManager = createDraftManager(deviceStorage, thisTab())
