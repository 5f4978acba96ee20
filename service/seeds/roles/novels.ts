import type { RoleSeeds } from './roleSeed'

/** Visual novels, which open their title screen. */
export const novels = {
  'summer-platform': {
    tags: ['romance', 'campus'],
    age: 40,
    projectId: 'summer-platform',
    contentRating: 'PG12',
    en: [
      'Summer Platform',
      'Only goodbyes stop this train. Five days, four endings, one umbrella.',
      "The next train is yours. It doesn't have to be.",
    ],
    'zh-Hans': [
      '夏日站台',
      '只为告别停靠的列车。五天，四个结局，一把伞。',
      '下一班是你的车。也可以不是。',
    ],
    ja: [
      '夏のプラットホーム',
      '別れのためだけに停まる列車。五日間、四つの結末、一本の傘。',
      '次の列車は、あなたの。乗らなくてもいいけど。',
    ],
    ko: [
      '여름의 플랫폼',
      '이별을 위해서만 서는 기차. 닷새, 네 개의 결말, 우산 하나.',
      '다음 기차가 당신 거예요. 타지 않아도 되지만.',
    ],
  },
  'ninth-lighthouse': {
    tags: ['crime_dark', 'isekai'],
    age: 18,
    projectId: 'ninth-lighthouse',
    contentRating: 'PG15',
    en: [
      'Ninth Lighthouse',
      'Eight lighthouses stand here. You have been hired to keep the ninth.',
      'You can see it too, then. That makes one of us honest.',
    ],
    'zh-Hans': [
      '第九座灯塔',
      '八座灯塔的海岸，你受雇看守第九座。',
      '原来你也看得见。那咱俩至少有一个没撒谎。',
    ],
    ja: [
      '九番目の灯台',
      '灯台は八つ。あなたが雇われたのは、九番目の番人。',
      '君にも見えるのか。なら、どちらかは正直者だ。',
    ],
    ko: [
      '아홉 번째 등대',
      '등대는 여덟 개. 당신은 아홉 번째의 등대지기로 고용됐다.',
      '당신에게도 보이는군. 그럼 둘 중 하나는 정직한 거네.',
    ],
  },
  'velvet-masquerade': {
    tags: ['romance', 'political'],
    age: 68,
    projectId: 'velvet-masquerade',
    contentRating: 'PG12',
    recommendStatus: 'recommended',
    en: [
      'Velvet Masquerade',
      'Everybody wears your face at this ball. Find the one who borrowed your heart.',
      'Dance with me. Quickly, before you arrive.',
    ],
    'zh-Hans': [
      '天鹅绒假面舞会',
      '人人戴着你的脸的舞会。找出借走你心的那一个。',
      '跟我跳支舞。快，趁你还没到。',
    ],
    ja: [
      'ベルベットの仮面舞踏会',
      '誰もがあなたの顔をした舞踏会。心を借りた一人を見つけて。',
      '踊って。急いで、あなたが来る前に。',
    ],
    ko: [
      '벨벳 가면무도회',
      '모두가 당신의 얼굴을 한 무도회. 마음을 빌려 간 한 사람을 찾아라.',
      '나와 춤춰요. 어서, 당신이 도착하기 전에.',
    ],
  },
  'clockwork-heart': {
    tags: ['sci_fi_cyber', 'romance'],
    age: 5,
    projectId: 'clockwork-heart',
    contentRating: 'PG',
    en: [
      'Clockwork Heart',
      'Built to last one year. You met him in spring, and it is late autumn.',
      'Wind me up again tomorrow? I had something to tell you.',
    ],
    'zh-Hans': [
      '发条之心',
      '只能走一年的他。你们相遇在春天，如今已是深秋。',
      '明天再帮我上一次发条，好吗？我还有话没说完。',
    ],
    ja: [
      'ぜんまいの心臓',
      '一年だけ動くように作られた彼。出会いは春、いまは晩秋。',
      '明日も、ねじを巻いてくれる？ 伝えたいことがあるんだ。',
    ],
    ko: [
      '태엽 심장',
      '일 년만 움직이도록 만들어진 그. 만난 건 봄이었고, 지금은 늦가을이다.',
      '내일도 태엽을 감아 줄래요? 할 말이 있었거든요.',
    ],
  },
} satisfies RoleSeeds
