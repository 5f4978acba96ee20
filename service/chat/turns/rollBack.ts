/*
 * Rolls a conversation back to a named message. The checks run first and write nothing; then one
 * transaction takes back what followed the message, renews the conversation's time and stores a
 * finished turn of kind 'backward'. That stored turn is also how a repeated request is recognised
 * later.
 */
import { randomUUID } from 'node:crypto'
import { endpoint } from '../../frame/endpoint'
import { fail } from '../../frame/failure'
import { optional, text } from '../../frame/fields'
import { requireConversation } from '../caller'
import { chatOf } from './chatOf'
import { conversations } from '../../roles/conversation'
import { takeBackAfter } from '../memory'
import { hasNews, messages } from '../message'
import { noMessage, stillWriting, wentOnElsewhere } from '../texts'
import { turns, turnsCalled } from './turn'

/** The named message becomes the last one. Its conversation becomes the one that goes on. */
export const rollBack = endpoint(
  'POST',
  '/ai/character/role/loadConversation',
  {
    account: 'evenBanned',
    fields: {
      conversationId: text,
      chatId: text,
      clientOperationID: optional(text),
      newestChatId: optional(text),
    },
  },
  ({ fields: { conversationId, chatId, clientOperationID, newestChatId }, ...call }) => {
    const { store } = call
    const { clock } = chatOf(store).surroundings
    const conversation = requireConversation(call, conversationId)
    const done = { status: 'completed' }
    const name = 'operation.clientOperationId'
    // A repeat must be caught before the other checks and the rollback: it would otherwise also
    // take back what was said since the first request. Requests without an id aren't recognised as
    // repeats.
    if (clientOperationID && turnsCalled(store, conversationId, name, clientOperationID).length)
      return done
    // A reply still being written would be stored after the rollback, or find its source message
    // gone.
    if (chatOf(store).replyIn(conversationId))
      fail(409, stillWriting, { errorCode: 'mutation_in_progress' })
    if (newestChatId && hasNews(store, conversationId, { newestChatId, target: chatId }))
      fail(409, wentOnElsewhere, { errorCode: 'rewrite_target_not_latest' })
    // The lookup goes by message id alone, so this comparison turns away both an unknown message
    // and one from another conversation.
    const target = store.get(messages, chatId)
    if (target?.conversationId !== conversationId)
      return fail(409, noMessage, { errorCode: 'rollback_target_missing' })

    const time = new Date(clock.now()).toISOString()
    store.transaction(() => {
      takeBackAfter(store, target)
      store.put(conversations, { ...conversation, lastUpdateTime: time })
      // The turn is complete from its start, so both times are the same and the version stays 1.
      // Being followed, it is listed among the turns that callers may see.
      store.put(turns, {
        operation: {
          operationId: randomUUID(),
          clientOperationId: clientOperationID ?? '',
          conversationId,
          kind: 'backward',
          state: 'completed',
          version: 1,
          acceptedAt: time,
          terminalAt: time,
          lastUpdateTime: time,
          agentTurn: false,
          sourceChatId: chatId,
        },
        clientTurnId: '',
        followed: true,
        prepSteps: [],
      })
    })
    return done
  },
)
