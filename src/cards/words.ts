import type { CardNode } from './markup/node'
import type { ChoiceRun } from './renderItems'

type Item = CardNode | ChoiceRun | undefined

const phrases = new Set(
  'a abbr b cite code em font i mark q s small span strong sub sup u'.split(' '),
)

/** HTML that models mix into cards. It has no look here, but a text goes on through it. */
const isPhrase = (item: Item) => item?.type === 'tag' && phrases.has(item.tag)

/** A blank has something to part only between two phrases. */
export const isDrawn = (node: CardNode, index: number, nodes: readonly CardNode[]) =>
  node.type === 'tag' ||
  /\S/.test(node.text) ||
  (isPhrase(nodes[index - 1]) && isPhrase(nodes[index + 1]))

const breaksIn = (blank: string) => blank.split('\n').length - 1

/** What stands before the first word and after the last. A pattern would take ages over long ones. */
function edgesOf(text: string) {
  const start = text.length - text.trimStart().length
  const end = Math.max(start, text.trimEnd().length)
  return { lead: text.slice(0, start), words: text.slice(start, end), tail: text.slice(end) }
}

/** Line breaks at the edges of a text lay out the markup, not the words. */
export function shownText(text: string, before: Item): string {
  const { lead, words, tail } = edgesOf(text)
  const keepsLead = isPhrase(before) || !breaksIn(lead)
  return (keepsLead ? lead : ' ') + words + (breaksIn(tail) ? ' ' : tail)
}

/** Only the phrase that follows a text tells that the breaks at its end were meant. */
export function breaksBefore(item: Item, before: Item): number {
  if (item?.type === 'tag' && item.tag === 'br') return 1
  return isPhrase(item) && before?.type === 'text' ? breaksIn(edgesOf(before.text).tail) : 0
}
