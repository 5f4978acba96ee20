const entities = [
  ['&nbsp;', ' '],
  ['&lt;', '<'],
  ['&gt;', '>'],
  ['&quot;', '"'],
  ['&#39;', "'"],
  ['&amp;', '&'],
] as const

/** The words of a text with markup. In cards, a name stands right before what its owner says. */
export const withoutTags = (text: string) =>
  entities.reduce(
    (words, [entity, sign]) => words.replaceAll(entity, sign),
    text.replace(/<\/speaker\s*>/gi, ': ').replace(/<[^<>]*>/g, ''),
  )
