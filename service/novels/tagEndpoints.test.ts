/*
 * Checks through the endpoints that only tags of the library can be voted for, and that stored
 * votes for other tags stay out of the answers and the limit.
 */
import { expect, test } from 'vitest'
import { testClient } from '../testing/testClient'
import { novelVotes } from './tagEndpoints'

const folder = '/galgame/ai/tags'
const projectId = 'summer-platform'

test('visitors see votes for tags of the library, and nothing that somebody wrote', async () => {
  const client = testClient()
  const { accountId } = await client.signIn('ann@example.com')
  const vote = async (tagId: string) =>
    (await client.post(`${folder}/vote`, { projectId, tagId })).status
  expect(await vote('Read my novel instead: example.com')).toBe(400)
  expect(await vote('school')).toBe(200)

  // As older builds took them: they neither show nor use up votes.
  for (const tagId of ['One', 'Two', 'Three', 'Four', 'Five'])
    client.store.put(novelVotes, { accountId, projectId, tagId })
  // The store now holds five stray votes, as many as the limit allows, so this one passes only if
  // they aren't counted.
  expect(await vote('healing')).toBe(200)
  const { data } = (await client.get(`${folder}/project?projectId=${projectId}`)).data
  expect(data.userTags).toEqual([
    { tagId: 'healing', count: 1 },
    { tagId: 'school', count: 1 },
  ])
  // Sorted, because the order of myVotes is no part of the check.
  expect(data.myVotes.sort()).toEqual(['healing', 'school'])
})
