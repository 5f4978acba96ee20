import type { ModTexts } from '@/mods'
import type { ModContent } from './mod'

/** A mod's texts as the app reads them: a field for each language. */
export function textsOf({ name, description }: Pick<ModContent, 'name' | 'description'>): ModTexts {
  const [names, descriptions] = [name, description].map((words) =>
    typeof words === 'string' ? { 'zh-Hans': words, en: '', ja: '', ko: '' } : words,
  )
  return {
    name: names!['zh-Hans'],
    nameEn: names!.en,
    nameJa: names!.ja,
    nameKo: names!.ko,
    description: descriptions!['zh-Hans'],
    descriptionEn: descriptions!.en,
    descriptionJa: descriptions!.ja,
    descriptionKo: descriptions!.ko,
  }
}
