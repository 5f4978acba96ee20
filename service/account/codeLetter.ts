import type { LocaleCode } from '@/i18n'
import { codeLasts, enterCode, isYourCode } from './texts'

export interface Letter {
  subject: string
  text: string
  html: string
}

/** The code comes first, so that a phone shows it without opening the letter. */
export function codeLetter(code: string, language: LocaleCode): Letter {
  const paragraphs = [enterCode[language], code, codeLasts[language]]
  return {
    subject: `${code} ${isYourCode[language]}`,
    text: paragraphs.join('\n\n'),
    html: paragraphs.map((paragraph) => `<p>${paragraph}</p>`).join('\n'),
  }
}
