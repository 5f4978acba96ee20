/*
 * Gives the Simplified Chinese wording of the pricing rules: the platform's share, the ceiling for
 * each length of access, and what opens up a higher ceiling. The type of the English table fixes
 * which keys must be present, and an unknown key is rejected too. Amounts are left to placeholders
 * rather than written into the sentences.
 */
import type en from './en'

/**
 * tier.laneAny states that meeting one group is enough, so the lane names are alternatives and not
 * steps. In tier.requirement the label runs straight into 达到 with no space, which suits Chinese
 * labels.
 */
export default {
  'mod.rules.intro':
    '这是目前生效的规则：作者最高可以定价多少，以及平台从每笔销售中抽取多少。规则变动时，本页也会更新。',
  'mod.rules.unavailable': '暂时无法加载最新规则，下面显示的是 App 内置的版本。',
  'mod.rules.retry': '重新加载',
  'mod.rules.commission.title': '平台抽成',
  'mod.rules.commission.note': '分段计算：只有超过界限的部分按该档比例抽成，不会整笔跳到下一档。',
  'mod.rules.commission.range': '{from}–{to} 积分',
  'mod.rules.commission.rangeOpen': '{from} 积分及以上',
  'mod.rules.commission.percent': '{percent}%',
  'mod.rules.commission.free': '不抽成',
  'mod.rules.commission.example':
    '例如：一笔 {price} 积分的销售，平台收取 {fee} 积分，作者获得 {net} 积分。',
  'mod.rules.plan.title': '各期限的最高定价',
  'mod.rules.plan.note': '用一天和永久使用不该是同一个价格，所以每种期限都有各自的上限。',
  'mod.rules.plan.value': '{max} 积分',
  'mod.rules.tier.title': '你最高可以定价多少',
  'mod.rules.tier.note':
    '新账号的第一个模组就卖得很贵，买家会无从判断。随着作品积累，上限会逐步提高。',
  'mod.rules.tier.byPlan': '可达各期限的上限',
  'mod.rules.tier.requirement': '{label}达到 {required}',
  'mod.rules.tier.name.t0': '刚刚起步',
  'mod.rules.tier.name.t1': '已有公开作品',
  'mod.rules.tier.name.t2': '已有销售记录',
  'mod.rules.tier.laneAny': '满足任意一组即可，不必全部达成。',
  'mod.rules.tier.lane.sales': '有销量',
  'mod.rules.tier.lane.strength': '作品有人玩',
  'mod.rules.tier.lane.time': '持续创作',
  'mod.author.tier.cond.account_age_days': '账号注册天数',
  'mod.author.tier.cond.distinct_paid_buyers': '付费买家人数',
  'mod.author.tier.cond.free_listed_mods': '已上架的免费模组',
  'mod.author.tier.cond.other_people_conversations': '他人用你的角色卡开始的对话',
  'mod.author.tier.cond.paid_sales': '累计付费销量',
  'mod.author.tier.cond.published_roles': '已发布的角色卡',
} satisfies Record<keyof typeof en, string>
