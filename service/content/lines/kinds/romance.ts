import type { Voices } from '../voice'

/** Two people, and everything that keeps them from saying it. */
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
        'I’ll tell you, if you look at me while you ask.',
        'I had an answer. Then you tilted your head.',
        'Ask me again, slower. I like the way you do it.',
      ],
      anything: [
        'I’m going to remember how you said that.',
        'You make even ordinary words sound like an invitation.',
        'Go on. I like watching you think.',
      ],
    },
    story: [
      [
        'A slip of paper is sticking to your sleeve. On it stands: “Say it today.”',
        'I didn’t put that there. I wish I had. So what would you say?',
      ],
      [
        'Two hands reach for the same thing, and both let go of it.',
        'I’ve forgotten what I wanted it for. Have you?',
      ],
      [
        'Both of you begin to speak at once, and stop at once.',
        'You first. No, really. What was it?',
      ],
      [
        'One of you hums a tune, and the other one goes on with it. In the wrong key.',
        'Do we correct that, or is it our version now?',
      ],
      [
        'A thread has come loose on your sleeve. Careful fingers tie it into a bow.',
        'There. That’s so that you remember something. What’s it going to be?',
      ],
      [
        'For three breaths nobody says a word, and nobody minds.',
        'I’ve been trying to end this with something clever. Is it all right if I don’t?',
      ],
      [
        'There’s more on the back of the slip: “You’ve already said it. Look at their face.”',
        'Then look. What do you see?',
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
        '你不能说完这种话，还这么好看地站在那儿。',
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
      question: [
        '我告诉你，不过你得看着我问。',
        '本来想好了答案，可你一歪头，我就忘了。',
        '再问一遍，慢一点。我喜欢听你问。',
      ],
      anything: [
        '我会记住你说这句话的样子。',
        '再普通的话，从你嘴里说出来都像邀请。',
        '接着说，我喜欢看你想事情。',
      ],
    },
    story: [
      ['你袖子上粘着一张小纸条，写着：“今天就说。”', '不是我粘的。真希望是我。那你会说什么？'],
      ['两只手伸向同一样东西，又同时放开了。', '我忘了要拿它干什么。你呢？'],
      ['两个人同时开口，又同时停住。', '你先说。不，真的。刚才想说什么？'],
      [
        '一个人哼起一段调子，另一个接着哼下去，跑调了。',
        '要改回来吗？还是从今天起，这就是我们的版本？',
      ],
      [
        '你袖口松了一根线。有人小心地把它打成了蝴蝶结。',
        '好了。这是用来提醒你记住一件事的。记哪一件？',
      ],
      [
        '三次呼吸的工夫，谁也没说话，谁也不觉得别扭。',
        '我一直在想一句聪明话来收场。不想了，行吗？',
      ],
      ['纸条背面还有字：“你已经说了。看看对方的脸。”', '那就看吧。看见什么了？'],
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
      why: ['ほかの場所には、君がいないから。'],
      who: ['隣にいる人に比べたら、誰でもないよ。'],
      where: ['景色のいいところなら、どこでも。どうせ景色は見ないけど。'],
      when: ['昨日がいちばんよかった。今でもいい。'],
      how: ['不器用に。そこがいいって、言われたことはある。'],
      no: ['そっか。じゃあ月に聞いてみる。返事が来たことはないけど。'],
      yes: ['本当に？ 少しだけ見ないで。にやけてるから。', 'よかった。ずっと息を止めてた。'],
      question: [
        '教えるよ。目を見て聞いてくれたら。',
        '答えはあったのに。首をかしげるから、忘れちゃった。',
        'もう一度、ゆっくり聞いて。その聞き方、好きなんだ。',
      ],
      anything: [
        '今の言い方、ずっと覚えてると思う。',
        '普通の言葉まで、誘われてるみたいに聞こえる。',
        '続けて。考えてるところを見るのが好きなんだ。',
      ],
    },
    story: [
      [
        'あなたの袖に、小さな紙が貼りついている。「今日、言うこと」',
        '貼ったのは、こっちじゃないよ。貼っておけばよかった。で、何て言う？',
      ],
      ['二つの手が同じ物に伸びて、同時に離れる。', '何に使うつもりだったか、忘れた。覚えてる？'],
      ['二人同時に話しはじめて、同時に止まる。', '先にどうぞ。いや、本当に。何て言おうとしたの？'],
      [
        'ひとりが鼻歌を歌い、もうひとりが続きを歌う。音は外れている。',
        '直す？ それとも、これが二人の歌ってことにする？',
      ],
      [
        'あなたの袖口から糸が一本。そっと、蝶結びにされる。',
        'できた。何かを忘れないための印だよ。何を覚えておく？',
      ],
      [
        '三回息をするあいだ、誰も何も言わない。それが、少しも気まずくない。',
        '気の利いた言葉で終わらせようとしてたんだけど、やめてもいい？',
      ],
      [
        '紙の裏に、続きがある。「もう言ったのと同じです。相手の顔を見ましょう」',
        'じゃあ、見て。何が見える？',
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
      question: [
        '알려 줄게. 날 보면서 물어 주면.',
        '대답이 있었는데, 네가 고개를 갸웃해서 잊어버렸어.',
        '다시 물어봐 줘, 천천히. 네가 묻는 게 듣기 좋아.',
      ],
      anything: [
        '방금 그 말투, 오래 기억할 것 같아.',
        '평범한 말도 네가 하면 초대처럼 들려.',
        '계속해. 네가 생각하는 거 보는 게 좋아.',
      ],
    },
    story: [
      [
        '소매에 작은 쪽지가 붙어 있다. “오늘 말할 것.”',
        '내가 붙인 거 아니야. 그랬으면 좋았을 텐데. 그래서, 뭐라고 할래?',
      ],
      ['두 손이 같은 물건을 잡았다가 동시에 놓는다.', '뭐 하려고 했는지 잊어버렸어. 넌 기억나?'],
      ['둘이 동시에 말을 꺼내고 동시에 멈춘다.', '너 먼저. 아니, 진짜로. 뭐였어?'],
      [
        '한 사람이 콧노래를 부르자 다른 사람이 이어 부른다. 음이 틀렸다.',
        '고칠까, 아니면 이제 이게 우리 노래인 걸로 할까?',
      ],
      [
        '소매에서 실 한 가닥이 풀려 있다. 조심스러운 손가락이 리본으로 묶는다.',
        '됐다. 뭔가 기억하라는 표시야. 뭘 기억할래?',
      ],
      [
        '숨을 세 번 쉬는 동안 아무도 말이 없다. 그런데 하나도 어색하지 않다.',
        '멋진 말로 마무리하려고 했는데, 안 해도 돼?',
      ],
      [
        '쪽지 뒷면에 글이 더 있다. “이미 말한 거나 같습니다. 상대의 얼굴을 보세요.”',
        '그럼 봐. 뭐가 보여?',
      ],
    ],
  },
}
