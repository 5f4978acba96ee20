import { hasModels } from '../../../frame/account'
import {
  exampleFor,
  figuresIn,
  secretPlace,
  usualButton,
  usualExamples,
  withSecret,
  type ReplyForm,
} from '../../../roles/replyExample'
import { inMarkup } from '../../../roles/inMarkup'
import { unwrapped } from '../../../model/reply/Unwrapper'
import type { Task } from '../writer'
import { cardWritingReminder, isCardWriter } from './cardWriting'
import { namesIn } from './names'
import type { Section } from './section'

/** The assistants offer their ideas as choices. Without a model they have none. */
export function formOf({ role, isPlain }: Pick<Task, 'role' | 'isPlain'>): ReplyForm | 'text' {
  if (isPlain) return 'text'
  if (isCardWriter(role.characterRoleId) && hasModels()) return 'card'
  return role.replyForm ?? 'text'
}

export function formRule(task: Task): string {
  const form = formOf(task)
  if (form === 'text') return 'Write Markdown: *what happens* in italics, speech as plain text.'
  const example = exampleFor(task.role, form)
  const figures = figuresIn(example)
  const end = figures.includes('label')
    ? '\nWhen a game is won or lost, say so, and offer to begin again with the figures above.'
    : ''
  // A page that plays no game, such as a diary, is as long as its author’s example.
  const isOwnPage = form === 'html' && !figures && example !== usualExamples.html
  const length = isOwnPage ? '' : 'Tell what happens in at most 60 words. '
  return `${rules[form](example)}\n${length}No choice gives a secret away, and the best one stands anywhere.${end}`
}

const rules: Record<ReplyForm, (example: string) => string> = {
  card: (
    example,
  ) => `Write card markup in place of plain text. This is a whole card, with what belongs in each place:
${withSecret(example)}
In <state>, “round” counts your replies, each figure that is asked for is {"label":"","current":1,"max":10} in “status”, what the user carries is {"name":"","count":1} in "inventory":{"items":[]}, and “secret” is for you alone.
Where something is to be read or filled in, put <panel title=""><field label="" value=""/></panel> or <form btn=""><input label=""/><radio label="" options="a | b"/></form> before the choices. No option of it has a comma.`,
  html: (example) => `Write one HTML <section> without scripts, with what belongs in each place:
${example}
<!-- ${secretPlace} -->
Beside plain elements use ${example.includes(' send=') ? '' : `${usualButton}, `}<hc-meter label="" value="" max=""></hc-meter>, <hc-stat label="" value=""></hc-stat>, <hc-tabs><hc-tab title="">, <hc-list><hc-item icon="">, <hc-alert type="info">.`,
}

/** What a reply may tell of the user’s deeds. In most games a tap is one. */
export function deedRule(task: Task): string {
  const { user } = namesIn(task)
  return formOf(task) === 'text'
    ? `Never write what ${user} says, thinks or does.`
    : `Tell what comes of ${user}’s deed; add no words, thoughts or further deeds of theirs.`
}

/** What a model reads last, it keeps to best. */
export function formReminder(task: Task): Section[] {
  const form = formOf(task)
  if (form === 'text') return []
  const text = isCardWriter(task.role.characterRoleId)
    ? cardWritingReminder(task)
    : reminders[form](namesIn(task).user)
  return [{ key: 'system', text, isAside: true }]
}

/** Small models lose their choices unless those are named last. */
const reminders: Record<ReplyForm, (user: string) => string> = {
  card: (user) =>
    `(Answer with a whole card, <state> included: <scene>, then <choices>: what could ${user} do next?)`,
  html: (user) =>
    `(Answer with a whole <section>, the comment behind it included: <p>, then three <hc-btn>: what could ${user} say or do next?)`,
}

/** Models go by what they have written before, and older greetings are plain text. */
export function inItsForm(task: Task, name: string, written: string): string {
  const form = formOf(task)
  if (form === 'text') return written
  const text = unwrapped(written).replace(brokenState, '')
  if (markup.test(text)) return text
  return isCardWriter(task.role.characterRoleId) ? `<d>${text}</d>` : inMarkup[form]({ name, text })
}

/** Whether the last reply is no whole card or page, by which its model could go. */
export function lacksForm(task: Task): boolean {
  const last = task.messages.findLast(({ chatRole }) => chatRole === 'AI')?.chatMessage ?? ''
  const marks = { text: /(?:)/, card: /<(?:choice|form)\b/i, html: markup }
  return !marks[formOf(task)].test(last)
}

/** A state in which a reply was stopped. A whole one follows it, and models would copy both. */
const brokenState = /\n?<state\b(?:[^<]*$|[^<>]*><\/state>)/i

/** Where a line begins with a tag. */
const markup = /^[ \t]*<[a-z!]/im
