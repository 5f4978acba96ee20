/** The words of a text with markup. In cards, a name stands right before what its owner says. */
export const withoutTags = (text: string) =>
  text.replace(/<\/speaker\s*>/gi, ': ').replace(/<[^<>]*>/g, '')
