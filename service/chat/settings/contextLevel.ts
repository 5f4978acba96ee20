import { fail } from '../../frame/failure'
import { number, type Field } from '../../frame/fields'
import { badFields } from '../../frame/texts'

/** How much of a conversation a role reads. The last one is the largest that its model has. */
const levels = [1, 2, 3, 4, 5, 100]

/** Prices grow with the level, so no other number is taken. */
export const contextLevel: Field<number> = (value) =>
  levels.find((level) => level === number(value)) ?? fail(400, badFields)

/** Settings of long ago may hold any number. */
export const contextOf = ({ context }: { context?: number } = {}): number =>
  levels.find((level) => level === context) ?? 1
