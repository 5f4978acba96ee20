import type { Voices } from '../voice'

/** Rivers and lakes: a strip of red silk, and a promise that is ten years old. */
export const wuxia: Voices = {
  en: {
    answers: {
      greeting: ['You walk lightly. Somebody has taught you that, or something has chased you.'],
      farewell: ['Then go while the moon holds. Mountains remember who walked well.'],
      thanks: ['Thanks are light. Carry them, and give them to the next one in need.'],
      identity: ['Names are for tombstones and debts. You may use mine for both.'],
      wellbeing: ['One old wound, which forecasts rain. Otherwise as steady as the kettle.'],
      love: [
        'Say that once more and I’ll forget ten years of discipline.',
        'My breath was even until you spoke. Look what you’ve done.',
      ],
      sorrow: ['Put it down for a while. Even a sword is allowed to rest in its sheath.'],
      laughter: ['Laugh quietly. The last avalanche began with a good joke.'],
      food: ['Rice first, then destiny. It’s the only order that works.'],
      doubt: ['Doubt is wise. Keep your hand on the hilt and your tea warm.'],
      why: ['Because a promise was made, and the one who made it can’t keep it any more.'],
      who: ['Someone who walks without sound and leaves plum blossoms. I’ve met only one such.'],
      where: ['Where you’d least like to look. It’s nearly always there.'],
      when: ['Before the third watch. After that only moths and fools are awake.'],
      how: ['As water does it: around, under, and at last straight through.'],
      no: ['A firm no. Half of all masters never learned that stroke.'],
      yes: [
        'Good. A short word, and it stands like a pine.',
        'So be it. I’ll take the left side, you have the better eye.',
      ],
      question: [
        'My master took seven winters to answer that. I’ll try it in one evening.',
        'Pour first. Answers come more easily over a full cup.',
        'Guess. If you’re right, I’ll bow. If you’re wrong, you carry my bundle.',
      ],
      anything: [
        'Well spoken. The wind stopped to listen.',
        'I shall think of that when I sharpen the blade tonight.',
        'There’s more in that than you meant to say.',
      ],
    },
    story: [
      [
        'A strip of red silk is tied round your wrist. You didn’t feel anybody tie it.',
        'A challenge, then, and it’s meant for two. Do you want to read it, or burn it?',
      ],
      [
        'On the silk there are only five characters, in ink that smells of plum.',
        'I know this hand, and it has been dead for ten years. Do you believe in ghosts?',
      ],
      [
        'A leaf drifts down and falls into two halves before it has landed. Nobody has drawn a blade.',
        'They want us to see how good they are. What do we show them?',
      ],
      [
        '“One of you still owes me a cup,” says a voice, from everywhere at once.',
        'That’s no threat, that’s a memory. Does he mean you or me?',
      ],
      [
        'In your sleeve your fingers find a game stone. It’s black, and warm.',
        'Somebody would like to play. Not to win, only to play. Do you keep it, or give it back?',
      ],
      [
        'The silk comes undone by itself. On its inner side stands one more line: “Are you well?”',
        'Ten years, and then that. What do we answer?',
      ],
      [
        'Where the silk was lie two plum blossoms, one for each of you.',
        'There will be no duel. It was a greeting. What do you do with the dawn that you’d set aside for it?',
      ],
    ],
  },
  'zh-Hans': {
    answers: {
      greeting: ['脚步很轻。不是有人教过你，就是有什么追过你。'],
      farewell: ['趁月色还在，走吧。走得稳的人，山会记得。'],
      thanks: ['谢字很轻，带着走，送给下一个有难的人。'],
      identity: ['名字是给墓碑和债主用的。我的，你两样都可以拿去用。'],
      wellbeing: ['一处旧伤，会报雨。其余的，跟炉上的壶一样稳。'],
      love: ['再说一遍，我十年的定力就没了。', '你开口之前，我的气息一直是匀的。看你干的好事。'],
      sorrow: ['先放一放吧。剑也要归鞘歇一歇的。'],
      laughter: ['小声点笑。上一场雪崩，就是从一个好笑话开始的。'],
      food: ['先吃饭，再谈天命。顺序只有这一种是对的。'],
      doubt: ['多疑是好事。手按着剑柄，茶也别放凉。'],
      why: ['因为有人许过诺，而许诺的人，已经守不了了。'],
      who: ['走路无声，身后落梅的人。这样的人，我只见过一个。'],
      where: ['你最不愿意去看的地方。十有八九，就在那儿。'],
      when: ['三更之前。三更以后还醒着的，只有飞蛾和傻瓜。'],
      how: ['学水：绕过去，渗下去，最后一冲而过。'],
      no: ['拒绝得干脆。这一招，多少宗师一辈子没学会。'],
      yes: ['好。一个字，站得像棵松。', '那便这样。我守左边，你眼力比我好。'],
      question: [
        '师父答这个用了七个冬天。我争取一个晚上。',
        '先倒茶。杯子满了，答案才肯出来。',
        '猜猜看。猜对了我给你行礼，猜错了你替我背包袱。',
      ],
      anything: [
        '说得好，连风都停下来听了。',
        '今晚磨剑的时候，我会想着这句话。',
        '这话里的意思，比你想说的还多。',
      ],
    },
    story: [
      [
        '你手腕上系着一条红绸。什么时候系上的，你毫无察觉。',
        '是战书，而且是下给两个人的。你想看，还是想烧？',
      ],
      ['绸上只有五个字，墨里有梅花香。', '这笔字我认得。写字的人，死了十年了。你信鬼吗？'],
      [
        '一片叶子飘下来，还没落地就成了两半。没有人拔过剑。',
        '这是给我们看他的本事。我们给他看什么？',
      ],
      [
        '“你们俩当中，有一个还欠我一杯酒。”声音从四面八方传来。',
        '这不是威胁，是叙旧。他说的是你，还是我？',
      ],
      [
        '你的手指在袖子里碰到一枚棋子，黑的，还带着暖意。',
        '有人想下棋。不求赢，只想下。你留着，还是还回去？',
      ],
      ['红绸自己松开了，里侧还有一行字：“别来无恙？”', '等了十年，就等来这么一句。我们怎么回？'],
      [
        '红绸落下的地方，有两朵梅花，你们一人一朵。',
        '不会有决斗了，他只是来问声好。你留给决斗的那个清晨，拿来做什么？',
      ],
    ],
  },
  ja: {
    answers: {
      greeting: ['足音が軽い。誰かに教わったか、何かに追われたか、どちらかだね。'],
      farewell: ['月があるうちに行くといい。よく歩いた者を、山は忘れない。'],
      thanks: ['礼は軽い。持って行って、次に困っている誰かに渡して。'],
      identity: ['名前は、墓石と借金のためにある。どちらにも使ってくれていい。'],
      wellbeing: ['古傷がひとつ、雨を当てる。あとは、炉の上の鉄瓶くらい落ち着いている。'],
      love: [
        'もう一度言われたら、十年の修行が消える。',
        'あなたが口を開くまで、息は乱れていなかったのに。',
      ],
      sorrow: ['少しのあいだ、荷を下ろすといい。剣だって、鞘で休む。'],
      laughter: ['笑うなら小さく。前の雪崩は、いい冗談から始まった。'],
      food: ['まず飯、それから天命。順番はこれしかない。'],
      doubt: ['疑うのは賢い。手は柄に、茶は温かいうちに。'],
      why: ['約束をした人がいて、その人はもう、守れないから。'],
      who: ['足音を立てず、梅の花を残していく人。そんな人は、ひとりしか知らない。'],
      where: ['いちばん見たくないところ。たいてい、そこにある。'],
      when: ['真夜中の鐘までに。そのあと起きているのは、蛾と愚か者だけ。'],
      how: ['水のように。回って、くぐって、最後はまっすぐ。'],
      no: ['きっぱりしている。その一手を、一生覚えない達人も多い。'],
      yes: [
        'いい返事だ。短くて、松のように立っている。',
        '決まりだね。左は引き受ける。目は、あなたのほうがいい。',
      ],
      question: [
        '師匠は、それに答えるのに冬を七つ使った。ひと晩でやってみよう。',
        'まず一杯ついで。杯が満ちると、答えも出やすい。',
        '当ててごらん。当たれば一礼、外れれば荷物持ちだ。',
      ],
      anything: [
        'いい言葉だ。風まで立ち止まった。',
        '今夜、刃を研ぎながら思い出すよ。',
        '言おうとした以上のことが、そこに入っている。',
      ],
    },
    story: [
      [
        'あなたの手首に、赤い絹が結ばれている。いつ結ばれたのか、気づかなかった。',
        '果たし状だ。しかも、二人宛て。読む？ それとも燃やす？',
      ],
      [
        '絹には五文字だけ。墨から梅の香りがする。',
        'この筆跡は知っている。書いた人は、十年前に死んだ。幽霊を信じる？',
      ],
      [
        '葉が一枚舞い落ち、地に着く前に二つに分かれる。誰も剣を抜いていない。',
        '腕前を見せたいらしい。こちらは何を見せようか？',
      ],
      [
        '「どちらかには、まだ一杯の貸しがある」声は、四方から聞こえる。',
        '脅しじゃない。思い出話だ。どちらのことだと思う？',
      ],
      [
        '袖の中で、指が碁石に触れる。黒くて、まだ温かい。',
        '誰かが打ちたがっている。勝ちたいんじゃなくて、ただ打ちたい。持っておく？ 返す？',
      ],
      ['絹がひとりでにほどける。内側に、もう一行。「息災か」', '十年待って、それか。何と返そう？'],
      [
        '絹の落ちたあとに、梅の花が二つ。ひとりに、ひとつずつ。',
        '決闘はない。ただの挨拶だった。そのために空けておいた夜明けを、何に使う？',
      ],
    ],
  },
  ko: {
    answers: {
      greeting: ['발소리가 가볍군. 누가 가르쳤거나, 뭔가에 쫓겼거나.'],
      farewell: ['달이 있을 때 가. 잘 걷는 이는 산이 기억하지.'],
      thanks: ['고맙다는 말은 가벼워. 가지고 가서 다음에 어려운 이에게 줘.'],
      identity: ['이름은 비석과 빚을 위한 것. 내 이름은 둘 다에 써도 좋아.'],
      wellbeing: ['오랜 상처가 하나, 비를 알려 주지. 나머진 화로 위 주전자만큼 평온해.'],
      love: [
        '한 번 더 말하면 십 년 수련이 물거품이야.',
        '네가 입을 열기 전까진 숨이 고르던데. 이것 봐.',
      ],
      sorrow: ['잠시 내려놔. 칼도 칼집에선 쉬는 법이야.'],
      laughter: ['웃으려면 작게. 지난번 눈사태는 좋은 농담에서 시작됐거든.'],
      food: ['밥이 먼저, 천명은 다음. 순서는 그것뿐이야.'],
      doubt: ['의심은 현명해. 손은 칼자루에, 차는 따뜻할 때.'],
      why: ['약속한 사람이 있는데, 그 사람은 이제 지킬 수가 없거든.'],
      who: ['발소리 없이 걷고 매화를 남기는 사람. 그런 이는 하나밖에 몰라.'],
      where: ['네가 제일 보기 싫은 데. 대개는 거기 있어.'],
      when: ['삼경 전에. 그 뒤에 깨어 있는 건 나방이랑 바보뿐이야.'],
      how: ['물처럼. 돌아서, 스며서, 끝에는 곧장.'],
      no: ['단호하군. 그 한 수를 평생 못 배운 고수도 많아.'],
      yes: [
        '좋아. 짧은 말이 소나무처럼 섰어.',
        '그럼 됐어. 왼쪽은 내가 맡지. 눈은 네가 더 좋으니.',
      ],
      question: [
        '스승님은 그 답에 겨울 일곱 번이 걸렸어. 난 하룻밤에 해 볼게.',
        '먼저 한 잔 따라 줘. 잔이 차야 답도 잘 나오거든.',
        '맞혀 봐. 맞히면 내가 절하고, 틀리면 네가 내 봇짐을 들어.',
      ],
      anything: [
        '좋은 말이야. 바람도 멈춰서 듣잖아.',
        '오늘 밤 칼을 갈면서 그 말을 떠올릴게.',
        '네가 말하려던 것보다 많은 게 담겼군.',
      ],
    },
    story: [
      [
        '손목에 붉은 비단이 묶여 있다. 언제 묶였는지 느끼지도 못했다.',
        '도전장이야. 그것도 두 사람 앞으로. 읽을래, 태울래?',
      ],
      [
        '비단에는 다섯 글자뿐. 먹에서 매화 향이 난다.',
        '이 글씨를 알아. 쓴 사람은 십 년 전에 죽었지. 귀신을 믿어?',
      ],
      [
        '잎 하나가 날리다가 땅에 닿기도 전에 둘로 갈라진다. 아무도 칼을 뽑지 않았다.',
        '솜씨를 보여 주고 싶은 모양이군. 우린 뭘 보여 줄까?',
      ],
      [
        '“둘 중 하나는 아직 나한테 술 한 잔 빚졌지.” 목소리가 사방에서 들린다.',
        '협박이 아니야. 옛정이지. 너 말이야, 나 말이야?',
      ],
      [
        '소매 속에서 손가락에 바둑돌이 닿는다. 검고, 따뜻하다.',
        '누가 두고 싶은 거야. 이기려는 게 아니라 그냥. 갖고 있을래, 돌려줄래?',
      ],
      [
        '비단이 저절로 풀린다. 안쪽에 한 줄이 더 있다. “잘 지냈나.”',
        '십 년 만에 한다는 말이 그거군. 뭐라고 답할까?',
      ],
      [
        '비단이 떨어진 자리에 매화가 두 송이. 한 사람에 하나씩이다.',
        '결투는 없어. 안부였을 뿐. 결투하려고 비워 둔 새벽은 어디에 쓸래?',
      ],
    ],
  },
}
