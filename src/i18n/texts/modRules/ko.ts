/*
 * Gives the Korean wording of the pricing rules, from the fee by bracket to the conditions for a
 * higher price ceiling. Its keys are checked against the English table, which is imported for its
 * type and disappears at run time. Rates, ceilings and required counts come in through
 * placeholders, so a change in those values needs no new translation.
 */
import type en from './en'

/**
 * The commission note says a bracket's rate applies only to the credits that fall inside that
 * bracket; keep that meaning when rewording, or readers will take the rate as applying to the
 * whole price. Placeholder spelling isn't type checked.
 */
export default {
  'mod.rules.intro':
    '작가가 정할 수 있는 가격의 상한과 판매 수수료에 대한 현재 규칙이에요. 규칙이 바뀌면 이 페이지도 바뀌어요.',
  'mod.rules.unavailable': '최신 규칙을 불러오지 못했어요. 아래는 앱에 들어 있는 규칙이에요.',
  'mod.rules.retry': '다시 불러오기',
  'mod.rules.commission.title': '플랫폼 수수료',
  'mod.rules.commission.note':
    '구간별로 계산해요. 각 구간의 비율은 그 구간에 들어가는 크레딧에만 적용돼요.',
  'mod.rules.commission.range': '{from}~{to} 크레딧',
  'mod.rules.commission.rangeOpen': '{from} 크레딧 이상',
  'mod.rules.commission.percent': '{percent}%',
  'mod.rules.commission.free': '수수료 없음',
  'mod.rules.commission.example':
    '예: {price} 크레딧에 팔리면 수수료는 {fee} 크레딧이고, 작가는 {net} 크레딧을 받아요.',
  'mod.rules.plan.title': '기간별 가격 상한',
  'mod.rules.plan.note':
    '하루 이용과 평생 이용의 가격이 같을 수는 없으니, 기간마다 상한이 따로 있어요.',
  'mod.rules.plan.value': '{max} 크레딧',
  'mod.rules.tier.title': '내가 정할 수 있는 가격',
  'mod.rules.tier.note':
    '첫 MOD부터 비싸면 구매자가 판단할 근거가 없어요. 작품이 쌓일수록 상한도 올라가요.',
  'mod.rules.tier.byPlan': '기간별 상한까지',
  'mod.rules.tier.requirement': '{label}: {required} 이상',
  'mod.rules.tier.name.t0': '이제 시작',
  'mod.rules.tier.name.t1': '공개한 작품이 있음',
  'mod.rules.tier.name.t2': '판매 실적이 있음',
  'mod.rules.tier.laneAny': '한 묶음만 채우면 돼요. 모두 채울 필요는 없어요.',
  'mod.rules.tier.lane.sales': '팔리고 있어요',
  'mod.rules.tier.lane.strength': '작품이 플레이되고 있어요',
  'mod.rules.tier.lane.time': '꾸준히 만들어요',
  'mod.author.tier.cond.account_age_days': '가입한 지(일)',
  'mod.author.tier.cond.distinct_paid_buyers': '구매한 사람 수',
  'mod.author.tier.cond.free_listed_mods': '공개한 무료 MOD',
  'mod.author.tier.cond.other_people_conversations': '다른 사람이 내 카드로 시작한 대화',
  'mod.author.tier.cond.paid_sales': '지금까지의 판매 수',
  'mod.author.tier.cond.published_roles': '공개한 카드',
} satisfies Record<keyof typeof en, string>
