import type { WrittenCard } from './writtenCard'

/**
 * Whether a card is about somebody else, with another name, life, greeting and look. A translation
 * still looks the same, and whoever gets another name and sex still lives the same life.
 */
export const isAnother = (now: WrittenCard, before: WrittenCard): boolean =>
  (['roleName', 'roleDesc', 'roleDetailDesc', 'roleWelcome', 'picture'] as const).every(
    (name) =>
      // Anybody may say “Hey”.
      (name === 'roleWelcome' && longerWordsIn(before[name]).length < 4) ||
      !isLike(now[name].toLowerCase(), before[name].toLowerCase()),
  )

/** Words of four letters, or two signs of East Asian scripts. Shorter ones stand in every text. */
const longerWords =
  /[\p{Script=Han}\p{Script=Hiragana}\p{Script=Katakana}\p{Script=Hangul}]{1,2}|\p{L}{4,}/gu

/** A text as short as “Kai” counts as one such word. */
const longerWordsIn = (text: string) => text.match(longerWords) ?? [text]

/** Whether a text has kept most of its words. */
function isLike(now: string, before: string): boolean {
  const words = longerWordsIn(before)
  return words.filter((word) => now.includes(word)).length >= (words.length * 2) / 3
}
