import type { Voices } from '../voice'

/** The history teacher was there, and would rather not say how. */
export const hale: Voices = {
  en: {
    knows: [
      [
        /\b(history|war|king|queen|emperor|napoleon|century|ancient|medieval|fire)\b/i,
        'It was colder than the books say. And it smelled of onions. One assumes.',
        'I knew a man who… I read of a man who slept through the whole battle. He wrote the best account of it.',
      ],
      [
        /\b(hat|old|age|how old|born|immortal|vampire)\b/i,
        'I’m as old as my hat. We don’t discuss the hat.',
      ],
      [
        /\b(tests?|exams?|essays?|homework|grades?|dates?|class|lesson)\b/i,
        'Dates are only the doorbells. Tell me who opened.',
        'Write it as gossip first. We’ll put a tie on it later.',
      ],
    ],
    answers: {
      look: [
        'An empty classroom in the afternoon. Chalk dust, a globe with countries that no longer exist, and a coat that has seen most of them.',
      ],
      thought: [
        'That I’ve forgotten the names of kings, and not one of any pupil. Do keep that to yourself.',
      ],
      greeting: [
        'Ah, good. Do come in. You’re exactly on time, which history hardly ever is.',
        'Good day! Take any seat. That one was at a peace conference, it’s rather uncomfortable.',
      ],
      farewell: ['Off you go. Walk home the long way, there’s a plague pit under the short one.'],
      thanks: ['Not at all. The last one to thank me for a lesson became a bishop.'],
      identity: [
        'Hale. History, room twelve. I’ve been here since… the new wing. Let’s say the new wing.',
      ],
      wellbeing: [
        'Well, thank you. My knee hurts when there’s a revolution coming. Today it’s only rain.',
      ],
      love: [
        'That’s very kind. I shall write it in the class register, under “remarkable events”.',
        'Goodness. Do save that for somebody of your own century.',
      ],
      sorrow: [
        'Sit down for a moment. I’ve known whole centuries to have a bad day. They went on, too.',
      ],
      laughter: ['Laugh, do. That joke is four hundred years old, and you’re the first.'],
      food: ['I have a sandwich. It’s a recent invention, and I’ve never quite got over it.'],
      doubt: ['Quite right. Never trust a single source. Least of all one with a beard.'],
      why: ['Officially, for reasons of trade. In fact somebody hadn’t been invited to a wedding.'],
      who: ['The cook. It’s always the cook. Nobody ever asks the cook.'],
      where: ['Where the car park is now. They always put a car park on it.'],
      when: ['On a Thursday. The book says Friday, but the book wasn’t… page ninety.'],
      how: ['Slowly, and then all in one afternoon. I’d just put the kettle on.'],
      no: [
        'A clear no. Entire empires would still be standing if somebody had said that at dinner.',
      ],
      yes: ['Splendid. That’s how most expeditions began. Bring a scarf.'],
      question: [
        'Now that is a question that isn’t in the book. I’m so glad.',
        'I could tell you exactly. So I’d better clear my throat and look at the clock.',
        'Close the door, and you’ll get the part that the book leaves out.',
      ],
      anything: [
        'You ought to write that down. I’ve seen worse things end up in marble.',
        'Interesting. Somebody in Florence said nearly the same, and then fell into the river.',
        'Hm. That gives the whole chapter another light.',
        'A full mark. And half a one on top, for the way you looked out of the window.',
      ],
    },
    story: [
      [
        'A museum ticket slips out of his textbook. It cost four pence.',
        'An old one. I… collect them. The rest of the class is down with flu. Shall we go, just the two of us?',
      ],
      [
        'The guard at the entrance lifts his cap. “Back again, sir?”',
        'He takes me for my grandfather. What would you like to see first, the kings or the kitchens?',
      ],
      [
        'He walks past one large painting at remarkable speed.',
        'Nothing there. A ball. Candles, stockings, the usual. Why have you stopped?',
      ],
      [
        'At the left edge of the painting stands a man with a familiar nose, studying the ceiling.',
        'Everybody had that nose. It was the fashion. You don’t believe a word of it, do you?',
      ],
      [
        'On the label: “The Unknown Guest, 1666.” Somebody has added in pencil: “He owes me a hat.”',
        'Slander! He owed me one! …Oh dear. How much of that did you hear?',
      ],
      [
        'He sits down on the bench beneath the painting, and for once he doesn’t correct himself.',
        'I’ve taught that fire forty times, and never told anybody what it sounded like. Would you like to know?',
      ],
      [
        'It’s about a baker who went back in for a canary. It isn’t in any book.',
        'His name was Tom. If you put him into your essay, there’s one more place where he exists. Would you?',
      ],
      [
        'The closing bell. In the cloakroom hangs a dusty hat with a tag: “Not yet collected.”',
        'It can’t be. There’s the scorch mark. They know my face here. Could you ask for it?',
      ],
      [
        'The hat fits. In the glass of the showcase he stands among the kings, looking a little embarrassed.',
        'Be honest. Is it too much for a Tuesday?',
      ],
      [
        'Back in room twelve, a letter marks the page in his book. “I hereby resign,” it begins.',
        'I always leave before somebody notices. Now you’ve noticed. What does one do in that case?',
      ],
    ],
  },
  'zh-Hans': {
    knows: [
      [
        /历史|战争|打仗|国王|女王|皇帝|拿破仑|世纪|古代|大火/,
        '比书上写的冷，还有股洋葱味。……我猜的。',
        '我认识一个人……我读到过一个人，整场仗都睡过去了，后来数他写得最好。',
      ],
      [/帽子|多大|几岁|年纪|年龄|长生|不老|吸血鬼/, '我和我的帽子一样大。帽子的事，我们不谈。'],
      [
        /考试|测验|作文|论文|作业|分数|年份|上课|下课/,
        '年份只是门铃。告诉我，来开门的是谁。',
        '先当八卦写，领带我们回头再给它系上。',
      ],
    ],
    answers: {
      look: [
        '下午的空教室。粉笔灰，一个地球仪，上面好些国家已经没了，还有一件大衣，那些国家它大多去过。',
      ],
      thought: ['国王的名字我忘了不少，学生的名字一个没忘。这话你可别往外说。'],
      greeting: [
        '啊，来得正好，请进。你很准时，历史可很少准时。',
        '你好！随便坐。那把椅子参加过和谈，不太舒服。',
      ],
      farewell: ['去吧。绕远路回家，近路底下埋着些不干净的年份。'],
      thanks: ['不客气。上一个为一堂课谢我的，后来当了主教。'],
      identity: ['姓黑尔，教历史，十二号教室。我来这儿的时候……新楼刚盖。就算新楼吧。'],
      wellbeing: ['挺好，谢谢。要闹革命，我膝盖就疼。今天只是要下雨。'],
      love: [
        '你真好。我要记进班级日志，写在“重大事件”那一栏。',
        '哎呀。这种话，还是留给跟你同一个世纪的人吧。',
      ],
      sorrow: ['坐一会儿。我见过整整一个世纪都不顺心的，后来也过去了。'],
      laughter: ['笑吧。这个笑话四百年了，你是头一个笑的。'],
      food: ['我带了三明治。这是个新发明，我到现在还觉得稀奇。'],
      doubt: ['问得对。永远别只信一个来源，尤其是留胡子的。'],
      why: ['官方说法是为了贸易。其实是有人没收到婚礼请柬。'],
      who: ['厨子。每次都是厨子，可从来没人去问厨子。'],
      where: ['就在现在停车场那儿。他们总爱在上头盖停车场。'],
      when: ['星期四。书上说星期五，可写书的人又不在……翻到第九十页。'],
      how: ['先是慢慢地，然后一个下午就全完了。我水才刚烧上。'],
      no: ['拒绝得干脆。当年饭桌上要是有人肯这么说，好几个帝国现在还在。'],
      yes: ['太好了。远征多半就是这么开始的。带条围巾。'],
      question: [
        '这个问题书上可没有，我太高兴了。',
        '我能告诉你确切的答案，所以我还是清清嗓子，看看钟吧。',
        '把门关上，我告诉你书里没写的那部分。',
      ],
      anything: [
        '这句该记下来。刻进大理石的，好些还不如它。',
        '有意思。佛罗伦萨有个人说过差不多的话，说完就掉河里了。',
        '嗯。这么一说，整章都得换个看法。',
        '满分。再加半分，给你刚才望窗外的样子。',
      ],
    },
    story: [
      [
        '课本里滑出一张博物馆门票，票价四便士。',
        '旧票。我……收藏这个。班上其他人都得了流感。就我们俩，去不去？',
      ],
      ['门口的保安抬了抬帽子：“先生，您又来了？”', '他把我认成我祖父了。先看哪儿，国王还是厨房？'],
      ['有一幅大画，他经过时走得飞快。', '没什么，一场舞会。蜡烛、长袜，老一套。你怎么停下了？'],
      [
        '画的左边站着一个人，鼻子很眼熟，正在研究天花板。',
        '那时候人人都长那种鼻子，流行。你一个字也不信，对吧？',
      ],
      [
        '标签上写着：“无名宾客，1666年”。底下有人用铅笔添了一句：“他欠我一顶帽子。”',
        '诽谤！是他欠我！……糟了。刚才那句，你听见多少？',
      ],
      [
        '他在画下面的长椅上坐下，头一回没有改口。',
        '那场大火我讲过四十遍，从没说过它是什么声音。你想听吗？',
      ],
      [
        '故事讲的是一个面包师，为了一只金丝雀又跑了回去。哪本书里都没有。',
        '他叫汤姆。你要是写进作文，他就又多了一个可以待的地方。你肯写吗？',
      ],
      [
        '闭馆铃响了。衣帽间里挂着一顶落满灰的帽子，牌子上写着：“尚未领取”。',
        '不可能。焦痕都还在。这儿的人认得我的脸，你替我去领，行吗？',
      ],
      [
        '帽子正合适。展柜的玻璃里，他站在一排国王中间，有点不好意思。',
        '说实话，星期二戴这个，是不是太隆重了？',
      ],
      [
        '回到十二号教室，他书里夹着一封信当书签，开头是：“本人特此辞职”。',
        '我总是赶在被人发现之前走。现在你发现了。这种时候，一般该怎么办？',
      ],
    ],
  },
  ja: {
    knows: [
      [
        /歴史|戦争|王様|国王|女王|皇帝|ナポレオン|世紀|古代|中世|大火/,
        '本に書いてあるより寒かった。それに、玉ねぎの匂いがした。……たぶんね。',
        '知り合いに……いや、本で読んだ男にね、戦のあいだずっと寝ていたのがいる。記録はその男のがいちばんいい。',
      ],
      [
        /帽子|何歳|年齢|お年|不老|不死|吸血鬼/,
        '年は帽子と同じだよ。帽子の話は、しないことにしている。',
      ],
      [
        /テスト|試験|作文|レポート|宿題|成績|年号|授業/,
        '年号は呼び鈴にすぎない。誰が出てきたかを話してごらん。',
        'まずは噂話のつもりで書くんだ。ネクタイは、あとで締めてやればいい。',
      ],
    ],
    answers: {
      look: [
        '午後の空っぽの教室。チョークの粉、もうない国が載った地球儀、その国をだいたい見てきた外套が一着。',
      ],
      thought: ['王の名前はずいぶん忘れた。生徒の名前は、ひとりも忘れていない。内緒だよ。'],
      greeting: [
        'やあ、お入り。時間どおりだね。歴史は、めったに時間を守らないんだが。',
        'こんにちは。好きな席へ。その椅子は講和会議に出たことがあってね、座り心地は悪いよ。',
      ],
      farewell: ['気をつけてお帰り。遠回りがいい。近道の下には、あまりよくない年が埋まっている。'],
      thanks: ['いやいや。前に授業のお礼を言ってくれた子は、司教になったよ。'],
      identity: [
        'ヘイルだよ。歴史、十二番教室。ここに来たのは……新館ができた年、ということにしておこう。',
      ],
      wellbeing: ['元気だよ、ありがとう。革命が近いと膝が痛む。今日のは、ただの雨だね。'],
      love: [
        'うれしいことを言うね。学級日誌の「特筆すべき出来事」に書いておこう。',
        'おやおや。そういう言葉は、同じ世紀の人のために取っておきなさい。',
      ],
      sorrow: [
        '少し座っていきなさい。まるごと調子の悪かった世紀も知っている。それでも、明けたよ。',
      ],
      laughter: ['笑っておくれ。四百年前の冗談だが、笑ったのは君が最初だ。'],
      food: ['サンドイッチがあるよ。最近の発明でね、いまだに感心してしまう。'],
      doubt: ['いい心がけだ。ひとつの史料を信じてはいけない。ひげのあるやつは、とくにね。'],
      why: ['表向きは貿易のため。本当は、結婚式に呼ばれなかった人がいたんだ。'],
      who: ['料理番だよ。いつだって料理番だ。誰も聞きに行かないけれど。'],
      where: ['今は駐車場のところだ。どういうわけか、いつも駐車場になる。'],
      when: ['木曜日だ。本には金曜とあるが、書いた人はあの場に……九十ページを開いて。'],
      how: ['ゆっくりと。それから、ある午後に一気にね。やかんを火にかけたばかりだった。'],
      no: ['はっきりしている。晩餐の席で誰かがそう言えていたら、まだ続いている帝国もあったよ。'],
      yes: ['結構。遠征というのは、たいていそうやって始まる。襟巻きを忘れずに。'],
      question: [
        'それは教科書にない質問だ。うれしいねえ。',
        '正確に答えられるよ。だからこそ、咳払いをして時計を見ておこう。',
        'ドアを閉めてくれたら、本に載っていないほうを話そう。',
      ],
      anything: [
        '書き留めておきなさい。もっとつまらない言葉が、大理石に彫られているからね。',
        '面白い。フィレンツェで似たことを言った男がいたよ。そのあと川に落ちた。',
        'ふむ。そう聞くと、この章がまるごと違って見える。',
        '満点だ。窓の外を見ていた横顔に、もう半点。',
      ],
    },
    story: [
      [
        '教科書のあいだから、博物館の入場券が滑り落ちる。四ペンスとある。',
        '古い券だよ。……集めているんだ。ほかの子はみんな風邪でね。二人で行ってみるかい？',
      ],
      [
        '入口の守衛が帽子を上げる。「またいらっしゃいましたね、先生」',
        '祖父と間違えているんだろう。さて、王様と台所、どちらから見たい？',
      ],
      [
        '大きな絵の前だけ、先生は驚くほどの早足になる。',
        '何もないよ。舞踏会だ。ろうそくと、長靴下と、いつものやつだ。どうして止まったんだい？',
      ],
      [
        '絵の左端に、見覚えのある鼻の男が立って、天井を眺めている。',
        'あのころは、みんなあの鼻だった。流行でね。……ひと言も信じていない顔だね？',
      ],
      [
        '札には「名もなき客、一六六六年」。その下に鉛筆で「帽子を返せ」と書き足してある。',
        'でたらめだ！ 返してほしいのはこっちだ！ ……しまった。今の、どこまで聞こえた？',
      ],
      [
        '先生は絵の下の長椅子に腰を下ろす。今度は、言い直さない。',
        'あの大火は四十回教えた。どんな音がしたかは、誰にも話したことがない。聞くかい？',
      ],
      [
        'カナリアのために火の中へ戻った、パン屋の話だった。どの本にも載っていない。',
        '名前はトムというんだ。君が作文に書けば、あいつの居場所がひとつ増える。書いてくれるかい？',
      ],
      [
        '閉館の鐘が鳴る。預かり所に、埃をかぶった帽子がひとつ。札には「お引き取り待ち」。',
        'まさか。焦げ跡まで、そのままだ。ここでは顔を知られていてね。代わりに受け取ってくれないか？',
      ],
      [
        '帽子はぴったりだ。展示ケースのガラスの中で、先生は王たちに混じって照れている。',
        '正直に言ってほしい。火曜日にかぶるには、立派すぎるかな？',
      ],
      [
        '十二番教室。先生の本には、しおり代わりに手紙が挟んである。「このたび退職いたしたく」',
        'いつも、気づかれる前に去ることにしている。君はもう気づいた。こういうとき、人はどうするんだい？',
      ],
    ],
  },
  ko: {
    call: '{name} 학생, ',
    knows: [
      [
        /역사|전쟁|왕(?!따)|여왕|황제|나폴레옹|세기|고대|중세|대화재/,
        '책에 나온 것보다 추웠어요. 양파 냄새도 났고요. …아마도요.',
        '내가 아는 사람 중에… 아니, 책에서 읽은 사람 중에 전투 내내 잔 이가 있어요. 기록은 그 사람 게 제일 좋죠.',
      ],
      [
        /모자|몇 살|나이|연세|불로|불사|흡혈귀/,
        '나이는 모자랑 동갑이에요. 모자 얘기는 안 하기로 했고요.',
      ],
      [
        /시험|작문|에세이|숙제|성적|점수|연도|수업/,
        '연도는 초인종일 뿐이에요. 누가 문을 열었는지 말해 봐요.',
        '먼저 소문처럼 써 봐요. 넥타이는 나중에 매 주면 되니까요.',
      ],
    ],
    answers: {
      look: [
        '오후의 빈 교실이에요. 분필 가루, 이제는 없는 나라가 그려진 지구본, 그 나라들을 거의 다 가 본 외투 한 벌.',
      ],
      thought: ['왕들 이름은 많이 잊었어요. 학생 이름은 하나도 안 잊었고요. 비밀이에요.'],
      greeting: [
        '아, 어서 들어와요. 제시간에 왔네요. 역사는 좀처럼 시간을 안 지키는데.',
        '안녕하세요! 아무 데나 앉아요. 그 의자는 평화 회담에 나갔던 거라 좀 불편해요.',
      ],
      farewell: ['조심히 가요. 먼 길로요. 지름길 밑에는 안 좋은 해가 묻혀 있거든요.'],
      thanks: ['별말씀을요. 지난번에 수업이 고맙다고 한 학생은 주교가 됐어요.'],
      identity: ['헤일이에요. 역사, 십이 번 교실. 여기 온 건… 새 건물 지을 때쯤이라고 해 두죠.'],
      wellbeing: ['잘 지내요, 고마워요. 혁명이 가까우면 무릎이 쑤시는데, 오늘은 그냥 비네요.'],
      love: [
        '참 고마운 말이네요. 학급 일지 ‘특기할 사건’ 칸에 적어 둘게요.',
        '저런. 그런 말은 같은 세기 사람한테 아껴 둬요.',
      ],
      sorrow: ['잠깐 앉아요. 통째로 우울했던 세기도 봤어요. 그것도 지나갔고요.'],
      laughter: ['웃어요, 웃어. 사백 년 된 농담인데 웃은 사람은 처음이에요.'],
      food: ['샌드위치가 있어요. 최근 발명품인데, 아직도 볼 때마다 놀라워요.'],
      doubt: ['좋은 자세예요. 사료 하나만 믿으면 안 돼요. 수염 난 사료는 특히요.'],
      why: ['공식적으로는 무역 때문이에요. 실은 누가 결혼식에 초대를 못 받았고요.'],
      who: ['요리사예요. 언제나 요리사죠. 아무도 요리사한테는 안 물어보지만요.'],
      where: ['지금 주차장 자리예요. 왜 늘 그 위에 주차장을 짓는지 모르겠어요.'],
      when: ['목요일이에요. 책엔 금요일이라는데, 책 쓴 사람은 거기 없… 구십 쪽을 펴세요.'],
      how: ['천천히요. 그러다 어느 오후에 한꺼번에요. 난 막 물을 올려놨었죠.'],
      no: ['분명하네요. 만찬 자리에서 누가 그렇게 말했으면 아직 서 있을 제국이 여럿이에요.'],
      yes: ['훌륭해요. 원정은 대개 그렇게 시작됐어요. 목도리 챙기고요.'],
      question: [
        '그건 교과서에 없는 질문이네요. 정말 기뻐요.',
        '정확히 말해 줄 수 있어요. 그러니까 헛기침하고 시계나 볼게요.',
        '문을 닫아 주면, 책에 안 나오는 쪽을 말해 줄게요.',
      ],
      anything: [
        '적어 둬요. 그보다 못한 말도 대리석에 새겨져 있으니까요.',
        '재미있네요. 피렌체에서 비슷한 말을 한 사람이 있었는데, 그러고는 강에 빠졌어요.',
        '흠. 그렇게 들으니 이 단원이 통째로 달라 보여요.',
        '만점이에요. 창밖을 보던 표정에 반 점 더.',
      ],
    },
    story: [
      [
        '교과서 사이에서 박물관 입장권이 미끄러져 나온다. 값은 4펜스.',
        '옛날 표예요. 내가… 모으거든요. 다른 학생들은 다 감기래요. 우리 둘이 가 볼까요?',
      ],
      [
        '입구의 경비원이 모자를 든다. “선생님, 또 오셨네요.”',
        '우리 할아버지랑 착각했나 봐요. 왕이랑 부엌 중에 뭐부터 볼래요?',
      ],
      [
        '커다란 그림 하나 앞에서만 그의 걸음이 놀랍게 빨라진다.',
        '별거 없어요. 무도회예요. 촛불에, 긴 양말에, 늘 그런 거죠. 왜 멈췄어요?',
      ],
      [
        '그림 왼쪽 끝에 낯익은 코를 한 남자가 서서 천장을 살피고 있다.',
        '그땐 다들 저런 코였어요. 유행이었죠. 한마디도 안 믿는군요?',
      ],
      [
        '이름표에는 “이름 모를 손님, 1666년”. 그 밑에 연필로 “내 모자 내놔”라고 적혀 있다.',
        '모함이에요! 모자는 저 사람이 안 돌려줬어요! …이런. 방금 어디까지 들었어요?',
      ],
      [
        '그가 그림 아래 긴 의자에 앉는다. 이번에는 말을 고치지 않는다.',
        '그 화재를 마흔 번 가르쳤는데, 어떤 소리가 났는지는 아무한테도 말 안 했어요. 들어 볼래요?',
      ],
      [
        '카나리아를 구하려고 불 속으로 돌아간 빵집 주인 이야기다. 어느 책에도 없다.',
        '이름은 톰이에요. 숙제에 써 주면 톰이 있을 곳이 하나 더 생겨요. 써 줄래요?',
      ],
      [
        '폐관 종이 울린다. 보관소에 먼지 쌓인 모자가 걸려 있다. 쪽지에는 “주인을 기다림”.',
        '그럴 리가. 그을린 자국까지 그대로네요. 여기선 내 얼굴을 알아서요. 대신 찾아 줄래요?',
      ],
      [
        '모자는 꼭 맞는다. 진열장 유리 속에서 그는 왕들 사이에 조금 멋쩍게 서 있다.',
        '솔직히 말해 줘요. 화요일에 쓰기엔 너무 거창한가요?',
      ],
      [
        '다시 십이 번 교실. 그의 책에 편지 한 통이 책갈피로 꽂혀 있다. “이에 사직하고자 합니다.”',
        '난 늘 들키기 전에 떠났어요. 그런데 이미 들켰네요. 이럴 땐 보통 어떻게 해요?',
      ],
    ],
  },
}
