/** What holds for a while after it was set, and is forgotten then: strangers can't fill the memory. */
export class Recent<T> {
  /** The oldest stand first. */
  readonly #known = new Map<string, { value: T; setAt: number }>()

  constructor(readonly lifetime: number) {}

  get(name: string): T | undefined {
    const known = this.#known.get(name)
    return known && this.#isOver(known) ? undefined : known?.value
  }

  set(name: string, value: T) {
    this.#known.delete(name)
    for (const [oldest, known] of this.#known) {
      if (!this.#isOver(known)) break
      this.#known.delete(oldest)
    }
    this.#known.set(name, { value, setAt: Date.now() })
  }

  delete(name: string) {
    this.#known.delete(name)
  }

  #isOver({ setAt }: { setAt: number }) {
    return Date.now() > setAt + this.lifetime
  }
}
