const wide =
  /[\p{Script=Han}\p{Script=Hiragana}\p{Script=Katakana}\p{Script=Hangul}\u3000-\u303f\uff00-\uffef]+/gu
const lettersOfToken = 3.5

/** How many letters of a chat or story are read. No model holds more, and others would wait. */
export const mostRead = 4_000_000

/**
 * How many tokens a model makes of a text. Rather too many: a prompt that is too long fails, or is
 * cut without a word. (The estimate of the context chart is for shares of a whole, and finds only a
 * third of the tokens of Korean.)
 */
export function tokensIn(text: string): number {
  const narrow = text.replace(wide, '').length
  return Math.ceil(text.length - narrow + narrow / lettersOfToken)
}

/** What every message takes beside its words. */
export const tokensOfFrame = 5

export const sizeOfLine = (text: string) => tokensIn(text) + tokensOfFrame
