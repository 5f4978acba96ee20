import type { LocaleCode } from '@/i18n'
import { chosenNameOf, type Account } from '../../frame/account'
import { memoriesOf } from '../memory'
import { messagesRead, readingFor } from './reading'
import { lastMessage, type Message } from '../message'
import type { ActiveMod } from '../mods/partsOfMod'
import { activeMods } from '../mods/activeMods'
import { directiveLists } from '../notepad/directives'
import { notepads } from '../notepad/notepad'
import type { Role } from '../../roles/role'
import { wordsIn } from '../../frame/words'
import { userDefines } from '../settings/userDefine'
import type { Store } from '../../store/store'
import { capacityOf } from '../../model/context'
import { configuredModel } from '../../model/languageModel'
import { boundBook, loreFor } from '../../worldbooks'
import type { Section } from './prompt'
import type { Task } from './writer'

interface Asked {
  account: Account
  role: Role
  language: LocaleCode
  /** The message that is to be answered, or to be continued. */
  source: Message
}

interface Known extends Asked {
  mods: ActiveMod[]
  /** What the writer reads again, oldest first. */
  read: Message[]
}

/** Whatever else belongs into a prompt gets a line here. */
const tellers: ((store: Store, known: Known) => Section[])[] = [notebook, directives, lore]

/** Gathers what a writer has to know for one reply. */
export function taskFor(store: Store, asked: Asked): Omit<Task, 'variation' | 'multiPass'> {
  const { account, role, language, source } = asked
  const settings = store.get(userDefines, `${account.accountId} ${role.characterRoleId}`)
  const mods = activeMods(store, account.accountId, role.characterRoleId, language)
  const messages = readingFor(store, source)
  const read = messages.slice(-messagesRead(settings))
  return {
    role,
    language,
    userName: settings?.userName?.trim() || role.userName?.trim() || chosenNameOf(account),
    authorRules: account.enableNsfw ? role.jailbreak : undefined,
    settings,
    mods,
    sections: tellers.flatMap((tell) => tell(store, { ...asked, mods, read })),
    memories: memoriesOf(store, source.conversationId, settings?.permanentMemory),
    messages,
    holds: capacityOf(configuredModel()),
    replaced: replyTo(store, source)?.chatMessage,
  }
}

function replyTo(store: Store, { conversationId, position }: Message): Message | undefined {
  const newest = lastMessage(store, conversationId)
  return newest?.chatRole === 'AI' && newest.position > position ? newest : undefined
}

function notebook(store: Store, { source }: Asked): Section[] {
  const notes = store.get(notepads, source.conversationId)?.content
  return notes ? [{ key: 'notepad', text: `The user’s notebook:\n${notes}` }] : []
}

function directives(store: Store, { source }: Asked): Section[] {
  const list = store.get(directiveLists, source.conversationId)?.list ?? []
  return list.map(({ text }) => ({ key: 'directive', text: `Always: ${text}` }))
}

/** What the world books of the role and of its mods say about what is talked about. */
function lore(store: Store, { role, mods, read, language }: Known): Section[] {
  const books = [
    boundBook(store, { targetType: 'character', targetId: role.characterRoleId }),
    ...mods.map(({ mod }) => boundBook(store, { targetType: 'mod', targetId: mod.modId })),
  ].flatMap((book) => book?.worldbookId ?? [])
  const saidBy = (side: Message['chatRole']) =>
    read.filter(({ chatRole }) => chatRole === side).map(({ chatMessage }) => chatMessage)
  const said = { user: saidBy('USER'), ai: saidBy('AI') }
  return [...new Set(books)]
    .flatMap((book) => loreFor(store, book, said))
    .map(({ name, content }) => ({
      key: 'worldbook',
      text: `${wordsIn(language, name)}: ${wordsIn(language, content)}`,
    }))
}
