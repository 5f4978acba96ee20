/*
 * Sends one notice about a review, with a link to it on the market page. Whether the review
 * carries a reply decides who is told and in which words: without one the mod's author, with one
 * the reviewer.
 */
import { accounts } from '../../../frame/account'
import type { Mod } from '../../mod'
import { tell } from '../../../activity/tell'
import { wordsIn } from '../../../frame/words'
import type { Store } from '../../../store/store'
import type { Review } from './review'
import { wasAnswered, wasReviewed } from './texts'

/** The author of a mod hears of a new review, and its writer of the answer. */
export function tellOfReview(store: Store, mod: Mod, { reply, ...review }: Review) {
  const [sender, listener] = reply
    ? [reply.accountId, review.accountId]
    : [review.accountId, mod.accountId]
  const told = listener && store.get(accounts, listener)
  // An official mod has no author to tell, and an account may no longer be found.
  if (!told) return
  const language = told.language ?? 'en'
  // The replacements are functions because a plain string would have signs such as $& in a name
  // read as patterns.
  const description = wordsIn(language, reply ? wasAnswered : wasReviewed)
    .replace('{who}', () => store.get(accounts, sender)?.nickName ?? '')
    .replace('{mod}', () => wordsIn(language, mod.name))
  const deepLink = `/pages/mod/modMarket?modId=${encodeURIComponent(mod.modId)}&reviewId=${review.reviewId}`
  tell(store, listener, {
    type: 'system',
    subType: reply ? 'mod_review_author_reply' : 'mod_review_created',
    senderUserId: sender,
    content: JSON.stringify({ description, deepLink }),
  })
}
