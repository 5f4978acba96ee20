/*
 * Checks how far back `findMissed` reads, against 100 messages handed out in pages of ten.
 */
import { expect, test } from 'vitest'
import type { Message } from '../manager/client'
import { findMissed } from './findMissed'

const all = Array.from({ length: 100 }, (_, at) => ({ clientMsgID: `${at}`, sendTime: at + 1 }))

test.each([
  ['a page that was shown whole', all.slice(60, 80), 70],
  ['one message that came before any history', all.slice(95, 96), 90],
])('after %s, no more is read than what was missed', async (_, shown, oldest) => {
  // Ids equal positions: without `before` it gives 90 to 99, and with '90' it gives 80 to 89.
  const read = async (before = '100') =>
    all.slice(Math.max(0, Number(before) - 10), Number(before)) as Message[]
  const missed = await findMissed(read, shown as Message[])
  expect(missed).toEqual(all.slice(oldest))
})
