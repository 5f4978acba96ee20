/*
 * Turns timed rights to a mod into lifetime ones. `letBuyersKeep` does so at once for up to 20
 * holders, while the endpoint starts a job for any number, which begins after six seconds and
 * takes one holder per step. `underWay` marks a mod until its job has ended, and `letBuyersKeep`
 * refuses it meanwhile.
 */
import { endpoint } from '../../frame/endpoint'
import { fail } from '../../frame/failure'
import { text } from '../../frame/fields'
import { memory } from '../../store/memory'
import { inSteps } from '../../store/inSteps'
import type { Store } from '../../store/store'
import type { Mod } from '../mod'
import { hasEnded, modRights, rightsTo, type ModRight } from '../right'
import { changedMeanwhile, manyHolders } from '../texts'
import { asSaved, ownMod } from './ownMod'

const mostAtOnce = 20
const workingTime = 6000

/** Mods whose buyers are being given the right to keep them. */
const underWay = memory(() => new Set<string>())

const timedHolders = (store: Store, mod: Mod): ModRight[] =>
  rightsTo(store, mod).filter((right) => right.kind === 'points_timed' && !hasEnded(right))

/** Answers how many there were. */
const letKeep = (store: Store, holders: ModRight[]): number =>
  store.transaction(() => {
    for (const holder of holders) {
      // Some may have left since they were found.
      const right = store.get(modRights, modRights.id(holder))
      // The end goes together with the kind, so that no old expiry stays on a lifetime right.
      if (right) store.put(modRights, { ...right, kind: 'points_lifetime', expiresAt: undefined })
    }
    // Counts the holders handed in, even those whose right is gone. A step of the job thus answers
    // 1 until the list is used up, then 0.
    return holders.length
  })

/** Who has paid for some time keeps a mod that becomes free. */
export function letBuyersKeep(store: Store, mod: Mod) {
  if (underWay(store).has(mod.modId))
    fail(409, manyHolders, { errorCode: 'mod_permanentize_transition_pending' })
  const holders = timedHolders(store, mod)
  if (holders.length > mostAtOnce)
    fail(409, manyHolders, { errorCode: 'mod_permanentize_scope_too_large' })
  letKeep(store, holders)
}

export const permanentize = endpoint(
  'POST',
  '/ai/mod/author/permanentize-job',
  { account: 'required', fields: { modId: text, expectedVersion: text }, code: 0 },
  ({ fields: { modId, expectedVersion }, ...call }) => {
    const { store } = call
    const mod = ownMod(call, modId)
    const [{ version }] = asSaved(mod).versions
    if (version !== expectedVersion)
      fail(409, changedMeanwhile, { errorCode: 'mod_candidate_version_conflict' })
    // A second call while the job is pending succeeds without starting another timer.
    if (underWay(store).has(modId)) return
    underWay(store).add(modId)
    setTimeout(async () => {
      try {
        // Looked up when the timer fires, so those who bought during the delay are included.
        const holders = timedHolders(store, mod)
        await inSteps(store, () => letKeep(store, holders.splice(0, 1)))
      } catch (error) {
        console.error('Buyers of a mod could not be given it for good:', error)
      } finally {
        // Runs after a failure, too; a mark left behind would keep blocking `letBuyersKeep`.
        underWay(store).delete(modId)
      }
    }, workingTime).unref()
  },
)
