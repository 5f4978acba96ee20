/*
 * Korean messages for MOD actions that fail, one for every key of the English object. Three of
 * them leave a {wait} slot and the last three entries supply wordings for it, so the sentences and
 * the waits have to be changed together. A key added in English fails the type check here until it
 * has a Korean text, and a key removed there must go here too.
 */
import type en from './en'

/**
 * The word 후에 and the space before it belong to the sentence, not to the wait text: n = 5 gives
 * 5분, and the price message ends 5분 후에 다시 시도해 주세요; `waitShortly` gives 잠시 후에. One form serves
 * every number, so there is no pipe. Points and credits are both 크레딧 here, as in the purchase
 * texts. `not_listed` and `mod_not_listed` are separate keys with one wording, so a change to one
 * leaves the other as it was. `mod_not_found` says more than `not_found`: the author may have
 * deleted the MOD.
 */
export default {
  'mod.error.buyer_not_eligible':
    '지금은 이 계정으로 MOD를 살 수 없어요. 도움이 필요하면 고객센터에 문의해 주세요.',
  'mod.error.commerce_policy_rejected': '이 구매는 할 수 없어요.',
  'mod.error.commerce_rate_limited': '가격을 너무 자주 확인했어요. {wait} 후에 다시 시도해 주세요.',
  'mod.error.commerce_transition_pending':
    '작가가 판매 방식을 바꾸는 중이에요. 잠시 후 다시 시도해 주세요.',
  'mod.error.creator_not_eligible': '이 작가는 지금 판매하지 않아서 아직 받을 수 없어요.',
  'mod.error.entitlement_already_lifetime': '이미 평생 쓸 수 있는 MOD예요.',
  'mod.error.forbidden': '이 MOD를 바꿀 권한이 없어요.',
  'mod.error.free_claim_unavailable': '이 MOD는 지금 무료로 받을 수 없어요.',
  'mod.error.free_promotion_already_acquired': '이미 받은 MOD예요.',
  'mod.error.free_velocity_limited':
    '짧은 시간에 너무 많이 받았어요. {wait} 후에 다시 받을 수 있어요.',
  'mod.error.idempotency_conflict':
    '방금 시작한 내용과 달라요. 마켓으로 돌아가 플랜을 다시 골라 주세요.',
  'mod.error.insufficient_permanent_points': '크레딧이 부족해요. 충전하면 계속할 수 있어요.',
  'mod.error.invalid': '설정에 잘못된 곳이 있어요. 확인하고 다시 저장해 주세요.',
  'mod.error.invalid_request': '구매 정보가 빠졌어요. 마켓으로 돌아가 플랜을 다시 골라 주세요.',
  'mod.error.lineage_required': '원작 정보가 부족해 아직 공개할 수 없어요.',
  'mod.error.mod_not_found': '이 MOD를 찾을 수 없어요. 작가가 삭제했을 수 있어요.',
  'mod.error.mod_not_listed': '이 MOD는 지금 마켓에 없어요.',
  'mod.error.not_found': '이 MOD를 찾을 수 없어요.',
  'mod.error.not_listed': '이 MOD는 지금 마켓에 없어요.',
  'mod.error.offer_disabled': '작가가 이 플랜을 잠시 멈췄어요.',
  'mod.error.offer_not_active': '지금은 팔지 않는 플랜이에요.',
  'mod.error.offer_not_found': '없어진 플랜이에요. 새로고침하고 다시 시도해 주세요.',
  'mod.error.official_policy_violation': '공식 MOD는 이렇게 설정할 수 없어요.',
  'mod.error.open_collaboration_irreversible': '공동 창작은 한번 켜면 끌 수 없어요.',
  'mod.error.open_collaboration_must_be_free':
    '공동 창작 MOD는 언제나 무료라서 가격을 매길 수 없어요.',
  'mod.error.open_lineage_policy_violation':
    '자유롭게 공유된 작품에서 나온 MOD라서 계속 무료로 공유돼요.',
  'mod.error.permanentize_scope_too_large':
    '한꺼번에 평생 이용으로 바꾸기엔 너무 많아요. 나눠서 해 주세요.',
  'mod.error.permanentize_transition_pending':
    '이전 전환이 아직 진행 중이에요. 끝난 뒤 다시 시도해 주세요.',
  'mod.error.plan_discount_window_invalid':
    '할인 시작과 종료 시간이 올바르지 않아요. 다시 설정해 주세요.',
  'mod.error.plan_not_allowed_when_free': '무료 MOD에는 유료 플랜을 둘 수 없어요.',
  'mod.error.plan_price_above_author_tier':
    '지금 한도를 넘는 가격이에요. 필요한 조건은 만들기 화면에 있어요.',
  'mod.error.plan_price_out_of_range': '이 플랜에서 쓸 수 없는 가격이에요.',
  'mod.error.plan_required': '크레딧으로 팔려면 플랜을 하나 이상 켜 주세요.',
  'mod.error.points_purchase_unavailable': '이 MOD는 지금 크레딧으로 살 수 없어요.',
  'mod.error.public_metadata_incomplete':
    '심사를 신청하기 전에 이름, 카테고리, 이미지를 넣어 주세요.',
  'mod.error.purchase_in_progress': '앞선 구매를 처리하고 있어요. 곧 끝나요.',
  'mod.error.purchase_velocity_limited':
    '짧은 시간에 너무 많이 샀어요. {wait} 후에 다시 살 수 있어요.',
  'mod.error.qa_account_forbidden': '이 계정으로는 MOD를 살 수 없어요.',
  'mod.error.quote_stale': '가격이 방금 바뀌었어요. 다시 확인해 주세요.',
  'mod.error.related_account_forbidden':
    '이 구매는 할 수 없어요. 잘못된 것 같으면 고객센터에 문의해 주세요.',
  'mod.error.rollout_attempt_terminal': '이미 끝난 구매예요. 계속하려면 새로 시작해 주세요.',
  'mod.error.self_purchase_forbidden': '내가 만든 MOD는 사지 않아도 쓸 수 있어요.',
  'mod.error.timed_commerce_unavailable':
    '지금은 기간 플랜을 팔 수 없어요. 평생 플랜은 쓸 수 있어요.',
  'mod.error.unavailable': '저장하지 못했어요. 잠시 후 다시 시도해 주세요.',
  'mod.error.version_conflict': '다른 곳에서 바뀐 MOD예요. 새로고침하고 다시 저장해 주세요.',
  'mod.error.worldbook_public_required': '공개하려면 이 MOD의 월드북도 공개여야 해요.',
  'mod.error.writer_forbidden': '지금은 이 MOD를 바꿀 수 없어요. 잠시 후 다시 시도해 주세요.',
  'mod.marketplaceV2.waitSeconds': '{n}초',
  'mod.marketplaceV2.waitMinutes': '{n}분',
  'mod.marketplaceV2.waitShortly': '잠시',
} satisfies Record<keyof typeof en, string>
