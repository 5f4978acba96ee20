import { Converter } from 'opencc-js/t2cn'
import type { LocaleCode } from '@/i18n'
import { spokenIn, type Translations } from '../frame/words'

type Language = keyof Translations

/** What was said so far, oldest first. */
export interface Talk {
  /** That of the menus. */
  language: LocaleCode
  messages: { chatRole: 'AI' | 'USER'; chatMessage: string }[]
}

/** Signs that Chinese needs in nearly every sentence, and Japanese hardly ever. */
const chineseOnly = /[你您们們吗嗎呢这這么麼谁說说还给对對啊哦哪它她怎吧]/
/** What people write in any language. */
const international =
  /^\P{L}*(ok(ay)?|lol|lmao|omg|gg|orz|wow|(ha)+|h+|w+|x*d+|[op]|t\P{L}*t|q[aw]?q|m\P{L}+m)\P{L}*$/iu

/** The language of the user's last message that shows one, else that of the menus. */
export function spokenLanguage({ language, messages }: Talk) {
  const own = messages.filter(({ chatRole }) => chatRole === 'USER').reverse()
  for (const [index, { chatMessage }] of own.entries()) {
    const shown = languageOf(chatMessage)
    if (shown === 'Han') return knowsJapanese(own.slice(index + 1), language) ? 'ja' : 'zh-Hans'
    if (shown) return shown
  }
  return spokenIn(language)
}

const toSimplified = Converter({ from: 't', to: 'cn' })

/** Letters of a message that are understood. Looking for words in more takes its time. */
const mostHeard = 2000

/** What is heard of a message, in the script that the lines are written in. */
export const heardIn = (language: Language, message: string): string =>
  wholeIn(language, message.slice(0, mostHeard))

/** The converter leaves 著 alone, which is 着 in 活著. */
export const wholeIn = (language: Language, message: string): string =>
  language === 'zh-Hans' ? toSimplified(message).replaceAll('著', '着') : message

function languageOf(message: string): Language | 'Han' | undefined {
  const text = message.slice(0, mostHeard)
  if (/[\p{Script=Hiragana}\p{Script=Katakana}]/u.test(text)) return 'ja'
  if (/\p{Script=Hangul}/u.test(text)) return 'ko'
  if (chineseOnly.test(text)) return 'zh-Hans'
  if (/\p{Script=Han}/u.test(text)) return 'Han'
  return /\p{Script=Latin}/u.test(text) && !international.test(text) ? 'en' : undefined
}

/** A word such as 了解 or 警察 is written alike in both. */
function knowsJapanese(earlier: Talk['messages'], language: LocaleCode) {
  const last = earlier
    .map(({ chatMessage }) => languageOf(chatMessage))
    .find((one) => one !== 'Han')
  return (last ?? language) === 'ja'
}
