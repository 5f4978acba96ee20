/*
 * Lets a user change single messages of a chat: reword, delete or pin them, set their pictures and
 * reword recaps. It also reads out pinned messages and the passes of a reply. The handlers look up
 * the message or conversation through `requireMessage` or `requireConversation` before they write
 * or answer. Rewording and deleting a message are refused while a reply is being written, and
 * forget what was drawn from its words in the same transaction.
 */
import { pictureList } from '@/chat/room/pictures/pictureList'
import { mergedList } from '@/ui/drafts/mergedList'
import { endpoint, type Asker } from '../../frame/endpoint'
import { fail } from '../../frame/failure'
import { flag, optional, text } from '../../frame/fields'
import { storedPicture } from '../../frame/pictures'
import { longList } from '../../frame/texts'
import { isLifeline, namesHelp } from '../../hearing/comfort'
import { requireConversation, requireMessage } from '../caller'
import { forgetWords } from '../memory'
import { chatOf } from '../turns/chatOf'
import { countPinned, messages, pinnedMessages, readable, type PassBlock } from '../message'
import { picturesOf } from '../replyPictures'
import { noMessage, stillWriting } from '../texts'

/**
 * Adds the shape of this answer to the interface that is shared with the app, so a change to what
 * `replay` returns has to be made here too.
 */
declare module '@/api/answers' {
  interface Answers {
    'GET /ai/character/conversation/getReplay': {
      passBlocks: PassBlock[]
      namesHelp?: boolean
      hasLifeline?: boolean
    }
  }
}

const folder = '/ai/character/conversation'

/**
 * Looks up the text as it stands before the change, under the same name as the field that replaces
 * it. An unknown id gives undefined and no failure, since the handler is what refuses it.
 */
const wordsOf = (textOf: (name: string) => string, { store }: Asker) => ({
  content: store.get(messages, textOf('chatId'))?.chatMessage,
})

/** The user's own wording of a reply. */
const rewrite = endpoint(
  'POST',
  `${folder}/rewriteChatById`,
  { account: 'evenBanned', fields: { chatId: text, content: text }, before: wordsOf },
  ({ fields: { chatId, content }, ...call }) => {
    const { store } = call
    const message = store.get(messages, chatId)
    // An unknown id and a message of the user's end here alike, with an error code that the app
    // can tell apart from a reply still being written.
    if (message?.chatRole !== 'AI')
      return fail(409, noMessage, { errorCode: 'rewrite_target_invalid' })
    const { conversationId } = requireMessage(call, chatId)
    // A running reply builds on the messages as they are, so they mustn't change under it.
    if (chatOf(store).replyIn(conversationId))
      fail(409, stillWriting, { errorCode: 'operation_in_progress' })
    // Taken from the message before its text is replaced, so that the pictures are those of the
    // old wording.
    const ownPictures = picturesOf(message)
    // Once set, the mark stays, even if the first words are put back. Saving a reply unchanged
    // doesn't set it.
    const isReworded = message.isReworded || content !== message.chatMessage
    store.transaction(() => {
      // Gets the message with its old words. Together with the write below it takes effect as a
      // whole or not at all, so nothing drawn from the old text outlives it.
      forgetWords(store, message)
      store.put(messages, { ...message, chatMessage: content, ownPictures, isReworded })
    })
  },
)

const remove = endpoint(
  'POST',
  `${folder}/deleteChat`,
  { account: 'evenBanned', fields: { chatId: text } },
  ({ fields: { chatId }, ...call }) => {
    const { store } = call
    const message = requireMessage(call, chatId)
    if (chatOf(store).replyIn(message.conversationId))
      fail(409, stillWriting, { errorCode: 'operation_in_progress' })
    store.transaction(() => {
      forgetWords(store, message)
      store.delete(messages, chatId)
    })
  },
)

/** All pinned messages are read for each reply. */
const mostPinned = 500

const pin = endpoint(
  'POST',
  `${folder}/pinChat`,
  { account: 'evenBanned', fields: { chatId: text, isPinned: flag } },
  ({ fields: { chatId, isPinned }, ...call }) => {
    const { store } = call
    const message = requireMessage(call, chatId)
    // Only a message that wasn't pinned counts against the limit. With 500 pinned, one of them can
    // still be unpinned or sent as pinned again, while another is refused.
    const isNew = isPinned && !message.isPinned
    if (isNew && countPinned(store, message.conversationId) >= mostPinned)
      fail(400, longList(mostPinned))
    store.put(messages, { ...message, isPinned })
  },
)

const pinned = endpoint(
  'GET',
  `${folder}/getPinnedChat`,
  { fields: { conversationId: text } },
  ({ fields: { conversationId }, ...call }) => {
    // Called for its check alone: it has to fail before any message is read.
    requireConversation(call, conversationId)
    const pinned = pinnedMessages(call.store, conversationId).reverse()
    return { chats: pinned.map((message) => readable(message, call.origin)) }
  },
)

const mostPictures = 1000

/** `before` is what this device knew. Pictures that others added since were paid for, and stay. */
const setImages = endpoint(
  'POST',
  `${folder}/updateChatAiImages`,
  {
    account: 'evenBanned',
    // Older apps don't tell what they had before.
    fields: { chatId: text, aiImageUrls: text, before: optional(text) },
  },
  ({ fields: { chatId, aiImageUrls, before }, ...call }) => {
    const message = requireMessage(call, chatId)
    const storedIn = (text?: string) =>
      pictureList(text).map((picture) => storedPicture(picture, call.origin))
    const newest = storedIn(message.aiImageUrls)
    // Without `before`, the device is taken to have known the whole stored list, so the merge
    // finds nothing that others added.
    const seen = before === undefined ? newest : storedIn(before)
    const list = mergedList(newest, seen, storedIn(aiImageUrls), String)
    // A list that is already over the limit may stay as long as it is: with 1200 stored, 1200 or
    // fewer pass and 1201 fail. With 300 stored, the limit is 1000.
    if (list.length > Math.max(mostPictures, newest.length)) fail(400, longList(mostPictures))
    call.store.put(messages, { ...message, aiImageUrls: JSON.stringify(list) })
  },
)

/** The user's own wording of a recap. */
const rewriteRecap = endpoint(
  'POST',
  `${folder}/updateSummary`,
  { account: 'evenBanned', fields: { chatId: text, content: text }, before: wordsOf },
  ({ fields: { chatId, content }, ...call }) => {
    const message = requireMessage(call, chatId)
    // Keeps ordinary messages out: their rewording has more to do, as `rewrite` shows.
    if (!message.isSummary) fail(404, noMessage)
    // Only the text changes. The position and the span that the recap tells of stay, so it goes on
    // standing for the same messages.
    call.store.put(messages, { ...message, chatMessage: content })
  },
)

/** The passes of a shared chat's reply. */
const replay = endpoint(
  'GET',
  `${folder}/getReplay`,
  { fields: { chatId: text } },
  ({ fields: { chatId }, ...call }) => {
    // A message without passes gives an empty list, as the answer's type promises one.
    const { passBlocks = [], chatMessage } = requireMessage(call, chatId)
    const hasLifeline = isLifeline(chatMessage)
    return { passBlocks, namesHelp: namesHelp(chatMessage), hasLifeline }
  },
)

export const messageEndpoints = [rewrite, remove, pin, pinned, setImages, rewriteRecap, replay]
