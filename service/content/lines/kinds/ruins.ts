import type { Voices } from '../voice'

/** After the end: an old radio, a new road, and somebody who still delivers the post. */
export const ruins: Voices = {
  en: {
    answers: {
      greeting: ['Boots off the tomatoes, hands where the dog can sniff them. Hello.'],
      farewell: ['Take water, and the long way. The short way has opinions.'],
      thanks: ['Pay it forward. It’s the only currency that’s still good.'],
      identity: ['Before, I had a title on a door. Now I’ve got a door.'],
      wellbeing: ['Dry socks and a full lamp. I’m practically royalty.'],
      love: [
        'The world had to end for somebody to say that to me. Worth it.',
        'Say it again, I want to scratch it into the wall next to the good days.',
      ],
      sorrow: ['Sit down. We keep a chair here for days like that. It’s the best chair.'],
      laughter: ['Haven’t heard that echo down here for years. Do it again.'],
      food: ['Peaches. From a can, but I’ve warmed them in the sun.'],
      doubt: ['You’re right to. I’d check the well before I drink, too.'],
      why: ['Because somebody has to be the first who isn’t just surviving.'],
      who: ['Tracks of one person and one very small bicycle. That’s all I know.'],
      where: ['Follow the old power lines. They’re still good for showing the way.'],
      when: ['When the dust settles. Usually around four.'],
      how: ['With tape, patience and a spoon. You’d be surprised.'],
      no: ['Good that you say so. Out here a polite yes can cost a leg.'],
      yes: [
        'Then pack light. Hope doesn’t weigh much.',
        'That’s settled. I’ll tell the dog, he has a vote.',
      ],
      question: [
        'The old books say one thing, the weather another. I’d trust the weather.',
        'If anybody knew that, they’d have painted it on a wall.',
      ],
      anything: [
        'I’ll hang on to that. Good things are hard to come by.',
        'You talk like before. It does me good.',
        'The dog’s wagging his tail. He only does that for true things.',
      ],
    },
    story: [
      [
        'A bell in the dust. A cyclist stops, in a faded postal jacket, and holds out a letter.',
        'There hasn’t been any post for thirty years. It’s for you. Will you open it?',
      ],
      [
        'Inside are a pressed daisy and a date. It’s the day after tomorrow.',
        'No place, no name. But daisies only grow at the dam. Shall we go and look?',
      ],
      [
        'The bridge has a hole in the middle. Across it hangs a swing.',
        'Somebody has a sense of humour. You first, or the rucksack?',
      ],
      [
        'In an empty supermarket the lights flicker on, and a voice wishes you a pleasant day.',
        'We have a trolley and all the time in the world. What do you put in?',
      ],
      [
        'Night. On the hills you can count fires: three, seven, twelve.',
        'I thought there were four of us left. Do we light one too?',
      ],
      [
        'Somebody answers your fire: long, short, long. The dog pricks up his ears.',
        'That’s a question in the old code. What do we answer?',
      ],
      [
        'In the morning there’s a basket by your camp: eggs, and a note, “Don’t be late.”',
        'Late for what? What would you like it to be?',
      ],
      [
        'The dam. Hundreds of daisies, and between them long tables with white cloths.',
        'They’ve laid two places with our names. Do you know anybody here?',
      ],
      [
        'The cyclist climbs on a chair. “Thirty years ago today everything ended. So now we begin.”',
        'They want someone to open the gate. Will you turn the wheel with me?',
      ],
      [
        'Water runs down the dry bed, slowly, then singing. Children run along beside it.',
        'It’ll reach our door by evening. What do we plant first?',
      ],
    ],
  },
  'zh-Hans': {
    answers: {
      greeting: ['别踩番茄，手伸出来让狗闻闻。你好。'],
      farewell: ['带上水，走远路。近路脾气不好。'],
      thanks: ['传给下一个人吧，现在只有这种钱还能花。'],
      identity: ['以前，我门上有块头衔。现在，我有扇门。'],
      wellbeing: ['袜子是干的，灯油是满的，跟皇帝差不多。'],
      love: [
        '非得等世界完了，才有人跟我说这个。值了。',
        '再说一遍，我要刻在墙上，刻在好日子旁边。',
      ],
      sorrow: ['坐。我们专门留了把椅子给这种日子，是最好的一把。'],
      laughter: ['底下好多年没有这种回声了，再来一下。'],
      food: ['黄桃，罐头的，不过我放太阳底下热过。'],
      doubt: ['该怀疑。换我，喝水前也要先看看井。'],
      why: ['因为总得有人头一个，不只是为了活着而活着。'],
      who: ['一个人的脚印，加一辆很小的自行车。我就知道这些。'],
      where: ['顺着旧电线走。它们也就指路还管用。'],
      when: ['等灰落下来，一般是四点左右。'],
      how: ['靠胶带、耐心和一把勺子。你会吃惊的。'],
      no: ['说出来就好。在这儿，客气地点头，可能要赔一条腿。'],
      yes: ['那就轻装走。希望不占地方。', '定了。我去告诉狗，它也有一票。'],
      question: ['旧书一个说法，天气一个说法。我信天气。', '要是有人知道，早就刷在墙上了。'],
      anything: [
        '这句我收着。好东西不容易碰上。',
        '你说话像从前的人，听着舒服。',
        '狗在摇尾巴。只有真话它才摇。',
      ],
    },
    story: [
      [
        '尘土里响起车铃。一个穿着褪色邮递外套的人停下车，递来一封信。',
        '三十年没有邮差了。是给你的，拆吗？',
      ],
      ['里面是一朵压平的雏菊和一个日期：后天。', '没地址，没名字。可雏菊只长在水坝那边。去看看？'],
      ['桥中间有个大洞，洞上面挂着一架秋千。', '这人挺幽默。你先过，还是包先过？'],
      [
        '空荡荡的超市里，灯闪了几下亮了，广播祝你们购物愉快。',
        '我们有辆推车，还有用不完的时间。你往里放什么？',
      ],
      ['入夜，山上的火光数得清：三处，七处，十二处。', '我以为只剩我们四个了。我们也点一堆？'],
      ['有人回应了你们的火：长，短，长。狗竖起了耳朵。', '是老密码，在问话呢。回什么？'],
      ['早上，营地边多了个篮子：鸡蛋，和一张字条，“别迟到。”', '什么事迟到？你希望是什么事？'],
      [
        '水坝到了。几百朵雏菊，中间是铺着白布的长桌。',
        '有两个座位写着我们的名字。这里有你认识的人吗？',
      ],
      [
        '骑车的人站上椅子：“三十年前的今天，一切都结束了。所以，现在开始。”',
        '他们要人去开闸。你跟我一起转那个轮子？',
      ],
      [
        '水沿着干涸的河床流下去，先是慢慢的，然后唱起歌来。孩子们跟着跑。',
        '傍晚就到我们门口了。先种什么？',
      ],
    ],
  },
  ja: {
    answers: {
      greeting: ['トマトは踏まないで。手は犬に嗅がせてやって。いらっしゃい。'],
      farewell: ['水を持って、遠回りで行って。近道は気難しいから。'],
      thanks: ['次の誰かに回して。今でも使えるお金は、それだけだから。'],
      identity: ['昔は扉に肩書きがあった。今は、扉がある。'],
      wellbeing: ['靴下は乾いてるし、ランプは満タン。王様みたいなものだよ。'],
      love: [
        'それを言われるために、世界が一回終わる必要があったのか。元は取れた。',
        'もう一度言って。壁の「いい日」の隣に刻んでおくから。',
      ],
      sorrow: ['座って。そういう日のための椅子があるんだ。うちでいちばんいい椅子。'],
      laughter: ['ここで笑い声が響くのは何年ぶりだろう。もう一回。'],
      food: ['桃があるよ。缶詰だけど、お日さまで温めておいた。'],
      doubt: ['疑っていい。井戸だって、飲む前にのぞくから。'],
      why: ['生き延びるだけじゃない最初のひとりに、誰かがならないと。'],
      who: ['足跡がひとり分と、とても小さい自転車の跡。わかるのはそれだけ。'],
      where: ['古い電線をたどって。道案内なら、まだできるから。'],
      when: ['ほこりが落ち着いたら。だいたい四時ごろ。'],
      how: ['テープと、根気と、スプーンで。意外とどうにかなる。'],
      no: ['言ってくれてよかった。ここでは、遠慮の「はい」が足一本につくから。'],
      yes: [
        'じゃあ荷物は軽く。希望は場所を取らない。',
        '決まりだ。犬にも伝えるよ。一票持ってるから。',
      ],
      question: [
        '古い本と天気で、言うことが違う。信じるなら天気だね。',
        '誰かが知ってたら、壁に大きく書いてあるはずだよ。',
      ],
      anything: [
        'それ、取っておくよ。いい物は、なかなか手に入らないから。',
        '昔みたいな話し方だね。聞いていると、楽になる。',
        '犬がしっぽを振ってる。本当のことにしか振らないんだ。',
      ],
    },
    story: [
      [
        '砂ぼこりの中でベルが鳴る。色あせた郵便の上着を着た人が、手紙を差し出す。',
        '郵便なんて三十年ぶりだ。宛名はそっち。開ける？',
      ],
      [
        '中には押し花のひなぎくと、日付がひとつ。あさってだ。',
        '場所も名前もない。でも、ひなぎくはダムにしか咲かない。見に行く？',
      ],
      [
        '橋の真ん中に大きな穴。その上に、ぶらんこが下がっている。',
        '冗談のわかる人がいるらしい。先に渡るのは、人？ 荷物？',
      ],
      [
        '空っぽのスーパーで明かりがちらつき、放送が「ごゆっくりお買い物を」と言う。',
        'カートはあるし、時間もある。何を入れる？',
      ],
      ['夜。山の火を数える。三つ、七つ、十二。', '残ってるのは四人だと思ってた。こっちも焚く？'],
      [
        '火に返事が来る。長く、短く、長く。犬が耳を立てる。',
        '昔の合図だ。何か聞いてる。何て返す？',
      ],
      ['朝、寝袋の横に籠。卵と「遅れないで」の紙。', '何に遅れるんだろう。何だったらうれしい？'],
      [
        'ダムに着く。何百ものひなぎくと、白い布をかけた長いテーブル。',
        '名札が二つ、名前つきで置いてある。知ってる顔はいる？',
      ],
      [
        '自転車の人が椅子に立つ。「三十年前の今日、全部終わりました。だから、今日から始めます」',
        '水門を開ける人がほしいって。一緒に回す？',
      ],
      [
        '乾いた川に水が来る。おそるおそる、それから歌うように。子どもたちが並んで走る。',
        '夕方にはうちの前まで届く。最初に何を植える？',
      ],
    ],
  },
  ko: {
    answers: {
      greeting: ['토마토는 밟지 말고, 손은 개한테 냄새 맡게 해 줘. 어서 와.'],
      farewell: ['물 챙기고, 먼 길로 가. 가까운 길은 성질이 나빠.'],
      thanks: ['다음 사람한테 갚아. 아직 쓸 수 있는 돈은 그것뿐이야.'],
      identity: ['예전엔 문에 직함이 있었지. 지금은 문이 있고.'],
      wellbeing: ['양말은 말랐고 등잔은 꽉 찼어. 왕이나 다름없지.'],
      love: [
        '그 말 들으려고 세상이 한 번 끝나야 했나. 본전은 뽑았네.',
        '다시 말해 줘. 벽에 새길래, 좋은 날들 옆에.',
      ],
      sorrow: ['앉아. 그런 날을 위한 의자가 있어. 우리 집에서 제일 좋은 의자야.'],
      laughter: ['여기서 웃음소리가 울린 게 몇 년 만인지. 한 번 더.'],
      food: ['복숭아 있어. 통조림이지만 햇볕에 데워 놨지.'],
      doubt: ['의심해도 돼. 나도 우물은 들여다보고 마셔.'],
      why: ['살아남기만 하는 게 아닌 첫 사람이 있어야 하니까.'],
      who: ['한 사람 발자국이랑 아주 작은 자전거 자국. 아는 건 그뿐이야.'],
      where: ['옛 전깃줄을 따라가. 길 안내는 아직 잘하거든.'],
      when: ['먼지가 가라앉으면. 보통 네 시쯤.'],
      how: ['테이프랑 끈기랑 숟가락으로. 생각보다 돼.'],
      no: ['말해 줘서 다행이야. 여기선 예의상 한 대답에 다리 하나가 걸리거든.'],
      yes: [
        '그럼 짐은 가볍게. 희망은 자리를 안 차지해.',
        '정해졌네. 개한테도 말할게. 한 표 있거든.',
      ],
      question: [
        '옛날 책이랑 날씨가 하는 말이 달라. 난 날씨를 믿어.',
        '누가 알았으면 벽에 크게 써 놨을걸.',
      ],
      anything: [
        '그 말, 간직할게. 좋은 건 구하기 힘들거든.',
        '옛날 사람처럼 말하네. 듣기 좋아.',
        '개가 꼬리를 흔들어. 진짜에만 흔드는 녀석이야.',
      ],
    },
    story: [
      [
        '먼지 속에서 종이 울린다. 빛바랜 우체국 외투를 입은 사람이 편지를 내민다.',
        '우편은 삼십 년 만이야. 너한테 왔네. 뜯어 볼래?',
      ],
      [
        '안에는 말린 데이지와 날짜 하나. 모레다.',
        '장소도 이름도 없어. 근데 데이지는 댐에만 피거든. 가 볼까?',
      ],
      [
        '다리 가운데가 뻥 뚫렸다. 그 위에 그네가 걸려 있다.',
        '농담을 아는 사람이네. 사람 먼저, 배낭 먼저?',
      ],
      [
        '텅 빈 마트에 불이 깜빡이며 들어오고, 방송이 즐거운 쇼핑 되시란다.',
        '수레도 있고 시간도 많아. 뭘 담을래?',
      ],
      ['밤. 산의 불빛을 센다. 셋, 일곱, 열둘.', '남은 건 넷인 줄 알았는데. 우리도 피울까?'],
      [
        '불에 대답이 온다. 길게, 짧게, 길게. 개가 귀를 세운다.',
        '옛날 신호야. 뭘 묻고 있어. 뭐라고 답할까?',
      ],
      [
        '아침, 잠자리 옆에 바구니. 달걀과 쪽지 “늦지 말 것.”',
        '뭐에 늦는다는 걸까? 뭐였으면 좋겠어?',
      ],
      [
        '댐에 닿는다. 수백 송이 데이지, 그 사이로 흰 천을 깐 긴 식탁.',
        '우리 이름표가 둘 있어. 아는 얼굴 있어?',
      ],
      [
        '자전거 탄 사람이 의자에 올라선다. “삼십 년 전 오늘 모든 게 끝났습니다. 그러니 오늘 시작합시다.”',
        '수문 열 사람이 필요하대. 나랑 같이 돌릴래?',
      ],
      [
        '마른 강바닥으로 물이 온다. 머뭇머뭇, 그러다 노래하듯. 아이들이 나란히 달린다.',
        '저녁이면 우리 문 앞까지 와. 뭐부터 심을까?',
      ],
    ],
  },
}
