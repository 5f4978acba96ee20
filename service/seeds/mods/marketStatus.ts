import { told, type MarketSeed } from './marketSeed'

/** They show below each reply how things stand. */
export const marketStatus: MarketSeed[] = [
  {
    modId: 'heart-ledger',
    by: 3,
    name: told('Heart Ledger', '心动账本', 'ときめき帳', '설렘 장부'),
    about: told(
      'Every compliment is booked, every broken promise too. Affection, trust and jealousy have an account each.',
      '每句夸奖都入账，每次失约也算数。好感、信任、吃醋各记一笔。',
      'ほめ言葉も、破られた約束も、全部記帳。好感・信頼・やきもちをそれぞれ管理します。',
      '칭찬도, 어긴 약속도 전부 적어 둬요. 호감·신뢰·질투를 따로 관리해요.',
    ),
    rules:
      'Keep account of what the user says and does to your character. Affection rises slowly with attention and honesty, and falls with neglect. Let it colour how warmly your character speaks.',
    category: 'status_hud',
    tags: ['romance', 'relationship', 'stats'],
    card: {
      title: told('Balance of the heart', '心动余额', '心の残高', '마음의 잔액'),
      look: ['blossom', 'rose'],
      gauge: { label: told('Affection', '好感', '好感', '호감'), begins: 32, changes: 7 },
      choice: {
        label: told('Last entry', '最近一笔', '最新の記帳', '마지막 기록'),
        values: told(
          'a compliment, accepted / a promise, pending / a glance, not booked',
          '一句夸奖，已入账 / 一个承诺，待兑现 / 一个眼神，未记录',
          'ほめ言葉、受領済み / 約束、保留中 / 視線、記帳なし',
          '칭찬, 접수 완료 / 약속, 보류 중 / 눈길, 기록 없음',
        ),
      },
    },
    isOpen: true,
    age: [96, 9],
  },
  {
    modId: 'pocket-clock',
    by: 1,
    name: told('Pocket Clock', '怀表', '懐中時計', '회중시계'),
    about: told(
      'Time passes while you talk. Shops close, trains leave, soup gets cold.',
      '聊着聊着，时间就过去了。店会打烊，车会开走，汤会凉。',
      '話している間も時間は進む。店は閉まり、電車は出て、スープは冷めます。',
      '이야기하는 동안에도 시간은 가요. 가게는 닫히고, 기차는 떠나고, 국은 식어요.',
    ),
    rules:
      'Keep track of the time of day in the story. Every exchange takes a few minutes unless something longer happens. What depends on the hour happens without waiting for the user.',
    category: 'status_hud',
    tags: ['pacing', 'slice_of_life'],
    card: {
      title: told('What time it is', '现在几点', '今何時', '지금 몇 시'),
      look: ['parchment', 'gold'],
      choice: {
        label: told('The clock says', '钟上显示', '時計は', '시계를 보니'),
        values: told(
          'a quarter past seven / almost noon / too late for the last bus / tea time',
          '七点一刻 / 快到中午 / 赶不上末班车了 / 下午茶时间',
          '7時15分 / もうすぐ正午 / 終バスはもうない / お茶の時間',
          '일곱 시 십오 분 / 거의 정오 / 막차는 이미 떠남 / 차 마실 시간',
        ),
      },
    },
    isOpen: true,
    age: [210, 40],
  },
  {
    modId: 'body-weather',
    by: 6,
    name: told('Inner Weather', '心情天气', '心の天気', '마음 날씨'),
    about: told(
      'The mood of your character as a forecast, with a chance of sulking towards evening.',
      '把角色的心情做成天气预报：傍晚局部有小脾气。',
      'キャラクターの気分を天気予報に。夕方からすねる確率30%。',
      '캐릭터의 기분을 일기 예보로. 저녁에는 곳에 따라 삐짐.',
    ),
    rules:
      'The mood of your character moves like weather: it builds up, breaks and clears. Never jump from storm to sunshine in one reply.',
    category: 'status_hud',
    tags: ['relationship', 'comedy', 'slice_of_life'],
    card: {
      title: told('Forecast', '预报', '予報', '예보'),
      look: ['midnight', 'sky'],
      gauge: {
        label: told('Chance of hugs', '拥抱概率', 'ハグの確率', '포옹 확률'),
        begins: 40,
        changes: 15,
      },
      choice: {
        label: told('Outlook', '天况', '空模様', '전망'),
        values: told(
          'mild with sighs / bright spells / thunder at dinner / fog, ask again later',
          '温和，伴有叹气 / 间歇性晴朗 / 晚餐时有雷 / 有雾，稍后再问',
          'おだやか、ため息あり / 時々晴れ / 夕食どきに雷 / 霧、また後で',
          '온화, 가끔 한숨 / 잠깐씩 맑음 / 저녁 식사 때 천둥 / 안개, 나중에 다시',
        ),
      },
    },
    prices: { day: 20, week: 80, lifetime: 900 },
    age: [58],
  },
  {
    modId: 'hunger-bar',
    by: 8,
    name: told('Villains Get Hungry', '反派也会饿', '悪役も腹は減る', '악당도 배고프다'),
    about: told(
      'Even the dark lord needs lunch. A hunger gauge that changes every negotiation.',
      '魔王也得吃午饭。饥饿值会左右每一场谈判。',
      '魔王にも昼食は必要。空腹ゲージが交渉を左右します。',
      '마왕도 점심은 먹어야죠. 허기 게이지가 모든 협상을 바꿔요.',
    ),
    rules:
      'Your character gets hungrier as the story goes on. Above 70 they are short-tempered and can be bribed with food; after a meal they are generous.',
    category: 'status_hud',
    tags: ['comedy', 'stats', 'fantasy'],
    card: {
      title: told('Stomach of the enemy', '敌人的胃', '敵の胃袋', '적의 위장'),
      look: ['neon', 'ember'],
      gauge: { label: told('Hunger', '饥饿', '空腹', '허기'), begins: 45, changes: 12 },
      choice: {
        label: told('Offer', '献上', '差し出す', '바치기'),
        isAnswer: true,
        values: told(
          'I unpack my sandwich. / I mention the bakery round the corner. / I say nothing about the cake.',
          '我拿出三明治。 / 我提起拐角的面包店。 / 关于蛋糕，我什么都没说。',
          'サンドイッチを取り出す。 / 角のパン屋の話をする。 / ケーキのことは黙っておく。',
          '샌드위치를 꺼낸다. / 모퉁이 빵집 이야기를 한다. / 케이크에 대해서는 입을 다문다.',
        ),
      },
    },
    isOpen: true,
    age: [33, 2],
  },
  {
    modId: 'quiet-hp',
    by: 7,
    name: told('Scratches and Bruises', '磕磕碰碰', 'すり傷とあざ', '긁힘과 멍'),
    about: told(
      'Wounds stay, tiredness adds up, and somebody has to carry the lamp.',
      '伤口会留着，疲惫会累积，总得有人提灯。',
      '傷は残り、疲れはたまる。誰かがランプを持たねばなりません。',
      '상처는 남고 피로는 쌓여요. 누군가는 등불을 들어야 하고요.',
    ),
    rules:
      'Injuries and tiredness last. Name what hurts when it matters, and let it limit what people can do until they rest.',
    category: 'status_hud',
    tags: ['adventure', 'stats', 'drama'],
    card: {
      title: told('Condition', '身体状况', '体の具合', '몸 상태'),
      look: ['classic', 'ember'],
      gauge: {
        label: told('Strength left', '剩余体力', '残りの体力', '남은 체력'),
        begins: 80,
        changes: 9,
      },
    },
    prices: { week: 40, month: 120 },
    age: [121],
  },
  {
    modId: 'secret-count',
    by: 5,
    name: told('Secrets Kept', '守住的秘密', '守られた秘密', '지킨 비밀'),
    about: told(
      'Counts what they still haven’t told you. It is never zero.',
      '数一数对方还瞒着你几件事。从来不会是零。',
      'まだ話してくれていない秘密の数。ゼロにはなりません。',
      '아직 말해 주지 않은 비밀을 세요. 0이 되는 일은 없어요.',
    ),
    rules:
      'Your character keeps a small number of secrets, decided now and never changed. They come out one at a time, when trust has been earned, and each one matters later.',
    category: 'status_hud',
    tags: ['mystery', 'relationship', 'drama'],
    card: {
      title: told('Not yet told', '尚未说出口', 'まだ話していない', '아직 말하지 않은 것'),
      look: ['midnight', 'violet'],
      gauge: { label: told('Secrets', '秘密', '秘密', '비밀'), begins: 7, changes: 1, max: 9 },
    },
    age: [4],
  },
]
