import { expect, test } from 'vitest'
import { LOCALES, type LocaleCode } from '@/i18n'
import { terms } from '@/i18n/terms'
import type { Text } from '../frame/language'

const ofApp = import.meta.glob<Record<string, string>>('../../src/i18n/texts/*/*.ts', {
  eager: true,
  import: 'default',
})
const ofService = import.meta.glob<Record<string, Text>>('../**/texts.ts', { eager: true })

/** All texts of the app and of the service in one language, each behind its key. */
function textsIn(code: LocaleCode): string[] {
  const tables = Object.entries(ofApp).filter(([file]) => file.endsWith(`/${code}.ts`))
  const said = Object.values(ofService).flatMap((texts) => Object.entries(texts))
  return [
    ...tables.flatMap(([, table]) => Object.entries(table)),
    ...said.map(([name, text]) => [name, text[code]]),
  ].map(([key, text]) => `${key}: ${text}`)
}

test.each(LOCALES)('each thing has one name, in %s', (code) => {
  const faults = terms[code].flatMap(([keep, avoid]) =>
    textsIn(code)
      .filter((text) => avoid.test(text.slice(text.indexOf(': '))))
      .map((text) => `Say ${keep}. ${text}`),
  )
  expect(faults).toEqual([])
})

test('no Korean particle follows a placeholder, whose last sound it would depend on', () => {
  const particle = /\}[”’"')]*(이|가|을|를|은|는|으로|로|와|과|이?랑|이?나|아|야)(?!\p{L})/u
  expect(textsIn('ko').filter((text) => particle.test(text))).toEqual([])
})
