/** Models write a number as a text, too: "+5", "45/100" or "−3 (hurt)". */
export function numberIn(value: unknown): number | undefined {
  // `String` fails on `{"toString":1}`, which authors may write, too. JSON takes any value.
  const json = JSON.stringify(value) ?? ''
  const [, minus, digits] = /^["\s[]*(?:\+|([-−]))?(\d+(?:\.\d+)?)/.exec(json) ?? []
  return digits ? Number(digits) * (minus ? -1 : 1) : undefined
}
