import type { CssNodePlain } from 'css-tree'
import { ident } from 'css-tree/utils'

/** What our own drawing has put into a reply by the time it is cleaned. */
const ours = /^(?:aside|latin|link-blocked|rich-text|task-list-item|language-.*)$/

/** The name that a class of a reply's HTML is given, so that no rule of the app means it. */
export const replyClass = (name: string) => (ours.test(name) ? name : `reply--${name}`)

/** A class in a selector means what our components draw, and what the reply calls so itself. */
export function inReplies(node: CssNodePlain): CssNodePlain {
  if (node.type !== 'ClassSelector' || node.name.startsWith('vx-')) return node
  const own = ident.encode(replyClass(ident.decode(node.name)))
  return { type: 'Raw', value: `:is(.${node.name},.${own})` }
}
