const escaped = (name: string) => name.replace(/[\\^$.*+?()[\]{}|]/g, '\\$&')
const anyOf = (names: string[]) => names.map(escaped).join('|')

/** "Name: …", "**Name:** …", "Name「…", or the name as a line above what is said. */
export const nameOf = (names: string[]) =>
  new RegExp(
    String.raw`^(?:#+ *)?([*_]*)(?:${anyOf(names)})(?:\1\s*[:：]\s*|\s*[:：]\1\s*|\1\s*(?=[「『])|\1[ \t]*\n\s*(?=\S))`,
    'iu',
  )

/** The beginning of a line that is for one of these to say. A number behind the name is a score. */
export const lineFor = (names: string[]) =>
  new RegExp(String.raw`^[*_#>[ ]*(?:${anyOf(names)})[*_\] ]*(?:[:：](?![*_\s]*\d)|[「『])`, 'iu')

/** Whether a line may still turn out to begin with one of these names. */
export function mayBeginWith(names: string[], line: string): boolean {
  const begun = line.replace(/^[*_#>[ ]+/, '').toLowerCase()
  return names.some((one) => {
    const name = one.toLowerCase()
    return begun.length < name.length
      ? name.startsWith(begun)
      : begun.startsWith(name) && /^[*_\]\s]*(?:[:：][*_\s]*)?$/.test(begun.slice(name.length))
  })
}
