/** Getting a mod: its price, the purchase and what can come between. */
const texts = {
  'mod.marketplaceV2.purchaseTitle': 'Confirm MOD purchase',
  'mod.marketplaceV2.purchaseAuthor': 'Author',
  'mod.marketplaceV2.purchaseTerm': 'Access term',
  'mod.marketplaceV2.purchaseBasePrice': 'Base price',
  'mod.marketplaceV2.purchasePromotionEnds': 'Discount ends',
  'mod.marketplaceV2.purchaseTotal': 'You pay',
  'mod.marketplaceV2.purchaseBalanceBefore': 'Balance before',
  'mod.marketplaceV2.purchaseBalanceAfter': 'Estimated balance after',
  'mod.marketplaceV2.authorReceivesAll':
    'The author receives all {points} credits. No platform share.',
  'mod.marketplaceV2.authorReceivesWithFee':
    'The author receives {author} credits; the platform takes {fee}.',
  'mod.rules.entry': 'See the paid MOD rules',
  'mod.marketplaceV2.confirmPurchase': 'Confirm and spend points',
  'mod.marketplaceV2.cancel': 'Cancel',
  'mod.marketplaceV2.quoteLoading': 'Getting the latest price…',
  'mod.marketplaceV2.quoteError': 'This price has changed. Select the plan again.',
  'mod.marketplaceV2.purchaseSuccess': 'Added to My MODs: {what}',
  'mod.marketplaceV2.purchasePaying': 'Paying {price}…',
  'mod.marketplaceV2.purchaseSlow':
    'This is taking a while. You can close it: we’ll tell you as soon as we know.',
  'mod.marketplaceV2.purchaseNotMade': '“{name}” wasn’t bought, and nothing was charged.',
  'mod.marketplaceV2.purchaseError': 'Could not complete this request. Try again later.',
  'mod.marketplaceV2.purchaseUnknown':
    'We’re checking the purchase status. Open your assets before trying again.',
  'mod.marketplaceV2.purchaseNotCharged':
    "That didn't go through, and nothing was charged. You can try again right away.",
  'mod.marketplaceV2.purchaseRefused': "This purchase didn't go through.",
  'mod.marketplaceV2.pendingPurchaseConflict':
    'Finish the pending purchase for “{name}” by {author} before starting another MOD purchase.',
} as const

/**
 * {author} means two things: an amount of credits in `authorReceivesWithFee`, a name in
 * `pendingPurchaseConflict`. With 90 and a fee of 10 the first reads “The author receives 90
 * credits; the platform takes 10.” The failure texts differ in what they promise:
 * `purchaseNotMade` and `purchaseNotCharged` state that nothing was charged, `purchaseUnknown`
 * leaves it open, and `purchaseError` and `purchaseRefused` do not mention it. The first two fit
 * only when it is certain that no points were taken.
 */
export default texts

declare module '@/i18n/keys' {
  interface TextAreas {
    /**
     * Only the English object feeds this type; the translations are held to its keys by their own
     * `satisfies` checks.
     */
    modPurchase: typeof texts
  }
}
