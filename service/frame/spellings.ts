import { Converter as toTaiwan } from 'opencc-js/cn2t'
import { Converter as toChina } from 'opencc-js/t2cn'
import { otherNames } from '../../build/taiwanWords'

type Write = (text: string) => string

/** Their dictionaries take a while to build. */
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
 * How words that somebody looks for may be written in a text. The app shows Simplified Chinese in
 * the Traditional script to those who read that, and they type what they see.
 */
export function spellingsOf(asked: string): string[] {
  const words = asked.trim().toLowerCase()
  if (!/\p{Script=Han}/u.test(words)) return [words]
  scripts ??= createScripts()
  return [...new Set([words, ...scripts.map((write) => write(words))])]
}
