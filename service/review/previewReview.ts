/*
 * Lets administrators work through preview pages that wait for review: a queue, the detail of one
 * page, and approval or rejection. Approve and reject both end in settle, which changes the page's
 * status, logs the decision and tells the author in one transaction. A page's version ties the
 * steps together: the queue and the detail hand it out, and a decision must send the current one
 * back. A page without a version counts as version 1 in all three places.
 */
import { buildReviewRejectPayload, reviewReasonFault } from '@/review/reasons'
import { accounts, nameOf } from '../frame/account'
import { pageOf, paging } from '../frame/paging'
import { endpoint, type Call } from '../frame/endpoint'
import type { Account } from '../frame/account'
import { fail } from '../frame/failure'
import { listOf, number, optional, text } from '../frame/fields'
import { badFields } from '../frame/texts'
import { inLanguage, previewPages, published, type PreviewPage } from '../roleHome/previewPage'
import { requireAnyRole } from '../roles/access'
import { listedRole } from '../roles/listedRole'
import { listedCard } from '../roles/roleCard'
import { noRole } from '../roles/texts'
import { wordsIn } from '../frame/words'
import type { Store } from '../store/store'
import { logReview, tellAuthor } from './log'
import { rating } from './roleReview'

const inReview = 1

const requirePage = (store: Store, roleId: string): PreviewPage =>
  store.get(previewPages, roleId) ?? fail(404, noRole)

const queue = endpoint(
  'GET',
  '/ai/character/role/previewPage/reviewQueue',
  { account: 'admin', fields: paging },
  ({ fields, ...reader }) => {
    // Pages outlive their roles.
    const { store } = reader
    // Pages whose role isn't listed drop out before paging, so total and hasNextPage count only
    // what can be shown: 12 waiting pages, 2 of them without a listed role, give a total of 10.
    const waiting = store.list(previewPages, { where: { status: inReview } }).flatMap((page) => {
      const role = listedRole(store, page.characterRoleId)
      return role ? { ...page, role } : []
    })
    const { page, hasNextPage } = pageOf(waiting, fields)
    return {
      previewList: page.map(({ characterRoleId: roleId, role, doc, skinId, version = 1 }) => {
        const card = listedCard(role, reader)
        return {
          roleId,
          roleName: card.roleName,
          roleDesc: card.roleDesc,
          roleAvatar: card.roleAvatar,
          roleBackground: card.roleBackground,
          language: reader.language,
          authorNickName: nameOf(store.get(accounts, role.accountId)),
          skinId,
          roleVisibility: role.roleVisibility,
          isR18: role.isAdult,
          newlyExposed: false,
          version,
          reviewVersion: version,
          docLen: JSON.stringify(inLanguage(reader.language, doc)).length,
          updateTime: role.shown.contentLastEditedAt,
        }
      }),
      total: waiting.length,
      hasNextPage,
    }
  },
)

const detail = endpoint(
  'GET',
  '/ai/character/role/previewPage/reviewDetail',
  { account: 'admin', fields: { roleId: text } },
  ({ fields: { roleId }, ...reader }) => {
    const role = requireAnyRole(reader.store, roleId)
    const { doc, skinId, version = 1, aiModeration } = requirePage(reader.store, roleId)
    return {
      roleName: wordsIn(reader.language, role.roleName),
      doc: inLanguage(reader.language, doc),
      version,
      reviewVersion: version,
      skinId,
      isR18: role.contentRating === 'R18',
      textContentRating: role.textContentRating,
      imageContentRating: role.imageContentRating,
      aiModeration,
    }
  },
)

const fields = {
  roleId: text,
  version: number,
  textContentRating: optional(rating),
  imageContentRating: optional(rating),
}

/**
 * Approval and rejection send different fields; this asks only for the two that settle reads, so
 * that either call fits.
 */
interface Reviewed extends Omit<Call<object, Account>, 'fields'> {
  fields: { roleId: string; version: number }
}

function settle({ fields, store, account }: Reviewed, isPass: boolean, codes = '', reason = '') {
  const page = requirePage(store, fields.roleId)
  // A decision made on version 2 is refused with 409 once the page is at version 3, so nobody
  // approves a text they were not shown.
  if ((page.version ?? 1) !== fields.version) fail(409, noRole)
  const role = requireAnyRole(store, fields.roleId)
  // One transaction, so that no page changes its status without a log entry and word to its
  // author.
  store.transaction(() => {
    store.put(previewPages, { ...page, status: isPass ? published : 3 })
    logReview(store, role, account, {
      reviewType: 'preview_human',
      isPass,
      reason,
      violationType: codes,
    })
    // Splitting an empty text would give one empty code, hence the empty list for an approval.
    tellAuthor(store, role, { isPass, codes: codes ? codes.split(',') : [], note: reason })
  })
}

const approve = endpoint(
  'POST',
  '/ai/character/role/previewPage/review/approve',
  { account: 'admin', fields },
  (call) => settle(call, true),
)

const reject = endpoint(
  'POST',
  '/ai/character/role/previewPage/review/reject',
  {
    account: 'admin',
    fields: { ...fields, reviewReasonCodes: listOf(text), reviewReasonText: text },
  },
  (call) => {
    const given = { codes: call.fields.reviewReasonCodes, text: call.fields.reviewReasonText }
    // Checked before settle, so a faulty reason leaves the page, the log and the author untouched.
    if (reviewReasonFault(given)) fail(400, badFields)
    const { reviewReasonCodes, reviewReasonText } = buildReviewRejectPayload(given)
    // The codes travel as one comma-separated text, which the log keeps and settle splits again
    // for the author.
    settle(call, false, reviewReasonCodes.join(), reviewReasonText)
  },
)

export const previewReviewEndpoints = [queue, detail, approve, reject]
