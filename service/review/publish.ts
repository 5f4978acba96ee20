import type { ModerationResult } from '@/review/moderationTask'
import { isSame } from '@/ui/drafts/draftContent'
import type { Account } from '../frame/account'
import { endpoint, type Asker } from '../frame/endpoint'
import { fail } from '../frame/failure'
import { flag, listOf, optional, text } from '../frame/fields'
import { badFields } from '../frame/texts'
import { anyRole, requireOwnRole } from '../roles/access'
import type { Role } from '../roles/role'
import { newRole, rewrite, writtenFields, type WrittenRole } from '../studio/roles/write'
import { defineKind } from '../store/kind'
import { moderate } from './moderation'
import { isModerated } from './opinion'
import { decide, keep } from './publication'
import { readFirst } from './readFirst'

declare module '@/api/answers' {
  interface Answers {
    'POST /ai/character/role/create': ModerationResult
  }
}

/** The role that came of a request. Whoever never heard of it asks again with the same key. */
interface Creation {
  key: string
  ids: Pick<Role, 'characterRoleId' | 'id'>
}
const creations = defineKind<Creation>({
  name: 'roleCreation',
  id: ({ key }) => key,
  owner: { kind: 'account', id: ({ key }) => key.split(' ')[0]! },
})

export const publish = endpoint(
  'POST',
  '/ai/character/role/create',
  {
    account: 'required',
    fields: {
      ...writtenFields,
      worldbookIds: optional(listOf(text)),
      acknowledgeLimitedDistribution: optional(flag),
    },
    before: (textOf, { store }) => {
      const role = anyRole(store, textOf('characterRoleId'))
      return role && { ...role, roleTag: role.tags }
    },
  },
  ({ fields, ...call }) => {
    const { acknowledgeLimitedDistribution: acceptsFewReaders, worldbookIds, ...sent } = fields
    const sentAt = new Date().toISOString()
    const before = roleFor(call, sent)
    const written = rewrite(before, sent, call)
    if (!written.roleName || !written.roleWelcome) fail(400, badFields)
    const visibility = written.isDefineByTemplate
      ? 'private'
      : sent.roleVisibility || before.roleVisibility
    if (visibility === 'private' || visibility === 'unlisted') {
      // Nobody reviews it, so no verdict of before is still open.
      const kept = { ...written, sentAt, roleVisibility: visibility, reviewStatus: undefined }
      keep(call, { ...kept, reviewReason: '' }, worldbookIds)
      return { roleId: written.characterRoleId, moderation: 'skipped' as const }
    }
    const wish = { before, sent, sentAt, worldbookIds, acceptsFewReaders }
    return isModerated() ? readFirst(call, wish) : moderate(call, () => decide(call, wish))
  },
)

/** The role that is written: a known one, or what becomes a new one. */
function roleFor(call: Asker<Account>, sent: WrittenRole): Role {
  const { store, account, request } = call
  if (sent.characterRoleId) return requireOwnRole(call, sent.characterRoleId)
  const sentKey = request.headers.get('X-Idempotency-Key')
  if (!sentKey) return newRole(account)
  const key = `${account.accountId} ${sentKey}`
  const made = store.get(creations, key)
  const known = made && anyRole(store, made.ids.characterRoleId)
  if (made && (!known || isAsSent(known, sent, call)))
    return known ?? { ...newRole(account), ...made.ids }
  const role = newRole(account)
  const ids = { characterRoleId: role.characterRoleId, id: role.id }
  store.put(creations, { key, ids })
  return role
}

/** Two characters may begin alike, with a template say. The second one takes no changes from the first. */
function isAsSent(role: Role, sent: WrittenRole, call: Asker<Account>): boolean {
  const { contentLastEditedAt } = role
  return isSame({ ...rewrite(role, sent, call), contentLastEditedAt }, role)
}
