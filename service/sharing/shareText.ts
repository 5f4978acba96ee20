/*
 * Writes the words that go along with a shared link. The role is looked up with the reader's own
 * access, its name and the beginning of its description are put into one of three phrases of the
 * language, and a member's invite code is added. For a role that is not found, the name and
 * description sent along are used.
 */
import type { LocaleCode } from '@/i18n'
import { endpoint } from '../frame/endpoint'
import { optional, oneOf, text } from '../frame/fields'
import { randomOf } from '../content/random'
import { findRole, isLiving } from '../roles/access'
import { spokenIn, wordsIn, type Translations } from '../frame/words'

/** What friends say of a role. Its own description carries most of the charm. */
const praises: Record<keyof Translations, readonly string[]> = {
  en: [
    'You have to meet {name}. {desc}',
    'I can’t stop talking to {name}. {desc}',
    '{desc} Come and say hello to {name}.',
  ],
  'zh-Hans': [
    '你一定要认识一下{name}。{desc}',
    '我和{name}聊得停不下来。{desc}',
    '{desc}快来和{name}打个招呼吧！',
  ],
  ja: [
    '{name}に、一度会ってみて。{desc}',
    '{name}との会話が止まらない。{desc}',
    '{desc}{name}に声をかけてみて！',
  ],
  ko: [
    '{name}, 꼭 한번 만나 봐. {desc}',
    '요즘 {name} 얘기만 하게 돼. {desc}',
    '{desc} {name}, 인사 한번 건네 봐!',
  ],
}

/** The words that go along with a role's link, another time others. */
export const shareText = endpoint(
  'POST',
  '/ai/campaign/generateShareText',
  {
    fields: {
      shareType: oneOf(['role']),
      roleId: optional(text),
      roleName: optional(text),
      roleDesc: optional(text),
    },
  },
  ({ fields: { roleId = '', roleName = '', roleDesc = '' }, ...reader }) => {
    const { account, language } = reader
    const role = findRole(reader, roleId)
    const name = role ? wordsIn(language, role.roleName) : roleName
    // At most two sentences are kept: “New. Kind. Always late.” becomes “New. Kind.” A text
    // without a sentence's end stays whole.
    const desc = beginningOf(role && isLiving(role) ? wordsIn(language, role.roleDesc) : roleDesc)
    // A role that this reader finds, but nobody signed out would, is marked as private. Otherwise
    // the field is left out, not false.
    return {
      shareText: praise(language, name, desc),
      ...(role && !findRole({ ...reader, account: undefined }, roleId) && { isPrivate: true }),
      ...(account && { inviteCode: account.accountId }),
    }
  },
)

/** Two sentences: friends don't recite. */
const beginningOf = (desc: string) =>
  /^(?:.+?(?:[.!?](?=\s|$)|[。！？](?![。！？]))){1,2}/su.exec(desc)?.[0].trim() ?? desc

function praise(language: LocaleCode, name: string, desc: string): string {
  const all = praises[spokenIn(language)]
  const chosen = all[Math.floor(randomOf(`${name} ${Date.now()}`)() * all.length)]!
  // The name goes in first, so that a “{name}” within the description stays as written. The trim
  // removes the space that an empty description leaves.
  return chosen
    .replaceAll('{name}', () => name)
    .replace('{desc}', () => desc)
    .trim()
}
