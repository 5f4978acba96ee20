/** Now, and again whenever the user comes back to the app. */
export function onForeground(back: () => void) {
  back()
  document.addEventListener('visibilitychange', () => {
    if (document.visibilityState === 'visible') back()
  })
}

/** Waits while the user is elsewhere. */
export async function untilForeground() {
  while (document.visibilityState === 'hidden')
    await new Promise((changed) =>
      document.addEventListener('visibilitychange', changed, { once: true }),
    )
}
