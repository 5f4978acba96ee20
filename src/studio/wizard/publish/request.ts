import { changesIn } from '@/ui/drafts/changesIn'
import type { RoleDraft } from '../../draft'
import { isHeldBack, visibilityText } from '../visibility'

const sent = [
  'roleSex',
  'roleType',
  'roleAvatar',
  'roleBackground',
  'roleName',
  'userName',
  'roleWelcome',
  'roleDesc',
  'roleDetailDesc',
  'roleTag',
  'talkExample',
  'worldbookIds',
  'roleSpeech',
  'speechSpeed',
  'roleVisibility',
  'isDefineByTemplate',
  'isR18',
  'roleOutputContract',
  'jailbreak',
] as const satisfies (keyof RoleDraft)[]

type Content = Pick<RoleDraft, (typeof sent)[number]>

export type PublishRequest = Content &
  Pick<RoleDraft, 'characterRoleId' | 'id'> & {
    roleVisibilityDesc?: string
    acknowledgeLimitedDistribution?: true
  }

/** What the service knows of a role, as it is sent. */
export function contentIn(draft: RoleDraft): Content {
  const known = sent.filter((name) => draft[name] !== undefined && draft[name] !== null)
  const content: Content = Object.fromEntries(known.map((name) => [name, draft[name]]))
  if (content.worldbookIds) content.worldbookIds = content.worldbookIds.slice(0, 1)
  if (content.isDefineByTemplate) content.roleVisibility = 'private'
  return content
}

/** All of a new role, and of one that the service has what its author has changed. */
export function changesOf({ stored, ...draft }: RoleDraft): Content {
  const content = contentIn(draft)
  if (!stored) return content
  const before = contentIn(stored)
  const names = Object.keys(content) as (keyof Content)[]
  return changesIn(content, Object.fromEntries(names.map((name) => [name, before[name]])))
}

/** What is sent of a draft. A field that isn't stays with the service as it is. */
export function requestOf(draft: RoleDraft): PublishRequest {
  const { characterRoleId, id, stored } = draft
  const changes = changesOf(draft)
  // What was held back goes out again, unless its author says otherwise.
  const { roleVisibility } = stored && isHeldBack(stored) ? contentIn(draft) : changes
  return {
    ...(characterRoleId && { characterRoleId }),
    ...(id && { id }),
    ...changes,
    ...(roleVisibility && {
      roleVisibility,
      roleVisibilityDesc: visibilityText({ ...draft, roleVisibility }),
    }),
  }
}

/** Tells whether the author has changed anything since. */
export const contentOf = (draft: RoleDraft): string => JSON.stringify(contentIn(draft))
