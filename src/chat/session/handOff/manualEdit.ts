import { tabStorage, type KeyValueStorage } from '@/platform/storage'

/** A reply that was edited on a page of its own and comes back to the chat room. */
export interface ManualEditRequest {
  requestId?: string
  reWriteContent: string
  /** The reply that was edited. */
  chatId: string
}

type LastRequest = Pick<KeyValueStorage, 'get' | 'set'>

const lastRequestKey = 'velmora:chat:manual-edit:last-request'
const remembered = 64

const claimedIds = new Set<string>()

export function createManualEditRequestId(now = Date.now, random = Math.random): string {
  return `manual-edit-${now()}-${random().toString(36).slice(2, 10)}`
}

/** Whether the edit may be saved. A hand-over can arrive twice; its second claim fails. */
export function claimManualEditRequest(
  { requestId }: Pick<ManualEditRequest, 'requestId'>,
  storage: LastRequest = tabStorage,
): boolean {
  const id = requestId?.trim()
  if (!id) return true
  try {
    if (storage.get(lastRequestKey) === id) return false
    storage.set(lastRequestKey, id)
    return true
  } catch {
    // A page without storage remembers the ids itself.
  }
  if (claimedIds.has(id)) return false
  claimedIds.add(id)
  if (claimedIds.size > remembered) claimedIds.delete([...claimedIds][0]!)
  return true
}
