/**
 * Names in the database come from outside, and half a character in one would end the process that
 * reads it again.
 */
export const wholeText = <Value>(value: Value) =>
  typeof value === 'string' ? value.replace(/\p{Surrogate}/gu, '\ufffd') : value
