import type { LocaleCode } from '@/i18n'
import { withoutStars } from '@/ui/format/withoutStars'
import { withoutTags } from '@/ui/format/withoutTags'
import { wordsIn } from '../frame/words'
import { formIn } from './replyExample'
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

/** What a greeting in markup has beside its words: figures, secrets, what could be answered. */
const besideWords =
  /<(state|secret|choices|form|hc-btn|style|script)\b[^<>]*>[\s\S]*?(?:<\/\1\s*>|$)|<!--[\s\S]*?(?:-->|$)/gi
const endOfLine = /<\/(?:n|d|p|div|h\d|li|scene|section)\s*>|<br\b[^<>]*>/gi

/** As pages outside the chat show it, where nobody can answer. */
export function openingWords(role: Greeter, language: LocaleCode): string {
  const written = wordsIn(language, role.roleWelcome)
  if (formIn(written)) {
    const words = withoutTags(written.replace(besideWords, '').replace(endOfLine, '\n'))
    const lines = words.split('\n').map((line) => line.trim())
    return withoutStars(lines.filter(Boolean).join('\n'))
  }
  return role.replyForm ? withoutStars(readGreeting(role, language).text) : written
}

/** Where rich text is drawn, HTML keeps its looks. Cards and games have more there than their words. */
export function openingText(role: Greeter, language: LocaleCode): string {
  const written = wordsIn(language, role.roleWelcome)
  return role.replyForm || formIn(written) === 'card' ? openingWords(role, language) : written
}
