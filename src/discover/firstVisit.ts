import { useSession } from '@/account'
import { ahead } from '@/api/ahead'
import { preloadCovers } from '@/roles'
import { loadFeed, loadThemes, type FeedOrder } from './client'

export const firstPage = ahead((type: string, order: FeedOrder) => loadFeed(type, 1, { order }))
export const firstThemes = ahead(loadThemes)

/** Members begin with recommendations, guests with what our editors picked. */
export const firstType = () => (useSession().hasLogin ? 'recommend' : 'featured')

/** Asks for what Discover shows first, while its code is still on the way. */
export function askForDiscover() {
  void firstThemes.prepare()
  firstPage.prepare(firstType(), 'desc').then(
    ({ roleList = [] }) => preloadCovers(roleList.slice(0, 4)),
    // The tab asks again.
    () => {},
  )
}
