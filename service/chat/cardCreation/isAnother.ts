import type { WrittenCard } from './writtenCard'

/**
 * Whether a card is about somebody else, who has all of this anew. A translation still looks the same,
 * and whoever gets another name and sex still lives the same life.
 */
export const isAnother = (now: WrittenCard, before: WrittenCard): boolean =>
  (['roleName', 'roleDesc', 'roleDetailDesc', 'roleWelcome', 'picture'] as const).every(
    (name) =>
      // Anybody may say “Hey”.
      (name === 'roleWelcome' && longerWordsIn(before[name]).length < 4) ||
      !isLike(now[name].toLowerCase(), before[name].toLowerCase()),
  )

/** Two signs each where words are written together. Shorter ones stand in every text. */
const longerWords =
  /[\p{Script=Han}\p{Script=Hiragana}\p{Script=Katakana}\p{Script=Hangul}]{1,2}|\p{L}{4,}/gu

/** What is as short as “Kai” counts as one. */
const longerWordsIn = (text: string) => text.match(longerWords) ?? [text]

/** Whether a text has kept most of its words. */
function isLike(now: string, before: string): boolean {
  const words = longerWordsIn(before)
  return words.filter((word) => now.includes(word)).length >= (words.length * 2) / 3
}
