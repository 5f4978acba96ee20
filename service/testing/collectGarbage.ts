import { setImmediate } from 'node:timers/promises'
import { setFlagsFromString } from 'node:v8'
import { runInNewContext } from 'node:vm'

/** What is left after it, somebody still holds. */
export async function collectGarbage() {
  setFlagsFromString('--expose-gc')
  // Until the running job ends, a `WeakRef` keeps what it was asked for.
  await setImmediate()
  runInNewContext('gc')()
}
