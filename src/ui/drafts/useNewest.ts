import { besideTyping } from '@/platform/besideTyping'
import { onReconnect } from '@/platform/pages'
import { useLatest } from '../lazy/useLatest'

/**
 * Asks for the newest record of an open form whenever its user comes back: another device may have
 * gone on. That happens all the time, so nothing is said of it, nor of a failure.
 */
export function useNewest<Newest>(
  load: () => Promise<Newest | undefined>,
  take: (newest: Newest) => void,
) {
  const ask = useLatest()
  onReconnect(async () => {
    const isLatest = ask()
    const newest = await load().catch(() => undefined)
    if (newest) await besideTyping(() => void (isLatest() && take(newest)))
  })
}
