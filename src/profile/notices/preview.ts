const longest = 80
const newFor = 7 * 24 * 3600_000

/** The first words of an announcement, without its tags. */
export function previewOf(content = ''): string {
  const words = content
    .replace(/<[^>]+>/g, ' ')
    .replace(/\s+/g, ' ')
    .trim()
  return words.length > longest ? `${words.slice(0, longest)}...` : words
}

export const isNew = (createTime?: string): boolean =>
  !!createTime && Date.now() - Date.parse(createTime) < newFor
