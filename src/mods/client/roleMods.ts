import type { ModParam, ParamValues } from '../source/params'
import { attemptHeader, createModAttemptKey } from './attemptKeys'
import type { ModTexts } from './marketCard'
import { ModRequestError, sendModRequest, sendTwice } from './modRequest'
import { asText, isRecord, listOf, recordOf } from './values'

/** How the cards of a mod look. */
export interface RenderSpec {
  theme?: { preset?: string; accent?: string }
  /** The author's own drawing. */
  template?: { html?: string }
}

/** A mod on the user's list for one role. */
export interface RoleMod extends ModTexts {
  modId: string
  avatarUrl?: string
  /** Switched on. */
  enabled: boolean
  /** The user wants it here. Without the field, `enabled` tells. */
  desiredEnabled?: boolean
  /** Takes part in the replies at present. */
  effectiveEnabled?: boolean
  effectiveState?: 'enabled' | 'suspended_expired' | 'suspended_by_admin'
  persistState?: 'displaced' | 'delisted'
  reason?: 'entitlement_expired' | 'admin_delisted'
  enabledVersion: string
  params: ModParam[]
  /** What the user has set. The rest has its default. */
  paramsValue: ParamValues
  hasUpdate?: boolean
  canUpdate?: boolean
  canRenew?: boolean
  expiresAt?: string
  unpublishedDraft?: boolean
  renderSpec: RenderSpec
}

/** How much of what a model can read at once is taken before anything is said. */
export interface ContextFootprint {
  usedPercent: number
  /** So much that the user is warned. */
  overWaterline: boolean
  /** No other context or model has more room. */
  isLargest?: boolean
  budgetTokens: number
  cardTokens: number
  modTokens: number
}

export interface RoleModList {
  items: RoleMod[]
  contextFootprint?: ContextFootprint
  /** False: mods show no drawings of their own. */
  templateRenderEnabled?: boolean
}

export interface ToggleAnswer {
  enabled: boolean
  /** Mods that had to make room for this one. */
  autoDisabledModIds: string[]
  hints: string[]
}

export interface UpdatePreview {
  targetVersion: string
  affectedRoleCount: number
  parameters: Record<'preserved' | 'reset' | 'removed', number | unknown[]>
  worldbookSnapshotChanged: boolean
  previewToken: string
  expectedInstalledVersion: string
}

export interface RoleResult {
  roleId?: string
  roleName?: string
  name?: string
  displayName?: string
  completed?: boolean
  success?: boolean
  status?: string
}

export interface UpdateResult {
  targetVersion?: string
  affectedRoleCount?: number
  roleResults?: RoleResult[]
}

declare module '@/api/answers' {
  interface Answers {
    'GET /ai/role/mod/list': { data?: RoleModList }
    'POST /ai/role/mod/toggle': { data?: ToggleAnswer }
    'POST /ai/role/mod/params': { data?: { paramsValue: ParamValues } }
    'POST /ai/role/mod/update/preview': { data?: UpdatePreview }
    'POST /ai/role/mod/update/apply': { data?: UpdateResult }
  }
}

export async function listRoleMods(roleId: string): Promise<RoleModList> {
  const payload = await sendModRequest('GET', '/ai/role/mod/list', { data: { roleId } })
  return { ...payload, items: listOf(payload.items).filter(isRecord).map(readRoleMod) }
}

const readRoleMod = (sent: Record<string, unknown>) =>
  ({
    ...sent,
    modId: asText(sent.modId),
    enabledVersion: asText(sent.enabledVersion),
    params: listOf(sent.params),
    paramsValue: recordOf(sent.paramsValue),
    renderSpec: readSpec(sent.renderSpec),
  }) as RoleMod

/** A record or its JSON text. */
function readSpec(spec: unknown): RenderSpec {
  if (typeof spec !== 'string') return recordOf(spec)
  try {
    return recordOf(JSON.parse(spec))
  } catch {
    return {}
  }
}

export interface RoleModSwitch {
  roleId: string
  modId: string
  enabled: boolean
  /** Else it is installed first. */
  installed: boolean
  attemptKey?: string
}

export async function setRoleModEnabled(change: RoleModSwitch): Promise<ToggleAnswer> {
  const { roleId, modId, enabled, installed, attemptKey } = change
  if (enabled && !installed) await sendModRequest('POST', '/ai/mod/install', { data: { modId } })
  const { hints, autoDisabledModIds, ...answer } = await sendModRequest(
    'POST',
    '/ai/role/mod/toggle',
    {
      data: { roleId, modId, enabled },
      header: enabled ? attemptHeader(attemptKey || createModAttemptKey('mod_role_add')) : {},
    },
  )
  return {
    enabled: answer.enabled === true,
    autoDisabledModIds: listOf(autoDisabledModIds).filter(Boolean).map(String),
    hints: listOf<string>(hints).filter(Boolean),
  }
}

/** The rows after a switch: those that made room go off too. */
export const applyToggleResult = <Row extends { modId: string; enabled: boolean }>(
  rows: readonly Row[],
  modId: string,
  { enabled, autoDisabledModIds }: ToggleAnswer,
): Row[] =>
  rows.map((row) => {
    if (row.modId === modId) return { ...row, enabled }
    return autoDisabledModIds.includes(row.modId) ? { ...row, enabled: false } : row
  })

export const setRoleModParams = (body: {
  roleId: string
  modId: string
  enabledVersion: string
  paramsValue: ParamValues
}) => sendTwice(() => sendModRequest('POST', '/ai/role/mod/params', { data: body }))

export const upgradeRoleMod = (body: object) =>
  sendModRequest('POST', '/ai/role/mod/upgrade', { data: body })

export type UpdateScope = 'role' | 'all'

export interface UpdateRequest {
  modId: string
  roleId?: string
  scope: UpdateScope
}

export const previewRoleModUpdate = ({ modId, roleId, scope }: UpdateRequest) =>
  sendModRequest('POST', '/ai/role/mod/update/preview', {
    data: { modId, roleId: roleId || undefined, scope },
  })

export const applyRoleModUpdate = ({
  modId,
  roleId,
  scope,
  expectedInstalledVersion,
  previewToken,
}: UpdateRequest & Pick<UpdatePreview, 'expectedInstalledVersion' | 'previewToken'>) =>
  sendModRequest('POST', '/ai/role/mod/update/apply', {
    data: {
      modId,
      roleId: roleId || undefined,
      scope,
      expectedInstalledVersion,
      previewToken,
      confirm: true,
    },
  })

/** Too many roles at once: each can still be updated by itself. */
export const isModUpdateScopeTooLarge = (failure: unknown): boolean =>
  failure instanceof ModRequestError &&
  failure.statusCode === 422 &&
  codeOf(failure) === 'mod_update_scope_too_large'

export function codeOf(failure: ModRequestError): string {
  const { code, errorCode } = recordOf(failure.data)
  return asText(failure.code || code || errorCode)
}
