/*
 * Runs the fault sweep and fifty seeded days, and expects no problem from either.
 */
import { beforeAll, beforeEach, expect, test, vi } from 'vitest'
import { loadTexts } from '@/i18n'
import { playBadDay } from './badDay'
import { accounts, faults, playFault } from './faultSweep'

/** Where a turn changes its state; the bench plays every frame. */
const frames = [0, 1, 2, 3, 4, 5, 30, 58, 59, 60]

beforeAll(() => loadTexts(['session']))
beforeEach(() => void vi.spyOn(console, 'warn').mockReturnValue())

test.each(faults)('a turn survives "%s", with and without a record', async (fault) => {
  // Ten frames and three kinds of account make thirty turns for a fault, each with its own clock,
  // service and device.
  for (const frame of frames)
    for (const account of accounts)
      expect(await playFault({ fault, frame, account }), `${frame} ${account}`).toEqual([])
})

test('messages survive a bad day', async () => {
  for (let seed = 1; seed <= 50; seed++) expect(await playBadDay(seed), `seed ${seed}`).toEqual([])
})
