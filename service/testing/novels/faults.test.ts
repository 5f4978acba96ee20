/*
 * Plays novels through each listed fault at each pace, then through forty seeded bad days. The
 * players return what went wrong, so an empty list is a pass.
 */
import { beforeAll, beforeEach, expect, test, vi } from 'vitest'
import { loadTexts } from '@/i18n'
import { playBadDay } from './badDay'
import { callsOfStory, faults, paces, playNovel } from './faultSweep'

beforeAll(() => loadTexts(['novels']))
beforeEach(() => void vi.spyOn(console, 'warn').mockReturnValue())

test.each(faults)('a story survives "%s"', async (fault) => {
  for (const pace of paces)
    for (let call = 0; call < callsOfStory; call += 3) {
      // Steps of three still reach all four events: calls 0, 3, 6 and 9 give 0, 3, 2 and 1.
      const one = { fault, call, event: call % 4, pace }
      expect(await playNovel(one), JSON.stringify(one)).toEqual([])
    }
})

test('a story survives a bad day', async () => {
  for (let seed = 1; seed <= 40; seed++) expect(await playBadDay(seed), `day ${seed}`).toEqual([])
})
