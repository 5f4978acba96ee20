import { spellingsOf } from '../../frame/spellings'
import type { ListedMod } from './listedMod'

/**
 * 0 when a word, in none of its spellings, is found anywhere. A name tells more than a description.
 */
export function relevanceOf(
  { names, about, authorName, tags }: ListedMod,
  words: string[][],
): number {
  const others = [about, authorName, ...tags]
  const scoreOf = (word: string): number => {
    if (names.some((name) => name.startsWith(word))) return 4
    if (names.some((name) => name.includes(word))) return 3
    return others.some((text) => text.includes(word)) ? 1 : 0
  }
  const scores = words.map((spellings) => Math.max(...spellings.map(scoreOf)))
  return Math.min(...scores) > 0 ? scores.reduce((sum, score) => sum + score, 1) : 0
}

const pairsOf = (text: string) => {
  const letters = [...text.toLowerCase()]
  return new Set(letters.map((letter, index) => letter + (letters[index + 1] ?? '')))
}

/** Names that are written most like what nobody offers. */
export function suggestionsFor(query: string, names: string[]): string[] {
  const wanted = pairsOf(spellingsOf(query).join(' '))
  return names
    .map((name) => {
      const pairs = pairsOf(name)
      const shared = [...wanted].filter((pair) => pairs.has(pair)).length
      return { name, likeness: shared / (wanted.size + pairs.size) }
    })
    .filter(({ likeness }) => likeness > 0)
    .sort((one, other) => other.likeness - one.likeness)
    .slice(0, 3)
    .map(({ name }) => name)
}
