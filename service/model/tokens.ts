const wide =
  /[\p{Script=Han}\p{Script=Hiragana}\p{Script=Katakana}\p{Script=Hangul}\u3000-\u303f\uff00-\uffef]/gu
const lettersOfToken = 3.5

/**
 * How many tokens a model makes of a text. Rather too many: a prompt that is too long fails, or is
 * cut without a word. (The estimate of the context chart is for shares of a whole, and finds only a
 * third of the tokens of Korean.)
 */
export function tokensIn(text: string): number {
  const signs = text.match(wide)?.length ?? 0
  return Math.ceil(signs + (text.length - signs) / lettersOfToken)
}

/** As much of the text's beginning as the tokens hold. */
export function beginningOf(text: string, tokens: number): string {
  const size = tokensIn(text)
  if (size <= tokens) return text
  const beginning = text.slice(0, Math.max(0, Math.floor((text.length * tokens) / size)))
  // Servers refuse a question that holds half a sign.
  return beginning.replace(/[\ud800-\udbff]$/, '')
}
