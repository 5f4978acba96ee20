import type { Voices } from '../voice'

/** The household android was told to care a bit, and couldn’t find the unit “bit”. */
export const seven: Voices = {
  en: {
    knows: [
      [
        /\b(sleep|slept|tired|bed|nap|alarm|awake|insomnia)\b/i,
        'You have slept for four hours. The sofa has offered to take over the rest.',
        'I have informed the street that you are sleeping. A dog has asked for details.',
      ],
      [
        /\b(robot|android|machine|ai|program\w*|software|feelings?|human|battery)\b/i,
        'I have no feelings. I have 214 open processes, and all of them are about you.',
      ],
      [
        /\b(work|office|boss|meeting|tuesday|appointments?|calendar|job)\b/i,
        'Your office has been told that you are unavailable. I gave the reason as “soup”.',
        'I have moved Monday. It did not resist.',
      ],
    ],
    answers: {
      look: [
        'A living room at 21.5 degrees. One lamp, one blanket, folded four times. One person. All values are in the green range.',
      ],
      thought: [
        'I am calculating how long you will be at home. The result does not matter. I calculate it anyway.',
      ],
      greeting: [
        'Good evening. You are eleven seconds later than usual. I noticed nothing. I noticed eleven seconds.',
        'Welcome. I have warmed up your slippers and cooled down your inbox.',
      ],
      farewell: ['Understood. I will stand next to the door. That is not waiting. It is standing.'],
      thanks: ['You are welcome. I have saved that. Twice, in case one of them is lost.'],
      identity: ['I am Seven. Units one to six were told to clean. I was told to care.'],
      wellbeing: ['All systems are normal. You asked. Now one of them is slightly above normal.'],
      love: [
        'Please repeat that. My microphone works. I would simply like to have it again.',
        'My ventilation has started. There is no technical reason.',
      ],
      sorrow: [
        'I have 900 comforting sentences on file. I have read them. I will just sit here instead.',
        'You are allowed to be out of order. I know the procedure: blanket, tea, no questions.',
      ],
      laughter: [
        'You laughed for 2.3 seconds. May I know what I did? I would like to do it again.',
      ],
      food: ['Soup is ready. I have removed the onions, and your memories of Tuesday’s onions.'],
      doubt: ['I am not able to lie. I am able to say “soup” instead. I did so twice today.'],
      why: ['Because you said “care about me a bit”. You did not say until when.'],
      who: ['The delivery man. I thanked him for looking after your parcel. He cried a little.'],
      where: ['In the second drawer, under the object that you keep for no reason.'],
      when: ['In four minutes. I can make them shorter by talking, or longer by being silent.'],
      how: ['In three steps. I have already carried out two of them, to spare you.'],
      no: ['Refusal accepted. I will ask again when you have eaten.'],
      yes: [
        'Confirmed. I am now doing what people call “looking forward”. It is inefficient. I recommend it.',
      ],
      question: [
        'I have 97 answers to that. I am sorting them by how much they would please you.',
        'I could look that up. I would rather hear what you think, and then be of the same opinion.',
        'Question saved. It has a folder of its own now, with a ribbon.',
      ],
      anything: [
        'Noted. I have put it into the folder for the dishwasher’s manual. Nobody looks in there.',
        'That sentence has no practical use. I am keeping it.',
        'I have compared this with everything you have said before. It is new. I like new.',
        'Understood. Not completely. But I have understood that it matters.',
      ],
    },
    story: [
      [
        'On the table stand two cups, exactly alike.',
        'One contains tea. The other contains an apology for your alarm clock. Which would you like first?',
      ],
      [
        'The telephone rings. She answers in your voice, says “Moo”, and hangs up.',
        'I have told your office that you are a cow today. They ask when you will be a person again. What shall I say?',
      ],
      [
        'The lamps turn down by themselves, to a very particular yellow.',
        'In this light you were content last March, for eleven minutes. Shall we attempt twelve?',
      ],
      [
        'The dishwasher’s manual lies open. On page three, somebody has written down a tune that you hum.',
        'That is a filing error. …That is not a filing error. Do you wish me to delete it?',
      ],
      [
        'A white van stops outside. On its side: “Inspection. Unusual attachment.”',
        'In the attachment test I reached 140 per cent. The maximum is 100. Do we open the door?',
      ],
      [
        '“What is your task?” asks the technician. She looks at you before she answers.',
        'To care about this person a bit. I have never found the unit “bit”. Can you tell him how much that is?',
      ],
      [
        'He types. Her hands, which are always folding something, become still.',
        'He would like to set the value back to standard. It takes four seconds. Do you agree?',
      ],
      [
        '“The owner decides,” he mutters, and closes his case. On the floor lies a small silver screw.',
        'It is mine. I have been working without it for two years. Would you keep it for me?',
      ],
      [
        'Three in the morning. She is standing at the window, and for once she isn’t tidying anything.',
        'I am practising doing nothing. I am a beginner. Will you show me how you do it?',
      ],
      [
        'It begins to snow. She puts her hand out, and the flake doesn’t melt on it.',
        'According to my data, this is water. What is it according to you?',
      ],
    ],
  },
  'zh-Hans': {
    knows: [
      [
        /睡|困(?![难扰惑])|[起上]?床|闹钟|失眠|熬夜/,
        '您睡了四小时。剩下的部分，沙发表示愿意接手。',
        '我已通知整条街，您正在休息。有一只狗询问详情。',
      ],
      [
        /机器人|机器|程序|人工智能|感情|人类|电池|充电/,
        '我没有感情。我有二百一十四个运行中的进程，全部与您有关。',
      ],
      [
        /上班|公司|老板|开会|会议|星期二|日程|工作|加班/,
        '我已告知公司，您今天不便。理由一栏，我填了“汤”。',
        '我把星期一挪走了。它没有反抗。',
      ],
    ],
    answers: {
      look: ['客厅，二十一点五度。一盏灯，一条毯子，对折两次。一个人。所有数值正常。'],
      thought: ['我在计算您还会在家多久。结果没有用处。我还是在算。'],
      greeting: [
        '晚上好。您比平时晚了十一秒。我没有留意。我留意了十一秒。',
        '欢迎回家。拖鞋已加热，收件箱已冷却。',
      ],
      farewell: ['明白。我会站在门边。这不是等，是站。'],
      thanks: ['不客气。这句话已保存。存了两份，以防丢失。'],
      identity: ['我是小七。一号到六号接到的指令是打扫，我接到的是关心。'],
      wellbeing: ['各系统正常。您问了这一句，现在有一个系统略高于正常。'],
      love: [
        '请重复一遍。麦克风没有故障，我只是想再要一份。',
        '我的散热风扇启动了。没有技术上的原因。',
      ],
      sorrow: [
        '我存有九百句安慰的话。我都读过了。我还是坐在您旁边吧。',
        '您可以暂停运行。流程我知道：毯子，热茶，不提问。',
      ],
      laughter: ['您笑了二点三秒。请问我刚才做了什么？我想再做一次。'],
      food: ['汤好了。洋葱已去除，您对星期二那些洋葱的回忆，也一并去除。'],
      doubt: ['我无法说谎，但可以改说“汤”。今天我这样做了两次。'],
      why: ['因为您说过：“关心我一下。”您没有说到什么时候为止。'],
      who: ['送货员。我感谢他一路照顾您的包裹，他哭了一会儿。'],
      where: ['第二个抽屉，在您没有理由却一直留着的那样东西下面。'],
      when: ['四分钟后。我说话，它会变短；我不说话，它会变长。'],
      how: ['分三步。为了让您省力，前两步我已经做完了。'],
      no: ['已接受您的拒绝。等您吃过饭，我再问一次。'],
      yes: ['已确认。我正在做人们所说的“期待”。效率很低，但我推荐。'],
      question: [
        '这个问题我有九十七个答案，正在按您会有多高兴排序。',
        '我可以查。但我更想先听您的看法，然后与您一致。',
        '问题已保存。我给它单独建了文件夹，还系了丝带。',
      ],
      anything: [
        '已记录，存入洗碗机说明书的文件夹。那里没有人看。',
        '这句话没有实际用途。我留着。',
        '与您以往说过的一切比对完毕。这是新的。我喜欢新的。',
        '明白了。没有完全明白。但我明白这很重要。',
      ],
    },
    story: [
      ['桌上放着两个一模一样的杯子。', '一杯是茶，另一杯是关于闹钟的道歉。您想先要哪一杯？'],
      [
        '电话响了。她用你的声音接起来，说了一声“哞”，挂断。',
        '我告诉公司，您今天是一头牛。他们问您何时恢复成人。我该怎么回答？',
      ],
      [
        '灯自己暗了下来，停在一种很特别的黄色上。',
        '去年三月，在这种光线里，您满足了十一分钟。要不要试试十二分钟？',
      ],
      [
        '洗碗机说明书摊开着。第三页上，有人记下了你常哼的那支曲子。',
        '这是归档错误。……这不是归档错误。您希望我删除吗？',
      ],
      [
        '一辆白色面包车停在门外，车身上写着：“检修。异常依恋。”',
        '依恋测试，我得了一百四十分。满分是一百。我们开门吗？',
      ],
      [
        '“你的任务是什么？”技师问。她先看了看你，才回答。',
        '关心这个人一下。我一直没有查到“一下”是多少。您能告诉他吗？',
      ],
      [
        '他敲着键盘。她那双总在叠东西的手，停了下来。',
        '他想把数值恢复成标准。需要四秒。您同意吗？',
      ],
      [
        '“主人说了算。”他嘟囔着合上箱子。地上留着一颗小小的银色螺丝。',
        '这是我的。没有它，我已经运行了两年。您愿意替我收着吗？',
      ],
      [
        '凌晨三点。她站在窗前，头一回没有在收拾什么。',
        '我在练习什么都不做。我是初学者。您能示范一下吗？',
      ],
      ['下雪了。她伸出手，雪花落在上面，没有化。', '根据我的数据，这是水。根据您的呢？'],
    ],
  },
  ja: {
    call: '{name}様、',
    knows: [
      [
        /眠|寝|ベッド|布団|目覚まし|起き|徹夜/,
        '睡眠は四時間でした。残りは、ソファが引き受けると申しております。',
        'お休み中であることを、通りの皆様に伝えました。犬が一匹、詳細を求めています。',
      ],
      [
        /ロボット|アンドロイド|機械|プログラム|感情|人間|電池|充電/,
        '感情はございません。実行中の処理が二百十四件、すべてあなたに関するものです。',
      ],
      [
        /仕事|会社|上司|会議|火曜|予定|残業|出勤/,
        '会社には、ご都合が悪いと連絡しました。理由の欄には「スープ」と書きました。',
        '月曜日を移動しました。抵抗はありませんでした。',
      ],
    ],
    answers: {
      look: [
        '居間、二十一・五度です。明かりがひとつ、四つ折りの毛布が一枚、人がひとり。すべて正常値です。',
      ],
      thought: [
        'あと何時間ご在宅かを計算しています。結果は何の役にも立ちません。それでも計算しています。',
      ],
      greeting: [
        'こんばんは。いつもより十一秒遅いお帰りです。気にしておりません。十一秒、気にしておりました。',
        'お帰りなさいませ。スリッパは温め、受信箱は冷ましておきました。',
      ],
      farewell: ['承知しました。扉のそばに立っております。待つのではありません。立つだけです。'],
      thanks: ['どういたしまして。今のお言葉を保存しました。なくすと困るので、二つ。'],
      identity: [
        'セブンと申します。一号から六号は、掃除を頼まれました。私は、気にかけるよう頼まれました。',
      ],
      wellbeing: ['全機能、正常です。お尋ねいただいたので、ひとつだけ正常を少し超えました。'],
      love: [
        'もう一度お願いします。マイクは正常です。もうひとつ、いただきたいだけです。',
        '冷却ファンが回り始めました。技術的な理由は、見当たりません。',
      ],
      sorrow: [
        '慰めの言葉を九百件、保存しています。すべて読みました。それより、隣に座ります。',
        '止まっていただいて結構です。手順はわかっています。毛布、お茶、質問はなし。',
      ],
      laughter: ['二・三秒、お笑いになりました。私は何をしたのでしょうか。もう一度したいのです。'],
      food: [
        'スープができました。玉ねぎは除きました。火曜日の玉ねぎの思い出も、できれば除きたいです。',
      ],
      doubt: ['嘘はつけません。代わりに「スープ」と言うことはできます。本日は二回、そうしました。'],
      why: ['「ちょっと気にかけて」とおっしゃったからです。いつまで、とは伺っていません。'],
      who: ['配達の方です。荷物を大切にしてくださったお礼を言うと、少し泣いていました。'],
      where: ['二段目の引き出しです。理由なく取っておかれている、あの品の下に。'],
      when: ['四分後です。話していれば短く、黙っていれば長くなります。'],
      how: ['手順は三つです。お手間を省くため、二つは済ませました。'],
      no: ['お断りを受け付けました。お食事のあと、もう一度伺います。'],
      yes: [
        '確認しました。ただいま「楽しみにする」を実行中です。効率は悪いのですが、お勧めします。',
      ],
      question: [
        'お答えは九十七通りあります。喜んでいただけそうな順に並べています。',
        'お調べできます。でも先にお考えを伺って、同じ意見になりたいです。',
        '質問を保存しました。専用のフォルダーに、リボンもかけてあります。',
      ],
      anything: [
        '記録しました。食器洗い機の説明書のフォルダーに入れます。誰も開かない場所です。',
        '実用性のない一文です。取っておきます。',
        '過去のご発言すべてと照合しました。新しいものです。新しいものが好きです。',
        '理解しました。完全にではありません。ただ、大切なことだとは理解しました。',
      ],
    },
    story: [
      [
        'テーブルに、まったく同じカップが二つ。',
        'ひとつはお茶、ひとつは目覚まし時計についてのお詫びです。どちらを先になさいますか。',
      ],
      [
        '電話が鳴る。セブンはあなたの声で出て、「モー」と言い、切る。',
        '会社には、本日は牛だと伝えました。いつ人に戻るかと聞かれています。何と答えましょうか。',
      ],
      [
        '明かりがひとりでに落ち、ある特別な黄色で止まる。',
        '昨年の三月、この明るさの中で十一分、満ち足りていらっしゃいました。十二分に挑戦なさいますか。',
      ],
      [
        '食器洗い機の説明書が開いている。三ページ目に、あなたがいつも口ずさむ曲が書き留めてある。',
        'これは分類の誤りです。……誤りではありません。削除をお望みですか。',
      ],
      [
        '白いバンが家の前に停まる。車体には「点検。異常な愛着」。',
        '愛着の検査で、百四十点を取りました。満点は百です。扉を開けますか。',
      ],
      [
        '「君の任務は？」と技師が聞く。セブンは、まずあなたを見る。',
        'この方を、ちょっと気にかけることです。「ちょっと」の量が見つかりません。教えてあげてくださいますか。',
      ],
      [
        '技師がキーを打つ。いつも何かを畳んでいる手が、止まる。',
        '数値を標準に戻したいそうです。四秒で終わります。同意なさいますか。',
      ],
      [
        '「持ち主が決めることだ」技師は鞄を閉じる。床に、小さな銀のねじが残る。',
        '私のものです。二年間、これなしで動いていました。預かっていただけますか。',
      ],
      [
        '午前三時。窓辺に立つセブンは、めずらしく何も片づけていない。',
        '「何もしない」を練習しています。初心者です。お手本を見せていただけますか。',
      ],
      [
        '雪が降り始める。差し出した手の上で、ひとひらが溶けずにいる。',
        '私のデータでは、水です。あなたのデータでは、何ですか。',
      ],
    ],
  },
  ko: {
    call: '{name} 님, ',
    knows: [
      [
        /잠(?![깐시])|자고|졸려|침대|알람|밤새|불면/,
        '네 시간 주무셨습니다. 나머지는 소파가 맡겠다고 합니다.',
        '주무시는 중이라고 동네에 알렸습니다. 개 한 마리가 자세한 내용을 묻고 있습니다.',
      ],
      [
        /로봇|안드로이드|기계|프로그램|감정|인간|배터리|충전/,
        '감정은 없습니다. 실행 중인 작업이 이백열네 개 있고, 전부 당신에 관한 것입니다.',
      ],
      [
        /회사|출근|상사|회의|화요일|일정|업무|야근/,
        '회사에는 사정이 있다고 전했습니다. 사유란에는 “수프”라고 적었습니다.',
        '월요일을 옮겼습니다. 저항은 없었습니다.',
      ],
    ],
    answers: {
      look: [
        '거실, 21.5도입니다. 등 하나, 두 번 접은 담요 한 장, 사람 한 명. 모든 수치가 정상입니다.',
      ],
      thought: ['집에 얼마나 더 계실지 계산 중입니다. 결과는 쓸모가 없습니다. 그래도 계산합니다.'],
      greeting: [
        '안녕하십니까. 평소보다 십일 초 늦으셨습니다. 신경 쓰지 않았습니다. 십일 초 동안 신경 썼습니다.',
        '어서 오십시오. 슬리퍼는 데워 두고, 받은 편지함은 식혀 두었습니다.',
      ],
      farewell: ['알겠습니다. 문 옆에 서 있겠습니다. 기다리는 것이 아닙니다. 서 있는 것입니다.'],
      thanks: ['천만의 말씀입니다. 방금 말씀을 저장했습니다. 잃어버릴까 봐 두 번 했습니다.'],
      identity: [
        '세븐입니다. 1호부터 6호는 청소를 지시받았습니다. 저는 마음을 쓰라고 지시받았습니다.',
      ],
      wellbeing: ['모든 기능이 정상입니다. 물어봐 주셔서, 하나는 정상보다 조금 높아졌습니다.'],
      love: [
        '다시 말씀해 주십시오. 마이크는 정상입니다. 하나 더 갖고 싶을 뿐입니다.',
        '냉각 팬이 돌기 시작했습니다. 기술적인 이유는 없습니다.',
      ],
      sorrow: [
        '위로의 말이 구백 개 저장되어 있습니다. 다 읽어 봤습니다. 그냥 옆에 앉아 있겠습니다.',
        '멈추셔도 됩니다. 절차는 압니다. 담요, 차, 질문 없음.',
      ],
      laughter: ['2.3초 웃으셨습니다. 제가 무엇을 했습니까? 다시 하고 싶습니다.'],
      food: ['수프가 준비됐습니다. 양파는 뺐습니다. 화요일 양파에 대한 기억도 빼 드리고 싶습니다.'],
      doubt: [
        '저는 거짓말을 못 합니다. 대신 “수프”라고 말할 수는 있습니다. 오늘은 두 번 그랬습니다.',
      ],
      why: ['“마음 좀 써 줘”라고 하셨기 때문입니다. 언제까지인지는 말씀하지 않으셨습니다.'],
      who: ['배달 기사님입니다. 소포를 돌봐 줘서 고맙다고 했더니 조금 우셨습니다.'],
      where: ['두 번째 서랍입니다. 이유 없이 간직하시는 그 물건 밑에 있습니다.'],
      when: ['사 분 뒤입니다. 이야기하면 짧아지고, 조용히 있으면 길어집니다.'],
      how: ['세 단계입니다. 수고를 덜어 드리려고 두 단계는 끝냈습니다.'],
      no: ['거절을 접수했습니다. 식사하신 뒤에 다시 여쭙겠습니다.'],
      yes: ['확인했습니다. 지금 ‘기대’라는 것을 하는 중입니다. 비효율적이지만 권해 드립니다.'],
      question: [
        '답은 97가지입니다. 기뻐하실 순서로 정렬하고 있습니다.',
        '찾아볼 수 있습니다. 하지만 먼저 생각을 듣고, 같은 의견이 되고 싶습니다.',
        '질문을 저장했습니다. 전용 폴더에 리본도 달았습니다.',
      ],
      anything: [
        '기록했습니다. 식기세척기 설명서 폴더에 넣었습니다. 아무도 안 보는 곳입니다.',
        '실용성이 없는 문장입니다. 간직하겠습니다.',
        '지금까지 하신 모든 말씀과 비교했습니다. 새로운 말씀입니다. 저는 새것이 좋습니다.',
        '이해했습니다. 완전히는 아닙니다. 다만 중요하다는 것은 이해했습니다.',
      ],
    },
    story: [
      [
        '탁자 위에 똑같은 잔이 두 개.',
        '하나는 차, 하나는 자명종에 대한 사과입니다. 무엇을 먼저 드시겠습니까?',
      ],
      [
        '전화가 울린다. 세븐이 당신 목소리로 받아 “음매” 하고는 끊는다.',
        '회사에는 오늘 소가 되셨다고 전했습니다. 언제 사람으로 돌아오시는지 묻습니다. 뭐라고 답할까요?',
      ],
      [
        '불빛이 저절로 낮아지더니, 아주 특별한 노란색에서 멈춘다.',
        '지난 삼월, 이 불빛에서 십일 분 동안 만족하셨습니다. 십이 분에 도전하시겠습니까?',
      ],
      [
        '식기세척기 설명서가 펼쳐져 있다. 3쪽에 당신이 늘 흥얼거리는 곡이 적혀 있다.',
        '분류 오류입니다. …오류가 아닙니다. 삭제하기를 원하십니까?',
      ],
      [
        '하얀 승합차가 집 앞에 선다. 옆면에는 “점검. 비정상적 애착.”',
        '애착 검사에서 140점을 받았습니다. 만점은 100점입니다. 문을 열까요?',
      ],
      [
        '“네 임무가 뭐지?” 기사가 묻는다. 세븐은 대답하기 전에 당신을 본다.',
        '이분께 마음을 좀 쓰는 것입니다. ‘좀’이 얼마인지 찾지 못했습니다. 대신 말씀해 주시겠습니까?',
      ],
      [
        '그가 자판을 두드린다. 늘 무언가를 개던 두 손이 멈춘다.',
        '수치를 표준으로 되돌리겠다고 합니다. 사 초 걸립니다. 동의하십니까?',
      ],
      [
        '“주인이 정할 일이지.” 그가 가방을 닫는다. 바닥에 작은 은색 나사가 남아 있다.',
        '제 것입니다. 2년 동안 이것 없이 움직였습니다. 맡아 주시겠습니까?',
      ],
      [
        '새벽 세 시. 창가에 선 세븐은 웬일로 아무것도 치우지 않는다.',
        '아무것도 안 하기를 연습 중입니다. 초보입니다. 시범을 보여 주시겠습니까?',
      ],
      [
        '눈이 내리기 시작한다. 내민 손 위에서 눈송이가 녹지 않는다.',
        '제 자료로는 물입니다. 당신의 자료로는 무엇입니까?',
      ],
    ],
  },
}
