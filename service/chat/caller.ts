/*
 * Turns a call into what chat code needs to know of its caller, and hands out a conversation or a
 * message only if the caller may have it. A message is not checked against an account itself:
 * requireMessage asks requireConversation about the conversation it belongs to.
 */
import type { LocaleCode } from '@/i18n'
import { plainAccounts } from '../frame/caller'
import type { Call } from '../frame/endpoint'
import { fail } from '../frame/failure'
import { conversations } from '../roles/conversation'
import { messages } from './message'
import { noConversation, noMessage } from './texts'

export interface Caller {
  accountId?: string
  language: LocaleCode
  /** A plain account follows no operation records, and leaves none. */
  isPlainAccount: boolean
  network?: string
}

export type Calling = Pick<Call, 'account' | 'language' | 'store'>

export function callerOf({ account, language, store, network }: Omit<Call, 'fields'>): Caller {
  const accountId = account?.accountId
  const isPlainAccount = !!accountId && plainAccounts(store).has(accountId)
  return { accountId, language, isPlainAccount, network }
}

/** The caller's conversation, or one that no account has taken over yet. */
export function requireConversation({ account, store }: Calling, conversationId: string) {
  const conversation = store.get(conversations, conversationId)
  // A missing conversation counts as open here, so the next line has to test for it too. It gets
  // the same 404 as one of another account.
  const isOpen = !conversation?.accountId || conversation.accountId === account?.accountId
  return conversation && isOpen ? conversation : fail(404, noConversation)
}

export function requireMessage(call: Calling, chatId: string) {
  const message = call.store.get(messages, chatId) ?? fail(404, noMessage)
  requireConversation(call, message.conversationId)
  return message
}
