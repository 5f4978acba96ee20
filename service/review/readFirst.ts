import type { LocaleCode } from '@/i18n'
import { accounts, type Account } from '../frame/account'
import type { Asker } from '../frame/endpoint'
import { patience } from '../model/patience'
import { Queue } from '../model/Queue'
import { defineKind } from '../store/kind'
import { memory } from '../store/memory'
import type { Store } from '../store/store'
import { begin, end, resume, type Task } from './moderation'
import { askForOpinion, wordsOf } from './opinion'
import { decide, wantedRole, type Publisher, type Reading, type Wish } from './publication'

/** What a model reads. It is kept meanwhile: that takes minutes, and the service may end in them. */
interface Unread extends Task {
  wish: Wish
  language: LocaleCode
  origin: string
}

const unread = defineKind<Unread>({
  name: 'unreadRole',
  id: ({ taskId }) => taskId,
  owner: { kind: 'account', id: ({ accountId }) => accountId },
})

/** The app asks for its verdict for seven minutes. */
const longestReading = 6 * 60_000

/** Has a model read what is to be published, and then decides. */
export const readFirst = (call: Asker<Account>, wish: Wish): Response =>
  begin(call, (task) => {
    const { store, language, origin } = call
    void read(call, store.put(unread, { ...task, wish, language, origin }))
  })

/** Goes on with what was being read when the service ended. */
export function resumeReading(store: Store) {
  for (const one of store.list(unread)) {
    const account = store.get(accounts, one.accountId)
    if (!account) continue
    resume(store, one)
    void read({ ...one, store, account }, one)
  }
}

async function read(call: Publisher, { taskId, accountId, key, wish }: Unread) {
  const reading = await readInTime(call, wish)
  end(call.store, { taskId, accountId, key }, () => {
    call.store.delete(unread, taskId)
    return decide(call, wish, reading)
  })
}

const queues = memory(() => new Queue())

/** What an author publishes is read one after the other, so that the later knows the earlier. */
function readInTime(call: Publisher, wish: Wish) {
  const { store, account, language } = call
  return new Promise<Reading>((tell) => {
    const finish = (reading: Reading) => {
      stopWaiting()
      tell(reading)
    }
    const pen = { finish, fail: (error: string) => finish({ opinion: { error } }) }
    const left = Date.parse(wish.sentAt) + longestReading - Date.now()
    const stopWaiting = patience.clock.after(left, () => {
      stop()
      tell({ opinion: { error: 'timeout' } })
    })
    const stop = queues(store).write(account.accountId, pen, (pen) => {
      const words = wordsOf(wantedRole(call, wish), language)
      const reading = new AbortController()
      void askForOpinion(words, reading.signal).then((opinion) => pen.finish({ words, opinion }))
      return () => reading.abort()
    })
  })
}
