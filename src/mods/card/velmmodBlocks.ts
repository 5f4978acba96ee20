export interface ModCard {
  modId: string
  /** What the mod remembers, for its own card to draw. */
  data: object
  /** The same as the model wrote it. */
  json: string
}

interface SplitBlocks {
  cleanedContent: string
  cards: readonly ModCard[]
  /** A block has begun and isn't complete. */
  hasOpenBlock: boolean
}

const opener = /```velmmod:([^\s`]+)\r?\n/g
const closer = '\n```'
const anyBlock = /```velmmod:[^\s`]+\r?\n[\s\S]*?(?:\n```|$)/g

/** What a reply says, whatever mods have left in it. */
export const withoutModBlocks = (text: string) => text.replace(anyBlock, '').trimEnd()

/** A reply that ended within a block keeps what stands before it. */
export function withoutOpenBlock(text: string): string {
  const begin = text.lastIndexOf('```velmmod:')
  return begin < 0 || text.includes(closer, begin) ? text : text.slice(0, begin).trimEnd()
}

/**
 * Takes the state blocks of the enabled mods out of a reply. Those of others stay text. A reply
 * that has grown keeps the cards it had before, so that they aren't drawn again.
 */
export function extractVelmmodBlocks(
  text: string,
  enabledModIds: readonly string[],
  before: readonly ModCard[] = [],
): SplitBlocks {
  const cards: ModCard[] = []
  let cleanedContent = ''
  let position = 0
  let hasOpenBlock = false
  opener.lastIndex = 0
  for (let found = opener.exec(text); found; found = opener.exec(text)) {
    const bodyStart = opener.lastIndex
    const bodyEnd = text.indexOf(closer, bodyStart)
    cleanedContent += text.slice(position, found.index)
    hasOpenBlock = bodyEnd < 0
    position = hasOpenBlock ? text.length : bodyEnd + closer.length
    if (hasOpenBlock) break
    opener.lastIndex = position
    const modId = found[1]!
    const json = text.slice(bodyStart, bodyEnd)
    const card = enabledModIds.includes(modId) && readCard(modId, json, before[cards.length])
    if (card) cards.push(card)
    else cleanedContent += text.slice(found.index, position)
  }
  const isAsBefore = cards.length === before.length && cards.every((card, i) => card === before[i])
  return {
    cleanedContent: cleanedContent + text.slice(position),
    cards: isAsBefore ? before : cards,
    hasOpenBlock,
  }
}

function readCard(modId: string, json: string, before?: ModCard): ModCard | undefined {
  if (before?.modId === modId && before.json === json) return before
  try {
    const data: unknown = JSON.parse(json)
    if (typeof data === 'object' && data) return { modId, data, json }
  } catch {
    // Stays text.
  }
}
