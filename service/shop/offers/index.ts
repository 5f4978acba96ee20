/*
 * Shows an account its gift for coming back and hands it over once. The app fetches an open offer,
 * then confirms it by its messageId, which adds points and trial membership. The claim is noted in
 * the same transaction as the gifts, so a repeated confirmation is refused.
 */
import { accounts, prolong } from '../../frame/account'
import { endpoint } from '../../frame/endpoint'
import { fail } from '../../frame/failure'
import { oneOf, text } from '../../frame/fields'
import { languages } from '../../frame/language'
import { addPoints } from '../points'
import { defineKind } from '../../store/kind'
import { noOffer, offerTexts } from './texts'

/** What an account is offered for coming back. */
interface Offer {
  /**
   * Key of the offer, which the app sends back to claim it.
   */
  messageId: string
  accountId: string
  points: number
  memberDays: number
  /**
   * Absent until the gift is taken; the offer itself stays in the store.
   */
  isClaimed?: boolean
}

export const offers = defineKind<Offer>({
  name: 'winbackOffer',
  id: ({ messageId }) => messageId,
  owner: { kind: 'account', id: ({ accountId }) => accountId },
})

const pending = endpoint(
  'GET',
  '/winback/pending',
  { account: 'required', code: 0, fields: { language: oneOf(languages) } },
  ({ fields: { language }, account, store }) => {
    // One unclaimed offer is shown at a time, so a further one appears after this one is
    // confirmed.
    const offer = store
      .list(offers, { owner: account.accountId })
      .find(({ isClaimed }) => !isClaimed)
    if (!offer) return null
    const { messageId, points, memberDays } = offer
    return {
      messageId,
      title: offerTexts.title[language],
      body: offerTexts.body[language],
      rewardDisplay: [
        { type: 'score', label: offerTexts.points[language], amount: points },
        { type: 'tryMember', label: offerTexts.member[language], days: memberDays },
      ],
    }
  },
)

const confirm = endpoint(
  'POST',
  '/winback/confirm',
  { account: 'evenBanned', code: 0, fields: { messageId: text } },
  ({ fields: { messageId }, account: { accountId }, store, language }) =>
    store.transaction(() => {
      const offer = store.get(offers, messageId)
      // The id alone finds anybody's offer, so the owner is compared too. A missing offer fails
      // the same comparison, as undefined is no accountId.
      if (offer?.accountId !== accountId || offer.isClaimed)
        return fail(400, noOffer, { code: 1, msg: noOffer[language] })
      store.put(offers, { ...offer, isClaimed: true })
      const account = store.get(accounts, accountId)!
      // Days become seconds: 3 days are 259,200.
      const tryMember = prolong(account.tryMember, offer.memberDays * 24 * 3600)
      store.put(accounts, { ...account, tryMember })
      addPoints(store, accountId, offer.points, 'winback')
      return {}
    }),
)

export const offerEndpoints = [pending, confirm]
