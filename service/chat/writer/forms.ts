import { unwrapped } from './reply/Unwrapper'
import { escapeCard, escapeHtml } from './scripts/escape'
import { namesIn } from './names'
import type { Section } from './section'
import type { Task } from './writer'

/** Small models take the contents of an example for their own, so these say what belongs where. */
const rules = {
  text: 'Write Markdown: *what happens* in italics, speech as plain text.',
  card: `Write card markup in place of plain text. This is a whole card, with what belongs in each place:
<scene time="" location="" mood="">
<n>What happens now, and what can be seen and heard</n>
<speaker>Who speaks</speaker><d>What they say</d>
</scene>
<choices>
<choice tone="action">A deed, in a few words</choice>
<choice tone="clue">A question, in a few words</choice>
<choice tone="risk">A risk, in a few words</choice>
</choices>
<state>{"scene":{"round":1},"status":[{"key":"life","label":"Life","current":10,"max":10}]}</state>
Where something is to be read or filled in, put <panel title=""><field label="" value=""/></panel> or <form btn=""><input name="" label=""/><radio name="" label="" options="a | b"/></form> before the choices.`,
  html: `Write one HTML <section> without scripts, with what belongs in each place:
<section>
<p>What happens, and what is said</p>
<hc-btn send="A short answer of the user">A short answer of the user</hc-btn>
<hc-btn send="Another short answer">Another short answer</hc-btn>
</section>
Beside plain elements use <hc-meter label="" value="" max="">, <hc-stat label="" value="">, <hc-tabs><hc-tab title="">, <hc-list><hc-item icon="">, <hc-alert type="info">.`,
}

export const formOf = ({ role, isPlain }: Task) => (!isPlain && role.replyForm) || 'text'

export const formRule = (task: Task) => rules[formOf(task)]

/** Small models repeat what belongs somewhere in place of writing it. Such a line is none of the story. */
export const describedPlaces = (task: Task) =>
  formRule(task)
    .split('\n')
    .filter((line) => /^<[^>]+>\w/.test(line))

/** What a model reads last, it keeps to best. */
export function formReminder(task: Task): Section[] {
  const { user } = namesIn(task)
  const reminders = {
    text: '',
    card: `(Answer with a whole card: <scene>, then <choices>: what could ${user} do next?)`,
    html: `(Answer with a whole <section>: <p>, then three <hc-btn>: what could ${user} say next?)`,
  }
  const text = reminders[formOf(task)]
  return text ? [{ key: 'system', text, isAside: true }] : []
}

/** Models go by what they have written before, and a greeting is plain text. */
export function inItsForm(task: Task, name: string, written: string): string {
  const form = formOf(task)
  if (form === 'text') return written
  const text = unwrapped(written)
  if (markup.test(text)) return text
  return form === 'card'
    ? `<scene>\n<speaker>${escapeCard(name)}</speaker><d>${escapeCard(text)}</d>\n</scene>`
    : `<section><p>${escapeHtml(text)}</p></section>`
}

/** Whether the last reply is no whole card or page, by which its model could go. */
export function lacksForm(task: Task): boolean {
  const last = task.messages.findLast(({ chatRole }) => chatRole === 'AI')?.chatMessage ?? ''
  const marks = { text: /(?:)/, card: /<(?:choice|form)\b/i, html: markup }
  return !marks[formOf(task)].test(last)
}

/** Where a line begins with a tag. */
const markup = /^[ \t]*<[a-z!]/im
