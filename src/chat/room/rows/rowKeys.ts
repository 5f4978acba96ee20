import type { ChatMessage } from '../../session'

/**
 * Names the elements of the rows. A message made here gets its server's id later, and its reply
 * another one still: the element stays the same, with all that has been drawn in it.
 */
export function createRowKeys() {
  const known = new Map<string, number>()
  let last = 0
  return ({ id, chatId, operationBubbleId }: ChatMessage): number => {
    const ids = [operationBubbleId, chatId, id].flatMap((one) => (one ? [String(one)] : []))
    const key = ids.map((one) => known.get(one)).find((found) => found !== undefined) ?? ++last
    for (const one of ids) known.set(one, key)
    return key
  }
}
