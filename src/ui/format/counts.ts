import { locale, type LocaleCode } from '@/i18n'

type Unit = readonly [from: number, sign: string]

const units: Record<LocaleCode, readonly Unit[]> = {
  en: [
    [1e9, 'B'],
    [1e6, 'M'],
    [1e3, 'K'],
  ],
  'zh-Hans': [
    [1e4, 'W'],
    [1e3, 'K'],
  ],
  'zh-Hant': [
    [1e4, 'W'],
    [1e3, 'K'],
  ],
  ja: [
    [1e4, '万'],
    [1e3, 'K'],
  ],
  ko: [
    [1e4, '만'],
    [1e3, '천'],
  ],
}

/** The language whose units a language tag counts in. */
export function resolveCountLocale(tag = ''): LocaleCode {
  const language = tag.trim().toLowerCase()
  if (language.startsWith('ko')) return 'ko'
  if (language.startsWith('ja')) return 'ja'
  if (!language.startsWith('zh')) return 'en'
  return /hant|tw|hk|mo/.test(language) ? 'zh-Hant' : 'zh-Hans'
}

/** A count in its short form: 12.3K, 1.2W, 2.5만. */
export function formatCount(value: unknown, language?: string): string {
  const count = Number(value)
  if (!Number.isFinite(count) || count <= 0) return '0'
  const unit = units[resolveCountLocale(language)].find(([from]) => count >= from)
  if (!unit) return String(Math.trunc(count))
  const [size, sign] = unit
  return (count / size).toFixed(1).replace('.0', '') + sign
}

/** What a count is once the viewer has joined those it counts, or has left them. */
export const countAfter = (count: unknown, joins: boolean): number =>
  Math.max(0, (Number(count) || 0) + (joins ? 1 : -1))

export const formatCountForCurrentLocale = (value: unknown) => formatCount(value, locale.value)
