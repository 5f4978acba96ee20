/*
 * Lists, for each language of the app, the places where people may write about it. The locale type
 * as key makes the compiler ask for a list when a language is added.
 */
import type { LocaleCode } from '@/i18n'

/**
 * Splits at a comma with its blank, so "Naver Blog" stays one name.
 */
const listOf = (names: string) => names.split(', ')

/** Where people write about the app, by language. */
export const promoPlatforms: Record<LocaleCode, readonly string[]> = {
  'zh-Hant': listOf(
    'X, Dcard, Facebook, Threads, Instagram, YouTube, TikTok, 4gamers, Mobile01, HoYoLab, 巴哈姆特, 方格子, Playio, Pixiv, LIHKG, HKGolden, LINE, Discord, Telegram',
  ),
  'zh-Hans': listOf(
    'X, Facebook, Instagram, Threads, YouTube, TikTok, Discord, Telegram, Reddit, HoYoLab, Pixiv, Pinterest, LinkedIn',
  ),
  en: listOf(
    'X, Reddit, Facebook, Instagram, Threads, YouTube, TikTok, Discord, Telegram, Pinterest, Tumblr, LinkedIn, Quora',
  ),
  ja: listOf(
    'X, Instagram, YouTube, TikTok, Threads, Facebook, Discord, LINE, Pixiv, note, はてなブログ, ニコニコ, 5ch',
  ),
  ko: listOf(
    'X, Instagram, YouTube, TikTok, Threads, Facebook, Discord, KakaoTalk, Naver Blog, Naver Café, DC Inside, Tistory, 루리웹',
  ),
}
