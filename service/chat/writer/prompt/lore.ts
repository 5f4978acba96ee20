import { wordsIn } from '../../../frame/words'
import { endsOf } from '../../../model/endsOf'
import { sizeOfLine, tokensOfFrame } from '../../../model/tokens'
import type { Store } from '../../../store/store'
import type { ReadRole } from '../../../roles/access'
import { boundBook, isLater, loreFor } from '../../../worldbooks'
import type { Task } from '../writer'
import { namesIn } from './names'
import type { Section } from './section'
import { toldOf } from './repeatedLore'
import { fitting } from './tokenBudget'

/** No prompt has room for more. */
const mostEntries = 200

/** What the world books of the role and of its mods say about the talk. What was named last comes first. */
export function loreOf(
  store: Store,
  { role, mods = [], language }: Pick<Task, 'mods' | 'language'> & { role: ReadRole },
  read: Task['messages'],
): string[] {
  const { characterRoleId: targetId, closedAt } = role
  const own = boundBook(store, { targetType: 'character', targetId }, closedAt)?.worldbookId
  const books = [
    own,
    ...mods.map(
      ({ mod }) => boundBook(store, { targetType: 'mod', targetId: mod.modId })?.worldbookId,
    ),
  ].flatMap((worldbookId) => worldbookId ?? [])
  const said = read.map(({ chatRole, chatMessage }) => ({
    by: chatRole === 'AI' ? ('ai' as const) : ('user' as const),
    text: chatMessage,
  }))
  return loreFor(store, books, said)
    .filter((entry) => entry.worldbookId !== own || !isLater(entry.changedAt, closedAt))
    .slice(0, mostEntries)
    .map(({ name, content }) => `${wordsIn(language, name)}: ${wordsIn(language, content)}`)
}

/** All lore in one remark: told one by one, small models repeat an entry in place of an answer. */
export function loreIn(task: Task, room: number): Section[] {
  const { name } = namesIn(task)
  const remark = (told: string) => `(What ${name} knows, and the reply need not tell: ${told})`
  const left = room - sizeOfLine(remark(''))
  const entries = (task.lore ?? []).map((entry) => ({
    key: 'worldbook' as const,
    text: endsOf(toldOf(entry), left - tokensOfFrame),
  }))
  const told = fitting(entries, left).map(({ text }) => text)
  return told.length ? [{ key: 'worldbook', text: remark(told.join(' ')), isAside: true }] : []
}
