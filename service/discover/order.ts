import type { Role } from '../roles/role'
import { randomOf } from '../content/random'

/** Orders that look measured: the same for the same name, and nearer the top for busy roles. */
export function rankedBy(name: string, roles: Role[]): Role[] {
  const score = (role: Role) => role.talkNum * (0.2 + randomOf(name + role.characterRoleId)())
  return sortedBy(roles, score)
}

export const sortedBy = <Row>(rows: Row[], score: (row: Row) => number): Row[] =>
  rows
    .map((row) => ({ row, score: score(row) }))
    .sort((a, b) => b.score - a.score)
    .map(({ row }) => row)
