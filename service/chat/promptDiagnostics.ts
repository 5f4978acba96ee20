import { buildPromptBreakdown, type ChatMessage } from '@/chat/session'
import { estimatePromptTokens } from '@/chat/session/breakdown/estimate'
import { withPercents } from '@/chat/session/breakdown/percent'
import { sumSizes, type BreakdownItem } from '@/chat/session/breakdown/report'
import { endpoint } from '../frame/endpoint'
import { text } from '../frame/fields'
import { directiveLists } from '../notes/directives'
import { notepads } from '../notes/notepad'
import { roles } from '../roles/role'
import { wordsIn } from '../roles/words'
import { requireConversation } from './caller'
import { messages } from './conversation'
import { turns } from './turns/turn'

/** What the prompt of the latest reply consisted of. */
export const promptDiagnostics = endpoint(
  'GET',
  '/ai/character/conversation/promptDiagnostics',
  { account: 'required', fields: { conversationId: text } },
  ({ fields: { conversationId }, ...call }) => {
    const { store, language } = call
    const { roleId } = requireConversation(call, conversationId)
    const role = store.get(roles, roleId)
    const chats = store.list(messages, { owner: conversationId })
    const asked = chats.findIndex(({ chatRole }) => chatRole === 'USER')
    const { items } = buildPromptBreakdown({
      role: role && {
        roleName: wordsIn(language, role.roleName),
        roleDetailDesc: wordsIn(language, role.roleDetailDesc),
      },
      currentInput: chats[asked]?.chatMessage,
      talkList: chats
        .slice(asked + 1)
        .map(({ chatMessage, isSummary }) => ({ content: chatMessage, isSummary }) as ChatMessage),
    })
    const notes = store.get(notepads, conversationId)?.content
    const directives = store.get(directiveLists, conversationId)?.list.map(({ text }) => text)
    const measured = withPercents(
      items.map((item) => {
        if (item.key === 'notepad' && notes) return measure(item, [notes])
        if (item.key === 'directive' && directives) return measure(item, directives)
        // No mods take part yet, and that is all there is to say about them.
        if (item.key === 'mod') return { ...item, available: true, detailsAvailable: true }
        return item
      }),
    )
    const [turn, ...earlier] = store.list(turns, { owner: conversationId })
    const points = turn?.points ?? 0
    return {
      schemaVersion: 2,
      supported: true,
      status: asked < 0 ? 'notReady' : 'ok',
      conversationId,
      roleId,
      model: chats[0]?.model ?? '',
      turnIndex: earlier.length,
      items: measured,
      total: sumSizes(measured),
      cache: { available: false, hitRate: 0, inputTokens: 0, readTokens: 0, writeTokens: 0 },
      billing: {
        available: points > 0,
        totalPoints: points,
        inputPoints: 0,
        cacheReadPoints: 0,
        outputPoints: points,
        cacheHitRate: 0,
      },
    }
  },
)

function measure(item: BreakdownItem, texts: string[]): BreakdownItem {
  const text = texts.join('\n')
  const [charCount, estimatedTokens] = [[...text].length, estimatePromptTokens(text)]
  return { ...item, sourceCount: texts.length, charCount, estimatedTokens }
}
