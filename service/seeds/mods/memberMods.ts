/*
 * Holds the mods that one member has written, as constants built once when the module loads. Small
 * helpers shape the versions, progress fields and translated words, so each mod states little more
 * than what sets it apart. The state lies partly in `status` and partly in `isDelisted`; the
 * lighthouse and the gossip have neither and only a publication date. Drafts, rejected mods and
 * those in review have no such date.
 */
import { MOD_PLAN_PRICE_MAX } from '@/mods/commerce/rules'
import type { Plan } from '@/mods'
import type { Mod, ModVersion } from '../../mods/mod'
import type { Translations } from '../../frame/words'

/** The member writes in English, and lets Japanese and Korean readers have their own. */
const inEnglish = (own: string, ja: string, ko: string): Translations => ({
  'zh-Hans': own,
  en: '',
  ja,
  ko,
})

const day = 24 * 3600_000
/**
 * Runs while the module loads, so these dates count from that moment and not from a later
 * planting.
 */
const ago = (days: number) => new Date(Date.now() - days * day).toISOString()

/**
 * Prefix and suffix rules are always empty here. Without a card, the source has `card` set to
 * undefined.
 */
const version = (number: string, mainPrompt: string, card?: ModVersion['source']['card']) => ({
  version: number,
  source: { industryFields: { mainPrompt, prefixRules: '', suffixRules: '' }, card },
})

/**
 * `as const` keeps the type literal; as a plain string it wouldn't fit the field types of a card.
 * The rule is free text, so its numbers have to be kept in step with `max` by hand.
 */
const progress = (label: string, max: number, rule: string) => ({
  label,
  type: 'progress' as const,
  max,
  rule,
})

/**
 * A draft has neither tags, plans nor a publication date.
 */
const tea: Mod = {
  modId: 'members-draft',
  accountId: '1001',
  status: 'draft',
  category: 'status_hud',
  name: inEnglish('Tea Counter', 'お茶カウンター', '찻잔 세기'),
  description: inEnglish(
    'Counts the cups of this conversation.',
    'この会話で飲んだお茶を数えます。',
    '이 대화에서 마신 차를 세요.',
  ),
  versions: [
    version('0.1.0', 'Tea is poured now and then.', {
      enabled: true,
      title: 'Tea',
      fields: [progress('Cups', 12, 'Begins at 1, changes by up to 1.')],
    }),
  ],
}

/**
 * The keys matter as much as the prices: a plan is on sale when it is named here.
 */
const offered: Partial<Record<Plan, number>> = { day: 20, week: 90, month: 240, lifetime: 300 }

/**
 * Lists each plan that `MOD_PLAN_PRICE_MAX` knows, on sale or not. `week` is found in `offered`
 * and is enabled at 90; a plan not named there is still listed, but disabled, with 100 as its
 * price. `Object.keys` returns plain strings, hence the cast.
 */
const lighthouse: Mod = {
  modId: 'members-lighthouse',
  accountId: '1001',
  category: 'gameplay',
  name: inEnglish('Lighthouse Watch', '灯台の当直', '등대 당직'),
  description: inEnglish(
    'You keep the lamp. Every reply burns a little oil, and somebody is always out there.',
    'あなたは灯台守。返信のたびに油が減り、海にはいつも誰かがいます。',
    '당신은 등대지기예요. 답장마다 기름이 줄고, 바다에는 늘 누군가 있어요.',
  ),
  tags: ['adventure', 'stats'],
  plans: (Object.keys(MOD_PLAN_PRICE_MAX) as Plan[]).map((plan) => ({
    plan,
    enabled: plan in offered,
    basePointPrice: offered[plan] ?? 100,
    discountPercent: 0,
  })),
  publishedAt: ago(40),
  versions: [
    version('1.0.2', 'A lighthouse stands nearby. Its lamp needs oil, and ships depend on it.', {
      enabled: true,
      title: 'The lamp',
      style: { preset: 'midnight', accent: 'ember' },
      fields: [
        progress('Oil', 100, 'Begins at 80, changes by up to 9.'),
        { label: 'Sea', type: 'tag', rule: 'Such as: glassy / choppy / fog / a ship’s horn' },
      ],
    }),
  ],
}

/**
 * Each sentence of the prompt is a line of its own, parted by line breaks. Open and without plans,
 * unlike the lighthouse.
 */
const gossip: Mod = {
  modId: 'members-gossip',
  accountId: '1001',
  category: 'narrative',
  isOpen: true,
  name: inEnglish('Village Gossip', '村のうわさ', '마을 소문'),
  description: inEnglish(
    'Whatever you do, the village tells it differently the next day.',
    '何をしても、次の日には村で別の話になっています。',
    '무엇을 하든 다음 날이면 마을에선 다르게 전해져요.',
  ),
  tags: ['comedy', 'slice_of_life'],
  publishedAt: ago(25),
  versions: [
    version(
      '1.0.1',
      'The village talks.\nEvery secret is known by noon.\nNobody remembers who began it.',
      {
        enabled: true,
        title: 'They say',
        fields: [
          {
            label: 'Heard at the well',
            type: 'text',
            rule: 'Such as: You were seen with a goose. / The baker blames you. / It wasn’t a goose.',
          },
        ],
      },
    ),
  ],
}

/**
 * The reason goes with the rejected status. The description is a plain string, not a set of
 * translations.
 */
const duel: Mod = {
  modId: 'members-duel',
  accountId: '1001',
  status: 'rejected',
  rejectReason: 'The description promises prizes. Please say what the module really does.',
  category: 'gameplay',
  name: inEnglish('Polite Duels', '礼儀正しい決闘', '정중한 결투'),
  description: 'Win real prizes by arguing well.',
  versions: [version('1.0.0', 'Every quarrel is settled by a duel of compliments.')],
}

/**
 * Unlisted, yet it keeps the date on which it was published.
 */
const umbrella: Mod = {
  modId: 'members-umbrella',
  accountId: '1001',
  status: 'unlisted',
  category: 'utility',
  name: inEnglish('Lost Umbrellas', '忘れ物の傘', '잃어버린 우산'),
  description: 'Somebody always leaves an umbrella behind.',
  publishedAt: ago(90),
  versions: [version('1.0.0', 'Now and then, somebody leaves an umbrella behind.')],
}

/**
 * Taken down by a flag with a notice of its own, not by a `status`.
 */
const clock: Mod = {
  modId: 'members-clock',
  accountId: '1001',
  isDelisted: true,
  delistedNotice: 'It told the time of other users’ conversations.',
  category: 'status_hud',
  name: inEnglish('Town Clock', '町の時計', '마을 시계'),
  description: 'Tells how late it is in the story.',
  publishedAt: ago(120),
  versions: [version('1.0.0', 'The town clock strikes when something ends.')],
}

/** Nobody knows when it was submitted, so it stays in review. */
const ferry: Mod = {
  modId: 'members-ferry',
  accountId: '1001',
  status: 'review',
  category: 'format',
  name: inEnglish('Ferry Timetable', '渡し船の時刻表', '나룻배 시간표'),
  description: 'Replies come as entries of a timetable.',
  versions: [version('1.0.0', 'Write each reply as the entries of a ferry timetable.')],
}

/** What the member writes: one mod in every state, one that is sold, one that is open. */
export const memberMods = [clock, umbrella, ferry, duel, gossip, lighthouse, tea]
