import type { OperationKind } from '../turn/kind'
import {
  clearOperationCandidateMarker,
  findOperationCandidate,
  removeOperationCandidate,
  removeOwnedTurnBubbles,
} from './candidate'
import type { ChatMessage } from './message'
import {
  commitRewriteCandidate,
  restoreRewriteCandidate,
  type RewriteSnapshot,
} from './rewriteSnapshot'

/** What the timeline has to know of a turn to end it. */
interface TurnOnTimeline {
  userBubbleId: string
  aiBubbleId: string
  operationKind: OperationKind
  rewriteSnapshot: RewriteSnapshot | null
}

type Timeline = readonly ChatMessage[]

/** How much of a stopped rewrite must stand for it to replace the reply before it. */
const keptGraphemes = 5

/** Takes a turn off the timeline. What it was to replace stands again. */
export function settleZeroOutputTerminalFailure(
  timeline: Timeline,
  turn: TurnOnTimeline | null,
): ChatMessage[] {
  switch (turn?.operationKind) {
    case undefined:
      return [...timeline]
    case 'rewrite':
    case 'retry_generation':
      return restoreRewriteCandidate(timeline, turn.rewriteSnapshot, turn.aiBubbleId)
    case 'continue':
      return removeOperationCandidate(timeline, turn.aiBubbleId)
    case 'send':
      return removeOwnedTurnBubbles(timeline, turn)
  }
}

/** Ends a stopped turn at once, before the server's record tells how it really ended. */
export function settleOptimisticDurableUserStop(
  timeline: Timeline,
  turn: TurnOnTimeline,
  hasOutput: boolean,
): ChatMessage[] {
  const { operationKind: kind, rewriteSnapshot, aiBubbleId } = turn
  const isTooShort = kind === 'rewrite' && !hasEnoughOutput(timeline, aiBubbleId)
  if (!hasOutput || isTooShort) return settleZeroOutputTerminalFailure(timeline, turn)
  if (kind === 'rewrite' || kind === 'retry_generation') {
    const commit = commitRewriteCandidate(timeline, rewriteSnapshot, aiBubbleId)
    if (commit.committed) return commit.messages
  }
  return clearOperationCandidateMarker(timeline, aiBubbleId)
}

function hasEnoughOutput(timeline: Timeline, aiBubbleId: string): boolean {
  const row = findOperationCandidate(timeline, aiBubbleId)
  return [row?.content, row?.thinkingContent].some(
    (text) => countGraphemes(text?.trim() ?? '') >= keptGraphemes,
  )
}

function countGraphemes(text: string): number {
  // The start of a long text is enough: nobody asks for more than `keptGraphemes`.
  const start = text.slice(0, 200)
  if (typeof Intl.Segmenter !== 'function') return [...start].length
  return [...new Intl.Segmenter().segment(start)].length
}
