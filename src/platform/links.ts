/** Opens an address outside the app. Some come from the server, so none may run as a script here. */
export function openLink(url: string) {
  if (new URL(url, location.href).protocol === 'javascript:') return
  window.open(url, '_blank', 'noopener')
}

/** Where the page was loaded from. */
export const pageOrigin = () => location.origin

/** Opens an address in a small window in the middle of the screen; without one, here. */
export function openWindow(url: string, { width = 600, height = 400 } = {}) {
  const left = (screen.width - width) / 2
  const top = (screen.height - height) / 2
  const place = `width=${width},height=${height},left=${left},top=${top}`
  try {
    return window.open(url, '_blank', `${place},scrollbars=yes,resizable=yes`)
  } catch (error) {
    console.error('The window did not open:', error)
    location.href = url
  }
}
