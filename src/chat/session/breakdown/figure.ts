/** A figure that counts only when it is above 0. */
export function figure(...values: unknown[]): number {
  const number = Number(values.find((value) => value !== undefined && value !== null) ?? 0)
  return Number.isFinite(number) && number > 0 ? number : 0
}
