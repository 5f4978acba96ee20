import { withoutModBlocks } from '@/mods'
import { unwrapped } from './reply/Unwrapper'
import { escapeCard, escapeHtml } from './scripts/escape'
import type { Task } from './writer'

const rules = {
  text: 'Write Markdown: *what happens* in italics, speech as plain text.',
  card: `Write card markup in place of plain text. This is one whole card, as an example:
<scene time="dusk" location="The pier" mood="calm">
<n>The boards creak. Somebody has left a lantern burning.</n>
<speaker>Old Tam</speaker><d>You took your time.</d>
</scene>
<choices>
<choice tone="action">Take the lantern</choice>
<choice tone="clue">Ask whose it is</choice>
<choice tone="risk">Step off the pier</choice>
</choices>
<state>{"scene":{"location":"The pier","time":"dusk","round":1},"status":[{"key":"life","label":"Life","current":9,"max":10}]}</state>
Where something is to be read or filled in, put <panel title=""><field label="" value=""/></panel> or <form btn=""><input name="" label=""/><radio name="" label="" options="a | b"/></form> before the choices.`,
  html: 'Write one HTML <section> without scripts. Beside plain elements use <hc-btn send="">, <hc-meter label="" value="" max="">, <hc-stat label="" value="">, <hc-tabs><hc-tab title="">, <hc-list><hc-item icon="">, <hc-alert type="info">.',
}

export const formOf = ({ role, isPlain }: Task) => (!isPlain && role.replyForm) || 'text'

export const formRule = (task: Task) => rules[formOf(task)]

/** Models go by what they have written before, and a greeting is plain text. */
export function inItsForm(task: Task, name: string, written: string): string {
  const form = formOf(task)
  if (form === 'text') return written
  const text = unwrapped(written)
  const said = withoutModBlocks(text)
  if (!said || markup.test(said)) return text
  const rest = text.slice(said.length)
  return form === 'card'
    ? `<scene>\n<speaker>${escapeCard(name)}</speaker><d>${escapeCard(said)}</d>\n</scene>${rest}`
    : `<section><p>${escapeHtml(said)}</p></section>${rest}`
}

/** Where a line begins with a tag. */
const markup = /^[ \t]*<[a-z!]/im
