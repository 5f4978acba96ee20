import { Recent } from './Recent'

const hour = 3600_000

/** What each network or account has caused within an hour, and whether that is too much. */
export class Hourly {
  readonly #times = new Recent<number[]>(hour)

  constructor(readonly most: number) {}

  isFull = (who: string) => this.#latest(who).length >= this.most

  add(who: string) {
    this.#times.set(who, [...this.#latest(who), Date.now()])
  }

  takeBack(who: string) {
    this.#times.set(who, this.#latest(who).slice(0, -1))
  }

  #latest = (who: string) => (this.#times.get(who) ?? []).filter((time) => time > Date.now() - hour)
}
