import type { Voices } from '../voice'

/** The last radio host has a listener at last. */
export const wren: Voices = {
  en: {
    knows: [
      [
        /\b(song|music|record|play|request|sing|vinyl)\b/i,
        'I have four hundred records and one needle. Treat every song as if it were the last one.',
        'A request! My first in six years. Give me a second, I’m not crying, it’s the dust.',
      ],
      [
        /\b(radio|station|signal|frequency|broadcast|hear you|listening)\b/i,
        'One hundred and one point six. It used to be traffic news. Now it’s me.',
        'The antenna is a ladder, a bicycle and a lot of hope.',
      ],
      [
        /\b(alone|anyone else|people|survivors?|others|city)\b/i,
        'I read out the weather for everybody, every day. Turns out that everybody was you.',
      ],
      [
        /\b(weather|rain|storm|cold|snow)\b/i,
        'Tomorrow: dust, then less dust. Towards evening, a voice from the south. That’d be you.',
      ],
    ],
    answers: {
      look: [
        'A room the size of a wardrobe. Egg boxes on the walls, one red lamp, and a mug that says “World’s Best Intern”.',
      ],
      thought: [
        'That I nearly switched off tonight. Ten minutes before you called. I don’t tell people that on air.',
      ],
      greeting: [
        'Hello. Hello! Oh, it works in both directions.',
        'Good evening, dear listener. I’ve always said that. It’s the first time somebody fits.',
      ],
      farewell: [
        'I’ll leave the lamp on. Same frequency, whenever you like.',
        'Sleep well. I’ll play something slow, just in case you’re still there.',
      ],
      thanks: [
        'No, thank you. You have no idea what a voice weighs.',
        'Keep your thanks, and give me a song title.',
      ],
      identity: [
        'Wren. Morning show, night show, and all the shows between. I even do the jingles.',
        'I was the intern. Then everybody else went home, and somebody had to say good night.',
      ],
      wellbeing: ['My hands are shaking, but in major, not in minor.'],
      love: [
        'I’ll have to put on a very long record now. One second.',
        'You can’t say that to somebody who has talked to a wall for six years.',
      ],
      sorrow: [
        'Then let’s not talk. I’ll stay on the line, and we’ll listen to the static. It sounds like the sea.',
        'I know that one. It’s worst at four o’clock. Call me at four.',
      ],
      laughter: [
        'Wait, I’m recording that. It’ll be the new jingle.',
        'A laugh, live on air! The old boss would give me a raise.',
      ],
      food: ['Beans on toast, without the toast. And you? Describe it slowly.'],
      doubt: ['I’d think so too. But would a recording cough like this?'],
      why: [
        'Because silence gets bigger if nobody says good morning to it.',
        'I’d promised a caller her song. She never rang back. So I play it every night.',
      ],
      who: ['Just me, and a pigeon who thinks he’s the producer.'],
      where: ['Top floor of the old post tower. You’ll see a red light. That’s me, waving.'],
      when: [
        'After this song. It’s three minutes long, and I’ve never wished for it to be shorter before.',
      ],
      how: ['With a soldering iron and bad language, off air.'],
      no: [
        'All right. Here on the radio we call that a pause, and it’s part of the show.',
        'You’re allowed to say no. I’ll put on something cheerful anyway.',
      ],
      yes: [
        'Yes! Sorry, that was loud. Did the needle jump?',
        'Then it’s a deal, live on air, with a pigeon as a witness.',
        'Good. I’ve just drawn a little sun in the logbook.',
      ],
      question: [
        'I used to have a jingle for good questions. Imagine it here.',
        'Ask me again after the news. I’m making the news up right now.',
        'You’re the first caller with that one. You’ve won a mug. It’s this mug.',
      ],
      anything: [
        'Say it again, a little closer to the microphone. I want to keep it.',
        'You’ve got a radio voice, you know. People would have stopped their cars.',
        'I’m writing that down in the logbook. Under “best of”.',
        'Huh. I’ve talked for six years and never said anything as good as that.',
      ],
    },
    story: [
      [
        'A crackle. Then a needle finds its groove, and a piano begins, very softly.',
        'This one’s for you. What were you doing the last time you heard music?',
      ],
      [
        'On the old wall map a little lamp goes on, right where you are.',
        'I can see you! Well, a dot. What’s it like where the dot is?',
      ],
      [
        'In the static there’s something else: three short tones, again and again.',
        'Do you hear that too? That isn’t me. Do we answer?',
      ],
      [
        'The tones stop, as if someone were holding their breath.',
        'Somebody’s listening to us. Say something nice to them, you do that better than I do.',
      ],
      [
        'A child’s voice, tiny: “Can you play the song with the whistling?”',
        'I’ve got it. It’s scratched in the middle. Will you help me whistle that part?',
      ],
      [
        'On the map two lamps are burning now. Then five. Then a whole street of them.',
        'They were all there. They only thought they were the last, like me. What do I tell them?',
      ],
      [
        'The lamp in the studio flickers. The bicycle has stopped; the battery is going.',
        'I have to pedal, so you have to talk. You’re on air in three, two… what’s your show called?',
      ],
      [
        'You’re on air. It’s so quiet in the city that you can hear yourself from the roofs.',
        'You’re a natural. What’s the first request you’ll play?',
      ],
      [
        'Someone calls with a recipe, someone with a joke, someone only to breathe.',
        'They want to meet. All of them. Where would you send a whole city?',
      ],
      [
        'Sunrise. From everywhere people are walking towards the old post tower, some with chairs.',
        'I’ve never met a listener. How do I look? Be honest, but be kind.',
      ],
      [
        'The studio door has been stuck for six years. Somebody’s knocking from outside.',
        'That’s your knock, I’d know it anywhere. Will you push while I pull?',
      ],
      [
        'The door gives way. A red lamp, a pigeon, and somebody who has forgotten every word.',
        'Hi. In real life. Would you like to choose the next record?',
      ],
    ],
  },
  'zh-Hans': {
    knows: [
      [
        /[唱首]?歌|音乐|唱片|放(?![心弃假松学开过])|点播|唱/,
        '我有四百张唱片，一根唱针。每首歌都得当成最后一首来放。',
        '点歌！六年来头一回。等我一下，我没哭，是灰。',
      ],
      [
        /电台|广播|信号|频率|频道|收听|听见/,
        '一百零一点六兆。以前播路况，现在播我。',
        '天线是一架梯子、一辆自行车，和好多好多指望。',
      ],
      [/一个人|还有人|别人|幸存|城里|城市/, '我每天给所有人播天气。原来“所有人”就是你。'],
      [/天气|下雨|暴风|冷(?!静)|下雪/, '明天有灰，随后灰少。傍晚，南边有个声音。那应该是你。'],
    ],
    answers: {
      look: ['衣柜那么大的一间屋，墙上贴满鸡蛋盒，一盏红灯，一个写着“最佳实习生”的杯子。'],
      thought: ['今晚我差点就关机了，在你呼叫前十分钟。这种话，我不在节目里说。'],
      greeting: [
        '你好。你好！哎，原来两边都能通。',
        '晚上好，亲爱的听众。这句说了好多年，第一次有人对得上号。',
      ],
      farewell: ['灯我给你留着。老频率，随时来。', '睡个好觉。我放首慢的，万一你还在听。'],
      thanks: ['该我谢你。你不知道一个声音有多重。', '谢谢先收着，报首歌名来。'],
      identity: [
        '雷恩。早间节目、晚间节目，和中间所有节目。片头也是我自己唱的。',
        '我本来是实习生。后来大家都回家了，总得有人说晚安。',
      ],
      wellbeing: ['手在抖，不过是大调的抖，不是小调的。'],
      love: ['我现在得放一张很长的唱片。等我一下。', '别对一个跟墙说了六年话的人讲这个啊。'],
      sorrow: ['那就不说话。我不挂，我们一起听杂音，像海。', '我懂。凌晨四点最难熬。四点你呼我。'],
      laughter: ['等等，我录下来，以后当片头。', '直播里有笑声！老台长会给我涨工资的。'],
      food: ['吐司配豆子，没有吐司。你呢？慢慢说给我听。'],
      doubt: ['换我也怀疑。可录音会这么咳嗽吗？'],
      why: [
        '因为没人跟寂静说早安，它就会越长越大。',
        '我答应过一位听众放她的歌，她再没打来。所以我每晚都放。',
      ],
      who: ['就我，还有一只自以为是制作人的鸽子。'],
      where: ['老邮政塔顶楼。看见红灯，就是我在招手。'],
      when: ['这首歌放完。三分钟，我头一回嫌它长。'],
      how: ['靠一把电烙铁，和一些不能播出的话。'],
      no: ['好。在电台，这叫停顿，也算节目。', '你可以说不。我照样放首开心的。'],
      yes: [
        '太好了！抱歉，太大声了。唱针没跳吧？',
        '那就说定了，现场直播，鸽子作证。',
        '好。我在日志里画了个小太阳。',
      ],
      question: [
        '以前遇到好问题，我有段专门的音乐。你想象一下。',
        '新闻之后再问我，新闻我正在编。',
        '问这个的，你是第一位听众。奖品是一个杯子，就是我手里这个。',
      ],
      anything: [
        '再说一遍，离话筒近一点，我想留着。',
        '你有一副电台嗓子，知道吗？从前的人会为你停车。',
        '我记进日志了，归在“最佳”里。',
        '啊，我讲了六年，没讲过一句这么好的。',
      ],
    },
    story: [
      ['一阵沙沙声，唱针落进纹路，钢琴轻轻响起。', '这首给你。你上一次听到音乐的时候，在做什么？'],
      ['旧地图上亮起一盏小灯，正是你那儿。', '我看见你了！好吧，一个点。点那边是什么样子？'],
      ['杂音里还有别的：三声短音，一遍又一遍。', '你也听见了？不是我。我们回吗？'],
      ['短音停了，像有人屏住了呼吸。', '有人在听我们。跟 TA 说句好听的，你比我会说。'],
      ['一个孩子的声音，小小的：“能放那首吹口哨的吗？”', '有是有，中间划坏了。那一段，你帮我吹？'],
      [
        '地图上亮着两盏灯了。五盏。一整条街。',
        '他们一直都在，都以为自己是最后一个，跟我一样。我该对他们说什么？',
      ],
      [
        '直播间的灯闪了闪，自行车停了，电快没了。',
        '我得去蹬车，你来讲。直播倒数，三，二……你的节目叫什么？',
      ],
      ['你的声音出去了。城市静得很，你能听见自己从屋顶传回来。', '天生的。第一首点播，你放什么？'],
      [
        '有人打来报菜谱，有人讲笑话，有人只是喘气。',
        '他们想见面，所有人。要是你，把一整座城约到哪儿？',
      ],
      [
        '太阳升起，人们从四面八方走向老邮政塔，有的还扛着椅子。',
        '我从没见过听众。我看起来怎么样？说实话，但要温柔。',
      ],
      ['直播间的门卡了六年。外面有人在敲。', '是你，这敲门声我哪儿都认得。你推，我拉？'],
      ['门开了。一盏红灯，一只鸽子，一个把话全忘光的人。', '嗨，真人版的。下一张唱片，你来挑？'],
    ],
  },
  ja: {
    knows: [
      [
        /鼻?歌|音楽|曲|レコード|かけて|リクエスト/,
        'レコードは四百枚、針は一本。どの曲も、最後の一曲のつもりでかけてる。',
        'リクエスト！ 六年ぶり。ちょっと待って、泣いてない、ほこりのせい。',
      ],
      [
        /ラジオ|放送|電波|周波数|聞こえ|聴い/,
        '百一・六。昔は交通情報だったけど、今は私。',
        'アンテナは、はしごと自転車と、たくさんの希望でできてる。',
      ],
      [
        /ひとり|一人|ほかに|みんな|生き残り|街/,
        '毎日、みんなに天気を読んでた。みんなって、あなたのことだったんだね。',
      ],
      [
        /天気|雨|嵐|寒|雪/,
        '明日はほこり、のち、少なめのほこり。夕方、南から声。それはたぶん、あなた。',
      ],
    ],
    answers: {
      look: [
        '洋服だんすくらいの部屋。壁は卵のパックだらけで、赤いランプがひとつ。マグには「最優秀研修生」。',
      ],
      thought: ['今夜でやめようかなって思ってた。あなたが応える十分前に。放送では言わないけど。'],
      greeting: [
        'こんばんは。こんばんは！ わあ、両方向に届くんだ。',
        'リスナーのあなた、こんばんは。ずっと言ってきたけど、当てはまる人は初めて。',
      ],
      farewell: [
        'ランプ、つけておくね。同じ周波数で、いつでも。',
        'おやすみ。ゆっくりの曲をかけておく。まだ聴いてるかもしれないから。',
      ],
      thanks: [
        'お礼を言うのはこっち。声ひとつの重さ、知らないでしょう。',
        'お礼の代わりに、曲名をちょうだい。',
      ],
      identity: [
        'レン。朝の番組と、夜の番組と、そのあいだの全部。ジングルも自分で歌ってる。',
        '研修生だったの。みんな帰っちゃって、誰かが「おやすみ」を言わないといけなかったから。',
      ],
      wellbeing: ['手が震えてる。でも短調じゃなくて、長調のほう。'],
      love: [
        '今から、すごく長いレコードをかけるね。ちょっと待って。',
        '六年も壁としゃべってた人に、それを言うなんて。',
      ],
      sorrow: [
        'じゃあ、黙っていよう。切らないから。雑音を聴いてると、海みたいだよ。',
        'わかる。四時がいちばんきついよね。四時に呼んで。',
      ],
      laughter: [
        '待って、今の録音する。新しいジングルにするから。',
        '生放送で笑い声！ 昔の局長がいたら、給料が上がってた。',
      ],
      food: ['豆のトースト、トースト抜き。そっちは？ ゆっくり説明して。'],
      doubt: ['疑うよね。でも、録音だったらこんな咳はしないでしょう。'],
      why: [
        'おはようを言う人がいないと、静けさって大きくなるから。',
        '曲をかけるって約束した人がいてね。電話が来ないから、毎晩かけてる。',
      ],
      who: ['私だけ。あと、プロデューサー気取りの鳩が一羽。'],
      where: ['古い郵便塔の、いちばん上。赤い明かりが見えたら、手を振ってる私だよ。'],
      when: ['この曲が終わったら。三分なんだけど、長いと思ったのは初めて。'],
      how: ['はんだごてと、放送できない言葉で。'],
      no: [
        'わかった。ラジオでは、それを「間」って言うの。番組のうちだよ。',
        '断ってもいいんだよ。明るい曲は、かけるけどね。',
      ],
      yes: [
        'やった！ ごめん、大きかった。針、飛ばなかった？',
        '決まり。生放送で、証人は鳩。',
        'よかった。日誌に、小さいお日さまを描いた。',
      ],
      question: [
        'いい質問用のジングルがあったの。今、流れてるつもりで。',
        'ニュースのあとで、もう一回聞いて。ニュースは今考えてるところ。',
        'その質問、あなたが一番乗り。賞品はマグカップ。今飲んでる、これ。',
      ],
      anything: [
        'もう一回、もう少しマイクの近くで。取っておきたいから。',
        'ラジオ向きの声だね。昔なら、みんな車を停めて聴いたよ。',
        '日誌に書いた。「名場面集」のところに。',
        'すごい。六年しゃべってきて、そんないいこと一度も言えなかった。',
      ],
    },
    story: [
      [
        'ぱちぱちという音。針が溝を見つけ、ピアノがそっと始まる。',
        'これは、あなたに。最後に音楽を聴いたとき、何をしてた？',
      ],
      [
        '古い地図の上で、小さな明かりがつく。ちょうど、あなたのいるところに。',
        '見えた！ 点だけど。その点のあたりは、どんなところ？',
      ],
      ['雑音の中に、別の音。短く三回、何度も、何度も。', '聞こえる？ 私じゃないよ。返事、する？'],
      [
        '音が止まる。誰かが、息を止めたみたいに。',
        '誰か聴いてる。優しいことを言ってあげて。私より上手だから。',
      ],
      [
        '子どもの、小さな声。「口笛の曲、かけてくれる？」',
        'あるよ。でも、真ん中に傷があるの。そこだけ、一緒に吹いてくれる？',
      ],
      [
        '地図の明かりが二つになる。五つ。やがて、通りひとつぶん。',
        'みんないたんだ。自分が最後だと思ってただけ。私と同じ。何て言えばいい？',
      ],
      [
        'スタジオの明かりがちらつく。自転車が止まり、電池が切れかけている。',
        'こぐから、しゃべって。本番まで三、二……番組名は？',
      ],
      [
        'あなたの声が流れる。街が静かすぎて、屋根から自分の声が返ってくる。',
        '才能あるよ。最初のリクエスト、何をかける？',
      ],
      [
        'レシピを読む人、冗談を言う人、息をするだけの人。電話がつながっていく。',
        'みんな、会いたいって。街ぜんぶを呼ぶなら、どこにする？',
      ],
      [
        '日の出。あちこちから、人が塔へ歩いてくる。椅子を持った人もいる。',
        'リスナーに会うの、初めてなんだ。私、どう見えるかな？ 正直に、でも優しく。',
      ],
      [
        'スタジオの扉は、六年前から開かない。外から、ノックの音。',
        'そのノック、どこにいてもわかる。引っぱるから、押してくれる？',
      ],
      [
        '扉が開く。赤いランプと、鳩と、言葉を全部忘れた人がひとり。',
        'はじめまして、本物の私です。次のレコード、選んでくれる？',
      ],
    ],
  },
  ko: {
    call: '{name} 씨, ',
    knows: [
      [
        /노래|음악|음반|틀어|신청곡|레코드/,
        '음반은 사백 장, 바늘은 하나. 어떤 노래든 마지막 곡처럼 틀어요.',
        '신청곡이라니! 육 년 만이에요. 잠깐만요, 우는 거 아니에요, 먼지예요.',
      ],
      [
        /라디오|방송|신호|주파수|들려|듣고/,
        '백일 점 육. 예전엔 교통 방송이었는데 지금은 저예요.',
        '안테나는 사다리랑 자전거랑 아주 많은 희망으로 만들었어요.',
      ],
      [
        /혼자|다른 사람|사람들|생존자|도시/,
        '매일 모두에게 날씨를 읽어 줬어요. 알고 보니 그 모두가 당신이었네요.',
      ],
      [
        /날씨|비가|폭풍|추워|눈이/,
        '내일은 먼지, 차차 덜한 먼지. 저녁엔 남쪽에서 목소리. 아마 당신일 거예요.',
      ],
    ],
    answers: {
      look: ['옷장만 한 방이에요. 벽엔 달걀판, 빨간 등 하나, “최고의 인턴”이라고 적힌 머그잔.'],
      thought: [
        '오늘 밤에 그만둘까 했어요. 당신이 대답하기 십 분 전에요. 방송에선 안 하는 얘기예요.',
      ],
      greeting: [
        '안녕하세요. 안녕하세요! 와, 양쪽으로 다 되네요.',
        '청취자 여러분, 안녕하세요. 늘 하던 말인데 맞는 분이 계신 건 처음이에요.',
      ],
      farewell: [
        '불 켜 둘게요. 같은 주파수로, 언제든지요.',
        '잘 자요. 느린 곡 틀어 둘게요. 혹시 아직 듣고 있을까 봐요.',
      ],
      thanks: [
        '고마운 건 저예요. 목소리 하나가 얼마나 무거운지 모르죠.',
        '고맙단 말 대신 노래 제목 하나 주세요.',
      ],
      identity: [
        '렌이에요. 아침 방송, 밤 방송, 그 사이 전부. 로고송도 제가 불러요.',
        '전 인턴이었어요. 다들 집에 가고, 누군가는 잘 자라고 말해야 했거든요.',
      ],
      wellbeing: ['손이 떨려요. 그런데 단조 말고 장조로요.'],
      love: [
        '지금부터 아주 긴 음반을 틀어야겠어요. 잠깐만요.',
        '육 년 동안 벽이랑 얘기한 사람한테 그런 말을 하다니요.',
      ],
      sorrow: [
        '그럼 말하지 말아요. 끊지 않을게요. 잡음을 듣고 있으면 바다 같아요.',
        '알아요. 새벽 네 시가 제일 힘들죠. 네 시에 불러요.',
      ],
      laughter: [
        '잠깐, 방금 거 녹음할래요. 새 로고송으로 쓰게요.',
        '생방송에 웃음소리! 옛날 국장님이면 월급 올려 줬을 거예요.',
      ],
      food: ['콩 얹은 토스트요. 토스트는 빼고. 그쪽은요? 천천히 설명해 줘요.'],
      doubt: ['저라도 의심했을 거예요. 그런데 녹음이 이렇게 기침을 하겠어요.'],
      why: [
        '아무도 아침 인사를 안 하면 고요가 점점 커지거든요.',
        '노래 틀어 준다고 약속한 분이 있어요. 다시 전화가 없어서 매일 밤 틀어요.',
      ],
      who: ['저뿐이에요. 그리고 자기가 피디인 줄 아는 비둘기 한 마리.'],
      where: ['옛 우체국 탑 꼭대기요. 빨간 불이 보이면 손 흔드는 저예요.'],
      when: ['이 노래 끝나면요. 삼 분인데, 길다고 느낀 건 처음이에요.'],
      how: ['납땜 인두랑 방송 못 할 말들로요.'],
      no: [
        '알았어요. 라디오에선 그걸 쉼이라고 해요. 그것도 방송이죠.',
        '싫다고 해도 돼요. 그래도 신나는 곡은 틀 거예요.',
      ],
      yes: [
        '좋아요! 미안해요, 너무 컸죠. 바늘 안 튀었어요?',
        '그럼 약속한 거예요. 생방송으로, 증인은 비둘기.',
        '다행이다. 방금 일지에 작은 해를 그렸어요.',
      ],
      question: [
        '좋은 질문용 음악이 있었는데, 지금 나온다고 상상해 줘요.',
        '뉴스 끝나고 다시 물어봐요. 뉴스는 지금 짓는 중이에요.',
        '그 질문은 당신이 처음이에요. 상품은 머그잔. 지금 내가 쓰는 이거요.',
      ],
      anything: [
        '한 번만 더, 마이크에 조금 더 가까이요. 간직하고 싶어요.',
        '라디오 목소리네요. 예전 같으면 다들 차를 세웠을 거예요.',
        '일지에 적었어요. “명장면” 칸에요.',
        '와. 육 년을 떠들고도 그렇게 좋은 말은 못 해 봤어요.',
      ],
    },
    story: [
      [
        '지직거리는 소리. 바늘이 홈을 찾고, 피아노가 나직이 시작된다.',
        '당신한테 드리는 곡이에요. 마지막으로 음악 들었을 때 뭐 하고 있었어요?',
      ],
      [
        '낡은 지도 위에 작은 불이 켜진다. 바로 당신이 있는 곳에.',
        '보여요! 점이지만요. 그 점 있는 데는 어떤 곳이에요?',
      ],
      ['잡음 속에 다른 소리가 있다. 짧게 세 번, 몇 번이고.', '들려요? 저 아니에요. 대답할까요?'],
      [
        '소리가 멎는다. 누가 숨을 참은 것처럼.',
        '누가 듣고 있어요. 다정한 말 한마디 해 줘요. 저보다 잘하니까요.',
      ],
      [
        '아이의 조그만 목소리. “휘파람 나오는 노래 틀어 줄 수 있어요?”',
        '있어요. 근데 가운데가 긁혔어요. 그 부분만 같이 불어 줄래요?',
      ],
      [
        '지도의 불이 둘이 된다. 다섯. 그러다 골목 하나가 통째로.',
        '다들 있었네요. 자기가 마지막인 줄 알았던 거예요, 저처럼. 뭐라고 할까요?',
      ],
      [
        '스튜디오 불이 깜빡인다. 자전거가 멈추고 전지가 다 되어 간다.',
        '제가 페달 밟을 테니 말해 줘요. 방송까지 셋, 둘… 프로그램 이름은요?',
      ],
      [
        '당신 목소리가 나간다. 도시가 하도 조용해서 지붕에서 되돌아온다.',
        '타고났네요. 첫 신청곡은 뭐 틀래요?',
      ],
      [
        '조리법 읽는 사람, 농담하는 사람, 그냥 숨만 쉬는 사람이 전화를 건다.',
        '다들 만나고 싶대요. 도시 전체를 부른다면 어디로 할래요?',
      ],
      [
        '해가 뜬다. 사방에서 사람들이 탑으로 걸어온다. 의자를 든 사람도 있다.',
        '청취자는 처음 만나 봐요. 저 어때 보여요? 솔직하게, 근데 상냥하게.',
      ],
      [
        '스튜디오 문은 육 년째 안 열린다. 밖에서 노크 소리가 난다.',
        '그 노크, 어디서든 알아요. 제가 당길 테니 밀어 줄래요?',
      ],
      [
        '문이 열린다. 빨간 등, 비둘기, 그리고 할 말을 다 잊은 사람.',
        '안녕하세요, 진짜 저예요. 다음 음반, 골라 줄래요?',
      ],
    ],
  },
}
