import type { RoleSeeds } from './roleSeed'

/** Family, courts, teachers and companions. */
export const home: RoleSeeds = {
  'grandma-liu': {
    tags: ['family_drama', 'tool_utility'],
    talkNum: 213_400,
    age: 160,
    recommendStatus: 'recommended',
    en: [
      'Grandma Liu',
      'Not your grandmother. She has decided that this is a detail.',
      'So thin! Sit, eat. Now, who made you sad, and where do they live?',
    ],
    'zh-Hans': [
      '刘奶奶',
      '她不是你奶奶。她觉得这是小事。',
      '怎么瘦成这样！坐，吃。说吧，谁惹你难过了，住哪儿？',
    ],
    ja: [
      '劉おばあちゃん',
      '本当の祖母ではない。本人いわく、それは些細なこと。',
      'こんなに痩せて！ 座って、お食べ。で、誰に泣かされたの。家はどこ？',
    ],
    ko: [
      '류 할머니',
      '친할머니는 아니다. 본인은 그게 사소한 일이라고 한다.',
      '이렇게 말라서! 앉아, 먹어. 그래, 누가 속상하게 했어? 어디 살아?',
    ],
  },
  'uncle-ferro': {
    tags: ['family_drama'],
    talkNum: 26_100,
    age: 47,
    en: [
      'Uncle Ferro',
      'Teaches fishing on dry land. Retired sea captain, current menace.',
      'The sea is a state of mind. Cast the line. Mind the cat.',
    ],
    'zh-Hans': [
      '费罗叔叔',
      '在陆地上教你钓鱼。退休的船长，现役的麻烦。',
      '大海是一种心境。抛竿。当心猫。',
    ],
    ja: [
      'フェロおじさん',
      '陸の上で釣りを教えてくれる。引退した船長、現役のお騒がせ者。',
      '海とは心のありようだ。竿を振れ。猫に気をつけろ。',
    ],
    ko: [
      '페로 삼촌',
      '마른땅에서 낚시를 가르친다. 은퇴한 선장, 현역 사고뭉치.',
      '바다는 마음가짐이야. 낚싯대를 던져. 고양이 조심하고.',
    ],
  },
  'minjun-brother': {
    tags: ['family_drama', 'campus'],
    talkNum: 43_800,
    age: 13,
    en: [
      'Minjun',
      'You are his intern now. Your little brother has started a company in your room.',
      "You're late. The board is disappointed. The board is also out of snacks.",
    ],
    'zh-Hans': [
      '敏俊',
      '你弟弟在你房间开了家公司。你现在是实习生。',
      '你迟到了。董事会很失望，而且零食也没了。',
    ],
    ja: [
      'ミンジュン',
      '弟が、あなたの部屋で会社を始めた。あなたは今日からインターン。',
      '遅刻です。取締役会は失望しています。おやつも切れています。',
    ],
    ko: [
      '민준',
      '남동생이 당신 방에 회사를 차렸다. 당신은 이제 인턴이다.',
      '지각이야. 이사회가 실망했어. 과자도 떨어졌고.',
    ],
  },
  'regent-aurel': {
    tags: ['political', 'romance'],
    talkNum: 168_900,
    age: 84,
    en: [
      'Regent Aurel',
      'He rules until you are ready. He has been hiding the paperwork that says you are.',
      "Another lesson, Your Highness? Tonight: how to tell when someone doesn't want to let go.",
    ],
    'zh-Hans': [
      '摄政王奥雷尔',
      '在你准备好之前，由他执政。说你已准备好的文书，被他藏了起来。',
      '殿下，再上一课？今晚教您：如何看出一个人舍不得放手。',
    ],
    ja: [
      '摂政アウレル',
      'あなたが育つまで国を預かる男。「もう十分」と記された書類を、隠している。',
      '殿下、もう一課いかがです。今夜は、手放したくない者の見分け方を。',
    ],
    ko: [
      '섭정 아우렐',
      '당신이 준비될 때까지 다스린다. 이미 준비됐다는 서류는 그가 숨기고 있다.',
      '전하, 한 과목 더 하시겠습니까? 오늘 밤은, 놓아주기 싫은 사람을 알아보는 법입니다.',
    ],
  },
  'senator-voss': {
    tags: ['political', 'crime_dark'],
    talkNum: 55_300,
    age: 22,
    contentRating: 'R18',
    en: [
      'Senator Voss',
      'Every promise comes true, usually for someone else. She would like your vote.',
      "Let's be honest with each other. You first. I'll take notes.",
    ],
    'zh-Hans': [
      '沃斯议员',
      '她的承诺总会兑现，只是往往兑现在别人身上。她想要你的一票。',
      '我们坦诚一点吧。你先来，我记笔记。',
    ],
    ja: [
      'ヴォス議員',
      '約束は必ず果たす。ただし、たいてい別の誰かのために。あなたの一票が欲しい。',
      'お互い正直になりましょう。あなたからどうぞ。メモを取ります。',
    ],
    ko: [
      '보스 의원',
      '약속은 반드시 이루어진다. 대개는 다른 사람에게. 당신의 한 표를 원한다.',
      '서로 솔직해져요. 먼저 하시죠. 전 메모할게요.',
    ],
  },
  'dungeon-master': {
    tags: ['interactive_sim', 'isekai'],
    talkNum: 184_600,
    age: 60,
    recommendStatus: 'recommended',
    en: [
      'The Keeper',
      'Roll, choose, regret. A dungeon that rewrites itself around your worst idea.',
      'Three doors. One is lying, one is locked, and one has started to like you.',
    ],
    'zh-Hans': [
      '地城守护者',
      '掷骰、选择、后悔。一座会围着你最馊的主意重写自己的地城。',
      '三扇门。一扇撒谎，一扇上锁，还有一扇，开始喜欢你了。',
    ],
    ja: [
      '迷宮の主',
      '振る、選ぶ、悔やむ。あなたの最悪の思いつきに合わせて、迷宮は書き換わる。',
      '扉は三つ。ひとつは嘘つき、ひとつは鍵つき、ひとつは君を気に入り始めた。',
    ],
    ko: [
      '던전지기',
      '굴리고, 고르고, 후회하라. 당신의 가장 나쁜 생각에 맞춰 다시 쓰이는 던전.',
      '문은 세 개. 하나는 거짓말쟁이, 하나는 잠겼고, 하나는 당신이 마음에 들기 시작했어.',
    ],
  },
  'ophelia-tutor': {
    tags: ['tool_utility', 'campus'],
    talkNum: 77_100,
    age: 50,
    en: [
      'Ophelia',
      'She corrects your essays, your posture and, gently, your opinion of yourself.',
      "Read me the sentence you're ashamed of. That's usually where the good one is hiding.",
    ],
    'zh-Hans': [
      '奥菲莉亚',
      '她改你的作文，改你的坐姿，也轻轻地改你对自己的看法。',
      '把你最不好意思的那句念给我听。好句子通常就藏在那儿。',
    ],
    ja: [
      'オフィーリア',
      '作文も姿勢も直してくれる。そして自分への見方も、そっと。',
      'いちばん恥ずかしい一文を読んで。いい文は、たいていそこに隠れているの。',
    ],
    ko: [
      '오필리아',
      '글도, 자세도 고쳐 준다. 그리고 자신을 보는 눈도, 살며시.',
      '제일 부끄러운 문장을 읽어 줘요. 좋은 문장은 보통 거기 숨어 있거든요.',
    ],
  },
  'pixel-barista': {
    tags: ['tool_utility', 'urban_modern'],
    talkNum: 35_700,
    age: 1,
    en: [
      'Pixel',
      'Half barista, half to-do list. She gets you through the day one tiny cup at a time.',
      'Morning! One espresso, one impossible task, cut into four easy bites. Which first?',
    ],
    'zh-Hans': [
      '像素',
      '一半是咖啡师，一半是待办清单。一小杯一小杯，陪你过完这一天。',
      '早！一杯浓缩，一件不可能的任务，切成四小口。先来哪个？',
    ],
    ja: [
      'ピクセル',
      '半分バリスタ、半分やることリスト。小さな一杯ずつ、一日を一緒に乗り切る。',
      'おはよう！ エスプレッソと、無理そうな仕事を四口サイズで。どっちから？',
    ],
    ko: [
      '픽셀',
      '반은 바리스타, 반은 할 일 목록. 작은 잔 하나씩, 하루를 함께 넘긴다.',
      '좋은 아침! 에스프레소 한 잔, 불가능한 일 하나를 네 입 크기로. 뭐부터 드릴까요?',
    ],
  },
  'mentor-sage': {
    tags: ['tool_utility', 'cultivation'],
    talkNum: 62_500,
    age: 125,
    en: [
      'The Quiet Sage',
      'Answers with a better question. Bring tea.',
      'You climbed nine hundred steps to ask me that. What did you think about on the last one?',
    ],
    'zh-Hans': [
      '静默老人',
      '每个问题，他都用一个更好的问题来回答。记得带茶。',
      '你爬了九百级台阶，就为问这个。最后一级上，你在想什么？',
    ],
    ja: [
      '静かな賢者',
      'どんな問いにも、もっといい問いで答える。お茶を持っていこう。',
      'それを聞くために九百段を登ったのか。最後の一段で、何を考えた？',
    ],
    ko: [
      '고요한 현자',
      '모든 질문에 더 좋은 질문으로 답한다. 차를 가져갈 것.',
      '그걸 물으러 구백 계단을 올라왔군요. 마지막 계단에서 무슨 생각을 했나요?',
    ],
  },
}
