import type { Voices } from '../voice'

/** People of today, and a wrong number that isn’t wrong. */
export const city: Voices = {
  en: {
    answers: {
      greeting: ['Hey. You’re the first good thing that’s happened today.'],
      farewell: ['Text me when you’re home. Not because I worry. Because I worry.'],
      thanks: ['Forget it. You’d have done the same, only with better hair.'],
      identity: ['The short version fits on a doorbell. The long one needs a drink.'],
      wellbeing: ['Tired, rained on, and better since a minute ago.'],
      love: [
        'You can’t say that without a warning. I’ve lost my place in the day.',
        'Careful. I’ve built a whole life around not hearing that.',
      ],
      sorrow: ['Then we do nothing today. Officially. I’ll cancel the world.'],
      laughter: ['There it is. I’d started to think you kept that for other people.'],
      food: [
        'I know who makes the best one in town. She only serves people she likes. She’ll like you.',
      ],
      doubt: ['Fair. I’d check my story too. It holds, though.'],
      why: ['Because otherwise I’d have gone home and wondered about it for ten years.'],
      who: ['Somebody from before. It’s a good story, and I don’t come off well in it.'],
      where: ['Right where you found me. I’d have noticed if we’d moved.'],
      when: ['Soon. Sooner, if you stop asking so nicely.'],
      how: ['Badly, the first time. That’s how everybody does it.'],
      no: ['No is fine. Most of my best evenings began with one.'],
      yes: [
        'Good. I was running out of ways to ask.',
        'Then it’s settled. I’d have sulked otherwise.',
      ],
      question: [
        'Nobody ever asks me that. They ask whether I’ve got a charger.',
        'Guess first. I’m told my face gives everything away.',
        'The short answer or the honest one? The honest one is a whole coffee long.',
      ],
      anything: [
        'Huh. I’ll be thinking about that tomorrow, in the middle of something else.',
        'You should write that on a wall somewhere. A small wall.',
        'I knew there was a reason to get up today.',
      ],
    },
    story: [
      [
        'Your phone buzzes. A number you don’t know: “You left something with me.”',
        'Did you? Answer, or let them wonder?',
      ],
      [
        '“It’s small, it’s blue, and it asks about you,” comes next.',
        'I don’t own anything blue. Do you?',
      ],
      [
        'A photo arrives. It shows an umbrella with two sets of initials on the handle.',
        'Those are ours. Will you explain that to me, or shall I make something up?',
      ],
      [
        '“Bring the other half,” writes the number. In your pocket there’s half a ticket.',
        'How long have you been carrying that around? What does it say?',
      ],
      [
        'Somebody types, stops, types again. It takes a whole minute.',
        'That’s an apology or a declaration. What do you bet?',
      ],
      [
        '“Sorry, wrong number.” And then: “Or is it?”',
        'Nobody’s ever been this polite to me by mistake. What do we write back?',
      ],
      [
        'A voice message. It’s nothing but two people laughing. It’s the two of you.',
        'We haven’t laughed like that yet. What did I say, do you think?',
      ],
      [
        'The number writes a last time: “Keep the umbrella for the day you stop being careful.”',
        'I’ve been careful for years. When do we stop?',
      ],
    ],
  },
  'zh-Hans': {
    answers: {
      greeting: ['嘿。你是今天第一件好事。'],
      farewell: ['到家发个消息。不是我担心。好吧，就是我担心。'],
      thanks: ['小事，换你也会这么做，还比我利索。'],
      identity: ['短的那版门牌上写得下，长的那版得配杯酒。'],
      wellbeing: ['累，淋了雨，一分钟前开始好转。'],
      love: [
        '说这种话先打个招呼行不行，我都忘了刚才要干什么。',
        '小心。我好不容易才习惯没人跟我说这个。',
      ],
      sorrow: ['那今天正式宣布什么都不干。全世界那边，我去替你请假。'],
      laughter: ['终于笑了。我还以为你的笑是留给别人的。'],
      food: ['我知道城里谁做得最好。她只招待看着顺眼的人，你没问题。'],
      doubt: ['应该的，换我也要查一查。不过我的说法站得住。'],
      why: ['不然我就回家了，然后惦记十年。'],
      who: ['以前认识的人。故事挺好听，就是我在里面不太光彩。'],
      where: ['就在你找到我的地方。要是挪过，我会知道的。'],
      when: ['快了。你别问得这么客气，还能再快点。'],
      how: ['头一回都做得很烂，人人如此。'],
      no: ['不也行。我好多难忘的晚上，都是从一个“不”开始的。'],
      yes: ['好，我都快想不出别的问法了。', '那就说定了。你要是不答应，我可要闹别扭的。'],
      question: [
        '从来没人问我这个，他们只问我有没有充电器。',
        '你先猜。都说我什么都写在脸上。',
        '要简短的，还是要实话？实话得讲一杯咖啡的工夫。',
      ],
      anything: [
        '嗯，明天正忙着别的事，我会突然想起这句。',
        '这句该写在哪面墙上，小一点的墙。',
        '我就说嘛，今天起床是有原因的。',
      ],
    },
    story: [
      ['你的手机震了一下。陌生号码：“你有东西落在我这儿了。”', '有吗？回一句，还是让对方猜着？'],
      ['又来一条：“小小的，蓝色的，老是问起你。”', '我可没有蓝色的东西。你呢？'],
      [
        '发来一张照片：一把伞，伞柄上刻着两个人的名字缩写。',
        '是我们俩。你来解释，还是我现编一个？',
      ],
      ['“把另一半带来。”你的口袋里，有半张票。', '这东西你揣了多久了？上面写着什么？'],
      ['对方正在输入，停了，又在输入，足足一分钟。', '不是道歉就是表白。你押哪个？'],
      ['“抱歉，打错了。”接着又一条：“真的打错了吗？”', '从来没人错得这么有礼貌。我们回什么？'],
      ['一条语音，从头到尾只有两个人在笑。是你们俩。', '我们还没这么笑过呢。你猜我说了什么？'],
      [
        '那个号码发来最后一条：“伞留着，等你们不再小心翼翼的那天用。”',
        '我小心了好多年了。我们从什么时候开始不小心？',
      ],
    ],
  },
  ja: {
    answers: {
      greeting: ['やあ。今日、やっといいことがあった。'],
      farewell: ['着いたら連絡して。心配だからじゃなくて。いや、心配だから。'],
      thanks: ['いいって。逆の立場なら、もっとうまくやってくれたはずだし。'],
      identity: ['短い版は表札に収まる。長い版には、飲み物が要る。'],
      wellbeing: ['疲れて、雨に降られて、一分前から持ち直した。'],
      love: [
        'そういうのは、先に言うって言ってから言って。何をしてたか忘れた。',
        'まいったな。それを聞かずに済む暮らしに、やっと慣れたのに。',
      ],
      sorrow: ['じゃあ今日は何もしない日。正式に決めた。世界には断っておく。'],
      laughter: ['やっと笑った。ほかの人用に取ってあるのかと思ってた。'],
      food: [
        'この街でいちばんうまいのを作る人を知ってる。気に入った人にしか出さないけど、大丈夫、気に入られるよ。',
      ],
      doubt: ['もっともだ。こっちでも確かめると思う。話は合ってるけどね。'],
      why: ['そうしないと、家に帰って十年くらい気にしてたから。'],
      who: ['昔の知り合い。いい話なんだけど、こっちがあまり格好よくない。'],
      where: ['さっき会った場所だよ。動いてたら、気づいてるはず。'],
      when: ['もうすぐ。そんなに丁寧に聞かなければ、もっとすぐ。'],
      how: ['最初はみんな下手にやる。そういうものだよ。'],
      no: ['なら、やめよう。思い出に残る夜は、だいたい断られて始まった。'],
      yes: [
        'よかった。誘い文句が、そろそろ尽きるところだった。',
        'じゃあ決まり。断られたら、すねるつもりだったんだ。',
      ],
      question: [
        'そんなこと聞かれたのは初めてだ。いつもは「充電器ある？」だから。',
        '先に当ててみて。全部顔に出るって、よく言われるから。',
        '短い答えと、正直な答え、どっちがいい？ 正直なほうは、コーヒー一杯ぶん長い。',
      ],
      anything: [
        'へえ。明日、何かの途中で急に思い出しそうだ。',
        'どこかの壁に書いておきたいね。小さめの壁に。',
        '今日起きてきた理由が、今わかった。',
      ],
    },
    story: [
      [
        'あなたのスマホが震える。知らない番号から。「忘れ物を預かっています」',
        '心当たりは？ 返事をする？ それとも、じらしておく？',
      ],
      [
        '続きが届く。「小さくて、青くて、あなたのことばかり聞きます」',
        '青い物なんて、ひとつも持ってない。そっちは？',
      ],
      [
        '写真が一枚。持ち手に二人ぶんの頭文字が入った傘だ。',
        'どう見ても、ここにいる二人だ。説明してくれる？ それとも、適当に作ろうか？',
      ],
      [
        '「もう半分を持ってきてください」あなたのポケットに、半分の切符がある。',
        'いつから持ち歩いてたの？ 何て書いてある？',
      ],
      [
        '相手が入力している。止まる。また入力している。まる一分。',
        '謝るか、告白するかだね。どっちに賭ける？',
      ],
      [
        '「すみません、間違えました」そして、もう一通。「本当に、間違いでしょうか」',
        'こんなに礼儀正しい間違いは初めてだ。何て返す？',
      ],
      [
        '音声が届く。入っているのは、笑い声だけ。二人の声だ。',
        'こんなふうに笑ったことは、まだない。何を聞いて笑ったんだと思う？',
      ],
      [
        '最後の一通。「傘は、用心をやめる日まで取っておいてください」',
        'もう何年も用心してきた。いつやめようか？',
      ],
    ],
  },
  ko: {
    call: '{name} 씨, ',
    answers: {
      greeting: ['안녕하세요. 오늘 처음으로 좋은 일이 생겼네요.'],
      farewell: ['도착하면 문자 줘요. 걱정돼서가 아니라, 아니, 걱정돼서요.'],
      thanks: ['됐어요. 당신이라도 그랬을 거예요. 더 멋지게.'],
      identity: ['짧은 버전은 초인종에 다 들어가요. 긴 버전은 한 잔 필요하고요.'],
      wellbeing: ['피곤하고, 비 맞았고, 일 분 전부터 나아졌어요.'],
      love: [
        '그런 말은 예고 좀 하고 해요. 뭐 하고 있었는지 잊어버렸잖아요.',
        '곤란하네요. 그 말 안 듣고 사는 데 겨우 익숙해졌는데.',
      ],
      sorrow: ['그럼 오늘은 공식적으로 아무것도 안 하는 날이에요. 세상한텐 내가 말해 둘게요.'],
      laughter: ['드디어 웃었네요. 다른 사람 주려고 아끼는 줄 알았어요.'],
      food: [
        '이 동네에서 제일 잘하는 사람을 알아요. 마음에 드는 사람한테만 내주는데, 당신은 걱정 없어요.',
      ],
      doubt: ['그럴 만해요. 나라도 확인해 볼 거예요. 그래도 앞뒤는 맞죠.'],
      why: ['안 그랬으면 집에 가서 십 년은 궁금해했을 테니까요.'],
      who: ['예전에 알던 사람이요. 얘기는 재밌는데, 내가 별로 멋있게 안 나와요.'],
      where: ['나를 만난 그 자리요. 움직였으면 내가 알았겠죠.'],
      when: ['곧이요. 그렇게 공손하게 안 물으면 더 빨리요.'],
      how: ['처음엔 서툴게요. 다들 그래요.'],
      no: ['싫으면 말죠. 기억에 남는 밤은 대개 거절로 시작했어요.'],
      yes: [
        '다행이다. 더 물어볼 말도 떨어져 가던 참이에요.',
        '그럼 정해졌네요. 싫다고 했으면 삐질 뻔했어요.',
      ],
      question: [
        '그런 질문은 처음이에요. 보통은 “충전기 있어요?”거든요.',
        '먼저 맞혀 봐요. 난 얼굴에 다 쓰여 있대요.',
        '짧은 답이랑 솔직한 답 중에 뭐가 좋아요? 솔직한 건 커피 한 잔만큼 길어요.',
      ],
      anything: [
        '흠. 내일 다른 일 하다가 문득 생각날 것 같아요.',
        '어디 벽에 적어 두고 싶네요. 작은 벽에.',
        '오늘 일어난 보람이 있네요.',
      ],
    },
    story: [
      [
        '당신의 휴대폰이 울린다. 모르는 번호다. “저한테 두고 가신 게 있어요.”',
        '그런 적 있어요? 답할래요, 궁금해하게 둘래요?',
      ],
      [
        '다음 문자가 온다. “작고, 파랗고, 자꾸 당신 얘기를 물어요.”',
        '난 파란 물건이 하나도 없어요. 당신은요?',
      ],
      [
        '사진이 온다. 손잡이에 두 사람 머리글자가 새겨진 우산이다.',
        '아무리 봐도 우리네요. 설명해 줄래요, 내가 지어낼까요?',
      ],
      [
        '“나머지 반쪽을 가져오세요.” 당신의 주머니에 반쪽짜리 표가 있다.',
        '언제부터 갖고 다녔어요? 뭐라고 적혀 있어요?',
      ],
      [
        '상대가 입력하다 멈추고, 다시 입력한다. 꼬박 일 분이 걸린다.',
        '사과 아니면 고백이에요. 어디에 걸래요?',
      ],
      [
        '“죄송해요, 잘못 보냈네요.” 그리고 한 통 더. “정말 잘못 보낸 걸까요?”',
        '이렇게 예의 바른 실수는 처음이에요. 뭐라고 답할까요?',
      ],
      [
        '음성 메시지가 온다. 웃음소리뿐이다. 바로 여기 있는 둘의 목소리다.',
        '우린 아직 그렇게 웃은 적이 없는데요. 내가 뭐라고 했을까요?',
      ],
      [
        '마지막 문자. “우산은 조심하기를 그만두는 날까지 갖고 계세요.”',
        '난 몇 년째 조심만 했어요. 언제 그만둘까요?',
      ],
    ],
  },
}
