import { fork, type ChildProcess } from 'node:child_process'
import { createAccount } from '../service/frame/account'
import { openSession } from '../service/frame/sessions'
import { listedRoles } from '../service/roles/listedRole'
import { startService } from '../service/server'
import type { Store } from '../service/store/store'
import { appHeaders } from '../service/testing/testClient'
import { fill, inFolder } from './fullStore'
import type { Report } from './report'

const crowd = 200
const duration = 12_000

/** How much longer 200 people wait for the first word in a service with a thousand roles more. */
export async function measure(report: Report) {
  console.info = () => {}
  // The service's own code runs at its speed only after that.
  await firstWord(() => {})
  const alone = await firstWord(() => {})
  const full = await firstWord((store) => fill(store, 1000))
  report('service-crowd', Math.round((100 * full) / alone) / 100, 'x')
}

/** The median in milliseconds. */
async function firstWord(write: (store: Store) => void): Promise<number> {
  let told = {}
  const invite = (store: Store) => {
    write(store)
    told = {
      people: peopleOf(store),
      roles: listedRoles(store).map((role) => role.characterRoleId),
    }
  }
  return inFolder(invite, async (dataDir) => {
    const service = await startService({ port: 0, dataDir, dev: false })
    const people = fork('bench/crowd.mjs')
    try {
      people.send({ url: service.url, duration, ...told })
      return await answerOf(people)
    } finally {
      people.kill()
      await service.close()
    }
  })
}

/** The crowd ends with the first of its calls that fails, and has told of it. */
const answerOf = (people: ChildProcess) =>
  new Promise<number>((done, fail) => {
    people.once('message', done)
    people.once('exit', () => fail(new Error('A call of the crowd failed')))
  })

/** What their calls are sent with. */
const peopleOf = (store: Store) =>
  Array.from({ length: crowd }, () => {
    const { accountId } = createAccount(store, { score: 10_000 })
    return { ...appHeaders(), accountId, accountToken: openSession(store, accountId) }
  })
