/** How people are spoken of, in the languages that tell a woman from a man by it. */
const words = {
  women: /\b(?:she|hers?|herself)\b|她|彼女|그녀/gi,
  man: /\b(?:he|him|his|himself)\b|(?<![其吉])他(?![们們人])|彼(?=[はがをのにも])|(?<!\p{L})그(?=[는가를의])/giu,
}

/** Who more is said of. Undefined where nothing tells. */
export function sheOrHe(text: string): keyof typeof words | undefined {
  const [she = 0, he = 0] = Object.values(words).map((one) => text.match(one)?.length)
  if (she === he) return undefined
  return she > he ? 'women' : 'man'
}
