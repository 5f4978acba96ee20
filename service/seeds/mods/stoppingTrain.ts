/*
 * Builds one open mod with two versions, the newer first, and two pending proposals for it. All of
 * them grow from the same list of rules, which is changed by line and then joined into a prompt.
 * Both proposals start from 1.0.0 although the mod has moved on to 1.0.1, so they have to be
 * weighed against a later change.
 */
import type { Contribution } from '../../mods/contributions/contribution'
import type { Mod, SpokenSource } from '../../mods/mod'

const start = [
  'A slow train runs through the story, and every reply is one of its stops.',
  'Name the station, and who gets on.',
  'The conductor knows more than he says.',
  'Whoever falls asleep wakes up one country further.',
  'Nobody is asked for a ticket twice.',
]

/**
 * `with` returns a changed copy, so `start` stays intact for the other sources; a line beyond the
 * list throws a RangeError.
 */
const withLine = (line: number, text: string, rules = start) => rules.with(line, text)

/**
 * Only the prompt varies; the card is the same in each version and proposal.
 */
const source = (rules: string[]): SpokenSource => ({
  industryFields: { mainPrompt: rules.join('\n'), prefixRules: '', suffixRules: '' },
  card: {
    enabled: true,
    title: 'Stopping train',
    fields: [
      { label: 'Hour', type: 'text', rule: 'Such as: 23:10 / 00:45 / 02:30 / 04:05' },
      { label: 'Sleep', type: 'progress', max: 10, rule: 'Begins at 2, changes by up to 2.' },
    ],
  },
})

/** The member's own, open to the ideas of others. */
export const stoppingTrain: Mod = {
  modId: 'stopping-train',
  accountId: '1001',
  isOpen: true,
  category: 'narrative',
  tags: ['mystery', 'narration'],
  name: { en: 'Stopping Train', 'zh-Hans': '慢车', ja: '各駅停車', ko: '완행열차' },
  description: {
    en: 'Every reply is a stop on the way to morning.',
    'zh-Hans': '每条回复都是驶向清晨的一站。',
    ja: '返信のひとつひとつが、朝へ向かう停車駅になります。',
    ko: '답장 하나하나가 아침으로 가는 정거장이에요.',
  },
  versions: [
    {
      version: '1.0.1',
      source: source(withLine(1, 'Name the station, the hour, and who gets on.')),
    },
    { version: '1.0.0', source: source(start) },
  ],
}

/**
 * `createTime` is reckoned at each call, so the proposals are always 30 and 5 hours old when asked
 * for.
 */
const proposal = (
  known: Pick<Contribution, 'contributionId' | 'accountId' | 'note'>,
  rules: string[],
  hoursAgo: number,
): Contribution => ({
  ...known,
  modId: stoppingTrain.modId,
  status: 'pending',
  language: 'en',
  base: source(start),
  proposed: source(rules),
  createTime: new Date(Date.now() - hoursAgo * 3600_000).toISOString(),
  comments: [],
})

/** One fits as it is. The other one changes a line that its author has changed too. */
export const stoppingTrainProposals = (): Contribution[] => [
  proposal(
    {
      contributionId: 'stopping-train-dawn',
      accountId: '2001',
      note: 'The last stop deserves a rule of its own.',
    },
    [...start, 'At dawn the train stops where the story began, and one passenger stays on.'],
    30,
  ),
  proposal(
    {
      contributionId: 'stopping-train-platform',
      accountId: '2004',
      note: 'A station is a smell before it is a name. Twenty years of night shifts taught me that.',
    },
    withLine(1, 'Name the station, what its platform smells of, and who gets on.'),
    5,
  ),
]
