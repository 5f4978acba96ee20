/*
 * Settles whether a role replies in plain text, card markup or HTML, and words what holds a model
 * to it. The choice is made in formOf, which the rule, the reminder and the look at earlier
 * replies all ask, so that they agree. The rule shows a whole example, while the reminder only
 * names the figures found in it. Earlier messages can be put into the form, and the last reply
 * checked for it.
 */
import { hasModels } from '../../frame/account'
import {
  exampleWith,
  figuresIn,
  formIn,
  usualExamples,
  type ReplyForm,
} from '../../roles/replyExample'
import { cardWritingReminder, isCardWriter } from './cardWriting'
import { inMarkup } from './inMarkup'
import { namesIn } from './names'
import { secretPlace } from './reply/Secrets'
import { unwrapped } from './reply/Unwrapper'
import type { Section } from './section'
import type { Task } from './writer'

/** The assistants offer their ideas as choices. Without a model they have none. */
export function formOf({ role, isPlain }: Pick<Task, 'role' | 'isPlain'>): ReplyForm | 'text' {
  // The order counts: a plain task is text whatever its role says, and a card writer without a
  // model falls through to the form of its role.
  if (isPlain) return 'text'
  if (isCardWriter(role.characterRoleId) && hasModels()) return 'card'
  return role.replyForm ?? 'text'
}

export function formRule(task: Task): string {
  const form = formOf(task)
  if (form === 'text') return 'Write Markdown: *what happens* in italics, speech as plain text.'
  const example = exampleFor(task, form)
  // Only an example with labelled figures, or an inventory, has something to begin again with.
  const end = labelsIn(example).length
    ? '\nWhen a game is won or lost, say so, and offer to begin again with the figures above.'
    : ''
  return `${rules[form](example)}\nNo choice gives a secret away, and the best one stands anywhere.${end}`
}

const rules: Record<ReplyForm, (example: string) => string> = {
  card: (
    example,
  ) => `Write card markup in place of plain text. This is a whole card, with what belongs in each place:
${withSecret(example)}
In <state>, “round” counts your replies, a figure is {"label":"","current":1,"max":10}, an item {"name":"","count":1}, and “secret” is for you alone.
Where something is to be read or filled in, put <panel title=""><field label="" value=""/></panel> or <form btn=""><input label=""/><radio label="" options="a | b"/></form> before the choices. No option of it has a comma.`,
  html: (example) => `Write one HTML <section> without scripts, with what belongs in each place:
${example}
<!-- ${secretPlace} -->
Beside plain elements use <hc-meter label="" value="" max="">, <hc-stat label="" value="">, <hc-tabs><hc-tab title="">, <hc-list><hc-item icon="">, <hc-alert type="info">.`,
}

/** That of the role’s author, where it has the form of the replies. */
function exampleFor({ role }: Task, form: ReplyForm): string {
  // A contract of blanks counts as none. One in another form, or in words, isn't shown as the
  // example, since it would contradict the rule around it.
  const own = role.roleOutputContract?.trim()
  if (!own) return usualExamples[form]
  return formIn(own) === form ? own : exampleWith(form, [])
}

/** What is counted, by its names. An author may also have told it in words. */
function countedIn(task: Task, form: ReplyForm): string[] {
  const own = task.role.roleOutputContract?.trim()
  // A contract without a form names its figures in prose, where no label can be found, so the
  // reminder points back to it.
  return own && !formIn(own)
    ? ['each figure that is asked for above']
    : labelsIn(exampleFor(task, form))
}

function withSecret(example: string): string {
  // Without its opening brace the secret fits into an object that is already there: {"round":1}
  // becomes {"round":1,"secret":"…"}. An empty object doesn't match the pattern, as a comma right
  // after its brace would break the JSON. The replacement is a function so that a $ in the text
  // isn't read as a pattern.
  const secret = JSON.stringify({ secret: secretPlace }).slice(1)
  return /[^{]\}<\/state>/.test(example)
    ? example.replace('}</state>', () => `,${secret}</state>`)
    : `${example}\n<state>{${secret}</state>`
}

/** In most games a tap is a deed. */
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
    : reminders[form](namesIn(task).user, countedIn(task, form))
  return [{ key: 'system', text, isAside: true }]
}

const reminders: Record<ReplyForm, (user: string, figures: string[]) => string> = {
  card: (user, figures) =>
    `(Answer with a whole card: <scene> in at most 60 words, then <choices>: what could ${user} do next? Then <state> as it is now, with ${[...figures, '“secret”'].join(', ')}.)`,
  html: (user, figures) =>
    figures.length
      ? `(Answer with a whole <section>: <p> in at most 60 words, ${figures.join(', ')} as they are now, then three <hc-btn>: what could ${user} do next? Behind it the comment with what is secret.)`
      : `(Answer with a whole <section>: <p>, then three <hc-btn>: what could ${user} say next?)`,
}

function labelsIn(example: string): string[] {
  const figures = figuresIn(example)
  // Finds both label="Gold" and "label":"Gold", and skips empty labels. The inventory is a list
  // without a label of its own, so its key stands in for one.
  const labels = [...figures.matchAll(/\blabel"?[:=]"([^"]+)"/g)].map(([, label = '']) => label)
  return figures.includes('"inventory"') ? [...labels, 'inventory'] : labels
}

/** Models go by what they have written before, and older greetings are plain text. */
export function inItsForm(task: Task, name: string, written: string): string {
  const form = formOf(task)
  if (form === 'text') return written
  const text = unwrapped(written)
  // A text with a tag at the start of a line is taken to be in markup already, and isn't wrapped
  // again.
  if (markup.test(text)) return text
  return isCardWriter(task.role.characterRoleId) ? `<d>${text}</d>` : inMarkup[form]({ name, text })
}

/** Whether the last reply is no whole card or page, by which its model could go. */
export function lacksForm(task: Task): boolean {
  // Before the first reply the text is empty, which lacks a card or a page. The pattern for text
  // matches anything, so plain replies never lack their form. A card needs a choice or a form: one
  // that breaks off after <choices> is not whole.
  const last = task.messages.findLast(({ chatRole }) => chatRole === 'AI')?.chatMessage ?? ''
  const marks = { text: /(?:)/, card: /<(?:choice|form)\b/i, html: markup }
  return !marks[formOf(task)].test(last)
}

/** Where a line begins with a tag. */
const markup = /^[ \t]*<[a-z!]/im
