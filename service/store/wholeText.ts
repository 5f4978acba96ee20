/**
 * Names come from outside. The database keeps no half character, such as a cut emoji, and takes a
 * NUL for the end: what comes behind it would make no difference between two names.
 */
export const wholeText = <Value>(value: Value) =>
  typeof value === 'string' ? value.replace(/[\0\p{Surrogate}]/gu, '\ufffd') : value
