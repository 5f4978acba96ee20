export { resolveChatActionButtonState, type ChatActionButtonState } from './sending/actionButton'
export * from './breakdown/donut'
export { buildPromptBreakdown } from './breakdown/estimate'
export { promptBreakdownModDisplayName, resolvePromptBreakdownLocale } from './breakdown/names'
export { BREAKDOWN_META, type PromptBreakdownReport } from './breakdown/report'
export {
  resolveChatErrorMessage,
  resolveChatErrorPresentation,
  resolveChatErrorTypeFromFailure,
} from './turn/errors'
export * from './handOff/manualEdit'
export * from './handOff/memoryDelete'
export * from './handOff/userDefineSaved'
export { fieldsOf, isFields, textOf, type Fields } from './fields'
export { getPassBlockPresentation, normalizePassBlock, type PassBlock } from './multiPass/passBlock'
export * from './multiPass/preference'
export { nextBubbleId } from './timeline/bubbleId'
export {
  isLatestCanonicalAIId,
  latestCanonicalAIIndex,
  replaceLatestCanonicalAI,
  shouldKeepPersistedHistoryBubble,
} from './timeline/latestReply'
export type { ChatMessage } from './timeline/message'
export { applyReplayPassBlocks, attachPassBlock } from './timeline/passBlocks'
export { createRewriteSnapshot, createRewriteSnapshotForAI } from './timeline/rewriteSnapshot'
export {
  isTerminalActionAllowed,
  resolveOperationRetryAction,
  resolvePreAdmissionRetryAction,
  retryModeForAI,
  terminalServerActionFor,
  terminalUIActionsFromAllowedActions,
  type RetryAction,
  type TerminalAction,
} from './timeline/terminalActions'
export { chatIdOf, isSameMessage, isStored, isUserRow, matchesId } from './timeline/rows'
export { readFrame, type StreamEvent } from './stream/frame'
export { openChatSocket } from './surroundings/chatSocket'
export { leaveGuestTurn } from './visits/guestTurn'
export { ChatSession } from './ChatSession'
export { defaultModel } from './progress/reports'
export type { ChatRoomHost } from './surroundings/host'
export type { TurnRequest } from './sending/turnRequest'
export { createSessionView, type SessionView } from './state/view'
