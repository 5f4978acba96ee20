import { requireNativePlugin } from '@/platform/plugins'

type Done = (result: { code?: string; message?: string }) => void

export interface AnalyticsPlugin {
  logEvent(event: { name: string; params: object }, done: Done): void
  setUserId(user: { userId: string }, done: Done): void
  setUserProperty(property: { name: string; value: string }, done: Done): void
}

/** The phone shell's own reporter; none in a browser. */
export function analyticsPlugin(): AnalyticsPlugin | undefined {
  return requireNativePlugin<AnalyticsPlugin>('VX-FirebaseAnalytics')
}

/** Completes a plug-in call: a refusal is worth a warning and nothing more. */
export function warnOnFailure(operation: string): Done {
  return (result) => {
    if (result?.code === 'error')
      console.warn(`[Firebase Analytics] ${operation} failed:`, result.message)
  }
}
