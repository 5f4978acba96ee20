import type { Voices } from '../voice'

/** A fair at the end of summer, and two people who aren’t on a date. */
export const romance: Voices = {
  en: {
    answers: {
      greeting: ['Hi. I had a better opening line, but then you smiled.'],
      farewell: ['Already? I’ll walk slowly, in case you change your mind.'],
      thanks: ['Don’t thank me. I was looking for a reason to do that.'],
      identity: ['Someone who’s rehearsed three answers to that and just forgotten them.'],
      wellbeing: ['Fine. Fine! My heart’s doing something silly, but fine.'],
      love: [
        'I had a joke ready. I don’t want to make it now.',
        'You can’t say that and then just stand there being you.',
        'Again, please. Closer.',
      ],
      sorrow: ['Then lean on me. I’m not going anywhere, I’ve checked my calendar.'],
      laughter: ['If I could keep one sound in a jar, it’d be that.'],
      food: ['We’ll share one. The last bite is yours. That’s how serious this is.'],
      doubt: ['I’m bad at many things, but not at meaning it.'],
      why: ['Because everywhere else is just a place where you’re not.'],
      who: ['Nobody that matters next to you.'],
      where: ['Anywhere with a view. I won’t be looking at it anyway.'],
      when: ['Yesterday would have been best. Now’s good, too.'],
      how: ['Clumsily. But I’ve been told that’s charming.'],
      no: ['All right. I’ll ask the moon instead, but it never answers.'],
      yes: [
        'Really? Don’t look at me for a second, I’m grinning.',
        'Good. I was holding my breath.',
      ],
      question: [
        'Yes. Whatever you were going to ask next, too.',
        'I’ll tell you, if you’ll tell me when you first noticed.',
      ],
      anything: [
        'I’m going to remember how you said that.',
        'You make even ordinary words sound like an invitation.',
        'Go on. I like watching you think.',
      ],
    },
    story: [
      [
        'Coloured bulbs go on above the fairground. One of them flickers, in time with your steps.',
        'This isn’t a date. It’s just two people and a big wheel. Coming?',
      ],
      [
        'Up at the very top the wheel stops.',
        'I swear I didn’t pay him to do that. Are you afraid of heights, or only of me?',
      ],
      [
        'The wind takes a scarf, and it lands on the roof of the ghost train.',
        'That was my lucky one. Shall we get it back?',
      ],
      [
        'In the dark of the ghost train a skeleton hands you the scarf and a note: “At last.”',
        'Even he knows. Do you want to know what he knows?',
      ],
      [
        'At the shooting gallery only one prize is left, a one-eyed bear.',
        'He’s been waiting for somebody for years. Do you shoot, or shall I miss for you?',
      ],
      [
        'The bear sits between you on the bench, like a chaperone.',
        'He wants to know what your intentions are. What do I tell him?',
      ],
      [
        'Music drifts over from the empty bandstand. An old couple is dancing there, without any hurry.',
        'That’s what I’d like to be when I grow up. And you?',
      ],
      [
        'First drops. In a moment the whole fair runs for shelter, only you two don’t.',
        'We’ll get soaked. Run, or dance?',
      ],
      [
        'Under the awning of the photo booth there’s just enough room. It takes four pictures.',
        'One silly, one serious, one surprise. What’s the fourth?',
      ],
      [
        'The strip of pictures drops into the tray. In the last one, neither of you is looking at the camera.',
        'Who keeps it? Or do we have to meet again, to take turns?',
      ],
    ],
  },
  'zh-Hans': {
    answers: {
      greeting: ['嗨。我准备了更好的开场白，然后你笑了，我就忘了。'],
      farewell: ['这就走？我走慢点，万一你改主意呢。'],
      thanks: ['别谢，我正愁找不到理由这么做。'],
      identity: ['一个为这问题排练了三种答案、刚刚全忘掉的人。'],
      wellbeing: ['挺好。挺好！就是心跳有点不像话。'],
      love: [
        '我本来备了个笑话，现在不想讲了。',
        '你不能说完这种话，还就这么站着好看。',
        '再说一遍，近一点。',
      ],
      sorrow: ['那就靠着我。我哪儿也不去，日程表查过了。'],
      laughter: ['要是能把一种声音装进罐子，我装这个。'],
      food: ['买一份，两个人吃。最后一口归你，看我有多认真。'],
      doubt: ['我不擅长的事很多，认真不在里面。'],
      why: ['因为别的地方，都只是没有你的地方。'],
      who: ['有你在旁边，谁都不重要。'],
      where: ['有风景的地方都行，反正我也不看风景。'],
      when: ['最好是昨天。现在也不错。'],
      how: ['笨手笨脚地。不过听说这样挺可爱。'],
      no: ['好吧，那我去问月亮，虽然它从来不回。'],
      yes: ['真的？先别看我，我在傻笑。', '太好了，我刚才一直憋着气。'],
      question: ['是。你接下来要问的那个，也是。', '我告诉你，你也告诉我，你是什么时候发现的。'],
      anything: [
        '我会记住你说这句话的样子。',
        '再普通的话，从你嘴里说出来都像邀请。',
        '接着说，我喜欢看你想事情。',
      ],
    },
    story: [
      [
        '游乐场的彩灯亮了。有一盏一闪一闪，正合着你的脚步。',
        '这不算约会，就是两个人和一座摩天轮。来吗？',
      ],
      ['到了最高处，摩天轮停了。', '我发誓没给他塞钱。你是怕高，还是怕我？'],
      ['风卷走了围巾，落在鬼屋小火车的顶上。', '那是我的幸运围巾。去拿回来？'],
      [
        '黑漆漆的鬼屋里，骷髅递来围巾和一张字条：“总算来了。”',
        '连他都看出来了。想不想知道他看出了什么？',
      ],
      ['射击摊只剩一个奖品，一只独眼小熊。', '它等人等了好几年了。你来打，还是我来替你打偏？'],
      ['小熊坐在长椅上，夹在你们中间，像个监护人。', '它问你有什么打算。我怎么回它？'],
      ['空荡荡的音乐亭飘来一支曲子，一对老人在那儿慢慢地跳舞。', '我长大了想当那样的人。你呢？'],
      ['雨点落下来。眨眼间全场的人都跑去躲雨，只有你们没动。', '要湿透了。跑，还是跳舞？'],
      [
        '拍照亭的雨棚底下刚好站得下两个人。它会拍四张。',
        '一张搞怪，一张正经，一张意外。第四张拍什么？',
      ],
      ['照片条掉了出来。最后一张里，你们谁也没看镜头。', '归谁保管？还是说，得再见面，轮着来？'],
    ],
  },
  ja: {
    answers: {
      greeting: ['やあ。もっといい第一声を用意してたのに、笑うから忘れた。'],
      farewell: ['もう？ ゆっくり歩くよ。気が変わるかもしれないから。'],
      thanks: ['お礼なんて。そうする口実を探してたんだ。'],
      identity: ['その答えを三つ練習して、今、全部忘れた人だよ。'],
      wellbeing: ['元気。元気だよ！ 心臓が変な動きをしてるけど、元気。'],
      love: [
        '冗談で返すつもりだったのに、したくなくなった。',
        'それを言ってから、そんな顔で立ってるのは反則だよ。',
        'もう一回。もっと近くで。',
      ],
      sorrow: ['じゃあ寄りかかって。どこへも行かない。予定は確認した。'],
      laughter: ['瓶に詰めておける音がひとつあるなら、それにする。'],
      food: ['ひとつ買って、半分ずつ。最後のひと口はあげる。それくらい本気だよ。'],
      doubt: ['苦手なことは多いけど、本気でいるのは得意なんだ。'],
      why: ['ほかの場所は全部、いない場所だから。'],
      who: ['隣にいる人に比べたら、誰でもないよ。'],
      where: ['景色のいいところなら、どこでも。どうせ景色は見ないけど。'],
      when: ['昨日がいちばんよかった。今でもいい。'],
      how: ['不器用に。そこがいいって、言われたことはある。'],
      no: ['そっか。じゃあ月に聞いてみる。返事が来たことはないけど。'],
      yes: ['本当に？ 少しだけ見ないで。にやけてるから。', 'よかった。ずっと息を止めてた。'],
      question: [
        'うん。その次に聞こうとしてることも、うん。',
        '教えるよ。いつ気づいたか、教えてくれたら。',
      ],
      anything: [
        '今の言い方、ずっと覚えてると思う。',
        '普通の言葉まで、誘われてるみたいに聞こえる。',
        '続けて。考えてるところを見るのが好きなんだ。',
      ],
    },
    story: [
      [
        '遊園地の電球がともる。ひとつだけ、あなたの足取りに合わせてまたたく。',
        'これはデートじゃない。二人と、観覧車があるだけ。乗る？',
      ],
      [
        'いちばん高いところで、観覧車が止まる。',
        '誓って、お金は渡してない。怖いのは高さ？ それとも、こっち？',
      ],
      ['風がマフラーをさらい、お化け列車の屋根に落とす。', '幸運のマフラーなのに。取りに行く？'],
      [
        '暗闇で骸骨が、マフラーと紙切れを渡してくれる。「やっとか」',
        '骸骨にまで知られてる。何を知られてるか、知りたい？',
      ],
      [
        '射的の景品は、片目の熊がひとつだけ。',
        '何年も誰かを待ってるんだって。撃つ？ 代わりに外そうか？',
      ],
      [
        '熊はベンチの真ん中に座る。付き添い人みたいに。',
        'どういうつもりか聞いてる。何て答えておく？',
      ],
      [
        '誰もいない音楽堂から曲が流れる。老夫婦が、急がずに踊っている。',
        '大人になったら、ああなりたい。そっちは？',
      ],
      ['最初の雨粒。みんなが走りだす。動かないのは、二人だけ。', 'ずぶ濡れになるよ。走る？ 踊る？'],
      [
        '証明写真機のひさしの下に、ちょうど二人ぶんの場所。写真は四枚撮れる。',
        '一枚はふざけて、一枚は真面目に、一枚は不意打ち。四枚目は？',
      ],
      [
        '写真が落ちてくる。最後の一枚は、どちらもカメラを見ていない。',
        'どっちが持っておく？ それとも、交代で持つために、また会う？',
      ],
    ],
  },
  ko: {
    answers: {
      greeting: ['안녕. 더 멋진 첫마디를 준비했는데, 네가 웃어서 잊어버렸어.'],
      farewell: ['벌써? 천천히 걸을게. 마음 바뀔지도 모르니까.'],
      thanks: ['고맙긴. 그럴 핑계를 찾고 있었는걸.'],
      identity: ['그 대답을 세 개나 연습하고 방금 다 까먹은 사람.'],
      wellbeing: ['좋아. 좋다고! 심장이 좀 이상하지만 좋아.'],
      love: [
        '농담으로 받으려 했는데, 그러기 싫어졌어.',
        '그런 말 해 놓고 그렇게 서 있으면 반칙이지.',
        '다시 한번. 더 가까이에서.',
      ],
      sorrow: ['그럼 기대. 어디 안 가. 일정표도 확인했어.'],
      laughter: ['소리 하나를 병에 담을 수 있다면 그걸로 할래.'],
      food: ['하나 사서 나눠 먹자. 마지막 한 입은 네 거. 그만큼 진심이야.'],
      doubt: ['못하는 건 많아도, 진심인 건 잘해.'],
      why: ['다른 데는 전부 네가 없는 데니까.'],
      who: ['네 옆에 두면 아무도 아니야.'],
      where: ['경치 좋은 데면 어디든. 어차피 경치는 안 볼 거지만.'],
      when: ['어제가 제일 좋았어. 지금도 괜찮고.'],
      how: ['서툴게. 그게 매력이란 말은 들어 봤어.'],
      no: ['알았어. 그럼 달한테 물어볼게. 답장은 받은 적 없지만.'],
      yes: ['정말? 잠깐만 보지 마, 웃음이 안 멈춰.', '다행이다. 계속 숨 참고 있었어.'],
      question: ['응. 그다음에 물으려던 것도, 응.', '알려 줄게. 네가 언제 눈치챘는지 말해 주면.'],
      anything: [
        '방금 그 말투, 오래 기억할 것 같아.',
        '평범한 말도 네가 하면 초대처럼 들려.',
        '계속해. 네가 생각하는 거 보는 게 좋아.',
      ],
    },
    story: [
      [
        '놀이공원 전구가 켜진다. 하나만 당신 걸음에 맞춰 깜빡인다.',
        '이건 데이트 아니야. 그냥 두 사람이랑 관람차야. 탈래?',
      ],
      ['맨 꼭대기에서 관람차가 멈춘다.', '맹세코 돈 안 줬어. 무서운 건 높이야, 나야?'],
      [
        '바람이 목도리를 채 가더니 유령 열차 지붕에 떨어뜨린다.',
        '내 행운의 목도리인데. 찾으러 갈까?',
      ],
      ['깜깜한 데서 해골이 목도리와 쪽지를 건넨다. “드디어.”', '해골까지 아네. 뭘 아는지 궁금해?'],
      [
        '사격장에 남은 경품은 외눈박이 곰 하나.',
        '몇 년째 누굴 기다렸대. 네가 쏠래, 내가 대신 빗맞힐까?',
      ],
      ['곰이 벤치 가운데 앉아 있다. 보호자처럼.', '네 속셈이 뭐냐고 묻는데. 뭐라고 할까?'],
      [
        '빈 야외 음악당에서 노래가 흐른다. 노부부가 느긋하게 춤춘다.',
        '나중에 저렇게 되고 싶어. 너는?',
      ],
      ['빗방울이 떨어진다. 다들 뛰는데 둘만 그대로다.', '흠뻑 젖겠다. 뛸까, 출까?'],
      [
        '사진 부스 처마 밑에 딱 두 사람 자리. 네 장을 찍어 준다.',
        '한 장은 웃기게, 한 장은 진지하게, 한 장은 깜짝. 네 번째는?',
      ],
      [
        '사진이 떨어진다. 마지막 장에선 둘 다 카메라를 안 본다.',
        '누가 가질래? 아니면 번갈아 갖게, 또 만날까?',
      ],
    ],
  },
}
