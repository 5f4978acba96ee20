/*
 * Japanese texts for confirming a MOD purchase, waiting for it and learning the result. They have
 * to cover all the English keys, but slot names are beyond the check, so {points}, {author},
 * {fee}, {what}, {price} and {name} must be copied exactly.
 */
import type en from './en'

/**
 * In `authorReceivesWithFee`, 90 and 10 give 作者に90ポイント、運営に手数料10ポイントが入ります, so both slots take bare
 * numbers without a unit. `purchaseUnknown` sends the user to 自分のMOD, the same name that
 * `purchaseSuccess` uses, so the two should change together.
 */
export default {
  'mod.marketplaceV2.purchaseTitle': 'MODの購入を確認',
  'mod.marketplaceV2.purchaseAuthor': '作者',
  'mod.marketplaceV2.purchaseTerm': '利用期間',
  'mod.marketplaceV2.purchaseBasePrice': '通常価格',
  'mod.marketplaceV2.purchasePromotionEnds': '割引の終了',
  'mod.marketplaceV2.purchaseTotal': 'お支払い',
  'mod.marketplaceV2.purchaseBalanceBefore': '購入前の残高',
  'mod.marketplaceV2.purchaseBalanceAfter': '購入後の残高（見込み）',
  'mod.marketplaceV2.authorReceivesAll':
    '{points}ポイントは、すべて作者に届きます。手数料はかかりません。',
  'mod.marketplaceV2.authorReceivesWithFee':
    '作者に{author}ポイント、運営に手数料{fee}ポイントが入ります。',
  'mod.rules.entry': '有料MODのルールを見る',
  'mod.marketplaceV2.confirmPurchase': 'ポイントで購入する',
  'mod.marketplaceV2.cancel': 'キャンセル',
  'mod.marketplaceV2.quoteLoading': '最新の価格を確認しています…',
  'mod.marketplaceV2.quoteError': '価格が変わりました。プランを選び直してください。',
  'mod.marketplaceV2.purchaseSuccess': '自分のMODに追加しました：{what}',
  'mod.marketplaceV2.purchasePaying': '{price}を支払っています…',
  'mod.marketplaceV2.purchaseSlow':
    '時間がかかっています。この画面は閉じても大丈夫です。結果がわかりしだいお知らせします。',
  'mod.marketplaceV2.purchaseNotMade':
    '「{name}」は購入できませんでした。ポイントは減っていません。',
  'mod.marketplaceV2.purchaseError':
    '完了できませんでした。しばらくしてからもう一度お試しください。',
  'mod.marketplaceV2.purchaseUnknown':
    '購入の状況を確認しています。もう一度試す前に、自分のMODをご確認ください。',
  'mod.marketplaceV2.purchaseNotCharged':
    '購入は完了せず、ポイントは減っていません。すぐにもう一度試せます。',
  'mod.marketplaceV2.purchaseRefused': '購入できませんでした。',
  'mod.marketplaceV2.pendingPurchaseConflict':
    '別のMODを購入する前に、「{name}」（作者：{author}）の購入を完了してください。',
} satisfies Record<keyof typeof en, string>
