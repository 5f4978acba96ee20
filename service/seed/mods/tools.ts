/*
 * Defines two mods that `seedMods` stores with the others: a small one with a card of one field,
 * and one whose prompt is made very long by combining three word lists. Both are plain data, built
 * once when the module loads. Their ids, and the compass's version, are repeated as strings in
 * `seedMemberMods`, which gives the member rights to both and puts the compass on a role, so a
 * renamed id has to change there, too.
 */
import type { Mod } from '../../mods/mod'

/** Time with it is sold, and runs out. */
const compass: Mod = {
  modId: 'borrowed-compass',
  category: 'utility',
  isSold: true,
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
 * Each kind meets each place and each way: 10 × 4 × 3 = 120 lines, the number that the description
 * promises in every language. Another entry in one of these lists changes the product, and the
 * descriptions with it. Kinds change slowest and ways fastest, so the first three lines are all
 * about the heron of the salt marsh.
 */
const kinds = ['heron', 'fox', 'eel', 'moth', 'stag', 'toad', 'crow', 'hare', 'wolf', 'newt']
const places = ['of the salt marsh', 'under the mill', 'of the ninth stair', 'in the bell tower']
const ways = [
  'It trades a secret for a meal and never forgets who cheated.',
  'It can only be seen by those who have lost something today.',
  'It guards a door that is not there and asks for the right time.',
]

/** So long that the context is half full before anybody speaks. */
const bestiary: Mod = {
  modId: 'grand-bestiary',
  category: 'gameplay',
  name: { en: 'The Grand Bestiary', 'zh-Hans': '百兽大全', ja: '大動物誌', ko: '대동물지' },
  description: {
    en: 'A hundred and twenty creatures, each with its manners. Needs much room.',
    'zh-Hans': '一百二十种生灵，各有脾气。很占空间。',
    ja: '百二十の生き物と、その流儀。容量を多く使います。',
    ko: '백스무 가지 생물과 저마다의 버릇. 공간을 많이 차지해요.',
  },
  versions: [
    {
      version: '1.0.0',
      source: {
        industryFields: {
          mainPrompt: [
            'One of these creatures may cross the way. Keep to its manners.',
            ...kinds.flatMap((kind) =>
              places.flatMap((place) => ways.map((way) => `The ${kind} ${place}: ${way}`)),
            ),
          ].join('\n'),
          prefixRules: '',
          suffixRules: '',
        },
      },
    },
  ],
}

/**
 * `seedMods` puts these last in its list and stores that list backwards, so the bestiary is stored
 * first of all and the compass right after it.
 */
export const tools = [compass, bestiary]
