import { savesData, untilIdle } from '@/platform/idle'
import { preloadCode } from '@/platform/pages'

/** Where most first taps lead, the largest page first. */
const likelyPages = [
  '/pages/chat/chat',
  '/pages/square/main',
  '/pages/chat/main',
  '/pages/square/search',
  '/pages/mine/main',
  '/pages/create/main',
  '/pages/community/main',
  '/pages/login/verify-login',
] as const

/** Loads their code while nobody needs the line. A page that doesn't come now comes with its tap. */
export async function preloadLikelyPages() {
  if (savesData()) return
  for (const url of likelyPages) {
    await untilIdle()
    await preloadCode(url).catch(() => {})
  }
}
