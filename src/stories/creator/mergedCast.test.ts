/*
 * Checks that a repeated save doesn't double a role that the service already has.
 */
import { expect, test } from 'vitest'
import { emptyRole } from './form'
import { mergedCast } from './mergedCast'

const role = (name: string, roleId?: string) => ({ ...emptyRole(), name, roleId })

test('a new role whose answer was lost is in the cast once when its author tries again', () => {
  const saved = [role('Juno', 'j')]
  const written = [role('Juno', 'j'), role('Odo'), role('Mara')]
  // The written Odo has no `roleId`, so he can't be matched by id; Mara never arrived and must
  // still be added.
  const arrived = [...saved, role('Odo', 'o')]
  expect(mergedCast(arrived, saved, written)).toEqual([...arrived, role('Mara')])
})
