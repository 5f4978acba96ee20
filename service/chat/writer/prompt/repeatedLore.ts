import { wordsOf } from '../../memory'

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
 * Takes out of replies the lines that only repeat an entry. A model takes them for its own way to
 * talk, and would write them again each time.
 */
export function withoutLore(lore: readonly string[]): (reply: string) => string {
  const told = new Set(lore.flatMap(spellingsOf).flatMap((text) => text.split('\n').map(wordsOf)))
  told.delete('')
  const isOwn = (line: string) => !told.has(wordsOf(line))
  return (reply) => (told.size ? reply.split('\n').filter(isOwn).join('\n').trim() : reply)
}
