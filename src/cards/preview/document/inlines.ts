/*
 * Turns text nodes and hard breaks into the inline pieces that blocks carry. `inlinesOf` handles
 * one list of nodes and asks `lookOf` for the style of each text, while `paragraphsAsOne` joins
 * several paragraphs by way of `inlinesOf`.
 */
import { tify } from '@/i18n'
import type { Inline, TextLook } from './renderTree'
import { COLOR_PALETTE, HIGHLIGHT_TONE, type DocNode } from './vocabulary'

/**
 * A name outside the table gives `undefined`, and so does an inherited one such as `toString`, so
 * no raw value from the document gets through as a style.
 */
const own = (table: Readonly<Record<string, string>>, name: unknown) =>
  typeof name === 'string' && Object.hasOwn(table, name) ? table[name] : undefined

export const inlinesOf = (nodes: readonly DocNode[]): Inline[] =>
  nodes.flatMap(({ type, text, marks }): Inline[] => {
    if (type === 'hardBreak') return [{ kind: 'hardBreak' }]
    if (type !== 'text' || typeof text !== 'string' || !text) return []
    return [{ kind: 'text', text: tify(text), look: lookOf(Array.isArray(marks) ? marks : []) }]
  })

function lookOf(marks: NonNullable<DocNode['marks']>): TextLook {
  const has = (type: string) => marks.some((mark) => mark?.type === type)
  // When a mark type occurs twice, the last one decides.
  const attrOf = (type: string, name: string) =>
    marks.findLast((mark) => mark?.type === type)?.attrs?.[name]
  return {
    isBold: has('bold'),
    isItalic: has('italic'),
    isUnderlined: has('underline'),
    isStruck: has('strike'),
    color: own(COLOR_PALETTE, attrOf('textStyle', 'color')),
    highlight: own(HIGHLIGHT_TONE, attrOf('highlight', 'tone')),
  }
}

/** What somebody says is one run of text, with a break where a paragraph ends. */
export function paragraphsAsOne(nodes: readonly DocNode[]): Inline[] {
  const run: Inline[] = []
  for (const node of nodes) {
    const isParagraph = node.type === 'paragraph'
    // A node that is not a paragraph is wrapped in a list, so bare text is kept as well.
    const content = inlinesOf(isParagraph ? (node.content ?? []) : [node])
    // The break goes in only between two pieces of content: "a", an empty paragraph and "b" give
    // one break, not two.
    if (isParagraph && content.length && run.length) run.push({ kind: 'hardBreak' })
    run.push(...content)
  }
  return run
}
