import { parseMarkup } from '@/cards/markup/tree'
import { tagsIn } from '@/cards/markup/node'
import { readCGAttrs } from '@/cards/packs/vn/cgAttrs'
import type { Account } from '../frame/account'
import type { Asker } from '../frame/endpoint'
import { conversations } from '../roles/conversation'
import { messages, type Message } from './message'
import { chatOf } from './turns/chatOf'

/** The pictures of a text, as the app names them. */
function picturesIn(text: string): string[] {
  if (!/<cg\b/i.test(text)) return []
  const tags = [...tagsIn(parseMarkup(text))]
  return tags.flatMap(({ tag, attrs }) => (tag === 'cg' ? readCGAttrs(attrs).seq : []))
}

/** Whoever rewords a reply can't put more of them in. */
export const picturesOf = ({ chatMessage, ownPictures }: Message): string[] =>
  ownPictures ?? picturesIn(chatMessage)

/**
 * Whether a reply in the caller's own chat has this picture, also one that is still being written.
 * It is named as "conversation::picture".
 */
export function isPictureOfReply({ store, account }: Asker<Account>, name: string): boolean {
  const [conversationId = '', ...rest] = name.split('::')
  const picture = rest.join('::')
  if (store.get(conversations, conversationId)?.accountId !== account.accountId) return false
  const isThere = (pictures: string[]) => pictures.includes(picture)
  return (
    isThere(picturesIn(chatOf(store).replyIn(conversationId)?.text ?? '')) ||
    store
      .list(messages, { owner: conversationId })
      .some(
        (message) =>
          message.chatRole === 'AI' && !message.isSummary && isThere(picturesOf(message)),
      )
  )
}
