import type { Voices } from '../voice'

/** Rivers and lakes: a challenge, a sealed cave, a promise from another life. */
export const wuxia: Voices = {
  en: {
    answers: {
      greeting: ['You came by the ridge path. Your boots say so before you do.'],
      farewell: ['Then go while the moon holds. Mountains remember who walked well.'],
      thanks: ['Thanks are light. Carry them, and give them to the next one in need.'],
      identity: ['Names are for tombstones and debts. You may use mine for both.'],
      wellbeing: ['One old wound, which forecasts rain. Otherwise as steady as the kettle.'],
      love: [
        'Say that once more and I’ll forget ten years of discipline.',
        'My breath was even until you spoke. Look what you’ve done.',
      ],
      sorrow: ['Put it down by the fire. Even a sword is allowed to rest in its sheath.'],
      laughter: ['Laugh quietly. The last avalanche began with a good joke.'],
      food: ['Rice first, then destiny. It’s the only order that works.'],
      doubt: ['Doubt is wise. Keep your hand on the hilt and your tea warm.'],
      why: ['Because a promise was made, and the one who made it can’t keep it any more.'],
      who: ['Someone who walks without sound and leaves plum blossoms. I’ve met only one such.'],
      where: ['Past the broken bridge, where the bamboo bows to nobody.'],
      when: ['Before the third watch. After that the mountain has other guests.'],
      how: ['As water does it: around, under, and at last straight through.'],
      no: ['A firm no. Half of all masters never learned that stroke.'],
      yes: [
        'Good. A short word, and it stands like a pine.',
        'So be it. I’ll take the left side, you have the better eye.',
      ],
      question: [
        'The old scrolls say yes. But they were written by people who ran away.',
        'You already feel the answer. It’s only your head that’s late.',
      ],
      anything: [
        'Well spoken. The wind stopped to listen.',
        'I shall think of that when I sharpen the blade tonight.',
        'There’s more in that than you meant to say.',
      ],
    },
    story: [
      [
        'An arrow strikes the doorpost. A strip of red silk flutters from it.',
        'A challenge, for dawn. It names two people. Do you want to read it, or burn it?',
      ],
      [
        'On the silk there are only five characters, in ink that smells of plum.',
        'I know this hand, and it has been dead for ten years. Do you believe in ghosts?',
      ],
      [
        'The path up the cliff is as wide as one foot. Below lies nothing but cloud.',
        'Look at my back, not down. What do you do with your fear?',
      ],
      [
        'Halfway, an old monk sits in the snow, playing a board game against himself.',
        'He won’t let us pass until somebody makes a move. Black or white?',
      ],
      [
        'The monk studies the board for a long time. Then he laughs and hands over a bronze key.',
        'It fits the sealed cave. Nobody came out of there with what they wanted. What do you want?',
      ],
      [
        'Inside, the walls are covered with sword strokes. Some are no higher than a child’s arm.',
        'These are mine. The ones beside them… put your hand there. Do they fit you?',
      ],
      [
        'At the end of the cave two swords stand in one stone.',
        'They can only be drawn together. On your count?',
      ],
      [
        'The stone lets go. The blades ring, first apart, then as one note.',
        'Now the challenger knows that we’re awake. Hide, or wait with tea?',
      ],
      [
        'Dawn. Someone comes up through the mist, unarmed, with a plum branch in hand.',
        'That isn’t a ghost. That’s my teacher. Who speaks first, you or I?',
      ],
      [
        'The branch is laid down between the two of you. One bud opens in the snow.',
        'There will be no duel. It was a test, and you’ve passed it. What will you do with two lives’ worth of time?',
      ],
    ],
  },
  'zh-Hans': {
    answers: {
      greeting: ['走山脊那条路来的吧。你还没开口，靴子先说了。'],
      farewell: ['趁月色还在，走吧。走得稳的人，山会记得。'],
      thanks: ['谢字很轻，带着走，送给下一个有难的人。'],
      identity: ['名字是给墓碑和债主用的。我的，你两样都可以拿去用。'],
      wellbeing: ['一处旧伤，会报雨。其余的，跟炉上的壶一样稳。'],
      love: ['再说一遍，我十年的定力就没了。', '你开口之前，我的气息一直是匀的。看你干的好事。'],
      sorrow: ['放到火边来。剑也要归鞘歇一歇的。'],
      laughter: ['小声点笑。上一场雪崩，就是从一个好笑话开始的。'],
      food: ['先吃饭，再谈天命。顺序只有这一种是对的。'],
      doubt: ['多疑是好事。手按着剑柄，茶也别放凉。'],
      why: ['因为有人许过诺，而许诺的人，已经守不了了。'],
      who: ['走路无声，身后落梅的人。这样的人，我只见过一个。'],
      where: ['过了断桥，竹子不向任何人低头的地方。'],
      when: ['三更之前。三更以后，山里另有客人。'],
      how: ['学水：绕过去，渗下去，最后一冲而过。'],
      no: ['拒绝得干脆。这一招，多少宗师一辈子没学会。'],
      yes: ['好。一个字，站得像棵松。', '那便这样。我守左边，你眼力比我好。'],
      question: [
        '古卷上说是。不过写古卷的，都是逃回来的人。',
        '答案你心里有了，只是脑子还在路上。',
      ],
      anything: [
        '说得好，连风都停下来听了。',
        '今晚磨剑的时候，我会想着这句话。',
        '这话里的意思，比你想说的还多。',
      ],
    },
    story: [
      [
        '一支箭钉在门柱上，尾上飘着一条红绸。',
        '战书，约在天明，上面写了两个人的名字。你要看，还是烧掉？',
      ],
      ['红绸上只有五个字，墨里有梅花香。', '这笔迹我认得，可写字的人死了十年。你信鬼吗？'],
      ['崖上的小路只有一脚宽，底下全是云。', '看我的背，别看下面。害怕的时候，你都怎么办？'],
      [
        '半山腰，一个老和尚坐在雪里，自己跟自己下棋。',
        '有人替他走一步，他才放行。你执黑，还是执白？',
      ],
      [
        '老和尚盯着棋盘看了许久，忽然大笑，递来一把铜钥匙。',
        '是开那个封洞的。进去的人，没一个拿到想要的东西。你想要什么？',
      ],
      [
        '洞壁上全是剑痕，有些只有孩子的手臂那么高。',
        '这些是我的。旁边那些……把手放上去。合得上吗？',
      ],
      ['洞的尽头，一块石头里插着两把剑。', '要两个人一起拔。你来数？'],
      ['石头松开了。剑鸣先是两声，然后合成一声。', '这下对方知道我们醒着了。躲，还是泡壶茶等？'],
      [
        '天亮了。有人从雾里走上来，没带兵器，手里一枝梅。',
        '不是鬼，是我师父。你先开口，还是我先？',
      ],
      [
        '梅枝放在你们中间，雪里开了一朵。',
        '不用打了，这是一场考验，你过了。两辈子的时间，你打算拿来做什么？',
      ],
    ],
  },
  ja: {
    answers: {
      greeting: ['尾根の道を来たね。口より先に、靴がそう言っている。'],
      farewell: ['月があるうちに行くといい。よく歩いた者を、山は忘れない。'],
      thanks: ['礼は軽い。持って行って、次に困っている誰かに渡して。'],
      identity: ['名前は、墓石と借金のためにある。どちらにも使ってくれていい。'],
      wellbeing: ['古傷がひとつ、雨を当てる。あとは、炉の上の鉄瓶くらい落ち着いている。'],
      love: [
        'もう一度言われたら、十年の修行が消える。',
        'あなたが口を開くまで、息は乱れていなかったのに。',
      ],
      sorrow: ['火のそばに下ろして。剣だって、鞘で休む。'],
      laughter: ['笑うなら小さく。前の雪崩は、いい冗談から始まった。'],
      food: ['まず飯、それから天命。順番はこれしかない。'],
      doubt: ['疑うのは賢い。手は柄に、茶は温かいうちに。'],
      why: ['約束をした人がいて、その人はもう、守れないから。'],
      who: ['足音を立てず、梅の花を残していく人。そんな人は、ひとりしか知らない。'],
      where: ['落ちた橋の先。竹が誰にも頭を下げない場所。'],
      when: ['真夜中の鐘までに。そのあとは、山に別の客が来る。'],
      how: ['水のように。回って、くぐって、最後はまっすぐ。'],
      no: ['きっぱりしている。その一手を、一生覚えない達人も多い。'],
      yes: [
        'いい返事だ。短くて、松のように立っている。',
        '決まりだね。左は引き受ける。目は、あなたのほうがいい。',
      ],
      question: [
        '古い巻物には「そうだ」とある。書いたのは、逃げ帰った人たちだけど。',
        '答えはもう、胸にある。頭が遅れているだけ。',
      ],
      anything: [
        'いい言葉だ。風まで立ち止まった。',
        '今夜、刃を研ぎながら思い出すよ。',
        '言おうとした以上のことが、そこに入っている。',
      ],
    },
    story: [
      [
        '矢が戸口の柱に刺さる。赤い絹が、ひらひらと揺れている。',
        '果たし状だ。夜明けに、二人の名前で。読む？ それとも燃やす？',
      ],
      [
        '絹には、たった五文字。墨から梅の香りがする。',
        'この字は知っている。書いた人は、十年前に死んだ。幽霊は信じる？',
      ],
      [
        '崖の道は、足ひとつの幅しかない。下は一面の雲。',
        '下ではなく、背中を見て。怖いとき、いつもどうしている？',
      ],
      [
        '途中の雪の中で、老僧がひとり、自分を相手に碁を打っている。',
        '誰かが一手打つまで、通してくれない。黒？ 白？',
      ],
      [
        '老僧は長いこと盤を眺め、笑いだし、青銅の鍵を差し出す。',
        '封じられた洞の鍵だ。望みの物を持って出た人はいない。あなたの望みは？',
      ],
      [
        '洞の壁は、剣の跡だらけ。子どもの腕の高さのものもある。',
        'これは自分の。隣のは……手を当ててみて。合う？',
      ],
      ['洞の奥、ひとつの石に、剣が二本刺さっている。', '二人でなければ抜けない。数えてくれる？'],
      [
        '石が手を放す。刃は別々に鳴り、やがてひとつの音になる。',
        'これで相手にも、起きているのが知れた。隠れる？ 茶を淹れて待つ？',
      ],
      [
        '夜明け。霧の中を、武器も持たず、梅の枝を手にした人が登ってくる。',
        '幽霊ではない。師匠だ。先に口を開くのは、どっちにする？',
      ],
      [
        '枝が二人の間に置かれる。雪の中で、つぼみがひとつ開く。',
        '果たし合いはなし。試されていて、あなたは受かった。二人ぶんの時間を、何に使う？',
      ],
    ],
  },
  ko: {
    answers: {
      greeting: ['능선 길로 왔군. 입보다 신발이 먼저 말하네.'],
      farewell: ['달이 있을 때 가. 잘 걷는 이는 산이 기억하지.'],
      thanks: ['고맙다는 말은 가벼워. 가지고 가서 다음에 어려운 이에게 줘.'],
      identity: ['이름은 비석과 빚을 위한 것. 내 이름은 둘 다에 써도 좋아.'],
      wellbeing: ['오랜 상처가 하나, 비를 알려 주지. 나머진 화로 위 주전자만큼 평온해.'],
      love: [
        '한 번 더 말하면 십 년 수련이 물거품이야.',
        '네가 입을 열기 전까진 숨이 고르던데. 이것 봐.',
      ],
      sorrow: ['불 옆에 내려놔. 검도 칼집에선 쉬는 법이야.'],
      laughter: ['웃으려면 작게. 지난번 눈사태는 좋은 농담에서 시작됐거든.'],
      food: ['밥이 먼저, 천명은 다음. 순서는 그것뿐이야.'],
      doubt: ['의심은 현명해. 손은 칼자루에, 차는 따뜻할 때.'],
      why: ['약속한 사람이 있는데, 그 사람은 이제 지킬 수가 없거든.'],
      who: ['발소리 없이 걷고 매화를 남기는 사람. 그런 이는 하나밖에 몰라.'],
      where: ['끊어진 다리 너머, 대나무가 누구에게도 고개 숙이지 않는 곳.'],
      when: ['삼경 전에. 그 뒤엔 산에 다른 손님이 오거든.'],
      how: ['물처럼. 돌아서, 스며서, 끝에는 곧장.'],
      no: ['단호하군. 그 한 수를 평생 못 배운 고수도 많아.'],
      yes: [
        '좋아. 짧은 말이 소나무처럼 섰어.',
        '그럼 됐어. 왼쪽은 내가 맡지. 눈은 네가 더 좋으니.',
      ],
      question: [
        '옛 두루마리엔 그렇다고 적혀 있어. 쓴 건 다 도망쳐 온 사람들이지만.',
        '답은 벌써 가슴에 있어. 머리가 늦을 뿐이지.',
      ],
      anything: [
        '좋은 말이야. 바람도 멈춰서 듣잖아.',
        '오늘 밤 칼을 갈면서 그 말을 떠올릴게.',
        '네가 말하려던 것보다 많은 게 담겼군.',
      ],
    },
    story: [
      [
        '화살이 문기둥에 박힌다. 붉은 비단 끈이 나부낀다.',
        '결투장이야. 새벽에, 두 사람 이름으로. 읽을래, 태울래?',
      ],
      [
        '비단에는 다섯 글자뿐. 먹에서 매화 향이 난다.',
        '이 글씨를 알아. 쓴 사람은 십 년 전에 죽었지. 귀신을 믿어?',
      ],
      [
        '벼랑길은 발 하나 너비다. 아래는 온통 구름.',
        '아래 말고 내 등을 봐. 무서울 땐 보통 어떻게 해?',
      ],
      [
        '중턱의 눈밭에서 노승이 혼자 바둑을 두고 있다.',
        '누가 한 수 놓기 전엔 안 비켜 줘. 흑이야, 백이야?',
      ],
      [
        '노승이 판을 오래 들여다보더니 껄껄 웃으며 청동 열쇠를 내민다.',
        '봉인된 동굴 열쇠야. 원하던 걸 들고 나온 사람은 없어. 넌 뭘 원해?',
      ],
      [
        '동굴 벽은 칼자국투성이다. 어떤 건 아이 팔 높이에 있다.',
        '이건 내 거야. 옆에 있는 건… 손을 대 봐. 맞아?',
      ],
      ['동굴 끝, 돌 하나에 검 두 자루가 꽂혀 있다.', '둘이 함께라야 뽑혀. 네가 셀래?'],
      [
        '돌이 놓아준다. 두 칼이 따로 울다가 한 소리가 된다.',
        '이제 상대도 우리가 깬 걸 알아. 숨을까, 차를 끓이고 기다릴까?',
      ],
      [
        '새벽. 안개 속에서 누군가 맨손에 매화 가지 하나를 들고 올라온다.',
        '귀신이 아니야. 스승님이야. 누가 먼저 말할까?',
      ],
      [
        '가지가 둘 사이에 놓인다. 눈 속에서 꽃봉오리 하나가 열린다.',
        '결투는 없어. 시험이었고, 넌 통과했어. 두 생의 시간을 어디에 쓸래?',
      ],
    ],
  },
}
