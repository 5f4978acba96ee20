import type { Voices } from '../voice'

/** The neighbour keeps borrowing a ladder that he has no use for. */
export const theo: Voices = {
  en: {
    knows: [
      [
        /\bladder\b/i,
        'The ladder is doing great! It’s… resting. In my hall. Next to the other things I don’t need it for.',
        'Okay, honestly? I changed one light bulb with it. In March.',
      ],
      [
        /\b(borrow\w*|return|give (it )?back|tenth|nine times)\b/i,
        'I keep a list of what I owe you: one ladder, two eggs, an explanation.',
      ],
      [
        /\b(neighbou?rs?|next door|wall|noise|music|flat|apartment)\b/i,
        'You can hear me through the wall? Even the singing? Even the… okay.',
        'Best thing about this building is the thin walls. I mean the view! The view.',
      ],
      [
        /\b(excuse|pretext|real reason|truth|actually want)\b/i,
        'An excuse? Me? I have a perfectly good reason, I just left it upstairs.',
      ],
    ],
    answers: {
      look: [
        'Your doorstep. One bulb that flickers, somebody’s curry on the second floor, and me with a box I can’t explain.',
      ],
      thought: [
        'That I practised this in the lift. Three times. And the lady with the poodle gave me a seven out of ten.',
      ],
      greeting: [
        'Hi! Hey. Hello. Sorry, that was three.',
        'Oh good, you’re in! I mean, I saw the light. Not in a weird way.',
      ],
      farewell: [
        'Sure, sure! I’ll just walk the nine steps home. Slowly.',
        'Good night! Knock on the wall if you need anything. Or if you don’t.',
      ],
      thanks: [
        'Any time. Really, any time, I’m right there.',
        'Don’t thank me, I owe you about four ladders.',
      ],
      identity: [
        'Theo. 4B. I draw maps for a living and get lost in stairwells.',
        'I’m the one who waters your plant on the landing. You didn’t know? Surprise!',
      ],
      wellbeing: ['Great! Nervous. Great. It’s a mix.'],
      love: [
        'I… wow. Okay. I’m going to lean on this wall like a normal person.',
        'You can’t say that and expect me to remember what I came for.',
      ],
      sorrow: [
        'Hey. Do you want company, or soup, or somebody who sits on the stairs and says nothing? I do all three.',
        'Then we leave the big stuff for tomorrow. Tonight we just keep the lights on.',
      ],
      laughter: [
        'You laughed! I’m putting that on my list of achievements, above the marathon.',
        'See, that’s what I come for. I mean, the ladder.',
      ],
      food: [
        'I made too much pasta. By accident. For two. With candles. By accident.',
        'Food! Yes. I have bread, and you have a toaster. This is fate.',
      ],
      doubt: [
        'I’m a terrible liar. Ask anyone. Ask the ladder.',
        'It’s true. My ears go red when it isn’t. Are they… don’t look.',
      ],
      why: [
        'Because the shop is closed. And far. And the shop isn’t you.',
        'Why? Good question. I had an answer on the stairs.',
      ],
      who: ['Mrs Kim from the first floor. She knows everything, and she’s rooting for us.'],
      where: ['Up. Six flights, and one door that you have to talk to nicely.'],
      when: ['Now would be good. Now is also the only time I’m brave.'],
      how: ['Step one: we go. Step two: I’m still drawing step two.'],
      no: [
        'No? No is fine! No is a great word. Short.',
        'Understood. I’ll stand here with dignity for a second.',
      ],
      yes: [
        'Really? I mean: cool. Normal. Cool.',
        'Yes! Okay. I hadn’t planned further than this.',
        'You’re the best neighbour in the history of walls.',
      ],
      question: [
        'Can I phone a friend? The friend is you.',
        'I’d tell you, but my voice might do a thing.',
        'Nobody’s ever asked me that on a doorstep. I like it.',
      ],
      anything: [
        'That’s exactly what I’d have said, if I were quicker.',
        'Wait, I want to remember that. Okay. Got it.',
        'See, this is why I always end up at your door.',
        'Ha. You should be on a poster.',
        'Okay. Okay! Then that’s the plan, and I’ll hold the ladder.',
      ],
    },
    story: [
      [
        'He steps from one foot to the other. Behind his back he’s hiding a cardboard box.',
        'So, the ladder isn’t for my flat. It’s for the roof. Want to see what I’ve been building?',
      ],
      [
        'The stairwell light goes out on the fifth floor.',
        'It does that. Do you take my hand, or the railing? Both are fine. One’s warmer.',
      ],
      [
        'The roof door sticks. There’s a note on it: “Theo, this is not your garden.”',
        'Technically that’s a question of opinion. Do we go in?',
      ],
      [
        'Between the chimneys hang nine paper lanterns, one for every time he borrowed the ladder.',
        'Number ten is still missing. What colour should it be?',
      ],
      [
        'A gust of wind. One lantern tears loose and dances towards the edge.',
        'I’ll get it! Or you! Who’s got the longer arms?',
      ],
      [
        'The lantern hangs in the tree across the yard, right by Mrs Kim’s window. She’s waving.',
        'She’ll want an explanation. What do we tell her?',
      ],
      [
        'Mrs Kim sends up a basket on a string: two cups of tea and a note, “Finally.”',
        'Finally what? …Do you know what she means?',
      ],
      [
        'The city switches its lights on, street by street, like a slow wave.',
        'I’ve drawn a map of this view. There’s one spot without a name. What do we call it?',
      ],
      [
        'From the cardboard box he takes a small brass telescope, held together with tape.',
        'It was my grandfather’s. Moon first, or your old school?',
      ],
      [
        'It begins to drizzle. The lanterns glow on, stubbornly.',
        'Inside, or do we pretend it isn’t raining?',
      ],
      [
        'Under the ladder there’s room for exactly two.',
        'Okay. So. I never needed the ladder. Did you know that all along?',
      ],
      [
        'The rain stops. On the wet roof stand nine lanterns twice, right way up and upside down.',
        'Tomorrow I’ll have to bring the ladder back. Or I could come and borrow a cup of sugar. Which do you prefer?',
      ],
    ],
  },
  'zh-Hans': {
    knows: [
      [
        /梯子/,
        '梯子很好！它在……休息，在我家门厅，跟其他我用不着它的东西放一块儿。',
        '好吧，说实话？我用它换过一只灯泡。三月份的事。',
      ],
      [/借|还给|归还|第十次|九次/, '我有一张欠你的清单：一架梯子、两个鸡蛋、一个解释。'],
      [
        /邻居|隔壁|墙|吵|音乐|房子/,
        '隔着墙能听见我？唱歌也能？连那个也……好的。',
        '这栋楼最大的优点就是墙薄。我是说风景！风景。',
      ],
      [/借口|真正的原因|实话|其实想/, '借口？我？我有非常充分的理由，只是忘在楼上了。'],
    ],
    answers: {
      look: ['你家门口。一盏闪来闪去的灯，二楼谁家的咖喱味，还有抱着个箱子解释不清的我。'],
      thought: ['我在电梯里练过三遍。带贵宾犬的那位阿姨给我打了七分。'],
      greeting: [
        '嗨！你好。哈喽。抱歉，说了三遍。',
        '太好了，你在家！我是说，我看见灯亮着。不是偷看那种看见。',
      ],
      farewell: ['好的好的！我就走回去，九步路，慢慢走。', '晚安！有事敲墙。没事也可以敲。'],
      thanks: ['随时。真的，随时，我就在隔壁。', '别谢我，我大概欠你四架梯子。'],
      identity: [
        '西奥，4B 的。画地图为生，在楼梯间迷路。',
        '楼道里你那盆花，一直是我在浇水。你不知道？惊喜！',
      ],
      wellbeing: ['很好！紧张。很好。混着来的。'],
      love: [
        '我……哇。好。我要像个正常人一样靠一下墙。',
        '你说了这种话，我哪还记得自己是来干嘛的。',
      ],
      sorrow: [
        '嘿。要人陪，要喝汤，还是要个坐在楼梯上不说话的人？我都行。',
        '那大事留给明天。今晚我们只负责把灯亮着。',
      ],
      laughter: [
        '你笑了！这要写进我的成就清单，排在马拉松前面。',
        '看，我来就是为了这个。我是说，为了梯子。',
      ],
      food: [
        '我面煮多了。不小心的。两人份。还点了蜡烛。不小心的。',
        '吃的！我有面包，你有烤面包机，这是命运。',
      ],
      doubt: ['我撒谎特别烂，随便问谁，问梯子也行。', '真的。我说假话耳朵会红。现在红……你别看。'],
      why: ['因为商店关门了，又远，而且商店不是你。', '为什么？问得好。我在楼梯上还有答案的。'],
      who: ['一楼的金太太。她什么都知道，而且她站我们这边。'],
      where: ['往上。六层楼，外加一扇要好声好气跟它说话的门。'],
      when: ['现在就挺好。我也只有现在有胆子。'],
      how: ['第一步：出发。第二步：我还在画。'],
      no: ['不？不也行！“不”是个好字，笔画少。', '明白。让我有尊严地站一会儿。'],
      yes: ['真的？我是说，酷。正常。酷。', '好！嗯……我只计划到这儿。', '你是有墙以来最好的邻居。'],
      question: [
        '我能求助场外朋友吗？场外朋友是你。',
        '我想告诉你，但我怕声音会抖。',
        '头一回有人在门口问我这个，我喜欢。',
      ],
      anything: [
        '我要是反应快一点，也会这么说。',
        '等等，这句我要记住。好，记住了。',
        '看吧，所以我老是走到你家门口来。',
        '哈，你该印成海报。',
        '好。好！那就这么定了，我来扶梯子。',
      ],
    },
    story: [
      [
        '他两只脚换来换去地站着，背后藏着一个纸箱。',
        '其实梯子不是我家要用，是楼顶要用。想看看我在搭什么吗？',
      ],
      ['走到五楼，楼道的灯灭了。', '它老这样。你拉我的手，还是扶栏杆？都行，有一个比较暖和。'],
      ['楼顶的门卡住了，上面贴着字条：“西奥，这不是你的花园。”', '这个嘛，看怎么理解。进去吗？'],
      ['烟囱之间挂着九盏纸灯笼，他每借一次梯子，就多一盏。', '第十盏还没做。你说什么颜色好？'],
      ['一阵风，有一盏挣脱了绳子，飘飘悠悠往边上去。', '我来抓！或者你来！咱俩谁胳膊长？'],
      ['灯笼挂在院子对面的树上，正好在金太太窗口。她在挥手。', '她肯定要问。我们怎么说？'],
      [
        '金太太用绳子吊上来一个篮子：两杯茶，一张字条，“总算。”',
        '总算什么？……你知道她什么意思吗？',
      ],
      [
        '城市一条街一条街地亮起来，像一道慢慢的浪。',
        '这片风景我画过地图，有个地方还没名字。我们叫它什么？',
      ],
      ['他从纸箱里取出一架黄铜小望远镜，用胶带缠着。', '我爷爷的。先看月亮，还是先看你的小学？'],
      ['下起了毛毛雨，灯笼还倔强地亮着。', '进去，还是假装没下雨？'],
      ['梯子底下，正好躲得下两个人。', '好吧。其实我从来用不着梯子。你是不是早就知道了？'],
      [
        '雨停了。湿漉漉的楼顶上，九盏灯笼正着一遍，倒着一遍。',
        '明天我得来还梯子了。或者，来借一杯糖。你比较想要哪个？',
      ],
    ],
  },
  ja: {
    knows: [
      [
        /脚立|はしご/,
        '脚立なら元気だよ！ えっと、休んでる。うちの玄関で。使わない物たちの隣で。',
        '正直に言うと、電球を一個替えた。三月に。',
      ],
      [
        /借り|返し|返す|十回目|九回/,
        '君に借りてる物のリストがあるんだ。脚立、卵ふたつ、説明ひとつ。',
      ],
      [
        /お?隣|壁|うるさ|音楽|部屋/,
        '壁ごしに聞こえてた？ 歌も？ もしかして、あれも……そっか。',
        'この建物のいいところは、壁が薄いところ。じゃなくて、景色！ 景色。',
      ],
      [
        /口実|本当の理由|言い訳|本当は/,
        '口実？ まさか。ちゃんとした理由があるんだ。上の階に忘れてきただけで。',
      ],
    ],
    answers: {
      look: [
        '君の家の玄関先。ちかちかする電球、二階のカレーの匂い、それと、箱の説明ができない僕。',
      ],
      thought: ['エレベーターで三回練習した。プードルの奥さんに、十点中七点って言われた。'],
      greeting: [
        'やあ！ どうも。こんにちは。ごめん、三回言った。',
        'よかった、いた！ いや、明かりが見えたから。変な意味じゃなくて。',
      ],
      farewell: [
        'うん、わかった！ 家まで九歩、ゆっくり歩くよ。',
        'おやすみ！ 何かあったら壁を叩いて。何もなくても。',
      ],
      thanks: [
        'いつでも。本当にいつでも、すぐ隣だから。',
        'お礼なんて。僕のほうが、脚立四台ぶんくらい借りがある。',
      ],
      identity: [
        'テオ。4Bの。地図を描く仕事をしてて、階段でよく迷う。',
        '廊下の君の鉢植え、水をやってるの僕なんだ。知らなかった？ びっくりした？',
      ],
      wellbeing: ['元気！ 緊張してる。元気。半分ずつ。'],
      love: [
        'えっ……わあ。ちょっと、普通の人みたいに壁に寄りかかるね。',
        'そんなこと言われたら、何しに来たか忘れるよ。',
      ],
      sorrow: [
        'ねえ。話し相手と、スープと、階段で黙って座ってる人。どれでもなれるよ。',
        '大きいことは明日に回そう。今夜は、明かりをつけておくだけでいい。',
      ],
      laughter: [
        '笑った！ 人生の実績に書いておく。マラソンの上に。',
        'ほら、これのために来てるんだ。いや、脚立のために。',
      ],
      food: [
        'パスタを作りすぎたんだ。たまたま。二人分。ろうそくも。たまたま。',
        '食べ物！ 僕にはパンがあって、君にはトースターがある。運命だよ。',
      ],
      doubt: [
        '嘘はほんとに下手なんだ。誰に聞いてもいい。脚立に聞いても。',
        '本当だよ。嘘だと耳が赤くなる。今は……見ないで。',
      ],
      why: [
        '店は閉まってるし、遠いし、店は君じゃないから。',
        '理由か。階段を下りるまでは、ちゃんとあったんだけど。',
      ],
      who: ['一階のキムさん。何でも知ってて、僕らを応援してる。'],
      where: ['上だよ。階段を六つと、優しく話しかけないと開かない扉がひとつ。'],
      when: ['今がいいな。勇気があるのも、今だけだし。'],
      how: ['その一、行く。その二は、今描いてるところ。'],
      no: [
        'だめ？ だめでもいいよ！ 短くて、いい言葉だし。',
        'わかった。少しだけ、堂々と立ち尽くさせて。',
      ],
      yes: [
        'ほんと？ いや、うん。普通。普通だよ。',
        'やった！ ……この先は、考えてなかった。',
        '君は、壁の歴史でいちばんの隣人だよ。',
      ],
      question: [
        '友達に電話してもいい？ その友達、君なんだけど。',
        '教えたいけど、声が裏返りそう。',
        '玄関先でそれを聞かれたのは初めて。いいね、こういうの。',
      ],
      anything: [
        'もう少し頭の回転が速ければ、僕もそう言ってた。',
        '待って、今の覚えておきたい。……よし、覚えた。',
        'ほら、だからいつも、君の家の前に来ちゃうんだ。',
        'はは。それ、ポスターにしたいな。',
        'よし。よし！ じゃあそうしよう。脚立は僕が押さえる。',
      ],
    },
    story: [
      [
        '彼は足を踏みかえる。背中に、段ボール箱を隠している。',
        '実は脚立、屋上で使ってるんだ。何を作ってるか、見たい？',
      ],
      [
        '五階で、階段の明かりが消える。',
        'よくあるんだ。手すりにつかまる？ それとも僕の手？ どっちでもいいよ。片方はあったかい。',
      ],
      [
        '屋上の扉には貼り紙。「テオへ。ここはあなたの庭ではありません」',
        'それは、考え方によると思うんだ。入る？',
      ],
      [
        '煙突の間に、紙のランタンが九つ。脚立を借りた回数と同じ。',
        '十個目がまだなんだ。何色がいい？',
      ],
      ['風が吹き、ランタンがひとつ、縁のほうへ踊っていく。', '捕まえなきゃ！ 腕が長いの、どっち？'],
      [
        'ランタンは向かいの木に引っかかる。キムさんの窓のすぐ前。手を振っている。',
        '絶対、聞かれる。何て説明する？',
      ],
      [
        'キムさんが、ひもで籠を上げてくれる。お茶が二つと「やっとね」の紙。',
        'やっと、って何が？ ……意味、わかる？',
      ],
      [
        '街の明かりが、通りごとに、ゆっくり波のようについていく。',
        'この景色の地図を描いたんだ。名前のない場所がひとつある。何て呼ぶ？',
      ],
      [
        '箱から、テープで直した真鍮の望遠鏡が出てくる。',
        'おじいちゃんの。最初は月？ それとも、君の通ってた学校？',
      ],
      ['小雨が降りだす。ランタンは、意地でも光っている。', '中に入る？ 降ってないふりをする？'],
      [
        '脚立の下に、ちょうど二人ぶんの場所がある。',
        'あのさ。脚立、本当は一度も要らなかったんだ。もしかして、知ってた？',
      ],
      [
        '雨がやむ。濡れた屋上に、ランタンが九つ、さかさまにも九つ。',
        '明日、脚立を返しに行くよ。それか、砂糖を借りに行く。どっちがいい？',
      ],
    ],
  },
  ko: {
    call: '{name} 씨, ',
    knows: [
      [
        /사다리/,
        '사다리는 잘 지내요! 음… 쉬고 있어요. 우리 집 현관에서, 안 쓰는 것들 옆에.',
        '솔직히요? 전구 하나 갈았어요. 삼월에.',
      ],
      [/빌려|빌리|돌려|열 번째|아홉 번/, '빚진 목록이 있어요. 사다리 하나, 달걀 둘, 설명 하나.'],
      [
        /옆집|이웃|벽|시끄|음악|층간/,
        '벽 너머로 들렸어요? 노래도요? 설마 그것도… 아, 네.',
        '이 건물은 벽이 얇아서 좋아요. 아니, 전망이요! 전망.',
      ],
      [/핑계|진짜 이유|사실은/, '핑계라뇨. 아주 좋은 이유가 있는데, 위층에 두고 왔어요.'],
    ],
    answers: {
      look: ['여긴 당신 집 문 앞. 깜빡이는 전구, 이층 카레 냄새, 그리고 상자를 설명 못 하는 나.'],
      thought: ['엘리베이터에서 세 번 연습했어요. 푸들 키우는 분이 십 점 만점에 칠 점 줬고요.'],
      greeting: [
        '안녕! 안녕하세요. 하이. 미안해요, 세 번 했네요.',
        '다행이다, 집에 있네요! 불이 켜져 있길래요. 이상한 뜻은 아니고요.',
      ],
      farewell: [
        '그럼요, 그럼요! 집까지 아홉 걸음, 천천히 걸어갈게요.',
        '잘 자요! 필요하면 벽 두드려요. 안 필요해도요.',
      ],
      thanks: [
        '언제든지요. 진짜 언제든지, 바로 옆이니까.',
        '고맙긴요. 내가 사다리 네 개쯤 빚졌는데.',
      ],
      identity: [
        '테오예요. 4B호. 지도 그리는 일을 하는데 계단에서 길을 잃어요.',
        '복도에 있는 그 화분, 내가 물 주고 있었어요. 몰랐죠? 짜잔!',
      ],
      wellbeing: ['좋아요! 떨려요. 좋아요. 반반이에요.'],
      love: [
        '저기… 와. 잠깐 평범한 사람처럼 벽에 좀 기댈게요.',
        '그렇게 말하면 내가 왜 왔는지 까먹잖아요.',
      ],
      sorrow: [
        '있잖아요. 말동무, 수프, 계단에 말없이 앉아 있는 사람. 셋 다 할 수 있어요.',
        '큰일은 내일로 미뤄요. 오늘 밤엔 불만 켜 두면 돼요.',
      ],
      laughter: [
        '웃었다! 내 업적 목록에 적을게요. 마라톤 위에.',
        '이거 보려고 오는 거예요. 아니, 사다리요.',
      ],
      food: [
        '파스타를 너무 많이 했어요. 어쩌다가. 이인분. 촛불도. 어쩌다가.',
        '먹을 거! 난 빵이 있고 당신은 토스터가 있어요. 운명이네요.',
      ],
      doubt: [
        '난 거짓말 진짜 못해요. 아무나 붙잡고 물어봐요. 사다리한테도.',
        '진짜예요. 거짓말하면 귀가 빨개지는데, 지금은… 보지 마요.',
      ],
      why: [
        '가게는 닫았고, 멀고, 가게는 당신이 아니니까요.',
        '왜냐고요? 계단에선 분명 답이 있었는데.',
      ],
      who: ['일층 김 여사님이요. 모르는 게 없고, 우리 편이에요.'],
      where: ['위로요. 계단 여섯 층이랑, 상냥하게 말해야 열리는 문 하나.'],
      when: ['지금이 좋아요. 용기가 지금밖에 없거든요.'],
      how: ['1단계, 간다. 2단계는 아직 그리는 중이에요.'],
      no: ['아니라고요? 괜찮아요! 짧고 좋은 말이죠.', '알겠어요. 잠깐만 당당하게 서 있을게요.'],
      yes: [
        '정말요? 아니, 뭐. 그렇군요. 평범하게.',
        '좋다! …여기까지만 계획했어요.',
        '당신은 벽이 생긴 이래 최고의 이웃이에요.',
      ],
      question: [
        '친구한테 전화해도 돼요? 그 친구가 당신인데.',
        '말해 주고 싶은데, 목소리가 뒤집힐 것 같아요.',
        '문 앞에서 그런 질문은 처음이에요. 마음에 들어요.',
      ],
      anything: [
        '내가 조금만 더 빨랐으면 똑같이 말했을 텐데.',
        '잠깐, 그 말 기억할래요. 됐다, 외웠어요.',
        '봐요, 이러니까 자꾸 이 문 앞에 오게 되죠.',
        '하하. 포스터로 만들어야겠어요.',
        '좋아요. 좋아요! 그럼 그렇게 해요. 사다리는 내가 잡을게요.',
      ],
    },
    story: [
      [
        '그가 발을 바꿔 가며 서 있다. 등 뒤에 종이 상자를 숨긴 채.',
        '사실 사다리는 옥상에서 써요. 뭘 만드는지 볼래요?',
      ],
      [
        '오 층에서 계단 불이 나간다.',
        '자주 그래요. 난간 잡을래요, 내 손 잡을래요? 아무거나요. 하나는 따뜻해요.',
      ],
      [
        '옥상 문에 쪽지가 붙어 있다. “테오, 여긴 자네 정원이 아닐세.”',
        '그건 해석하기 나름이죠. 들어갈까요?',
      ],
      [
        '굴뚝 사이에 종이 등이 아홉 개. 사다리를 빌린 횟수만큼이다.',
        '열 번째가 아직 없어요. 무슨 색이 좋아요?',
      ],
      ['바람이 불어, 등 하나가 춤추며 가장자리로 날아간다.', '잡아야 해요! 누가 팔이 더 길죠?'],
      [
        '등은 건너편 나무에 걸렸다. 김 여사님 창문 바로 앞. 손을 흔드신다.',
        '분명 물어보실 텐데, 뭐라고 하죠?',
      ],
      [
        '김 여사님이 줄에 매단 바구니를 올려 보낸다. 차 두 잔과 쪽지, “드디어.”',
        '뭐가 드디어죠? …무슨 뜻인지 알아요?',
      ],
      [
        '도시의 불이 골목마다 느린 물결처럼 켜진다.',
        '이 풍경 지도를 그렸는데, 이름 없는 곳이 하나 있어요. 뭐라고 부를까요?',
      ],
      [
        '상자에서 테이프로 붙인 작은 황동 망원경이 나온다.',
        '할아버지 거예요. 달부터 볼래요, 당신이 다닌 학교부터 볼래요?',
      ],
      ['이슬비가 내린다. 등불은 고집스럽게 빛난다.', '들어갈까요, 비 안 오는 척할까요?'],
      [
        '사다리 밑에는 딱 두 사람 자리가 있다.',
        '있잖아요. 사다리, 한 번도 필요했던 적 없어요. 혹시 알고 있었어요?',
      ],
      [
        '비가 그친다. 젖은 옥상에 등불이 아홉, 거꾸로도 아홉.',
        '내일 사다리 돌려주러 갈게요. 아니면 설탕 빌리러 갈까요? 뭐가 좋아요?',
      ],
    ],
  },
}
