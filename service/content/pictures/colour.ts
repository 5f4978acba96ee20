/** Mixes two "#rrggbb" colours; 0 is all of the first. */
export function mix(from: string, to: string, share: number): string {
  const [a, b] = [channels(from), channels(to)]
  // Each channel moves by its share of the distance: from 0 to 255 at 0.5 gives 127.5, rounded to
  // 128. Shares from 0 to 1 keep it within a byte.
  const mixed = a.map((value, index) => Math.round(value + (b[index]! - value) * share))
  // Small values need the padding: 5 must become "05", or the colour loses a digit.
  return `#${mixed.map((value) => value.toString(16).padStart(2, '0')).join('')}`
}

export const darker = (colour: string, share: number) => mix(colour, '#140c26', share)
export const lighter = (colour: string, share: number) => mix(colour, '#fff4e2', share)

const channels = (colour: string) =>
  [1, 3, 5].map((start) => Number.parseInt(colour.slice(start, start + 2), 16))
