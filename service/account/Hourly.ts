import { Recent } from '../frame/Recent'

const hour = 3600_000

/** What each network has caused within an hour, and whether that is too much. */
export class Hourly {
  readonly #times = new Recent<number[]>(hour)

  constructor(readonly most: number) {}

  isFull = (network: string) => this.#latest(network).length >= this.most

  add(network: string) {
    this.#times.set(network, [...this.#latest(network), Date.now()])
  }

  takeBack(network: string) {
    this.#times.set(network, this.#latest(network).slice(0, -1))
  }

  #latest = (network: string) =>
    (this.#times.get(network) ?? []).filter((time) => time > Date.now() - hour)
}
