/*
 * Checks the rules behind the mod list of a role: which rows the picker shows, how they follow a
 * newer list, how the outcome of an update is read and why an update is blocked. `asset` and
 * `onRole` build objects with just the members these rules read.
 */
import { expect, test } from 'vitest'
import type { ModAsset } from '../client/assets'
import type { RoleMod } from '../client/roleMods'
import { pickerRows, switchedAs } from './pickerRows'
import { updateBlockedMessage } from './updateBlocked'
import { updateParamCount, updateRoleSucceeded } from './updateResult'

const asset = (modId: string, rest: Partial<ModAsset> = {}) =>
  ({ modId, name: modId, status: 'active', ...rest }) as ModAsset
const onRole = (modId: string, rest: Partial<RoleMod> = {}) =>
  ({ modId, name: modId, enabled: true, ...rest }) as RoleMod

test('what can be switched on comes first, then what else stands on the role’s list', () => {
  const assets = [
    asset('free'),
    asset('used'),
    asset('over', { status: 'expired' }),
    asset('gone', { canEnable: false }),
  ]
  const list = [
    onRole('over', { effectiveState: 'suspended_expired' }),
    onRole('used'),
    onRole('off', { desiredEnabled: false }),
    onRole('paused', { desiredEnabled: true, enabled: false, effectiveEnabled: true }),
  ]
  // 'gone' can't be enabled and isn't on the role, so it drops out. 'over' has expired as an asset
  // but returns through the role's list, without entitlement. `desiredEnabled` outweighs
  // `enabled`: 'off' is left out though enabled, 'paused' is in though not.
  const rows = pickerRows(assets, list).map((row) => [
    row.modId,
    row.enabled,
    row.entitlementActive,
  ])
  expect(rows).toEqual([
    ['free', false, true],
    ['used', true, true],
    ['over', true, false],
    ['paused', true, true],
  ])
})

test('rows follow what was switched elsewhere meanwhile', () => {
  const rows = pickerRows([asset('late'), asset('off')], [onRole('off')])
  // The newer list reverses both rows: 'late' has come on and 'off' is no longer wanted.
  const newer = switchedAs(rows, [onRole('late'), onRole('off', { desiredEnabled: false })])
  expect(newer.map(({ modId, enabled }) => [modId, enabled])).toEqual([
    ['late', true],
    ['off', false],
  ])
})

test('what an update did, whatever the service calls it', () => {
  // A list counts by its length, a number below zero as 0, and a numeric text as its number.
  const parameters = { preserved: [1, 2], reset: -1, removed: '3' } as never
  const counts = (['preserved', 'reset', 'removed'] as const).map((name) =>
    updateParamCount({ parameters } as never, name),
  )
  expect(counts).toEqual([2, 0, 3])
  // A result without a status counts as success, and 'Conflict' fails whatever its case.
  const results = [{ name: 'Mei' }, { status: 'Conflict' }, { completed: false }, null]
  expect(results.map(updateRoleSucceeded)).toEqual([true, false, false, false])
})

test.each([
  [{ effectiveState: 'suspended_expired', canRenew: true }, 'blockedExpiredRenew'],
  [{ reason: 'entitlement_expired' }, 'blockedExpiredUnavailable'],
  [{ effectiveState: 'suspended_by_admin' }, 'blockedByAdmin'],
  [{}, 'blockedUnavailable'],
] as const)('%j blocks an update: %s', (mod, key) =>
  expect(updateBlockedMessage(onRole('a', mod))).toBe(`mod.upgrade.${key}`),
)
