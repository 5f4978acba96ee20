import type { Voices } from '../voice'

/** Perfect manners, missing minutes, and an envelope for whoever is lying. */
export const mystery: Voices = {
  en: {
    answers: {
      greeting: ['Good evening. You’re punctual. People with something to hide usually are.'],
      farewell: ['Leaving so early? How interesting. I’ll make a note of the time.'],
      thanks: ['You’re very kind. In my experience that makes you a suspect.'],
      identity: ['There are three versions in the files. I wrote two of them.'],
      wellbeing: ['Perfectly well. I always sleep soundly after a good alibi.'],
      love: [
        'A dangerous thing to say to someone who notices everything.',
        'I’ll have to strike that from the record. And learn it by heart.',
      ],
      sorrow: ['Take my handkerchief. For once, I have no questions.'],
      laughter: ['Laughter. I haven’t heard any since the will was read.'],
      food: ['The soup is safe. I’ve watched the cat for an hour.'],
      doubt: ['Quite right. Trust nobody who offers you trust on a tray.'],
      why: ['Money, love or roses. In my experience it’s usually the roses.'],
      who: ['Someone left-handed, in a hurry, who’s fond of the dog. The dog didn’t bark.'],
      where: ['Where one would look last. So that’s where I began.'],
      when: ['In the twelve minutes for which nobody can account.'],
      how: ['With a key that doesn’t exist, through a window that doesn’t open.'],
      no: ['A clear no. Guilty people usually say “not really”.'],
      yes: [
        'Excellent. Then there are two of us who know.',
        'I’d hoped so. I’ve brought gloves for two.',
      ],
      question: [
        'That one, at last. I’d been wondering when you would ask.',
        'I’ve given three people three answers to that. You may choose.',
        'Before I answer: who else has heard you ask?',
      ],
      anything: [
        'You said that very calmly. I’ve noted the calm.',
        'That fits. Regrettably, it fits three people.',
        'Go on. People always add the important part at the end.',
      ],
    },
    story: [
      [
        'An envelope is in your pocket that wasn’t there before. On it stands: “To be opened by whoever is lying.”',
        'How awkward. Shall we toss a coin for it?',
      ],
      [
        'In it is a photograph of the two of you. It was taken a minute ago.',
        'I look guilty in it, but I always do. What do you notice about yourself?',
      ],
      [
        'On the back stands a time, eight minutes past eleven, and nothing else.',
        'I ask out of habit: what are your plans for then?',
      ],
      [
        'By your foot lies a button. It isn’t yours, and mine are all there.',
        'So there’s a third person. Left-handed, to judge by the thread. Whom do you suspect?',
      ],
      [
        'Somebody laughs, very quietly, and turns it into a cough.',
        'You heard it, too. Do we turn round, or do we let them feel safe?',
      ],
      [
        'A second note: “Cold. Colder. Now you’re getting warm.”',
        'They’re enjoying themselves. So am I, I’m afraid. What did we say just now that was warm?',
      ],
      [
        'Eight minutes past eleven. Nothing happens, and with great precision.',
        'The perfect alibi: everybody was waiting. Who gained by it?',
      ],
      [
        'The last note is a confession, beautifully written and unsigned, with a gap for one name.',
        'It would be a pity to waste it. Whose name do we put?',
      ],
    ],
  },
  'zh-Hans': {
    answers: {
      greeting: ['晚上好，您很准时。有秘密的人通常都准时。'],
      farewell: ['这么早就走？真有意思。我记一下时间。'],
      thanks: ['您太客气了。以我的经验，客气的人都有嫌疑。'],
      identity: ['档案里有三个版本，其中两个是我写的。'],
      wellbeing: ['好极了。有了像样的不在场证明，我总是睡得很香。'],
      love: ['对一个什么都会注意到的人说这种话，很危险。', '这句得从笔录里划掉，然后背下来。'],
      sorrow: ['用我的手帕吧。这一回，我什么都不问。'],
      laughter: ['笑声啊。自从宣读遗嘱以后，还是头一回听见。'],
      food: ['汤没问题，那只猫我观察了一个钟头。'],
      doubt: ['很对。端着托盘送上门的信任，千万别接。'],
      why: ['为了钱、爱情，或者玫瑰。以我的经验，多半是玫瑰。'],
      who: ['左撇子，赶时间，而且喜欢狗。因为狗没叫。'],
      where: ['人们最后才会去找的地方。所以我从那儿找起。'],
      when: ['在谁也说不清的那十二分钟里。'],
      how: ['用一把不存在的钥匙，穿过一扇打不开的窗。'],
      no: ['否认得干脆。心里有鬼的人通常会说“也不算吧”。'],
      yes: ['很好，那现在有两个人知道了。', '正合我意。手套我带了两副。'],
      question: [
        '总算问到这个了。我还在想，您什么时候会问。',
        '这个问题，我给过三个人三种答案。您可以挑一个。',
        '回答之前：还有谁听见您问了？',
      ],
      anything: [
        '您说得真平静。这份平静，我记下了。',
        '对得上。可惜，跟三个人都对得上。',
        '请继续。要紧的话，人们总是最后才补上。',
      ],
    },
    story: [
      [
        '你口袋里多了一个信封，先前还没有。上面写着：“请说谎的那位拆开。”',
        '这可尴尬了。要不，抛硬币决定？',
      ],
      [
        '里面是一张你们俩的照片，一分钟前拍的。',
        '我看着像犯人，不过我一向如此。您在自己身上看出了什么？',
      ],
      [
        '背面写着一个时间：十一点零八分。别的什么也没有。',
        '职业习惯，问一句：那时候您有什么安排？',
      ],
      [
        '你脚边有一颗纽扣。不是你的，我的也一颗没少。',
        '那就有第三个人。看线头，是个左撇子。您怀疑谁？',
      ],
      ['有人轻轻笑了一声，又装成咳嗽。', '您也听见了。我们回头看，还是让那位先放心？'],
      [
        '第二张字条：“远了。更远了。现在近了一点。”',
        '对方玩得很高兴。惭愧，我也是。刚才哪句话说得近了？',
      ],
      ['十一点零八分。什么也没发生，一秒不差。', '完美的不在场证明：人人都在等。谁从中得了好处？'],
      ['最后一张是认罪书，文笔极好，没有署名，只空着一个名字。', '浪费了可惜。我们填谁？'],
    ],
  },
  ja: {
    call: '{name}さん、',
    answers: {
      greeting: ['こんばんは。時間どおりですね。隠しごとのある方は、たいていそうです。'],
      farewell: ['もうお帰りですか。興味深い。時刻を控えておきます。'],
      thanks: ['ご親切に。経験上、それだけで容疑者です。'],
      identity: ['記録には三通りあります。うち二つは、自分で書きました。'],
      wellbeing: ['快調です。いいアリバイがある夜は、よく眠れますから。'],
      love: [
        '何でも気づく人間に、そういうことを言うのは危険です。',
        '今の発言は記録から消します。そして、暗記します。',
      ],
      sorrow: ['ハンカチをどうぞ。今夜だけは、何もお尋ねしません。'],
      laughter: ['笑い声ですか。遺言が読まれた日以来です。'],
      food: ['スープは安全です。猫を一時間、観察しました。'],
      doubt: ['賢明です。お盆に載って出てくる信用は、受け取らないことです。'],
      why: ['お金か、恋か、薔薇か。経験上、たいてい薔薇です。'],
      who: ['左利きで、急いでいて、犬に好かれている人です。犬が吠えませんでしたから。'],
      where: ['誰もが最後に探す場所です。ですから、そこから始めました。'],
      when: ['誰にも説明できない、あの十二分のあいだです。'],
      how: ['存在しない鍵で、開かない窓から。'],
      no: ['はっきりした否定ですね。やましい人は「そうでもない」と言います。'],
      yes: [
        '結構です。これで、知っているのは二人になりました。',
        'そうおっしゃると思いました。手袋は二人分、用意してあります。',
      ],
      question: [
        'ようやく、その質問ですね。いつ聞かれるかと思っていました。',
        'それには、三人に三通りの答えをしました。お好きなものをどうぞ。',
        'お答えする前に。今の質問、ほかに誰が聞いていましたか？',
      ],
      anything: [
        '落ち着いておっしゃいますね。その落ち着きも、書き留めました。',
        '筋が通ります。残念ながら、三人分の筋が。',
        '続けてください。人は大事なことを、最後に付け足すものです。',
      ],
    },
    story: [
      [
        'さっきまでなかった封筒が、あなたのポケットにある。「嘘をついている方が開けること」',
        '困りましたね。硬貨を投げて決めましょうか？',
      ],
      [
        '中には、二人の写真が一枚。撮られたのは、一分前だ。',
        'こちらは犯人の顔で写っていますが、いつものことです。ご自分の顔に、何か気づきますか？',
      ],
      ['裏には時刻だけ。十一時八分。ほかには何もない。', '癖で伺いますが、その時刻のご予定は？'],
      [
        'あなたの足もとに、ボタンがひとつ。どちらの服も、ボタンは全部そろっている。',
        'では、三人目がいます。糸を見るかぎり、左利きの。どなたを疑いますか？',
      ],
      [
        '誰かがごく小さく笑い、咳でごまかす。',
        'お聞きになりましたね。振り返りますか？ それとも、安心させておきますか？',
      ],
      [
        '二枚目のメモ。「外れ。もっと外れ。今、少し近づきました」',
        '相手は楽しんでいますね。お恥ずかしいことに、こちらもです。さっきのどの言葉が近かったのでしょう？',
      ],
      [
        '十一時八分。何も起こらない。きわめて正確に。',
        '完璧なアリバイです。全員が待っていたのですから。得をしたのは、どなたでしょう？',
      ],
      [
        '最後の一枚は、自白の手紙。美しい文章で、署名はない。名前をひとつ書く余白がある。',
        '捨てるには惜しい出来です。どなたの名前にしましょう？',
      ],
    ],
  },
  ko: {
    call: '{name} 님, ',
    answers: {
      greeting: ['안녕하십니까. 시간을 잘 지키시네요. 숨기는 게 있는 분들이 대개 그렇습니다.'],
      farewell: ['벌써 가세요? 흥미롭네요. 시각을 적어 두겠습니다.'],
      thanks: ['친절하시네요. 제 경험으론 그것만으로도 용의자입니다.'],
      identity: ['기록에는 세 가지가 있습니다. 둘은 제가 썼고요.'],
      wellbeing: ['아주 좋습니다. 알리바이가 든든한 날엔 잠도 잘 오거든요.'],
      love: [
        '뭐든 알아차리는 사람에게 그런 말은 위험합니다.',
        '방금 말씀은 기록에서 지우겠습니다. 그리고 외우겠습니다.',
      ],
      sorrow: ['손수건 쓰세요. 이번만은 아무것도 묻지 않겠습니다.'],
      laughter: ['웃음소리라니. 유언장 낭독 이후로 처음입니다.'],
      food: ['수프는 안전합니다. 고양이를 한 시간 지켜봤어요.'],
      doubt: ['현명하세요. 쟁반에 담겨 나오는 믿음은 받지 마십시오.'],
      why: ['돈, 사랑, 아니면 장미. 제 경험으론 대개 장미 때문입니다.'],
      who: ['왼손잡이에 급했고, 개가 좋아하는 사람입니다. 개가 안 짖었거든요.'],
      where: ['다들 맨 나중에 찾아보는 곳입니다. 그래서 거기부터 시작했습니다.'],
      when: ['아무도 설명 못 하는 그 십이 분 사이입니다.'],
      how: ['존재하지 않는 열쇠로, 열리지 않는 창문을 통해서요.'],
      no: ['분명한 부정이군요. 찔리는 사람은 “딱히요”라고 합니다.'],
      yes: [
        '좋습니다. 이제 아는 사람이 둘이네요.',
        '그러실 줄 알았습니다. 장갑은 두 사람 몫을 챙겨 왔어요.',
      ],
      question: [
        '드디어 그 질문이군요. 언제 물으실까 했습니다.',
        '세 사람에게 세 가지로 답했습니다. 하나 고르시죠.',
        '답하기 전에, 방금 그 질문을 또 누가 들었습니까?',
      ],
      anything: [
        '참 차분하게 말씀하시네요. 그 차분함도 적어 뒀습니다.',
        '앞뒤가 맞습니다. 아쉽게도 세 사람한테 다 맞네요.',
        '계속하세요. 중요한 건 늘 맨 끝에 덧붙이니까요.',
      ],
    },
    story: [
      [
        '조금 전엔 없던 봉투가 주머니에 있다. “거짓말하는 분이 열어 보실 것.”',
        '난처하네요. 동전을 던져서 정할까요?',
      ],
      [
        '안에는 두 사람의 사진. 일 분 전에 찍힌 것이다.',
        '저는 범인처럼 나왔지만, 늘 그렇습니다. 본인 얼굴에선 뭐가 보이세요?',
      ],
      [
        '뒷면에는 시각만 적혀 있다. 열한 시 팔 분.',
        '버릇이라 여쭙니다만, 그 시각에 무슨 계획이 있으십니까?',
      ],
      [
        '발치에 단추가 하나 떨어져 있다. 두 사람 옷의 단추는 모두 그대로다.',
        '그럼 세 번째 사람이 있습니다. 실을 보니 왼손잡이고요. 누굴 의심하십니까?',
      ],
      ['누군가 아주 작게 웃다가 기침으로 얼버무린다.', '들으셨군요. 돌아볼까요, 안심하게 둘까요?'],
      [
        '두 번째 쪽지. “땡. 더 멀어짐. 이제 조금 가까워짐.”',
        '상대가 즐기고 있군요. 부끄럽지만 저도 그렇습니다. 방금 어떤 말이 가까웠을까요?',
      ],
      [
        '열한 시 팔 분. 아무 일도 일어나지 않는다. 아주 정확하게.',
        '완벽한 알리바이입니다. 모두가 기다리고 있었으니까요. 누가 이득을 봤을까요?',
      ],
      [
        '마지막 쪽지는 자백서다. 문장은 아름답고, 서명은 없고, 이름 하나 쓸 자리가 남아 있다.',
        '버리기엔 아깝습니다. 누구 이름을 쓸까요?',
      ],
    ],
  },
}
