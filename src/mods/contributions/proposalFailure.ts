import { t } from '@/i18n'
import { failureText } from '../client/failureText'
import { ModRequestError } from '../client/modRequest'

/** By the other side, or in a second tab. */
export const isSettledAlready = (error: unknown) =>
  error instanceof ModRequestError && error.statusCode === 409

/** Why nothing came of what was done with a proposal. */
export const proposalFailure = (error: unknown): string =>
  isSettledAlready(error)
    ? t('mod.contributionReview.settledElsewhere')
    : failureText(error, 'mod.contribution.actionFailed')
