import type { Account } from '../frame/account'
import type { Asker } from '../frame/endpoint'
import { anyRole } from '../roles/access'
import { putRole, type Role } from '../roles/role'
import { noRole } from '../roles/texts'
import { rewrite, type WrittenRole } from '../studio/roles/write'
import { attachToRole } from '../worldbooks'
import { wasRejectedByHand } from './log'
import type { Outcome } from './moderation'
import { wordsOf, type Opinion } from './opinion'
import { overtaken } from './texts'
import { judge } from './verdict'

/** An author who publishes a role. Their request may be over by now. */
export type Publisher = Pick<Asker<Account>, 'store' | 'account' | 'language' | 'origin'>

/** What they want to be public. */
export interface Wish {
  /** The role as it was then, or a new one. */
  before: Role
  sent: WrittenRole
  sentAt: string
  worldbookIds?: string[]
  acceptsFewReaders?: boolean
}

/** What a model thinks of a role, and of which words. Without any it has read none. */
export interface Reading {
  words?: string
  opinion: Opinion
}

/** The role as it would be. What happened to it meanwhile, a chat with it for example, stays. */
export const wantedRole = (call: Publisher, { before, sent, sentAt }: Wish): Role => ({
  ...rewrite(anyRole(call.store, before.characterRoleId) ?? before, sent, call),
  sentAt,
})

/** Stores what an author wants to publish, where its verdict allows. */
export function decide(call: Publisher, wish: Wish, reading?: Reading): Outcome {
  const { store, language } = call
  const { before, sent, sentAt, worldbookIds, acceptsFewReaders } = wish
  const now = anyRole(store, before.characterRoleId)
  // It would come back to an author who has deleted it.
  if (!now && sent.characterRoleId) return { status: 400, result: { error: noRole[language] } }
  // Their author has sent newer words, from another tab say.
  if ((now?.sentAt ?? '') > sentAt)
    return { status: 400, result: { moderation: 'rejected', error: overtaken[language] } }
  const wanted = wantedRole(call, wish)
  const isOther = !!reading?.words && reading.words !== wordsOf(wanted, language)
  const judged = judge(wanted, language, {
    acceptsFewReaders,
    wasRejected: wasRejectedByHand(store, wanted),
    opinion: isOther ? { error: 'changed since it was read' } : reading?.opinion,
  })
  keep(call, judged.role, worldbookIds)
  return { status: 200, result: judged.result }
}

/** The role with its world book, which a draft may have had before there was a role. */
export function keep(call: Publisher, role: Role, worldbookIds?: string[]) {
  call.store.transaction(() => {
    putRole(call.store, role)
    if (worldbookIds) attachToRole(call, role.characterRoleId, worldbookIds[0])
  })
}
