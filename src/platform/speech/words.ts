/** What a sound says, for a device that speaks itself. */
export interface Words {
  text: string
  /** "ja-JP" */
  lang: string
  gender: string
  /** 1 is the usual one. */
  pitch: number
  speed: number
  /** Address of what is heard where neither the sound nor the device speaks. */
  hum?: string
}

/**
 * The address of a sound, with its words after the "#": no browser sends those to a server, where they
 * would stand in a log.
 */
export const withWords = (url: string, words: Words) =>
  `${url}#${new URLSearchParams(Object.entries(words).map(([name, value]) => [name, `${value}`]))}`

/** The address alone, and the words that it came with. */
export function partsOf(url: string): { file: string; words?: Words } {
  const [file = '', told] = url.split('#')
  const {
    text,
    lang = '',
    gender = '',
    pitch,
    speed,
    hum,
  } = Object.fromEntries(new URLSearchParams(told))
  if (!text) return { file }
  return { file, words: { text, lang, gender, pitch: Number(pitch), speed: Number(speed), hum } }
}
