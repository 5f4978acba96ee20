import { Converter, CustomConverter } from 'opencc-js/cn2t'
import type { Plugin } from 'vite'
import { appWords } from './taiwanWords.ts'

/**
 * Makes the Traditional Chinese texts out of the Simplified ones, with the words of Taiwan. An
 * area's `zh-Hant.ts` holds only what still reads wrong then. Keys are plain ASCII, so the
 * Simplified file can be converted as it stands.
 */
export function traditionalTexts(): Plugin {
  let convert: ((text: string) => string) | undefined
  return {
    name: 'traditional-texts',
    enforce: 'pre',
    transform: {
      filter: { id: /\/i18n\/texts\/[\w-]+\/(zh-Hant\.ts|zh-Hans\.ts\?traditional)$/ },
      handler(code, id) {
        if (id.endsWith('?traditional')) {
          convert ??= createConverter()
          return { code: convert(code), map: null }
        }
        const corrections = code.replace('export default', 'const corrections =')
        const merged = 'export default { ...converted, ...corrections }'
        return {
          code: `import converted from './zh-Hans?traditional'\n${corrections}\n${merged}`,
          map: null,
        }
      },
    },
  }
}

function createConverter() {
  const toTraditional = Converter({ from: 'cn', to: 'twp' })
  const toAppWords = CustomConverter(appWords)
  return (text: string) => toAppWords(toTraditional(text))
}
