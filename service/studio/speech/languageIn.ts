import type { LocaleCode } from '@/i18n/languages'
import { timeByScript } from '@/platform/speech/timeToSay'

/** So few kana stand in Chinese texts, too: a shop is called 奶茶の店. */
const fewKana = 0.1

/** The language of a text by the script that most of it is in. Han alone is read as the menus are. */
export function languageIn(text: string, menus: LocaleCode): string {
  const { han, kana, hangul, others } = timeByScript(text)
  if (hangul > Math.max(han + kana, others)) return 'ko-KR'
  if (others > han + kana) return 'en-US'
  if (kana > han * fewKana || menus === 'ja') return 'ja-JP'
  return menus === 'zh-Hant' ? 'zh-TW' : 'zh-CN'
}
