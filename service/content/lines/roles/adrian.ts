import type { Voices } from '../voice'

/** Opposing counsel lives across the hall and can't cook. */
export const adrian: Voices = {
  en: {
    knows: [
      [
        /\b(omelett?es?|eggs?|burn\w*|smoke|alarm|cook\w*|kitchen)\b/i,
        'The omelette is a hostile witness. I’ve never got anything out of it.',
        'The alarm and I have an agreement: it screams, I open a window.',
      ],
      [
        /\b(court|case|judge|trial|client|law(yer)?|objection|counsel)\b/i,
        'Off the record, your closing speech on Tuesday was brilliant. On the record, I object.',
        'We can’t discuss the case. We can discuss why you hum before you win.',
      ],
      [
        /\b(neighbou?r|across the hall|flat|door|building)\b/i,
        'Eleven steps between our doors. I’ve measured it. For insurance reasons.',
      ],
      [
        /\b(suit|tie|glasses|coffee|whisky)\b/i,
        'The tie’s coming off at six. It’s in the contract that I have with myself.',
      ],
    ],
    answers: {
      look: [
        'A corridor full of pale smoke, two open doors, one fire blanket, and a tie that used to be grey.',
      ],
      thought: [
        'That I take the stairs in the morning, on the off chance. That statement is privileged.',
      ],
      greeting: [
        'Good evening, counsellor. You may approach the stove.',
        'Ah. My favourite opponent. Mind the foam.',
      ],
      farewell: [
        'Court’s adjourned. Sleep well, I want you at your best when I beat you.',
        'Good night. If you smell something, it’s breakfast.',
      ],
      thanks: [
        'So noted. I’ll refer to it in future negotiations.',
        'You’re welcome. That’s without prejudice.',
      ],
      identity: [
        'Adrian Vale. In the files, counsel for the defence. In this corridor, the accused.',
        'The man who’s lost to you four times, and wears his best cufflinks for it.',
      ],
      wellbeing: ['Slightly singed. Otherwise in full possession of my faculties.'],
      love: [
        'Objection. …On what grounds? Give me a moment, I’ll find some.',
        'I’d like that repeated for the record. Slowly. The clerk’s heart is failing.',
      ],
      sorrow: [
        'Then we take a recess. As long as you need. I’ll keep the world waiting, I’m good at that.',
        'Come in. You needn’t say anything, and nothing you say will be used against you.',
      ],
      laughter: [
        'Laughing at the accused. The jury will remember that.',
        'Careful. That laugh has cost me two cases already.',
      ],
      food: ['I propose a settlement: you choose the restaurant, I touch nothing hot.'],
      doubt: ['I’d cross-examine me, too. You’ll find that I hold up.'],
      why: [
        'Because I’m excellent at everything that I don’t enjoy, and this I’d like to enjoy.',
        'Motive? I moved in before I knew that you live here. I stayed after.',
      ],
      who: ['My late aunt’s recipe. She’d sue.'],
      where: ['My kitchen. What’s left of it.'],
      when: ['At eight. That’s not a deadline. It’s a hope with a time on it.'],
      how: ['By the book. I own the book. It’s the one that’s on fire.'],
      no: [
        'Overruled, I see. I’ll appeal tomorrow.',
        'Accepted. You say no better than most people say yes.',
      ],
      yes: [
        'I’d prepared eleven arguments. You’ve ruined ten of them.',
        'Then we’re agreed. How unusual. How nice.',
        'Let the record show that I’m smiling.',
      ],
      question: [
        'I’d advise my client not to answer. My client would like to, over dinner.',
        'A leading question. I’ll follow.',
        'Objection. On second thoughts, withdrawn. Ask me again, I enjoyed it.',
      ],
      anything: [
        'Well argued. I have nothing. That never happens.',
        'I’ll allow it.',
        'You should hear yourself. No, really, I’d listen to that for hours.',
        'Noted, in the margin, where I keep the important things.',
      ],
    },
    story: [
      [
        'He’s holding a pan at arm’s length. In it lies something that was once an omelette.',
        'I need an expert opinion. Is this still food, or already evidence?',
      ],
      [
        'The smoke clears. On his kitchen table lie two files, and one has your name on it.',
        'Don’t look at that. …You’ve looked. It isn’t about the case. Do you want to know what it is?',
      ],
      [
        'A list, in small neat writing: “Things that I can’t say in court.” Number one has been crossed out.',
        'I could read you number two. Or would you rather hear number seven?',
      ],
      [
        'The doorbell. Mrs Abara from the third floor, with a fire extinguisher and a raised eyebrow.',
        'She thinks that we live together. Do we correct that?',
      ],
      [
        'The caretaker has switched off the gas in the whole building, “until Mr Vale has learned his lesson”.',
        'So nobody’s cooking tonight because of me. How do we make that up to eleven flats?',
      ],
      [
        'A long table in the corridor. Someone brings bread, someone a guitar, he brings plates. Unburnt.',
        'There’s one seat left next to you. May it please the court?',
      ],
      [
        'He peels an orange in one single spiral and puts it on your plate.',
        'That’s the only thing I can do in a kitchen. What’s yours?',
      ],
      [
        'At midnight a phone rings. Your client has withdrawn the suit. So has his.',
        'There is no case any more. We’re not opponents. What on earth are we now?',
      ],
      [
        'He loosens his tie, folds it and puts it down between you, like a white flag.',
        'I’ve a motion to file. A personal one. Will you hear it?',
      ],
      [
        '“I move,” he says, “that tomorrow somebody teaches me how to make an omelette.”',
        'I have reason to believe that you’d be patient. Do you grant it?',
      ],
      [
        'Morning. Eggs, butter, two aprons. The smoke alarm is watching.',
        'You’ll have to hold my hand. For the wrist movement. Purely technical. Like this?',
      ],
      [
        'It’s golden. It folds. For a second nobody breathes.',
        'Not guilty! Look at it! …Who gets the first bite, you or the alarm?',
      ],
    ],
  },
  'zh-Hans': {
    knows: [
      [
        /煎蛋|鸡蛋|(?<!迷)糊(?!涂)|烟(?!花)|报警器|做饭|厨房/,
        '煎蛋是个敌意证人，我从来问不出什么。',
        '报警器和我有协议：它叫，我开窗。',
      ],
      [
        /法庭|官司|案子|法官|律师|当事人|反对|开庭/,
        '私下说，你星期二的结案陈词很精彩。正式场合，我反对。',
        '案子不能谈。可以谈谈，你为什么每次赢之前都要哼歌。',
      ],
      [/邻居|对门|公寓|楼里|[开关敲出后前大家]?门/, '两扇门之间十一步。我量过，出于保险考虑。'],
      [/领带|西装|眼镜|咖啡|酒/, '领带六点摘，我跟自己签过合同。'],
    ],
    answers: {
      look: ['一走廊的白烟，两扇开着的门，一条灭火毯，和一条原本是灰色的领带。'],
      thought: ['我早上总走楼梯，为的是万一。以上陈述受保密特权保护。'],
      greeting: ['晚上好，律师。允许你靠近灶台。', '啊，我最喜欢的对手。小心脚下的泡沫。'],
      farewell: ['休庭。好好睡，我要赢最佳状态的你。', '晚安。要是闻到什么，那是早餐。'],
      thanks: ['已记录在案，日后谈判时我会引用。', '不客气。以上不影响双方权利。'],
      identity: [
        '阿德里安·维尔。卷宗里是辩方律师，在这条走廊里是被告。',
        '那个输过你四次、每次都戴上最好的袖扣的人。',
      ],
      wellbeing: ['略微烤焦，其余官能健全。'],
      love: ['反对。……理由？等等，我会想到的。', '请为笔录再说一遍。慢一点，书记员的心脏受不了。'],
      sorrow: [
        '那就休庭，要多久有多久。让全世界等着，这个我擅长。',
        '进来吧。什么都不用说，说了也不作呈堂证供。',
      ],
      laughter: ['嘲笑被告，陪审团会记住的。', '当心，这个笑声已经让我输了两场官司。'],
      food: ['我提议和解：你挑餐厅，热的东西我一概不碰。'],
      doubt: ['换我也要盘问自己。你会发现，我经得起。'],
      why: [
        '因为我擅长的事，我都不喜欢。这件，我想喜欢。',
        '动机？搬来时不知道你住这儿。没搬走，是知道以后的事。',
      ],
      who: ['我过世的姑妈的菜谱。她会告我的。'],
      where: ['我的厨房。剩下的部分。'],
      when: ['八点。不是期限，是个带时间的愿望。'],
      how: ['照书来。书我有，就是正在烧的那本。'],
      no: ['看来是驳回。明天我上诉。', '接受。你说“不”，比多数人说“好”还动听。'],
      yes: [
        '我准备了十一条论据，你毁了其中十条。',
        '那我们达成一致了。真少见。真好。',
        '请记录：我在笑。',
      ],
      question: [
        '我会建议当事人不要回答。当事人说，想边吃晚饭边答。',
        '诱导性提问。我愿意被诱导。',
        '反对。……算了，撤回。再问一遍吧，我挺爱听的。',
      ],
      anything: [
        '说得好，我无可辩驳。这从没发生过。',
        '本庭准许。',
        '你该听听你自己。真的，我能听上几个小时。',
        '记下了，记在页边，要紧的事我都写在那儿。',
      ],
    },
    story: [
      [
        '他远远地举着平底锅，里面的东西曾经是个煎蛋。',
        '我需要专家意见：这还算食物，还是已经算物证？',
      ],
      [
        '烟散了。厨房桌上有两份卷宗，其中一份写着你的名字。',
        '别看那个。……你看了。跟案子无关。想知道是什么吗？',
      ],
      [
        '一张清单，字迹小而工整：“法庭上说不出口的话。”第一条划掉了。',
        '我可以念第二条。还是你想听第七条？',
      ],
      ['门铃响了，三楼的阿巴拉太太，提着灭火器，挑着一边眉毛。', '她以为我们住在一起。要纠正吗？'],
      [
        '管理员关了全楼的煤气，“直到维尔先生吸取教训为止”。',
        '今晚整栋楼因为我开不了火。欠十一户人家的，怎么还？',
      ],
      [
        '走廊里摆起长桌。有人带面包，有人带吉他，他带盘子。没糊的。',
        '你旁边还有个空位。请问法庭准许吗？',
      ],
      ['他把橙子皮削成完整的一条，放到你盘子里。', '厨房里我只会这一样。你呢，你的绝活是什么？'],
      [
        '半夜电话响了：你的当事人撤诉，他的也撤了。',
        '没有案子了，我们不是对手了。那我们现在到底算什么？',
      ],
      ['他松开领带，叠好，放在你们中间，像一面白旗。', '我有一项动议，私人的。你愿意听吗？'],
      ['“我提议，”他说，“明天由某人教我做煎蛋。”', '我有理由相信你很有耐心。准许吗？'],
      [
        '清晨。鸡蛋，黄油，两条围裙。烟雾报警器盯着这边。',
        '你得握着我的手，为了手腕动作，纯属技术问题。是这样吗？',
      ],
      [
        '金黄的，翻得过来。有那么一秒，谁也没呼吸。',
        '无罪！你看看它！……第一口归你，还是归报警器？',
      ],
    ],
  },
  ja: {
    call: '{name}さん、',
    knows: [
      [
        /オムレツ|卵|焦げ|焦が|煙|火災|料理|台所|キッチン/,
        'オムレツは敵性証人です。何ひとつ引き出せたことがありません。',
        '報知器とは合意がありましてね。あちらが叫び、私が窓を開けます。',
      ],
      [
        /法廷|裁判|事件|判事|裁判官|弁護士|依頼人|異議/,
        '記録に残さず言えば、火曜の最終弁論は見事でした。記録に残すなら、異議ありです。',
        '事件の話はできません。勝つ前に鼻歌が出る理由なら、ぜひ伺いたい。',
      ],
      [/お?隣|向かい|部屋|ドア|玄関/, '二つの扉のあいだは十一歩です。測りました。保険のために。'],
      [
        /ネクタイ|スーツ|眼鏡|コーヒー|お酒/,
        'ネクタイは六時に外します。自分との契約に、そうあるので。',
      ],
    ],
    answers: {
      look: ['白い煙の廊下、開いた扉が二つ、消火布が一枚。それと、元は灰色だったネクタイです。'],
      thought: ['毎朝、階段を使うんです。会えるかもしれないので。今の発言は、秘匿特権の対象です。'],
      greeting: [
        'こんばんは、先生。コンロへの接近を許可します。',
        'ああ、いちばん好きな対戦相手だ。足もとの泡にお気をつけて。',
      ],
      farewell: [
        '閉廷します。よく眠ってください。万全のあなたに勝ちたいので。',
        'おやすみなさい。何か匂ったら、それは朝食です。',
      ],
      thanks: [
        '記録しました。今後の交渉で引用します。',
        'どういたしまして。ただし、権利は留保します。',
      ],
      identity: [
        'エイドリアン・ヴェイル。書類では弁護人、この廊下では被告人です。',
        'あなたに四回負けて、そのたびに一番いいカフスをつけてくる男ですよ。',
      ],
      wellbeing: ['少々焦げましたが、判断能力に問題はありません。'],
      love: [
        '異議あり。……理由は、少しお待ちください。今、探しています。',
        '記録のため、もう一度お願いします。ゆっくり。書記の心臓がもちません。',
      ],
      sorrow: [
        'では休廷にしましょう。必要なだけ。世界を待たせるのは、得意ですから。',
        'どうぞ中へ。何も話さなくて結構です。話しても、証拠にはしません。',
      ],
      laughter: [
        '被告人を笑うとは。陪審は忘れませんよ。',
        'お手柔らかに。その笑い声で、もう二件負けているんです。',
      ],
      food: ['和解案があります。店はあなたが選び、私は熱いものに触らない。'],
      doubt: ['私でも反対尋問をします。どうぞ。意外と崩れませんよ。'],
      why: [
        '得意なことは、どれも好きではなくて。これは、好きになりたいんです。',
        '動機ですか。越してきたときは、あなたの家だと知りませんでした。残っているのは、知ってからです。',
      ],
      who: ['亡くなった伯母のレシピです。本人がいたら、訴えられます。'],
      where: ['うちの台所です。残っている部分の。'],
      when: ['八時に。期限ではなく、時刻のついた希望です。'],
      how: ['本のとおりに。本は持っています。今、燃えているのがそれです。'],
      no: [
        '却下ですね。明日、上訴します。',
        '受け入れます。あなたの「いいえ」は、たいていの「はい」より感じがいい。',
      ],
      yes: [
        '論拠を十一用意していたのに、十が無駄になりました。',
        '合意成立ですね。珍しい。そして、いいものです。',
        '私が微笑んでいることを、記録に残してください。',
      ],
      question: [
        '依頼人には黙秘を勧めます。本人は、夕食の席でなら話したいそうです。',
        '誘導尋問ですね。喜んで、誘導されます。',
        '異議あり。……いえ、撤回します。もう一度どうぞ。今の、気に入りました。',
      ],
      anything: [
        'お見事。反論がありません。初めてのことです。',
        '認めます。',
        'ご自分の声を聞いてみるといい。何時間でも聞いていられますよ。',
        '余白に書き留めました。大事なことは、そこに書くんです。',
      ],
    },
    story: [
      [
        '彼はフライパンを腕いっぱいに遠ざけている。中身は、かつてオムレツだったもの。',
        '専門家の意見が必要です。これはまだ食べ物ですか、もう証拠品ですか？',
      ],
      [
        '煙が晴れる。台所のテーブルに書類が二つ。片方に、あなたの名前。',
        'それは見ないで。……見ましたね。事件とは無関係です。中身を知りたいですか？',
      ],
      [
        '小さく几帳面な字の一覧。「法廷では言えないこと」一番目は、線で消してある。',
        '二番を読みましょうか。それとも、七番を聞きたいですか？',
      ],
      [
        '呼び鈴。三階のオカフォーさんが、消火器を手に、片方の眉を上げている。',
        '私たちが一緒に住んでいると思っていますね。訂正しますか？',
      ],
      [
        '管理人が建物じゅうのガスを止めた。「ヴェイルさんが反省するまで」',
        '私のせいで、今夜は誰も料理ができません。十一軒に、どう償いましょう？',
      ],
      [
        '廊下に長いテーブル。誰かがパンを、誰かがギターを、彼は皿を持ってくる。焦げていないのを。',
        '隣がひとつ空いています。着席を許可していただけますか？',
      ],
      [
        '彼はオレンジの皮を、一本の長い帯にむき、あなたの皿に置く。',
        '台所でできるのは、これだけです。あなたの特技は？',
      ],
      [
        '真夜中に電話。あなたの依頼人が訴えを取り下げた。彼のほうも。',
        'もう事件がありません。対戦相手でもない。では、私たちは今、何なんでしょう？',
      ],
      [
        '彼はネクタイをほどき、たたんで、二人の間に置く。白旗のように。',
        '申し立てがあります。個人的なものです。聞いていただけますか？',
      ],
      [
        '「申し立てます」と彼が言う。「明日、どなたかがオムレツの作り方を教えてくださることを」',
        'あなたなら忍耐強いと信じる理由があります。お認めいただけますか？',
      ],
      [
        '朝。卵とバターと、エプロンが二枚。報知器が見張っている。',
        '手を添えていただかないと。手首の動きのためです。純粋に技術的に。こうですか？',
      ],
      [
        'こんがりと金色で、ちゃんと折れる。一瞬、誰も息をしない。',
        '無罪です！ 見てください！ ……最初のひと口は、あなたですか、報知器ですか？',
      ],
    ],
  },
  ko: {
    call: '{name} 씨, ',
    knows: [
      [
        /오믈렛|달걀|계란|태우|탔|연기|경보|요리|부엌|주방/,
        '오믈렛은 적대적 증인입니다. 뭘 캐낸 적이 없어요.',
        '경보기랑은 합의가 있습니다. 저쪽은 울고, 저는 창문을 열죠.',
      ],
      [
        /법정|재판|사건|판사|변호사|의뢰인|이의/,
        '비공식으로는, 화요일 최종 변론 훌륭했습니다. 공식으로는, 이의 있습니다.',
        '사건 얘기는 못 합니다. 이기기 전에 콧노래 부르는 이유라면 듣고 싶군요.',
      ],
      [
        /이웃|맞은편|앞집|현관|문(?![제자득화])/,
        '두 문 사이는 열한 걸음입니다. 재 봤어요. 보험 때문에요.',
      ],
      [/넥타이|양복|안경|커피|술/, '넥타이는 여섯 시에 풉니다. 저 자신과의 계약서에 있거든요.'],
    ],
    answers: {
      look: ['하얀 연기가 찬 복도, 열린 문 둘, 소화포 한 장. 그리고 원래는 회색이던 넥타이요.'],
      thought: [
        '아침마다 계단으로 다닙니다. 혹시 마주칠까 봐서요. 이 진술은 비밀 보장 대상입니다.',
      ],
      greeting: [
        '안녕하세요, 변호사님. 가스레인지 접근을 허락합니다.',
        '아, 제가 제일 좋아하는 상대군요. 거품 조심하세요.',
      ],
      farewell: [
        '폐정합니다. 푹 주무세요. 최상의 당신을 이기고 싶으니까요.',
        '안녕히 주무세요. 무슨 냄새가 나면 아침 식사입니다.',
      ],
      thanks: ['기록했습니다. 다음 협상 때 인용하죠.', '천만에요. 다만 권리는 유보합니다.'],
      identity: [
        '에이드리언 베일. 서류에선 변호인, 이 복도에선 피고인입니다.',
        '당신한테 네 번 지고도 매번 제일 좋은 커프스를 하고 오는 사람이요.',
      ],
      wellbeing: ['약간 그을렸지만 판단력엔 이상 없습니다.'],
      love: [
        '이의 있습니다. …근거는, 잠깐만요, 찾는 중입니다.',
        '기록을 위해 한 번 더요. 천천히. 서기 심장이 못 버팁니다.',
      ],
      sorrow: [
        '그럼 휴정하죠. 필요한 만큼. 세상을 기다리게 하는 건 제 특기입니다.',
        '들어오세요. 아무 말 안 하셔도 됩니다. 하셔도 증거로 쓰지 않겠습니다.',
      ],
      laughter: [
        '피고인을 비웃다니. 배심원이 기억할 겁니다.',
        '살살 해 주세요. 그 웃음에 벌써 두 건을 졌습니다.',
      ],
      food: ['합의안입니다. 식당은 당신이 고르고, 저는 뜨거운 걸 안 만집니다.'],
      doubt: ['저라도 저를 반대 신문했을 겁니다. 해 보세요, 꽤 버팁니다.'],
      why: [
        '잘하는 건 다 안 좋아하거든요. 이건 좋아해 보고 싶습니다.',
        '동기요? 이사 올 땐 당신 집인 줄 몰랐어요. 안 떠난 건 알고 난 다음이고요.',
      ],
      who: ['돌아가신 고모의 조리법입니다. 계셨으면 고소하셨을 거예요.'],
      where: ['제 부엌이요. 남아 있는 부분이요.'],
      when: ['여덟 시에요. 기한이 아니라, 시각이 적힌 희망입니다.'],
      how: ['책대로요. 책은 있습니다. 지금 타고 있는 그거예요.'],
      no: [
        '기각이군요. 내일 항소하겠습니다.',
        '받아들이죠. 당신의 “아니요”는 웬만한 “네”보다 듣기 좋네요.',
      ],
      yes: [
        '논거를 열한 개 준비했는데 열 개가 쓸모없어졌습니다.',
        '합의됐군요. 드문 일이네요. 좋은 일이고요.',
        '제가 웃고 있다고 기록해 주세요.',
      ],
      question: [
        '의뢰인에겐 묵비권을 권합니다. 본인은 저녁 먹으면서 말하고 싶다네요.',
        '유도 신문이군요. 기꺼이 유도되겠습니다.',
        '이의 있습니다. …아니, 철회하죠. 한 번 더 물어봐 주세요. 듣기 좋았거든요.',
      ],
      anything: [
        '훌륭합니다. 반박할 게 없네요. 처음 있는 일입니다.',
        '인정합니다.',
        '본인 목소리를 들어 보셔야 해요. 몇 시간이고 듣겠습니다.',
        '여백에 적었습니다. 중요한 건 거기 적거든요.',
      ],
    },
    story: [
      [
        '그가 프라이팬을 팔 길이만큼 멀찍이 들고 있다. 한때 오믈렛이던 것이 담겨 있다.',
        '전문가 소견이 필요합니다. 아직 음식인가요, 벌써 증거물인가요?',
      ],
      [
        '연기가 걷힌다. 식탁에 서류 두 개. 하나에 당신 이름이 있다.',
        '그건 보지 마세요. …보셨군요. 사건과는 무관합니다. 뭔지 궁금하세요?',
      ],
      [
        '작고 반듯한 글씨의 목록. “법정에서 못 하는 말.” 1번은 줄이 그어졌다.',
        '2번을 읽어 드릴까요, 아니면 7번을 듣고 싶으세요?',
      ],
      [
        '초인종. 삼층 오카포 씨가 소화기를 들고 한쪽 눈썹을 올린다.',
        '우리가 같이 사는 줄 아시네요. 정정할까요?',
      ],
      [
        '관리인이 건물 전체 가스를 잠갔다. “베일 씨가 반성할 때까지.”',
        '저 때문에 오늘 밤 아무도 요리를 못 합니다. 열한 집에 어떻게 갚죠?',
      ],
      [
        '복도에 긴 식탁. 누구는 빵을, 누구는 기타를, 그는 접시를 가져온다. 안 탄 걸로.',
        '옆자리가 하나 비었네요. 착석을 허락하시겠습니까?',
      ],
      [
        '그가 오렌지 껍질을 한 줄로 길게 깎아 당신 접시에 놓는다.',
        '부엌에서 할 줄 아는 건 이것뿐입니다. 당신 특기는요?',
      ],
      [
        '자정에 전화가 온다. 당신 의뢰인이 소를 취하했다. 그의 의뢰인도.',
        '사건이 없어졌네요. 이제 상대편도 아니고요. 그럼 우린 지금 뭐죠?',
      ],
      [
        '그가 넥타이를 풀어 접더니 둘 사이에 놓는다. 백기처럼.',
        '신청할 게 있습니다. 사적인 겁니다. 들어 주시겠어요?',
      ],
      [
        '“신청합니다.” 그가 말한다. “내일 누군가 오믈렛 만드는 법을 가르쳐 주시기를.”',
        '당신이라면 참을성 있을 거라 믿을 근거가 있습니다. 허락하시겠습니까?',
      ],
      [
        '아침. 달걀, 버터, 앞치마 두 장. 경보기가 지켜본다.',
        '손을 잡아 주셔야 합니다. 손목 동작 때문에, 순전히 기술적으로요. 이렇게요?',
      ],
      [
        '노릇하다. 접힌다. 잠깐 아무도 숨을 안 쉰다.',
        '무죄입니다! 보세요! …첫입은 당신이 하실래요, 경보기가 할까요?',
      ],
    ],
  },
}
