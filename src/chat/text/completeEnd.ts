/** Within a word they mean nothing, except in scripts that know neither capitals nor spaces. */
const lastMarks = /(?<![\p{Lu}\p{Ll}\p{N}*_])([*_]{1,3})(?![\s*_])[^*_]+$/u

/**
 * The text of a reply that is still arriving, as its last line will look once it is complete: what
 * is being emphasised is so from its first word on, and a mark that may mean anything isn't shown.
 */
export function completeEnd(text: string): string {
  const start = text.lastIndexOf('\n') + 1
  const line = text.slice(start)
  const fences = text.match(/^\s*(?:```|~~~)/gm) ?? []
  const isCode = fences.length % 2 || line.split('`').length % 2 === 0
  if (isCode) return text
  // Under a paragraph these would make it a heading.
  if (/^\s*(?:-+|=+)\s*$/.test(line)) return text.slice(0, start)
  const certain = line.replace(/(?<=^|\s)[*_]{1,3}$/, '')
  const [, marks = ''] = lastMarks.exec(certain) ?? []
  const runs = certain.match(/[*_]+/g) ?? []
  const isOpen = runs.filter((run) => run === marks).length % 2
  return text.slice(0, start) + (isOpen ? certain.trimEnd() + marks : certain)
}
