import { loadTexts } from '@/i18n'
import { faults, playFault, replyFrames } from '../service/chat/turnFaults/sweep'
import type { Report } from './report'

/** One turn through every fault at every frame of its reply, with and without a record. */
export async function measure(report: Report) {
  await loadTexts(['session'])
  console.warn = () => {}
  let played = 0
  let lost = 0
  for (const fault of faults)
    for (let frame = 0; frame <= replyFrames; frame++)
      for (const plain of [false, true]) {
        const problems = await playFault({ fault, frame, plain })
        played += 1
        if (!problems.length) continue
        lost += 1
        console.error(fault, frame, plain ? 'without a record:' : 'recorded:', problems.join('; '))
      }
  report('turn-faults-played', played, 'turns')
  report('turn-faults-lost', lost, 'turns')
}
