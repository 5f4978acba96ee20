import type { PageUrl } from '@/platform/pages'
import { administrators, type Account } from '../frame/account'
import { fail } from '../frame/failure'
import { Recent } from '../frame/Recent'
import type { Words } from '../frame/words'
import { memory } from '../store/memory'
import type { Store } from '../store/store'
import type { Told } from './notice'
import { tell } from './tell'
import { manyReports, waits } from './texts'

const hour = 3600_000
const mostReports = 10

/** How many reports an account has sent without an hour's pause. */
const reports = memory(() => new Recent<number>(hour))

/**
 * Tells every administrator what somebody has reported. Nothing in it says who: it may be about one of
 * them, and it stays when the reporter leaves.
 */
export function tellAdministrators(store: Store, { accountId }: Account, report: Told) {
  const sent = reports(store).get(accountId) ?? 0
  if (sent >= mostReports) fail(429, manyReports)
  reports(store).set(accountId, sent + 1)
  for (const administrator of administrators(store))
    tell(store, administrator.accountId, { type: 'system', subType: 'report', told: report })
}

/** The console lists all that waits there, so that the newest of them is enough to be told. */
export function tellOfWaiting(store: Store, what: Words, console: PageUrl) {
  for (const { accountId } of administrators(store))
    tell(store, accountId, {
      type: 'system',
      subType: 'waiting',
      told: { sentence: waits, what, deepLink: console },
    })
}
