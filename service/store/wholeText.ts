/**
 * Names come from outside, and may hold half a character, such as a cut emoji. libsql panics when
 * it reads that again, which would end the whole process.
 */
export const wholeText = <Value>(value: Value) =>
  typeof value === 'string' ? value.replace(/\p{Surrogate}/gu, '\ufffd') : value
