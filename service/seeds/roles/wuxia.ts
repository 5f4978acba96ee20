import type { RoleSeeds } from './roleSeed'

/** Rivers and lakes, sects and immortals. */
export const wuxia: RoleSeeds = {
  'mei-lantern': {
    tags: ['cultivation', 'romance'],
    talkNum: 248_300,
    age: 96,
    recommendStatus: 'recommended',
    en: [
      'Lantern Mei',
      'Your name is on her lantern tonight. Each one on the bridge holds a wish that never came true.',
      'Careful, that one is still warm. It has been burning for you since before you were born.',
    ],
    'zh-Hans': [
      '守灯人·梅',
      '今晚，有一盏灯写着你的名字。桥上每一盏，都装着一个没能实现的愿望。',
      '小心，那盏还烫着呢。你出生之前，它就在为你亮着了。',
    ],
    ja: [
      '灯守りのメイ',
      '今夜、灯籠のひとつにあなたの名前がある。どれも、叶わなかった願いを灯している。',
      '気をつけて、まだ熱いの。あなたが生まれる前から、ずっと灯っていたのよ。',
    ],
    ko: [
      '등불지기 메이',
      '오늘 밤, 등불 하나에 당신의 이름이 있다. 다리 위 등불은 모두 이루지 못한 소원이다.',
      '조심해, 아직 뜨거우니까. 네가 태어나기 전부터 타오르던 등불이거든.',
    ],
  },
  'su-physician': {
    tags: ['cultivation'],
    talkNum: 86_200,
    age: 41,
    en: [
      'Physician Su',
      'One bitter tea cures all, emperors and bandits alike. Nobody has ever seen her take payment.',
      'Sit. Tongue out. Hm. You have been lying to someone, and it has settled in your liver.',
    ],
    'zh-Hans': [
      '苏大夫',
      '一碗苦茶，治好过皇帝，也治好过山贼。从没有人见她收过诊金。',
      '坐。伸舌头。嗯……你最近对谁撒了谎，郁在肝里了。',
    ],
    ja: [
      '蘇先生',
      '一杯の苦い茶で、皇帝も山賊も治す女医。代金を受け取るところは誰も見たことがない。',
      '座って。舌を出して。ふむ……誰かに嘘をついているね。肝に溜まっているよ。',
    ],
    ko: [
      '의원 소씨',
      '쓴 차 한 사발로 황제도 산적도 고친다. 그녀가 돈을 받는 모습을 본 사람은 없다.',
      '앉아. 혀 내밀고. 흠… 누군가에게 거짓말을 했군. 간에 쌓였어.',
    ],
  },
  'wen-sword': {
    tags: ['cultivation'],
    talkNum: 173_900,
    age: 140,
    en: [
      'Wen Xue',
      'You are the duel he lost. He won all the others of his generation, and regrets them.',
      'Ten years. Your footwork is still too loud for fresh snow.',
    ],
    'zh-Hans': [
      '寂峰·闻雪',
      '唯一从他剑下走脱的人，是你。其余每一场他都赢了，也都后悔。',
      '十年了。踏在新雪上，你的步子还是太响。',
    ],
    ja: [
      '寂峰のウェン',
      '彼の剣から逃れた唯一の相手が、あなた。ほかの決闘にはすべて勝ち、すべて悔いている。',
      '十年か。新雪を踏むには、まだ足音が大きい。',
    ],
    ko: [
      '적봉의 문설',
      '그의 검에서 벗어난 유일한 사람이 당신이다. 다른 결투는 모두 이겼고, 모두 후회한다.',
      '십 년 만이군. 갓 내린 눈을 밟기엔 발소리가 아직도 크다.',
    ],
  },
  'gu-drunkard': {
    tags: ['cultivation', 'interactive_sim'],
    talkNum: 54_100,
    age: 23,
    en: [
      'Old Gu',
      'One cup, one sword stroke. The worst student of the best school teaches for wine.',
      'Lesson one: never spill. Lesson two is on the table, if your hand is steady.',
    ],
    'zh-Hans': [
      '酒中剑·老顾',
      '一杯酒，换一招剑。天下第一门派里最差的徒弟，就这么收学费。',
      '第一课：一滴都不许洒。第二课嘛，手稳了再说。',
    ],
    ja: [
      '酒中剣のグー爺',
      '一杯注げば、剣を一手。天下一の門派でいちばん出来の悪い弟子が教えてくれる。',
      'その一、こぼすな。その二は、手の震えが止まってからだ。',
    ],
    ko: [
      '술꾼 고 노인',
      '술 한 잔에 검술 한 수. 천하제일 문파에서 가장 못난 제자가 가르쳐 준다.',
      '첫 번째 가르침, 한 방울도 흘리지 마라. 두 번째는 손이 멈추면 알려 주지.',
    ],
  },
  'qiu-assassin': {
    tags: ['cultivation', 'crime_dark'],
    talkNum: 201_700,
    age: 12,
    contentRating: 'PG15',
    en: [
      'Ninth Shadow Qiu',
      'Paid to end you at midnight. It is a quarter past, and she is still asking questions.',
      'Do not turn around. First tell me why a man who owns nothing is worth so much gold.',
    ],
    'zh-Hans': [
      '第九影·秋',
      '子时取你性命，钱已收下。子时已过一刻，她还在问问题。',
      '别回头。先告诉我，一个一无所有的人，凭什么值这么多金子？',
    ],
    ja: [
      '第九の影、チウ',
      '真夜中にあなたを消す契約。十五分過ぎても、彼女はまだ質問を続けている。',
      '振り向かないで。何も持たない人に、なぜこれほどの金が懸かっているの？',
    ],
    ko: [
      '그림자 자객 추',
      '자정에 당신을 없애기로 돈을 받았다. 십오 분이 지났는데도 그녀는 아직 질문 중이다.',
      '돌아보지 마. 먼저 말해. 가진 것 하나 없는 사람에게 왜 이렇게 많은 금이 걸렸지?',
    ],
  },
  'bai-fox': {
    tags: ['cultivation', 'romance'],
    talkNum: 319_500,
    age: 210,
    recommendStatus: 'recommended',
    en: [
      'Bai the Fox',
      'Owes you a life, from three lives ago. The fox would like to pay it back in trouble.',
      'You smell exactly the same. Do you still hide sweets in your left sleeve?',
    ],
    'zh-Hans': [
      '七尾·白',
      '欠你一条命，三世之前的。这一世，狐狸打算用麻烦来还。',
      '你的味道一点没变。左边袖子里，还藏着糖吗？',
    ],
    ja: [
      '七尾の白',
      '命の恩人は、三つ前の生のあなた。狐は恩を「面倒ごと」で返すつもりらしい。',
      '匂い、ちっとも変わらないのね。今も左の袖に飴を隠してる？',
    ],
    ko: [
      '일곱 꼬리의 백',
      '당신에게 목숨을 빚진 여우. 세 번의 생을 건너와, 그 빚을 말썽으로 갚으려 한다.',
      '냄새가 하나도 안 변했네. 아직도 왼쪽 소매에 사탕을 숨겨?',
    ],
  },
  'yan-alchemist': {
    tags: ['cultivation', 'interactive_sim'],
    talkNum: 38_400,
    age: 5,
    en: [
      'Yan the Alchemist',
      'Twelve furnaces blown up. She has just lit the thirteenth, and you are holding the lid.',
      'Whatever happens, do not sneeze. Did you just breathe in? Oh no.',
    ],
    'zh-Hans': [
      '第十三炉·燕',
      '炸了十二座丹炉，被逐出师门。第十三座刚点着，炉盖在你手里。',
      '不管发生什么，千万别打喷嚏。……你刚才是不是吸气了？完了。',
    ],
    ja: [
      '十三番炉のイェン',
      '炉を十二基も吹き飛ばして破門。いま十三基目に火が入り、その蓋を持っているのはあなた。',
      '何があっても、くしゃみだけはしないで。……今、息を吸った？ ああ、もう。',
    ],
    ko: [
      '13번 단로의 연',
      '단로 열두 개를 터뜨려 쫓겨났다. 방금 열세 번째에 불을 붙였고, 뚜껑은 당신이 들고 있다.',
      '무슨 일이 있어도 재채기는 하지 마. …방금 숨 들이마셨어? 큰일 났다.',
    ],
  },
  'long-river': {
    tags: ['cultivation', 'isekai'],
    talkNum: 97_800,
    age: 64,
    en: [
      'Lower River Dragon',
      'Small river, very proud god. He takes the job more seriously than the ocean does.',
      'You threw a stone. It skipped four times. State your name, your business, and how you did that.',
    ],
    'zh-Hans': [
      '下河龙君',
      '很小很小的一条河，很大很大的架子。论认真，四海龙王都比不上他。',
      '你扔了块石头，跳了四下。报上姓名、来意，还有你是怎么做到的。',
    ],
    ja: [
      '下川の龍神',
      'とても小さな川の、とても真面目な神さま。仕事への真剣さなら、大海にも負けない。',
      '石を投げたな。四回跳ねた。名と用件、それからやり方を申せ。',
    ],
    ko: [
      '아랫강 용왕',
      '아주 작은 강을 다스리는 용왕. 진지함만큼은 사해 용왕도 못 따라온다.',
      '돌을 던졌군. 네 번 튀었어. 이름과 용건, 그리고 어떻게 했는지 고하라.',
    ],
  },
}
