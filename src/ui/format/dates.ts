/**
 * Turns dates, milliseconds or date strings into fixed local formats that don't depend on the
 * language. What comes in passes through `readDate`, and what can't be read gives an empty text
 * instead of "Invalid Date".
 */
type DateValue = Date | number | string | null | undefined

const two = (part: number) => String(part).padStart(2, '0')

function readDate(value: DateValue): Date | undefined {
  // Without this, null would be read as the start of 1970.
  if (value === undefined || value === null || value === '') return undefined
  const date = new Date(value)
  return Number.isNaN(date.getTime()) ? undefined : date
}

/** 2024-03-07 09:05:03 in local time, from Unix seconds. */
export function formatTimestamp(seconds: number): string {
  // A `Date` counts in milliseconds.
  return formatDate(seconds * 1000)
}

/** 2024-03-07 09:05:03 in local time; empty without a date. */
export function formatDate(value: DateValue): string {
  const date = readDate(value)
  if (!date) return ''
  const day = [date.getFullYear(), two(date.getMonth() + 1), two(date.getDate())].join('-')
  return `${day} ${[date.getHours(), date.getMinutes(), date.getSeconds()].map(two).join(':')}`
}

/** As short as it can be understood today: 09:05, 3-7 09:05 or 2023-3-7 09:05. */
export function formatSimpleDate(value: DateValue, now = new Date()): string {
  const date = readDate(value)
  if (!date) return ''
  const year = date.getFullYear() === now.getFullYear() ? '' : `${date.getFullYear()}-`
  // `toDateString` includes the year, so the same day of another year isn't today.
  const today = date.toDateString() === now.toDateString()
  const day = today ? '' : `${date.getMonth() + 1}-${date.getDate()} `
  return `${year}${day}${two(date.getHours())}:${two(date.getMinutes())}`
}
