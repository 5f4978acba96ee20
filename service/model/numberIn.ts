/** Models write a number as a text, too: "+5", "45/100" or "−3 (hurt)". */
export function numberIn(value: unknown): number | undefined {
  const [, minus, digits] = /^\s*(?:\+|([-−]))?(\d+(?:\.\d+)?)/.exec(String(value)) ?? []
  return digits ? Number(digits) * (minus ? -1 : 1) : undefined
}
