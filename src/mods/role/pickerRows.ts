import { listModAssets, type ModAsset } from '../client/assets'
import type { ModTexts } from '../client/marketCard'
import { listRoleMods, type ContextFootprint, type RoleMod } from '../client/roleMods'

/** A mod that can be switched on for the role, or stands on its list already. */
export interface PickerRow extends ModTexts {
  modId: string
  avatarUrl?: string
  attached: boolean
  enabled: boolean
  /** May be switched on. */
  entitlementActive: boolean
  effectiveState?: RoleMod['effectiveState']
  unpublishedDraft?: boolean
}

/** The user wants it on this role, whether it takes part at present or not. */
export const isAttached = ({ desiredEnabled, enabled }: RoleMod) =>
  (desiredEnabled ?? enabled) === true

export async function loadPickerRows(roleId: string) {
  const [{ items, contextFootprint }, assets] = await Promise.all([
    listRoleMods(roleId),
    allAssets(),
  ])
  return { rows: pickerRows(assets, items), contextFootprint } as {
    rows: PickerRow[]
    contextFootprint?: ContextFootprint
  }
}

async function allAssets(): Promise<ModAsset[]> {
  const assets: ModAsset[] = []
  const asked = new Set<string>()
  let cursor = ''
  do {
    asked.add(cursor)
    const page = await listModAssets({ cursor, limit: 50 })
    assets.push(...page.items)
    cursor = page.nextCursor
  } while (cursor && !asked.has(cursor))
  return assets
}

/** What the user owns and may use, then what else is on the role's list. */
export function pickerRows(assets: readonly ModAsset[], roleMods: readonly RoleMod[]): PickerRow[] {
  const attached = new Map(roleMods.filter(isAttached).map((mod) => [mod.modId, mod]))
  const usable = assets.filter(
    ({ status, canEnable }) => status === 'active' && canEnable !== false,
  )
  const owned = usable.map((asset) => {
    const mod = attached.get(asset.modId)
    attached.delete(asset.modId)
    const description = asset.summary || mod?.description
    return {
      ...asset,
      ...mod,
      description,
      attached: !!mod,
      enabled: !!mod,
      entitlementActive: true,
    }
  })
  const others = [...attached.values()].map((mod) => ({
    ...mod,
    attached: true,
    enabled: true,
    entitlementActive: mod.effectiveEnabled === true || mod.effectiveState === 'enabled',
  }))
  return [...owned, ...others]
}

/** The same rows, switched as they stand on the role's list by now. */
export function switchedAs(rows: readonly PickerRow[], roleMods: readonly RoleMod[]): PickerRow[] {
  const attached = new Set(roleMods.filter(isAttached).map(({ modId }) => modId))
  return rows.map((row) => {
    const enabled = attached.has(row.modId)
    return { ...row, enabled, attached: row.attached || enabled }
  })
}
