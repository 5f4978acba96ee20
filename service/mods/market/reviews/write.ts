/*
 * Changes reviews: saving and removing one's own, voting for those of others, and the reply of a
 * mod's author. Saving asks viewerStateOf for permission, while both reply endpoints go through
 * reviewOfOwnMod. Saving and replying each serve for the first time and for edits: the first makes
 * an id and tells the other side, an edit keeps id and createTime, sets editedTime and tells
 * nobody.
 */
import { randomUUID } from 'node:crypto'
import type {} from '@/mods/client/marketAnswers'
import type { Account } from '../../../frame/account'
import { endpoint } from '../../../frame/endpoint'
import { fail } from '../../../frame/failure'
import { line, number, optional, text, textUpTo, type Field } from '../../../frame/fields'
import { badFields } from '../../../frame/texts'
import { anyMod, requireMod } from '../../access'
import type { Store } from '../../../store/store'
import { helped } from './describeReview'
import { viewerStateOf } from './read'
import { reviews, type Review } from './review'
import { tellOfReview } from './tellOfReview'
import { mayNotReview, noReview, notYours } from './texts'

/**
 * Spaces alone trim to nothing and are refused. Whoever only rates leaves the body out.
 */
const words: Field<string> = (value) => textUpTo(1000)(value).trim() || fail(400, badFields)

const stars: Field<number> = (value) => {
  const rating = number(value)
  // Whole stars only: ratingOf adds up exactly these five, so a 4.5 would count nowhere.
  return [1, 2, 3, 4, 5].includes(rating) ? rating : fail(400, badFields)
}

const save = endpoint(
  'PUT',
  '/ai/mod/market/review',
  {
    account: 'required',
    fields: { modId: text, rating: stars, body: optional(words), contentLanguage: line },
    code: 0,
  },
  ({ fields: { modId, ...said }, ...asker }) => {
    const { store, account } = asker
    const mod = requireMod(asker, modId)
    const { qualified, reason, review: shown } = viewerStateOf(mod, asker)
    if (!qualified) fail(403, mayNotReview, { errorCode: reason })
    // viewerStateOf gives the review as the client sees it, so the stored one is fetched for its
    // own fields, such as the reply.
    const own = shown && store.get(reviews, shown.reviewId)
    const now = new Date().toISOString()
    // The order of the spreads matters. An existing review overrides the fresh id and time, so it
    // keeps its own. The undefined body comes after it and before what was said, so an edit
    // without a text removes the old text instead of keeping it.
    const review = store.put<Review>(reviews, {
      reviewId: randomUUID(),
      createTime: now,
      ...own,
      ...(own && { editedTime: now }),
      modId,
      accountId: account.accountId,
      reviewedVersion: mod.versions[0].version,
      body: undefined,
      ...said,
    })
    if (!own) tellOfReview(store, mod, review)
    return { reviewId: review.reviewId }
  },
)

const remove = endpoint(
  'DELETE',
  '/ai/mod/market/review',
  { account: 'evenBanned', fields: { reviewId: text }, code: 0 },
  ({ fields: { reviewId }, account: { accountId }, store }) => {
    const review = store.get(reviews, reviewId) ?? fail(404, noReview)
    if (review.accountId !== accountId) fail(403, notYours)
    store.forget(reviews, reviewId)
  },
)

const vote = (method: 'PUT' | 'DELETE') =>
  endpoint(
    method,
    '/ai/mod/market/review/helpful',
    { account: 'required', fields: { reviewId: text }, code: 0 },
    ({ fields: { reviewId }, ...asker }) => {
      const { store } = asker
      const { accountId } = asker.account
      const review = store.get(reviews, reviewId) ?? fail(404, noReview)
      requireMod(asker, review.modId)
      // Nobody votes for their own review.
      if (review.accountId === accountId) fail(403, mayNotReview)
      // A vote is one record for each account and review, so taking it back needs the same joined
      // id that helped builds.
      if (method === 'PUT') store.put(helped, { accountId, reviewId })
      else store.delete(helped, `${accountId} ${reviewId}`)
    },
  )

/** Only the author of a mod answers to its reviews. */
function reviewOfOwnMod(store: Store, { accountId }: Account, reviewId: string) {
  const review = store.get(reviews, reviewId) ?? fail(404, noReview)
  const mod = anyMod(store, review.modId)
  // A mod that is gone or has no author equals no account, so its reviews can't be answered.
  return mod?.accountId === accountId ? { review, mod } : fail(403, notYours)
}

const reply = endpoint(
  'PUT',
  '/ai/mod/market/review/reply',
  {
    account: 'required',
    fields: { reviewId: text, body: words, contentLanguage: line },
    code: 0,
  },
  ({ fields: { reviewId, ...said }, account, store }) => {
    const { review, mod } = reviewOfOwnMod(store, account, reviewId)
    const now = new Date().toISOString()
    const known = review.reply
    // As in save, a known reply overrides the new id and time, and the new words override the old
    // ones.
    const answer = {
      replyId: randomUUID(),
      createTime: now,
      ...known,
      ...(known && { editedTime: now }),
      accountId: account.accountId,
      ...said,
    }
    store.put(reviews, { ...review, reply: answer })
    if (!known) tellOfReview(store, mod, { ...review, reply: answer })
    return { reviewId, replyId: answer.replyId }
  },
)

const removeReply = endpoint(
  'DELETE',
  '/ai/mod/market/review/reply',
  { account: 'evenBanned', fields: { reviewId: text }, code: 0 },
  ({ fields: { reviewId }, account, store }) => {
    const { review } = reviewOfOwnMod(store, account, reviewId)
    // The rest of the review stays. A later reply counts as a first one again, with a new id and a
    // new notice.
    store.put(reviews, { ...review, reply: undefined })
  },
)

export const writeEndpoints = [save, remove, vote('PUT'), vote('DELETE'), reply, removeReply]
