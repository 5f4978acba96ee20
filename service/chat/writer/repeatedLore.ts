/** Entries come as "Name: what it tells". */
function partsOf(entry: string) {
  const end = entry.indexOf(': ')
  return end < 0
    ? { name: '', text: entry }
    : { name: entry.slice(0, end), text: entry.slice(end + 2) }
}

/** What a model reads of an entry: its name only where the text doesn’t have it. */
export function toldOf(entry: string): string {
  const { name, text } = partsOf(entry)
  return text.toLowerCase().includes(name.toLowerCase()) ? text : entry
}

const spellingsOf = (entry: string) => [entry, partsOf(entry).text]

/** Entries as models repeat them beside the story. */
export const loreInBrackets = (lore: readonly string[]): string[] =>
  lore.flatMap(spellingsOf).map((text) => `(${text})`)

/**
 * A reply without the lines that only repeat an entry. A model takes them for its own way to talk,
 * and would write them again each time.
 */
export function withoutLore(reply: string, lore: readonly string[]): string {
  const told = new Set(lore.flatMap(spellingsOf).flatMap((text) => text.split('\n').map(bare)))
  told.delete('')
  if (!told.size) return reply
  const own = reply.split('\n').filter((line) => !told.has(bare(line)))
  return own.join('\n').trim()
}

/** Repeated lines may stand in italics, quotes or brackets. */
const bare = (line: string) => line.replace(/^[\s*_("“]+/, '').replace(/[\s*_)"”]*$/, '')
