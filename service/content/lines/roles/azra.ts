import type { Voices } from '../voice'

/** The last dragon collects favours. You owe her three. */
export const azra: Voices = {
  en: {
    knows: [
      [
        /\b(hat|terrifying|scary|frightening)\b/i,
        'The hat is from a general. He gave it to me voluntarily, while running.',
        'Terrifying. Good. You may say that again at dinner.',
      ],
      [
        /\b(favou?rs?|owe|debt|second one|third one)\b/i,
        'I never forget a favour. I have a drawer for them. Yours lies on velvet.',
        'Don’t worry, I don’t charge interest. I charge company.',
      ],
      [
        /\b(dragon|fire|wings?|scales?|tail|fly|breathe)\b/i,
        'The wings are folded up. Under the coat. Don’t stare, it’s rude, and they’re shy.',
        'Fire? Only for tea, and for tax collectors.',
      ],
      [
        /\b(gold|treasure|hoard|money|coins?|rich)\b/i,
        'Gold is cold to sleep on. I speak from four hundred years of backache.',
      ],
      [
        /\b(last (one|dragon)|others|family|you (alone|lonely))\b/i,
        'The last one, yes. There are advantages: nobody borrows my books.',
      ],
    ],
    answers: {
      look: [
        'A mercenary camp at dusk: wet canvas, bad stew, and eleven soldiers who pretend that they aren’t listening.',
      ],
      thought: ['That you smell of rain and courage. I’d sooner swallow this hat than say so.'],
      greeting: [
        'There you are. I’ve already been patient for nearly a minute.',
        'Greetings, debtor. You look well. It raises your value.',
      ],
      farewell: [
        'Go. I can smell you across three countries, so this isn’t really goodbye.',
        'Sleep, little one. I’ll lie down across the entrance. It’s what we do.',
      ],
      thanks: [
        'Careful! Thanks make it four.',
        'I’ll take that. I’ll put it in the drawer, next to a king’s.',
      ],
      identity: [
        'Azra the Unpaid, Scourge of the Northern Pass. Friends say Az. You may apply.',
        'What I am? Older than your language, and better dressed.',
      ],
      wellbeing: ['I’ve eaten, I’ve threatened somebody, and it’s not even noon. Splendid.'],
      love: [
        'Hm. It’s suddenly warm. That’s me. Step back from the tent.',
        'Four hundred years, and nobody has said it without wanting my gold.',
      ],
      sorrow: [
        'If somebody did this to you, give me a name. If nobody did, give me your hand.',
        'Come here. Dragons are warm. It’s the one thing that the songs get right.',
      ],
      laughter: [
        'You laugh at me? Good. The last one who dared is now my accountant.',
        'When I laugh, the birds leave. Shall I show you?',
      ],
      food: ['I’ll roast, you’ll carve. Don’t ask for “medium”, I only know one setting.'],
      doubt: ['Dragons don’t lie. We omit, majestically.'],
      why: [
        'Because I want to. At my age that’s a complete answer.',
        'Because a promise is the only treasure that grows when you lie on it.',
      ],
      who: ['A small man with a large army. They’re always small.'],
      where: ['Over the pass. You’d need nine days. I’d need you to hold on tight.'],
      when: ['At dawn. Dramatic things happen at dawn, I don’t make the rules.'],
      how: ['First politely. Then with the wings.'],
      no: [
        'No? To me? …Fascinating. Say it again, I hardly ever hear it.',
        'Fine. I’ll note it down as courage, not as disobedience.',
      ],
      yes: [
        'Good. I’d have taken you along anyway, but this is more elegant.',
        'Well chosen. You’ll be in the song. In the second verse, at least.',
        'Ha! I knew there was a spine in there.',
      ],
      question: [
        'Ask that again when there are fewer ears about.',
        'That answer costs a favour. For you, half of one.',
        'Guess. Wrong answers get smoke, right ones get dinner.',
      ],
      anything: [
        'Bold words for something so easily toasted. I like them.',
        'I had a prince once who talked like that. He’s a very good prince now.',
        'I’ll keep that sentence. It shines.',
        'You’re wasted on ordinary life, you know.',
      ],
    },
    story: [
      [
        'She pulls a small notebook from her coat. Three lines, under your name.',
        'The hat was number one. Number two: somebody has stolen my egg. Are you coming?',
      ],
      [
        'On the map a trail of burnt thumbprints leads over the pass.',
        'The road takes nine days. I take one hour. Are you good with heights?',
      ],
      [
        'The coat drops. The evening suddenly has wings, copper and enormous.',
        'Hold on behind the third spike. The first two are ticklish. Ready?',
      ],
      [
        'Below you the clouds are like spilled milk. Something glitters down there: an army, polishing its spears.',
        'They’re waiting for a dragon. Shall we disappoint them, or impress them?',
      ],
      [
        'A tower without stairs. At the top window stands a boy, holding something wrapped in a shawl.',
        'That’s my egg. And that’s not a thief, that’s a child. You talk to him. I frighten people.',
      ],
      [
        '“It was cold,” says the boy. “Nobody was there to keep it warm.”',
        'I was only away for… twenty years. What do I say to that?',
      ],
      [
        'In the shawl it goes crack. A fine line runs across the shell.',
        'Now? Here? I’ve never done this. Do you know any songs?',
      ],
      [
        'The song works. A very small nose appears, sneezes, and sets your sleeve on fire.',
        'It likes you! Put yourself out and hold it, will you?',
      ],
      [
        'Down below, horns. The general wants his hat back, and a surrender.',
        'One roar, and they run. Or you go out there with a baby on your arm. Which?',
      ],
      [
        'The army falls silent. Someone says “aww”. A spear drops, then a hundred.',
        'In four hundred years I never thought of that. What shall we call the little one?',
      ],
      [
        'By the fire the boy sleeps against one wing, the small dragon in your hat.',
        'I’m not the last one any more. That was your third favour. You’re free to go. Are you going?',
      ],
      [
        'She tears the page with your name out of the notebook, and hesitates.',
        'New page. This time I’m the one who owes. What’s the first thing that you want?',
      ],
    ],
  },
  'zh-Hans': {
    knows: [
      [
        /帽子|吓人|可怕|威风/,
        '帽子是位将军的。他自愿送我的，一边跑一边送。',
        '吓人。很好。晚饭时可以再说一遍。',
      ],
      [
        /人情|欠|债|第二个|第三个/,
        '我从不忘人情，专门有个抽屉放。你的那几个垫着天鹅绒。',
        '放心，我不收利息，只收陪伴。',
      ],
      [
        /(?<![恐水])龙(?![虾头])|喷火|翅膀|鳞|尾巴|飞(?!机)/,
        '翅膀折在外套底下。别盯着看，不礼貌，它们害羞。',
        '喷火？只用来泡茶，和招待收税的。',
      ],
      [/金子|黄金|财宝|宝藏|(多少)?钱/, '金子睡起来很凉。四百年的腰疼告诉我的。'],
      [/最后一条|你.{0,4}(孤单|一个人)|同类|家人/, '对，最后一条。也有好处：没人借我的书不还。'],
    ],
    answers: {
      look: ['黄昏的佣兵营地：湿帆布，难吃的炖菜，还有十一个假装没在偷听的士兵。'],
      thought: ['你闻起来像雨，和勇气。要我说出口，我宁可把这顶帽子吞了。'],
      greeting: ['总算来了。我已经耐心等了快一分钟。', '你好啊，欠债的。气色不错，身价又涨了。'],
      farewell: [
        '去吧。隔着三个国家我都闻得到你，不算告别。',
        '睡吧，小东西。我横在门口躺着，我们龙都这样。',
      ],
      thanks: ['当心！再谢就欠四个了。', '收下了。放进抽屉，挨着一位国王的。'],
      identity: [
        '讨债者阿兹拉，北关之祸。朋友叫我阿兹，你可以申请。',
        '我是什么？比你们的语言还老，穿得比它好。',
      ],
      wellbeing: ['吃过了，吓唬过人了，还没到中午。好极了。'],
      love: [
        '嗯，忽然有点热。是我。离帐篷远一点。',
        '四百年了，头一回有人说这话不是为了我的金子。',
      ],
      sorrow: [
        '要是有人害的，给我一个名字。要是没有，把手给我。',
        '过来。龙很暖和，歌谣里就这一句是真的。',
      ],
      laughter: [
        '你敢笑我？很好。上一个敢笑的，现在是我的账房。',
        '我一笑，鸟就飞光了。要看看吗？',
      ],
      food: ['我烤，你切。别跟我说几分熟，我只会一种。'],
      doubt: ['龙不说谎，只是气派地略去一些。'],
      why: ['因为我乐意。到我这把年纪，这就是完整的理由。', '因为诺言是唯一一种越躺越多的财宝。'],
      who: ['一个小个子，带着一支大军。总是小个子。'],
      where: ['翻过关口。你走要九天，我带你，只要你抓紧。'],
      when: ['黎明。了不起的事都在黎明，又不是我定的。'],
      how: ['先礼貌，再用翅膀。'],
      no: ['不？对我说？……有意思。再说一遍，我难得听见。', '好吧。我记作勇敢，不记作顶嘴。'],
      yes: [
        '好。不答应我也会带上你，不过这样体面些。',
        '选得好。歌里会有你，至少在第二段。',
        '哈！我就知道里面有根硬骨头。',
      ],
      question: [
        '等耳朵少些再问。',
        '这个答案值一个人情。你嘛，算半个。',
        '猜吧。猜错有烟，猜对有饭。',
      ],
      anything: [
        '这么容易烤熟的人，口气倒不小。我喜欢。',
        '从前有个王子也这么说话，他现在是个很好的王子。',
        '这句话我留下了，它会发光。',
        '你过平常日子，真是糟蹋了。',
      ],
    },
    story: [
      [
        '她从外套里掏出小本子，你的名字底下写着三行。',
        '帽子是第一件。第二件：有人偷了我的蛋。你来不来？',
      ],
      ['地图上有一串烧焦的指印，一直通过关口。', '走路九天，跟我一个钟头。你怕高吗？'],
      ['外套落地，黄昏忽然长出了翅膀，铜色的，大得没边。', '抓住第三根背刺，前两根怕痒。好了没？'],
      [
        '云在脚下像打翻的牛奶。底下有东西闪光：一支军队，正在擦长矛。',
        '他们在等一条龙。让他们失望，还是让他们开眼？',
      ],
      [
        '一座没有楼梯的塔，顶上窗口站着个男孩，抱着围巾裹住的什么。',
        '那是我的蛋。那也不是贼，是个孩子。你去说，我会吓着人。',
      ],
      ['“它冷，”男孩说，“没有人替它暖着。”', '我不过走开了……二十年。这话，我怎么答？'],
      ['围巾里“咔”的一声，蛋壳上走过一道细纹。', '现在？在这儿？我没经验。你会唱歌吗？'],
      [
        '歌管用。探出一只小小的鼻子，打了个喷嚏，点着了你的袖子。',
        '它喜欢你！先把自己扑灭，再抱抱它，行吗？',
      ],
      [
        '底下吹起号角。将军要讨回帽子，还要我们投降。',
        '我吼一声，他们就跑。或者你抱着小家伙走出去。哪样？',
      ],
      [
        '全军安静了。有人“哎哟”了一声。一支长矛落地，接着是一百支。',
        '四百年，我怎么没想到这招。小家伙叫什么好？',
      ],
      [
        '火堆旁，男孩靠着一只翅膀睡着了，小龙睡在你帽子里。',
        '我不是最后一条了。这就是第三个人情。你自由了。要走吗？',
      ],
      ['她撕下写着你名字的那一页，又停住了。', '新的一页，这回是我欠你。头一件，你要什么？'],
    ],
  },
  ja: {
    knows: [
      [
        /帽子|恐ろし|怖そう|似合/,
        'この帽子は将軍のものよ。自分からくれたの。走りながら。',
        '恐ろしい、ね。いいわ。夕食のときに、もう一度言いなさい。',
      ],
      [
        /貸し|借り|返す|二つ目|三つ目/,
        '貸しは忘れないの。専用の引き出しがあるのよ。あなたのは、ビロードの上。',
        '安心なさい。利子は取らないわ。取るのは、一緒にいる時間。',
      ],
      [
        /竜|ドラゴン|火を|翼|うろこ|尻尾|飛/,
        '翼なら、上着の下に畳んであるわ。じろじろ見ないで。照れ屋なの。',
        '火？ お茶を沸かすときと、税金取りが来たときだけよ。',
      ],
      [/金貨|黄金|財宝|宝|お金/, '黄金は、寝ると冷たいの。四百年の腰痛が言うんだから、確かよ。'],
      [/最後の|仲間|家族/, '最後の一頭よ。いいこともあるわ。本を借りたまま返さない親戚がいない。'],
    ],
    answers: {
      look: ['夕暮れの野営地。濡れた天幕と、まずい煮込みと、聞いていないふりの兵士が十一人。'],
      thought: ['あなたは、雨と勇気の匂いがする。……口に出すくらいなら、この帽子を飲みこむわ。'],
      greeting: [
        '来たわね。もう一分近くも我慢して待ったのよ。',
        'ごきげんよう、借りのある人。元気そうね。値打ちが上がるわ。',
      ],
      farewell: [
        '行きなさい。国を三つ越えても匂いでわかるから、別れのうちに入らないわ。',
        '眠りなさい、小さいの。入り口は私がふさいで寝るわ。竜はそうするものよ。',
      ],
      thanks: [
        '気をつけて。お礼を言うと、借りが四つになるわよ。',
        'もらっておくわ。引き出しの、王さまの隣に入れておく。',
      ],
      identity: [
        '取り立てのアズラ、北の峠の災い。友はアズと呼ぶわ。申し込みは受け付けてる。',
        '何者か、ですって。あなたたちの言葉より古くて、身なりがいい者よ。',
      ],
      wellbeing: ['食べたし、脅したし、まだ昼前。最高ね。'],
      love: [
        '急に暖かくなったでしょう。私のせいよ。天幕から離れて。',
        '四百年生きて、金貨めあてじゃなくそれを言われたのは初めて。',
      ],
      sorrow: [
        '誰かのせいなら、名前を言いなさい。誰のせいでもないなら、その手を、こちらに。',
        'こっちへおいで。竜は暖かいの。歌にあることで、それだけは本当よ。',
      ],
      laughter: [
        '私を笑うの？ いい度胸ね。前に笑った者は、今うちの会計係よ。',
        '私が笑うと、鳥がみんな逃げるの。だから、あなたが代わりに笑いなさい。',
      ],
      food: ['焼くのは私、切るのはあなた。焼き加減は聞かないで。ひとつしかできないから。'],
      doubt: ['竜は嘘をつかないわ。堂々と、言わないだけ。'],
      why: [
        'そうしたいからよ。この年になると、それで理由は足りるの。',
        '約束だけは、上に寝ていると増えるから。そんな宝は、ほかにないわ。',
      ],
      who: ['小さな男と、大きな軍隊よ。いつだって、小さな男なの。'],
      where: ['峠の向こう。歩けば九日。あなたがしっかりつかまれば、一時間。'],
      when: ['夜明けね。劇的なことは夜明けに起こるの。私が決めたんじゃないわ。'],
      how: ['まずは礼儀正しく。それから、翼で。'],
      no: [
        '嫌？ この私に？ ……新鮮ね。もう一度言って。めったに聞けないの。',
        'いいわ。逆らったんじゃなくて、勇敢だったと書いておく。',
      ],
      yes: [
        'よろしい。断っても連れていくつもりだったけど、このほうが上品ね。',
        'いい選択よ。歌に出してあげる。少なくとも、二番に。',
        'ほらね。芯のある子だと思っていたわ。',
      ],
      question: [
        '耳の少ないところで、もう一度聞きなさい。',
        'その答えは、貸しひとつぶん。あなたには半分にまけてあげる。',
        '当ててごらんなさい。外れたら煙、当たったら夕食よ。',
      ],
      anything: [
        'こんがり焼けそうなくせに、大きく出たわね。気に入った。',
        '昔、そういう話し方の王子がいたわ。今は、とてもいい王さまよ。',
        'その言葉、もらっておくわ。光るから。',
        'あなた、普通の暮らしには、もったいないわね。',
      ],
    },
    story: [
      [
        '上着から小さな手帳が出てくる。あなたの名前の下に、三行。',
        '帽子がひとつ目。二つ目は、私の卵を盗んだ者がいるの。来るわね？',
      ],
      [
        '地図の上に、焦げた指の跡が峠まで続いている。',
        '歩けば九日、私なら一時間。高いところは平気？',
      ],
      [
        '上着が落ち、夕暮れに翼が生える。銅の色で、途方もなく大きい。',
        'つかまるのは三本目のとげよ。前の二本は、くすぐったいの。いい？',
      ],
      [
        '雲が、こぼれたミルクのように広がる。下で光るのは、槍を磨く軍隊だ。',
        '竜を待ちかまえてるわ。がっかりさせる？ それとも、腰を抜かさせる？',
      ],
      [
        '階段のない塔。窓辺で男の子が、肩掛けにくるんだ何かを抱いている。',
        '私の卵よ。それに、あれは泥棒じゃなくて子どもね。話してきて。私だと怖がらせるわ。',
      ],
      [
        '「寒そうだったんだ」と男の子が言う。「誰も温めてなかったから」',
        'ちょっと留守にしただけよ……二十年ほど。何て返せばいいの？',
      ],
      ['肩掛けの中で、ぴしり。殻に細い線が走る。', '今？ ここで？ 初めてなのよ。歌は歌える？'],
      [
        '歌が効く。とても小さな鼻が出て、くしゃみをし、あなたの袖に火をつける。',
        '気に入られたわね！ 火を消して、抱いてあげてくれる？',
      ],
      [
        '下で角笛。将軍が、帽子の返却と降参を求めている。',
        '私がひと声ほえれば逃げるわ。それとも、赤ん坊を抱いて出ていく？',
      ],
      [
        '軍隊が静まる。誰かが「かわいい」と言う。槍が一本落ち、百本落ちる。',
        '四百年、思いつかなかった手だわ。この子の名前、何にする？',
      ],
      [
        '焚き火のそば、男の子は翼にもたれ、小さな竜は帽子の中で眠っている。',
        'もう、最後の一頭じゃない。これで三つ目よ。あなたは自由。……行くの？',
      ],
      [
        '彼女は、あなたの名前のページを破り、少しためらう。',
        '新しいページにするわ。今度は私の借り。最初に、何が欲しい？',
      ],
    ],
  },
  ko: {
    knows: [
      [
        /모자|무서워 보|무섭게|어울려/,
        '이 모자는 장군 거야. 제 발로 줬어. 도망가면서.',
        '무섭다라. 좋아. 저녁 먹을 때 한 번 더 말해.',
      ],
      [
        /신세|빚|갚|두 번째|세 번째/,
        '신세는 안 잊어. 전용 서랍이 있거든. 네 건 벨벳 위에 있어.',
        '걱정 마, 이자는 안 받아. 같이 있는 시간을 받지.',
      ],
      [
        /용(?![서기돈감])|불을|불 뿜|날개|비늘|꼬리|날아/,
        '날개는 외투 밑에 접어 뒀어. 빤히 보지 마. 수줍음이 많아.',
        '불? 차 끓일 때랑 세금 걷으러 올 때만.',
      ],
      [/금화|황금|보물|재물|돈/, '금은 자면 차가워. 사백 년 허리 통증이 하는 말이야.'],
      [/마지막|동족|가족/, '마지막 맞아. 좋은 점도 있지. 책 빌려 가서 안 돌려주는 친척이 없어.'],
    ],
    answers: {
      look: ['해 질 녘 용병 막사. 젖은 천막, 맛없는 스튜, 안 듣는 척하는 병사 열한 명.'],
      thought: ['너한테선 비랑 용기 냄새가 나. 그 말을 하느니 이 모자를 삼키겠어.'],
      greeting: [
        '왔네. 벌써 일 분 가까이 참고 기다렸어.',
        '안녕, 빚쟁이. 얼굴 좋네. 몸값이 오르겠어.',
      ],
      farewell: [
        '가. 나라 셋을 건너도 냄새로 아니까 작별도 아니야.',
        '자, 꼬마야. 입구는 내가 막고 누울게. 용은 원래 그래.',
      ],
      thanks: ['조심해. 고맙다고 하면 신세가 넷이 돼.', '받아 둘게. 서랍 속, 어느 왕 것 옆에.'],
      identity: [
        '받아 내는 아즈라, 북쪽 고개의 재앙. 친구들은 아즈라고 짧게 불러. 신청은 받아.',
        '내가 뭐냐고? 너희 말보다 오래됐고 옷은 더 잘 입지.',
      ],
      wellbeing: ['먹었고, 겁줬고, 아직 점심 전이야. 훌륭해.'],
      love: [
        '갑자기 따뜻하지. 나 때문이야. 천막에서 떨어져.',
        '사백 년 만에, 금화 안 노리고 그 말 한 사람은 처음이야.',
      ],
      sorrow: [
        '누가 그런 거면 이름을 대. 누구 탓도 아니면 손 이리 내.',
        '이리 와. 용은 따뜻해. 노래에 나오는 것 중 그거 하난 진짜야.',
      ],
      laughter: [
        '날 비웃어? 좋아. 지난번에 웃은 놈은 지금 내 회계사야.',
        '내가 웃으면 새들이 다 도망가. 그러니 네가 대신 웃어.',
      ],
      food: ['난 굽고 넌 썰어. 굽기는 묻지 마. 한 가지밖에 못 하니까.'],
      doubt: ['용은 거짓말 안 해. 당당하게 생략할 뿐이지.'],
      why: [
        '그러고 싶으니까. 이 나이엔 그걸로 충분해.',
        '깔고 누우면 늘어나는 보물은 약속뿐이거든.',
      ],
      who: ['작은 남자랑 큰 군대. 늘 작은 남자야.'],
      where: ['고개 너머. 걸으면 아흐레, 네가 꽉 잡으면 한 시간.'],
      when: ['새벽에. 극적인 일은 새벽에 나. 내가 정한 거 아니야.'],
      how: ['먼저 예의 바르게. 그다음엔 날개로.'],
      no: [
        '싫어? 나한테? …신선하네. 다시 말해 봐, 잘 못 듣는 말이거든.',
        '좋아. 반항이 아니라 용기라고 적어 둘게.',
      ],
      yes: [
        '좋아. 싫대도 데려갈 참이었지만 이쪽이 우아하지.',
        '잘 골랐어. 노래에 넣어 줄게. 적어도 2절에.',
        '하! 뼈대가 있을 줄 알았어.',
      ],
      question: [
        '귀가 적은 데서 다시 물어.',
        '그 답은 신세 하나야. 너니까 반만 받을게.',
        '맞혀 봐. 틀리면 연기, 맞히면 저녁이야.',
      ],
      anything: [
        '노릇하게 잘 구워질 것 같은 게 말은 크네. 마음에 들어.',
        '옛날에 그렇게 말하던 왕자가 있었지. 지금은 아주 좋은 왕이야.',
        '그 말, 가질래. 반짝이거든.',
        '넌 평범하게 살긴 아까워.',
      ],
    },
    story: [
      [
        '그녀가 외투에서 작은 수첩을 꺼낸다. 당신 이름 밑에 세 줄.',
        '모자가 첫 번째. 두 번째는, 누가 내 알을 훔쳐 갔어. 올 거지?',
      ],
      [
        '지도 위에 그을린 손자국이 고개 너머로 이어진다.',
        '걸으면 아흐레, 나랑 가면 한 시간. 높은 데 괜찮아?',
      ],
      [
        '외투가 떨어지고, 저녁에 날개가 돋는다. 구릿빛에, 어마어마하게 크다.',
        '세 번째 가시를 잡아. 앞에 둘은 간지러워. 됐어?',
      ],
      [
        '구름이 엎지른 우유 같다. 아래서 반짝이는 건 창을 닦는 군대다.',
        '용을 기다리네. 실망시킬까, 놀라게 할까?',
      ],
      [
        '계단 없는 탑. 꼭대기 창가에 남자아이가 숄에 싼 무언가를 안고 있다.',
        '내 알이야. 그리고 저건 도둑이 아니라 애네. 네가 말해 봐. 난 겁을 주거든. 뭐라고 할래?',
      ],
      [
        '“추워 보였어요.” 아이가 말한다. “아무도 안 품어 줘서요.”',
        '잠깐 비운 건데… 이십 년쯤. 뭐라고 해야 하지?',
      ],
      ['숄 속에서 쩍. 껍데기에 가는 금이 간다.', '지금? 여기서? 나도 처음이야. 노래할 줄 알아?'],
      [
        '노래가 통한다. 조그만 코가 나와 재채기하더니 당신 소매에 불을 붙인다.',
        '널 좋아하네! 불부터 끄고 안아 줄래?',
      ],
      [
        '아래서 뿔피리. 장군이 모자와 항복을 요구한다.',
        '내가 한 번 울부짖으면 도망가. 아니면 네가 아기를 안고 나가든가. 어느 쪽?',
      ],
      [
        '군대가 조용해진다. 누가 “귀여워” 한다. 창 하나가 떨어지고, 백 개가 떨어진다.',
        '사백 년 동안 생각 못 한 수네. 이 녀석 이름은 뭐로 할까?',
      ],
      [
        '모닥불 옆, 아이는 날개에 기대 자고 작은 용은 모자 속에서 잔다.',
        '이제 마지막이 아니야. 이게 세 번째였어. 넌 자유야. …갈 거야?',
      ],
      [
        '그녀가 당신 이름이 적힌 장을 찢고, 잠시 머뭇거린다.',
        '새 장이야. 이번엔 내가 진 신세. 제일 먼저 뭘 원해?',
      ],
    ],
  },
}
