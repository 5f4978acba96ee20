import { createService } from '../service/service'
import { playBadDay } from '../service/testing/authors/badDay'
import { buildApp } from '../service/testing/authors/openApp'
import { countFaults, type Report } from './report'

const badDays = 1000

/**
 * Days of two authors at one browser, with faults at random. Counts those after which a word that
 * somebody has typed is nowhere, or is shown to the other one.
 */
export async function measure(report: Report) {
  const { play, tell } = countFaults(report, 'author', 'days')
  const service = createService({ dataDir: ':memory:', dev: false })
  const startApp = await buildApp()
  for (let seed = 1; seed <= badDays; seed++)
    await play(`bad day ${seed}`, playBadDay(service, startApp, seed))
  tell()
}
