import { wordsIn } from '../../frame/words'
import type { Store } from '../../store/store'
import { boundBook, loreFor } from '../../worldbooks'
import type { Task } from './writer'

/** No prompt has room for more. */
const mostEntries = 200

/** What the world books of the role and of its mods say about the talk. What was named last comes first. */
export function loreOf(
  store: Store,
  { role, mods = [], language }: Pick<Task, 'role' | 'mods' | 'language'>,
  read: Task['messages'],
): string[] {
  const books = [
    boundBook(store, { targetType: 'character', targetId: role.characterRoleId }),
    ...mods.map(({ mod }) => boundBook(store, { targetType: 'mod', targetId: mod.modId })),
  ].flatMap((book) => book?.worldbookId ?? [])
  const said = read.map(({ chatRole, chatMessage }) => ({
    by: chatRole === 'AI' ? ('ai' as const) : ('user' as const),
    text: chatMessage,
  }))
  return loreFor(store, books, said)
    .slice(0, mostEntries)
    .map(({ name, content }) => `${wordsIn(language, name)}: ${wordsIn(language, content)}`)
}
