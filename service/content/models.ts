/*
 * Holds the models that can be chosen, sorted into groups of families, and each family into
 * variants. The groups are plain data put together when the module loads: the lists of depths and
 * contexts and the `popular` families are written once and shared by reference, and `health` works
 * out a variant's figures from a colour and a delay. Because of that sharing, a change made in
 * place to one family or list shows wherever it is used. What is chosen in the end is a variant,
 * known by its `value`; several variants may bear the same `name` and differ in `channelLabel`.
 */
import type { ModelHealthStatus } from '@/chat/settings/models/health'
import type { ModelOption } from '@/chat/settings/models/model'
import type { Words } from '../frame/words'

/** Families as they are kept: described in every language. */
export type SeededFamily = Omit<ModelOption, 'description' | 'freeQuotaRemaining'> & {
  /**
   * The option's own `description` is left out above before this one is added. Without that, the
   * intersection would ask for a value that fits both types at once.
   */
  description: Words
  /** Takes free chats. */
  isFree?: true
}
/**
 * A family may stand in more than one group. `isFree` is set by hand and doesn't follow from the
 * price: two families here cost 0, and one of them has it.
 */
export type SeededGroup = { group: Words; families: SeededFamily[] }

/**
 * Labels are keys to be translated, not text. A `defaultThinkingDepth` has to be one of these
 * values.
 */
const depths = [
  { value: 'off', labelKey: 'modelSelect.thinkingOff' },
  { value: 'high', labelKey: 'modelSelect.thinkingHigh' },
  { value: 'max', labelKey: 'modelSelect.thinkingMax' },
]

/** Contexts that multiply the price. The last one has a price of its own. */
const multipliers = [
  { value: 1, tokens: 48_000, text: '48K' },
  { value: 2, tokens: 64_000, text: '64K' },
  { value: 3, tokens: 80_000, text: '80K' },
  { value: 4, tokens: 96_000, text: '96K' },
  { value: 5, tokens: 128_000, text: '128K' },
  { value: 100, tokens: 200_000, text: '200K' },
]

/**
 * The values are not positions, and they mean something only together with their list: 5 stands
 * for 168,000 tokens here but for 128,000 in `multipliers`, and 1 for 64,000 here but 48,000
 * there.
 */
const budgets = [
  { value: 1, tokens: 64_000, text: '64K' },
  { value: 2, tokens: 96_000, text: '96K' },
  { value: 3, tokens: 128_000, text: '128K' },
  { value: 5, tokens: 168_000, text: '168K' },
]

/**
 * Makes a whole status from a few facts, so that the figures agree with each other. With 'green'
 * and 1400 the average latency is 1400 × 9 = 12,600 ms and the speed 42,000 / 1400 = 30 tokens per
 * second, so a slower start also means slower writing. `firstToken` must be above 0, or the speed
 * is infinite. Yellow raises the failure rate to 14 but keeps completion at 98; red has 46 and 61.
 * `status` is any string, and an unknown one fails as often as red while its uptime stays at 99.4.
 */
function health(
  status: string,
  firstToken: number,
  others: Partial<ModelHealthStatus> = {},
): ModelHealthStatus {
  // `others` comes last so that it wins over the figures worked out here. It replaces whole fields
  // and doesn't merge them: whoever passes `performance` has to give all of it.
  return {
    status,
    confidence: 'high',
    sampleCount: 640,
    windowTotalCalls: 640,
    avgLatencyMs: firstToken * 9,
    failureRate: status === 'green' ? 1.2 : status === 'yellow' ? 14 : 46,
    performance: {
      firstTokenLatencyMs: {
        current: firstToken,
        signal: status === 'green' ? 'normal' : 'elevated',
      },
      completionRate: { current: status === 'red' ? 61 : 98, signal: 'normal' },
      outputRate: { current: 97, signal: 'normal' },
      tokensPerSecond: { current: 42_000 / firstToken, signal: 'normal' },
    },
    uptime: { percent24h: status === 'red' ? 71 : 99.4, samples24h: 1800, percent72h: 97.6 },
    ...others,
  }
}

