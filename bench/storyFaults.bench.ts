import { loadTexts } from '@/i18n'
import { playBadDay } from '../service/testing/stories/badDay'
import { countFaults, type Report } from './report'

const badDays = 2000

/**
 * Days of a reader with two devices, with faults at random. Counts those after which a message is
 * lost, told twice or paid wrongly.
 */
export async function measure(report: Report) {
  await loadTexts(['stories'])
  console.warn = () => {}
  const { play, tell } = countFaults(report, 'story', 'days')
  for (let seed = 1; seed <= badDays; seed++) await play(`bad day ${seed}`, playBadDay(seed))
  tell()
}
