/*
 * Checks who may read, publish and delete a private story by sending the same three requests as a
 * stranger, as its author, and once more after it is gone.
 */
import { expect, test } from 'vitest'
import { testClient } from '../testing/testClient'
import { stories } from './story'

const folder = '/ai/character/story'

test('only its author shows, hides and deletes the story of a role', async () => {
  const client = testClient()
  const ann = await client.signIn('ann@example.com')
  await client.post(`${folder}/create`, {
    characterRoleId: 'mei-lantern',
    storyTitle: 'The last lantern',
    storyDesc: 'It went out.',
    storyWelcome: 'Who was that?',
    storyVisibility: 'private',
  })
  const { storyId } = client.store.list(stories)[0]!
  const statuses = async () => {
    // The requests run one after another, and the deletion has to stay last, or the other two
    // would find nothing.
    const answers = [
      await client.get(`${folder}/detail?storyId=${storyId}`),
      await client.post(`${folder}/changeVisible`, { storyId, storyVisibility: 'public' }),
      await client.post(`${folder}/delete`, { storyId }),
    ]
    return answers.map(({ status }) => status)
  }
  await client.signIn('ben@example.com')
  // Reading hides a private story with 404, while changes are refused with 403.
  expect(await statuses()).toEqual([404, 403, 403])
  client.use(ann.accountId, ann.accountToken)
  expect(await statuses()).toEqual([200, 200, 200])
  expect(await statuses()).toEqual([404, 404, 404])
})
