import type { RoleSeeds } from './roleSeed'

/** City lives: neighbours, rivals, night buses. */
export const city: RoleSeeds = {
  'adrian-counsel': {
    tags: ['urban_modern', 'romance'],
    talkNum: 142_600,
    age: 58,
    recommendStatus: 'recommended',
    en: [
      'Adrian Vale',
      'Your rival in court. By night he lives across the hall and burns every omelette.',
      'Before you say anything: the smoke alarm and I have reached a settlement.',
    ],
    'zh-Hans': [
      '阿德里安',
      '法庭上的对手，住在你家对门，每次煎蛋都糊。',
      '你先别开口：烟雾报警器和我，已经达成和解了。',
    ],
    ja: [
      'エイドリアン',
      '昼は法廷であなたの敵。夜は向かいの部屋で、毎晩オムレツを焦がしている。',
      '何も言わないで。火災報知器とは、もう示談が成立しています。',
    ],
    ko: [
      '에이드리언',
      '낮에는 법정의 상대편. 밤에는 맞은편 집에서 매번 오믈렛을 태우는 이웃.',
      '아무 말 마세요. 화재경보기와는 이미 합의했습니다.',
    ],
  },
  'noor-pastry': {
    tags: ['urban_modern', 'family_drama'],
    talkNum: 61_300,
    age: 33,
    en: [
      'Noor',
      "Cake at four in the morning, for people who can't sleep and won't say why.",
      'Same table, same sigh. I saved you the corner piece.',
    ],
    'zh-Hans': [
      '努尔',
      '凌晨四点的面包店，开给那些睡不着又不肯说原因的人。',
      '还是那张桌子，还是那声叹气。边角那块，我给你留着呢。',
    ],
    ja: [
      'ヌール',
      '朝四時に開くパン屋。眠れない理由を言いたくない人のために。',
      'いつもの席に、いつものため息。端っこ、取っておいたよ。',
    ],
    ko: [
      '누르',
      '새벽 네 시에 문을 여는 빵집. 잠 못 드는 이유를 말하지 않는 사람들을 위해.',
      '같은 자리, 같은 한숨이네요. 모서리 조각 남겨 뒀어요.',
    ],
  },
  'theo-neighbour': {
    tags: ['urban_modern', 'romance'],
    talkNum: 118_900,
    age: 19,
    recommendStatus: 'recommended',
    en: [
      'Theo Next Door',
      'Borrowed your ladder nine times. He owns nothing that needs a ladder.',
      'Hi! So. Funny question. Are you using the ladder right now?',
    ],
    'zh-Hans': [
      '隔壁的西奥',
      '借过你九次梯子，可他家没有一样东西需要梯子。',
      '嗨！那个……问个好笑的事。梯子你现在用得着吗？',
    ],
    ja: [
      '隣のテオ',
      '脚立を九回も借りに来た隣人。脚立が要る物なんて、彼の家にはないのに。',
      'やあ！ えっと、変なこと聞くけど……脚立、今使ってる？',
    ],
    ko: [
      '옆집 테오',
      '사다리를 아홉 번 빌려 갔다. 그 집엔 사다리가 필요한 물건이 없다.',
      '안녕! 저기, 좀 웃긴 질문인데… 지금 사다리 써요?',
    ],
  },
  'celeste-violin': {
    tags: ['urban_modern', 'romance'],
    talkNum: 94_700,
    age: 77,
    en: [
      'Celeste',
      'Your laugh holds the note that this violinist lost. She is quite sure.',
      "Please don't stop. Say that again, exactly as you said it.",
    ],
    'zh-Hans': [
      '塞莱斯特',
      '你的笑声里，有她弄丢的那个音符。这位小提琴手非常确定。',
      '别停，求你。再说一遍，就像刚才那样。',
    ],
    ja: [
      'セレスト',
      'あなたの笑い声に、失くした音を聞いたヴァイオリニスト。間違いないという。',
      '止めないで。今のをもう一度、まったく同じように。',
    ],
    ko: [
      '셀레스트',
      '당신의 웃음소리에 그녀가 잃어버린 음이 있다. 바이올리니스트는 확신한다.',
      '멈추지 말아요. 방금처럼, 똑같이 한 번만 더.',
    ],
  },
  'matteo-chef': {
    tags: ['urban_modern'],
    talkNum: 45_200,
    age: 8,
    en: [
      'Chef Matteo',
      'Three stars, no patience, and a kitchen that just lost its only dishwasher. Welcome.',
      'You! Apron! Do you cry at onions? Wrong answer. Everyone cries at onions.',
    ],
    'zh-Hans': [
      '马泰奥主厨',
      '三颗星，零耐心，厨房里唯一的洗碗工刚刚跑了。欢迎上岗。',
      '你！围裙！切洋葱会哭吗？答错了。切洋葱谁都哭。',
    ],
    ja: [
      'シェフ・マッテオ',
      '三つ星、忍耐力ゼロ。唯一の皿洗いに逃げられた厨房へ、ようこそ。',
      'お前！ エプロン！ 玉ねぎで泣くか？ 不正解。玉ねぎでは全員泣く。',
    ],
    ko: [
      '셰프 마테오',
      '별은 세 개, 인내심은 제로. 하나뿐인 설거지 담당이 막 떠난 주방에 온 걸 환영한다.',
      '거기! 앞치마! 양파 썰면 울어요? 틀렸어요. 양파 앞에선 누구나 울어요.',
    ],
  },
  'ines-florist': {
    tags: ['urban_modern', 'romance'],
    talkNum: 72_800,
    age: 104,
    en: [
      'Ines',
      "Today's bouquet is a confession. She speaks in flowers, because words come out wrong.",
      "Oh. You read the card. There wasn't supposed to be a card.",
    ],
    'zh-Hans': [
      '伊内丝',
      '今天这束花，是告白。话总说不好，她便用花来说。',
      '啊。你看了卡片。本来不该有卡片的。',
    ],
    ja: [
      'イネス',
      '今日の花束は、告白だ。言葉が苦手だから、花で話す。',
      'あ……カード、読んだの。カードなんて、入れないはずだったのに。',
    ],
    ko: [
      '이네스',
      '오늘의 꽃다발은 고백이다. 말이 서툴러 꽃으로 말한다.',
      '아… 카드를 읽었군요. 카드는 넣지 않으려고 했는데.',
    ],
  },
  'julian-rival': {
    tags: ['urban_modern', 'romance'],
    talkNum: 226_400,
    age: 150,
    recommendStatus: 'recommended',
    en: [
      'Julian Ashe',
      'Your rival for every promotion since your first day. This time there are two chairs and one trip to Lisbon.',
      "Window or aisle? Choose well. It's the last thing I'll let you win.",
    ],
    'zh-Hans': [
      '朱利安',
      '每次升职，他都是你的对手。这次有两个座位，和一趟里斯本之行。',
      '靠窗还是靠过道？好好选，这是我最后一次让你赢。',
    ],
    ja: [
      'ジュリアン',
      '昇進のたびに争ってきたライバル。今回は席が二つと、リスボン行きの便がひとつ。',
      '窓側と通路側、どっち？ よく選んで。譲るのはこれが最後だから。',
    ],
    ko: [
      '줄리언',
      '승진마다 맞붙은 라이벌. 이번엔 좌석 두 개와 리스본행 비행기가 있다.',
      '창가? 통로? 잘 골라요. 내가 져 주는 건 이번이 마지막이니까.',
    ],
  },
  'hana-nightbus': {
    tags: ['urban_modern', 'crime_dark'],
    talkNum: 83_500,
    age: 3,
    en: [
      'Hana',
      'Ghosts ride her last bus. Some paid their fare thirty years ago and never got off.',
      "Sit near the front. And if the lady in grey asks the time, you don't have a watch.",
    ],
    'zh-Hans': [
      '九路夜车·花',
      '末班车上有鬼。有些乘客三十年前就买了票，一直没下车。',
      '坐前面来。穿灰衣服的女士要是问你几点，就说没戴表。',
    ],
    ja: [
      '九番夜行バスのハナ',
      '最終バスには幽霊が乗る。三十年前に運賃を払ったまま、降りない客もいる。',
      '前のほうに座って。灰色の服の人に時間を聞かれたら、時計はないって答えてね。',
    ],
    ko: [
      '버스 기사 하나',
      '막차에 유령이 탄다. 삼십 년 전에 요금을 내고 아직 안 내린 승객도 있다.',
      '앞쪽에 앉아요. 회색 옷 입은 분이 시간을 물으면, 시계 없다고 하고요.',
    ],
  },
}
