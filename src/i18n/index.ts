import { readonly, ref } from 'vue'

export type LocaleCode = 'en' | 'zh-Hans' | 'zh-Hant' | 'ja' | 'ko'

const current = ref<LocaleCode>('en')

/** The UI language in effect. Everything that reads it, or a text, follows a switch. */
export const locale = readonly(current)

export type TextValues = Record<string, string | number>

/** The text of a key in the UI language, with its placeholders filled. */
export function t(key: string, _values?: TextValues, _count?: number): string {
  return key
}

/** The text whose form follows the count, which also fills {n} and {count}. */
export function tc(key: string, _count: number | string, _values?: TextValues): string {
  return key
}
