import { countUnicodeCodePoints } from '@/ui/format/codePoints'
import { requireConversation } from '../caller'
import { endpoint } from '../../frame/endpoint'
import { fail } from '../../frame/failure'
import { optional, text } from '../../frame/fields'
import { defineKind } from '../../store/kind'
import { changedElsewhere, tooLong } from './texts'

/** What a user has noted for the writer of a conversation. */
interface Notepad {
  conversationId: string
  content: string
}

export const notepads = defineKind<Notepad>({
  name: 'notepad',
  id: ({ conversationId }) => conversationId,
  owner: { kind: 'conversation', id: ({ conversationId }) => conversationId },
})

/** The longest notebook, in code points. */
export const maxLength = 10_000
/** From this length on, a notebook would end a discount for long chats. There is none here. */
const discountThreshold = 0

const folder = '/ai/character/conversation/notepad'

const read = endpoint(
  'GET',
  folder,
  { account: 'required', fields: { conversationId: text } },
  ({ fields: { conversationId }, ...call }) => {
    requireConversation(call, conversationId)
    const content = call.store.get(notepads, conversationId)?.content ?? ''
    return { content, maxLength, discountThreshold }
  },
)

const save = endpoint(
  'POST',
  `${folder}/save`,
  {
    account: 'evenBanned',
    // Older apps don't tell what they had before.
    fields: { conversationId: text, content: text, before: optional(text) },
  },
  ({ fields: { conversationId, content, before }, ...call }) => {
    requireConversation(call, conversationId)
    if (countUnicodeCodePoints(content) > maxLength)
      fail(400, tooLong, { errorCode: 'NOTEPAD_TOO_LONG' })
    const stored = call.store.get(notepads, conversationId)?.content ?? ''
    if (before !== undefined && ![before, content].includes(stored))
      fail(409, changedElsewhere, { errorCode: 'NOTEPAD_CHANGED', content: stored })
    call.store.put(notepads, { conversationId, content })
    return { content }
  },
)

export const notepadEndpoints = [read, save]
