import type { Mod } from '../../mods/mod'

/** Two that everybody has from the start, so that the first chat can show a card. */
export const gifts: Mod[] = [
  {
    modId: 'lantern-hours',
    icon: '🏮',
    isOpen: true,
    isGift: true,
    category: 'status_hud',
    name: {
      en: 'Lantern Hours',
      'zh-Hans': '灯下时分',
      ja: '灯りの時間',
      ko: '등불 아래',
    },
    description: {
      en: 'How close you are, how it feels, and what you could do next.',
      'zh-Hans': '显示你们有多亲近、此刻的气氛，以及接下来可以做什么。',
      ja: '二人の距離、その場の空気、次にできること。',
      ko: '둘 사이의 거리, 지금의 분위기, 다음에 할 수 있는 일.',
    },
    versions: [
      {
        version: '1.0.0',
        source: {
          industryFields: {
            mainPrompt:
              'Keep track of how close the user and your character are, from 0 to 100. It rises and falls slowly, by what is really said and done.',
            prefixRules: '',
            suffixRules: 'Never speak of the card or its figures in the story.',
          },
          card: {
            enabled: true,
            title: { en: 'Tonight', 'zh-Hans': '今夜', ja: '今夜', ko: '오늘 밤' },
            style: { preset: 'classic', accent: 'gold' },
            fields: [
              {
                label: { en: 'Closeness', 'zh-Hans': '亲近', ja: '親しさ', ko: '친밀도' },
                type: 'progress',
                max: 100,
                rule: 'Begins at 40, changes by up to 6.',
              },
              {
                label: { en: 'Mood', 'zh-Hans': '气氛', ja: '空気', ko: '분위기' },
                type: 'tag',
                rule: {
                  en: 'Such as: warm / curious / playful / a little wary / hushed',
                  'zh-Hans': '例如：温暖 / 好奇 / 俏皮 / 有点戒备 / 安静',
                  ja: '例：あたたかい / 興味津々 / いたずらっぽい / 少し警戒 / 静か',
                  ko: '예: 따뜻함 / 호기심 / 장난기 / 살짝 경계 / 고요함',
                },
              },
              {
                label: { en: 'With you', 'zh-Hans': '陪着你的', ja: 'そばにいる', ko: '곁에 있는' },
                type: 'text',
                rule: {
                  en: 'Always: {companion}',
                  'zh-Hans': '始终是：{companion}',
                  ja: 'いつも：{companion}',
                  ko: '언제나: {companion}',
                },
              },
              {
                label: {
                  en: 'You could',
                  'zh-Hans': '你可以',
                  ja: 'できること',
                  ko: '할 수 있는 일',
                },
                type: 'choice',
                rule: {
                  en: 'Such as: Ask what the light is for / Move a little closer / Tell something you never told / Pour the tea',
                  'zh-Hans': '例如：问问这盏灯是为谁留的 / 坐近一点 / 说一件从没说过的事 / 倒茶',
                  ja: '例：灯りの理由をたずねる / 少し近くに座る / 話したことのない話をする / お茶をいれる',
                  ko: '예: 등불을 켜 둔 이유를 묻는다 / 조금 더 가까이 앉는다 / 한 번도 안 한 이야기를 꺼낸다 / 차를 따른다',
                },
              },
            ],
          },
          params: [
            {
              id: 'companion',
              label: {
                en: 'Who keeps you company',
                'zh-Hans': '谁陪着你',
                ja: 'そばにいるのは',
                ko: '곁에 있는 친구',
              },
              desc: {
                en: 'An animal or a thing that is always there.',
                'zh-Hans': '一直在你身边的动物或东西。',
                ja: 'いつもそばにいる動物やもの。',
                ko: '언제나 곁에 있는 동물이나 물건.',
              },
              type: 'text-short',
              default: {
                en: 'a grey cat',
                'zh-Hans': '一只灰猫',
                ja: '灰色の猫',
                ko: '회색 고양이',
              },
              maxLen: 24,
            },
          ],
        },
      },
    ],
  },
  {
    modId: 'crooked-coin',
    icon: '🪙',
    isOpen: true,
    isGift: true,
    category: 'gameplay',
    name: { en: 'Crooked Coin', 'zh-Hans': '歪硬币', ja: 'ゆがんだコイン', ko: '휘어진 동전' },
    description: {
      en: 'Chance decides what works. Your luck can be used up.',
      'zh-Hans': '成不成，看运气。运气也会用完。',
      ja: 'うまくいくかは運しだい。運は減ることもあります。',
      ko: '되고 안 되고는 운에 달렸어요. 운은 바닥날 수도 있어요.',
    },
    versions: [
      {
        version: '1.0.0',
        source: {
          industryFields: {
            mainPrompt:
              'Whenever the user tries something uncertain, a coin decides: it works, it works at a price, or it fails in an interesting way. Luck goes from 0 to 10.',
            prefixRules: 'Before you write, decide how the coin fell.',
            suffixRules: '',
          },
          card: {
            enabled: true,
            title: {
              en: 'A coin of {metal}',
              'zh-Hans': '{metal}硬币',
              ja: '{metal}のコイン',
              ko: '{metal} 동전',
            },
            style: { preset: 'neon', accent: 'rose' },
            fields: [
              {
                label: { en: 'Luck', 'zh-Hans': '运气', ja: '運', ko: '운' },
                type: 'progress',
                max: 10,
                rule: 'Begins at {luck}, changes by up to 2.',
              },
              {
                label: { en: 'It fell', 'zh-Hans': '落下', ja: '結果', ko: '결과' },
                type: 'tag',
                rule: {
                  en: 'One of: heads / tails / on its edge',
                  'zh-Hans': '其中之一：正面 / 反面 / 立住了',
                  ja: 'どれか一つ：表 / 裏 / 立った',
                  ko: '하나를 고르기: 앞면 / 뒷면 / 모로 섰다',
                },
              },
              {
                label: { en: 'Try', 'zh-Hans': '试试', ja: '試す', ko: '해 보기' },
                type: 'choice',
                rule: {
                  en: 'Such as: Toss it again / Keep it in the pocket / Give it away',
                  'zh-Hans': '例如：再抛一次 / 收进口袋 / 送给别人',
                  ja: '例：もう一度投げる / ポケットにしまう / 誰かにあげる',
                  ko: '예: 한 번 더 던진다 / 주머니에 넣는다 / 누군가에게 준다',
                },
              },
            ],
          },
          params: [
            {
              id: 'luck',
              label: {
                en: 'Luck to begin with',
                'zh-Hans': '初始运气',
                ja: '最初の運',
                ko: '처음 운',
              },
              type: 'number',
              min: 1,
              max: 10,
              default: 6,
            },
            {
              id: 'metal',
              label: { en: 'Made of', 'zh-Hans': '材质', ja: '素材', ko: '재질' },
              type: 'enum',
              options: [
                { en: 'silver', 'zh-Hans': '银', ja: '銀', ko: '은' },
                { en: 'bronze', 'zh-Hans': '青铜', ja: '青銅', ko: '청동' },
                { en: 'lead', 'zh-Hans': '铅', ja: '鉛', ko: '납' },
              ],
              default: { en: 'silver', 'zh-Hans': '银', ja: '銀', ko: '은' },
            },
          ],
        },
      },
    ],
  },
]
