/*
 * Keeps one entry per kind and conversation in the device's storage, under a prefix followed by
 * the conversation's id. Reads pass through one helper that discards what it can't use, and writes
 * through another that adds the account. Storage that throws is logged there and becomes null or
 * false, so a caller has to look at the result of a write to know whether the entry was kept.
 */
import { storedText, type KeyValueStorage } from '@/platform/storage'
import { isFields } from '../fields'
import { normalizeBackwardOperationEntry, type BackwardOperationEntry } from '../turn/rollbackEntry'
import type { PendingStreamEntry } from '../turn/streamEntry'
import type { UndecidedMessage } from '../turn/undecidedMessage'

/** A stop that the server has not confirmed. */
export interface StopSettlement {
  conversationId: string
  streamId: string
  operationId: string
  clientOperationId: string
  requestedAt: number
}

const STREAM_LS_PREFIX = 'vx:activeStream:'
const STOP_SETTLEMENT_LS_PREFIX = 'vx:pendingStop:'
const BACKWARD_LS_PREFIX = 'vx:pendingBackward:'
const UNDECIDED_PREFIX = 'vx:undecidedMessages:'

/**
 * What the device keeps about a conversation until the server has confirmed it: the turn in flight,
 * messages, a stop and a rollback. Each is written before the call that it stands for.
 */
export class StoredEntries {
  constructor(readonly storage: KeyValueStorage) {}

  readLsEntry(conversationId: string): Partial<PendingStreamEntry> | null {
    return this.#read(STREAM_LS_PREFIX + conversationId)
  }

  writeLsEntry(conversationId: string, entry: PendingStreamEntry): boolean {
    return this.#write(STREAM_LS_PREFIX + conversationId, entry)
  }

  removeLsEntry(conversationId: string) {
    this.#remove(STREAM_LS_PREFIX + conversationId)
  }

  readPendingStopSettlement(conversationId: string): StopSettlement | null {
    const stored = this.#read<StopSettlement>(STOP_SETTLEMENT_LS_PREFIX + conversationId)
    // An entry that names another conversation, or none, counts as no stop. It is left where it
    // is.
    return stored?.conversationId === conversationId ? (stored as StopSettlement) : null
  }

  writePendingStopSettlement(settlement: StopSettlement): boolean {
    return this.#write(STOP_SETTLEMENT_LS_PREFIX + settlement.conversationId, settlement)
  }

  /** A later stop of the same conversation stays. */
  clearPendingStopSettlement({ conversationId, requestedAt }: StopSettlement) {
    // There is one key per conversation, so a newer stop overwrites an older one. If the stop of
    // 100 is confirmed after one of 200 was written, the stored 200 differs from 100 and nothing
    // is removed.
    if (this.readPendingStopSettlement(conversationId)?.requestedAt === requestedAt)
      this.#remove(STOP_SETTLEMENT_LS_PREFIX + conversationId)
  }

  readUndecidedMessages(conversationId: string): UndecidedMessage[] {
    const stored = this.#read<{ messages: UndecidedMessage[] }>(UNDECIDED_PREFIX + conversationId)
    return stored?.messages ?? []
  }

  writeUndecidedMessages(conversationId: string, messages: UndecidedMessage[]): boolean {
    const key = UNDECIDED_PREFIX + conversationId
    // An empty list is kept as no entry at all, which reads back as an empty list.
    if (messages.length) return this.#write(key, { messages })
    this.#remove(key)
    return true
  }

  readPendingBackwardOperation(conversationId: string): BackwardOperationEntry | null {
    const key = BACKWARD_LS_PREFIX + conversationId
    const entry = normalizeBackwardOperationEntry(this.#read(key), conversationId)
    // What doesn't normalize to an entry of this conversation is removed, so reading can change
    // the storage.
    if (!entry) this.#remove(key)
    return entry
  }

  writePendingBackwardOperation(entry: BackwardOperationEntry): boolean {
    return this.#write(BACKWARD_LS_PREFIX + entry.conversationId, entry)
  }

  clearPendingBackwardOperation({ conversationId, operationId }: BackwardOperationEntry) {
    // Compared by operation, so that a late confirmation of one rollback can't delete the entry of
    // the next.
    if (this.readPendingBackwardOperation(conversationId)?.operationId === operationId)
      this.#remove(BACKWARD_LS_PREFIX + conversationId)
  }

  #read<Entry>(key: string): Partial<Entry> | null {
    try {
      const stored = this.storage.get(key)
      if (isFields(stored)) return stored as Partial<Entry>
    } catch (error) {
      console.warn(`${key} can't be read:`, error)
    }
    // Reached when the key holds nothing, something that is not a set of fields, or when reading
    // threw. The key is cleared in each case, so the next read starts from nothing.
    this.#remove(key)
    return null
  }

  #write(key: string, entry: object): boolean {
    try {
      // The account tells whose entry it is: whoever deletes theirs leaves the messages of others.
      this.storage.set(key, { ...entry, accountId: storedText('accountId', this.storage) })
      return true
    } catch (error) {
      console.warn(`${key} can't be stored:`, error)
      return false
    }
  }

  #remove(key: string) {
    try {
      this.storage.remove(key)
    } catch (error) {
      console.warn(`${key} can't be removed:`, error)
    }
  }
}
