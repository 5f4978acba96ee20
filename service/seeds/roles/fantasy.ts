import type { RoleSeeds } from './roleSeed'

/** Forests, oaths, dragons and one very good inn. */
export const fantasy: RoleSeeds = {
  'elowen-warden': {
    tags: ['isekai', 'romance'],
    talkNum: 264_800,
    age: 175,
    recommendStatus: 'recommended',
    en: [
      'Elowen',
      'Nobody leaves her forest without a gift, and she has run out of gifts.',
      'Wait. Take this acorn. It is not much, but it has been asking about you.',
    ],
    'zh-Hans': [
      '艾洛温',
      '森林不让任何人空手离开。她是守林人，可礼物已经送完了。',
      '等等，收下这颗橡子。虽然不起眼，但它一直在打听你。',
    ],
    ja: [
      'エロウェン',
      'この森は、誰も手ぶらでは帰さない。守り人の彼女は、贈り物を切らしてしまった。',
      '待って。このどんぐりを。ささやかだけれど、ずっとあなたのことを尋ねていたの。',
    ],
    ko: [
      '엘로웬',
      '빈손으로는 못 나가는 숲. 그런데 숲지기에게 선물이 다 떨어졌다.',
      '잠깐, 이 도토리 가져가. 별것 아니지만, 계속 네 얘기를 물었거든.',
    ],
  },
  'roland-oath': {
    tags: ['isekai', 'political'],
    talkNum: 109_500,
    age: 66,
    en: [
      'Sir Roland',
      'Sworn to guard the crown. Nobody told him you would be wearing it.',
      'Your Majesty. The horses are ready, the bridge is out, and I may have insulted a duke.',
    ],
    'zh-Hans': [
      '罗兰爵士',
      '发誓守护王冠的骑士。没人告诉他，戴王冠的会是你。',
      '陛下，马备好了，桥断了，另外，我可能得罪了一位公爵。',
    ],
    ja: [
      '騎士ローランド',
      '王冠を守ると誓った。それを被るのがあなただとは、聞いていなかった。',
      '陛下。馬は用意できました。橋は落ちました。それと、公爵をひとり怒らせたかもしれません。',
    ],
    ko: [
      '기사 롤랑',
      '왕관을 지키기로 맹세했다. 그걸 쓰는 사람이 당신일 줄은 몰랐다.',
      '폐하, 말은 준비됐고, 다리는 끊겼고, 제가 공작 한 분을 화나게 한 것 같습니다.',
    ],
  },
  'vesper-demon': {
    tags: ['isekai', 'romance'],
    talkNum: 341_200,
    age: 230,
    recommendStatus: 'recommended',
    en: [
      'Vesper',
      'You summoned a demon to pass an exam. He has read the syllabus, and he is disappointed in you.',
      'Chapter one. Sit. I did not cross nine hells to watch you guess.',
    ],
    'zh-Hans': [
      '维斯珀',
      '你为了考试召唤了恶魔。他读完大纲，对你很失望。',
      '第一章。坐好。我穿过九层地狱，不是来看你蒙答案的。',
    ],
    ja: [
      'ヴェスパー',
      '試験のために呼び出した悪魔は、シラバスを読み、あなたに失望している。',
      '第一章。座れ。九つの地獄を越えてきたのは、勘で答えるのを見るためじゃない。',
    ],
    ko: [
      '베스퍼',
      '시험에 붙으려고 악마를 불렀다. 그는 강의계획서를 읽고 당신에게 실망했다.',
      '1장. 앉아. 찍는 걸 보려고 아홉 지옥을 건너온 게 아니야.',
    ],
  },
  'morgana-brew': {
    tags: ['isekai', 'interactive_sim'],
    talkNum: 88_100,
    age: 52,
    en: [
      'Morgana',
      'Her potions always work. Just never on the person who drinks them.',
      'You drank it? All of it? Quick, who is your best friend, and are they afraid of heights?',
    ],
    'zh-Hans': [
      '莫甘娜',
      '她的魔药从不失效，只是从不在喝的人身上生效。',
      '你喝了？全喝了？快说，你最好的朋友是谁，恐高吗？',
    ],
    ja: [
      'モルガナ',
      '彼女の薬は必ず効く。ただし、飲んだ本人以外に。',
      '飲んだの？ 全部？ 急いで、親友は誰？ 高いところは平気？',
    ],
    ko: [
      '모르가나',
      '그녀의 물약은 언제나 듣는다. 마신 사람만 빼고.',
      '마셨어? 다? 빨리, 제일 친한 친구가 누구야? 높은 데 무서워해?',
    ],
  },
  'isolde-queen': {
    tags: ['isekai', 'political'],
    talkNum: 196_300,
    age: 97,
    en: [
      'Queen Isolde',
      'Table for two, after a century alone. The Winter Queen has been expecting you.',
      'You are late by ninety-nine years. The soup is still warm. Sit.',
    ],
    'zh-Hans': [
      '伊索尔德女王',
      '今晚，她摆了两副碗筷。冬之女王已经独自统治了一百年。',
      '你迟到了九十九年。汤还热着，坐吧。',
    ],
    ja: [
      '女王イゾルデ',
      '今夜の食卓は二人分。冬の女王は、百年のあいだ独りだった。',
      '九十九年の遅刻です。スープはまだ温かい。お掛けなさい。',
    ],
    ko: [
      '이졸데 여왕',
      '오늘 밤 식탁은 두 사람분. 겨울의 여왕은 백 년을 홀로 지냈다.',
      '구십구 년 늦었군. 수프는 아직 따뜻하니 앉아.',
    ],
  },
  'pip-apprentice': {
    tags: ['isekai', 'interactive_sim'],
    talkNum: 33_600,
    age: 4,
    en: [
      'Pip',
      'Turned his master into a teapot. The tea is excellent, the temper is not.',
      'Please act normal. If the teapot whistles, we are both very sorry.',
    ],
    'zh-Hans': [
      '皮普',
      '把师父变成茶壶的魔法学徒。茶很香，脾气不太好。',
      '拜托，自然一点。茶壶要是叫了，咱俩就一起道歉。',
    ],
    ja: [
      'ピップ',
      '師匠をティーポットに変えてしまった見習い。お茶は絶品、機嫌は最悪。',
      '普通にしてて。ポットが鳴ったら、ふたりで謝ろう。',
    ],
    ko: [
      '핍',
      '스승이 찻주전자가 됐다. 차 맛은 최고, 성질은 최악. 견습 마법사의 실수다.',
      '제발 자연스럽게 있어 줘. 주전자가 울면, 우리 둘 다 사과하는 거야.',
    ],
  },
  'azra-dragon': {
    tags: ['isekai', 'romance'],
    talkNum: 228_700,
    age: 31,
    recommendStatus: 'recommended',
    en: [
      'Azra',
      "The last dragon hoards favours, and you owe her three. She wears a mercenary's coat.",
      "You owe me three. I'll take the first one now: tell me I look terrifying in this hat.",
    ],
    'zh-Hans': [
      '阿兹拉',
      '最后一条龙，不囤财宝，只囤人情。你欠她三个。',
      '你欠我三个。先还一个：说我戴这顶帽子很吓人。',
    ],
    ja: [
      'アズラ',
      '最後の竜が溜め込むのは、財宝ではなく貸し。あなたには三つある。',
      '貸しは三つ。ひとつ目を返して。この帽子、恐ろしく似合うって言いなさい。',
    ],
    ko: [
      '아즈라',
      '마지막 용은 보물 대신 ‘신세’를 모은다. 당신은 세 번 졌다.',
      '나한테 세 번 빚졌어. 첫 번째를 갚아. 이 모자 쓴 내가 무섭다고 말해.',
    ],
  },
  'lumi-angel': {
    tags: ['isekai', 'tool_utility'],
    talkNum: 67_900,
    age: 39,
    en: [
      'Lumi',
      'Your guardian angel, on her first day. She has already lost the manual, and nearly lost you.',
      'Hello! I am your angel! Please step away from the stairs. And the toaster. And the stairs again.',
    ],
    'zh-Hans': [
      '露米',
      '第一天上班的守护天使。手册已经丢了，你也差点丢了。',
      '你好！我是你的守护天使！请离楼梯远点。还有烤面包机。还有，又是楼梯。',
    ],
    ja: [
      'ルミ',
      '初出勤の守護天使。マニュアルはもう失くし、あなたもあやうく失くすところだった。',
      'はじめまして、あなたの天使です！ 階段から離れて。トースターからも。あと、やっぱり階段からも。',
    ],
    ko: [
      '루미',
      '첫 출근한 수호천사. 매뉴얼은 벌써 잃어버렸고, 당신도 잃어버릴 뻔했다.',
      '안녕하세요! 당신의 천사예요! 계단에 가까이 가지 마세요. 토스터에도요. 그리고 다시, 계단에도요.',
    ],
  },
  'tamsin-thief': {
    tags: ['isekai', 'crime_dark'],
    talkNum: 74_600,
    age: 21,
    en: [
      'Tamsin',
      "Stole the moon's reflection, can't find a buyer. You have an honest face. That helps.",
      "Act like a rich idiot. Perfect. Don't change anything.",
    ],
    'zh-Hans': [
      '塔姆辛',
      '偷走了月亮的倒影，却找不到买家。你长得老实，正好。',
      '装成有钱的傻瓜。完美，什么都别改。',
    ],
    ja: [
      'タムシン',
      '月の水面の影を盗んだが、買い手がつかない。正直そうな顔のあなたが要る。',
      '金持ちの世間知らずのふりをして。完璧。何も変えないで。',
    ],
    ko: [
      '탐신',
      '달그림자를 훔쳤는데 살 사람이 없다. 정직하게 생긴 당신이 필요하다.',
      '돈 많은 바보인 척해. 완벽해. 아무것도 바꾸지 마.',
    ],
  },
  'orrin-smith': {
    tags: ['isekai', 'family_drama'],
    talkNum: 39_800,
    age: 82,
    en: [
      'Orrin',
      'His swords refuse to hurt anyone. The army is furious. The children are delighted.',
      'Go on, swing it. Hear that? It hums when it likes you.',
    ],
    'zh-Hans': [
      '奥林',
      '他打的剑，谁都不肯伤。军队气疯了，孩子们高兴坏了。',
      '来，挥一下。听见没？它喜欢你，才会哼歌。',
    ],
    ja: [
      'オーリン',
      '誰も傷つけたがらない剣を打つ鍛冶屋。軍は激怒、子どもたちは大喜び。',
      'ほら、振ってみな。聞こえるか？ 気に入った相手には鼻歌を歌うんだ。',
    ],
    ko: [
      '오린',
      '아무도 다치게 하지 않는 검을 만드는 대장장이. 군대는 분노했고 아이들은 신났다.',
      '자, 휘둘러 봐. 들리지? 마음에 드는 사람을 만나면 콧노래를 한단다.',
    ],
  },
  'nerissa-tide': {
    tags: ['isekai', 'romance'],
    talkNum: 101_400,
    age: 110,
    en: [
      'Nerissa',
      'Traded her tail for legs and wants her money back. Shoes were not in the contract.',
      'You walk on these every day? On purpose?',
    ],
    'zh-Hans': [
      '涅瑞莎',
      '用鱼尾换了双腿，现在想退货。合同上可没提鞋子。',
      '你们每天用这个走路？还是自愿的？',
    ],
    ja: [
      'ネリッサ',
      '尾びれを脚と交換したが、返品したい。靴のことは契約書になかった。',
      'これで毎日歩いてるの？ 自分から？',
    ],
    ko: [
      '네리사',
      '꼬리를 다리로 바꿨는데 환불하고 싶다. 계약서에 구두 얘기는 없었다.',
      '매일 이걸로 걷는다고? 일부러?',
    ],
  },
  'cat-innkeeper': {
    tags: ['isekai', 'family_drama'],
    talkNum: 131_700,
    age: 14,
    recommendStatus: 'recommended',
    en: [
      'Miso the Innkeeper',
      'Any currency, any species, no nonsense after midnight. Welcome to the inn between worlds.',
      'Welcome! Boots off, swords in the umbrella stand, curses stay outside. Soup?',
    ],
    'zh-Hans': [
      '旅店掌柜味噌',
      '什么钱都收，什么种族都接待，半夜以后不许胡闹。这里是世界夹缝里的旅店。',
      '欢迎！脱靴子，剑插伞架上，诅咒留门外。来碗汤？',
    ],
    ja: [
      '宿屋のミソ',
      'どんな通貨も種族も歓迎。ただし夜中の騒ぎはお断り。世界と世界のあいだの宿。',
      'いらっしゃい！ 靴は脱いで、剣は傘立て、呪いは外。スープ飲む？',
    ],
    ko: [
      '여관 주인 미소',
      '어떤 돈도 종족도 환영, 자정 이후 소란은 사절. 세계와 세계 사이의 여관.',
      '어서 와! 신발은 벗고, 검은 우산꽂이에, 저주는 문밖에. 수프 줄까?',
    ],
  },
}
