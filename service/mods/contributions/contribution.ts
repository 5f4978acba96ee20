import type { LocaleCode } from '@/i18n'
import type { Account } from '../../frame/account'
import type { Asker } from '../../frame/endpoint'
import { fail } from '../../frame/failure'
import { defineKind } from '../../store/kind'
import { anyMod } from '../access'
import type { SpokenSource } from '../mod'
import { noMod } from '../texts'

/** A change that somebody proposes to the author of an open mod. */
export interface Contribution {
  contributionId: string
  modId: string
  /** Who proposes it. */
  accountId: string
  status: keyof typeof statusCodes
  /** The language in which the contributor read the mod. */
  language: LocaleCode
  /** The rules as the contributor found them. */
  base: SpokenSource
  proposed: SpokenSource
  note: string
  createTime: string
  comments: { accountId: string; text: string; time: string }[]
}

export const statusCodes = { pending: 0, applied: 1, declined: 2, withdrawn: 3, void: 4 } as const

export const contributions = defineKind<Contribution>({
  name: 'modContribution',
  id: ({ contributionId }) => contributionId,
  owner: { kind: 'mod', id: ({ modId }) => modId },
  goesWith: { kind: 'account', id: ({ accountId }) => accountId },
  time: ({ createTime }) => Date.parse(createTime),
  foundBy: ['accountId'],
})

/** A proposal as both its sides are told of it. */
export const describe = (
  { contributionId, modId, accountId, status, note, createTime }: Contribution,
  { store }: Asker,
) => ({
  contributionId,
  modId,
  contributorNumId: Number(accountId),
  status: statusCodes[status === 'pending' && !anyMod(store, modId) ? 'void' : status],
  note,
  createTime,
})

export function contributionOf({ store }: Asker<Account>, contributionId: string): Contribution {
  return store.get(contributions, contributionId) ?? fail(404, noMod)
}
