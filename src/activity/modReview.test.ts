/*
 * Pins down which links and contents count as a mod review. The table gives the link check raw
 * values and expects either a rebuilt link or an empty text. The other tests cover how a notice is
 * recognised and how its description becomes one line.
 */
import { expect, test, vi } from 'vitest'
import type { InteractionNotice } from './client'
import { readModReviewNotice, sanitizeModReviewDeepLink } from './modReview'

vi.mock('@/i18n', () => ({ t: (key: string) => key }))

const market = '/pages/mod/modMarket'

// In the third row the last modId wins, and the name that can't be decoded is dropped alone. Ids
// of 129 characters are one over the limit.
test.each([
  [
    `${market}?modId=abc&view=assets&reviewId=r1&x=1`,
    `${market}?modId=abc&view=assets&reviewId=r1`,
  ],
  [`${market}?modId=a%26b&view=Assets&reviewId=`, `${market}?modId=a%26b`],
  [`${market}?modId=old&modId=new&%E0=1`, `${market}?modId=new`],
  ['/pages/mine/main?modId=abc', ''],
  [`https://evil.example${market}?modId=abc`, ''],
  [market, ''],
  [`${market}?modId=%20`, ''],
  [`${market}?modId=a%20b`, ''],
  [`${market}?modId=${'a'.repeat(129)}`, ''],
  [`${market}?modId=abc&reviewId=${'a'.repeat(129)}`, ''],
  [{ modId: 'abc' }, ''],
])('%s', (link, checked) => {
  expect(sanitizeModReviewDeepLink(link)).toBe(checked)
})

const notice = (content: unknown, subType?: string) =>
  ({ messageId: '1', type: 'system', subType, content }) satisfies InteractionNotice

test('a review is told in one line, whichever field names it', () => {
  const kind = 'mod_review_created'
  const told = readModReviewNotice(
    notice({ kind, description: ` New\n review ${'x'.repeat(300)}` }),
  )
  // Collapsed and trimmed, the text has 11 + 300 = 311 characters before it is cut to 280.
  expect(told?.description).toHaveLength(280)
  expect(told?.description).toMatch(/^New review x/)
  expect(readModReviewNotice(notice(JSON.stringify({ description: ' ' }), kind))).toEqual({
    description: 'mod.marketplaceV2.notificationDescriptionFallback',
    deepLink: '',
  })
})

test.each([['{'], [JSON.stringify({ kind: 'other' })], [undefined]])(
  '%s is no review',
  (content) => {
    expect(readModReviewNotice(notice(content))).toBeUndefined()
  },
)
