/** Models write a number as a text, too: "+5", "45/100" or "−3 (hurt)". */
export function numberIn(value: unknown): number | undefined {
  // As JSON, since nothing makes a text of `{"toString":1}`, which authors may write, too.
  const json = JSON.stringify(value) ?? ''
  const [, minus, digits] = /^["\s[]*(?:\+|([-−]))?(\d+(?:\.\d+)?)/.exec(json) ?? []
  return digits ? Number(digits) * (minus ? -1 : 1) : undefined
}
