export * from './breakdown/donut'
export { buildPromptBreakdown } from './breakdown/estimate'
export * from './breakdown/focus'
export { promptBreakdownModDisplayName, resolvePromptBreakdownLocale } from './breakdown/names'
export { BREAKDOWN_META, type PromptBreakdownReport } from './breakdown/report'
export { createPromptDiagnosticsRequestGate } from './breakdown/requestGate'
export { resolveChatErrorPresentation, resolveChatErrorTypeFromFailure } from './errors'
export * from './handOff/manualEdit'
export * from './handOff/memoryDelete'
export * from './handOff/userDefineSaved'
export {
  applyReplayPassBlocks,
  getPassBlockPresentation,
  type PassBlock,
} from './multiPass/passBlock'
export * from './multiPass/preference'
export { prepStepText, type PrepStep } from './multiPass/prepStep'
export { nextBubbleId } from './timeline/bubbleId'
export * from './timeline/canonical'
export type { ChatMessage } from './timeline/message'
export { createRewriteSnapshot, createRewriteSnapshotForAI } from './timeline/rewriteSnapshot'
export * from './timeline/terminalActions'
