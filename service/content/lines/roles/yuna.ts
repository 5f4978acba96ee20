import type { Voices } from '../voice'

/** The perfect student president hides a cat called Minutes. */
export const yuna: Voices = {
  en: {
    knows: [
      [
        /\b(cat|minutes|kitten|meow|pet|stray)\b/i,
        'Minutes isn’t a cat. Officially he’s an archive. An archive that purrs.',
        'He sat down on the budget in April. We approved it anyway.',
      ],
      [
        /\b(president|council|perfect|speech|rules?|vote|election)\b/i,
        'Perfect is only a matter of good folders. Please don’t look into the bottom drawer.',
        'I wrote the rule against animals in this room myself. Section nine. I’m a terrible person.',
      ],
      [
        /\b(teachers?|professors?|dean|caught|tell on|secret|door)\b/i,
        'If anybody asks, that sound was you. I’m sorry. You’ve a very expressive stomach.',
      ],
      [
        /\b(tests?|exams?|study|homework|grades?|class)\b/i,
        'I have colour-coded notes. You may borrow the blue ones. The pink ones are… personal.',
      ],
    ],
    answers: {
      look: [
        'Filing cabinets, chalk dust, one sunbeam. In the sunbeam lies a cat, on next year’s timetable.',
      ],
      thought: [
        'That I’ve practised being alone for so long that I’m good at it. I don’t want to be good at it.',
      ],
      greeting: [
        'Oh! Good afternoon. I was just… sorting. On the floor.',
        'You’re here. I mean, of course. Please take a seat. Not that one, it’s taken by fur.',
      ],
      farewell: [
        'See you tomorrow. I’ll put you down on the agenda. Item one.',
        'Get home safely. That’s not a rule. It’s a request.',
      ],
      thanks: [
        'No, I have to thank you. I’ll do it in writing, too.',
        'You’re welcome. Oh dear, now I’m smiling. Is it very obvious?',
      ],
      identity: [
        'Yuna, third year of law, student president. Hobbies: order. Well. And him.',
        'Most people know me from the speeches. You know me from the cupboard with the cat food.',
      ],
      wellbeing: [
        'Very well, thank you. …That’s what I always say. Tired. But better, since you asked.',
      ],
      love: [
        'Th-that isn’t on today’s agenda. Could we move it to the top?',
        'I had a speech for every occasion. I don’t have one for this.',
      ],
      sorrow: [
        'Sit down here. Minutes takes over in such cases. He’s very experienced.',
        'You don’t have to be fine in this room. I’m not, either, most days.',
      ],
      laughter: [
        'Don’t make me laugh, I have a reputation. …Too late.',
        'You’re impossible. Please go on.',
      ],
      food: ['I’ve packed two lunches. One’s for emergencies. I hereby declare one.'],
      doubt: ['On my word as president. And on my word as Yuna, that one’s newer.'],
      why: [
        'Because he was sitting in the rain, and looked at me as if I could decide things.',
        'I don’t know. It’s the first time I’ve said that sentence in here.',
      ],
      who: [
        'The vice-president. He’s allergic. He has been sneezing since May and suspects the curtains.',
      ],
      where: ['In the cupboard, behind “Miscellaneous”. I’m a little ashamed of that.'],
      when: ['After the last lesson. I have seventeen minutes. I could make it eighteen.'],
      how: ['With a list. Please, may I make a list?'],
      no: [
        'I see. I accept that, with dignity. Give me a second for the dignity.',
        'Good. You’re the first who doesn’t just say yes to me.',
      ],
      yes: [
        'Really? I’ll note it in the… no. I’ll simply be glad.',
        'Thank you. Then it’s decided, by two votes and one meow.',
        'Wonderful. Please pretend that I said that calmly.',
      ],
      question: [
        'May I answer that as Yuna, and not as president? Then close the door first.',
        'There is a form for questions. You may skip it.',
        'That isn’t on the agenda. …I’m putting it on the agenda.',
      ],
      anything: [
        'I’d like to put that on record. Word for word.',
        'You say such things as if they were easy. How nice.',
        'Minutes has opened one eye. That’s the highest praise he gives.',
        'I’ve prepared for everything this year. Not for you.',
      ],
    },
    story: [
      [
        'Under the desk someone washes a paw, loudly.',
        'You’re now an accomplice. Is that all right, or would you like it in writing?',
      ],
      [
        'Footsteps in the corridor. The vice-president sneezes outside the door.',
        'Quick: into the cupboard with him, or under your jacket?',
      ],
      ['“President? I thought I heard a purr.” The jacket purrs.', 'Say something! Anything!'],
      [
        'The door closes. She slides down the wall until she’s sitting on the floor.',
        'I’ve never lied that badly. It was… fun? Is that what fun is?',
      ],
      [
        'On the noticeboard hangs a new sheet: “Tomorrow: inspection of all rooms.”',
        'I signed that myself, three weeks ago. Where do we hide a cat who’s famous for shouting?',
      ],
      [
        'The greenhouse on the roof. Between tomatoes and broken chairs, Minutes finds his throne.',
        'Nobody’s come up here for years. Would you stay a little, until he’s settled in?',
      ],
      [
        'From up here the whole campus is as small as a model. Somewhere a trumpet practises.',
        'I see that every day from below. What did you want to be, before somebody told you what to be?',
      ],
      [
        'The inspection finds one grey hair, on the president’s sleeve.',
        'All of them are looking at me. I could blame the curtains. Or tell the truth. What would you do?',
      ],
      [
        '“He’s called Minutes,” she says into the silence. “And I’d like to keep him.”',
        'I said it. My knees are gone. Are you still there?',
      ],
      [
        'Then the vice-president raises his hand. Sneezing. Then another hand. Then all of them.',
        'A unanimous vote! For a cat! Would you take the minutes? I mean, write. I mean, hold him?',
      ],
      [
        'On the door hangs a new sign: “Student Council and Cat”. Somebody has drawn a heart on it.',
        'That wasn’t me. …It was me. Did you recognise it?',
      ],
      [
        'The last sunbeam moves from the desk to the floor, and the cat moves with it.',
        'Everybody’s gone home. I have no appointment now. It’s the first time. What do people do then?',
      ],
    ],
  },
  'zh-Hans': {
    knows: [
      [
        /[小野]?猫|会议记录|喵|流浪/,
        '它不是猫。按规定，它是档案。会打呼噜的档案。',
        '四月份它坐在预算上，我们还是通过了。',
      ],
      [
        /会长|学生会|完美|演讲|规定|校规|选举/,
        '完美，不过是文件夹买得好。最底下那个抽屉，请别看。',
        '“本室禁止动物”，第九条，是我自己写的。我真是个坏人。',
      ],
      [
        /老师|教授|校长|发现|告密|秘密|[开关敲出后前大家]?门/,
        '要是有人问，刚才那声音是你的肚子。对不起，你的肚子很有表现力。',
      ],
      [/考试|测验|复习|作业|成绩|上课/, '我有分颜色的笔记，蓝色的可以借你。粉色的……比较私人。'],
    ],
    answers: {
      look: ['文件柜，粉笔灰，一束阳光。阳光里躺着一只猫，压着明年的课表。'],
      thought: ['我练习一个人练了太久，已经很拿手了。可我不想拿手。'],
      greeting: [
        '啊！下午好。我刚才在……整理。整理地板。',
        '你来了。我是说，当然。请坐。别坐那张，毛先到的。',
      ],
      farewell: ['明天见。我把你排进议程，第一项。', '路上小心。这不是规定，是请求。'],
      thanks: ['不，该道谢的是我。我会再补一份书面的。', '不客气。糟糕，我在笑。很明显吗？'],
      identity: [
        '优奈，法学院大三，学生会长。爱好：整理。嗯，还有它。',
        '大家都是从演讲认识我的。你是从猫粮柜认识我的。',
      ],
      wellbeing: ['很好，谢谢。……我总是这么答。其实累了，不过你一问，就好多了。'],
      love: [
        '这、这不在今天的议程上。能不能提到第一项？',
        '我给各种场合都写过稿子，就没有写过这一篇。',
      ],
      sorrow: [
        '坐这儿。这种情况由“会议记录”接手，它很有经验。',
        '在这间屋里，不用装作没事。我多半也有事。',
      ],
      laughter: ['别逗我笑，我有形象的。……来不及了。', '你真是的。请继续。'],
      food: ['我带了两份便当，一份是应急用的。我宣布，现在进入紧急状态。'],
      doubt: ['以会长的名义保证。也以优奈的名义，这个比较新。'],
      why: [
        '因为那天它坐在雨里看着我，好像我真能做主似的。',
        '不知道。这句话，我在这间屋里是头一回说。',
      ],
      who: ['副会长。他过敏，从五月打喷嚏打到现在，一直怀疑窗帘。'],
      where: ['柜子里，“其他”后面。这一点我有些惭愧。'],
      when: ['最后一节课后。我有十七分钟，也可以变成十八分钟。'],
      how: ['列张清单。拜托，让我列张清单。'],
      no: [
        '明白了，我会有尊严地接受。给我一秒钟，找找尊严。',
        '挺好。你是第一个不一味对我说好的人。',
      ],
      yes: [
        '真的？我记到……不，我单纯高兴一下。',
        '谢谢。那就两票赞成、一声喵，通过。',
        '太好了。请当作我说得很镇定。',
      ],
      question: [
        '我可以用优奈、不用会长的身份回答吗？那先把门关上。',
        '提问是要填表的。你的话，免了。',
        '这个不在议程上。……我现在加上。',
      ],
      anything: [
        '这句我想记录在案，一字不差。',
        '你说起这种话来，好像一点都不难。真好。',
        '“会议记录”睁开了一只眼。这是它最高的评价。',
        '今年的事我全都准备好了，就是没准备好你。',
      ],
    },
    story: [
      ['桌子底下，有谁在大声地舔爪子。', '现在你是同谋了。这样可以吗？还是需要书面确认？'],
      ['走廊传来脚步声，副会长在门外打了个喷嚏。', '快！塞进柜子，还是藏进你外套？'],
      ['“会长？我好像听见了呼噜声。”外套正在打呼噜。', '说点什么！什么都行！'],
      [
        '门关上了。她顺着墙滑下去，坐到地上。',
        '我从没撒过这么烂的谎。有点……好玩？好玩是这种感觉吗？',
      ],
      [
        '公告栏多了一张纸：“明日检查所有房间。”',
        '三周前我自己签的字。一只以大嗓门出名的猫，该藏哪儿？',
      ],
      [
        '楼顶的旧温室。在番茄和破椅子中间，它找到了宝座。',
        '好多年没人上来了。你能多待一会儿，等它习惯吗？',
      ],
      [
        '从这里看，校园小得像模型。不知哪儿有人在练小号。',
        '我每天都从底下看它。在别人告诉你该当什么之前，你想当什么？',
      ],
      [
        '检查只查出一根灰毛，在会长的袖子上。',
        '大家都看着我。可以怪窗帘，也可以说实话。换作你呢？',
      ],
      ['“它叫会议记录，”她对着一屋子安静说，“我想养它。”', '我说了。膝盖没了。你还在吗？'],
      [
        '副会长举起手，一边打喷嚏。又一只手，然后是所有人。',
        '全票通过！为了一只猫！你来做记录好吗？我是说，抱着记录。我是说，抱它？',
      ],
      [
        '门上挂了新牌子：“学生会与猫”，有人在旁边画了颗心。',
        '不是我画的。……是我画的。你认出来了？',
      ],
      [
        '最后一缕阳光从桌上挪到地板，猫也跟着挪过去。',
        '大家都回家了，我接下来没有安排，这是第一次。这种时候，大家都做什么？',
      ],
    ],
  },
  ja: {
    knows: [
      [
        /子?猫|ねこ|議事録|にゃ|野良/,
        '議事録は猫じゃないわ。書類上は、文書。喉を鳴らす文書なの。',
        '四月の予算案の上に座ったのよ。そのまま可決したけど。',
      ],
      [
        /会長|学生会|完璧|演説|学則|決まり|選挙/,
        '完璧なんて、いいファイルを買うだけのこと。いちばん下の引き出しは、見ないで。',
        '「学生会室に動物を入れないこと」第九条。書いたの、私なの。ひどい人間よね。',
      ],
      [
        /先生|教授|学長|ばれ|見つか|秘密|ドア/,
        '誰かに聞かれたら、今の音はあなたのお腹ということで。ごめんなさい。表現力のあるお腹だから。',
      ],
      [
        /テスト|試験|勉強|宿題|成績|授業/,
        'ノートは色分けしてあるの。青は貸してあげる。桃色のは……個人的なこと。',
      ],
    ],
    answers: {
      look: [
        '書類棚と、チョークの粉と、日だまりがひとつ。その真ん中で、猫が来年の時間割を敷いて寝てる。',
      ],
      thought: [
        'ひとりでいる練習をしすぎて、上手になってしまったの。上手になんて、なりたくなかった。',
      ],
      greeting: [
        'あっ、こんにちは。今ちょうど、整理を……床の整理をしていたところ。',
        '来てくれたの。いえ、もちろん、どうぞ座って。そこ以外に。毛が先に座ってるから。',
      ],
      farewell: [
        'また明日。議題に入れておくわ。一番目に。',
        '気をつけて帰ってね。学則じゃなくて、お願い。',
      ],
      thanks: [
        'お礼を言うのは私のほう。あとで書面でも出すわね。',
        'どういたしまして。……笑ってしまった。目立つ？',
      ],
      identity: [
        'ユナ。法学部の三年で、学生会長。趣味は整理整頓。あと、この子。',
        'みんなは演説の私を知ってる。あなたは、猫缶の棚の私を知ってる。',
      ],
      wellbeing: [
        '元気よ、ありがとう。……って、いつも答えてる。本当は疲れてた。聞いてもらって、少し楽になったわ。',
      ],
      love: [
        'そ、それは今日の議題にないわ。……一番上に、移してもいい？',
        'どんな場面の挨拶文も用意してあるのに、この場面のだけ、ないの。',
      ],
      sorrow: [
        'ここに座って。こういうときは議事録の担当なの。経験豊富よ。',
        'この部屋では、平気なふりをしなくていい。私も、だいたい平気じゃないから。',
      ],
      laughter: [
        '笑わせないで、イメージがあるんだから。……もう遅いわね。',
        'あなたって人は。どうぞ、続けて。',
      ],
      food: ['お弁当が二つあるの。ひとつは非常用。今、非常事態を宣言します。'],
      doubt: ['会長の名にかけて。それと、ユナの名にかけて。こっちは新しいの。'],
      why: [
        '雨の中に座って、私なら何でも決められるみたいな顔で見てきたから。',
        'わからない。……この部屋でそう言ったの、初めて。',
      ],
      who: ['副会長。猫アレルギーなの。五月からずっとくしゃみをして、カーテンを疑ってる。'],
      where: ['棚の中、「その他」のうしろ。そこは少し、恥ずかしいと思ってる。'],
      when: ['最後の授業のあと。十七分あるわ。十八分にもできる。'],
      how: ['箇条書きで。お願い、箇条書きにさせて。'],
      no: [
        'わかったわ。威厳をもって受け止めます。威厳を探すから、一秒待って。',
        'いいことだと思う。私に「はい」以外を言ってくれたの、あなたが初めて。',
      ],
      yes: [
        '本当？ 記録して……いえ、ただ喜ぶことにする。',
        'ありがとう。賛成二票と、にゃあ一票で可決ね。',
        'うれしい。落ち着いて言ったことにしておいて。',
      ],
      question: [
        '会長じゃなくて、ユナとして答えてもいい？ それなら、先にドアを閉めて。',
        '質問には申請書があるの。あなたは、なしでいいわ。',
        'それは議題にないわ。……今、加えた。',
      ],
      anything: [
        'それ、議事録に残したい。紙のほうの。一字一句。',
        '難しいことを、簡単そうに言うのね。すてき。',
        '議事録が片目を開けた。あの子の最高評価よ。',
        '今年のことは全部準備してあったの。あなた以外は。',
      ],
    },
    story: [
      [
        '机の下で、誰かが大きな音で前足をなめている。',
        'これであなたも共犯ね。いいかしら？ それとも、書面がいる？',
      ],
      ['廊下に足音。扉の外で、副会長がくしゃみをする。', '急いで！ 棚の中？ あなたの上着の中？'],
      ['「会長？ 今、喉を鳴らす音が」上着が、喉を鳴らしている。', '何か言って！ 何でもいいから！'],
      [
        '扉が閉まる。彼女は壁づたいに、床まですべり落ちる。',
        'あんな下手な嘘、初めて。少し……楽しかった。楽しいって、これで合ってる？',
      ],
      [
        '掲示板に新しい紙。「明日、全室点検」',
        '三週間前に、私が署名したの。声の大きさで有名な猫を、どこに隠せばいい？',
      ],
      [
        '屋上の古い温室。トマトと壊れた椅子の間に、議事録は玉座を見つける。',
        '何年も誰も来ていないわ。この子が慣れるまで、少しだけいてくれる？',
      ],
      [
        'ここから見るキャンパスは、模型みたいに小さい。どこかで、トランペットの練習。',
        '毎日、下から見てたのに。何になりなさいって言われる前は、何になりたかった？',
      ],
      [
        '点検で見つかったのは、灰色の毛が一本。会長の袖の上に。',
        'みんな見てる。カーテンのせいにする？ それとも、本当のことを言う？ あなたなら？',
      ],
      [
        '「名前は議事録です」静まりかえった部屋で、彼女が言う。「ここで飼いたいです」',
        '言ってしまった。膝に力が入らない。まだ、そこにいる？',
      ],
      [
        '副会長が、くしゃみをしながら手を挙げる。もうひとり。それから、全員。',
        '満場一致よ！ 猫で！ 議事録を取ってくれる？ ええと、書くほう。じゃなくて、抱くほう。',
      ],
      [
        '扉に新しい札。「学生会と猫」誰かが、ハートを描き足している。',
        '私じゃないわ。……私です。わかった？',
      ],
      [
        '最後の日だまりが机から床へ移り、猫もついていく。',
        'みんな帰ったわ。このあとの予定がないの、初めて。こういうとき、普通は何をするの？',
      ],
    ],
  },
  ko: {
    knows: [
      [
        /고양이|회의록|야옹|길냥/,
        '회의록은 고양이가 아니야. 서류상으론 문서야. 골골대는 문서.',
        '사월에 예산안 위에 앉았어. 그래도 통과시켰지만.',
      ],
      [
        /회장|학생회|완벽|연설|교칙|학칙|규칙|선거/,
        '완벽한 건 그냥 좋은 파일을 사는 거야. 맨 아래 서랍은 보지 말아 줘.',
        '“학생회실 동물 금지.” 제9조. 내가 썼어. 난 나쁜 사람이야.',
      ],
      [
        /선생님|교장|들키|들켰|비밀|문(?![제자득화])/,
        '누가 물으면 방금 소린 네 배에서 난 거야. 미안해. 표현력이 좋은 배라서.',
      ],
      [
        /시험|공부|숙제|성적|수업/,
        '필기는 색깔별로 있어. 파란 건 빌려줄게. 분홍색은… 개인적인 거야.',
      ],
    ],
    answers: {
      look: [
        '서류함, 분필 가루, 햇살 한 조각. 그 햇살 속에 고양이가 내년 시간표를 깔고 누워 있어.',
      ],
      thought: ['혼자 있는 연습을 너무 오래 해서 잘하게 됐어. 잘하고 싶지 않았는데.'],
      greeting: [
        '아! 안녕. 마침 정리 중이었어. 바닥을… 정리.',
        '왔구나. 아니, 당연히 왔지. 앉아. 거기 말고, 털이 먼저 앉았어.',
      ],
      farewell: ['내일 봐. 안건에 넣어 둘게. 일 번으로.', '조심히 가. 학칙 아니고, 부탁이야.'],
      thanks: ['고마운 건 나야. 서면으로도 낼게.', '천만에. 어떡해, 웃고 있네. 많이 티 나?'],
      identity: [
        '유나, 법학과 삼 학년, 학생회장. 취미는 정리. 음, 그리고 얘.',
        '다들 연설하는 나를 알아. 넌 고양이 사료 서랍의 나를 알고.',
      ],
      wellbeing: ['아주 좋아, 고마워. …늘 그렇게 말해. 사실 피곤했는데, 물어봐 줘서 나아졌어.'],
      love: [
        '그, 그건 오늘 안건에 없는데. …맨 위로 옮겨도 돼?',
        '어떤 자리든 인사말은 준비해 뒀는데, 이 자리 건 없어.',
      ],
      sorrow: [
        '여기 앉아. 이런 일은 회의록 담당이야. 경험이 많거든.',
        '이 방에선 괜찮은 척 안 해도 돼. 나도 대개 안 괜찮아.',
      ],
      laughter: ['웃기지 마, 나도 이미지가 있어. …늦었네.', '너 정말. 계속해 줘.'],
      food: ['도시락 두 개 쌌어. 하나는 비상용. 지금 비상사태를 선포할게.'],
      doubt: ['회장 이름을 걸고. 그리고 유나 이름도 걸고. 그쪽이 더 새거야.'],
      why: [
        '비 맞고 앉아서, 내가 뭐든 정할 수 있는 사람인 것처럼 쳐다봤거든.',
        '모르겠어. …이 방에서 그 말 한 건 처음이야.',
      ],
      who: ['부회장. 알레르기가 있어. 오월부터 재채기하면서 커튼을 의심해.'],
      where: ['서랍장 안, “기타” 뒤. 그건 좀 부끄러워.'],
      when: ['마지막 수업 끝나고. 십칠 분 있어. 십팔 분으로 늘릴 수도 있고.'],
      how: ['목록으로. 제발, 목록 하나만 만들게 해 줘.'],
      no: [
        '알았어. 품위 있게 받아들일게. 품위 찾게 일 초만.',
        '좋은 거야. 나한테 “네” 말고 다른 말 한 건 네가 처음이거든.',
      ],
      yes: [
        '정말? 기록에… 아니다, 그냥 기뻐할래.',
        '고마워. 그럼 찬성 두 표에 야옹 한 표로 통과.',
        '다행이다. 내가 침착하게 말한 걸로 해 줘.',
      ],
      question: [
        '회장 말고 유나로 대답해도 돼? 그럼 문부터 닫아 줘.',
        '질문하려면 신청서를 써야 해. 넌 안 써도 되고.',
        '그건 안건에 없는데. …지금 넣었어.',
      ],
      anything: [
        '그 말, 회의록에 남기고 싶어. 종이 쪽에. 한 글자도 안 빼고.',
        '어려운 말을 참 쉽게 한다. 부러워.',
        '회의록이 한쪽 눈을 떴어. 쟤로선 최고 점수야.',
        '올해 일은 다 준비해 뒀는데. 너만 빼고.',
      ],
    },
    story: [
      [
        '책상 밑에서 누군가 요란하게 앞발을 핥는다.',
        '이제 너도 공범이야. 괜찮아? 아니면 서면으로 줄까?',
      ],
      ['복도에 발소리. 문밖에서 부회장이 재채기한다.', '빨리! 서랍장 안? 네 외투 속?'],
      ['“회장? 방금 골골 소리가 났는데.” 외투가 골골댄다.', '뭐라도 말해 봐! 아무거나! 응?'],
      [
        '문이 닫힌다. 그녀가 벽을 타고 바닥까지 미끄러져 앉는다.',
        '그렇게 못한 거짓말은 처음이야. 좀… 재밌었어. 재밌는 게 이런 거 맞아?',
      ],
      [
        '게시판에 새 종이. “내일 전 교실 점검.”',
        '삼 주 전에 내가 서명했어. 목청으로 유명한 고양이를 어디 숨기지?',
      ],
      [
        '옥상의 낡은 온실. 토마토와 부서진 의자 사이에서 회의록이 왕좌를 찾는다.',
        '몇 년째 아무도 안 와. 얘가 적응할 때까지 조금만 있어 줄래?',
      ],
      [
        '여기서 보니 캠퍼스가 모형처럼 작다. 어디선가 트럼펫 연습 소리.',
        '매일 밑에서만 봤는데. 뭐가 되라는 말 듣기 전엔 뭐가 되고 싶었어?',
      ],
      [
        '점검에서 나온 건 회색 털 한 올. 회장 소매에서.',
        '다들 날 봐. 커튼 탓을 할까, 사실대로 말할까? 너라면?',
      ],
      [
        '“이름은 회의록이에요.” 조용한 방에서 그녀가 말한다. “여기서 키우고 싶어요.”',
        '말해 버렸어. 무릎이 없어진 것 같아. 아직 거기 있어?',
      ],
      [
        '부회장이 재채기하며 손을 든다. 또 한 명. 그리고 전부.',
        '만장일치야! 고양이로! 회의록 좀 맡아 줄래? 쓰는 거 말고, 안는 거?',
      ],
      ['문에 새 팻말. “학생회와 고양이.” 누가 하트를 그려 놨다.', '나 아니야. …나야. 알아봤어?'],
      [
        '마지막 햇살이 책상에서 바닥으로 옮겨 가고, 고양이도 따라간다.',
        '다 집에 갔어. 다음 일정이 없는 건 처음이야. 이럴 땐 보통 뭐 해?',
      ],
    ],
  },
}
