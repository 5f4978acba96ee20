/**
 * Reads the attributes of rolls and checks, filling what is missing with empty text, or "passive"
 * for a check's type. Numbers stay text; only success is interpreted, by the same rule for both.
 */
type Attrs = Readonly<Record<string, string>>

/** Exactly "true" or "false"; anything else a model writes tells nothing. */
const readOutcome = ({ success }: Attrs): boolean | undefined =>
  success === 'true' ? true : success === 'false' ? false : undefined

export function readTrpgRollAttrs(attrs: Attrs) {
  const { dice = '', result = '', total = '', skill = '' } = attrs
  return { dice, result, total, skill, success: readOutcome(attrs) }
}

export function readTrpgCheckAttrs(attrs: Attrs) {
  const { type = 'passive', skill = '', dc = '', roll = '' } = attrs
  return { type, skill, dc, roll, success: readOutcome(attrs) }
}
