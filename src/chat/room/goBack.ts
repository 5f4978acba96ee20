import { navigateBack, pageStack, reLaunch } from '@/platform/pages'

/** Rooms that were opened from one another are left together. */
export async function goBack() {
  const pages = pageStack()
  const { route } = pages.at(-1)!
  const target = pages.findLastIndex((page) => page.route !== route)
  if (target >= 0) await navigateBack(pages.length - 1 - target)
  else await reLaunch('/pages/launch/launch')
}
