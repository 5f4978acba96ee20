/*
 * Picks the text that tells why a role's mod can't be updated, and decides whether an update is on
 * offer.
 */
import type { TextKey } from '@/i18n'
import type { RoleMod } from '../client/roleMods'

/** Why a newer version can't be taken. */
export function updateBlockedMessage(mod: RoleMod): TextKey {
  const { reason, effectiveState, canRenew } = mod
  // Expiry comes first, so it wins over a delisting when both apply.
  if (reason === 'entitlement_expired' || effectiveState === 'suspended_expired')
    return canRenew ? 'mod.upgrade.blockedExpiredRenew' : 'mod.upgrade.blockedExpiredUnavailable'
  if (reason === 'admin_delisted' || effectiveState === 'suspended_by_admin')
    return 'mod.upgrade.blockedByAdmin'
  return 'mod.upgrade.blockedUnavailable'
}

/**
 * A missing `canUpdate` doesn't block, but a missing `hasUpdate` does.
 */
export const isUpdateAvailable = ({ hasUpdate, canUpdate }: RoleMod) =>
  hasUpdate === true && canUpdate !== false
