/** Now, and again whenever the user comes back to the app. */
export function onForeground(back: () => void) {
  back()
  document.addEventListener('visibilitychange', () => {
    if (document.visibilityState === 'visible') back()
  })
}
