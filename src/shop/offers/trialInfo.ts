import { storage } from '@/platform/storage'

const storageKey = 'trialPopupInfo'

/** What is left of the trial that sign-in offered. It is told once. */
export function takeTrialSeconds(now = Date.now()): number {
  const info = storage.get(storageKey) as
    { show?: boolean; remainingSeconds: number; timestamp: number } | undefined
  if (!info?.show) return 0
  storage.remove(storageKey)
  return Math.max(0, info.remainingSeconds - Math.floor((now - info.timestamp) / 1000))
}
