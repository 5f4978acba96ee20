/*
 * Plays the bad days of seeds 1 to 50 in turn; a failure names its seed, which replays it.
 */
import { beforeAll, beforeEach, expect, test, vi } from 'vitest'
import { loadTexts } from '@/i18n'
import { playBadDay } from './badDay'

beforeAll(() => loadTexts(['stories']))
beforeEach(() => void vi.spyOn(console, 'warn').mockReturnValue())

test('messages survive a bad day', async () => {
  for (let seed = 1; seed <= 50; seed++) expect(await playBadDay(seed), `seed ${seed}`).toEqual([])
})
