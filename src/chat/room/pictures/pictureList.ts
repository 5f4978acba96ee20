/** The pictures of a reply, which the service keeps as the text of a list. */
export function pictureList(text?: string): string[] {
  try {
    const list: unknown = JSON.parse(text || '[]')
    return Array.isArray(list) ? list.filter((one) => typeof one === 'string') : []
  } catch {
    return []
  }
}
