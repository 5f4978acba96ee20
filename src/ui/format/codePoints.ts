/** How many characters people see, roughly: an emoji counts once. */
export const countUnicodeCodePoints = (value: unknown): number => [...asText(value)].length

export function truncateUnicodeCodePoints(value: unknown, limit: number): string {
  const most = Math.max(0, Number(limit) || 0)
  return [...asText(value)].slice(0, most).join('')
}

const asText = (value: unknown) => String(value ?? '')
