import type { LocaleCode } from '@/i18n'
import { wordsIn } from '../frame/words'
import { isLiving, type ReadRole } from '../roles/access'
import type { DeletedRole } from '../roles/deletedRole'
import { openingText, readGreeting } from '../roles/greeting'
import { figuresIn, formIn } from '../roles/replyExample'
import { inMarkup } from '../roles/inMarkup'
import type { Message } from './message'
import { withoutSecrets } from './writer/reply/Secrets'

type Speaker = ReadRole | DeletedRole
type Said = Pick<Message, 'chatMessage' | 'isV3' | 'secret'>

/** The first message in the form of all that follow, since models go by what they have written. */
export function greetingOf(role: Speaker, language: LocaleCode, isPlain = false): Said {
  const written = wordsIn(language, role.roleWelcome)
  if (isPlain)
    return { chatMessage: formIn(written) ? openingText(role, language) : written, isV3: false }
  const figures = isLiving(role) ? figuresIn(role.roleOutputContract) : ''
  return inOwnForm(role, written, language, figures)
}

/** Words of a role in the form of its replies, with what could be answered as choices. */
export function inOwnForm(
  { roleName, replyForm }: Speaker,
  words: string,
  language: LocaleCode,
  figures = '',
): Said {
  const own = formIn(words)
  const form = own ?? replyForm
  if (!form) return { chatMessage: words, isV3: false }
  const said = readGreeting({ roleWelcome: words }, language)
  const name = wordsIn(language, roleName)
  const markup = own ? words : inMarkup[form]({ ...said, name, figures })
  const { text, secret } = withoutSecrets(markup)
  return { chatMessage: text, secret, isV3: form === 'card' }
}
