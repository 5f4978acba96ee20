import { post } from '@/api/post'
import type { FormRole } from './form'
import { loadWritten } from './loadWritten'
import { isSameRole, roleTexts } from './storyRecord'

/** Gives a new story its cast. Answers how many roles it still lacks after a second try. */
export async function addCast(premiseId: string, roles: FormRole[]): Promise<number> {
  const failed = await addRoles(premiseId, roles)
  if (!failed.length) return 0
  // A role whose answer was lost may be there.
  const there = (await loadWritten(premiseId).catch(() => undefined))?.written.roles ?? []
  const missing = failed.filter((role) => !there.some(isSameRole(role)))
  return (await addRoles(premiseId, missing)).length
}

/** Answers those that were not added. */
async function addRoles(premiseId: string, roles: FormRole[]): Promise<FormRole[]> {
  const added = await Promise.all(roles.map((role) => addRole(premiseId, role)))
  return roles.filter((_, index) => !added[index])
}

async function addRole(premiseId: string, role: FormRole): Promise<boolean> {
  const { characterId = '' } = role
  const outcome = await post('/story/premise/role/add', {
    premiseId,
    characterId,
    ...roleTexts(role),
  })
  return outcome.ok && !outcome.data.code
}
