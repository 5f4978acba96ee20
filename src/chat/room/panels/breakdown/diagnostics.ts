import { shallowReactive } from 'vue'
import { load } from '@/api/load'
import type { PromptBreakdownReport } from '@/chat/session'
import type { ChatRoom } from '../../room'

export type BreakdownItem = PromptBreakdownReport['items'][number]

/** What the service has told of a conversation's latest prompt. It outlives the sheet. */
export interface Diagnostics {
  readonly conversationId: string
  /** As received. */
  report?: object
  load: 'idle' | 'loading' | 'failed'
  activeKey?: BreakdownItem['key']
}

const known = new WeakMap<ChatRoom, Diagnostics>()

/** Those of another conversation are forgotten, and an answer on its way to them with them. */
export function diagnosticsOf(room: ChatRoom): Diagnostics {
  const { conversationId } = room
  const before = known.get(room)
  if (before?.conversationId === conversationId) return before
  const diagnostics = shallowReactive<Diagnostics>({ conversationId, load: 'idle' })
  known.set(room, diagnostics)
  return diagnostics
}

/** Asks anew. Until there is an answer, and when there is none, the last report stays. */
export async function refreshDiagnostics(diagnostics: Diagnostics) {
  const { conversationId } = diagnostics
  if (!conversationId || diagnostics.load === 'loading') return
  diagnostics.load = 'loading'
  const report = await load(
    '/ai/character/conversation/promptDiagnostics',
    { conversationId, breakdownVersion: 2 },
    { timeout: 8000 },
  ).catch((error: unknown) => console.warn('The context usage did not load:', error))
  if (report) diagnostics.report = report
  diagnostics.load = diagnostics.report ? 'idle' : 'failed'
}
