/*
 * Turns the raw attributes of a choice tag into a tone, a variant and layout keywords, and picks
 * the text that the choice stands for.
 */
import { directTextContent, type TagNode } from '../markup/node'
import { folded, type Attributes } from '../style/value'
import { normalizeChoiceVariant } from '../style/tokens'

const widths = ['full', 'half', 'third', 'fill'] as const
const spans = ['full', '2', '3', '4'] as const
const alignments = ['left', 'center', 'right'] as const

/**
 * An unknown width or span becomes 'auto', while an unknown align stays undefined. A tone only has
 * to fit the pattern: 'clue' is kept, 'deep red' has a space and becomes 'action'.
 */
export function readChoiceAttrs(attrs: Attributes) {
  const tone = folded(attrs.tone)
  return {
    tone: /^[a-z\d-]{1,32}$/.test(tone) ? tone : 'action',
    variant: normalizeChoiceVariant(folded(attrs.variant)),
    width: widths.find((width) => width === folded(attrs.width)) ?? 'auto',
    span: spans.find((span) => span === folded(attrs.span)) ?? 'auto',
    align: alignments.find((align) => align === folded(attrs.align)),
  }
}

/** What a choice says for the user: the words on it, unless it has others ready. */
export const choicePayload = (node: TagNode) => node.attrs.send || directTextContent(node)
