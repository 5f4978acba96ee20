import { loadTexts } from '@/i18n'
import { playBadDay } from '../service/testing/chat/badDay'
import { accounts, faults, playFault, replyFrames } from '../service/testing/chat/faultSweep'
import { countFaults, type Report } from './report'

const badDays = 2000

/**
 * One turn through every fault at every frame of its reply, then series of them at random. Counts
 * those whose end differs from what the service stored.
 */
export async function measure(report: Report) {
  await loadTexts(['session'])
  console.warn = () => {}
  const { play, tell } = countFaults(report, 'turn', 'turns')
  for (const fault of faults)
    for (const account of accounts)
      for (let frame = 0; frame <= replyFrames; frame++)
        await play(`${account}, ${fault} at ${frame}`, playFault({ fault, frame, account }))
  for (let seed = 1; seed <= badDays; seed++) await play(`bad day ${seed}`, playBadDay(seed))
  tell()
}
