import { parseMarkup } from '@/cards/markup/tree'
import { picturesToDraw } from '@/cards/packs/vn/cgAttrs'
import type { Account } from '../frame/account'
import type { Asker } from '../frame/endpoint'
import { conversations } from '../roles/conversation'
import { messages, type Message } from './message'
import { chatOf } from './turns/chatOf'

/** The pictures of a text, as the app names them. */
function picturesIn(text: string): string[] {
  return /<cg\b/i.test(text) ? [...picturesToDraw(parseMarkup(text))] : []
}

/**
 * The pictures that a reply may have drawn. A greeting has none, since nobody has paid for it, and
 * rewording a reply adds none.
 */
export const picturesOf = ({ chatMessage, finishReason, ownPictures }: Message): string[] =>
  finishReason ? (ownPictures ?? picturesIn(chatMessage)) : []

/**
 * Whether a reply in the caller's own chat has this picture, also one that is still being written.
 * It is named as "conversation::picture".
 */
export function isPictureOfReply({ store, account }: Asker<Account>, name: string): boolean {
  const [conversationId = '', ...rest] = name.split('::')
  const picture = rest.join('::')
  if (store.get(conversations, conversationId)?.accountId !== account.accountId) return false
  const isThere = (pictures: string[]) => pictures.includes(picture)
  if (isThere(picturesIn(chatOf(store).replyIn(conversationId)?.text ?? ''))) return true
  const chat = { owner: conversationId }
  // Most pictures are of the last replies.
  if (store.list(messages, { ...chat, limit: 50 }).some((one) => isThere(picturesOf(one))))
    return true
  for (const message of store.each(messages, chat)) if (isThere(picturesOf(message))) return true
  return false
}
