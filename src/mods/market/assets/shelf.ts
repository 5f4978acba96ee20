import type { ListPage } from '@/ui/list/usePagedRows'
import {
  listMarketplaceFavorites,
  listModAssets,
  type FavoriteMod,
  type ModAsset,
} from '../../client/assets'

export const ASSET_FILTERS = ['all', 'active', 'available', 'expired', 'favorite'] as const
export type AssetFilter = (typeof ASSET_FILTERS)[number]

/** A mod that the user has, or one that they keep an eye on. */
export type ShelfRow = { modId: string } & ({ asset: ModAsset } | { favorite: FavoriteMod })

export function matchesFilter({ status, canEnable }: ModAsset, filter: AssetFilter): boolean {
  if (filter === 'active') return status === 'active'
  if (filter === 'available') return status === 'active' && canEnable === true
  return filter !== 'expired' || status === 'expired'
}

/** A page of what the filter leaves. It can be empty while others follow. */
export async function loadShelf(filter: AssetFilter, cursor = ''): Promise<ListPage<ShelfRow>> {
  // A cursor that comes back would lead round in a circle.
  const after = (next: string) => next !== cursor && next
  if (filter === 'favorite') {
    const { items, nextCursor } = await listMarketplaceFavorites({ cursor })
    const rows = items.map((one) => ({ modId: one.modId!, favorite: one as FavoriteMod }))
    return { rows, more: after(nextCursor) }
  }
  const { items, nextCursor } = await listModAssets({ cursor })
  const rows = items
    .filter((asset) => matchesFilter(asset, filter))
    .map((asset) => ({ modId: asset.modId, asset }))
  return { rows, more: after(nextCursor) }
}
