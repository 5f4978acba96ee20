const palette = ['#7c3aed', '#ec4899', '#f97316', '#0ea5e9', '#22c55e', '#eab308']

/** Stands for an author without a picture. */
export function authorMonogram(name?: string): string {
  const [first = '·'] = name ?? ''
  return /[a-z]/.test(first) ? first.toUpperCase() : first
}

/** One author has one colour everywhere. */
export function authorFallbackColor(key?: string | number): string {
  let sum = 0
  for (const unit of String(key ?? '').split(''))
    sum = (Math.imul(31, sum) + unit.charCodeAt(0)) >>> 0
  return palette[sum % palette.length]!
}
