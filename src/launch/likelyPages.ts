import { savesData, untilIdle } from '@/platform/idle'
import { preloadCode } from '@/platform/pages'
import { untilLoaded } from '@/platform/untilLoaded'

/** Where most first taps lead, the largest page first. */
const likelyPages = [
  '/pages/chat/chat',
  '/pages/square/main',
  '/pages/chat/main',
  '/pages/chat/roleDetail',
  '/pages/square/search',
  '/pages/mine/main',
  '/pages/create/main',
  '/pages/community/main',
  '/pages/login/verify-login',
] as const

/** Fetches their code while nobody needs the line. */
export async function preloadLikelyPages() {
  if (savesData()) return
  for (const url of likelyPages) {
    await untilIdle()
    await untilLoaded(() => preloadCode(url))
  }
}
