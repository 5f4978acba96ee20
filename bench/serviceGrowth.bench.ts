/*
 * Compares how long the same requests take on a store filled with 20,000 and on one filled with
 * 100, and reports the worst ratio. Each store gets a service of its own, whose requests run in
 * the process without a network. Per request the median of the kept rounds counts, and the two
 * lists of medians are matched by position.
 */
import { createAccount } from '../service/frame/account'
import { openSession } from '../service/frame/sessions'
import { createService } from '../service/service'
import { readOutlines } from '../service/store/outline'
import { appHeaders } from '../service/testing/testClient'
import { fill, inFolder } from './fullStore'
import type { Report } from './report'

/**
 * Keep this even: the median is read at index rounds / 2, and half of an odd number is no index.
 */
const rounds = 20
/** Until the service's own code runs at its speed. */
const firstRounds = 20
const folder = '/ai/character'

/** What people ask for all day. */
const calls = [
  `${folder}/ranking/v2/author/volume?offset=0&limit=10`,
  `${folder}/ranking/v2/hot/all?offset=0&limit=10`,
  '/ai/mod/mine',
  `${folder}/user/publicInfo?accountId=2001`,
  '/ai/mod/market/search?sort=recommended&limit=20',
  '/ai/mod/market/reviews?modId=honest-dice&sort=helpful&limit=20',
  `${folder}/comment/list?roleId=bai-fox&pageNum=1&pageSize=20`,
  `${folder}/recommend/v2?type=recommend&pageNum=1&pageSize=10`,
  `${folder}/recommend/featured?pageNum=1&pageSize=10`,
  `${folder}/ranking?pageNum=1&pageSize=10`,
  `${folder}/recommend/byTag/v2?tag=romance&pageSize=10`,
  `${folder}/community/search?label=lantern&pageNum=1&pageSize=10`,
  `${folder}/conversation/unified?pageNum=1&pageSize=20`,
  `${folder}/interaction/unread-count`,
  '/ai/campaign/progress',
]

/** How much longer calls take in a service of some years than in one of some days. */
export async function measure(report: Report) {
  console.info = () => {}
  const times = await inFolder((store) => fill(store, 20_000), timesOf)
  const usual = await inFolder((store) => fill(store, 100), timesOf)
  // Both runs push their times in the same order, so one index means the same request in both.
  const ratios = times.map((time, index) => time / usual[index]!)
  report('service-growth', Math.round(100 * Math.max(...ratios)) / 100, 'x')
}

async function timesOf(dataDir: string): Promise<number[]> {
  const { app, store } = createService({ dataDir, dev: false })
  readOutlines(store)
  const headersOf = (accountId: string) => ({
    ...appHeaders(),
    accountId,
    accountToken: openSession(store, accountId),
  })
  const member = headersOf('1001')
  const times: number[] = []
  for (const path of calls) times.push(await medianOf(() => app.request(path, { headers: member })))
  // Deleting uses up the account, so each round creates and signs in a new one. That work falls
  // into the measured time as well.
  const leave = () => {
    const headers = headersOf(createAccount(store, {}).accountId)
    return app.request(`${folder}/deleteAccount`, { method: 'POST', headers })
  }
  times.push(await medianOf(leave))
  store.close()
  return times
}

async function medianOf(ask: () => Response | Promise<Response>): Promise<number> {
  const times: number[] = []
  // Rounds -20 to -1 only warm up; 0 to 19 are kept.
  for (let round = -firstRounds; round < rounds; round++) {
    const start = performance.now()
    const answer = await ask()
    // The clock stops after the body is read, so writing it counts too.
    await answer.text()
    if (round >= 0) times.push(performance.now() - start)
    // Thrown in warm-up rounds too, so a quick error can't pass for a quick answer.
    if (!answer.ok) throw new Error(`${answer.status}: ${answer.url}`)
  }
  return times.sort((one, other) => one - other)[rounds / 2]!
}
