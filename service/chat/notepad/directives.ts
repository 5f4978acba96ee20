/*
 * Keeps a short list of lasting instructions for each conversation and lets its user read, add,
 * change and delete them. The whole list is one record, so each change reads it through `listOf`,
 * builds a new array and puts that back under the same conversation id. `listOf` also checks that
 * the caller may use the conversation, which is why it runs before anything else in each handler.
 * A change answers with the full new list, so the app need not read again.
 */
import { randomUUID } from 'node:crypto'
import { requireConversation, type Calling } from '../caller'
import { endpoint } from '../../frame/endpoint'
import { fail } from '../../frame/failure'
import { text } from '../../frame/fields'
import { defineKind } from '../../store/kind'
import { refused } from './texts'

interface Directive {
  sourceId: string
  text: string
  /**
   * `add` writes 'manual'; no endpoint here writes 'ai'.
   */
  origin: 'manual' | 'ai'
}

/** The lasting instructions of one conversation. */
interface DirectiveList {
  conversationId: string
  list: Directive[]
}

export const directiveLists = defineKind<DirectiveList>({
  name: 'directives',
  // One record per conversation: a put replaces the whole list, so it must carry the entries that
  // did not change too.
  id: ({ conversationId }) => conversationId,
  owner: { kind: 'conversation', id: ({ conversationId }) => conversationId },
})

const maxCount = 10
const maxLength = 200
const folder = '/ai/character/conversation'
const conversation = { conversationId: text }

/** The app has its own sentence for each code, so `error` holds that, and no sentence. */
const refuse = (error: `DIRECTIVE_${string}`) => fail(400, refused, { error })

/**
 * A conversation without a record counts as one with an empty list, so the first `add` needs no
 * set-up.
 */
const listOf = (call: Calling, conversationId: string) => {
  requireConversation(call, conversationId)
  return call.store.get(directiveLists, conversationId)?.list ?? []
}

const read = endpoint(
  'GET',
  `${folder}/userDirectives`,
  { account: 'required', fields: conversation },
  ({ fields: { conversationId }, ...call }) => ({
    list: listOf(call, conversationId),
    maxCount,
    maxLength,
  }),
)

const add = endpoint(
  'POST',
  `${folder}/userDirective/add`,
  { account: 'evenBanned', fields: { ...conversation, text } },
  ({ fields: { conversationId, text }, ...call }) => {
    const before = listOf(call, conversationId)
    // With 9 stored one more fits, with 10 the next is refused. `refuse` ends the request, so
    // nothing below it runs and the stored list stays as it was.
    if (before.length >= maxCount) refuse('DIRECTIVE_LIMIT_REACHED')
    checkText(text)
    const list = [...before, { sourceId: randomUUID(), text, origin: 'manual' as const }]
    call.store.put(directiveLists, { conversationId, list })
    return { list }
  },
)

const update = endpoint(
  'POST',
  `${folder}/userDirective/update`,
  { account: 'evenBanned', fields: { ...conversation, sourceId: text, text } },
  ({ fields: { conversationId, sourceId, text }, ...call }) => {
    const before = listOf(call, conversationId)
    if (!before.some((one) => one.sourceId === sourceId)) refuse('DIRECTIVE_NOT_FOUND')
    checkText(text)
    // Keeps the place, `sourceId` and `origin` of the entry and changes its text alone.
    const list = before.map((one) => (one.sourceId === sourceId ? { ...one, text } : one))
    call.store.put(directiveLists, { conversationId, list })
    return { list }
  },
)

const remove = endpoint(
  'POST',
  `${folder}/userDirective/delete`,
  { account: 'evenBanned', fields: { ...conversation, sourceId: text } },
  ({ fields: { conversationId, sourceId }, ...call }) => {
    // An id that is not in the list is no error: the same list is stored and answered, so a
    // repeated delete succeeds.
    const list = listOf(call, conversationId).filter((one) => one.sourceId !== sourceId)
    call.store.put(directiveLists, { conversationId, list })
    return { list }
  },
)

/**
 * Shared by `add` and `update`, and called before the put in both. The length counts UTF-16 units,
 * not code points as in the notepad: an emoji such as 😀 takes two, so 100 of them fill the 200.
 */
function checkText(text: string) {
  if (!text.trim()) refuse('DIRECTIVE_EMPTY')
  if (text.length > maxLength) refuse('DIRECTIVE_TOO_LONG')
  if (/[<>]/.test(text)) refuse('DIRECTIVE_INVALID_CHARS')
}

export const directiveEndpoints = [read, add, update, remove]
