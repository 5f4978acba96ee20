import type { Account } from '../frame/account'
import type { Asker } from '../frame/endpoint'
import { patience } from '../model/patience'
import { Queue } from '../model/Queue'
import type { Role } from '../roles/role'
import { memory } from '../store/memory'
import { askForOpinion, wordsOf, type Opinion } from './opinion'

/** What a model thinks, and of which words. Without any it has read none. */
export interface Reading {
  words?: string
  opinion: Opinion
}

/** The app asks for its verdict for seven minutes. */
const longestReading = 6 * 60_000

const queues = memory(() => new Queue())

/** What an author publishes is read one after the other, so that the later knows the earlier. */
export const readFirst = ({ store, account, language }: Asker<Account>, wanted: () => Role) =>
  new Promise<Reading>((tell) => {
    const finish = (reading: Reading) => {
      stopWaiting()
      tell(reading)
    }
    const pen = { finish, fail: (error: string) => finish({ opinion: { error } }) }
    const stopWaiting = patience.clock.after(longestReading, () => {
      stop()
      pen.fail('timeout')
    })
    const stop = queues(store).write(account.accountId, pen, (pen) => {
      const words = wordsOf(wanted(), language)
      const reading = new AbortController()
      void askForOpinion(words, reading.signal).then((opinion) => pen.finish({ words, opinion }))
      return () => reading.abort()
    })
  })
