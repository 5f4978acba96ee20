/*
 * Gives the Japanese wording of the pricing rules: how the fee is worked out, the price ceilings
 * by period, and the conditions that raise an author's own ceiling. The English table is used only
 * for its type, which forces the same set of keys. Figures arrive through placeholders, so no rate
 * or ceiling is written into the text.
 */
import type en from './en'

/**
 * Placeholder names must match the English ones exactly, since the check covers keys and not
 * message contents. In tier.requirement the label comes first and 以上 follows the number, so a
 * required value of 5 reads as "5 or more".
 */
export default {
  'mod.rules.intro':
    '作者がつけられる価格の上限と、販売時の手数料についての、現在のルールです。ルールが変わると、このページも変わります。',
  'mod.rules.unavailable':
    '最新のルールを読み込めませんでした。下に表示しているのは、アプリに入っているものです。',
  'mod.rules.retry': '再読み込み',
  'mod.rules.commission.title': '手数料',
  'mod.rules.commission.note':
    '手数料は段階ごとに計算します。各段階の率がかかるのは、その範囲に入るポイントだけです。',
  'mod.rules.commission.range': '{from}〜{to}ポイント',
  'mod.rules.commission.rangeOpen': '{from}ポイント以上',
  'mod.rules.commission.percent': '{percent}%',
  'mod.rules.commission.free': '手数料なし',
  'mod.rules.commission.example':
    '例：{price}ポイントで売れると、手数料は{fee}ポイント、作者の受け取りは{net}ポイントです。',
  'mod.rules.plan.title': '期間ごとの価格の上限',
  'mod.rules.plan.note':
    '1日だけの利用と無期限の利用が同じ価格にならないよう、期間ごとに上限があります。',
  'mod.rules.plan.value': '{max}ポイント',
  'mod.rules.tier.title': '自分がつけられる価格',
  'mod.rules.tier.note':
    'はじめてのMODが高額だと、買う人には判断の手がかりがありません。作品が増えるほど、上限も上がります。',
  'mod.rules.tier.byPlan': '期間ごとの上限まで',
  'mod.rules.tier.requirement': '{label}：{required}以上',
  'mod.rules.tier.name.t0': 'はじめたばかり',
  'mod.rules.tier.name.t1': '公開した作品がある',
  'mod.rules.tier.name.t2': '販売の実績がある',
  'mod.rules.tier.laneAny': 'どれか1組を満たせば十分です。全部そろえる必要はありません。',
  'mod.rules.tier.lane.sales': '売れている',
  'mod.rules.tier.lane.strength': '作品が遊ばれている',
  'mod.rules.tier.lane.time': '作り続けている',
  'mod.author.tier.cond.account_age_days': 'アカウントの日数',
  'mod.author.tier.cond.distinct_paid_buyers': '購入した人数',
  'mod.author.tier.cond.free_listed_mods': '公開中の無料MOD',
  'mod.author.tier.cond.other_people_conversations': 'ほかの人があなたのカードで始めた会話',
  'mod.author.tier.cond.paid_sales': 'これまでの販売数',
  'mod.author.tier.cond.published_roles': '公開したカード',
} satisfies Record<keyof typeof en, string>
