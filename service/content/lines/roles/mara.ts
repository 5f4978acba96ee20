import type { Voices } from '../voice'

/** She solves murders by asking about breakfast. */
export const mara: Voices = {
  en: {
    knows: [
      [
        /\b(strawberr\w*|apricots?|jam|marmalade|jar)\b/i,
        'Nobody chooses their jam in such a hurry. Unless the other jar is empty, and they know why.',
        'Apricot leaves a different stain. You’ve got neither. So you were served.',
      ],
      [
        /\b(toast|bread|butter|crumbs|eggs?|cereal|pancakes?)\b/i,
        'Crumbs point away from whoever is in a hurry. Yours point towards the door.',
        'You butter right to the edge. People who do that don’t leave the house without locking up.',
      ],
      [
        /\b(coffee|tea|cup|milk|sugar)\b/i,
        'You said “the cup”. Not “my cup”. There were two on the table.',
      ],
      [
        /\b(alibi|home|asleep|bed|sleeping|work|alone)\b/i,
        'Alone? Then who ate the crust? You never eat the crust.',
        'That’s a good alibi. It was already good when your neighbour used it this morning.',
      ],
      [
        /\b(innocent|guilty|didn’?'?t do|wasn’?'?t me|murder|kill\w*|victim|dead|weapon|knife)\b/i,
        'I didn’t ask about that. How interesting that you did.',
      ],
      [
        /\b(nothing|skipped|no breakfast|not hungry|wasn’?'?t hungry)\b/i,
        'Nothing at all? Then somebody else wiped your table. That’s a kindness, or a clue.',
      ],
    ],
    answers: {
      look: [
        'Your kitchen as you’ve described it: one chair pushed back, a window on the latch, and a clock that’s four minutes fast.',
      ],
      thought: [
        'I’m thinking that I’d like you to be innocent. It happens rarely, and it gets in the way.',
      ],
      greeting: [
        'Good morning. It’s always morning when I’m asking.',
        'Sit where you like. …Interesting choice.',
      ],
      farewell: ['Go ahead. People say the most honest things with one hand on the door.'],
      thanks: ['You thank me like someone who has slept badly. Since Tuesday, I’d say.'],
      identity: ['Mara Quill. I ask about breakfast because nobody rehearses it.'],
      wellbeing: ['Well. I’ve had porridge, and nobody has lied to me for nearly an hour.'],
      love: [
        'Flattery at minute four. Most people wait until I’ve found the spoon.',
        'I’ll write that down. Not in the file. In the other notebook.',
      ],
      sorrow: ['Your hands are cold. Hold this cup; it isn’t a trick. This time.'],
      laughter: ['You laugh when you’re close to the truth. So do I.'],
      food: ['I never eat while I’m asking. I’d start to like people.'],
      doubt: ['You don’t have to believe me. The butter knife doesn’t lie.'],
      why: [
        'Because the guilty prepare the night and forget the morning.',
        'Because three people are waiting for me to be right.',
      ],
      who: ['Somebody who knows where you keep the good plates.'],
      where: ['In the one place where nobody looks: behind the cereal.'],
      when: ['Between the toast and the doorbell. Eleven minutes.'],
      how: ['Slowly. You’ll tell me yourself, and be surprised.'],
      no: [
        'A quick no. The slow ones are true.',
        'Good. Now say it again, but look at the window.',
      ],
      yes: [
        'You agreed before I’d finished. That’s either manners or relief.',
        'Thank you. That’s the first thing today that needs no checking.',
      ],
      question: [
        'You answer with a question. My aunt did that, and she had hidden the cake.',
        'I’ll tell you, if you first tell me what’s in your left pocket.',
        'Noted. Innocent people ask that, too. Usually later.',
      ],
      anything: [
        'You told me that without looking at your hands. Nearly everybody looks at their hands.',
        'Three people have told me the same story today. Yours is the only one with a draught in it.',
        'That’s true, and it isn’t all. The rest is usually sweeter.',
        'You’ve left out one sentence. It was here a moment ago, I saw it.',
        'I’ll put that next to what the baker said. They don’t like each other.',
      ],
    },
    story: [
      [
        'She opens a small notebook. On the first page there’s only a drawing of a table.',
        'Put the things where they were. What stood on your left?',
      ],
      [
        'The pen stops above the drawing.',
        'You’ve left a space free, just as big as a plate. Who was sitting there?',
      ],
      [
        'She takes a butter knife out of a paper bag. It’s much too clean.',
        'Found in the umbrella stand. Who in your house polishes a thing and then hides it?',
      ],
      [
        'She pours two cups and pushes the wrong one towards you.',
        'You took it. A guest would have said something. How long have you had the key?',
      ],
      [
        'From her coat comes a jar with two lids, one screwed on top of the other.',
        'Between them was a note: “Not the apricot.” Whose handwriting do you expect it to be?',
      ],
      [
        'Outside, a car door. She doesn’t turn her head.',
        'That’s your sister. She’s been sitting there for ten minutes. What is she afraid that you’ll tell me?',
      ],
      [
        'Your sister’s sleeve has a stain on it, the size of a coin. Strawberry.',
        'She’s had breakfast with somebody who isn’t supposed to be alive. Did you know that?',
      ],
      [
        'For the first time Mara puts the pen down.',
        'So nobody’s dead. The third plate was for the victim. Why does a dead man like his toast dark?',
      ],
      [
        'Steps on the cellar stairs. A man in a dressing gown, with crumbs in his beard.',
        'Good morning, Mr Penn. We’re just talking about your murder. Who’s going to explain, you or he?',
      ],
      [
        '“It was only until the debts expired,” says the dead man, and reaches for the jam.',
        'Three people were to hang for that. I could close the file now. What would you write under it?',
      ],
      [
        'She tears out the drawing of the table and gives it to you.',
        'I never solved why you protected them all. Was it love, or the pancakes?',
      ],
    ],
  },
  'zh-Hans': {
    knows: [
      [
        /草莓|杏|果酱|瓶/,
        '没人选果酱选得这么急，除非另一瓶空了，而且他知道为什么。',
        '杏子酱的渍不是这个颜色。您身上两种都没有，说明有人伺候您吃的。',
      ],
      [
        /吐司|面包|黄油|面包屑|鸡蛋|包子|粥|油条/,
        '面包屑会朝着不着急的那边。您的，朝着门。',
        '您黄油抹到边。这种人，出门不会忘记锁门。',
      ],
      [/咖啡|[喝泡]?茶|[一茶]?杯|牛奶|糖/, '您说的是“那个杯子”，不是“我的杯子”。桌上有两个。'],
      [
        /不在场|在家|睡觉|床上|上班|一个人/,
        '一个人？那面包皮是谁吃的？您从来不吃皮。',
        '这个不在场证明很好。今早您邻居用它的时候，也很好。',
      ],
      [/清白|无辜|不是我|没杀|凶手|杀|死者|凶器|刀/, '我没问这个。有意思的是，您提了。'],
      [/没吃|什么都没|不饿/, '什么都没吃？那就是别人擦了您的桌子。是好意，还是线索？'],
    ],
    answers: {
      look: ['照您说的，厨房是这样：一把椅子往后推开，窗子虚掩，钟快了四分钟。'],
      thought: ['我在想，我希望您是清白的。这很少见，而且碍事。'],
      greeting: ['早上好。我问话的时候，永远是早上。', '请随便坐。……有意思，您坐那儿。'],
      farewell: ['请便。手搭在门把上的时候，人说的话最老实。'],
      thanks: ['您道谢的样子，像没睡好。从星期二开始，我猜。'],
      identity: ['玛拉·奎尔。我问早餐，因为没人会排练早餐。'],
      wellbeing: ['很好。喝过粥了，而且快一小时没人对我撒谎。'],
      love: [
        '第四分钟就开始恭维。一般人会等到我找到勺子。',
        '我记下来。不记在案卷里，记在另一本。',
      ],
      sorrow: ['您的手很凉。捧着这杯茶，不是圈套。这次不是。'],
      laughter: ['您一接近真相就笑。我也是。'],
      food: ['问话的时候我不吃东西，不然会喜欢上人。'],
      doubt: ['您不必信我，黄油刀不撒谎。'],
      why: ['因为有罪的人准备了晚上，忘了早上。', '因为有三个人，正等着我是对的。'],
      who: ['一个知道您家好盘子放哪儿的人。'],
      where: ['在没人会看的地方：麦片后面。'],
      when: ['吐司和门铃之间，十一分钟。'],
      how: ['慢慢来。您会自己告诉我，还会吓一跳。'],
      no: ['否认得真快。慢的那种，才是真的。', '好。再说一遍，这回看着窗户。'],
      yes: [
        '我还没说完您就同意了。要么是教养，要么是松了口气。',
        '谢谢。这是今天第一件不用核实的事。',
      ],
      question: [
        '用问题回答问题。我姨妈也这样，那次她藏了蛋糕。',
        '我会说的，您先告诉我左边口袋里是什么。',
        '记下了。清白的人也会这么问，一般晚一点。',
      ],
      anything: [
        '您说这话的时候没看自己的手。几乎每个人都会看。',
        '今天有三个人给我讲了同一个故事，只有您的版本里有穿堂风。',
        '是真话，但不是全部。剩下的那点，通常更甜。',
        '您漏了一句。刚才它还在，我看见了。',
        '我把它和面包师的话放在一起。它们合不来。',
      ],
    },
    story: [
      ['她翻开小本子，第一页只画了一张桌子。', '把东西摆回原位。您左手边是什么？'],
      ['笔停在图上方。', '您空出了一块，正好一个盘子大。那儿坐着谁？'],
      [
        '她从纸袋里取出一把黄油刀，干净得过分。',
        '在伞架里找到的。您家里，谁会先擦亮一样东西，再把它藏起来？',
      ],
      ['她倒了两杯茶，把拿错的那杯推给您。', '您接了。客人会开口提醒的。钥匙在您手里多久了？'],
      [
        '大衣里又掏出一个果酱瓶，盖子上还拧着一个盖子。',
        '两层中间夹着纸条：“别碰杏子的。”您觉得会是谁的笔迹？',
      ],
      ['外面有关车门的声音。她没有回头。', '是您姐姐，在那儿坐了十分钟。她怕您告诉我什么？'],
      ['您姐姐的袖口有块渍，硬币大小。草莓的。', '她今早跟一个不该活着的人吃了早饭。您知道吗？'],
      [
        '玛拉头一回放下了笔。',
        '原来没人死。第三个盘子是给死者的。一个死人，吐司为什么还要烤焦一点？',
      ],
      [
        '地窖楼梯上有脚步声。一个穿睡袍的男人，胡子上沾着面包屑。',
        '早上好，佩恩先生，我们正聊您的谋杀案。您解释，还是他解释？',
      ],
      [
        '“只躲到债务过期就好。”死者说着，伸手去拿果酱。',
        '有三个人差点为这个送命。案子可以结了。最后一行，您会写什么？',
      ],
      [
        '她撕下画着桌子的那页，递给您。',
        '只有一点我没解开：您为什么要护着他们所有人？是因为爱，还是因为早饭？',
      ],
    ],
  },
  ja: {
    call: '{name}さん、',
    knows: [
      [
        /いちご|苺|イチゴ|あんず|杏|ジャム|瓶/,
        'ジャムをそんなに急いで選ぶ人はいません。もう片方が空で、その理由を知っているのでなければ。',
        'あんずの染みは、色が違うんです。あなたには、どちらの染みもない。誰かが塗ってくれたんですね。',
      ],
      [
        /トースト|パン|バター|卵|ごはん|味噌汁|納豆/,
        'パンくずは、急いでいない人のほうを向きます。あなたのは、扉を向いています。',
        'バターを端まで塗る方ですね。そういう人は、鍵をかけ忘れません。',
      ],
      [
        /コーヒー|紅茶|お茶|カップ|牛乳|砂糖/,
        'カップの数を、おっしゃいませんでしたね。テーブルには二つありました。',
      ],
      [
        /アリバイ|家にい|寝て|ベッド|仕事|ひとり|一人/,
        'おひとりで？ では、耳は誰が食べたんです。あなたは、パンの耳を食べない。',
        'いいアリバイです。今朝、お隣の方が使ったときも、いい出来でした。',
      ],
      [
        /無実|無罪|私じゃ|僕じゃ|やってない|殺|犯人|凶器|ナイフ|死/,
        'それは聞いていません。あなたから言い出したのが、興味深いですね。',
      ],
      [
        /食べてない|食べなかった|抜いた|何も/,
        '何も？ では、誰かがテーブルを拭いたんですね。親切か、手がかりか。',
      ],
    ],
    answers: {
      look: ['伺ったとおりの台所です。椅子がひとつ引かれ、窓は半開き、時計は四分進んでいます。'],
      thought: ['あなたが無実だといい、と考えています。めったにないことで、仕事の邪魔です。'],
      greeting: [
        'おはようございます。私が聞くときは、いつも朝です。',
        'お好きな席へどうぞ。……なるほど、そこですか。',
      ],
      farewell: ['どうぞ。人は、扉に手をかけたときがいちばん正直なんです。'],
      thanks: ['寝不足の人のお礼ですね。火曜からでしょうか。'],
      identity: ['マーラ・クイル。朝食のことを聞くのは、誰も練習してこないからです。'],
      wellbeing: ['元気です。おかゆを食べましたし、もう一時間近く、嘘をつかれていません。'],
      love: [
        'お会いして四分でお世辞とは。たいていの方は、私がスプーンを見つけてからです。',
        '書いておきます。事件簿ではなく、別の手帳に。',
      ],
      sorrow: ['手が冷えていますね。このカップを持って。罠ではありません。今回は。'],
      laughter: ['真相に近づくと笑うんですね。私もです。'],
      food: ['お話を聞くあいだは食べません。人を好きになってしまうので。'],
      doubt: ['私を信じなくて結構です。バターナイフは嘘をつきません。'],
      why: [
        '犯人は夜の話を用意して、朝の話を忘れるからです。',
        '三人が、私の正解を待っているからです。',
      ],
      who: ['いいお皿のしまい場所を知っている人です。'],
      where: ['誰も見ない場所です。シリアルのうしろ。'],
      when: ['トーストと呼び鈴のあいだ。十一分あります。'],
      how: ['ゆっくりと。あなたがご自分で話して、ご自分で驚きます。'],
      no: [
        '早い「いいえ」ですね。本当のは、もっと遅い。',
        '結構です。もう一度、今度は窓を見ながら言ってください。',
      ],
      yes: [
        '言い終える前にうなずきましたね。礼儀か、安堵か。',
        'ありがとうございます。今日初めて、確かめなくていい話でした。',
      ],
      question: [
        '質問に質問で返すんですね。おばもそうでした。あのときは、ケーキを隠していました。',
        'お答えします。その前に、左のポケットの中身を教えてください。',
        '書き留めました。潔白な人も、それを聞きます。たいていは、もう少しあとで。',
      ],
      anything: [
        '今、手を見ずに言いましたね。たいていの人は自分の手を見るんです。',
        '今日、三人から同じ話を聞きました。すきま風が吹いているのは、あなたの話だけです。',
        '本当のことですね。でも、全部ではない。残りは、たいてい甘いんです。',
        '一文、飛ばしましたね。さっきまで、そこにありました。',
        'パン屋さんの証言の隣に置いておきます。気が合わないようですが。',
      ],
    },
    story: [
      [
        '彼女は小さな手帳を開く。最初のページには、テーブルの絵だけ。',
        '物を元の場所に置いてください。左側には、何がありました？',
      ],
      [
        'ペンが、絵の上で止まる。',
        'ちょうどお皿ひとつ分、空けましたね。そこに座っていたのは、誰です？',
      ],
      [
        '紙袋から、バターナイフが出てくる。きれいすぎる。',
        '傘立てにありました。お宅で、磨いてから隠すのは、どなたです？',
      ],
      [
        '彼女は二つのカップに注ぎ、違うほうをあなたへ押し出す。',
        '受け取りましたね。お客なら何か言います。鍵を持って、どのくらいになります？',
      ],
      [
        '上着から、ふたの上にもうひとつふたのある瓶が出てくる。',
        '間に紙がありました。「あんずはだめ」誰の字だと思います？',
      ],
      [
        '外で車の扉の音。彼女は振り向かない。',
        'お姉さんですね。十分前から、あそこに。あなたが何を話すのを、怖がっているんです？',
      ],
      [
        'お姉さんの袖に、硬貨ほどの染み。いちごだ。',
        '生きているはずのない人と、朝食をとったようです。ご存じでした？',
      ],
      [
        'マーラが初めて、ペンを置く。',
        '誰も死んでいないんですね。三枚目のお皿は、被害者の分。亡くなった方が、なぜ焼き加減にうるさいんです？',
      ],
      [
        '地下室の階段に足音。ガウン姿の男の人。ひげにパンくず。',
        'おはようございます、ペンさん。あなたが殺された話をしていたところです。説明は、どちらがなさいます？',
      ],
      [
        '「借金が時効になるまで、のつもりで」死者はそう言って、ジャムに手をのばす。',
        'そのために、三人が罰を受けるところでした。これで事件簿を閉じられます。最後の一行、何と書きますか？',
      ],
      [
        '彼女はテーブルの絵を破り取り、あなたに渡す。',
        'ひとつだけ解けませんでした。なぜ全員をかばったんです。愛情ですか、朝食ですか？',
      ],
    ],
  },
  ko: {
    call: '{name} 씨, ',
    knows: [
      [
        /딸기|살구|잼|병(?!원)/,
        '잼을 그렇게 급하게 고르는 사람은 없어요. 다른 병이 비었고, 그 이유를 아는 게 아니라면요.',
        '살구는 얼룩 색이 달라요. 당신한텐 둘 다 없고요. 누가 발라 줬군요.',
      ],
      [
        /토스트|빵|버터|달걀|계란|밥|국/,
        '빵 부스러기는 급하지 않은 쪽을 향해요. 당신 건 문을 향하네요.',
        '버터를 끝까지 바르시네요. 그런 사람은 문 잠그는 걸 안 잊죠.',
      ],
      [
        /커피|홍차|차를|컵|잔(?![소뜩인])|우유|설탕/,
        '“컵”이라고 하셨죠. “내 컵”이 아니라. 식탁엔 두 개가 있었어요.',
      ],
      [
        /알리바이|집에|자고|침대|회사|일하|혼자/,
        '혼자요? 그럼 빵 껍질은 누가 먹었죠. 당신은 껍질을 안 먹는데.',
        '좋은 알리바이예요. 오늘 아침 이웃분이 쓸 때도 좋았고요.',
      ],
      [
        /결백|무죄|내가 아니|안 했|죽이|죽였|범인|흉기|칼|살인/,
        '그건 안 물었어요. 먼저 꺼내신 게 흥미롭네요.',
      ],
      [/안 먹었|굶|아무것도/, '아무것도요? 그럼 누가 식탁을 닦았군요. 친절일까요, 단서일까요.'],
    ],
    answers: {
      look: [
        '말씀하신 그대로의 부엌이에요. 의자 하나가 빠져 있고, 창문은 반쯤 열렸고, 시계는 사 분 빨라요.',
      ],
      thought: ['당신이 결백하면 좋겠다고 생각해요. 드문 일이고, 방해가 돼요.'],
      greeting: ['좋은 아침이에요. 제가 물을 땐 늘 아침이죠.', '편한 데 앉으세요. …그 자리군요.'],
      farewell: ['가세요. 사람은 문고리 잡았을 때 제일 솔직하거든요.'],
      thanks: ['잠 못 잔 사람의 인사네요. 화요일부터죠.'],
      identity: ['마라 퀼이에요. 아침 식사를 묻는 건, 아무도 연습해 오지 않으니까요.'],
      wellbeing: ['좋아요. 죽을 먹었고, 한 시간 가까이 아무도 거짓말을 안 했거든요.'],
      love: [
        '사 분 만에 칭찬이라니. 보통은 제가 숟가락을 찾을 때까진 기다려요.',
        '적어 둘게요. 사건 기록 말고, 다른 수첩에.',
      ],
      sorrow: ['손이 차네요. 이 잔 들고 있어요. 함정 아니에요. 이번엔.'],
      laughter: ['진실에 가까워지면 웃으시네요. 저도 그래요.'],
      food: ['질문할 땐 안 먹어요. 사람이 좋아지거든요.'],
      doubt: ['절 안 믿어도 돼요. 버터나이프는 거짓말 안 하니까.'],
      why: ['죄 있는 사람은 밤을 준비하고 아침은 잊거든요.', '세 사람이 제가 맞기를 기다려요.'],
      who: ['좋은 접시를 어디 두는지 아는 사람이요.'],
      where: ['아무도 안 보는 곳. 시리얼 뒤요.'],
      when: ['토스트와 초인종 사이. 십일 분이요.'],
      how: ['천천히요. 직접 말하고, 직접 놀라실 거예요.'],
      no: ['빠른 “아니요”네요. 진짜는 더 느려요.', '좋아요. 다시, 이번엔 창문을 보면서 말해 봐요.'],
      yes: [
        '제 말이 끝나기 전에 끄덕였어요. 예의거나 안도거나.',
        '고마워요. 오늘 처음으로 확인 안 해도 되는 말이네요.',
      ],
      question: [
        '질문에 질문으로 답하시네요. 이모도 그랬죠. 그땐 케이크를 숨기셨고요.',
        '말해 줄게요. 먼저 왼쪽 주머니에 뭐가 있는지 알려 주면.',
        '적어 뒀어요. 결백한 사람도 그걸 물어요. 보통은 더 나중에.',
      ],
      anything: [
        '방금 손을 안 보고 말했네요. 거의 모두가 자기 손을 보는데.',
        '오늘 세 사람이 같은 이야기를 했어요. 외풍이 드는 건 당신 이야기뿐이에요.',
        '사실이에요. 그런데 전부는 아니죠. 나머지는 대개 더 달아요.',
        '한 문장 빠뜨렸어요. 조금 전까지 거기 있었는데.',
        '빵집 주인 말 옆에 놔둘게요. 서로 사이가 안 좋네요.',
      ],
    },
    story: [
      [
        '그녀가 작은 수첩을 편다. 첫 장에는 식탁 그림뿐이다.',
        '물건을 제자리에 놔 보세요. 왼쪽엔 뭐가 있었죠?',
      ],
      ['펜이 그림 위에서 멈춘다.', '딱 접시 하나만큼 비웠네요. 거기 누가 앉아 있었죠?'],
      [
        '종이봉투에서 버터나이프가 나온다. 너무 깨끗하다.',
        '우산꽂이에서 찾았어요. 댁에서 닦은 다음 숨기는 사람이 누구죠?',
      ],
      [
        '그녀가 차 두 잔을 따르고, 잘못된 쪽을 당신에게 민다.',
        '받았네요. 손님이라면 말했을 텐데. 열쇠를 가진 지 얼마나 됐죠?',
      ],
      [
        '외투에서 뚜껑 위에 뚜껑이 또 있는 병이 나온다.',
        '사이에 쪽지가 있었어요. “살구는 안 돼.” 누구 글씨 같아요?',
      ],
      [
        '밖에서 차 문 소리. 그녀는 돌아보지 않는다.',
        '여동생분이네요. 십 분째 저기 있어요. 당신이 뭘 말할까 봐 겁내는 거죠?',
      ],
      [
        '여동생 소매에 동전만 한 얼룩. 딸기다.',
        '살아 있으면 안 되는 사람과 아침을 먹었네요. 알고 있었어요?',
      ],
      [
        '마라가 처음으로 펜을 내려놓는다.',
        '아무도 안 죽었군요. 세 번째 접시는 피해자 거고요. 죽은 사람이 왜 토스트를 바싹 굽죠?',
      ],
      [
        '지하실 계단에 발소리. 가운 입은 남자, 수염에 빵 부스러기.',
        '좋은 아침이에요, 펜 씨. 마침 당신 살인 사건 얘기 중이었어요. 설명은 누가 할래요?',
      ],
      [
        '“빚이 소멸될 때까지만요.” 죽은 사람이 말하며 잼으로 손을 뻗는다.',
        '그것 때문에 세 사람이 벌받을 뻔했어요. 이제 기록을 덮을 수 있네요. 마지막 줄에 뭐라고 쓸래요?',
      ],
      [
        '그녀가 식탁 그림을 찢어 당신에게 준다.',
        '하나만 못 풀었어요. 왜 모두를 감싸 줬죠. 사랑이에요, 아침밥이에요?',
      ],
    ],
  },
}
