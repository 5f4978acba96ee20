import { mergedList } from '@/ui/drafts/mergedList'
import type { FormRole } from './form'
import { isSameRole } from './storyRecord'

const idOf = ({ roleId }: FormRole) => roleId

/**
 * The cast as it is now, with what its author has changed since it was `saved`. A new role may have
 * arrived with an earlier try, whose answer was lost: it isn't added again.
 */
export function mergedCast(newest: FormRole[], saved: FormRole[], written: FormRole[]): FormRole[] {
  const isNew = (role: FormRole) => !saved.some((known) => idOf(known) === idOf(role))
  const added = newest.filter(isNew)
  const missing = written.filter((role) => idOf(role) || !added.some(isSameRole(role)))
  return mergedList(newest, saved, missing, idOf)
}
