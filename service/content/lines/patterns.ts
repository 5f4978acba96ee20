/** Finds any of these. Where several begin at the same place, the first one counts. */
export const anyOf = (...patterns: RegExp[]): RegExp =>
  new RegExp(patterns.map(({ source }) => source).join('|'), flagsOf(patterns))

/** Finds these where each begins right where the one before ends. */
export const inOrder = (...patterns: RegExp[]): RegExp =>
  new RegExp(patterns.map(({ source }) => `(?:${source})`).join(''), flagsOf(patterns))

/** Finds any of these as whole words. */
export const anyWords = (...patterns: RegExp[]): RegExp => inOrder(/\b/, anyOf(...patterns), /\b/)

/** The whole has the flags of all. */
const flagsOf = (patterns: RegExp[]) =>
  [...new Set(patterns.flatMap(({ flags }) => [...flags]))].join('')
