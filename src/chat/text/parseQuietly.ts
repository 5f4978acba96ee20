let quiet: Document | undefined

/** The nodes of an HTML text. Nothing in them runs or loads before they are put into a page. */
export function parseQuietly(html: string): HTMLElement {
  quiet ??= new DOMParser().parseFromString('', 'text/html')
  // Browsers have a fast way for a div that they don't have for a template.
  const holder = quiet.createElement('div')
  holder.innerHTML = html
  return holder
}
