/*
 * Supplies the Simplified Chinese wording for buying a mod: the price breakdown, the split between
 * author and platform, and the messages about how the payment went. English is imported only as a
 * type, so it adds nothing at run time, yet a missing or extra key here fails type checking.
 */
import type en from './en'

/**
 * {author} is an amount of points in authorReceivesWithFee but a person's name in
 * pendingPurchaseConflict. Don't swap purchaseUnknown and purchaseNotCharged: the first asks the
 * user to look in their mods before trying again, the second says no points were taken and a retry
 * is fine.
 */
export default {
  'mod.marketplaceV2.purchaseTitle': '确认购买模组',
  'mod.marketplaceV2.purchaseAuthor': '作者',
  'mod.marketplaceV2.purchaseTerm': '使用期限',
  'mod.marketplaceV2.purchaseBasePrice': '原价',
  'mod.marketplaceV2.purchasePromotionEnds': '优惠截止',
  'mod.marketplaceV2.purchaseTotal': '实付',
  'mod.marketplaceV2.purchaseBalanceBefore': '当前余额',
  'mod.marketplaceV2.purchaseBalanceAfter': '购买后预计余额',
  'mod.marketplaceV2.authorReceivesAll': '{points} 积分全部归作者，平台不抽成。',
  'mod.marketplaceV2.authorReceivesWithFee': '作者获得 {author} 积分，平台收取 {fee} 积分。',
  'mod.rules.entry': '查看付费模组规则',
  'mod.marketplaceV2.confirmPurchase': '确认并支付积分',
  'mod.marketplaceV2.cancel': '取消',
  'mod.marketplaceV2.quoteLoading': '正在获取最新价格…',
  'mod.marketplaceV2.quoteError': '价格有变动，请重新选择方案。',
  'mod.marketplaceV2.purchaseSuccess': '已加入我的模组：{what}',
  'mod.marketplaceV2.purchasePaying': '正在支付 {price}…',
  'mod.marketplaceV2.purchaseSlow': '等待时间有点长。你可以先关闭，有结果会马上告诉你。',
  'mod.marketplaceV2.purchaseNotMade': '“{name}”没有购买成功，也没有扣除积分。',
  'mod.marketplaceV2.purchaseError': '操作未能完成，请稍后重试。',
  'mod.marketplaceV2.purchaseUnknown': '正在确认购买结果。再次尝试前，请先查看我的模组。',
  'mod.marketplaceV2.purchaseNotCharged': '购买没有完成，也没有扣除积分。你可以马上重试。',
  'mod.marketplaceV2.purchaseRefused': '这次购买没有成功。',
  'mod.marketplaceV2.pendingPurchaseConflict':
    '请先完成“{name}”（作者：{author}）的购买，再购买其他模组。',
} satisfies Record<keyof typeof en, string>
