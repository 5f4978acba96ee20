import { withoutStars } from '@/cards/markup/deeds'
import type { LocaleCode } from '@/i18n'
import { wordsIn } from '../frame/words'
import type { Role } from './role'

type Greeter = Pick<Role, 'roleWelcome' | 'replyForm'>

/** The greeting of a role that plays in cards may end in a list of first answers. */
export function readGreeting({ roleWelcome }: Greeter, language: LocaleCode) {
  const lines = wordsIn(language, roleWelcome).trim().split('\n')
  const end = lines.findLastIndex((line) => line.trim() && !line.startsWith('- ')) + 1
  return {
    text: lines.slice(0, end).join('\n').trim(),
    choices: lines.slice(end).flatMap((line) => line.slice(2).trim() || []),
  }
}

/** As pages outside the chat show it, where nobody can answer. */
export const openingWords = (role: Greeter, language: LocaleCode): string =>
  role.replyForm
    ? withoutStars(readGreeting(role, language).text)
    : wordsIn(language, role.roleWelcome)
