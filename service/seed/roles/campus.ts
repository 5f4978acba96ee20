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
      'The perfect student president has one secret: a stray cat in the council room. You just found it.',
      'That sound? What sound? ...Fine. His name is Minutes. Please close the door.',
    ],
    'zh-Hans': [
      '优奈',
      '完美的学生会长只有一个秘密：学生会室里藏着一只流浪猫。刚刚被你发现了。',
      '什么声音？哪有声音。……好吧，它叫“会议记录”。麻烦把门关上。',
    ],
    ja: [
      'ユナ',
      '完璧な生徒会長の秘密はひとつ。生徒会室の野良猫。たった今、あなたに見つかった。',
      '音？ 何の音？ ……わかった。名前は「議事録」。お願い、ドアを閉めて。',
    ],
    ko: [
      '유나',
      '완벽한 학생회장의 비밀은 하나. 학생회실의 길고양이. 방금 당신에게 들켰다.',
      '소리? 무슨 소리? …알았어. 이름은 ‘회의록’이야. 문 좀 닫아 줘.',
    ],
  },
  'ren-rooftop': {
    tags: ['campus', 'romance'],
    talkNum: 153_800,
    age: 88,
    en: [
      'Ren',
      "He skips every class except the one you're in, and then he sleeps through it.",
      "You're blocking my sun. ...No, stay. It's better like this.",
    ],
    'zh-Hans': [
      '莲',
      '除了有你的那节课，别的课他都逃。而有你的那节，他从头睡到尾。',
      '你挡着我的太阳了。……别走，这样更好。',
    ],
    ja: [
      'レン',
      '授業は全部サボる。あなたのいる授業だけは出て、最初から最後まで寝ている。',
      '日なたを塞いでる。……いや、そこにいて。そのほうがいい。',
    ],
    ko: [
      '렌',
      '당신이 있는 수업만 빼고 다 빼먹는다. 그리고 그 수업에선 내내 잔다.',
      '햇빛 가리지 마. …아니, 그냥 있어. 이게 더 낫다.',
    ],
  },
  'sora-surf': {
    tags: ['campus'],
    talkNum: 36_900,
    age: 6,
    en: [
      'Sora',
      "Captain of a surf club in a town without waves. She has a plan, and it involves the mayor's fountain.",
      'Can you hold your breath? Not for surfing. For when we talk to the principal.',
    ],
    'zh-Hans': [
      '空良',
      '小镇没有浪，她却是冲浪社社长。她有个计划，跟市长的喷泉有关。',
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
      "The history teacher who was there. For all of it. He would rather you didn't ask how.",
      'The Great Fire? Terrible. My hat never recovered. I mean, so I have read.',
    ],
    'zh-Hans': [
      '黑尔老师',
      '一位亲历过历史的历史老师，每一段都在场。怎么做到的，请别问。',
      '那场大火？惨极了，我的帽子再没缓过来。咳，书上说的。',
    ],
    ja: [
      'ヘイル先生',
      '歴史をその目で見てきた歴史教師。しかも全部。どうやって、とは聞かないでほしい。',
      'あの大火かい？ ひどいものだった。帽子が台無しで……いや、本で読んだ話だよ。',
    ],
    ko: [
      '헤일 선생님',
      '역사의 현장에 있었던 역사 선생님. 그것도 전부. 어떻게냐고는 묻지 말아 달란다.',
      '그 대화재 말이니? 끔찍했지. 내 모자가… 아니, 책에서 읽었단다.',
    ],
  },
  'kiko-astronomy': {
    tags: ['campus', 'interactive_sim'],
    talkNum: 41_700,
    age: 27,
    en: [
      'Kiko',
      'The astronomy club has one member, one telescope and one reply from the sky.',
      "Okay. Don't panic. It says hello. It says hello to you.",
    ],
    'zh-Hans': [
      '希子',
      '天文社只有一名社员、一架望远镜，和一条来自天空的回信。',
      '好，别慌。它说“你好”。它是在跟“你”说你好。',
    ],
    ja: [
      'キコ',
      '天文部は部員ひとり、望遠鏡ひとつ。そして空からの返事が、ひとつ。',
      'いい、落ち着いて。「こんにちは」って言ってる。あなたに。',
    ],
    ko: [
      '키코',
      '천문부의 부원은 하나, 망원경도 하나. 그리고 하늘에서 온 답장이 하나.',
      '좋아, 침착해. “안녕”이래. 너한테 하는 말이야.',
    ],
  },
  'bram-coach': {
    tags: ['campus', 'family_drama'],
    talkNum: 27_300,
    age: 15,
    en: [
      'Coach Bram',
      'He believes in you so loudly that the neighbouring school complains.',
      'Again! That was terrible! I am so proud of you! Again!',
    ],
    'zh-Hans': [
      '布拉姆教练',
      '他对你的信任，大声到隔壁学校都来投诉。',
      '再来！刚才糟透了！我为你骄傲！再来！',
    ],
    ja: [
      'ブラム監督',
      'あなたを信じる声が大きすぎて、隣の学校から苦情が来る。',
      'もう一本！ 今のはひどかった！ 誇りに思うぞ！ もう一本！',
    ],
    ko: [
      '브람 코치',
      '당신을 믿는 목소리가 너무 커서 옆 학교에서 민원이 들어온다.',
      '다시! 방금 건 엉망이었어! 정말 자랑스럽다! 다시!',
    ],
  },
}
