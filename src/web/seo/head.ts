/**
 * Edits the document head in place: meta tags are found by name or property and rewritten, while
 * links and JSON-LD scripts are appended on each call, so calling again adds another.
 */
type Naming = 'name' | 'property'

const find = (naming: Naming, name: string) =>
  document.head.querySelector<HTMLMetaElement>(`meta[${naming}="${name}"]`)

/** Changes what the page's head says already. */
export function changeTag(naming: Naming, name: string, content: string) {
  const tag = find(naming, name)
  // A tag that the page lacks is left out without an error.
  if (tag) tag.content = content
}

export function changeOrAdd(naming: Naming, name: string, content: string) {
  if (find(naming, name)) return changeTag(naming, name, content)
  const tag = document.createElement('meta')
  tag.setAttribute(naming, name)
  tag.content = content
  document.head.append(tag)
}

/**
 * Needs `velmoraVisit`, which main.ts leaves unset when the server has described the page. A link
 * already removed from the head stays out.
 */
export const setCanonical = (href: string) =>
  Object.assign(globalThis.velmoraVisit!.canonical, { rel: 'canonical', href })

export function addLink(fields: { rel: string; href: string; hreflang?: string }) {
  document.head.append(Object.assign(document.createElement('link'), fields))
}

/** Tells search engines what the page is about. */
export function addStructuredData(data: object) {
  const script = document.createElement('script')
  script.type = 'application/ld+json'
  script.textContent = JSON.stringify({ '@context': 'https://schema.org', ...data })
  document.head.append(script)
}

export const breadcrumbList = (entries: readonly { name: string; item?: string }[]) => ({
  '@type': 'BreadcrumbList',
  itemListElement: entries.map((entry, index) => ({
    '@type': 'ListItem',
    position: index + 1,
    ...entry,
  })),
})