/** Its replies can't be prepared in several passes; and these are dear, which agent mode warns of. */
export const withoutAgentMode = ['willow-mini']
/**
 * Both lists hold the `value` of a variant, not the name of its family. They are plain strings, so
 * when a variant's value changes, the compiler won't tell that it has to change here, too.
 */
export const costlyInAgentMode = ['aurora-grand']

/**
 * Kept apart because two groups show these families: one has just them, the other puts Aurora
 * after them. Whoever walks through all groups therefore meets 'harbor-2-north' twice and has to
 * expect duplicates. Prices before and after a discount are written out, not calculated, and have
 * to be changed together: for that variant 6 falls to 4 and 39 to 26, a third less each time,
 * which is the 33 percent beside them.
 */
const popular: SeededGroup['families'] = [
  {
    family: 'Kiro Claude Sonnet',
    description: {
      en: 'Warm, observant prose that remembers small things.',
      'zh-Hans': '文字温柔细腻，记得住小细节。',
      ja: '細やかで温かい文章。小さなことも覚えています。',
      ko: '따뜻하고 세심한 문장. 사소한 것도 기억해요.',
    },
    badges: ['new'],
    isMember: true,
    isCacheStable: true,
    contextBudgetOptions: budgets,
    bestStatus: 'green',
    aaIntelligenceIndex: 63,
    aaAgenticIndex: 48,
    usageRank: 1,
    usageTotal: 14,
    usageShare: 31.4,
    variants: [
      {
        value: 'kiro-claude-sonnet-4-5',
        name: 'Kiro Claude Sonnet 4.5',
        channelLabel: 'Kiro',
        billingType: 'dynamic',
        estMinScore: 6,
        estMaxScore: 14,
        estSource: 'global',
        estSampleCount: 5200,
        thinkingControl: 'adaptive',
        thinkingDepthOptions: depths,
        defaultThinkingDepth: 'high',
        noLimitEligible: true,
        noLimitCovered: true,
        status: health('green', 1400),
      },
    ],
  },
  {
    family: 'Harbor',
    description: {
      en: 'Long scenes with many voices.',
      'zh-Hans': '擅长多人物的长场景。',
      ja: '登場人物の多い長い場面が得意です。',
      ko: '여러 인물이 나오는 긴 장면에 강해요.',
    },
    isSupportMax: true,
    contextBudgetOptions: multipliers,
    bestStatus: 'yellow',
    aaIntelligenceIndex: 51,
    aaAgenticIndex: 39.5,
    usageRank: 3,
    usageTotal: 14,
    usageShare: 12.8,
    discountUntilTs: 4_102_444_800,
    originalCostScore: 6,
    variants: [
      {
        value: 'harbor-2-north',
        name: 'Harbor 2',
        channelLabel: 'North',
        costScore: 4,
        maxScore: 26,
        isSupportMax: true,
        originalCostScore: 6,
        originalMaxScore: 39,
        providerDiscountPercent: 33,
        thinkingControl: 'toggleable',
        thinkingDepthOptions: depths,
        defaultThinkingDepth: 'off',
        noLimitEligible: true,
        status: health('yellow', 2600),
      },
      {
        value: 'harbor-2-south',
        name: 'Harbor 2',
        channelLabel: 'South',
        costScore: 5,
        maxScore: 30,
        isSupportMax: true,
        thinkingControl: 'toggleable',
        thinkingDepthOptions: depths,
        defaultThinkingDepth: 'off',
        noLimitEligible: true,
        status: health('red', 5200),
      },
    ],
  },
]

/** Those of whoever runs the service. */
export const yourOwn: Words = {
  en: 'Your own',
  'zh-Hans': '自己的模型',
  ja: '自分のモデル',
  ko: '내 모델',
}

