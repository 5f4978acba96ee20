/**
 * Names come from outside, and may hold half a character, such as a cut emoji. The database keeps
 * whole ones only, so that what is looked for has to lose it, too.
 */
export const wholeText = <Value>(value: Value) =>
  typeof value === 'string' ? value.replace(/\p{Surrogate}/gu, '\ufffd') : value
