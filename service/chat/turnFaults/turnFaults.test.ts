/*
 * Runs each fault at ten frames of a turn, with and without operation records, and expects no
 * problems. The label of each check names the frame and the flag that failed.
 */
import { beforeAll, beforeEach, expect, test, vi } from 'vitest'
import { loadTexts } from '@/i18n'
import { faults, playFault } from './sweep'

/** Where a turn changes its state; the bench plays every frame. */
const frames = [0, 1, 2, 3, 4, 5, 30, 59, 60, 61]

beforeAll(() => loadTexts(['session']))
beforeEach(() => void vi.spyOn(console, 'warn').mockReturnValue())

test.each(faults)('a turn survives "%s", with and without a record', async (fault) => {
  for (const frame of frames)
    for (const plain of [false, true])
      expect(await playFault({ fault, frame, plain }), `${frame} ${plain}`).toEqual([])
})
