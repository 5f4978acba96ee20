import type { Asker } from '../frame/endpoint'
import { fail } from '../frame/failure'
import type { Store } from '../store/store'
import { playThroughsOf } from './playThrough'
import { isDeleted, mayPlay, premises, type Premise } from './premise'
import { noStory } from './texts'

type Reader = Pick<Asker, 'store' | 'account'>

/** The story, for whoever may play it, and for those who have: they go on reading in any case. */
export function requireReadable({ store, account }: Reader, premiseId: string): Premise {
  const premise = store.get(premises, premiseId) ?? fail(404, noStory)
  const mayRead =
    mayPlay(premise, account) ||
    (account && playThroughsOf(store, account.accountId, premiseId).length > 0)
  return mayRead ? premise : fail(404, noStory)
}

/** The story, whoever reads, unless it was deleted. */
export function requirePremise(store: Store, premiseId: string): Premise {
  const premise = store.get(premises, premiseId) ?? fail(404, noStory)
  return isDeleted(premise) ? fail(404, noStory) : premise
}
