import { expect, test, vi } from 'vitest'
import { generateShareUrl } from './links'

test.each([
  [{ roleId: 'r1' }, 'roleId=r1'],
  [{ roleId: 'r1', messageIds: [5, '6'] }, 'roleId=r1&messages=5%2C6'],
  [{ roleId: 'r1', ogTitle: 'A walk', inviteCode: 'c9' }, 'roleId=r1&ogTitle=A+walk&inviteCode=c9'],
])('the link of a chat with %j', (chat, query) =>
  expect(generateShareUrl({ ...chat, baseUrl: 'https://a.example' })).toBe(
    `https://a.example/pages/chat/chat?${query}`,
  ),
)

test('a chat without a role has no link', () => {
  const log = vi.spyOn(console, 'error').mockReturnValue()
  expect(generateShareUrl({ roleId: '' })).toBe('')
  expect(log).toHaveBeenCalled()
})
