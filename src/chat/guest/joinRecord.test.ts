/*
 * Checks how the rows on the page are joined with those of the record when a chat is opened again.
 * Texts serve as ids and carry the state: "U" begins a user's row, "…" ends an unfinished reply
 * and "?" an unsent message.
 */
import { expect, test } from 'vitest'
import type { GuestRow } from './GuestChat'
import { joinRecord } from './joinRecord'

const row = (text: string): GuestRow => ({
  id: text,
  type: text.startsWith('U') ? 1 : 0,
  content: text,
  chatFinish: !text.endsWith('…'),
  isUnsent: text.endsWith('?'),
})

test.each([
  ['nothing was under way', ['Hi'], ['Hi', 'U1', 'A1'], ['Hi', 'U1', 'A1']],
  ['a message waits', ['Hi', 'U2?'], ['Hi', 'U1', 'A1'], ['Hi', 'U1', 'A1', 'U2?']],
  ['its reply is written', ['U1', '…', 'U2?'], ['Hi', 'U1'], ['Hi', 'U1', '…', 'U2?']],
  ['it may still arrive', ['Hi', 'U1', '…'], ['Hi', 'U0', 'A0'], ['Hi', 'U0', 'A0', 'U1', '…']],
  ['it went on elsewhere', ['U1', '…'], ['U1', 'A1', 'U2', 'A2'], ['U1', 'A1…', 'U2', 'A2']],
])('a chat opened again: %s', (_, shown, stored, expected) => {
  const rows = stored.map(row)
  const record = rows.map(({ id, type, content }) => ({
    chatId: String(id),
    chatRole: type ? 'USER' : 'AI',
    chatMessage: content,
  }))
  const joined = joinRecord(shown.map(row), rows, record.reverse())
  // In the last case A1 comes from the record as finished, and joinRecord opens it again. Its text
  // has no "…", so the mark is added here to make that visible.
  const isUnfinished = ({ chatFinish, content }: GuestRow) => !chatFinish && !content.endsWith('…')
  expect(joined.map((one) => one.content + (isUnfinished(one) ? '…' : ''))).toEqual(expected)
})
