import { createHash } from 'node:crypto'
import type { LocaleCode } from '@/i18n'
import type { Account } from '../../frame/account'
import type { Asker } from '../../frame/endpoint'
import { fail } from '../../frame/failure'
import { defineKind } from '../../store/kind'
import { outline } from '../../store/outline'
import type { Store } from '../../store/store'
import { mods, type SpokenSource } from '../mod'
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
  deletedWith: { kind: 'account', id: ({ accountId }) => accountId },
  time: ({ createTime }) => Date.parse(createTime),
})

/** A proposal without what it proposes, which can be long. */
interface ListedContribution extends Pick<
  Contribution,
  'contributionId' | 'modId' | 'accountId' | 'status' | 'note' | 'createTime'
> {
  commentCount: number
  /** The same for whoever proposes the same. */
  hash: string
}

export const hashOf = (proposed: SpokenSource) =>
  createHash('sha256').update(JSON.stringify(proposed)).digest('base64')

/** Every proposal, the newest first. */
export const listedContributions = outline(contributions, (one): ListedContribution => {
  const { contributionId, modId, accountId, status, note, createTime } = one
  const hash = hashOf(one.proposed)
  const commentCount = one.comments.length
  return { contributionId, modId, accountId, status, note, createTime, commentCount, hash }
})

/** Nobody settles what was proposed for a mod that is gone. */
export const statusOf = (
  { status, modId }: Pick<Contribution, 'status' | 'modId'>,
  store: Store,
) => (status === 'pending' && !store.has(mods, modId) ? 'void' : status)

/** A proposal as both its sides are told of it. */
export const describe = (
  { contributionId, modId, accountId, status, note, createTime, commentCount }: ListedContribution,
  { store }: Asker,
) => ({
  contributionId,
  modId,
  contributorNumId: Number(accountId),
  status: statusCodes[statusOf({ status, modId }, store)],
  note,
  createTime,
  commentCount,
})

export function contributionOf({ store }: Asker<Account>, contributionId: string): Contribution {
  return store.get(contributions, contributionId) ?? fail(404, noMod)
}
