/** Now, and again whenever the user comes back to the app. */
export function onForeground(back: () => void) {
  back()
  document.addEventListener('visibilitychange', () => {
    if (document.visibilityState === 'visible') back()
  })
}

/** Whenever the user comes back to the app, or the network to the device. Returns what ends it. */
export function onReturn(back: () => void): () => void {
  const listening = new AbortController()
  const changed = () => document.visibilityState === 'visible' && back()
  document.addEventListener('visibilitychange', changed, listening)
  window.addEventListener('online', back, listening)
  return () => listening.abort()
}

/** Whenever the user turns to another app, reloads or closes this one. Returns what ends it. */
export function onAway(away: () => void): () => void {
  const listening = new AbortController()
  const changed = () => document.visibilityState === 'hidden' && away()
  document.addEventListener('visibilitychange', changed, listening)
  window.addEventListener('pagehide', away, listening)
  return () => listening.abort()
}

/** Waits while the user is elsewhere. */
export async function untilForeground() {
  while (document.visibilityState === 'hidden')
    await new Promise((changed) =>
      document.addEventListener('visibilitychange', changed, { once: true }),
    )
}
