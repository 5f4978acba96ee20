/** Keeps rejections that nobody handled out of the console when `isExpected` knows their reason. */
export function ignoreRejections(isExpected: (reason: unknown) => boolean) {
  window.addEventListener('unhandledrejection', (event) => {
    if (isExpected(event.reason)) event.preventDefault()
  })
}
