import type { Text } from '../frame/language'

/** The value of a tag that an author sees in some language; what they typed is its own. */
export const tagValueOf = (text: string) =>
  Object.keys(tagNames).find((value) => Object.values(tagNames[value]!).includes(text)) ?? text

/** Whether readers see the tag in their language. */
export const isTheme = (tag: string) => Object.hasOwn(tagNames, tag)

/** The themes of roles by their value on the wire, the most browsed first. */
export const tagNames: Record<string, Text> = {
  romance: { en: 'Romance', 'zh-Hans': '恋爱', 'zh-Hant': '戀愛', ja: '恋愛', ko: '로맨스' },
  isekai: {
    en: 'Fantasy',
    'zh-Hans': '奇幻异界',
    'zh-Hant': '奇幻異界',
    ja: 'ファンタジー',
    ko: '판타지',
  },
  cultivation: {
    en: 'Wuxia',
    'zh-Hans': '仙侠',
    'zh-Hant': '仙俠',
    ja: '中華ファンタジー',
    ko: '무협',
  },
  urban_modern: {
    en: 'City Life',
    'zh-Hans': '都市',
    'zh-Hant': '都市',
    ja: '現代',
    ko: '현대물',
  },
  campus: { en: 'Campus', 'zh-Hans': '校园', 'zh-Hant': '校園', ja: '学園', ko: '학원물' },
  sci_fi_cyber: { en: 'Sci-fi', 'zh-Hans': '科幻', 'zh-Hant': '科幻', ja: 'SF', ko: 'SF' },
  crime_dark: {
    en: 'Mystery',
    'zh-Hans': '悬疑',
    'zh-Hant': '懸疑',
    ja: 'ミステリー',
    ko: '미스터리',
  },
  interactive_sim: {
    en: 'Adventure Games',
    'zh-Hans': '互动剧情',
    'zh-Hant': '互動劇情',
    ja: 'アドベンチャー',
    ko: '어드벤처',
  },
  post_apocalyptic: {
    en: 'After the End',
    'zh-Hans': '末世',
    'zh-Hant': '末世',
    ja: '終末世界',
    ko: '아포칼립스',
  },
  family_drama: { en: 'Family', 'zh-Hans': '家庭', 'zh-Hant': '家庭', ja: '家族', ko: '가족' },
  political: {
    en: 'Court Intrigue',
    'zh-Hans': '权谋',
    'zh-Hant': '權謀',
    ja: '宮廷',
    ko: '궁중 암투',
  },
  tool_utility: {
    en: 'Companions & Tutors',
    'zh-Hans': '陪伴与学习',
    'zh-Hant': '陪伴與學習',
    ja: '相棒・先生',
    ko: '친구·선생님',
  },
}
