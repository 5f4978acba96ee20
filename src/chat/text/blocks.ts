import type { Token } from 'markdown-it'
import { cleanReplyHtml, keepShallow } from '@/cards'
import { markdown } from './markdown'
import { markStageDirections } from './stageDirections'
import { parseQuietly } from './parseQuietly'
import { renderTaskLists } from './renderRichText'

/** A piece of a text that can be drawn without knowing what follows. */
export interface Block {
  html: string
  /** The line on which it begins. */
  line: number
}

/** Anything but bare tags that say how a text is divided. */
const needsCleaning =
  /<(?!\/?(?:p|br|em|strong|s|ul|ol|li|blockquote|h[1-6]|hr|code|pre|table|thead|tbody|tr|th|td)>)/

/**
 * A last line that may yet turn out to be something else, and then belong to what stands above it:
 * "1" can become the next item of a list, and a code fence mere words in backticks.
 */
const undecided = /^\s*(?:\d+|#+|`{3,}[^`]*|<[!/]?[\w-]*|[-+*_|:\s]+)$/

/** Cuts a Markdown text into its blocks. Only the last one can still change when more comes. */
export function blocksOf(text: string): Block[] {
  const blocks: Block[] = []
  let isOpen = false
  for (const tokens of topLevel(markdown().parse(text, {}))) {
    const html = renderTaskLists(markdown().renderer.render(tokens, markdown().options, {}))
    const last = blocks.at(-1)
    if (isOpen && last) last.html += html
    else blocks.push({ html, line: tokens[0]!.map![0] })
    if (needsCleaning.test(html)) isOpen = leavesTagOpen(blocks.at(-1)!.html)
  }
  if (blocks.length > 1 && undecided.test(text.slice(text.lastIndexOf('\n') + 1))) {
    const { html } = blocks.pop()!
    blocks.at(-1)!.html += html
  }
  return blocks
}

function* topLevel(tokens: Token[]): Generator<Token[]> {
  let start = 0
  for (const [index, { level, nesting }] of tokens.entries()) {
    if (level || nesting > 0) continue
    yield tokens.slice(start, index + 1)
    start = index + 1
  }
}

/** HTML that a model wrote may go on in the next block. */
function leavesTagOpen(html: string): boolean {
  return parseQuietly(`${html}<wbr>`).lastElementChild?.localName !== 'wbr'
}

/** What a block looks like on the page. */
export function drawBlock({ html }: Block, scope: string): HTMLElement {
  const drawn = parseQuietly(needsCleaning.test(html) ? cleanReplyHtml(html, scope) : html)
  keepShallow(drawn)
  markStageDirections(drawn)
  return drawn
}
