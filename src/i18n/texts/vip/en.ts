/**
 * Holds the English texts for buying membership and credits: the passes, their benefits, the state
 * of a payment and the page after a successful one. Keys with iap speak of a payment still pending
 * in Google Play, and those with stripe of a payment method that works on the web alone. Discounts
 * and bonuses are written out as numbers, not filled in, so a change of prices has to be made in
 * these texts too.
 */
const texts = {
  'vip.membership_subscription': 'Membership',
  'vip.points_purchase': 'Credits',
  'vip.unlimited_card': 'Unlimited Pass',
  'vip.yearly_card': 'Annual Pass',
  'vip.quarterly_card': 'Quarterly Pass',
  'vip.monthly_card': 'Monthly Pass',
  'vip.biweekly_card': 'Biweekly Pass',
  'vip.unlimited_daily_card': '1-Day Unlimited Pass',
  'vip.unlimited_3day_card': '3-Day Unlimited Pass',
  'vip.holiday_promotion': 'Holiday Promotion',
  'vip.discount_rule_1':
    '20% off annual, 15% off quarterly, 10% off monthly, 5% off bi-weekly. (Credit packs get the same discount.)',
  'vip.limited_time_warning': 'Limited time — may end anytime',
  'vip.pay_now': 'Pay Now',
  'vip.membership_benefits': 'Membership Benefits',
  'vip.bonus_points': 'Bonus Credits',
  'vip.one_time_points_desc': 'One-time credit bonus: ',
  'vip.bonus_tier1': '60,000 + 3,000 (extra 5%)',
  'vip.bonus_tier2': '100,000 + 10,000 (extra 10%)',
  'vip.bonus_tier3': '240,000 + 36,000 (extra 15%)',
  'vip.bonus_tier4': '700,000 + 140,000 (extra 20%)',
  'vip.memory_enhancement': 'Memory Boost',
  'vip.memory_enhancement_desc':
    'Members can switch on Long-Term Memory and pick messages to be remembered',
  'vip.character_gallery': 'Character Gallery',
  'vip.character_gallery_desc':
    'Members can use MJ and SD models in the gallery to generate character images',
  'vip.auto_voice_play': 'Auto Voice',
  'vip.auto_voice_play_desc':
    'Members can have character voices play automatically — no tapping needed',
  'vip.per_month': '/month',
  'vip.save_percent': 'Save {percent}%',
  'vip.points_per_currency': '{points} credits / {currency}1',
  'vip.points_balance': 'Your credits',
  'vip.points_unit': 'credits',
  'vip.processing': 'Processing...',
  'vip.select_product': 'Please select a product',
  'vip.payment_failed': 'Payment failed',
  'vip.payment_pending':
    'Payment is being processed. If not received, it will be automatically completed on next app launch.',
  'iap.pendingTitle': 'Payment in progress',
  'iap.pendingMessage':
    'Please complete the payment using the method you chose in Google Play. Your membership will activate automatically once payment clears.',
  'iap.refresh': 'Refresh',
  'iap.viewInGooglePlay': 'View in Google Play',
  'paymentSuccess.title': 'Payment Successful',
  'paymentSuccess.subtitle': 'Thank you for your purchase!',
  'paymentSuccess.productName': 'Product Name: ',
  'paymentSuccess.paymentAmount': 'Payment Amount: ',
  'paymentSuccess.backToHome': 'Back to Home',
  'paymentSuccess.orderIncomplete': 'Order information incomplete',
  'stripe.webOnlyTitle': 'This payment method is only available on the web version',
  'stripe.webOnlyDesc': 'Please use in-app purchase to pay',
} as const

/**
 * In a bonus tier the second number is the percentage of the first: 5% of 60,000 is 3,000, 10% of
 * 100,000 is 10,000, 15% of 240,000 is 36,000 and 20% of 700,000 is 140,000. Change the three
 * figures of a tier together.
 */
export default texts

declare module '@/i18n/keys' {
  interface TextAreas {
    /**
     * A few labels, such as "Product Name: ", end in a space because a value follows them;
     * trimming it would join the two. In vip.points_per_currency the 1 is fixed and the sign comes
     * before it, so 100 and $ give "100 credits / $1".
     */
    vip: typeof texts
  }
}
