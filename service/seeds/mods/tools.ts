/*
 * Builds five mod records while the module loads and hands them over as one array. Four take their
 * versions from plainRules, which wraps a single prompt; the compass spells out its own, because
 * it also brings a card. Two of the prompts come from combined, which crosses its word lists: the
 * first list gives the lines to start from, and each further list multiplies them. The bestiary
 * thus has 10 × 4 × 3 = 120 lines below its opening sentence, the number its description promises,
 * and the atlas has 4 × 3 × 4 × 3 = 144.
 */
import type { Mod } from '../../mods/mod'

/** Time with it is sold, and runs out. */
const compass: Mod = {
  modId: 'borrowed-compass',
  category: 'utility',
  plans: [
    { plan: 'week', enabled: true, basePointPrice: 120, discountPercent: 0 },
    { plan: 'month', enabled: true, basePointPrice: 400, discountPercent: 20 },
  ],
  name: { en: 'Borrowed Compass', 'zh-Hans': '借来的罗盘', ja: '借りた羅針盤', ko: '빌린 나침반' },
  description: {
    en: 'Remembers where you are, and the way back.',
    'zh-Hans': '记得你在哪里，也记得回去的路。',
    ja: '今いる場所と、帰り道を覚えています。',
    ko: '지금 있는 곳과 돌아갈 길을 기억해요.',
  },
  versions: [
    {
      version: '1.0.0',
      source: {
        industryFields: {
          mainPrompt: 'Keep places consistent: what lies where, how far it is, how one got here.',
          prefixRules: '',
          suffixRules: '',
        },
        card: {
          enabled: true,
          title: { en: 'Compass', 'zh-Hans': '罗盘', ja: '羅針盤', ko: '나침반' },
          style: { preset: 'midnight', accent: 'sky' },
          fields: [
            {
              label: { en: 'Heading', 'zh-Hans': '方向', ja: '方角', ko: '방향' },
              type: 'tag',
              rule: {
                en: 'One of: north / east / south / west',
                'zh-Hans': '其中之一：北 / 东 / 南 / 西',
                ja: 'どれか一つ：北 / 東 / 南 / 西',
                ko: '하나를 고르기: 북 / 동 / 남 / 서',
              },
            },
          ],
        },
      },
    },
  ],
}

/**
 * Makes the whole version list of a mod that is one prompt and nothing else: a single entry,
 * without card or params. The prompt is taken as it comes, so a long text has to be joined
 * beforehand, as combined does with line breaks. That helper needs at least one word list, since
 * its first reduce has no start value and throws when there is none. Both are const arrows which
 * the mods below call at load time, so they must stay above them.
 */
const plainRules = (mainPrompt: string): Mod['versions'] => [
  {
    version: '1.0.0',
    source: { industryFields: { mainPrompt, prefixRules: '', suffixRules: '' } },
  },
]

/** One line for each way to combine the words. */
const combined = (opening: string, ...parts: string[][]) =>
  parts
    .reduce((lines, words) => lines.flatMap((line) => words.map((word) => `${line} ${word}`)))
    .reduce((text, line) => `${text}\n${line}`, opening)

/** So long that the context is half full before anybody speaks. */
const bestiary: Mod = {
  modId: 'grand-bestiary',
  category: 'gameplay',
  name: {
    en: 'The Grand Bestiary',
    'zh-Hans': '百兽大全',
    ja: '大動物誌',
    ko: '대동물지',
  },
  description: {
    en: 'A hundred and twenty creatures, each with its manners. Needs much room.',
    'zh-Hans': '一百二十种生灵，各有脾气。很占空间。',
    ja: '百二十の生き物と、その流儀。容量を多く使います。',
    ko: '백스무 가지 생물과 저마다의 버릇. 공간을 많이 차지해요.',
  },
  versions: plainRules(
    combined(
      'One of these creatures may cross the way. Keep to its manners.',
      ['heron', 'fox', 'eel', 'moth', 'stag', 'toad', 'crow', 'hare', 'wolf', 'newt'],
      ['of the salt marsh:', 'under the mill:', 'of the ninth stair:', 'in the bell tower:'],
      [
        'It trades a secret for a meal and never forgets who cheated.',
        'It can only be seen by those who have lost something today.',
        'It guards a door that is not there and asks for the right time.',
      ],
    ),
  ),
}

/** Too long to stand beside the bestiary. */
const atlas: Mod = {
  modId: 'endless-atlas',
  category: 'utility',
  name: {
    en: 'Endless Atlas',
    'zh-Hans': '无尽地图册',
    ja: '終わらない地図帳',
    ko: '끝없는 지도책',
  },
  description: {
    en: 'Every road, and what it costs to take it.',
    'zh-Hans': '每一条路，以及走它的代价。',
    ja: 'すべての道と、そこを行く代償。',
    ko: '모든 길과 그 길을 가는 값.',
  },
  versions: plainRules(
    combined(
      'Every journey follows one of these roads.',
      ['From the harbour', 'From the old mint', 'From the last vineyard', 'From the observatory'],
      ['over the glass bridge', 'through the sunken market', 'along the rail that nobody laid'],
      ['by night,', 'in the rain,', 'with one lamp,', 'without a guide,'],
      [
        'it takes three days and a promise that has to be kept before the first snow falls.',
        'it takes an hour, and the traveller arrives a little younger than those who waited.',
        'it cannot be walked twice, so take whatever you may want to hold again.',
      ],
    ),
  ),
}

/** Whoever has it keeps it; nobody else can get it. */
const almanac: Mod = {
  modId: 'last-almanac',
  category: 'narrative',
  isDelisted: true,
  name: { en: 'Last Almanac', 'zh-Hans': '最后的黄历', ja: '最後の暦', ko: '마지막 책력' },
  description: {
    en: 'Names a good and a bad hour for each day.',
    'zh-Hans': '每天告诉你哪个时辰宜，哪个时辰忌。',
    ja: '毎日の吉と凶の刻を告げます。',
    ko: '날마다 좋은 때와 나쁜 때를 알려 줘요.',
  },
  versions: plainRules('Each day has a lucky and an unlucky hour. Let both matter.'),
}

/**
 * The only mod in this group that sets isOpen, and the only one with an icon. Its rule is a single
 * sentence, so it goes to plainRules directly, without combined.
 */
const cipher: Mod = {
  modId: 'open-cipher',
  icon: '🔐',
  isOpen: true,
  category: 'gameplay',
  name: { en: 'Open Cipher', 'zh-Hans': '公开密码', ja: '公開暗号', ko: '열린 암호' },
  description: {
    en: 'Hides a word in every reply.',
    'zh-Hans': '每条回复里都藏着一个词。',
    ja: '返信ごとに言葉をひとつ隠します。',
    ko: '답장마다 낱말 하나를 숨겨요.',
  },
  versions: plainRules('Hide one word in the first letters of the sentences.'),
}

/**
 * The array reads the five constants at once, so it has to come after them. The almanac is in it
 * although it is delisted: whoever takes this list has to look at isDelisted, as nothing is
 * filtered out here. Each modId occurs once, and a new mod needs one that is not taken yet.
 */
export const tools = [compass, bestiary, atlas, almanac, cipher]
