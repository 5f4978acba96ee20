/*
 * Loads the rows of roles that the shop shows, from ranking endpoints or by theme. The answers are
 * cut to a fixed length here, whatever number the service sends.
 */
import { requestUrl } from '@/api/endpoints'
import { load } from '@/api/load'
import type { RoleCard } from '@/roles'

/** Which roles a ranking may show; "mixed" lets adult ones in. */
export type Zone = 'normal' | 'mixed' | 'nsfw'

const railPaths = {
  fresh: '/ai/character/ranking/v2/fresh',
  hot: `${requestUrl.rankingV2HotPrefix}/24h`,
  rising: `${requestUrl.rankingV2NewCardPrefix}/quality`,
} as const
export type ShopRail = keyof typeof railPaths

export async function loadShopRail(rail: ShopRail, zone: Zone): Promise<RoleCard[]> {
  // The fresh ranking is asked without a range and answers under `cards`, the other two under
  // `rankings`. Cutting to ten therefore matters most for the fresh one.
  const query = rail === 'fresh' ? { zone } : { zone, offset: 0, limit: 10 }
  const { cards, rankings } = await load(railPaths[rail], query)
  return ((rail === 'fresh' ? cards : rankings) ?? []).slice(0, 10)
}

export async function loadThemeRail(tag: string): Promise<RoleCard[]> {
  const query = { tag, pageNum: 1, pageSize: 12, order: 'recommend', respectMixPref: 1 }
  const { roleList = [] } = await load(requestUrl.getRecommendByTagV2, query)
  return roleList.slice(0, 12)
}
