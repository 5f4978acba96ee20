/*
 * Pins down the links that leave the app: chat links are built, guest links are built and read
 * back, and a platform's name is turned into what that platform receives. Failing cases answer an
 * empty string or undefined rather than throw.
 */
import { expect, test, vi } from 'vitest'
import { getShareMethod, share } from './intents'
import { buildShareUrl, generateShareUrl, parseShareUrl } from './links'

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

test('a link for guests names the role, then who shared it', () => {
  // The code comes back as `c%209`, undecoded. With `inviteCode` first, as in the next check, a
  // link isn't recognised, since the pattern wants `roleId` before it.
  expect(parseShareUrl(buildShareUrl('r1', 'c%209'))).toEqual({ roleId: 'r1', inviteCode: 'c%209' })
  expect(parseShareUrl('/a?inviteCode=c9&roleId=r1')).toBeUndefined()
})

// `WhatsApp` shows that capitals don't matter. Facebook drops the text, and what TikTok gets ends
// in text and link on two lines.
test.each([
  ['WhatsApp', { text: 'a b' }, '/send?text=a+b'],
  ['facebook', { url: 'L', text: 'hi' }, '/sharer/sharer.php?u=L'],
  ['line', { url: 'L' }, '/lineit/share?url=L'],
  ['tiktok', { url: 'L', text: 'hi' }, 'hi\nL'],
])('%s gets %j', (platform, shared, end) =>
  expect(getShareMethod(platform)!(shared).endsWith(end)).toBe(true),
)

test('without a link, or a platform, nothing opens', () => {
  const log = vi.spyOn(console, 'error').mockReturnValue()
  expect(share({ platform: 'telegram', text: 'hi' })).toBeUndefined()
  expect(share({ platform: 'pigeon', url: 'L' })).toBeUndefined()
  expect(log).toHaveBeenLastCalledWith(expect.stringContaining('Unsupported'), 'pigeon')
})
