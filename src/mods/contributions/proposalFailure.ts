import type { TextKey } from '@/i18n'
import { failureKey } from '../client/failureKey'
import { ModRequestError } from '../client/modRequest'

/** By the other side, or in a second tab. */
export const isSettledAlready = (error: unknown) =>
  error instanceof ModRequestError && error.statusCode === 409

/** Why nothing came of what was done with a proposal. */
export const proposalFailure = (error: unknown): TextKey =>
  isSettledAlready(error)
    ? 'mod.contributionReview.settledElsewhere'
    : failureKey(error, 'mod.contribution.actionFailed')
