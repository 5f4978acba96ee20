import { endpoint } from '../frame/endpoint'
import { fail } from '../frame/failure'
import { text } from '../frame/fields'
import { defineKind } from '../store/kind'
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
  id: ({ accountId, projectId, tagId }) => `${accountId}/${projectId}/${tagId}`,
  owner: { kind: 'novel', id: ({ projectId }) => projectId },
  goesWith: { kind: 'account', id: ({ accountId }) => accountId },
})

const tags = endpoint(
  'GET',
  '/galgame/ai/tags/project',
  { code: 200, fields: { projectId: text } },
  ({ fields: { projectId }, store, account }) => {
    const votes = store.list(novelVotes, { owner: projectId })
    const counts = new Map<string, number>()
    for (const { tagId } of votes) counts.set(tagId, (counts.get(tagId) ?? 0) + 1)
    return {
      authorTags: novelOf(projectId).authorTags,
      userTags: [...counts]
        .map(([tagId, count]) => ({ tagId, count }))
        .sort((one, other) => other.count - one.count),
      myVotes: votes.flatMap((vote) => (vote.accountId === account?.accountId ? vote.tagId : [])),
    }
  },
)

const rules = {
  account: 'required',
  code: 200,
  fields: { projectId: text, tagId: text },
} as const

const vote = endpoint(
  'POST',
  '/galgame/ai/tags/vote',
  rules,
  ({ fields, store, account: { accountId } }) => {
    novelOf(fields.projectId)
    const own = store
      .list(novelVotes, { owner: fields.projectId })
      .filter((vote) => vote.accountId === accountId && vote.tagId !== fields.tagId)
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
