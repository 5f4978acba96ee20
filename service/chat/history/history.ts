import { plainAccounts } from '../../frame/caller'
import { endpoint } from '../../frame/endpoint'
import { count, flag, optional, rowCount, text } from '../../frame/fields'
import { namesHelp } from '../../hearing/comfort'
import { footprintOf } from '../writer/prompt/footprint'
import type { Store } from '../../store/store'
import { requireConversation } from '../caller'
import { lastMessage, messages, readable, type Message } from '../message'
import { operationList } from '../turns/operations'
import { followedTurns, turnsCalled, type Turn } from '../turns/turn'

export const historyMessageList = endpoint(
  'GET',
  '/ai/character/conversation/historyMessageList',
  {
    fields: {
      conversationId: text,
      pageNum: count,
      pageSize: rowCount,
      supportsOperationOutcome: optional(flag),
    },
  },
  ({ fields: { conversationId, pageNum, pageSize, supportsOperationOutcome }, ...call }) => {
    const { store, account, language, origin } = call
    const { roleId, hasLifeline } = requireConversation(call, conversationId)
    // A recap that stands last is left out until the next message, which moves it.
    const first = lastMessage(store, conversationId)?.isSummary ? 1 : 0
    const offset = first + (pageNum - 1) * pageSize
    const found = store.list(messages, { owner: conversationId, limit: pageSize + 1, offset })
    const chats = found.slice(0, pageSize)
    const follows = supportsOperationOutcome && !plainAccounts(store).has(account?.accountId ?? '')
    return {
      chats: chats.map((chat) => ({
        ...readable(chat, origin),
        namesHelp: namesHelp(chat.chatMessage),
        // Told with every message, so that the app knows it from any page: it offers nothing for
        // sale in such a chat.
        hasLifeline: hasLifeline === true,
      })),
      hasNextPage: found.length > pageSize,
      ...(account &&
        pageNum === 1 && { contextFootprint: footprintOf(store, account, roleId, language) }),
      ...(follows && outcomesOf(store, conversationId, chats, pageNum === 1)),
    }
  },
)

/**
 * The operations that the page's replies came from. One that left no reply shows only while it is
 * the newest: it tells how the conversation stands, not how it went.
 */
function outcomesOf(store: Store, conversationId: string, chats: Message[], isNewest: boolean) {
  const newest = isNewest ? followedTurns(store, conversationId, 1) : []
  const ofReplies = chats.flatMap(({ chatId }) =>
    turnsCalled(store, conversationId, 'operation.assistantChatId', chatId),
  )
  const isOther = ({ operation }: Turn) =>
    operation.operationId !== newest[0]?.operation.operationId
  const ofPage = [...newest, ...ofReplies.filter((turn) => turn.followed && isOther(turn))]
  const prepared = ofPage.filter((turn) => turn.prepSteps.length > 0)
  return {
    ...operationList(ofPage),
    agentPrepTraces: Object.fromEntries(
      prepared.map(({ operation, prepSteps }) => [operation.operationId, prepSteps]),
    ),
  }
}
