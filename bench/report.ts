/** Prints one measurement. */
export type Report = (name: string, value: number, unit: string) => void

/** Counts what was played, and what came out of it wrong; the console names each of these. */
export function countFaults(report: Report, name: string, unit: string) {
  const count = { played: 0, lost: 0 }
  return {
    async play(one: string, problems: Promise<string[]>) {
      const found = await problems
      count.played += 1
      if (!found.length) return
      count.lost += 1
      console.error(`${one}: ${found.join('; ')}`)
    },
    tell() {
      report(`${name}-faults-played`, count.played, unit)
      report(`${name}-faults-lost`, count.lost, unit)
    },
  }
}
