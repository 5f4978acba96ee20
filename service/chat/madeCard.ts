import { readAttributes } from '@/cards/markup/attributes'
import { extractLastStateBlock } from '@/cards/markup/stateBlock'
import type { LocaleCode } from '@/i18n'
import { isRecord } from '../frame/fields'
import { wordsIn } from '../frame/words'
import { anyRole } from '../roles/access'
import { readGreeting } from '../roles/greeting'
import type { Role } from '../roles/role'
import type { Store } from '../store/store'
import { cardTasks, type CardOrder, type CardTask } from './cardTask'

/** A role that was made of a talk, and what it was made by last. */
export interface MadeCard {
  role: Role
  task: CardTask
}

/** The newest card of a talk that still exists, or the one that is to be changed. */
export function madeCard(
  store: Store,
  {
    accountId,
    conversationId,
    targetRoleId,
  }: Pick<CardOrder, 'accountId' | 'conversationId' | 'targetRoleId'>,
): MadeCard | undefined {
  for (const task of store.list(cardTasks, { owner: accountId })) {
    const { madeRoleId = '' } = task
    const isIt =
      task.conversationId === conversationId && madeRoleId === (targetRoleId ?? madeRoleId)
    const role = isIt && anyRole(store, madeRoleId)
    if (role) return { role, task }
  }
}

/** The card as a model would write it, with all that its author has changed since. */
export function cardAsWritten({ role, task }: MadeCard, language: LocaleCode) {
  const words = (name: 'roleName' | 'roleDesc' | 'roleDetailDesc' | 'roleWelcome') =>
    wordsIn(language, role[name])
  const { text, choices } = readGreeting(role, language)
  const shown = { roleWelcome: text, choices, figures: figuresOf(role.roleOutputContract) }
  return {
    roleName: words('roleName'),
    roleDesc: words('roleDesc'),
    roleDetailDesc: words('roleDetailDesc'),
    // A greeting in plain text has no choices: a list in it is a part of what is said.
    ...(role.replyForm ? shown : { roleWelcome: words('roleWelcome'), choices: [], figures: [] }),
    ...task.look,
  }
}

/** What the example of a reply counts, such as "🏮 Lanterns: 3/3". */
export function figuresOf(example = ''): string[] {
  const elements = [...example.matchAll(/<hc-(?:meter|stat)\s([^<>]*)>/gi)]
  const { status } = extractLastStateBlock(example) ?? {}
  return [
    // Authors write examples, too, in which a figure may be anything.
    ...(Array.isArray(status) ? status.filter(isRecord) : []),
    ...elements.map(([, attributes = '']) => readAttributes(attributes)),
  ].map(({ icon, label, current, value, max }) => {
    const name = [icon, label].filter(Boolean).join(' ')
    return `${name}: ${[current ?? value, max].filter((one) => one !== undefined).join('/')}`
  })
}
