import {
  memoryStorage,
  storage as deviceStorage,
  storedText,
  tabStorage,
  type KeyValueStorage,
} from '@/platform/storage'
import { fieldsOf, stateOf, version, type Draft } from './draft'
import { isSame } from './draftContent'
import { anyText, createDraftCopies, type Found } from './draftCopies'
import { giveGuestDrafts, ownerOf } from './guests'

type DraftSaved = { success: true; timestamp: string } | { success: false; error: string }

interface Saving {
  /** For a form that outlasts the session, and gets another key meanwhile. */
  author?: string
  /** The author has asked for it. */
  manual?: boolean
  /** What the service has in place of these fields. */
  before?: Record<string, unknown>
}

/** What this tab goes on with under a key. */
interface Opened {
  place: string
  /** Whose form it is, even if their session ends while they write. */
  accountId: string
  /** The states of the place that this tab has read or written. It touches no others. */
  known: string[]
}

/**
 * Keeps drafts, each for one account and one thing. Where another account or another tab has written
 * under the same key, the second one gets a place beside it, so that nobody's words go. Nothing here
 * throws: a form works without its draft.
 */
export function createDraftManager(device: KeyValueStorage, tab = memoryStorage()) {
  const copies = createDraftCopies(device, tab)
  const opened = new Map<string, Opened>()

  const currentAccount = () => storedText('accountId', device)

  /**
   * Succeeds when it outlives the tab.
   *
   *     nothing stands at role_draft        →  role_draft
   *     this tab has read or written it     →  role_draft, anew
   *     another tab or account has done so  →  role_draft#4f1c, beside it
   */
  function saveDraft(key: string, data: object, options: Saving = {}): DraftSaved {
    const { author, manual, before } = options
    const last = opened.get(key)
    const accountId = author || last?.accountId || currentAccount()
    const place = placeFor(key)
    const savedAt = new Date().toISOString()
    const source = manual ? 'manual' : 'auto'
    const _draftMeta = { savedAt, version, source, accountId, tab: copies.tabId, before } as const

    const kept = copies.draftIn(device, place)
    // A tab that shows what another one writes leaves it to that one.
    const isKept = !manual && !!kept && isSame(withBefore(kept), { ...data, before })
    const draft = isKept ? kept : { ...data, _draftMeta }
    const error = isKept ? undefined : copies.write(device, place, draft)
    const isWhole = copies.write(tab, place, draft) === undefined && error === undefined

    const known = isWhole ? [stateOf(draft)] : copies.statesAt(place)
    opened.set(key, { place, accountId, known })
    if (last && last.place !== place && known.length) copies.remove(last)
    if (error !== undefined) return { success: false, error }
    return { success: true, timestamp: draft._draftMeta.savedAt }
  }

  const withBefore = (draft: Draft) => ({ ...fieldsOf(draft), before: draft._draftMeta.before })

  function placeFor(key: string): string {
    const { place, known }: Pick<Opened, 'place' | 'known'> = opened.get(key) ?? {
      place: key,
      known: [],
    }
    const isFree = (one: string) => copies.statesAt(one).every((state) => known.includes(state))
    return [place, key].find(isFree) ?? `${key}#${anyText()}`
  }

  /**
   * The newest draft that the current account has, of this tab before those of others. The next one
   * shows once this one is cleared. `author` is for a form that may outlast the session.
   */
  function loadDraft<Form>(key: string, author = ''): Draft<Form> | undefined {
    const accountId = author || currentAccount()
    // Earlier versions of the app kept the draft of an absent account under its id.
    const names = [key, `${key}_${accountId}`]
    const isNamed = (place: string) => names.includes(place) || place.startsWith(`${key}#`)
    const [first] = findDrafts(isNamed, accountId)
    const known = first ? copies.statesOf(first) : []
    opened.set(key, { place: first?.place ?? key, accountId, known })
    return first?.draft as Draft<Form> | undefined
  }

  /** Of this tab before those of others, and then the newest first. */
  function findDrafts(isNamed: (place: string) => boolean, accountId = currentAccount()): Found[] {
    const isTheirs = ({ draft }: Found) => ['', accountId].includes(ownerOf(draft, device))
    return copies.find(isNamed).filter(isTheirs)
  }

  /** Its author has sent it or given it up. Another tab that shows it still has its own copy. */
  function clearDraft(key: string) {
    if (!opened.has(key)) loadDraft(key)
    copies.remove(opened.get(key)!)
  }

  /** For one that was found without being opened. */
  const removeDraft = (found: Found) =>
    copies.remove({ place: found.place, known: copies.statesOf(found) })

  /** For a draft that an earlier version of the app kept under a name for many things. */
  function renameDraft<Form>(before: string, nameOf: (draft: Partial<Form>) => string) {
    const draft = loadDraft<Form>(before)
    if (draft && saveDraft(nameOf(draft), fieldsOf(draft)).success) clearDraft(before)
  }

  /** Leaves what is kept for another time: what is saved next stands beside it. */
  function putAside(key: string) {
    const form = opened.get(key) ?? { place: key, accountId: currentAccount() }
    opened.set(key, { ...form, known: [] })
  }

  const giveGuestDraftsTo = (accountId: string) => giveGuestDrafts(device, tab, accountId)

  const getAllDrafts = () =>
    device
      .keys()
      .filter((key) => key.includes('_draft'))
      .map((key) => ({ key, meta: copies.draftIn(device, key)?._draftMeta }))
      .map(({ key, meta }) => ({ key, savedAt: meta?.savedAt, source: meta?.source }))

  return {
    ...{ saveDraft, loadDraft, clearDraft, renameDraft, putAside },
    ...{ findDrafts, removeDraft, giveGuestDraftsTo, getAllDrafts },
  }
}

export const draftManager = createDraftManager(deviceStorage, tabStorage)
