/** Opens an address outside the app. Some come from the server, so none may run as a script here. */
export function openLink(url: string) {
  if (new URL(url, location.href).protocol === 'javascript:') return
  window.open(url, '_blank', 'noopener')
}

/** Where the page was loaded from. */
export const pageOrigin = () => location.origin
