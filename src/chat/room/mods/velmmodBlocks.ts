export interface ModCard {
  modId: string
  /** What the mod remembers, for its own card to draw. */
  data: object
}

interface SplitBlocks {
  cleanedContent: string
  cards: ModCard[]
  /** A block has begun and isn't complete. */
  hasOpenBlock: boolean
}

const opener = /```velmmod:([^\s`]+)\r?\n/g
const closer = '\n```'

/** Takes the state blocks of the enabled mods out of a reply. Those of others stay text. */
export function extractVelmmodBlocks(text: string, enabledModIds: readonly string[]): SplitBlocks {
  const cards: ModCard[] = []
  let cleanedContent = ''
  let position = 0
  opener.lastIndex = 0
  for (let found = opener.exec(text); found; found = opener.exec(text)) {
    const bodyStart = opener.lastIndex
    const bodyEnd = text.indexOf(closer, bodyStart)
    cleanedContent += text.slice(position, found.index)
    if (bodyEnd < 0) return { cleanedContent, cards, hasOpenBlock: true }
    position = opener.lastIndex = bodyEnd + closer.length
    const modId = found[1]!
    const data = enabledModIds.includes(modId) && readBody(text.slice(bodyStart, bodyEnd))
    if (data) cards.push({ modId, data })
    else cleanedContent += text.slice(found.index, position)
  }
  return { cleanedContent: cleanedContent + text.slice(position), cards, hasOpenBlock: false }
}

function readBody(json: string): object | undefined {
  try {
    const value: unknown = JSON.parse(json)
    if (typeof value === 'object' && value) return value
  } catch {
    // Stays text.
  }
}
