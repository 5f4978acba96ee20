import { Converter as toTaiwan } from 'opencc-js/cn2t'
import { Converter as toChina } from 'opencc-js/t2cn'
import { otherNames } from '../../build/taiwanWords'

type Write = (text: string) => string

/** Made when first needed: the dictionaries take a while to build. */
let scripts: Write[] | undefined

function createScripts(): Write[] {
  const simplified = toChina({ from: 'tw', to: 'cn' })
  // A tent and an account are both 帳 in Taiwan.
  const ofAccounts: Write = (text) => simplified(text).replaceAll('帐', '账')
  const inOtherWords: Write = (text) =>
    simplified(otherNames.reduce((words, [here, there]) => words.replaceAll(there, here), text))
  return [simplified, ofAccounts, inOtherWords, toTaiwan({ from: 'cn', to: 'tw' })]
}

/**
 * Small, not wide, and without accents, as searches compare what was typed with what was written.
 * Other scripts are left whole: が is no か, and й no и.
 */
export const plainLetters = (text: string): string =>
  text
    .normalize('NFC')
    .replace(/[\u00C0-\u036F\u1E00-\u1EFF\uFF00-\uFFEF]+/g, (letters) =>
      letters.normalize('NFKD').replace(/[\u0300-\u036F]/g, ''),
    )
    .normalize('NFC')
    .toLowerCase()

/**
 * What somebody looks for, without the signs around it, such as the “#” of a tag. A Latin letter
 * alone says too little without them: “C++”.
 */
export function askedIn(typed: string): string {
  const plain = plainLetters(typed).trim()
  return /(?:[\p{L}\p{N}].*[\p{L}\p{N}]|\p{Lo})\p{M}*/su.exec(plain)?.[0] ?? plain
}

/**
 * How words that somebody looks for may be written in a text. The app shows Simplified Chinese in
 * the Traditional script to those who read that, and they type what they see.
 */
export function spellingsOf(asked: string): string[] {
  const words = asked.trim().toLowerCase()
  if (!/\p{Script=Han}/u.test(words)) return [words]
  scripts ??= createScripts()
  return [...new Set([words, ...scripts.map((write) => write(words))])]
}
