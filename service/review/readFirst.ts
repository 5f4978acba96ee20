import type { Account } from '../frame/account'
import type { Asker } from '../frame/endpoint'
import { patience } from '../model/patience'
import { ModelQueue, QueuedReply } from '../model/ModelQueue'
import type { Role } from '../roles/role'
import { memory } from '../store/memory'
import { askForOpinion, wordsOf, type Reading } from './opinion'

/** The app asks for its verdict for seven minutes. */
const longestReading = 6 * 60_000

const queues = memory(() => new ModelQueue())

/** What an author publishes is read one after the other, so that the later knows the earlier. */
export const readFirst = ({ store, account, language }: Asker<Account>, wanted: () => Role) =>
  new Promise<Reading>((tell) => {
    const finish = (reading: Reading) => {
      stopWaiting()
      reply.ends()
      tell(reading)
    }
    const fail = (error: string) => finish({ opinion: { error } })
    const reply = new QueuedReply(fail)
    const stopWaiting = patience.clock.after(longestReading, () => {
      stop()
      fail('timeout')
    })
    const stop = queues(store).write(account.accountId, reply, () => {
      const reading = new AbortController()
      void askForOpinion(wordsOf(wanted(), language), reading.signal).then(finish)
      return () => reading.abort()
    })
  })