/** The models to choose from, one of each kind. */
export const modelGroups: SeededGroup[] = [
  {
    group: { en: 'Free', 'zh-Hans': '免费', ja: '無料', ko: '무료' },
    families: [
      {
        family: 'VelmoraFree',
        description: {
          en: 'Quick and light. A good start for any story.',
          'zh-Hans': '轻快上手，适合任何故事的开头。',
          ja: '軽くて速い。どんな物語の始まりにも。',
          ko: '가볍고 빨라요. 어떤 이야기든 시작하기 좋아요.',
        },
        isFree: true,
        bestStatus: 'green',
        variants: [
          {
            value: 'VelmoraFree-1',
            name: 'VelmoraFree',
            costScore: 0,
            noLimitEligible: true,
            status: health('green', 900),
          },
        ],
      },
      {
        family: 'VelmoraFree Plus',
        description: {
          en: 'A second free line for busy hours.',
          'zh-Hans': '高峰时段的第二条免费线路。',
          ja: '混み合う時間のための、もう一つの無料枠。',
          ko: '붐비는 시간을 위한 두 번째 무료 회선이에요.',
        },
        variants: [
          { value: 'VelmoraFree-2', name: 'VelmoraFree', costScore: 0, noLimitEligible: true },
        ],
      },
    ],
  },
  {
    group: { en: 'Top picks', 'zh-Hans': '精选', ja: 'おすすめ', ko: '추천' },
    families: popular,
  },
  {
    group: { en: 'Storytelling', 'zh-Hans': '叙事', ja: '物語', ko: '이야기' },
    families: [
      ...popular,
      {
        family: 'Aurora',
        description: {
          en: 'Slow, deep and literary. Thinks long before it writes.',
          'zh-Hans': '沉稳、深邃、有文学味，落笔前会想很久。',
          ja: '深く文学的。書く前にじっくり考えます。',
          ko: '깊이 있고 문학적이에요. 쓰기 전에 오래 생각해요.',
        },
        isMember: true,
        isCacheStable: true,
        contextBudgetOptions: budgets,
        bestStatus: 'green',
        aaIntelligenceIndex: 71,
        aaAgenticIndex: 66,
        usageRank: 4,
        usageTotal: 14,
        usageShare: 9.7,
        variants: [
          {
            value: 'aurora-grand',
            name: 'Aurora Grand',
            channelLabel: 'Direct',
            billingType: 'dynamic',
            estMinScore: 24,
            estMaxScore: 60,
            estSource: 'formula',
            thinkingControl: 'adaptive',
            thinkingDepthOptions: depths,
            noLimitEligible: true,
            noLimitCovered: false,
            status: health('green', 3900, { latencyBaseline: { signal: 'elevated' } }),
          },
        ],
      },
    ],
  },
  {
    group: { en: 'Quick', 'zh-Hans': '快速', ja: '軽快', ko: '빠른 답장' },
    families: [
      {
        family: 'Willow',
        description: {
          en: 'Short, lively replies for everyday talk.',
          'zh-Hans': '简短活泼，适合日常聊天。',
          ja: '短く生き生きとした返事。ふだんの会話に。',
          ko: '짧고 생기 있는 답장. 일상 대화에 어울려요.',
        },
        usageRank: 6,
        usageTotal: 14,
        usageShare: 4.1,
        variants: [
          {
            value: 'willow-mini',
            name: 'Willow Mini',
            costScore: 2,
            noLimitEligible: true,
            thinkingControl: 'none',
            status: health('green', 500, { confidence: 'low', windowTotalCalls: 6 }),
          },
        ],
      },
      {
        family: 'Flint',
        description: {
          en: 'Plain and fast. Its thinking is paid for by depth.',
          'zh-Hans': '直接、迅速，思考按深度计费。',
          ja: '率直で速い。思考の深さに応じてポイントを消費します。',
          ko: '담백하고 빨라요. 생각의 깊이만큼 크레딧이 들어요.',
        },
        bestStatus: 'green',
        aaIntelligenceIndex: 44,
        usageRank: 9,
        usageTotal: 14,
        usageShare: 2.2,
        variants: [
          {
            value: 'deepseek-v4-flash',
            name: 'Flint 4',
            channelLabel: 'Flash',
            costScore: 2,
            thinkingControl: 'toggleable',
            thinkingDepthOptions: depths,
            defaultThinkingDepth: 'off',
            noLimitEligible: true,
            status: health('green', 700, {
              gatewayHealth: { totalRequests: 900, avgTtfbMs: 700, streamReliability: 0.84 },
            }),
          },
          {
            value: 'flint-4-night',
            name: 'Flint 4',
            channelLabel: 'Night',
            costScore: 1,
            thinkingControl: 'none',
            noLimitEligible: true,
          },
        ],
      },
    ],
  },
]
