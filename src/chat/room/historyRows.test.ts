/*
 * Checks that a pass block with an unknown outcome is dropped from a stored reply, while a
 * well-formed one comes through unchanged.
 */
import { expect, test } from 'vitest'
import { rowsOfHistory } from './historyRows'

test('a stored reply shows again what the passes after it brought', () => {
  const done = { passType: 'state', outcome: 'ok', format: '', payload: 'Calm', usageRef: '1' }
  const passBlocks = [done, { outcome: 'unheard of' }]
  const chats = [{ chatId: 'a1', chatRole: 'AI', chatMessage: 'Good evening.', passBlocks }]
  const [row] = rowsOfHistory(chats, { role: '', user: '' })
  expect(row!.passBlocks).toEqual([done])
})
