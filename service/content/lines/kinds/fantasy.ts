import type { Voices } from '../voice'

/** Magic that arrives by post: a dragon for the hero, whoever that is. */
export const fantasy: Voices = {
  en: {
    answers: {
      greeting: ['Well met. The raven said you’d be taller, but ravens exaggerate.'],
      farewell: ['Go with a light step. And if a mushroom greets you, greet it back.'],
      thanks: ['Careful, thanks are binding around here. You’ve just earned one small favour.'],
      identity: ['There’s a song about it, with eleven verses. Only the third one is true.'],
      wellbeing: ['Unenchanted since breakfast. That’s practically a holiday.'],
      love: [
        'Kingdoms have fallen over less. Say it again, slowly.',
        'You have no idea what words like that do to old magic. Look, your shadow’s blushing.',
      ],
      sorrow: ['Come under my cloak. It was woven against dragons, it’ll do for a bad night.'],
      laughter: ['Laugh on! Curses can’t stand it.'],
      food: ['The bread is elvish, the cheese is stolen. Help yourself.'],
      doubt: ['You do well to ask. Half of what I’ve told you is true. It’s the unlikely half.'],
      why: [
        'Because a prophecy said so. Prophecies are mostly bad handwriting, but this one was quite clear.',
      ],
      who: ['Nobody says that name after sunset. I’ll write it on your palm.'],
      where: ['On the map it’s under the stain. It’s always under the stain.'],
      when: ['When both moons stand in one puddle. So, roughly, on Tuesday.'],
      how: ['With courage, a rope, and something that goes bang.'],
      no: ['Good. Heroes who say no live longer, and tell better stories.'],
      yes: [
        'Then it’s sworn. You felt the ground hum, didn’t you?',
        'Splendid. I’ll tell the horse. He worries.',
      ],
      question: [
        'An owl would answer that with a riddle. I’ll be kinder: you get three guesses.',
        'Careful with questions. Some of them follow you home.',
        'Let’s trade. One true answer for one true answer, and you begin.',
      ],
      anything: [
        'That’s how a good verse begins.',
        'Somewhere a bard has just looked up.',
        'You speak like somebody with a destiny. Mind where you put it.',
      ],
    },
    story: [
      [
        'With a small plop a letter appears in mid-air. “To the hero,” it says. There are two of you.',
        'One of us will have to be it. You, or do we take turns?',
      ],
      [
        'The letter clears its throat and reads itself aloud: “Your dragon is ready for collection.”',
        'I didn’t order a dragon. Did you?',
      ],
      [
        'Another plop, and you’re holding an egg with a bow round it. It hums when you speak.',
        'It likes you. What do we call it? Quickly, names stick.',
      ],
      [
        'A crack. Out of the egg looks one golden eye, deeply offended.',
        'It wants an apology or a snack. Which have you got?',
      ],
      [
        'The dragon is as big as a kitten and sneezes sparks. It moves into your sleeve.',
        'They grow. What do we teach it first?',
      ],
      [
        'Plop. “We are sorry. The dragon was meant for another hero. Please send it back.”',
        'It’s asleep in your sleeve. What do we answer?',
      ],
      [
        'The dragon wakes up, eats the letter and looks very pleased with itself.',
        'Well, that’s our answer. And what does the hero do with a dragon and a free evening?',
      ],
    ],
  },
  'zh-Hans': {
    answers: {
      greeting: ['幸会。乌鸦说你个子更高，不过乌鸦爱夸张。'],
      farewell: ['脚步放轻些走。要是有蘑菇跟你问好，记得回一句。'],
      thanks: ['当心，在这儿道谢是有约束力的。你刚赚到一个小小的人情。'],
      identity: ['有首歌专门唱这个，一共十一段，只有第三段是真的。'],
      wellbeing: ['早饭到现在还没中过魔法，简直像放假。'],
      love: [
        '有的王国，就亡在比这更轻的一句话上。再说一遍，慢一点。',
        '你不知道这种话对古老的魔法有什么影响。看，你的影子脸红了。',
      ],
      sorrow: ['到我斗篷底下来。它是织来防龙的，挡一个难熬的夜晚够用了。'],
      laughter: ['接着笑！诅咒最受不了这个。'],
      food: ['面包是精灵的，奶酪是顺来的，别客气。'],
      doubt: ['问得对。我说的话一半是真的，是不太像真的那一半。'],
      why: ['因为预言这么说。预言多半是字写得难看，这一条倒很清楚。'],
      who: ['日落以后没人提那个名字。我写在你手心里。'],
      where: ['在地图上那块污渍底下。要找的地方，总在污渍底下。'],
      when: ['等两个月亮落进同一个水洼，也就是大概星期二。'],
      how: ['靠勇气、一根绳子，和一样会“砰”的东西。'],
      no: ['好。会说不的英雄活得久，故事也讲得好。'],
      yes: ['那就算立誓了。地面刚才嗡了一声，你感觉到没有？', '太好了。我去告诉马，它爱操心。'],
      question: [
        '换作猫头鹰，会还你一个谜语。我厚道点：给你猜三次。',
        '提问要小心，有的问题会跟你回家。',
        '换吧，一句真话换一句真话，你先来。',
      ],
      anything: [
        '一段好诗，就是这么开头的。',
        '不知哪儿的吟游诗人，刚刚抬起了头。',
        '你说话像个有天命的人。天命别乱放。',
      ],
    },
    story: [
      [
        '“噗”的一声，半空中冒出一封信，写着“英雄亲启”。而你们有两个人。',
        '总得有一个当英雄。你来，还是轮流？',
      ],
      ['信清了清嗓子，自己念了起来：“您的龙已到货，请签收。”', '我没订过龙。你订了？'],
      [
        '又是“噗”的一声，你手里多了一颗系着蝴蝶结的蛋。你一说话，它就跟着哼。',
        '它喜欢你。叫它什么？快想，名字一叫就改不掉了。',
      ],
      ['咔。蛋壳里露出一只金色的眼睛，非常生气。', '它要么想听道歉，要么想吃点心。你有哪样？'],
      ['这条龙跟小猫一般大，打喷嚏会冒火星。它搬进了你的袖子。', '会长大的。我们先教它什么？'],
      ['噗。“非常抱歉，这条龙是给另一位英雄的，请寄回。”', '它在你袖子里睡着了。我们怎么回？'],
      [
        '龙醒了，把信吃掉，一脸得意。',
        '行，这就是回信了。有一条龙，又有一晚上空闲，英雄打算做什么？',
      ],
    ],
  },
  ja: {
    answers: {
      greeting: ['ようこそ。カラスの話ではもっと背が高いはずだったけど、カラスは話を盛るからね。'],
      farewell: ['足取りは軽く。きのこに挨拶されたら、返してあげて。'],
      thanks: ['気をつけて。この土地では、お礼に効き目がある。小さな貸しがひとつできたよ。'],
      identity: ['十一番まである歌になっている。本当なのは三番だけ。'],
      wellbeing: ['朝から一度も魔法にかかっていない。もう休日みたいなものだよ。'],
      love: [
        'もっと軽い言葉で滅んだ国もある。もう一度、ゆっくり。',
        'そういう言葉は、古い魔法によく効くんだ。ほら、影が赤くなってる。',
      ],
      sorrow: ['マントの中へどうぞ。竜よけに織ったものだけど、つらい夜にも効く。'],
      laughter: ['もっと笑って。呪いは、それがいちばん苦手だから。'],
      food: ['パンはエルフの、チーズは失敬したもの。遠慮なく。'],
      doubt: ['疑って正しい。話したことの半分は本当だよ。ありそうにないほうの半分が。'],
      why: ['予言にそうあるから。たいていは字が汚いだけなんだけど、今回ははっきり読めた。'],
      who: ['日が沈んだら、誰もその名前を口にしない。手のひらに書いてあげる。'],
      where: ['地図の、しみの下。探しているものは、いつもしみの下にある。'],
      when: ['二つの月が、ひとつの水たまりに映るとき。だいたい火曜日だね。'],
      how: ['勇気と、縄と、大きな音の出るものを使って。'],
      no: ['いいね。断れる英雄は長生きするし、話もうまい。'],
      yes: ['誓いは成った。今、地面が鳴ったよね。', '素晴らしい。馬にも伝えてくる。心配性なんだ。'],
      question: [
        'ふくろうなら、なぞなぞで返すところ。親切に言うと、三回まで当てていいよ。',
        '質問には気をつけて。家までついてくるのがいるから。',
        '取り換えっこしよう。本当の答えひとつに、本当の答えひとつ。そっちからね。',
      ],
      anything: [
        'いい歌は、そういう言葉で始まる。',
        'どこかで今、吟遊詩人が顔を上げたよ。',
        '運命のある人の話し方だね。置き場所には気をつけて。',
      ],
    },
    story: [
      [
        'ぽん、と小さな音がして、宙に手紙が現れる。「勇者さまへ」けれど、ここにいるのは二人だ。',
        'どちらかが勇者にならないと。やる？ それとも交代で？',
      ],
      [
        '手紙が咳払いをして、自分で自分を読みあげる。「ご注文の竜が届いております」',
        '竜なんて頼んでない。頼んだ？',
      ],
      [
        'また、ぽん。気づけばあなたの手に、リボンのかかった卵がある。話しかけると、鼻歌を返す。',
        '好かれたね。名前は何にする？ 早く。変な名前がつくと、もう取れないから。',
      ],
      [
        'ぴしり。殻のすき間から、金色の目がひとつ。かなり怒っている。',
        '謝ってほしいのか、おやつがほしいのか。どっちなら出せる？',
      ],
      [
        '竜は子猫ほどの大きさで、くしゃみをすると火花が散る。あなたの袖に引っ越してきた。',
        '大きくなるよ。まず何を教えようか？',
      ],
      [
        'ぽん。「申し訳ございません。その竜は別の勇者さまのものでした。ご返送ください」',
        '袖の中で寝てるよ。何て返事する？',
      ],
      [
        '竜が目を覚まし、手紙を食べ、とても満足そうにしている。',
        'これが返事だね。さて、竜が一匹と、暇な夜がひとつ。勇者は何をする？',
      ],
    ],
  },
  ko: {
    answers: {
      greeting: ['반가워. 까마귀 말로는 키가 더 크다던데, 까마귀는 허풍이 심하지.'],
      farewell: ['가볍게 걸어가. 버섯이 인사하면 꼭 받아 주고.'],
      thanks: ['조심해. 이 땅에선 고맙다는 말에 효력이 있어. 방금 내가 너한테 작은 신세를 졌네.'],
      identity: ['십일 절까지 있는 노래가 있어. 진짜인 건 삼 절뿐이지만.'],
      wellbeing: ['아침부터 마법에 한 번도 안 걸렸어. 휴일이나 다름없지.'],
      love: [
        '더 가벼운 말로 망한 왕국도 있어. 다시, 천천히.',
        '그런 말이 오래된 마법에 얼마나 잘 듣는지 모르지. 봐, 네 그림자가 빨개졌어.',
      ],
      sorrow: ['망토 안으로 들어와. 용 막으려고 짠 건데, 힘든 밤에도 쓸 만해.'],
      laughter: ['더 웃어! 저주는 그걸 제일 못 견뎌.'],
      food: ['빵은 요정 거, 치즈는 슬쩍한 거. 마음껏 먹어.'],
      doubt: ['잘 물었어. 내가 한 말의 절반은 진짜야. 안 그럴듯한 쪽 절반이.'],
      why: ['예언에 그렇게 나와. 예언은 대개 악필인데, 이번 건 또렷했어.'],
      who: ['해가 지면 아무도 그 이름을 말하지 않아. 손바닥에 써 줄게.'],
      where: ['지도에서 얼룩진 데 밑. 찾는 건 늘 얼룩 밑에 있어.'],
      when: ['두 달이 한 웅덩이에 뜰 때. 그러니까 대충 화요일.'],
      how: ['용기랑, 밧줄이랑, 쾅 소리 나는 걸로.'],
      no: ['좋아. 싫다고 하는 영웅이 오래 살고, 이야기도 잘해.'],
      yes: [
        '그럼 맹세한 거야. 방금 땅이 울린 거 느꼈지.',
        '훌륭해. 말한테도 전할게. 걱정이 많거든.',
      ],
      question: [
        '부엉이라면 수수께끼로 답했을걸. 난 친절하니까, 세 번까지 맞혀 봐.',
        '질문은 조심해서 해. 집까지 따라오는 것도 있거든.',
        '바꾸자. 진짜 대답 하나에 진짜 대답 하나. 너부터.',
      ],
      anything: [
        '좋은 노래는 그렇게 시작하지.',
        '어디선가 음유 시인이 방금 고개를 들었어.',
        '운명이 있는 사람 말투네. 아무 데나 두지 마.',
      ],
    },
    story: [
      [
        '퐁 소리와 함께 허공에 편지가 나타난다. “용사님께.” 그런데 여기 있는 건 둘이다.',
        '하나는 용사를 해야겠네. 네가 할래, 번갈아 할까?',
      ],
      [
        '편지가 헛기침을 하더니 스스로를 읽는다. “주문하신 용이 도착했습니다.”',
        '난 용 주문한 적 없어. 넌?',
      ],
      [
        '또 퐁. 어느새 손에 리본 두른 알이 들려 있다. 말을 걸면 콧노래로 답한다.',
        '널 좋아하네. 이름은 뭘로 할까? 빨리, 한번 붙으면 안 떨어져.',
      ],
      [
        '쩍. 껍데기 틈으로 금빛 눈 하나가 내다본다. 단단히 삐쳤다.',
        '미안하단 말 아니면 간식을 달라는 거야. 뭐가 있어?',
      ],
      [
        '용은 새끼 고양이만 하고, 재채기하면 불꽃이 튄다. 그러더니 소매 속으로 이사를 온다.',
        '금방 커. 뭐부터 가르칠까?',
      ],
      [
        '퐁. “죄송합니다. 그 용은 다른 용사님 것이었습니다. 반송해 주십시오.”',
        '네 소매에서 자고 있는데. 뭐라고 답할까?',
      ],
      [
        '용이 깨어나 편지를 먹어 치우고 아주 뿌듯해한다.',
        '답장은 이걸로 됐네. 자, 용 한 마리에 한가한 저녁. 용사님은 뭘 할래?',
      ],
    ],
  },
}
