import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { openSession } from '../service/frame/sessions'
import { createService } from '../service/service'
import { appHeaders } from '../service/testing/testClient'
import { fill } from './fullStore'
import type { Report } from './report'

const rounds = 20
const folder = '/ai/character'

/** What people ask for all day. */
const calls: Record<string, string> = {
  rankedAuthors: `${folder}/ranking/v2/author/volume?offset=0&limit=10`,
  rankedRoles: `${folder}/ranking/v2/hot/all?offset=0&limit=10`,
  ownMods: '/ai/mod/mine',
  author: `${folder}/user/publicInfo?accountId=2001`,
  modMarket: '/ai/mod/market/search?sort=recommended&limit=20',
  forYou: `${folder}/recommend/v2?type=recommend&pageNum=1&pageSize=10`,
  featured: `${folder}/recommend/featured?pageNum=1&pageSize=10`,
  trending: `${folder}/ranking?pageNum=1&pageSize=10`,
  byTag: `${folder}/recommend/byTag/v2?tag=romance&pageSize=10`,
  search: `${folder}/community/search?label=lantern&pageNum=1&pageSize=10`,
  chats: `${folder}/conversation/unified?pageNum=1&pageSize=20`,
  inbox: `${folder}/interaction/unread-count`,
  league: '/ai/campaign/progress',
}

/** How much longer calls take in a service of some years than in a new one. */
export async function measure(report: Report) {
  console.info = () => {}
  const dataDir = mkdtempSync(join(tmpdir(), 'velmora-'))
  const full = createService({ dataDir, dev: false })
  fill(full.store, 20_000)
  const seeded = createService({ dataDir: ':memory:', dev: false })
  let largest = 0
  for (const [name, path] of Object.entries(calls)) {
    const ratio = (await timeOf(full, path)) / (await timeOf(seeded, path))
    largest = Math.max(largest, ratio)
  }
  report('service-growth', Math.round(largest * 100) / 100, 'x')
  full.store.close()
  rmSync(dataDir, { recursive: true })
}

type Service = ReturnType<typeof createService>

async function timeOf({ app, store }: Service, path: string): Promise<number> {
  const accountId = '1001'
  const headers = { ...appHeaders(), accountId, accountToken: openSession(store, accountId) }
  const times: number[] = []
  for (let round = 0; round < rounds; round++) {
    const start = performance.now()
    const answer = await app.request(path, { headers })
    await answer.text()
    times.push(performance.now() - start)
    if (!answer.ok) throw new Error(`${path} answered ${answer.status}`)
  }
  return times.sort((one, other) => one - other)[rounds / 2]!
}
