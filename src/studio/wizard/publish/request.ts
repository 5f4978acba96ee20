import type { RoleDraft } from '../../draft'
import { visibilityText } from '../visibility'

const sent = [
  'characterRoleId',
  'id',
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

export type PublishRequest = Pick<RoleDraft, (typeof sent)[number]> & {
  roleVisibilityDesc?: string
  acknowledgeLimitedDistribution?: true
}

/** What the service gets of a draft. A field that the draft lacks stays there as it is. */
export function requestOf(draft: RoleDraft): PublishRequest {
  const known = sent.filter((name) => draft[name] !== undefined && draft[name] !== null)
  const fields: PublishRequest = Object.fromEntries(known.map((name) => [name, draft[name]]))
  if (!fields.characterRoleId) delete fields.characterRoleId
  if (fields.worldbookIds) fields.worldbookIds = fields.worldbookIds.slice(0, 1)
  if (fields.isDefineByTemplate) fields.roleVisibility = 'private'
  return { ...fields, roleVisibilityDesc: visibilityText(fields.roleVisibility) }
}

/** Tells whether the author has changed anything; the id of a new role comes by itself. */
export const contentOf = (draft: RoleDraft): string =>
  JSON.stringify(requestOf({ ...draft, characterRoleId: undefined }))
