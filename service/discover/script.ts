import { Converter as toTaiwan } from 'opencc-js/cn2t'
import { Converter as toChina } from 'opencc-js/t2cn'
import type { Asker } from '../frame/endpoint'

/** Their dictionaries take a while to build. */
let converters: Record<'simplified' | 'traditional', (text: string) => string> | undefined
const written = () =>
  (converters ??= {
    simplified: toChina({ from: 'twp', to: 'cn' }),
    traditional: toTaiwan({ from: 'cn', to: 'twp' }),
  })

/** Roles speak Simplified Chinese; readers of the Traditional script type what the app shows. */
export function asWritten(asked: string, { language }: Asker): string {
  const label = asked.trim().toLowerCase()
  return language === 'zh-Hant' ? written().simplified(label) : label
}

/** The app shows what a search finds as it comes, so that it comes in the reader's script. */
export const inScript = <Result>(results: Result[], { language }: Asker): Result[] =>
  language === 'zh-Hant' ? JSON.parse(written().traditional(JSON.stringify(results))) : results
