import { storage as deviceStorage, storedText, type KeyValueStorage } from '@/platform/storage'

const version = '1.0'

interface DraftMeta {
  /** ISO 8601, UTC. */
  savedAt: string
  version: string
  source: 'auto' | 'manual'
  /** Whose draft it is; empty for a guest's, which anybody on the device may take up. */
  accountId?: string
}

export type Draft<Form = Record<string, unknown>> = Partial<Form> & { _draftMeta: DraftMeta }
export type DraftSaved = { success: true; timestamp: string } | { success: false; error: string }

/** Keeps one draft a form on the device. Nothing here throws: a form works without its draft. */
export function createDraftManager(storage: KeyValueStorage) {
  const currentAccount = () => storedText('accountId', storage)
  const ownerOf = (key: string) => (storage.get(key) as Draft | undefined)?._draftMeta?.accountId

  function saveDraft(key: string, data: object, { manual = false } = {}): DraftSaved {
    const savedAt = new Date().toISOString()
    const source = manual ? 'manual' : 'auto'
    // Whose session ends while they write is still the owner of what they wrote.
    const accountId = currentAccount() || ownerOf(key)
    const _draftMeta: DraftMeta = { savedAt, version, source, accountId }
    try {
      storage.set(key, { ...data, _draftMeta })
      return { success: true, timestamp: savedAt }
    } catch (error) {
      console.error('[DraftManager] Save draft failed:', error)
      return { success: false, error: error instanceof Error ? error.message : String(error) }
    }
  }

  /** The current account's draft. One of another format is removed: no form can read it. */
  function loadDraft<Form>(key: string): Draft<Form> | undefined {
    exchangeForeignDraft(key)
    const draft = storage.get(key) as Draft<Form> | undefined
    if (!draft) return undefined
    if (draft._draftMeta?.version === version) return draft
    console.warn('[DraftManager] Draft version mismatch, clearing...')
    clearDraft(key)
    return undefined
  }

  /** Another account's draft waits under its own key until that account is back. */
  function exchangeForeignDraft(key: string) {
    const account = currentAccount()
    const owner = ownerOf(key)
    if (owner && owner !== account) move(key, `${key}_${owner}`)
    if (account && !storage.get(key)) move(`${key}_${account}`, key)
  }

  function move(from: string, to: string) {
    const draft = storage.get(from)
    if (!draft) return
    // In this order, since an almost full storage has no room for both.
    storage.remove(from)
    storage.set(to, draft)
  }

  function clearDraft(key: string) {
    storage.remove(key)
  }

  function getAllDrafts() {
    return storage
      .keys()
      .filter((key) => key.includes('_draft'))
      .map((key) => ({ key, meta: (storage.get(key) as Draft | undefined)?._draftMeta }))
      .map(({ key, meta }) => ({ key, savedAt: meta?.savedAt, source: meta?.source }))
  }

  return { saveDraft, loadDraft, clearDraft, getAllDrafts }
}

export const draftManager = createDraftManager(deviceStorage)
