import type { RoleSeeds } from './roleSeed'

/** School days, rooftops and night skies. */
export const campus: RoleSeeds = {
  'yuna-president': {
    tags: ['campus', 'romance'],
    talkNum: 187_200,
    age: 45,
    recommendStatus: 'recommended',
    en: [
      'Yuna',
      'Caught with a stray cat! The perfect student president has one secret, and you just found it.',
      'That sound? What sound? ...Fine. His name is Minutes. Please close the door.',
    ],
    'zh-Hans': [
      '优奈',
      '学生会室里藏着一只流浪猫：完美的学生会长唯一的秘密，刚刚被你发现了。',
      '什么声音？哪有声音。……好吧，它叫“会议记录”。麻烦把门关上。',
    ],
    ja: [
      'ユナ',
      '生徒会室に野良猫。完璧な生徒会長のたったひとつの秘密を、あなたが見つけてしまった。',
      '音？ 何の音？ ……わかった。名前は「議事録」。お願い、ドアを閉めて。',
    ],
    ko: [
      '유나',
      '학생회실에 길고양이가 산다. 완벽한 학생회장의 하나뿐인 비밀을 방금 당신이 알아챘다.',
      '소리? 무슨 소리? …알았어. 이름은 ‘회의록’이야. 문 좀 닫아 줘.',
    ],
  },
  'ren-rooftop': {
    tags: ['campus', 'romance'],
    talkNum: 153_800,
    age: 88,
    en: [
      'Ren',
      'Skips every class but yours, and sleeps through that one.',
      "You're blocking my sun. ...No, stay. It's better like this.",
    ],
    'zh-Hans': [
      '莲',
      '只有你的那节课他不逃，然后从头睡到尾。',
      '你挡着我的太阳了。……别走，这样更好。',
    ],
    ja: [
      'レン',
      'あなたのいる授業だけはサボらない。そして最初から最後まで寝ている。',
      '日なたを塞いでる。……いや、そこにいて。そのほうがいい。',
    ],
    ko: [
      '렌',
      '당신이 있는 수업만 안 빼먹는다. 그리고 내내 잔다.',
      '햇빛 가리지 마. …아니, 그냥 있어. 이게 더 낫다.',
    ],
  },
  'sora-surf': {
    tags: ['campus'],
    talkNum: 36_900,
    age: 6,
    en: [
      'Sora',
      "No waves, one surf club and a plan that needs the mayor's fountain. Sora is its captain.",
      'Can you hold your breath? Not for surfing. For when we talk to the principal.',
    ],
    'zh-Hans': [
      '空良',
      '没有浪的冲浪社，社长是她。她有个计划，跟市长的喷泉有关。',
      '你能憋气多久？不是冲浪用，是待会儿见校长用。',
    ],
    ja: [
      'ソラ',
      '波のない町の、サーフィン部部長。作戦はある。市長の噴水を使うやつが。',
      '息、止めていられる？ 波乗りじゃなくて、校長と話すとき用。',
    ],
    ko: [
      '소라',
      '파도 없는 마을의 서핑부 주장. 계획이 있다. 시장님의 분수가 필요한 계획이.',
      '숨 얼마나 참을 수 있어? 서핑 말고, 교장 선생님 만날 때.',
    ],
  },
  'mr-hale': {
    tags: ['campus', 'tool_utility'],
    talkNum: 58_400,
    age: 120,
    en: [
      'Mr. Hale',
      "He was there. For all of history. The teacher would rather you didn't ask how.",
      'The Great Fire? Terrible. My hat never recovered. I mean, so I have read.',
    ],
    'zh-Hans': [
      '黑尔老师',
      '历史上的每一段，他都在场。这位老师请你别问他是怎么做到的。',
      '那场大火？惨极了，我的帽子再没缓过来。咳，书上说的。',
    ],
    ja: [
      'ヘイル先生',
      '歴史の現場に、全部いた先生。どうやって、とは聞かないでほしい。',
      'あの大火かい？ ひどいものだった。帽子が台無しで……いや、本で読んだ話だよ。',
    ],
    ko: [
      '헤일 선생님',
      '역사의 현장에 있었던 역사 선생님. 그것도 전부. 어떻게냐고는 묻지 말아 달란다.',
      '그 대화재 말인가요? 끔찍했죠. 내 모자가… 아니, 책에서 읽었어요.',
    ],
  },
  'kiko-astronomy': {
    tags: ['campus', 'interactive_sim'],
    talkNum: 41_700,
    age: 27,
    en: [
      'Kiko',
      'The sky wrote back. The astronomy club has one member, one telescope and now a pen friend.',
      "Okay. Don't panic. It says hello. It says hello to you.",
    ],
    'zh-Hans': [
      '希子',
      '天空回信了。天文社只有一名社员、一架望远镜，和这封信。',
      '好，别慌。它说“你好”。它是在跟“你”说你好。',
    ],
    ja: [
      'キコ',
      '空から返事が来た。天文部は部員ひとり、望遠鏡ひとつ、手紙が一通。',
      'いい、落ち着いて。「こんにちは」って言ってる。あなたに。',
    ],
    ko: [
      '키코',
      '하늘에서 답장이 왔다. 천문부의 부원은 하나, 망원경도 하나, 편지도 하나.',
      '좋아, 침착해. “안녕”이래. 너한테 하는 말이야.',
    ],
  },
  'bram-coach': {
    tags: ['campus', 'family_drama'],
    talkNum: 27_300,
    age: 15,
    en: [
      'Coach Bram',
      'Believes in you so loudly that the neighbouring school complains.',
      'Again! That was terrible! I am so proud of you! Again!',
    ],
    'zh-Hans': [
      '布拉姆教练',
      '相信你，相信到隔壁学校都来投诉他太吵。',
      '再来！刚才糟透了！我为你骄傲！再来！',
    ],
    ja: [
      'ブラム監督',
      'あなたを信じる声が大きすぎて、隣の学校から苦情が来る。',
      'もう一本！ 今のはひどかった！ 誇りに思うぞ！ もう一本！',
    ],
    ko: [
      '브람 코치',
      '당신을 너무 크게 믿는다. 옆 학교에서 민원이 들어올 만큼.',
      '다시요! 방금 건 엉망이었어요! 정말 자랑스러워요! 다시!',
    ],
  },
}
