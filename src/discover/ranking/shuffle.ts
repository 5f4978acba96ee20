/** A copy in random order, every order as likely as the next. */
export function fisherYatesShuffle<Row>(rows: readonly Row[], random = Math.random): Row[] {
  const mixed = [...rows]
  for (let last = mixed.length - 1; last > 0; last--) {
    const pick = Math.floor(random() * (last + 1))
    ;[mixed[last], mixed[pick]] = [mixed[pick]!, mixed[last]!]
  }
  return mixed
}
