/*
 * Takes and withdraws votes for a novel's tags, and tells their counts beside the author's own
 * tags. Each vote is one record per account, novel and tag. countsOf reads the counts of a novel
 * and keeps the library's tags; the public list, an account's own votes and the voting limit all
 * rest on it.
 */
import { tagLibrary } from '@/novels/title/tags'
import { endpoint } from '../frame/endpoint'
import { fail } from '../frame/failure'
import { oneOf, text } from '../frame/fields'
import { defineKind } from '../store/kind'
import type { Store } from '../store/store'
import { novelOf } from './projectEndpoints'
import { tooManyVotes } from './texts'

const mostVotes = 5

interface Vote {
  accountId: string
  projectId: string
  tagId: string
}

export const novelVotes = defineKind<Vote>({
  name: 'novelVote',
  // A second vote for the same tag has the same id, so it replaces the record instead of adding
  // one.
  id: ({ accountId, projectId, tagId }) => `${accountId}/${projectId}/${tagId}`,
  owner: { kind: 'novel', id: ({ projectId }) => projectId },
  deletedWith: { kind: 'account', id: ({ accountId }) => accountId },
  // countsOf asks for this key up to and including the space. Without the space, a novel called
  // "summer" would also match the counts of "summer-platform".
  countsFor: ({ projectId, tagId }) => [`${projectId} ${tagId}`],
})

const library: readonly string[] = Object.values(tagLibrary).flat()

/** Only known tags: older builds took any text for one, and all visitors would see it. */
const countsOf = (store: Store, projectId: string) =>
  [...store.counts(novelVotes, `${projectId} `)].filter(([tagId]) => library.includes(tagId))

/** The tags that an account has voted for. */
const votesOf = (store: Store, accountId: string, projectId: string): string[] =>
  countsOf(store, projectId)
    .map(([tagId]) => tagId)
    .filter((tagId) => store.get(novelVotes, novelVotes.id({ accountId, projectId, tagId })))

const tags = endpoint(
  'GET',
  '/galgame/ai/tags/project',
  { code: 200, fields: { projectId: text } },
  ({ fields: { projectId }, store, account }) => ({
    authorTags: novelOf(projectId).authorTags,
    userTags: countsOf(store, projectId)
      .map(([tagId, count]) => ({ tagId, count }))
      .sort((one, other) => other.count - one.count),
    myVotes: account ? votesOf(store, account.accountId, projectId) : [],
  }),
)

const rules = {
  account: 'required',
  code: 200,
  fields: { projectId: text, tagId: oneOf(library) },
} as const

const vote = endpoint(
  'POST',
  '/galgame/ai/tags/vote',
  rules,
  ({ fields, store, account: { accountId } }) => {
    novelOf(fields.projectId)
    // The tag being voted for is left out, so repeating one of five votes finds four others and
    // passes, while a sixth tag finds five and is refused.
    const own = votesOf(store, accountId, fields.projectId).filter((id) => id !== fields.tagId)
    if (own.length >= mostVotes) fail(400, tooManyVotes)
    store.put(novelVotes, { ...fields, accountId })
  },
)

const unvote = endpoint(
  'POST',
  '/galgame/ai/tags/unvote',
  { ...rules, account: 'evenBanned' },
  ({ fields, store, account: { accountId } }) =>
    store.delete(novelVotes, novelVotes.id({ ...fields, accountId })),
)

export const tagEndpoints = [tags, vote, unvote]
