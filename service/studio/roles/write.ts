import { randomInt, randomUUID } from 'node:crypto'
import { sameNamed } from '@/ui/drafts/draftContent'
import type { Account } from '../../frame/account'
import type { Asker } from '../../frame/endpoint'
import {
  flag,
  line,
  listOf,
  number,
  oneOf,
  optional,
  recordWith,
  text,
  textUpTo,
  type Values,
} from '../../frame/fields'
import { longest, type Role } from '../../roles/role'
import { longRole } from '../../roles/texts'
import { fail } from '../../frame/failure'
import { lettersIn } from '../../frame/lettersIn'
import { storedPicture } from '../../frame/pictures'
import { tagValueOf } from '../../roles/tags'
import { keepWords } from '../../frame/words'
import { exampleTurn, keepExamples } from '../../roles/exampleTurn'
import { wantedForm } from '../../roles/replyExample'

const visibility = oneOf(['public', 'unlisted', 'private', 'waitReview', ''])

/** What an author sends of a role. What is absent stays as it is. */
export const writtenFields = {
  characterRoleId: optional(text),
  roleSex: optional(oneOf(['man', 'women', 'other'])),
  roleType: optional(line),
  isDefineByTemplate: optional(flag),
  roleName: optional(textUpTo(longest.roleName)),
  userName: optional(line),
  roleWelcome: optional(textUpTo(longest.roleWelcome)),
  roleDesc: optional(textUpTo(longest.roleDesc)),
  roleDetailDesc: optional(textUpTo(longest.roleDetailDesc)),
  roleAvatar: optional(text),
  roleBackground: optional(text),
  roleTag: optional(listOf(recordWith({ text: line }))),
  talkExample: optional(listOf(exampleTurn)),
  roleSpeech: optional(line),
  speechSpeed: optional(number),
  roleVisibility: optional(visibility),
  isR18: optional(flag),
  roleOutputContract: optional(textUpTo(2000)),
  jailbreak: optional(textUpTo(2000)),
}
export type WrittenRole = Values<typeof writtenFields>

/** Letters of a whole role, without what is short in it: that comes and goes with each choice. */
const mostInRole = 50_000
const short = 200

const lettersOf = (role: Role) =>
  Object.values(role)
    .map((part) => lettersIn(part))
    .reduce((sum, letters) => sum + (letters > short ? letters : 0), 0)

/** One that is larger already can be saved as long as it doesn't grow. */
function limited(role: Role, before: Role): Role {
  const letters = lettersOf(role)
  return letters <= mostInRole || letters <= lettersOf(before) ? role : fail(400, longRole)
}

/** A role with nothing in it yet. */
export function newRole({ accountId }: Account): Role {
  const now = new Date().toISOString()
  return {
    characterRoleId: randomUUID(),
    id: randomInt(10_000, 10_000_000),
    accountId,
    roleName: '',
    roleDesc: '',
    roleWelcome: '',
    roleDetailDesc: '',
    roleAvatar: '',
    roleBackground: '',
    tags: [],
    roleEntry: 'chat',
    contentRating: 'PG',
    recommendStatus: 'normal',
    roleVisibility: 'private',
    createTime: now,
    contentLastEditedAt: now,
    talkNum: 0,
  }
}

/** Another role by the same words, which nobody has read or judged yet. */
export function copyOf(role: Role, account: Account): Role {
  const { characterRoleId, roleVisibility, ...added } = newRole(account)
  const { tags, contentRating, replyForm, theme, htmlTheme } = role
  const look = { replyForm, theme, htmlTheme }
  const written = sameNamed(role, writtenFields)
  return { ...added, ...written, ...look, tags, contentRating, characterRoleId, roleVisibility }
}

/**
 * How replies are written changes only with the words of the example: a new full stop alone must
 * not turn a chat into cards.
 */
function formAfter({ roleOutputContract: before, replyForm }: Role, sent: WrittenRole) {
  const example = sent.roleOutputContract ?? before
  const wanted = lettersAlone(example) === lettersAlone(before) ? undefined : wantedForm(example)
  return wanted === 'text' ? undefined : (wanted ?? replyForm)
}

const lettersAlone = (text = '') => text.replace(/[^\p{L}\p{N}]/gu, '')

/** The role as its author wants it; who may see it is for the review to say. */
export function rewrite(role: Role, sent: WrittenRole, { language, origin, account }: Asker): Role {
  const { roleTag, isR18, ...fields } = sent
  const words = (name: 'roleName' | 'roleDesc' | 'roleWelcome' | 'roleDetailDesc') =>
    keepWords(role[name], sent[name], language)
  const picture = (name: 'roleAvatar' | 'roleBackground') =>
    storedPicture(sent[name] ?? role[name], origin)
  const isAdult = isR18 ?? role.contentRating === 'R18'
  const written: Role = {
    ...role,
    ...fields,
    characterRoleId: role.characterRoleId,
    roleVisibility: role.roleVisibility,
    replyForm: formAfter(role, sent),
    roleName: words('roleName'),
    roleDesc: words('roleDesc'),
    roleWelcome: words('roleWelcome'),
    roleDetailDesc: words('roleDetailDesc'),
    talkExample: keepExamples(role.talkExample, sent.talkExample, language),
    roleAvatar: picture('roleAvatar'),
    roleBackground: picture('roleBackground'),
    tags: roleTag?.map((tag) => tagValueOf(tag.text)) ?? role.tags,
    contentRating: isAdult ? 'R18' : role.contentRating === 'R18' ? 'PG15' : role.contentRating,
    // An administrator decides here, too.
    isRatedAdult: role.isRatedAdult && !(account?.isAdmin && isR18 === false),
    contentLastEditedAt: new Date().toISOString(),
  }
  return limited(written, role)
}
