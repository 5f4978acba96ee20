import { endsOf } from '../../../model/endsOf'
import { sizeOfLine, tokensOfFrame } from '../../../model/tokens'
import type { Task } from '../writer'
import type { Section } from './section'

const textOf = ({ notebook }: Task) =>
  notebook?.trim() ? `The user’s notebook:\n${notebook.trim()}` : ''

/** The tokens that the whole notebook takes. */
export const sizeOfNotebook = (task: Task) => (textOf(task) ? sizeOfLine(textOf(task)) : 0)

/** When the notebook is too long, whole lines of its middle are left out. */
export function notebookIn(task: Task, room: number): Section[] {
  const text = endsOf(textOf(task), room - tokensOfFrame, 'line')
  return text ? [{ key: 'notepad', text }] : []
}
