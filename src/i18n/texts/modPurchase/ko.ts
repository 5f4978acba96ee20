/*
 * Korean texts for a MOD purchase, from the price shown beforehand to the outcome, with every
 * English key required.
 */
import type en from './en'

/**
 * Some Korean particles vary with the last sound of the word before them, so none is attached to a
 * slot here. {what} and {name} follow a colon, the author's name stands in brackets, and an amount
 * comes before 크레딧, which carries the particle: 90 gives 90 크레딧이. A rewording that puts a particle
 * right after {name} would read wrongly for some names.
 */
export default {
  'mod.marketplaceV2.purchaseTitle': 'MOD 구매 확인',
  'mod.marketplaceV2.purchaseAuthor': '작가',
  'mod.marketplaceV2.purchaseTerm': '이용 기간',
  'mod.marketplaceV2.purchaseBasePrice': '정가',
  'mod.marketplaceV2.purchasePromotionEnds': '할인 종료',
  'mod.marketplaceV2.purchaseTotal': '결제할 크레딧',
  'mod.marketplaceV2.purchaseBalanceBefore': '구매 전 잔액',
  'mod.marketplaceV2.purchaseBalanceAfter': '구매 후 예상 잔액',
  'mod.marketplaceV2.authorReceivesAll':
    '{points} 크레딧이 모두 작가에게 전달돼요. 플랫폼 수수료는 없어요.',
  'mod.marketplaceV2.authorReceivesWithFee':
    '작가에게 {author} 크레딧이 전달되고, 플랫폼 수수료는 {fee} 크레딧이에요.',
  'mod.rules.entry': '유료 MOD 규칙 보기',
  'mod.marketplaceV2.confirmPurchase': '크레딧으로 구매',
  'mod.marketplaceV2.cancel': '취소',
  'mod.marketplaceV2.quoteLoading': '최신 가격을 확인하고 있어요…',
  'mod.marketplaceV2.quoteError': '가격이 바뀌었어요. 플랜을 다시 선택해 주세요.',
  'mod.marketplaceV2.purchaseSuccess': '내 MOD에 추가했어요: {what}',
  'mod.marketplaceV2.purchasePaying': '{price} 결제 중이에요…',
  'mod.marketplaceV2.purchaseSlow':
    '시간이 조금 걸리고 있어요. 창을 닫아도 결과가 나오면 바로 알려 드릴게요.',
  'mod.marketplaceV2.purchaseNotMade': '구매하지 못했고, 크레딧도 차감되지 않았어요: “{name}”',
  'mod.marketplaceV2.purchaseError': '요청을 완료하지 못했어요. 잠시 후 다시 시도해 주세요.',
  'mod.marketplaceV2.purchaseUnknown':
    '구매가 처리됐는지 확인하고 있어요. 다시 시도하기 전에 내 MOD를 확인해 주세요.',
  'mod.marketplaceV2.purchaseNotCharged':
    '구매가 완료되지 않았고, 크레딧도 차감되지 않았어요. 바로 다시 시도할 수 있어요.',
  'mod.marketplaceV2.purchaseRefused': '구매하지 못했어요.',
  'mod.marketplaceV2.pendingPurchaseConflict':
    '다른 MOD를 구매하기 전에 진행 중인 구매를 먼저 마쳐 주세요: “{name}” (작가: {author})',
} satisfies Record<keyof typeof en, string>
