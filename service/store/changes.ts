type Listener = (id: string) => void

/** Tells who keeps something in memory of records that have changed. */
export class Changes {
  readonly #listeners = new Map<string, Listener[]>()
  /** What may still be taken back. */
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

  /** Nothing that was read of them meanwhile holds any more. */
  takenBack() {
    const taken = this.#unsettled
    this.settled()
    for (const [kind, id] of taken) for (const listener of this.#listeners.get(kind)!) listener(id)
  }

  settled() {
    this.#unsettled = []
  }
}
