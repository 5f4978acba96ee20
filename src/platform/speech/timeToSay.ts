const lettersOf = (text: string, script: RegExp) => text.match(script)?.length ?? 0

/** Seconds that it takes to say a text, by the script of its letters. */
export function timeByScript(text: string) {
  const han = lettersOf(text, /\p{Script=Han}/gu)
  const kana = lettersOf(text, /[\p{Script=Hiragana}\p{Script=Katakana}]/gu)
  const hangul = lettersOf(text, /\p{Script=Hangul}/gu)
  const others = text.length - han - kana - hangul
  return { han: han / 4, kana: kana / 7, hangul: hangul / 7, others: others / 16 }
}

export const timeToSay = (text: string) =>
  Object.values(timeByScript(text)).reduce((sum, seconds) => sum + seconds)
