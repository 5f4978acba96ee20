const escaped = (name: string) => name.replace(/[\\^$.*+?()[\]{}|]/g, '\\$&')

/** "Name: …" or "**Name:** …" */
export const nameInFront = (names: string[]) =>
  new RegExp(
    String.raw`^([*_]*)(?:${names.map(escaped).join('|')})(?:\1\s*[:：]|\s*\1[:：]|\s*[:：]\1)\s*`,
    'iu',
  )

/** Whether a text may still turn out to begin with one of these names. */
export function mayBeginWith(names: string[], text: string): boolean {
  const begun = text.replace(/^[*_]+/, '').toLowerCase()
  return names.some((one) => {
    const name = one.toLowerCase()
    return begun.length < name.length
      ? name.startsWith(begun)
      : begun.startsWith(name) && /^[*_\s]*(?:[:：][*_\s]*)?$/.test(begun.slice(name.length))
  })
}
