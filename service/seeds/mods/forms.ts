import type { Mod } from '../../mods/mod'

/** Each says what a whole reply looks like, so only one of them can be on. */
export const forms: Mod[] = [
  {
    modId: 'letters-home',
    icon: '✉️',
    isOpen: true,
    category: 'format',
    name: { en: 'Letters Home', 'zh-Hans': '家书', ja: '家への手紙', ko: '집으로 보내는 편지' },
    description: {
      en: 'Every reply is a letter, with a date and a postscript.',
      'zh-Hans': '每条回复都是一封信，有日期，也有附言。',
      ja: '返信がすべて手紙に。日付と追伸つき。',
      ko: '모든 답장이 편지가 돼요. 날짜와 추신도 있어요.',
    },
    versions: [
      {
        version: '1.0.0',
        source: {
          industryFields: {
            mainPrompt:
              'Write every reply as a letter: a date, a greeting, the story, a postscript.',
            prefixRules: '',
            suffixRules: 'The postscript says what the letter did not dare to.',
          },
          card: {
            enabled: true,
            title: { en: 'Postmark', 'zh-Hans': '邮戳', ja: '消印', ko: '소인' },
            style: { preset: 'parchment', accent: 'jade' },
            fields: [
              {
                label: { en: 'Posted in', 'zh-Hans': '寄自', ja: '差出地', ko: '보낸 곳' },
                type: 'text',
                rule: {
                  en: 'Such as: a harbour / the night train / a hotel without a name / the next valley',
                  'zh-Hans': '例如：港口 / 夜行列车 / 无名旅馆 / 邻近的山谷',
                  ja: '例：港町 / 夜行列車 / 名もないホテル / 隣の谷',
                  ko: '예: 항구 / 밤 기차 / 이름 없는 호텔 / 옆 골짜기',
                },
              },
              {
                label: { en: 'Answer', 'zh-Hans': '回信', ja: '返事', ko: '답장하기' },
                type: 'choice',
                rule: {
                  en: 'Such as: Write back at once / Let it lie for a night',
                  'zh-Hans': '例如：马上回信 / 先放一晚',
                  ja: '例：すぐに返事を書く / 一晩寝かせる',
                  ko: '예: 바로 답장을 쓴다 / 하룻밤 묵힌다',
                },
              },
            ],
          },
        },
      },
    ],
  },
  {
    modId: 'stage-play',
    icon: '🎭',
    isOpen: true,
    category: 'format',
    name: { en: 'Stage Play', 'zh-Hans': '舞台剧', ja: '舞台劇', ko: '무대극' },
    description: {
      en: 'Replies as scenes, with directions and a curtain.',
      'zh-Hans': '回复写成一幕幕戏，有舞台提示，也有落幕。',
      ja: '返信がひと幕の芝居に。ト書きと幕つき。',
      ko: '답장이 한 장면의 연극이 돼요. 지문과 막도 있어요.',
    },
    versions: [
      {
        version: '2.0.0',
        source: {
          industryFields: {
            mainPrompt: 'Write every reply as a short scene of a play, with stage directions.',
            prefixRules: '',
            suffixRules: '',
          },
          card: {
            enabled: true,
            title: { en: 'Programme', 'zh-Hans': '节目单', ja: 'プログラム', ko: '프로그램' },
            style: { preset: 'blossom', accent: 'violet' },
            fields: [
              {
                label: { en: 'Applause', 'zh-Hans': '掌声', ja: '拍手', ko: '박수' },
                type: 'progress',
                max: 100,
                rule: 'Begins at 30, changes by up to 20.',
              },
              {
                label: { en: 'The house', 'zh-Hans': '观众席', ja: '客席', ko: '객석' },
                type: 'tag',
                rule: {
                  en: 'Such as: silent / coughing / on its feet',
                  'zh-Hans': '例如：鸦雀无声 / 有人咳嗽 / 全场起立',
                  ja: '例：静まり返る / 咳がひとつ / 総立ち',
                  ko: '예: 조용함 / 기침 소리 / 모두 일어섬',
                },
              },
            ],
          },
        },
      },
    ],
  },
]
