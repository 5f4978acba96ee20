/*
 * Shows administrators the stories whose review is pending and stores their verdict on one of
 * them. Approving and rejecting take the same path: the premise is looked up, written back with
 * its new reviewStatus, which takes it out of the pending list, and its author is told.
 */
import { tellVerdict } from '../activity/tell'
import { endpoint } from '../frame/endpoint'
import { count, flag, text, textUpTo, wholeList } from '../frame/fields'
import { addressOf } from '../frame/pictures'
import { wordsIn } from '../frame/words'
import { requirePremise } from '../stories/access'
import type { Store } from '../store/store'
import { dated, premises, putPremise, type Premise } from '../stories/premise'

const queue = endpoint(
  'GET',
  '/story/review/list',
  { account: 'admin', code: 0, fields: { page: count, pageSize: wholeList } },
  ({ fields: { page, pageSize }, store, language, origin }) => {
    // All pending stories are fetched and the page is cut afterwards, so total counts the whole
    // queue. Pages start at 1: page 2 of size 10 is slice(10, 20).
    const waiting = store.list(premises, { where: { reviewStatus: 'pending' } })
    const list = waiting.slice((page - 1) * pageSize, page * pageSize).map((premise) => ({
      premiseId: premise.premiseId,
      coverImage: addressOf(premise.coverImage, origin),
      title: wordsIn(language, premise.title),
      description: wordsIn(language, premise.description),
      creatorName: premise.creatorName ?? '',
      reviewStatus: premise.reviewStatus,
    }))
    return { list, total: waiting.length }
  },
)

const approve = endpoint(
  'POST',
  '/story/review/approve',
  { account: 'admin', code: 0, fields: { premiseId: text, isR18: flag } },
  ({ fields: { premiseId, isR18 }, store }) => {
    const premise = requirePremise(store, premiseId)
    // Whether the story is for adults is settled by the administrator's isR18, which replaces the
    // value in the premise.
    putPremise(store, dated({ ...premise, isR18, reviewStatus: 'approved' }))
    tellAuthor(store, premise, true)
  },
)

const reject = endpoint(
  'POST',
  '/story/review/reject',
  { account: 'admin', code: 0, fields: { premiseId: text, reason: textUpTo(500) } },
  ({ fields: { premiseId, reason }, store }) => {
    const premise = requirePremise(store, premiseId)
    putPremise(store, { ...premise, reviewStatus: 'rejected', rejectReason: reason })
    tellAuthor(store, premise, false, reason)
  },
)

/**
 * Stands below its callers, which works because they run only on a request, when the module has
 * long been loaded. An approval leaves why undefined.
 */
const tellAuthor = (
  store: Store,
  { accountId, title, premiseId }: Premise,
  isPass: boolean,
  why?: string,
) =>
  tellVerdict(store, accountId, {
    isPass,
    what: title,
    why,
    deepLink: `/pages/story/detail?premiseId=${premiseId}`,
  })

export const storyReviewEndpoints = [queue, approve, reject]
