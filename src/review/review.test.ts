/*
 * Checks the plain functions that turn a reviewer's reason into a payload, read it back from its
 * stored form and word it for reviewers and authors, along with those that compare ratings.
 * Nothing is mocked. Many expectations are whole English labels or sentences, so the locale and
 * its texts are loaded once before the first test.
 */
import { beforeAll, expect, test } from 'vitest'
import { loadTexts, setLocale } from '@/i18n'
import { getRoleContentRating, stricterRating } from './contentRating'
import {
  buildRoleReviewReasonSummary,
  buildReviewRejectPayload,
  reviewReasonFault,
} from './reasons'
import { describeReviewHistoryEntry } from './reviewHistory'
import {
  buildRoleReviewNotificationDescription,
  buildRoleReviewNotificationDetail,
  lastRejectionOf,
} from './reviewNotice'
import { parseManualReviewLogReason, parsePersistedRoleReviewReason } from './storedReason'

beforeAll(async () => {
  await setLocale('en')
  await loadTexts(['roleReview'])
})

test('a rejection carries known codes once, and its note on one line', () => {
  // The first "other" keeps its place once trimmed, its repetition and the unknown "spam" go. The
  // upright bar becomes a slash because it separates the parts of a stored reason.
  const reason = {
    codes: [' other', 'text_policy', 'other', 'spam'],
    text: ' Copied \n from | a film ',
  }
  expect(buildReviewRejectPayload(reason)).toEqual({
    reviewReasonCodes: ['other', 'text_policy'],
    reviewReasonText: 'Copied from / a film',
  })
})

// The emoji is one code point but two UTF-16 units, so a limit on the plain string length would
// refuse the first row. In the last row the codes are no array and count as none, yet the note
// suffices.
test.each([
  { codes: ['text_policy'], text: '😀'.repeat(1000), fault: undefined },
  { codes: ['text_policy'], text: '😀'.repeat(1001), fault: 'roleReview.reasonTooLong' },
  { codes: [], text: ' \n', fault: 'roleReview.reasonRequired' },
  { codes: ['other'], text: ' ', fault: 'roleReview.otherRequiresText' },
  { codes: 'other', text: 'No', fault: undefined },
])('a reason of $codes and its note: $fault', ({ fault, ...reason }) =>
  expect(reviewReasonFault(reason)).toBe(fault),
)

// Only the first equals sign splits a part, so the note keeps "a=b". "junk" has no sign and "=x"
// no name, so both are dropped. Text without the version mark is kept as raw.
test.each([
  ['v1|codes=text_policy,spam|note=a=b|junk|=x', { codes: ['text_policy'], note: 'a=b', raw: '' }],
  ['Copied | from a film', { codes: [], note: '', raw: 'Copied / from a film' }],
  ['v1|', { codes: [], note: '', raw: '' }],
  [undefined, { codes: [], note: '', raw: '' }],
])('the stored reason %j is read', (stored, read) =>
  expect(parsePersistedRoleReviewReason(stored)).toEqual(read),
)

test('a log keeps the ratings that were given', () => {
  expect(parseManualReviewLogReason('v1|ratings=text:PG,overall:PG').ratings).toEqual({
    text: 'PG',
    image: '',
    overall: 'PG',
  })
  // No known name is among the ratings, which gives null rather than three empty fields.
  expect(parseManualReviewLogReason('v1|ratings=mood:PG').ratings).toBeNull()
  // For this type of review the codes come from violationType, and the whole reason is taken as
  // the note.
  const log = { id: 1, reviewType: 'preview_human', violationType: 'other', reason: 'Blurred' }
  expect(describeReviewHistoryEntry({ ...log, reviewer: 77, reviewerName: 'Mia' })).toMatchObject({
    label: 'Homepage review',
    reviewer: 'Reviewer Mia #77',
    reasonText: 'Other reason / Blurred',
  })
})

test('a reason that was written for its reader replaces the codes, and nothing is said twice', () => {
  const codes = ['other']
  // The label of the code already says what the note says, so the note is left out.
  expect(buildRoleReviewReasonSummary({ codes, note: 'Other reason' })).toBe('Other reason')
  expect(buildRoleReviewReasonSummary({ codes, localizedReason: 'A copy' })).toBe('A copy')
})

const rejected = { type: 'system', subType: 'role_review_rejected', roleName: 'Mei' }
// Content that can't be parsed leaves only the title, a record is used as it is, and a localized
// description replaces the whole sentence, with its double space collapsed.
test.each([
  ['no JSON', 'Your role card "Mei" did not pass review'],
  [
    { codes: ['other'], note: 'Copy' },
    'Your role card "Mei" did not pass review: Other reason / Copy',
  ],
  ['{"localizedDescription":"Mei  must wait"}', 'Mei must wait'],
])('a notice with the content %j reads "%s"', (content, text) => {
  expect(buildRoleReviewNotificationDescription({ ...rejected, content })).toBe(text)
  const title = 'Your role card "Mei" did not pass review'
  expect(buildRoleReviewNotificationDetail({ ...rejected, content })?.title).toBe(title)
})

test('an author reads why a role was rejected, as long as it is', () => {
  const reviewReason = 'v1|codes=image_policy|note=Too dark'
  const reason = 'Image content violates platform rules / Too dark'
  expect(lastRejectionOf({ reviewStatus: 'rejected', reviewReason })).toBe(reason)
  // The status decides: a reason that is still stored on a passed role is not shown.
  expect(lastRejectionOf({ reviewStatus: 'passed', reviewReason })).toBe('')
})

// A known rating in any case outweighs isR18. An unknown one counts as missing, so isR18 decides.
test.each([
  [{ contentRating: 'pg15', isR18: true }, 'PG15'],
  [{ isR18: 1 }, 'R18'],
  [{ contentRating: 'NC17', isR18: false }, ''],
])('the role %j is rated "%s"', (role, rating) => expect(getRoleContentRating(role)).toBe(rating))

test('of two ratings the stricter counts', () => {
  // A missing rating ranks at -1, below G, so any known one beats it. Two missing ones give an
  // empty string.
  expect([stricterRating('PG', 'PG15'), stricterRating('R18', ''), stricterRating('', '')]).toEqual(
    ['PG15', 'R18', ''],
  )
})
