import { expect, test } from 'vitest'
import { testClient } from '../testClient'

test('the words for a link fit the role and the reader; only members get a code', async () => {
  const client = testClient()
  const ask = async (language: string, roleId = 'kai-netrunner') => {
    const sent = { shareType: 'role', roleId, roleName: 'Nobody yet', roleDesc: 'New.' }
    return (await client.post('/ai/campaign/generateShareText', sent, { language })).data
  }
  expect((await ask('en')).shareText).toContain('Kai')
  expect((await ask('ja')).shareText).toContain('カイ')
  expect((await ask('zh-Hant')).shareText).toContain('凯')
  expect((await ask('en', 'unknown')).shareText).toContain('Nobody yet')
  expect((await ask('en')).inviteCode).toBeUndefined()
  const { accountId } = await client.signIn('ann@example.com')
  expect((await ask('en')).inviteCode).toBe(accountId)
})
