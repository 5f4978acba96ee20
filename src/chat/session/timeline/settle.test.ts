/*
 * Builds short timelines from text rows, puts the turn's own reply a9 at the end, and checks which
 * ids are left once the turn is committed, restored or stopped. The snapshot is taken first and
 * handed to the settling call, which may then get fewer rows than the snapshot saw. Order counts
 * too, since ids are compared as one joined string.
 */
import { expect, test } from 'vitest'
import type { OperationKind } from '../turn/kind'
import { latestCanonicalAIIndex } from './latestReply'
import {
  commitRewriteCandidate,
  createRewriteSnapshotForAI,
  createRewriteSnapshotForTarget,
  restoreRewriteCandidate,
} from './rewriteSnapshot'
import { settleOptimisticDurableUserStop } from './settle'
import { idsOf, rowsOf } from './testRows'

/**
 * The marker equals the row's own id, which makes a9 the unfinished candidate of its turn.
 */
const candidate = (content: string) => ({ ...rowsOf('a9')[0]!, operationBubbleId: 'a9', content })
const [error] = rowsOf('a3 Oops')

test('a new reply takes the place of the old one and of all that followed it but the last recap', () => {
  const [erased, recap] = rowsOf('a3 They met', 'a4 They met').map((row) => ({
    ...row,
    isSummary: true,
  }))
  // Both the erased recap and the error carry the id a3, so "u1 a4 a9" shows that neither
  // survives.
  const rows = [...rowsOf('u1 Hi', 'a2 Hello'), erased!, error!, recap!, candidate('Good day')]
  const snapshot = createRewriteSnapshotForTarget(rows, 'u1')
  const { messages } = commitRewriteCandidate(rows, snapshot, 'a9')
  expect(idsOf(messages)).toBe('u1 a4 a9')
  expect(messages.at(-1)).not.toHaveProperty('operationBubbleId')

  // Blank output is refused even though the snapshot is good: a single space doesn't count as
  // content.
  const empty = commitRewriteCandidate([...rows.slice(0, 3), candidate(' ')], snapshot, 'a9')
  expect(empty).toMatchObject({ committed: false, reason: 'ineligible_output' })
})

test('a new reply that comes to nothing brings the old rows back', () => {
  const rows = rowsOf('u1 Hi', 'a2 Hello', 'u3 And?', 'a4 Well')
  const snapshot = createRewriteSnapshotForAI(rows, 3)
  const restored = (before: typeof rows) =>
    idsOf(restoreRewriteCandidate([...before, candidate('')], snapshot, 'a9'))
  expect(restored(rows)).toBe('u1 a2 u3 a4')
  expect(restored(rows.slice(0, 2))).toBe('u1 a2 u3 a4')
  // Here a2 is gone as well and stays gone: the snapshot brings back the reply a4 and its message
  // u3, not the rows before them.
  expect(restored(rows.slice(0, 1))).toBe('u1 u3 a4')
})

// A stopped rewrite must reach five graphemes to replace the old reply: "Four" has 4 and is
// dropped, "Fives" has 5 and stays. Each family emoji is several code points but one grapheme, so
// four of them fall short. A retry has no such floor, so "Go" is enough.
test.each<[OperationKind, string, string]>([
  ['send', '', 'u1 a2'],
  ['send', 'Go', 'u1 a2 u3 a9'],
  ['rewrite', 'Four', 'u1 a2 u3'],
  ['rewrite', '👨‍👩‍👧👨‍👩‍👧👨‍👩‍👧👨‍👩‍👧', 'u1 a2 u3'],
  ['rewrite', 'Fives', 'u1 a9'],
  ['retry_generation', 'Go', 'u1 a9'],
  ['continue', '', 'u1 a2 u3'],
  ['continue', 'Go', 'u1 a2 u3 a9'],
])('a %s stopped after "%s" leaves %s', (operationKind, content, left) => {
  const rows = [...rowsOf('u1 Hi', 'a2 Hello', 'u3 Go on'), candidate(content)]
  const rewriteSnapshot = createRewriteSnapshotForAI(rows, 1)
  // A send brought u3 along, so u3 leaves with an empty reply; in the other kinds it was there
  // before the turn.
  const userBubbleId = operationKind === 'send' ? 'u3' : ''
  const turn = { operationKind, rewriteSnapshot, userBubbleId, aiBubbleId: 'a9' }
  expect(idsOf(settleOptimisticDurableUserStop(rows, turn, !!content))).toBe(left)
})

test.each([
  ['a reply', rowsOf('u1 Hi', 'a2 Hello'), 1],
  ['a message', rowsOf('a0 Hello', 'u1 Hi'), -1],
  ['a failed reply', [...rowsOf('u1 Hi', 'a2 Hello'), { ...error!, finishReason: 'Error' }], 1],
  ['a reply under way', [...rowsOf('u1 Hi', 'a2 Hello', 'u3'), candidate('Go')], -1],
])('after %s the latest reply is row %#', (_, rows, index) => {
  expect(latestCanonicalAIIndex(rows)).toBe(index)
})
