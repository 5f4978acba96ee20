import type { KeyValueStorage } from '@/platform/storage'

/** What the store has taken money for and the user hasn't got yet. It outlives the app. */
export class WaitingPayments<Entry> {
  /** What a full device could not keep; the store still knows of it at the next start. */
  #unstored?: Entry[]

  constructor(
    readonly storage: KeyValueStorage,
    readonly storageKey: string,
    readonly idOf: (entry: Entry) => string,
  ) {}

  /** Kept as text, in which other versions of the app look for it. */
  get all(): Entry[] {
    if (this.#unstored) return this.#unstored
    try {
      const list: unknown = JSON.parse(String(this.storage.get(this.storageKey)))
      return Array.isArray(list) ? list : []
    } catch {
      return []
    }
  }

  has = (entry: Entry) => this.all.some((known) => this.idOf(known) === this.idOf(entry))

  /** Answers whether the device keeps it. */
  add = (entry: Entry) => this.#store([...this.#without(entry), entry])

  remove = (entry: Entry) => this.#store(this.#without(entry))

  #without = (entry: Entry) => this.all.filter((known) => this.idOf(known) !== this.idOf(entry))

  #store(entries: Entry[]): boolean {
    try {
      this.storage.set(this.storageKey, JSON.stringify(entries))
      this.#unstored = undefined
    } catch (error) {
      console.warn('The payments that wait could not be stored', error)
      this.#unstored = entries
    }
    return !this.#unstored
  }
}
