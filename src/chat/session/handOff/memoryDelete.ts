/*
 * Turns the server's answer to a deletion into the shortened list, or throws before the list is
 * filtered.
 */
import { fieldsOf, textOf } from '../fields'

interface DeleteAnswer {
  statusCode: number
  data?: unknown
}

/** Deleting a memory has worked only when the server says so in words. */
export function assertMemoryDeleteSucceeded<Answer extends DeleteAnswer>(answer: Answer): Answer {
  const { ok, error } = fieldsOf(answer.data)
  // Both a 2xx code and the boolean `true` are needed; the text `'true'` with code 200 still
  // throws.
  if (answer.statusCode >= 200 && answer.statusCode < 300 && ok === true) return answer
  throw Object.assign(new Error(textOf(error) || 'Memory deletion failed'), { response: answer })
}

export function applyMemoryDeleteResponse<Atom extends { atomId: string }>(
  atoms: readonly Atom[] | undefined,
  atomId: string,
  answer: DeleteAnswer,
): Atom[] {
  assertMemoryDeleteSucceeded(answer)
  return (atoms ?? []).filter((atom) => atom.atomId !== atomId)
}
