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

/** What else says that somebody is a woman or a man. */
const named =
  /\b(?:(?:wo)?man|girl|boy|lady|(?:fe)?male|(?:grand)?(?:mother|father)|sister|brother|wife|husband|queen|king)\b|[女男娘妻母父姐姉妹兄弟]|여자|여성|소녀|남자|남성|소년/i

/** Whether a text says it of anybody. */
export const tellsSex = (text: string) =>
  [...Object.values(words), named].some((one) => text.search(one) >= 0)
