import { requireNativePlugin } from '@/platform/plugins'

interface Messages {
  logEvent: { name: string; params: object }
  setUserId: { userId: string }
  setUserProperty: { name: string; value: string }
}

type Done = (result?: { code?: string; message?: string }) => void

export type AnalyticsPlugin = {
  [Operation in keyof Messages]: (message: Messages[Operation], done: Done) => void
}

/** The phone shell's own reporter; none in a browser. */
export function analyticsPlugin(): AnalyticsPlugin | undefined {
  return requireNativePlugin<AnalyticsPlugin>('VX-FirebaseAnalytics')
}

/** False without a plug-in. One that fails is worth a warning and nothing more. */
export function tellPlugin<Operation extends keyof Messages>(
  operation: Operation,
  message: Messages[Operation],
): boolean {
  const plugin = analyticsPlugin()
  const warn = (reason: unknown) =>
    console.warn(`[Firebase Analytics] ${operation} failed:`, reason)
  try {
    plugin?.[operation](message, (result) => result?.code === 'error' && warn(result.message))
  } catch (error) {
    warn(error)
  }
  return plugin !== undefined
}
