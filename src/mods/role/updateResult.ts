import { t } from '@/i18n'
import { ModRequestError } from '../client/modRequest'
import { codeOf, type RoleResult, type UpdatePreview } from '../client/roleMods'
import { asFinite, listOf, recordOf } from '../client/values'

/** How many parameters a preview lists, or says that there are. */
export function updateParamCount(
  { parameters }: UpdatePreview,
  name: 'preserved' | 'reset' | 'removed',
): number {
  const told = recordOf(parameters)[name]
  return Array.isArray(told) ? told.length : Math.max(0, asFinite(told) ?? 0)
}

/** What became of each role. Older services use other names for the list. */
export function updateRoleResults(result: object): RoleResult[] {
  const { roleResults, perRoleResults, roles } = recordOf(result)
  return listOf([roleResults, perRoleResults, roles].find(Array.isArray))
}

export function updateRoleLabel(result: RoleResult | null, index: number): string {
  const { roleName, name, displayName } = recordOf(result)
  const label = [roleName, name, displayName].find((one) => typeof one === 'string' && one.trim())
  return (
    (label as string) || t('mod.marketplaceV2.updateRoleFallback', { index: String(index + 1) })
  )
}

const failures = ['failed', 'error', 'conflict', 'rejected']

export const updateRoleSucceeded = (result: RoleResult | null): boolean =>
  !!result &&
  result.completed !== false &&
  result.success !== false &&
  !failures.includes(String(result.status).toLowerCase())

const conflicts = [
  'mod_update_preview_conflict',
  'mod_update_version_conflict',
  'mod_update_snapshot_missing',
]

/** The mod or its roles have changed since the preview. */
export const isUpdatePreviewConflict = (error: unknown): boolean =>
  error instanceof ModRequestError &&
  (error.statusCode === 409 ||
    conflicts.includes(codeOf(error)) ||
    conflicts.includes(String(recordOf(error.data).reason)))
