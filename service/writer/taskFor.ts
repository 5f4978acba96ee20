/*
 * Collects from the store what is needed to write one reply: the user's settings for the role,
 * active mods, memories, the messages to read and extra sections. The account and role select the
 * settings and mods, while the conversation of the source message selects memories, notebook and
 * directives. Extra sections come from the list of tellers, in the order of that list. The code
 * only reads here; the caller still has to add `variation` and `multiPass`.
 */
import type { LocaleCode } from '@/i18n'
import type { Account } from '../accounts/account'
import { memoriesOf } from '../chat/memory'
import { readingFor } from '../chat/turns/recap'
import { lastMessage, type Message } from '../chat/conversation'
import { activeMods } from '../mods/roleMod'
import { directiveLists } from '../notes/directives'
import { notepads } from '../notes/notepad'
import type { Role } from '../roles/role'
import { userDefines } from '../settings/userDefine'
import type { Store } from '../store/store'
import type { Section } from './prompt'
import type { Task } from './writer'

interface Asked {
  account: Account
  role: Role
  language: LocaleCode
  /** The message that is to be answered, or to be continued. */
  source: Message
}

/** Whatever else belongs into a prompt gets a line here. */
const tellers: ((store: Store, asked: Asked) => Section[])[] = [notebook, directives]

/** Gathers what a writer has to know for one reply. */
export function taskFor(store: Store, asked: Asked): Omit<Task, 'variation' | 'multiPass'> {
  const { account, role, language, source } = asked
  // The key joins account and role with a space, so the same user can have other settings for each
  // role. Nothing may be stored yet, hence the optional access below.
  const settings = store.get(userDefines, `${account.accountId} ${role.characterRoleId}`)
  // The user's name is the first that isn't blank: from the settings, then the role, then the
  // account's nickname. `||` is needed here, because a name of mere spaces trims to an empty
  // string, which `??` would accept.
  return {
    role,
    language,
    userName: settings?.userName?.trim() || role.userName?.trim() || account.nickName,
    authorRules: account.enableNsfw ? role.jailbreak : undefined,
    settings,
    mods: activeMods(store, account.accountId, role.characterRoleId, language),
    sections: tellers.flatMap((tell) => tell(store, asked)),
    memories: memoriesOf(store, source.conversationId, settings?.permanentMemory),
    messages: readingFor(store, source),
    replaced: replyTo(store, source)?.chatMessage,
  }
}

/**
 * Finds the reply that the new one takes the place of. With the source at position 4 and an AI
 * message at 5 as the newest, that message is the answer. When the source is itself the newest, as
 * when it is continued, its position isn't greater and there is none.
 */
function replyTo(store: Store, { conversationId, position }: Message): Message | undefined {
  const newest = lastMessage(store, conversationId)
  return newest?.chatRole === 'AI' && newest.position > position ? newest : undefined
}

/**
 * Has to remain a function declaration, as does the next one: `tellers` names both while the
 * module loads, before a `const` down here would be set.
 */
function notebook(store: Store, { source }: Asked): Section[] {
  const notes = store.get(notepads, source.conversationId)?.content
  return notes ? [{ key: 'notepad', text: `The user’s notebook:\n${notes}` }] : []
}

function directives(store: Store, { source }: Asked): Section[] {
  const list = store.get(directiveLists, source.conversationId)?.list ?? []
  return list.map(({ text }) => ({ key: 'directive', text: `Always: ${text}` }))
}
