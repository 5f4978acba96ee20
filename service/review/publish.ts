import type { ModerationResult } from '@/review/moderationTask'
import { isSame } from '@/ui/drafts/draftContent'
import { tellOfWaiting } from '../activity/tellAdministrators'
import type { Account } from '../frame/account'
import { refuseBanned } from '../frame/caller'
import { endpoint, type Asker } from '../frame/endpoint'
import { fail } from '../frame/failure'
import { flag, listOf, optional, text } from '../frame/fields'
import { requireRoom } from '../frame/room'
import { badFields } from '../frame/texts'
import { anyRole, requireOwnRole } from '../roles/access'
import { putRole, roles, type Role } from '../roles/role'
import { noRole } from '../roles/texts'
import { newRole, rewrite, writtenFields, type WrittenRole } from '../studio/roles/write'
import { defineKind } from '../store/kind'
import { memory } from '../store/memory'
import type { Store } from '../store/store'
import { attachToRole } from '../worldbooks'
import { wasRejectedByHand } from './log'
import { moderate, type Outcome } from './moderation'
import { isModerated, wordsOf, type Reading } from './opinion'
import { readFirst } from './readFirst'
import { notRead, overtaken } from './texts'
import { judge } from './verdict'

declare module '@/api/answers' {
  interface Answers {
    'POST /ai/character/role/create': ModerationResult
  }
}

/** The role that came of a request. Whoever never heard of it asks again with the same key. */
interface Creation {
  key: string
  ids: Pick<Role, 'characterRoleId'>
}
const creations = defineKind<Creation>({
  name: 'roleCreation',
  id: ({ key }) => key,
  owner: { kind: 'account', id: ({ key }) => key.split(' ')[0]! },
})

/** The order in which authors send, whatever becomes of the clock. */
let lastTurn = 0
/** By role: the turn of what stands there. */
const turns = memory(() => new Map<string, number>())

/** What was sent of the role before, and is still being read, comes too late from now on. */
export const overtake = (store: Store, roleId: string) => void turns(store).set(roleId, ++lastTurn)

export const publish = endpoint(
  'POST',
  '/ai/character/role/create',
  {
    account: 'evenBanned',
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
  ({ fields: { acknowledgeLimitedDistribution = false, worldbookIds, ...sent }, ...call }) => {
    const turn = ++lastTurn
    const before = roleFor(call, sent)
    const isNew = !anyRole(call.store, before.characterRoleId)
    if (isNew) requireRoom(call.store, roles, call.account.accountId)
    const written = rewrite(before, sent, call)
    if (!written.roleName || !written.roleWelcome) fail(400, badFields)
    const wanted = acknowledgeLimitedDistribution || isHeldBack(before) ? 'public' : undefined
    const visibility = written.isDefineByTemplate
      ? 'private'
      : sent.roleVisibility || wanted || before.roleVisibility
    if (isNew || visibility !== 'private') refuseBanned(call.account)
    if (visibility === 'private' || visibility === 'unlisted') {
      // Nobody reviews it, so no verdict of before is still open.
      const kept = { ...written, roleVisibility: visibility, reviewStatus: undefined }
      keep(call, turn, { ...kept, reviewReason: '' }, worldbookIds)
      return { roleId: written.characterRoleId, moderation: 'skipped' as const }
    }
    return review(call, { turn, before, isNew, sent, worldbookIds, acknowledgeLimitedDistribution })
  },
)

/** What didn't pass is kept private, and its author had wanted others to see it. */
const isHeldBack = ({ roleVisibility, reviewStatus = 'passed' }: Role) =>
  roleVisibility === 'private' && reviewStatus !== 'passed'

interface Wish {
  turn: number
  /** The role as it was then, or a new one. */
  before: Role
  isNew: boolean
  sent: WrittenRole
  worldbookIds?: string[]
  acknowledgeLimitedDistribution: boolean
}

/** Stores what is to be public, where its verdict allows that. Only a model takes a while for one. */
function review(
  call: Asker<Account>,
  { turn, before, isNew, sent, worldbookIds, acknowledgeLimitedDistribution }: Wish,
) {
  const { store, language } = call
  const { characterRoleId } = before
  // What happened to the role meanwhile, a chat with it for example, stays.
  const wanted = () => rewrite(anyRole(store, characterRoleId) ?? before, sent, call)
  const decide = (reading?: Reading): Outcome => {
    // It would come back, though it was deleted meanwhile.
    if (!isNew && !anyRole(store, characterRoleId))
      return { status: 400, result: { error: noRole[language] } }
    // Newer words stand there, from another tab say.
    if ((turns(store).get(characterRoleId) ?? 0) > turn)
      return { status: 400, result: { moderation: 'rejected', error: overtaken[language] } }
    const role = wanted()
    // Whoever mends a typo while the model is off doesn't want to lose all readers by it.
    if (reading && !reading.words && role.roleVisibility === 'public')
      return { status: 400, result: { moderation: 'rejected', error: notRead[language] } }
    const isOther = !!reading?.words && reading.words !== wordsOf(role, language)
    const judged = judge(role, language, {
      acceptsFewReaders: acknowledgeLimitedDistribution,
      wasRejected: wasRejectedByHand(store, role),
      opinion: isOther ? { error: 'changed since it was read' } : reading?.opinion,
    })
    keep(call, turn, judged.role, worldbookIds)
    if (judged.result.moderation === 'to_human_review')
      tellOfWaiting(store, role.roleName, '/pages/mine/checkRole')
    return { status: 200, result: judged.result }
  }
  if (!isModerated()) return store.transaction(() => decide()).result
  return moderate(call, () => readFirst(call, wanted), decide)
}

/** The role with its world book, which a draft may have had before there was a role. */
function keep(call: Asker<Account>, turn: number, role: Role, worldbookIds?: string[]) {
  const { store } = call
  const { characterRoleId } = role
  const key = keyOf(call)
  store.transaction(() => {
    if (key && !anyRole(store, characterRoleId))
      store.put(creations, { key, ids: { characterRoleId } })
    putRole(store, role)
    if (worldbookIds) attachToRole(call, characterRoleId, worldbookIds[0])
  })
  turns(store).set(characterRoleId, turn)
}

function keyOf({ account, request }: Asker<Account>): string | undefined {
  const key = request.headers.get('X-Idempotency-Key')
  return key ? `${account.accountId} ${key}` : undefined
}

/** The role that is written: a known one, or what becomes a new one. One that was deleted stays so. */
function roleFor(call: Asker<Account>, sent: WrittenRole): Role {
  const { store, account } = call
  if (sent.characterRoleId) return requireOwnRole(call, sent.characterRoleId)
  const made = store.get(creations, keyOf(call) ?? '')
  const known = made && anyRole(store, made.ids.characterRoleId)
  return known && isAsSent(known, sent, call) ? known : newRole(account)
}

/** Two characters may begin alike, with a template say. The second one takes no changes from the first. */
function isAsSent(role: Role, sent: WrittenRole, call: Asker<Account>): boolean {
  const { contentLastEditedAt } = role
  return isSame({ ...rewrite(role, sent, call), contentLastEditedAt }, role)
}
