/** How a list of stats begins that an AI wrote into its prose. */
const leak = '[{"characterId"'
const wholeLeak = /\[\{"characterId"[^]*?"statName"[^]*?\}\]/

/** The text without such a list, also while the list is still being written. */
export function proseOf(written: string): string {
  const start = written.indexOf('[')
  if (start < 0) return written
  const whole = written.replace(wholeLeak, '')
  const rest = whole.indexOf(leak)
  if (rest >= 0) return whole.slice(0, rest).trim()
  return whole === written ? written.slice(0, written.length - startedLeak(written)) : whole.trim()
}

/** How much of the text's end may be the beginning of a list. */
function startedLeak(text: string): number {
  const start = text.lastIndexOf('[')
  const end = text.slice(start)
  return start >= 0 && leak.startsWith(end) ? end.length : 0
}
