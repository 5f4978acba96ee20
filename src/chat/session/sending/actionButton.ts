import type { SessionView } from '../state/view'
import { findResumableAgentOperation } from '../timeline/interruptedAgent'

export type ChatActionButtonState = 'stop' | 'compacting' | 'continue' | 'send' | 'send-disabled'

type Shown = Pick<SessionView, 'isStreamActive' | 'compactStatus' | 'knownOperations'>

/** What the one button of the composer does. A turn that can be resumed goes before typed text. */
export function resolveChatActionButtonState(
  { isStreamActive, compactStatus, knownOperations }: Shown,
  hasContent: boolean,
): ChatActionButtonState {
  if (isStreamActive) return 'stop'
  if (compactStatus === 'compacting') return 'compacting'
  if (findResumableAgentOperation(knownOperations)) return 'continue'
  return hasContent ? 'send' : 'send-disabled'
}
