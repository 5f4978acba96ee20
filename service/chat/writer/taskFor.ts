/*
 * Collects from the store what one reply is written from, and returns it as a Task that still
 * lacks variation and multiPass. The ids of the account, the role and the conversation serve as
 * keys for the lookups. The messages are read early, because the lore and the secret are both
 * worked out from them.
 */
import type { LocaleCode } from '@/i18n'
import { adultContentOf, chosenNameOf, type Account } from '../../frame/account'
import type { ReadRole } from '../../roles/access'
import type { Store } from '../../store/store'
import { capacityOf } from '../../model/context'
import { configuredModel } from '../../model/languageModel'
import { cardAsWritten, madeCard } from '../madeCard'
import { memoriesOf } from '../memory'
import { pinnedMessages, secretOf, type Message } from '../message'
import { activeMods } from '../mods/activeMods'
import { directiveLists } from '../notepad/directives'
import { notepads } from '../notepad/notepad'
import { userDefines } from '../settings/userDefine'
import { messagesRead, readingFor } from './prompt/messagesRead'
import { isCardWriter } from './prompt/cardWriting'
import { loreOf } from './prompt/lore'
import type { Task } from './writer'

interface Asked {
  account: Account
  role: ReadRole
  language: LocaleCode
  /** The message that is to be answered, or to be continued. */
  source: Message
}

/** Gathers what a writer has to know for one reply. Whatever else belongs into a prompt gets a line here. */
export function taskFor(
  store: Store,
  { account, role, language, source }: Asked,
): Omit<Task, 'variation' | 'multiPass'> {
  const { conversationId } = source
  // Kept by account and role, not by conversation, so a change holds for the user's other chats
  // with this role too.
  const settings = store.get(userDefines, `${account.accountId} ${role.characterRoleId}`)
  const mods = activeMods(store, account.accountId, role.characterRoleId, language)
  const messages = readingFor(store, source)
  // Stays false for a role that writes no cards: no card is looked up then, and the task gets
  // none.
  const made =
    isCardWriter(role.characterRoleId) &&
    madeCard(store, { accountId: account.accountId, conversationId })
  // A name of mere blanks trims to nothing, and the next source is tried. Marked messages from
  // after the source are left out: if the message at position 7 is answered, one marked at 9 isn't
  // known yet.
  return {
    role,
    language,
    userName: settings?.userName?.trim() || role.userName?.trim() || chosenNameOf(account),
    authorRules: adultContentOf(account).enableNsfw ? role.jailbreak : undefined,
    card: made ? JSON.stringify(cardAsWritten(made, language), undefined, 1) : undefined,
    settings,
    mods,
    directives: store.get(directiveLists, conversationId)?.list.map(({ text }) => text),
    notebook: store.get(notepads, conversationId)?.content,
    lore: loreOf(store, { role, mods, language }, messages.slice(-messagesRead(settings))),
    marked: pinnedMessages(store, conversationId).filter(
      ({ position }) => position <= source.position,
    ),
    memories: memoriesOf(store, conversationId, settings?.permanentMemory),
    messages,
    secret: secretOf(messages),
    holds: capacityOf(configuredModel(settings?.selectModel)),
  }
}
