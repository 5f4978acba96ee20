import { useSession } from '@/account'
import { ahead } from '@/api/ahead'
import { preloadCovers } from '@/roles'
import { loadFeed, loadThemes } from './client'

export const firstPage = ahead((type: string) => loadFeed(type, 1))
export const firstThemes = ahead(loadThemes)

/** Members begin with recommendations, guests with what our editors picked. */
export const firstType = () => (useSession().hasLogin ? 'recommend' : 'featured')

/** Asks for what Discover shows first, while its code is still on the way. */
export async function prepareDiscover() {
  void firstThemes.prepare()
  const { roleList = [] } = await firstPage.prepare(firstType())
  preloadCovers(roleList.slice(0, 4))
}
