import type { ModContribution } from '@/mods/client/contributions'
import type { Kind } from '../../store/store'

/** A better source that somebody proposes for an open mod. */
export interface Contribution extends Omit<ModContribution, 'contributorNumId'> {
  /** Who proposes it. */
  accountId: string
  /** The published version that it was written from. */
  baseVersion: string
  /** JSON text of the whole source, in the language of its writer. */
  proposedSourceJson: string
}

export const contributions: Kind<Contribution> = {
  name: 'modContribution',
  id: ({ contributionId }) => contributionId,
  owner: ({ modId }) => modId,
  time: ({ createTime }) => Date.parse(createTime),
}
