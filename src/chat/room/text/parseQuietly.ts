let quiet: Document | undefined

/** The nodes of an HTML text. Nothing in them runs or loads before they are put into a page. */
export function parseQuietly(html: string): DocumentFragment {
  quiet ??= new DOMParser().parseFromString('', 'text/html')
  const template = quiet.createElement('template')
  template.innerHTML = html
  return template.content
}
