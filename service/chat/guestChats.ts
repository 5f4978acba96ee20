import type { Account } from '../frame/account'
import { namesHelp } from '../hearing/comfort'
import { spokenLanguage } from '../hearing/spokenLanguage'
import { mostRead } from '../model/tokens'
import { talkingRole } from '../roles/access'
import { conversations, conversationsWith } from '../roles/conversation'
import { deletedRoles, nameless } from '../roles/deletedRole'
import { withoutFigures } from '../roles/replyExample'
import { roles } from '../roles/role'
import type { Store } from '../store/store'
import { greetingOf, inOwnForm } from './inOwnForm'
import { isBegun, messages } from './message'

/** Nobody opens so many links before they sign in. */
const most = 50

/** Letters of a chat: days of talk, and so few that nobody waits for fifty such chats. */
const mostDressed = 500_000

/** Gives an account what it has said as a guest, in the conversations with these ids. */
export function takeGuestChats(store: Store, account: Account, ids = '') {
  if (!account.blocked) for (const id of ids.split(',').slice(0, most)) take(store, account, id)
}

/** The account goes on with its own chat with the role, unless nothing was said there. */
function take(store: Store, account: Account, id: string) {
  const { accountId } = account
  const chat = store.get(conversations, id)
  if (!chat || chat.accountId || !isBegun(store, id)) return
  const { roleId } = chat
  // When the role was deleted, nothing was kept of it for the chat of a guest. An account needs a
  // record of it to go on reading.
  if (!store.has(roles, roleId)) store.add(deletedRoles, nameless({ characterRoleId: roleId }))
  dressReplies(store, account, id, roleId)
  const [newest] = conversationsWith(store, accountId, roleId, 1)
  const isOthers = store.ownerOf(roles, roleId) !== accountId
  const taken = store.put(conversations, { ...chat, accountId, ...(isOthers && { isChat: true }) })
  const current = newest && isBegun(store, newest.conversationId) ? newest : taken
  store.put(conversations, { ...current, lastUpdateTime: new Date().toISOString() })
}

/**
 * Guests are answered in plain words, as their page draws neither cards nor HTML. This gives the
 * replies the form that the role uses elsewhere.
 */
function dressReplies(store: Store, account: Account, owner: string, roleId: string) {
  const role = talkingRole({ store, account }, roleId)
  if (!role?.replyForm) return
  let room = mostDressed
  const said = store
    .list(messages, { owner, letters: mostRead })
    .filter(({ chatMessage }) => (room -= chatMessage.length) > 0)
    .reverse()
  // Whoever says nothing but “ok” speaks the language that they read.
  const asTheirs = said.map((one) => ({ ...one, chatRole: 'USER' as const }))
  const languageRead = spokenLanguage({ language: account.language ?? 'en', messages: asTheirs })
  const language = spokenLanguage({ language: languageRead, messages: said })
  const greeting = greetingOf(role, language, true).chatMessage
  for (const message of said) {
    const { chatRole, isSummary, chatMessage } = message
    if (chatRole !== 'AI' || isSummary || namesHelp(chatMessage)) continue
    // The author may have written more of a greeting than guests have read.
    const dressed =
      chatMessage === greeting ? greetingOf(role, language) : inOwnForm(role, chatMessage, language)
    // The figures of the beginning would be told as those of now.
    const shown = withoutFigures(dressed.chatMessage)
    store.put(messages, { ...message, ...dressed, chatMessage: shown })
  }
}
