/*
 * Picks the name and the locale to show, passing over empty values until one is left.
 */
import type { ModDetail } from './report'

type ModNames = Pick<ModDetail, 'modId' | 'name' | 'nameEn' | 'nameJa' | 'nameKo'>

export function promptBreakdownModDisplayName(mod: ModNames, locale: string): string {
  // Only the language counts, so 'ja-JP' selects the Japanese name.
  const language = locale.toLowerCase().slice(0, 2)
  const translated = { en: mod.nameEn, ja: mod.nameJa, ko: mod.nameKo }[language]
  return translated || mod.name || mod.modId
}

export function resolvePromptBreakdownLocale(pageLocale?: string, systemLocale?: string): string {
  return pageLocale?.trim() || systemLocale?.trim() || ''
}
