/*
 * Checks which page address followLink hands to navigateTo for links as a text may hold them.
 * Navigation is mocked, while the clean-up of the address runs for real, so each row pins which
 * query parameters survive.
 */
import { expect, test, vi } from 'vitest'
import { followLink } from './followLink'
import { navigateTo } from './navigation'

// navigateTo resolves here, so the fallback to switchTab is not reached and the mock can do
// without it.
vi.mock('./navigation', () => ({
  isPageUrl: (url: string) => url.startsWith('/'),
  navigateTo: vi.fn(async () => {}),
}))

// followLink reads both href and origin from this. Against it, "../galgame/player" resolves to
// "/pages/galgame/player".
vi.stubGlobal('location', new URL('https://here.test/pages/mine/noticeDetail'))

const player = '/pages/galgame/player?projectId=summer'

// In the third row the second "?" belongs to the value of projectId, so it comes back as "%3F" and
// opens no new parameter.
test.each([
  [`${player}&mode=new`, player],
  [`${player}#mode=new`, player],
  [`/pages/galgame/player?mode=new&projectId=summer?mode=new`, `${player}%3Fmode%3Dnew`],
  [`${player}&m%6Fde=new&Mode=new`, player],
  [`https://here.test${player}&mode=new`, player],
  ['../galgame/player?projectId=summer&mode=new', player],
  ['/pa\tges/galgame/player?projectId=summer&mode=new', player],
  ['/ja/pages/mine/noticeDetail?title=Free&content=x', '/ja/pages/mine/noticeDetail'],
  ['/pages/mine/appVipPay?tempToken=x', '/pages/mine/appVipPay'],
  [
    '/pages/community/privateChat?userID=7&nickname=Velmora+Support',
    '/pages/community/privateChat?userID=7',
  ],
  [
    '/pages/square/tagRoles?label=R%26B+%E6%98%9F&totalRole=3',
    '/pages/square/tagRoles?label=R%26B+%E6%98%9F&totalRole=3',
  ],
  [
    '/pages/chat/chatDreamDetail?imageUrl=%2Fpictures%2Fa.svg&imageId=7&createTime=9',
    '/pages/chat/chatDreamDetail?imageUrl=%2Fpictures%2Fa.svg&imageId=7',
  ],
  [
    '/pages/create/worldbookBind?targetType=mod&targetId=7&staged=1',
    '/pages/create/worldbookBind?targetType=mod&targetId=7',
  ],
])('%s in a text leads to %s', async (link, page) => {
  await followLink(link)
  expect(navigateTo).toHaveBeenLastCalledWith(page)
})

test('a link to a part of the same text keeps it open', async () => {
  vi.mocked(navigateTo).mockClear()
  await followLink('#friday')
  expect(navigateTo).not.toHaveBeenCalled()
})
