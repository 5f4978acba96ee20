/*
 * Asks first for the pass and then for the lane, whose context mode decides how strict the rule
 * is; no lane counts as unavailable.
 */
import type { UserInfo } from '@/account'
import { getContextControlMode } from './contextBudget'
import type { ModelVariant } from './model'

/** Whether the Unlimited Pass pays for a lane; null for whoever has none. */
export function getNoLimitCoverageState(
  user: Pick<UserInfo, 'isNoLimitMember'> | null | undefined,
  lane: ModelVariant | null | undefined,
): 'available' | 'unavailable' | null {
  if (!user?.isNoLimitMember) return null
  return lane && isCovered(lane) ? 'available' : 'unavailable'
}

function isCovered(lane: ModelVariant): boolean {
  const { noLimitEligible, noLimitCovered } = lane
  // Eligibility doesn't help a stable lane; elsewhere it decides while `noLimitCovered` is null or
  // absent.
  if (getContextControlMode(lane) === 'stable') return noLimitCovered === true
  return noLimitCovered ?? noLimitEligible === true
}
