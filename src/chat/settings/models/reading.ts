/** Figures of the service come as numbers, as text or not at all. */
export function readNumber(value: unknown): number | undefined {
  if (value === undefined || value === null || value === '') return undefined
  const number = Number(value)
  return Number.isFinite(number) ? number : undefined
}

export function readPositive(value: unknown): number | undefined {
  const number = readNumber(value)
  return number !== undefined && number > 0 ? number : undefined
}

export const toOneDecimal = (value: number) => Math.round(value * 10) / 10
