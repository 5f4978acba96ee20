import { storage } from '@/platform/storage'

/** The next page that greets the user tells of the trial. */
export function rememberTrial(remainingSeconds: number) {
  try {
    storage.set('trialPopupInfo', { show: true, remainingSeconds, timestamp: Date.now() })
  } catch (error) {
    console.warn('Nobody will be told of the trial:', error)
  }
}
