/*
 * Checks that the role list leaves secrets empty for a signed-in account until that account is the
 * story's author.
 */
import { expect, test } from 'vitest'
import { testClient } from '../testing/testClient'
import { premises } from './premise'

test('what the characters of a story hide is told to its author alone', async () => {
  const client = testClient()
  const { accountId } = await client.signIn('ann@example.com')
  const premiseId = 'tide-museum'
  const secrets = async () => {
    const { data } = await client.get(`/story/premise/role/list?premiseId=${premiseId}`)
    // Joined, the secrets are '' only if every role's is.
    return data.data.map(({ secret }: { secret: string }) => secret).join('')
  }
  expect(await secrets()).toBe('')
  // Makes the account the author, with nothing else changed.
  client.store.put(premises, { ...client.store.get(premises, premiseId)!, accountId })
  expect(await secrets()).not.toBe('')
})
