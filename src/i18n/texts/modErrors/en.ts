/**
 * Holds the English messages for MOD actions that fail: buying, claiming, pricing, publishing and
 * saving. The `mod.error.` keys end in a snake_case code for the failure, and three further texts
 * phrase a waiting time. Those three are worded to fill the {wait} slot of the rate-limit
 * messages, so such a message takes two steps: first the wait, then the sentence round it. The
 * Japanese and Korean objects are checked against these keys, and the block at the end adds the
 * type to TextAreas as `modErrors`.
 */
const texts = {
  'mod.error.buyer_not_eligible':
    "Your account can't buy MODs right now. Contact support if you need a hand.",
  'mod.error.commerce_policy_rejected': "This purchase can't go through.",
  'mod.error.commerce_rate_limited': "You're checking prices very quickly. Try again in {wait}.",
  'mod.error.commerce_transition_pending':
    'The author is changing how this MOD is sold. Try again shortly.',
  'mod.error.creator_not_eligible':
    "This author isn't selling right now, so this isn't available yet.",
  'mod.error.entitlement_already_lifetime': 'You already own this MOD forever.',
  'mod.error.forbidden': "You don't have permission to change this MOD.",
  'mod.error.free_claim_unavailable': "This MOD isn't available for free right now.",
  'mod.error.free_promotion_already_acquired': 'You already picked this one up.',
  'mod.error.free_velocity_limited':
    "That's a lot of claims in a short time. You can claim again in {wait}.",
  'mod.error.idempotency_conflict':
    "This doesn't match what you started a moment ago. Go back to the market and pick a plan again.",
  'mod.error.insufficient_permanent_points': 'Not enough points. Top up and you can continue.',
  'mod.error.invalid': 'Something in these settings is off. Check them and save again.',
  'mod.error.invalid_request':
    'Some purchase details are missing. Go back to the market and pick a plan again.',
  'mod.error.lineage_required': 'Its source details are incomplete, so it cannot go live yet.',
  'mod.error.mod_not_found': "This MOD can't be found — the author may have removed it.",
  'mod.error.mod_not_listed': 'This MOD is not in the marketplace right now.',
  'mod.error.not_found': 'This MOD could not be found.',
  'mod.error.not_listed': 'This MOD is not in the marketplace right now.',
  'mod.error.offer_disabled': 'The author has paused this plan for now.',
  'mod.error.offer_not_active': 'This plan is not on sale right now.',
  'mod.error.offer_not_found': 'That plan is gone. Refresh and try again.',
  'mod.error.official_policy_violation': 'An official MOD cannot be set up this way.',
  'mod.error.open_collaboration_irreversible':
    'Once open collaboration is on, it cannot be turned off.',
  'mod.error.open_collaboration_must_be_free':
    'MODs open for collaboration are always free, so they cannot be priced.',
  'mod.error.open_lineage_policy_violation':
    'This MOD grew out of a freely shared work, so it stays freely shared and free of charge.',
  'mod.error.permanentize_scope_too_large':
    'That is too much to make permanent at once. Do it in smaller batches.',
  'mod.error.permanentize_transition_pending':
    'The previous conversion is still running. Try again once it finishes.',
  'mod.error.plan_discount_window_invalid':
    "The discount's start and end times aren't valid. Set them again.",
  'mod.error.plan_not_allowed_when_free': 'A free MOD cannot have paid plans.',
  'mod.error.plan_price_above_author_tier':
    "That price is above your current limit. The create page lists what's still needed.",
  'mod.error.plan_price_out_of_range': 'That price is outside what this plan allows.',
  'mod.error.plan_required': 'Selling for credits needs at least one plan turned on.',
  'mod.error.points_purchase_unavailable': "This MOD isn't available for credits right now.",
  'mod.error.public_metadata_incomplete':
    'Add a name, a category and artwork before submitting for review.',
  'mod.error.purchase_in_progress': 'Your last one is still going through. It will finish shortly.',
  'mod.error.purchase_velocity_limited':
    "That's a lot of purchases in a short time. You can buy again in {wait}.",
  'mod.error.qa_account_forbidden': "This account can't buy MODs.",
  'mod.error.quote_stale': 'The price just changed. Please confirm once more.',
  'mod.error.related_account_forbidden':
    "This purchase can't go through. Contact support if that seems wrong.",
  'mod.error.rollout_attempt_terminal':
    'This purchase already finished. Start a new one to continue.',
  'mod.error.self_purchase_forbidden': 'This MOD is yours — you can use it without buying it.',
  'mod.error.timed_commerce_unavailable':
    'Timed plans cannot be sold right now. A lifetime plan still works.',
  'mod.error.unavailable': "That didn't save. Try again in a moment.",
  'mod.error.version_conflict': 'This MOD changed somewhere else. Refresh and save again.',
  'mod.error.worldbook_public_required':
    'The worldbook this MOD uses has to be public before it can go live.',
  'mod.error.writer_forbidden': "This MOD can't be changed right now. Try again later.",
  'mod.marketplaceV2.waitSeconds': '{n} second | {n} seconds',
  'mod.marketplaceV2.waitMinutes': '{n} minute | {n} minutes',
  'mod.marketplaceV2.waitShortly': 'a little while',
} as const

/**
 * A wait of 3 minutes takes `waitMinutes` with n = 3, “3 minutes”, and `commerce_rate_limited`
 * then ends “Try again in 3 minutes.” With n = 1 the form before the pipe gives “1 minute”, and
 * `waitShortly` needs no number: “in a little while”. The word “in” belongs to the sentence, so a
 * wait text must not bring its own. Similar codes are not interchangeable: `unavailable` tells of
 * a failed save and `invalid` of wrong settings, while `invalid_request` is about a purchase.
 */
export default texts

/**
 * A key added to the object reaches this type by itself, and the full translations then fail the
 * type check until they have it too.
 */
declare module '@/i18n/keys' {
  interface TextAreas {
    /**
     * The area also holds `mod.marketplaceV2.` keys, a prefix found in the purchase and asset
     * texts as well, so the prefix of a key does not tell which area has it.
     */
    modErrors: typeof texts
  }
}
