type Listener = (id: string) => void

/** Tells what keeps something of records in memory which records have changed. */
export class Changes {
  readonly #listeners = new Map<string, Listener[]>()
  /** Changes of the open transaction, which may still be rolled back. */
  #unsettled: [kind: string, id: string][] = []

  listen(kind: string, listener: Listener) {
    this.#listeners.set(kind, [...(this.#listeners.get(kind) ?? []), listener])
  }

  tell(kind: string, id: string, isSettled: boolean) {
    const listeners = this.#listeners.get(kind)
    if (!listeners) return
    if (!isSettled) this.#unsettled.push([kind, id])
    for (const listener of listeners) listener(id)
  }

  /** After a rollback, what was read of the changed records meanwhile has to be read again. */
  takenBack() {
    const taken = this.#unsettled
    this.settled()
    for (const [kind, id] of taken) for (const listener of this.#listeners.get(kind)!) listener(id)
  }

  settled() {
    this.#unsettled = []
  }
}
