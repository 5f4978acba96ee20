import type { ChatMessage } from './message'

/** Rows as "u1 Hello" for a message of the user and "a2 Hi there" for a finished reply. */
export function rowsOf(...texts: string[]): ChatMessage[] {
  return texts.map((text) => {
    const [id = '', ...words] = text.split(' ')
    const type = id.startsWith('u') ? 1 : 0
    return { id, type, content: words.join(' '), chatFinish: true }
  })
}

export const idsOf = (rows: readonly ChatMessage[]) => rows.map((row) => row.id).join(' ')
