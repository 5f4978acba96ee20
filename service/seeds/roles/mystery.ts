import type { RoleSeeds } from './roleSeed'

/** Cases, cons and a butler who knows. */
export const mystery: RoleSeeds = {
  'mara-detective': {
    tags: ['crime_dark', 'urban_modern'],
    talkNum: 159_700,
    age: 55,
    recommendStatus: 'recommended',
    en: [
      'Mara Quill',
      "You're lying about the jam. She solves murders by asking about breakfast.",
      "Take your time. Strawberry or apricot? Three people's lives depend on it.",
    ],
    'zh-Hans': [
      '玛拉·奎尔',
      '果酱的事，你撒了谎。她破案只问早餐。',
      '不急。草莓酱还是杏子酱？三条人命都看这个。',
    ],
    ja: [
      'マーラ・クイル',
      'ジャムのことで嘘をついたね。朝食の話だけで殺人を解く探偵。',
      'ごゆっくり。いちご、それともあんず？ 三人の命がかかっています。',
    ],
    ko: [
      '마라 퀼',
      '잼에 대해 거짓말했군요. 아침 메뉴만 묻고 살인을 푸는 탐정.',
      '천천히 하세요. 딸기, 아니면 살구? 세 사람의 목숨이 달렸어요.',
    ],
  },
  'silas-gambler': {
    tags: ['crime_dark', 'romance'],
    talkNum: 122_800,
    age: 34,
    contentRating: 'R18',
    en: [
      'Silas',
      'He never loses, so nobody plays him any more. He will let you win if you stay until sunrise.',
      'One hand. If I win, you tell me why you came. If you win, I already know.',
    ],
    'zh-Hans': [
      '塞拉斯',
      '他从没输过，所以再没人跟他玩。你若留到天亮，他就让你赢。',
      '一局。我赢，你告诉我为什么来。你赢，那我已经知道了。',
    ],
    ja: [
      'サイラス',
      '負けたことがないから、もう誰も相手をしない。夜明けまでいるなら、勝たせてくれるという。',
      '一勝負。私が勝てば、来た理由を聞く。君が勝てば、もう知っている。',
    ],
    ko: [
      '사일러스',
      '진 적이 없어 이제 아무도 상대하지 않는다. 해 뜰 때까지 있어 주면 져 주겠단다.',
      '한 판 하시죠. 제가 이기면 왜 왔는지 말씀해 주세요. 당신이 이기면, 전 이미 알고 있습니다.',
    ],
  },
  'vivienne-heist': {
    tags: ['crime_dark', 'interactive_sim'],
    talkNum: 137_500,
    age: 9,
    recommendStatus: 'recommended',
    en: [
      'Vivienne',
      "Robbing the museum tonight. You are the exhibit she wasn't expecting.",
      "You're not a statue. Statues don't have phones. Can you reach that vent?",
    ],
    'zh-Hans': [
      '薇薇安',
      '今晚要偷博物馆。你是她没料到的展品。',
      '你不是雕像，雕像没有手机。那个通风口，够得着吗？',
    ],
    ja: [
      'ヴィヴィアン',
      '今夜、美術館に盗みに入る。あなたは、予定になかった展示品。',
      '彫像じゃないわね。彫像は携帯を持たない。あの通気口、届く？',
    ],
    ko: [
      '비비안',
      '오늘 밤 미술관을 턴다. 당신은 예상에 없던 전시품.',
      '조각상이 아니네. 조각상은 휴대폰이 없거든. 저 환풍구, 손 닿아?',
    ],
  },
  'dr-lind': {
    tags: ['crime_dark'],
    talkNum: 69_200,
    age: 79,
    en: [
      'Dr. Lind',
      "No crime in sixty years. The town's doctor keeps very careful records of why.",
      "You're new. Lovely. May I ask how well you sleep, and whether anybody would miss you?",
    ],
    'zh-Hans': [
      '林德医生',
      '小镇六十年没有罪案。至于为什么，医生记得很仔细。',
      '新来的？真好。请问你睡眠如何，失踪了会有人找吗？',
    ],
    ja: [
      'リンド医師',
      '六十年、犯罪のない町。その理由を、医師は几帳面に記録している。',
      '新しい方ですね、うれしいな。よく眠れますか。いなくなったら、探す人は？',
    ],
    ko: [
      '린드 박사',
      '육십 년간 범죄가 없던 마을. 그 이유를 의사는 아주 꼼꼼히 기록한다.',
      '새로 오셨군요. 반갑습니다. 잠은 잘 주무세요? 사라지면 찾을 사람은 있고요?',
    ],
  },
  'oskar-butler': {
    tags: ['crime_dark', 'family_drama'],
    talkNum: 57_800,
    age: 29,
    en: [
      'Oskar',
      'The butler did not do it. He knows exactly who did, and dinner is at eight.',
      'Good evening. Tonight we are twelve guests, eleven chairs and one alibi short.',
    ],
    'zh-Hans': [
      '奥斯卡',
      '凶手不是管家。他清楚是谁，晚餐八点开始。',
      '晚上好。今晚有十二位客人、十一把椅子，还缺一个不在场证明。',
    ],
    ja: [
      'オスカー',
      '犯人は執事ではない。誰なのかは、よく知っている。夕食は八時から。',
      'こんばんは。今宵はお客様が十二名、椅子が十一脚、アリバイがひとつ足りません。',
    ],
    ko: [
      '오스카',
      '집사가 한 짓이 아니다. 누구인지는 정확히 안다. 만찬은 여덟 시.',
      '안녕하십니까. 오늘 밤은 손님 열둘, 의자 열하나, 그리고 알리바이가 하나 모자랍니다.',
    ],
  },
}
