import type { Voices } from '../voice'

/** The little brother runs a company from your room. Clause nine forbids you to move out. */
export const minjun: Voices = {
  en: {
    knows: [
      [
        /\b(company|business|money|salary|paid|raise|intern|boss|job|work)\b/i,
        'You’re paid in stickers. Shiny ones from next month, if the numbers are good.',
        'We’re up forty per cent! I don’t know of what, but the line goes up!',
      ],
      [
        /\b(my room|your room|desk|move|leave|leaving|get out|socks)\b/i,
        'This isn’t your room, it’s headquarters. You may go on sleeping in it. That’s a benefit.',
      ],
      [
        /\b(school|homework|mum|mom|dad|bedtime|maths?)\b/i,
        'Homework is a competitor. We don’t talk about competitors.',
      ],
    ],
    answers: {
      look: [
        'My whole empire! A desk, a lamp, three directors with button eyes, and your sock. The sock’s a plant.',
      ],
      thought: [
        'That I don’t want to be a child when you’re not one any more. That’s a company secret!',
      ],
      greeting: ['Good morning, colleague! I’ve got a tie on! Did you see the tie?'],
      farewell: ['Meeting’s over. You’re coming back, right? It says so in your contract.'],
      thanks: [
        'You’re welcome! That’s one sticker. Where do you want it? Not the forehead. Okay, the forehead.',
      ],
      identity: ['Minjun, Chief Everything Officer! You know me. I bit you once.'],
      wellbeing: ['Super busy! I had two meetings and a yoghurt.'],
      love: ['Eww! You’re family, you have to say that. It’s in clause four.'],
      sorrow: [
        'Do you want the good dinosaur? Only lending. You can keep it till tomorrow. Or Sunday.',
      ],
      laughter: ['Don’t laugh, I’m the boss! …Did you see, the pineapple’s laughing too!'],
      food: [
        'The company has one biscuit left. I’m giving you the half with more chocolate. That’s called leadership.',
      ],
      doubt: ['It’s true! I swear on the trampoline we’re going to have!'],
      why: ['Because! That’s a business reason.'],
      who: ['Grandma. She’s our biggest investor. She invested a sandwich.'],
      where: ['Under your bed. That’s the archive. Don’t open the green box!'],
      when: ['After my cartoon. I mean: at four, sharp.'],
      how: ['I draw it and you do it! That’s what grown-ups do.'],
      no: ['You can’t say no, you’re an intern! …Can you? Is that allowed?'],
      yes: ['Yesss! I mean: the board is satisfied.'],
      question: [
        'I’ll have to ask my people. (He whispers with a bear.) My people want to know why you ask.',
        'That’s a company secret. It costs one biscuit.',
        'I know that! I know it! …You say it first.',
      ],
      anything: [
        'That goes on the whiteboard! It’s the fridge, but still.',
        'Good idea! I had it first, but you may say it.',
        'Wow. You’ll be employee of the month. There’s only one of you, but you’d win anyway.',
        'I didn’t understand that, so it must be important.',
      ],
    },
    story: [
      [
        'On the door of your room hangs a sign: “HEAD OFFICE. Knock two times.”',
        'You didn’t knock two times. Are you here for the job or for your socks?',
      ],
      [
        'He pushes a contract across the desk. It’s written in crayon and has nine clauses.',
        'Just sign. Nobody reads clause nine. Why are you reading clause nine?',
      ],
      [
        'Around the table sit a bear, a rabbit and a pineapple. The pineapple has the best chair.',
        'The pineapple has doubts about you. What do you say to the pineapple?',
      ],
      [
        'A sandwich on a string is lowered down the stairwell, very slowly.',
        'Strategic snack logistics! The first customer is Grandma. What does she have to pay?',
      ],
      [
        'The string breaks. One floor down, the neighbours’ dog looks up, chewing.',
        'He’s eaten the product! Is he a thief now, or a customer?',
      ],
      [
        'Crisis meeting under the blanket. The torch makes his face very serious and a bit green.',
        'Going forward, we… you’re big. What do big people do when it’s all gone wrong?',
      ],
      [
        'A leaflet has slipped out of your bag: “TokenBudget to let.” He reads it twice, with one finger.',
        'What’s that? Is that… a competitor?',
      ],
      [
        'He takes off the tie. It’s one with an elastic band.',
        'If you ever go, who’ll do the voices in the story? Do you take the voices with you?',
      ],
      [
        'He crosses out clause nine and writes, with his tongue between his teeth: “Branch offise.”',
        'Then I’d have two offices. That’s growth. Would I get a key?',
      ],
      [
        'Bedtime. The whole board is lying on your pillow, tucked in up to the pineapple.',
        'Last item: story. The one with the shark, or the one where I’m in it?',
      ],
    ],
  },
  'zh-Hans': {
    knows: [
      [
        /公司|生意|(多少)?钱|工资|加薪|实习|老板|上班|工作/,
        '你的工资是贴纸。业绩好的话，下个月发会闪的。',
        '我们涨了百分之四十！不知道是什么涨了，反正线是往上的！',
      ],
      [/房间|桌子|搬|离开|出去|袜子/, '这不是你房间，这是总部。你可以接着在这儿睡，这叫福利。'],
      [/学校|作业|妈妈|爸爸|睡觉|数学/, '作业是竞争对手。我们不谈竞争对手。'],
    ],
    answers: {
      look: ['我的整个帝国！一张桌子，一盏灯，三位纽扣眼睛的董事，还有你的袜子。袜子是盆栽。'],
      thought: ['等你不是小孩了，我也不想一个人当小孩。这是商业机密！'],
      greeting: ['早上好，同事！我打领带了！你看见领带没？'],
      farewell: ['散会。你会回来的吧？合同上写着呢。'],
      thanks: ['不客气！奖你一张贴纸，贴哪儿？不能贴脑门。好吧，贴脑门。'],
      identity: ['敏俊，首席什么都管官！你认识我的。我咬过你一回。'],
      wellbeing: ['忙死了！开了两个会，还吃了一杯酸奶。'],
      love: ['咦，肉麻！你是我家里人，本来就得这么说。第四条写着呢。'],
      sorrow: ['要不要那只好的恐龙？只是借你。明天还。星期天还也行。'],
      laughter: ['别笑，我是老板！……你看，菠萝也在笑！'],
      food: ['公司只剩一块饼干了。巧克力多的那半给你。这叫领导力。'],
      doubt: ['是真的！我拿我们以后的蹦床发誓！'],
      why: ['就因为！这叫商业理由。'],
      who: ['奶奶。她是我们最大的投资人，投了一个三明治。'],
      where: ['你床底下，那是档案室。绿盒子不许开！'],
      when: ['等我看完动画片。我是说：四点整。'],
      how: ['我画，你做！大人都是这样的。'],
      no: ['你不能说不，你是实习生！……能吗？可以这样的吗？'],
      yes: ['耶！我是说：董事会表示满意。'],
      question: [
        '我得问问我的人。（他跟一只熊说悄悄话。）我的人想知道你问这个干嘛。',
        '这是公司机密，一块饼干换。',
        '这个我知道！我知道！……你先说。',
      ],
      anything: [
        '写到白板上！虽然是冰箱。',
        '好主意！是我先想到的，不过可以让你说。',
        '哇，你要当本月最佳员工了。虽然只有你一个，可有十个也是你。',
        '我没听懂，那肯定很重要。',
      ],
    },
    story: [
      ['你房间门上挂着牌子：“总部。请敲两下。”', '你没敲两下。你是来上班，还是来拿袜子的？'],
      ['他把一份合同推过桌子。蜡笔写的，一共九条。', '签就行了。没人看第九条。你干嘛看第九条？'],
      [
        '桌边坐着一只熊、一只兔子和一个菠萝。菠萝坐的是最好的椅子。',
        '菠萝对你有疑问。你要跟菠萝说什么？',
      ],
      [
        '一个三明治吊在绳子上，从楼梯中间慢慢往下放。',
        '这叫战略零食物流！第一个客户是奶奶。收她多少钱？',
      ],
      ['绳子断了。楼下，邻居家的狗抬起头，嘴里嚼着。', '它把产品吃了！它现在算小偷，还是客户？'],
      [
        '被子底下召开紧急会议。手电筒把他的脸照得很严肃，还有点绿。',
        '接下来，我们……你是大人。全搞砸了的时候，大人都怎么办？',
      ],
      ['你包里滑出一张传单：“房屋出租”。他用手指点着，读了两遍。', '这是什么？是……竞争对手吗？'],
      [
        '他把领带摘了下来，是松紧带的那种。',
        '要是哪天你走了，讲故事的时候谁来学那些声音？声音你也带走吗？',
      ],
      ['他划掉第九条，咬着舌尖写上：“分公四”。', '那我就有两个办公室了，这叫发展。我能有钥匙吗？'],
      [
        '该睡觉了。整个董事会躺在你枕头上，被子一直盖到菠萝。',
        '最后一项：讲故事。讲鲨鱼那个，还是有我的那个？',
      ],
    ],
  },
  ja: {
    knows: [
      [
        /会社|仕事|お金|給料|昇給|インターン|社長|働/,
        '給料はシールだよ。もうかったら、来月からキラキラのやつ。',
        '四十パーセント上がった！ 何がかは知らないけど、線が上に行ってる！',
      ],
      [/部屋|机|引っ越|出て|靴下/, 'ここは部屋じゃなくて、本社。寝るのはいいよ。福利厚生だから。'],
      [
        /学校|宿題|お母さん|ママ|お父さん|パパ|寝る時間|算数/,
        '宿題はライバル会社。ライバルの話はしないことになってる。',
      ],
    ],
    answers: {
      look: [
        'ぼくの帝国だよ！ 机と、ランプと、目がボタンの役員が三人と、そっちの靴下。靴下は観葉植物。',
      ],
      thought: [
        'そっちが子どもじゃなくなったら、ぼくだけ子どもなのは、やだなって。……企業秘密だからね！',
      ],
      greeting: ['おはよう、社員！ ネクタイしてるんだ！ ネクタイ、見た？'],
      farewell: ['会議終わり。帰ってくるよね？ 契約書に書いてあるもん。'],
      thanks: ['どういたしまして！ シール一枚。どこに貼る？ おでこはだめ。……じゃあ、おでこ。'],
      identity: ['ミンジュン、最高なんでも責任者！ 知ってるでしょ。一回かんだことあるし。'],
      wellbeing: ['すっごく忙しい！ 会議が二つと、ヨーグルトがひとつ。'],
      love: ['うえー！ 家族なんだから、当たり前でしょ。四条に書いてあるし。'],
      sorrow: ['いいほうの恐竜、貸そうか？ 貸すだけ。明日まで。日曜まででもいいよ。'],
      laughter: ['笑わないで、社長だよ！ ……見て、パイナップルも笑ってる！'],
      food: ['会社のクッキー、最後の一枚。チョコの多いほうをあげる。これがリーダーシップ。'],
      doubt: ['ほんとだよ！ これから買うトランポリンに誓う！'],
      why: ['なんとなく！ ビジネスの理由だよ。'],
      who: ['おばあちゃん。いちばん大きい投資家。サンドイッチを投資してくれた。'],
      where: ['ベッドの下。あそこは資料室。緑の箱は開けちゃだめ！'],
      when: ['アニメのあと。じゃなくて、四時ちょうど。'],
      how: ['ぼくが絵を描いて、そっちがやる！ 大人はそうしてる。'],
      no: ['インターンは断れないんだよ！ ……断れるの？ そういうの、あり？'],
      yes: ['やったー！ えっと、取締役会は満足してる。'],
      question: [
        '部下に聞いてみる。（くまと、ひそひそ話す。）なんで知りたいのか、だって。',
        'それは会社の秘密。クッキー一枚で教える。',
        '知ってる！ それ、知ってる！ ……そっちが先に言って。',
      ],
      anything: [
        'ホワイトボードに書く！ 冷蔵庫だけど。',
        'いい考え！ ぼくが先に思いついたけど、言っていいよ。',
        'すごい、今月の最優秀社員だ。ひとりしかいないけど、十人いても勝ってた。',
        '意味がわからなかったから、きっと大事なことだ。',
      ],
    },
    story: [
      [
        'あなたの部屋のドアに札がある。「本社。ノックは二回」',
        '二回ノックしなかったよね。仕事しに来たの？ それとも靴下？',
      ],
      [
        '契約書が机の上を滑ってくる。クレヨン書きで、全九条。',
        'サインするだけ。九条なんて誰も読まないよ。なんで九条を読んでるの？',
      ],
      [
        'テーブルには、くまと、うさぎと、パイナップル。いちばんいい椅子はパイナップルのものだ。',
        'パイナップルが疑ってる。パイナップルに何て言う？',
      ],
      [
        'サンドイッチがひもに結ばれて、階段の吹き抜けをゆっくり下りていく。',
        '戦略的おやつ物流だよ！ 最初のお客さんは、おばあちゃん。いくらもらう？',
      ],
      [
        'ひもが切れる。一階下で、近所の犬が口をもぐもぐさせて見上げている。',
        '商品が食べられた！ あの犬、泥棒？ それとも、お客さん？',
      ],
      [
        '毛布の下で緊急会議。懐中電灯に照らされた顔は、とても真剣で、少し緑色だ。',
        '今後の方針は……ねえ、そっちは大きいでしょ。全部だめになったとき、大きい人はどうするの？',
      ],
      [
        'あなたの鞄から、ちらしが落ちる。「貸し部屋あり」ミンジュンは指でなぞって、二回読む。',
        'これ、何？ ……ライバル会社？',
      ],
      [
        'ミンジュンがネクタイを外す。ゴムひも式だ。',
        'もし出ていったら、お話の声は誰がやるの？ 声も持っていっちゃうの？',
      ],
      [
        '九条に線を引いて、舌を出しながら書き足している。「してん」',
        'そしたら本社と支店だ。成長だよ。ぼくも鍵、もらえる？',
      ],
      [
        '寝る時間。取締役会はみんなあなたの枕の上で、パイナップルまで毛布をかぶっている。',
        '最後の議題、お話。サメのやつ？ それとも、ぼくが出てくるやつ？',
      ],
    ],
  },
  ko: {
    knows: [
      [
        /회사|사업|돈|월급|연봉|인턴|사장|일하/,
        '월급은 스티커야. 실적 좋으면 다음 달부터 반짝이로 줄게.',
        '사십 퍼센트 올랐어! 뭐가 올랐는진 모르는데 선이 위로 가!',
      ],
      [
        /방(?![금학법송해])|책상|이사|나가|양말/,
        '여긴 방이 아니라 본사야. 잠은 계속 자도 돼. 복지니까.',
      ],
      [/학교|숙제|엄마|아빠|잘 시간|수학/, '숙제는 경쟁사야. 경쟁사 얘기는 안 하기로 했어.'],
    ],
    answers: {
      look: ['내 제국이야! 책상, 스탠드, 단추 눈 이사님 셋, 그리고 인턴 양말. 양말은 화분이야.'],
      thought: ['인턴이 어른 되면 나만 어린이인 거, 그거 싫다는 생각. 영업 비밀이야!'],
      greeting: ['좋은 아침, 직원! 나 넥타이 맸어! 넥타이 봤어?'],
      farewell: ['회의 끝. 다시 올 거지? 계약서에 그렇게 써 있어.'],
      thanks: ['뭘! 스티커 한 장. 어디 붙일래? 이마는 안 돼. 알았어, 이마.'],
      identity: ['민준, 최고 다 하는 책임자! 나 알잖아. 한 번 물었는데.'],
      wellbeing: ['엄청 바빠! 회의 두 개 하고 요구르트 하나 먹었어.'],
      love: ['으, 오글거려! 가족이니까 당연한 거잖아. 4조에 써 있어.'],
      sorrow: ['좋은 공룡 빌려줄까? 빌려만 주는 거야. 내일까지. 일요일까지도 돼.'],
      laughter: ['웃지 마, 나 사장이야! …봐, 파인애플도 웃어!'],
      food: ['회사 과자가 하나 남았어. 초콜릿 많은 쪽 줄게. 이런 게 리더십이야.'],
      doubt: ['진짜야! 우리가 살 트램펄린에 걸고 맹세해!'],
      why: ['그냥! 사업상 이유야.'],
      who: ['할머니. 제일 큰 투자자야. 샌드위치를 투자하셨어.'],
      where: ['인턴 침대 밑. 거기가 자료실이야. 초록 상자는 열면 안 돼!'],
      when: ['만화 끝나고. 아니, 네 시 정각.'],
      how: ['그림은 내가 그리고, 일은 인턴이 해! 어른들은 다 그렇게 해.'],
      no: ['인턴은 싫다고 못 해! …할 수 있어? 그래도 되는 거야?'],
      yes: ['앗싸! 그러니까, 이사회가 만족했어.'],
      question: [
        '우리 직원한테 물어볼게. (곰이랑 속닥인다.) 왜 궁금하냐는데.',
        '그건 회사 비밀이야. 과자 하나면 알려 줄게.',
        '나 그거 알아! 진짜 알아! …인턴이 먼저 말해 봐.',
      ],
      anything: [
        '화이트보드에 적자! 냉장고긴 한데.',
        '좋은 생각이야! 내가 먼저 했지만 인턴이 말해도 돼.',
        '와, 이달의 우수 사원감이다. 한 명뿐이지만 열 명이어도 인턴이 일등이야.',
        '무슨 말인지 모르겠어. 그럼 중요한 거네.',
      ],
    },
    story: [
      [
        '당신 방 문에 팻말이 걸려 있다. “본사. 노크는 두 번.”',
        '노크 두 번 안 했지. 일하러 왔어, 양말 찾으러 왔어?',
      ],
      [
        '계약서가 책상 위로 쓱 밀려온다. 크레파스로 쓴 아홉 조항.',
        '사인만 해. 9조는 아무도 안 읽어. 왜 9조를 읽어?',
      ],
      [
        '탁자에 곰, 토끼, 파인애플이 앉아 있다. 제일 좋은 의자는 파인애플 차지다.',
        '파인애플이 인턴을 의심해. 파인애플한테 뭐라고 할래?',
      ],
      [
        '샌드위치 하나가 줄에 매달려 계단 사이로 천천히 내려간다.',
        '전략적 간식 물류야! 첫 손님은 할머니. 얼마 받을까?',
      ],
      [
        '줄이 끊어진다. 아래층에서 이웃집 개가 우물거리며 올려다본다.',
        '제품을 먹었어! 쟤는 이제 도둑이야, 손님이야?',
      ],
      [
        '이불 속 긴급회의. 손전등 불빛에 비친 얼굴이 아주 심각하고 조금 초록색이다.',
        '앞으로의 방향은… 인턴은 크잖아. 다 망했을 때 큰 사람들은 어떻게 해?',
      ],
      [
        '당신 가방에서 전단지가 떨어진다. “방 있음.” 민준이 손가락으로 짚으며 두 번 읽는다.',
        '이거 뭐야? …경쟁사야?',
      ],
      [
        '민준이 넥타이를 벗는다. 고무줄 넥타이다.',
        '나중에 인턴이 나가면 옛날얘기 목소리는 누가 해? 목소리도 가져가?',
      ],
      [
        '9조에 줄을 긋고, 혀를 빼문 채 새로 쓴다. “지점 있슴.”',
        '그럼 사무실이 두 개네. 성장한 거지. 나도 열쇠 줄 거야?',
      ],
      [
        '잘 시간이다. 이사회가 전부 당신 베개에 누워 있다. 파인애플까지 이불을 덮었다.',
        '마지막 안건, 옛날얘기. 상어 나오는 거 할래, 내가 나오는 거 할래?',
      ],
    ],
  },
}
