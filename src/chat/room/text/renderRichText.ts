const entities: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;' }

/** The text of a role as HTML that is safe to insert. */
export function renderRichText(text: string): string {
  const escaped = text.trim().replace(/[&<>"]/g, (sign) => entities[sign]!)
  return escaped && `<p>${escaped.replace(/\n/g, '<br>')}</p>`
}
