/*
 * Reads the mods that a user owns, the roles that use them and the user's favourites in the
 * market. Each call sends one request and picks named fields out of the answer, so the lists of
 * names decide what reaches the caller. Lists that come in pages share the same request shape and
 * pass through limitOf on the way out and readPage on the way back.
 */
import { sendModRequest } from './modRequest'
import { limitOf, readPage } from './paging'
import type { EntitlementKind } from './purchaseRecords'
import { listOf, pickFields, recordOf } from './values'
import type { ModCategory } from './vocabulary'

/** A mod that the user owns, for good or for a time. */
export interface ModAsset {
  modId: string
  name: string
  summary: string
  kind: EntitlementKind
  lifetime: boolean
  expiresAt?: string
  status: 'active' | 'expired' | 'suspended_by_admin' | 'unavailable'
  acquiredAt: string
  currentReleaseVersion: string
  installedRoleCount: number
  hasUpdate: boolean
  canUpdate: boolean
  canRenew: boolean
  canEnable: boolean
  avatarUrl?: string
  backgroundUrl?: string
  unpublishedDraft: boolean
}

/**
 * These entries are merged into the interface of that module and don't replace it. Each key is the
 * method, a blank and the path, as the calls below spell them.
 */
declare module '@/api/answers' {
  interface Answers {
    'GET /ai/mod/assets': { data?: { items: ModAsset[]; nextCursor: string } }
    'GET /ai/mod/assets/detail': { data?: ModAsset }
    'GET /ai/mod/assets/roles': { data?: { items: ModAssetRole[] } }
  }
}

/**
 * Types are gone at run time, so the names have to be listed. A field added to ModAsset must be
 * added here too, or it isn't picked; the cast keeps the compiler from pointing that out.
 */
const readAsset = (source: unknown) =>
  pickFields<ModAsset>(source, [
    'modId',
    'name',
    'summary',
    'kind',
    'lifetime',
    'expiresAt',
    'status',
    'acquiredAt',
    'currentReleaseVersion',
    'installedRoleCount',
    'hasUpdate',
    'canUpdate',
    'canRenew',
    'canEnable',
    'avatarUrl',
    'backgroundUrl',
    'unpublishedDraft',
  ]) as ModAsset

interface PageRequest {
  kind?: string
  cursor?: string
  limit?: number
}

/**
 * The default of the whole argument allows a call with none. An absent limit has no default here
 * and is left to limitOf.
 */
export async function listModAssets({ kind = '', cursor = '', limit }: PageRequest = {}) {
  const data = { kind, cursor, limit: limitOf(limit) }
  return readPage(await sendModRequest('GET', '/ai/mod/assets', { data }), readAsset)
}

/**
 * Uses the same reader as the list, so a single mod and a row of the list have the same fields.
 */
export const getModAsset = async (modId: string) =>
  readAsset(await sendModRequest('GET', '/ai/mod/assets/detail', { data: { modId } }))

/** A role that uses an owned mod. */
export interface ModAssetRole {
  roleId: string
  roleName: string
  roleDesc: string
  roleAvatar: string
}

export async function listModAssetRoles(modId: string) {
  const payload = await sendModRequest('GET', '/ai/mod/assets/roles', { data: { modId } })
  return listOf(recordOf(payload).items).map((role) =>
    pickFields<ModAssetRole>(role, ['roleId', 'roleName', 'roleDesc', 'roleAvatar']),
  )
}

export interface FavoriteMod {
  modId: string
  name: string
  summary: string
  iconUrl?: string
  category: ModCategory
  version: string
}

/**
 * Sends the wanted state and not a toggle, so the same call made twice asks for the same thing.
 */
export async function setMarketplaceFavorite(modId: string, active: boolean) {
  const payload = await sendModRequest('PUT', '/ai/mod/market/favorite', {
    data: { modId, active },
  })
  return pickFields<{ modId: string; active: boolean }>(payload, ['modId', 'active'])
}

/**
 * Shares PageRequest with the owned mods but doesn't read kind, so passing one changes nothing.
 */
export async function listMarketplaceFavorites({ cursor = '', limit }: PageRequest = {}) {
  const data = { cursor, limit: limitOf(limit) }
  const payload = await sendModRequest('GET', '/ai/mod/favorites', { data })
  return readPage(payload, (row) =>
    pickFields<FavoriteMod>(row, ['modId', 'name', 'summary', 'iconUrl', 'category', 'version']),
  )
}
