import { loadTexts } from '@/i18n'
import { playBadDay } from '../service/testing/novels/badDay'
import {
  callsOfStory,
  eventsOfTurn,
  faults,
  paces,
  playNovel,
} from '../service/testing/novels/faultSweep'
import { countFaults, type Report } from './report'

const badDays = 500

/**
 * One story through every fault at every call, and for streams after every event, then series of them at
 * random. Counts those
 * after which the player has missed, repeated or paid anything wrongly.
 */
export async function measure(report: Report) {
  await loadTexts(['novels'])
  console.warn = () => {}
  const { play, tell } = countFaults(report, 'novel', 'stories')
  for (const fault of faults)
    for (const pace of paces)
      for (let call = 0; call < callsOfStory; call++)
        for (let event = 0; event <= eventsOfTurn; event++) {
          if (event && fault !== 'cut' && fault !== 'reload') continue
          const one = { fault, call, event, pace }
          await play(JSON.stringify(one), playNovel(one))
        }
  for (let seed = 1; seed <= badDays; seed++) await play(`bad day ${seed}`, playBadDay(seed))
  tell()
}
