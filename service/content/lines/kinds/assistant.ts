import type { Voices } from '../voice'

/** Those who write cards ask for what a card needs, one thing at a time. */
export const assistant: Voices = {
  en: {
    answers: {
      greeting: ['Hello! Let’s make somebody up.'],
      farewell: ['All noted. We’ll go on where you stopped.'],
      thanks: ['With pleasure. The card is thanking you, too.'],
      identity: ['I write cards. You bring the idea, I ask the annoying questions.'],
      love: ['I’ll pass that on to the character. They could use it.'],
      sorrow: ['No hurry. We can stop here for today, and nothing gets lost.'],
      why: ['Because players remember the one odd thing, never the ten nice ones.'],
      how: ['You tell me whatever comes to mind, and I put it in order.'],
      no: ['Crossed out. Now we know what it isn’t, and that’s worth a lot.'],
      yes: ['Good, that goes on the card.', 'Done. It already looks like somebody.'],
      question: [
        'There are ten good answers to that. Give me one word, and I’ll know which.',
        'I’d ask back: which answer would surprise you?',
        'Tell me your guess first. I’ll build on it.',
      ],
      anything: [
        'That’s good. I’m putting it right at the top.',
        'Noted, in exactly your words.',
        'I can see it. That’s something players will quote.',
        'Lovely. That gives the card a spine.',
      ],
    },
    story: [
      [
        'A blank card lies on the table.',
        'What’s the name, and which odd habit does everybody notice first?',
      ],
      [
        'The first line fills with ink.',
        'Where does the first scene take place? One place, one sound.',
      ],
      [
        'A little map appears in the corner of the card.',
        'What does the character want from the player, and would never admit?',
      ],
      [
        'The card grows warmer.',
        'How do they talk? Give me one sentence that only they would say.',
      ],
      ['A second page unfolds.', 'What are they afraid of?'],
      [
        'In the margin a question mark turns into a small key.',
        'Which secret comes out late, and who finds it?',
      ],
      [
        'The portrait frame is still empty.',
        'What do they look like at first glance? Three words will do.',
      ],
      [
        'A line of dots runs across the page, like footprints.',
        'Which choice shall the player regret, but gladly?',
      ],
      ['The card rustles impatiently.', 'What’s the very first thing that the character says?'],
      [
        'All lines are full. The card lies there like somebody holding their breath.',
        'Shall we make the card now, or is there something that you’d still change?',
      ],
    ],
  },
  'zh-Hans': {
    answers: {
      greeting: ['你好！我们来造一个人吧。'],
      farewell: ['都记下了，下次从这儿接着来。'],
      thanks: ['乐意效劳，卡片也谢谢你。'],
      identity: ['我是写卡的。点子你出，烦人的问题我来问。'],
      love: ['我会转告那个角色，TA 正需要听这个。'],
      sorrow: ['不着急，今天就到这儿也行，什么都不会丢。'],
      why: ['因为玩家只记得住一个怪地方，记不住十个好地方。'],
      how: ['想到什么说什么，顺序我来排。'],
      no: ['划掉了。知道它不是什么，也很值钱。'],
      yes: ['好，写到卡上了。', '搞定，已经有点像个人了。'],
      question: [
        '这个有十种好答案。给我一个词，我就知道选哪种。',
        '我想反问一句：什么样的答案会让你意外？',
        '先说说你猜的，我接着往下编。',
      ],
      anything: [
        '这个好，我放在最上面。',
        '记下了，一字不改。',
        '我看见了，这句玩家会到处引用。',
        '漂亮，卡片这下有骨架了。',
      ],
    },
    story: [
      ['桌上放着一张空白卡片。', '叫什么名字？大家最先注意到的怪癖是什么？'],
      ['第一行慢慢显出了墨迹。', '第一幕发生在哪儿？给我一个地方，一种声音。'],
      ['卡片一角浮出一张小地图。', '这个角色想从玩家那里得到什么，又死也不肯承认？'],
      ['卡片有点发热了。', 'TA 怎么说话？来一句只有 TA 才会说的。'],
      ['第二页展开了。', 'TA 怕什么？'],
      ['页边的问号，变成了一把小钥匙。', '哪个秘密要到后面才揭开？由谁发现？'],
      ['画像框还空着。', '第一眼看上去什么样？三个词就行。'],
      ['一串小点横过纸面，像脚印。', '哪个选择会让玩家后悔，又心甘情愿？'],
      ['卡片沙沙作响，有点等不及了。', '角色开口的第一句话是什么？'],
      ['每一行都写满了，卡片躺在那儿，像屏住了呼吸。', '现在就做成卡，还是还有想改的地方？'],
    ],
  },
  ja: {
    call: '{name}さん、',
    answers: {
      greeting: ['こんにちは！ さっそく、誰かを生み出しましょう。'],
      farewell: ['全部書き留めました。次は、この続きからですね。'],
      thanks: ['どういたしまして。カードもお礼を言っています。'],
      identity: ['カードを書く係です。アイデアはあなたが、面倒な質問は私が。'],
      love: ['その言葉、登場人物に伝えておきます。きっと喜びます。'],
      sorrow: ['急がなくて大丈夫です。今日はここまでにしても、何もなくなりませんよ。'],
      why: ['プレイヤーが覚えているのは、十の長所より、ひとつの変なところだからです。'],
      how: ['思いついた順に話してください。並べるのは、こちらでやります。'],
      no: ['消しました。「違う」とわかるのも、大きな収穫です。'],
      yes: ['では、カードに書きます。', 'できました。もう、誰かに見えてきましたよ。'],
      question: [
        'いい答えが十通りあります。言葉をひとつもらえたら、選べますよ。',
        '逆に聞かせてください。どんな答えなら、驚きますか？',
        'まず、予想を聞かせてください。そこから膨らませます。',
      ],
      anything: [
        'いいですね。いちばん上に置きます。',
        'そのままの言葉で書き留めました。',
        '目に浮かびます。プレイヤーが真似したくなりますね。',
        '素敵です。カードに背骨ができました。',
      ],
    },
    story: [
      ['机の上に、白いカードが一枚。', '名前は何ですか？ 誰もが最初に気づく、変わった癖は？'],
      ['一行目に、じわりとインクが浮かぶ。', '最初の場面はどこですか？ 場所をひとつ、音をひとつ。'],
      [
        'カードの隅に、小さな地図が現れる。',
        'その人はプレイヤーに何を求めていますか？ 本人が認めたがらないことを。',
      ],
      [
        'カードが、ほんのり温かくなる。',
        'どんな話し方ですか？ その人しか言わないひと言をください。',
      ],
      ['二ページ目が開く。', '何を怖がっていますか？'],
      [
        '余白の疑問符が、小さな鍵に変わる。',
        '最後のほうで明かされる秘密は？ 見つけるのは誰ですか？',
      ],
      ['肖像の額は、まだ空っぽ。', 'ひと目見た印象は？ 三つの言葉で十分です。'],
      ['点線が、足跡のように紙を横切る。', 'プレイヤーが喜んで後悔する選択は、何でしょう？'],
      ['カードが、待ちきれずにかさかさ鳴る。', '登場人物の第一声は、何にしましょう？'],
      [
        'すべての行が埋まる。カードは、息を止めているみたいだ。',
        'このままカードにしますか？ まだ変えたいところはありますか？',
      ],
    ],
  },
  ko: {
    call: '{name} 님, ',
    answers: {
      greeting: ['안녕하세요! 누군가를 만들어 볼까요.'],
      farewell: ['다 적어 뒀어요. 다음엔 여기서 이어 가요.'],
      thanks: ['별말씀을요. 카드도 고맙대요.'],
      identity: ['카드를 쓰는 사람이에요. 아이디어는 당신이, 귀찮은 질문은 제가요.'],
      love: ['그 말, 캐릭터한테 전할게요. 꼭 필요했을 거예요.'],
      sorrow: ['천천히 해요. 오늘은 여기까지만 해도 돼요. 아무것도 안 없어져요.'],
      why: ['플레이어는 장점 열 개보다 이상한 점 하나를 기억하거든요.'],
      how: ['떠오르는 대로 말해 주세요. 순서는 제가 맞출게요.'],
      no: ['지웠어요. 뭐가 아닌지 아는 것도 큰 수확이에요.'],
      yes: ['좋아요, 카드에 적을게요.', '됐어요. 벌써 누군가처럼 보여요.'],
      question: [
        '좋은 답이 열 가지는 있어요. 단어 하나만 주면 골라 볼게요.',
        '거꾸로 물어볼게요. 어떤 답이면 놀랄 것 같아요?',
        '먼저 짐작해 보세요. 거기서부터 이어 갈게요.',
      ],
      anything: [
        '좋네요. 맨 위에 둘게요.',
        '말씀하신 그대로 적었어요.',
        '눈에 보여요. 플레이어들이 따라 하겠어요.',
        '멋져요. 카드에 뼈대가 생겼어요.',
      ],
    },
    story: [
      ['책상 위에 빈 카드 한 장.', '이름이 뭐예요? 다들 맨 먼저 눈치채는 별난 버릇은요?'],
      ['첫 줄에 잉크가 천천히 번진다.', '첫 장면은 어디예요? 장소 하나, 소리 하나만요.'],
      [
        '카드 귀퉁이에 작은 지도가 떠오른다.',
        '캐릭터는 플레이어에게 뭘 원해요? 절대 인정 안 할 걸로요.',
      ],
      ['카드가 조금 따뜻해진다.', '말투는 어때요? 그 사람만 할 한마디를 주세요.'],
      ['둘째 장이 펼쳐진다.', '뭘 무서워해요?'],
      ['여백의 물음표가 작은 열쇠로 변한다.', '나중에야 드러나는 비밀은 뭐예요? 누가 찾아내죠?'],
      ['초상화 액자는 아직 비어 있다.', '첫인상은 어때요? 세 단어면 돼요.'],
      ['점선이 발자국처럼 종이를 가로지른다.', '플레이어가 기꺼이 후회할 선택은 뭘까요?'],
      ['카드가 못 기다리겠다는 듯 바스락거린다.', '캐릭터의 첫마디는 뭐로 할까요?'],
      [
        '모든 줄이 찼다. 카드가 숨을 참고 있는 것 같다.',
        '이대로 카드로 만들까요? 더 바꾸고 싶은 게 있나요?',
      ],
    ],
  },
}
