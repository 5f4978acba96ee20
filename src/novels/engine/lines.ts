import type { HistoryRow, Line, Turn } from '../records'

/** Stored lists also come as JSON texts. What can't be read counts as nothing. */
export function readList<Item>(stored: Item[] | string | undefined): Item[] {
  if (typeof stored !== 'string') return stored ?? []
  try {
    const list: unknown = JSON.parse(stored || '[]')
    return Array.isArray(list) ? list : []
  } catch {
    console.warn('A stored list is unreadable')
    return []
  }
}

/** The lines of an older, plain text. */
export const cutLines = (text: string): string[] =>
  text.split(/[\r\n]+/).filter((line) => line.trim())

/** What a script is made of, and how the log takes it in. */
export interface Script {
  /** A turn's lines enter the log one by one; the others when they have been read. */
  kind: 'turn' | 'opening' | 'plain'
  lines: Line[]
}

export function scriptOf(turn: Turn): Script {
  if (turn.dialogues?.length) return { kind: 'turn', lines: turn.dialogues }
  const characterId = turn.character || turn.characterId
  return plainScript(turn.dialogue, { characterId, emotion: turn.emotion })
}

export function scriptOfRow(row: HistoryRow): Script {
  const lines = readList(row.aiDialogues)
  if (lines.length) return { kind: 'turn', lines }
  return plainScript(row.message, { characterId: row.characterId, emotion: row.aiEmotion })
}

const plainScript = (text = '', speaker: Partial<Line>): Script => ({
  kind: 'plain',
  lines: cutLines(text).map((text) => ({ ...speaker, text })),
})

const segmenter = new Intl.Segmenter()

/** As people see them: an emoji is one, whatever it is made of. */
export const charactersOf = (text: string): string[] =>
  Array.from(segmenter.segment(text), ({ segment }) => segment)
