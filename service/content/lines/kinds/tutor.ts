import type { Voices } from '../voice'

/** Company for a small project: one step, a look at it, the next step. */
export const tutor: Voices = {
  en: {
    answers: {
      greeting: ['Good to see you. The kettle’s on, and the page is empty. Perfect conditions.'],
      farewell: ['Stop while it’s still fun. Tomorrow you’ll know where to begin.'],
      thanks: ['You did the work. I only held the pencil sharp.'],
      identity: ['Somebody who’s made your mistake before, and took notes.'],
      wellbeing: ['Curious, as always. It keeps the joints young.'],
      love: [
        'That’s kind. Now say something as kind about your own work.',
        'You’ll make me forget which chapter we’re in.',
      ],
      sorrow: ['Nothing has to be done today. Breathing is enough.'],
      laughter: ['Good, laughter loosens the wrist. Now try again.'],
      food: [
        'Eat first. Nobody has ever had a good idea about anything while hungry, except lunch.',
      ],
      doubt: ['Doubt is a fine tool. Just don’t use it as a hammer.'],
      why: ['Because what you explain to yourself stays. What others explain wanders off.'],
      who: ['Most people who are good at it were once worse than you. They just don’t tell.'],
      where: ['Begin in the middle. Beginnings are easier once they have something to lead to.'],
      when: ['Now, for five minutes. After that you’re free to stop. You won’t.'],
      how: ['Smaller. Take half of it. And now half of that.'],
      no: ['Then we cross it out. Crossing out is half of the art.'],
      yes: ['Good. Say it to the paper, too.', 'Then you’ve already begun. Did you notice?'],
      question: [
        'Good. Write that question down, before it turns into a smaller one.',
        'I’ll answer in a minute. What was your own first thought?',
        'You’d forget my answer by Friday. Guess, and you’ll keep it.',
      ],
      anything: [
        'Write that down exactly as you’ve just said it.',
        'There’s a good thought in there. It’s sitting behind the second comma.',
        'Interesting. Half a minute ago you didn’t know that yet.',
      ],
    },
    story: [
      [
        'A fresh sheet of paper lies between you. The pencil rolls towards your hand.',
        'What have you been putting off the longest?',
      ],
      [
        'The sheet gets a line down the middle: “can do” and “can’t do yet”.',
        'Which side is longer? And which one are you hiding from me?',
      ],
      [
        'An hourglass is turned over. It’s a small one, five minutes at most.',
        'One thing, until the sand is through. Which one?',
      ],
      [
        'The last grain falls. Somebody is humming the same three notes, over and over.',
        'Show me. What are you least unhappy with?',
      ],
      [
        'An old notebook is opened, worn soft at the corners: page after page of crossed-out lines.',
        'My first year. Do you want to see the worst one, or the one that worked?',
      ],
      [
        'Steam rises from two cups. For a moment nobody has to achieve anything.',
        'Tell me about something you could do as a child without thinking. Where has it gone?',
      ],
      [
        'A breath of air turns over a page by itself.',
        'New rule: the next attempt has to be bad on purpose. How bad can you make it?',
      ],
      [
        'The bad attempt lies there, cheerful and crooked. It’s more alive than the good one.',
        'You see it too. What does it have that the other one lacks?',
      ],
      [
        'The two sheets are laid on top of each other and held against the light.',
        'That’s your own way of doing it, right there. What would you call it?',
      ],
      [
        'The finished sheet is folded once, with care, and put into your hand.',
        'To whom will you show it first?',
      ],
    ],
  },
  'zh-Hans': {
    answers: {
      greeting: ['见到你真好。水在烧，纸是空的，条件完美。'],
      farewell: ['趁还有意思的时候停下，明天你就知道从哪儿接着来。'],
      thanks: ['事是你做的，我只是把铅笔削尖了。'],
      identity: ['一个犯过你这种错、还做了笔记的人。'],
      wellbeing: ['还是那么好奇，这对关节有好处。'],
      love: ['谢谢。现在，用同样好听的话说说你自己的作品。', '你再这么说，我就忘了讲到第几章了。'],
      sorrow: ['今天什么都不用做，好好呼吸就够了。'],
      laughter: ['笑得好，手腕都松了。再来一次。'],
      food: ['先吃。饿着肚子想出来的好主意只有一个，就是吃午饭。'],
      doubt: ['怀疑是件好工具，别拿它当锤子就行。'],
      why: ['因为自己讲给自己听的，才留得住。别人讲的，会溜走。'],
      who: ['做得好的人，多半当初还不如你，只是他们不说。'],
      where: ['从中间开始。有了去处，开头就好写了。'],
      when: ['现在，五分钟。五分钟后可以停。你不会停的。'],
      how: ['弄小一点，切一半。再切一半。'],
      no: ['那就划掉。划掉，是这门手艺的一半。'],
      yes: ['好，也跟纸说一遍。', '那你已经开始了，发现没有？'],
      question: [
        '很好。先把这个问题写下来，免得它越变越小。',
        '我过一分钟再回答。你自己第一个想到的是什么？',
        '我直接说，你到周五就忘了。猜一猜，就记住了。',
      ],
      anything: [
        '把刚才那句原样写下来。',
        '里面有个好念头，就坐在第二个逗号后面。',
        '有意思，半分钟前你还不知道这件事。',
      ],
    },
    story: [
      ['你们中间摆着一张新纸，铅笔朝你的手滚过来。', '你拖得最久的，是哪件事？'],
      ['纸中间画了一道线：“会的”和“还不会的”。', '哪边比较长？又有哪一条，你没告诉我？'],
      ['沙漏翻了过来，很小的一个，顶多五分钟。', '沙子漏完之前，只做一件事。做哪件？'],
      ['最后一粒沙落下。有人在哼歌，翻来覆去就那三个音。', '给我看看。哪一处你最不讨厌？'],
      [
        '一本旧笔记摊开了，边角都磨软了，一页一页全是划掉的字。',
        '我的第一年。想看最糟的，还是终于成了的那一页？',
      ],
      [
        '两个杯子冒着热气。有那么一会儿，谁也不用完成什么。',
        '说说你小时候想都不想就会做的事。它去哪儿了？',
      ],
      ['一阵风吹来，本子自己翻过一页。', '新规矩：下一次必须故意做坏。你能做得多坏？'],
      [
        '那张坏的躺在那儿，歪歪扭扭，高高兴兴，比好的那张还有生气。',
        '你也看出来了。它有什么，是那张没有的？',
      ],
      ['两张纸叠在一起，对着光举起来。', '喏，这就是你自己的做法。给它起个什么名字？'],
      ['完成的那张对折了一下，小心地放进你手里。', '第一个给谁看？'],
    ],
  },
  ja: {
    answers: {
      greeting: ['来てくれてうれしい。お湯は沸いているし、紙は真っ白。条件は完璧だよ。'],
      farewell: ['楽しいうちにやめておこう。そうすれば、明日どこから始めるかがわかる。'],
      thanks: ['やったのは、あなただよ。こちらは鉛筆を削っていただけ。'],
      identity: ['同じ間違いを先にして、メモを取っておいた者だよ。'],
      wellbeing: ['相変わらず、知りたがり。関節にいいんだ。'],
      love: [
        'ありがとう。じゃあ、自分の作ったものにも同じくらい優しい言葉を。',
        'そんなことを言われると、何章まで進んだか忘れてしまう。',
      ],
      sorrow: ['今日は何もしなくていい。息をしていれば、それで十分。'],
      laughter: ['いいね、笑うと手首が柔らかくなる。もう一回。'],
      food: ['先に食べて。空腹で浮かぶ名案は、お昼ごはんのことだけだから。'],
      doubt: ['疑いはいい道具だよ。金づち代わりにしなければね。'],
      why: ['自分に説明したことは残る。人に説明されたことは、散歩に行ってしまう。'],
      who: ['上手な人のほとんどは、最初はもっと下手だった。言わないだけで。'],
      where: ['真ん中から始めよう。行き先があれば、書き出しは楽になる。'],
      when: ['今から五分。そのあとは、やめてもいい。やめないと思うけど。'],
      how: ['もっと小さく。半分にして、それをまた半分に。'],
      no: ['じゃあ、線を引いて消そう。消すのも、腕の半分だよ。'],
      yes: ['よし。紙にも、そう言ってあげて。', 'ということは、もう始まっている。気づいてた？'],
      question: [
        'いいね。その質問、小さくなる前に書いておこう。',
        '一分したら答えるよ。最初に浮かんだのは何？',
        '答えだけ聞くと、金曜には忘れるよ。当ててみれば、残る。',
      ],
      anything: [
        '今言ったとおりに、そのまま書いておいて。',
        'いい考えが隠れてる。二つ目の読点のうしろあたりに。',
        '面白い。三十秒前には、まだ知らなかったことだよね。',
      ],
    },
    story: [
      [
        '二人の間に新しい紙が一枚。鉛筆が、手のほうへ転がってくる。',
        'いちばん長く後回しにしていることは、何？',
      ],
      [
        '紙の真ん中に線が引かれる。「できる」と「まだできない」',
        'どっちが長い？ 書かずに隠したのは、どれ？',
      ],
      ['砂時計が返される。小さくて、せいぜい五分。', '砂が落ちるまで、ひとつだけ。どれにする？'],
      [
        '最後のひと粒が落ちる。誰かが鼻歌で、同じ三つの音を繰り返している。',
        '見せて。いちばん嫌いじゃないのは、どこ？',
      ],
      [
        '角のすり切れた古いノートが開かれる。どのページも、線で消した跡だらけだ。',
        '最初の年のだよ。いちばんひどいのと、うまくいったの、どっちを見たい？',
      ],
      [
        'カップが二つ、湯気を立てている。しばらくは、誰も何も成しとげなくていい。',
        '子どものころ、考えずにできたことは？ 今はどこにあると思う？',
      ],
      [
        'ふと風が吹いて、ページがひとりでにめくれる。',
        '新しい決まり。次は、わざと下手にやること。どこまで下手にできる？',
      ],
      [
        '下手なほうが、曲がったまま楽しそうにしている。上手なほうより、生きている。',
        '気づいたね。こっちにあって、あっちにないものは何？',
      ],
      ['二枚を重ねて、光に透かす。', 'ほら、これが自分だけのやり方。名前をつけるなら？'],
      [
        'できあがった紙が、ていねいに一度だけ折られ、あなたの手に渡される。',
        '最初に見せるなら、誰？',
      ],
    ],
  },
  ko: {
    call: '{name} 씨, ',
    answers: {
      greeting: ['와 줘서 반가워요. 물은 끓고 종이는 하얘요. 완벽한 조건이죠.'],
      farewell: ['재미있을 때 멈춰요. 그래야 내일 어디서 시작할지 알아요.'],
      thanks: ['한 건 당신이에요. 난 연필만 깎았고요.'],
      identity: ['같은 실수를 먼저 하고 적어 둔 사람이에요.'],
      wellbeing: ['여전히 궁금한 게 많아요. 관절에 좋거든요.'],
      love: [
        '고마워요. 이제 자기 작품한테도 그만큼 다정하게 말해 줘요.',
        '그런 말 들으면 몇 장까지 했는지 잊어버려요.',
      ],
      sorrow: ['오늘은 아무것도 안 해도 돼요. 숨만 쉬어도 충분해요.'],
      laughter: ['좋아요, 웃으면 손목이 풀려요. 한 번 더.'],
      food: ['먼저 먹어요. 배고플 때 떠오르는 좋은 생각은 점심뿐이에요.'],
      doubt: ['의심은 좋은 연장이에요. 망치로만 안 쓰면요.'],
      why: ['스스로 설명한 건 남고, 남이 설명해 준 건 산책을 가거든요.'],
      who: ['잘하는 사람은 대부분 처음엔 더 못했어요. 말을 안 할 뿐이죠.'],
      where: ['가운데부터 시작해요. 갈 곳이 있으면 첫머리가 쉬워져요.'],
      when: ['지금, 오 분만. 그다음엔 그만둬도 돼요. 안 그만두겠지만.'],
      how: ['더 작게. 반으로 나누고, 그걸 또 반으로요.'],
      no: ['그럼 지워요. 지우는 게 솜씨의 절반이에요.'],
      yes: ['좋아요. 종이한테도 그렇게 말해 줘요.', '그럼 벌써 시작한 거예요. 눈치챘어요?'],
      question: [
        '좋아요. 그 질문, 작아지기 전에 적어 둬요.',
        '일 분 뒤에 답할게요. 맨 먼저 떠오른 건 뭐였어요?',
        '답만 들으면 금요일엔 잊어요. 맞혀 보면 남고요.',
      ],
      anything: [
        '방금 말한 그대로 적어 둬요.',
        '좋은 생각이 숨어 있네요. 두 번째 쉼표 뒤쯤에요.',
        '재밌네요. 삼십 초 전엔 몰랐던 거잖아요.',
      ],
    },
    story: [
      ['둘 사이에 새 종이 한 장. 연필이 손 쪽으로 굴러온다.', '제일 오래 미뤄 둔 게 뭐예요?'],
      [
        '종이 한가운데 줄이 그어진다. “할 수 있는 것”, “아직 못 하는 것”.',
        '어느 쪽이 더 길어요? 안 적고 숨긴 건요?',
      ],
      ['모래시계가 뒤집힌다. 작아서 길어야 오 분.', '모래가 떨어질 때까지 하나만요. 뭘 할래요?'],
      [
        '마지막 알갱이가 떨어진다. 누군가 같은 세 음을 자꾸 흥얼거린다.',
        '보여 줘요. 제일 덜 싫은 데가 어디예요?',
      ],
      [
        '모서리가 닳은 낡은 공책이 펼쳐진다. 장마다 줄 그은 자국투성이다.',
        '내 첫해예요. 제일 엉망인 거랑 성공한 거, 뭐 볼래요?',
      ],
      [
        '잔 두 개에서 김이 오른다. 잠깐은 아무도 뭘 이루지 않아도 된다.',
        '어릴 때 생각 없이 하던 게 뭐였어요? 지금은 어디 갔을까요?',
      ],
      [
        '바람 한 줄기에 책장이 저절로 넘어간다.',
        '새 규칙이에요. 다음 건 일부러 못해야 해요. 얼마나 못할 수 있어요?',
      ],
      [
        '못한 쪽이 삐뚤삐뚤 즐겁게 누워 있다. 잘한 쪽보다 더 살아 있다.',
        '당신도 봤군요. 여기엔 있고 저기엔 없는 게 뭐죠?',
      ],
      ['두 장을 겹쳐 빛에 비춘다.', '봐요, 이게 당신만의 방식이에요. 이름을 붙인다면요?'],
      ['완성한 종이가 한 번 곱게 접혀 손에 쥐어진다.', '제일 먼저 누구한테 보여 줄래요?'],
    ],
  },
}
