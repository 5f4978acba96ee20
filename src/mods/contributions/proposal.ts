import type { ModContribution } from '../client/contributions'

/** A contribution as its mod's author sees it. */
export interface Proposal extends ModContribution {
  contributorName: string
}
