import { Converter } from 'opencc-js/cn2t'
import { Trie } from 'opencc-js/core'
import { from } from 'opencc-js/preset/cn2t'
import type { Plugin } from 'vite'

const name = 'virtual:taiwan-dictionary'

/**
 * Offers the dictionary that turns Simplified into Traditional Chinese on a phone: the converter's
 * own without the words that come out right character by character, a sixth of its size.
 */
export function taiwanDictionary(): Plugin {
  return {
    name: 'taiwan-dictionary',
    resolveId: { filter: { id: /^virtual:taiwan-dictionary$/ }, handler: () => `\0${name}` },
    load: {
      filter: { id: /^\0virtual:taiwan-dictionary$/ },
      handler: () => `export default ${JSON.stringify(createDictionary())}`,
    },
  }
}

function createDictionary(): string {
  const convert = Converter({ from: 'cn', to: 'tw' })
  // The list has no word of 着 alone, as in 睡不着.
  const words = ['着', ...from.cn!.flat().join('|').split('|')]
  const known = new Trie()
  const entries: string[] = []
  for (const word of words.map((entry) => entry.split(' ')[0]!).sort(byLength)) {
    const traditional = convert(word)
    if (known.convert(word) === traditional) continue
    known.addWord(word, traditional)
    entries.push(`${word} ${traditional}`)
  }
  return entries.join('|')
}

const byLength = (one: string, other: string) => one.length - other.length
