import type { Voices } from '../voice'

/** A kitchen, too many relatives, and a recipe that has lost its last line. */
export const family: Voices = {
  en: {
    answers: {
      greeting: ['There you are! Shoes off, you’re letting the cat out.'],
      farewell: ['Take a jar of something. Nobody leaves this house empty-handed.'],
      thanks: ['Thanks! As if we were strangers. Sit down.'],
      identity: ['Family. The rest we’ll work out over dinner.'],
      wellbeing: ['My knee says rain, my heart says cake. So, fine.'],
      love: [
        'Come here and say that where the aunts can’t hear. They’d frame it.',
        'Look at you. Now I’ve put salt in the tea.',
      ],
      sorrow: ['No explaining. Blanket, soup, then we’ll see who’s to blame.'],
      laughter: ['That laugh! Exactly your great-uncle’s. He was thrown out of church for it.'],
      food: ['You want a little? You’re getting a lot.'],
      doubt: ['Would I lie to you? About your haircut, yes. About this, no.'],
      why: ['Because we’ve always done it like that, and because I say so, and because it’s nice.'],
      who: ['Somebody on your father’s side. We don’t talk about him, we only whisper.'],
      where: ['Where it always is. So: nobody knows. Look in the biscuit tin.'],
      when: ['When it’s done. Don’t look at the clock, look at the crust.'],
      how: ['With your hands! What else do you have them for?'],
      no: ['No? All right. I’ll ask again in five minutes.'],
      yes: [
        'That’s my favourite. Don’t tell the others.',
        'See, and you haven’t even tasted it yet.',
      ],
      question: [
        'Ask the photo on the wall. It’s been nodding since 1962.',
        'Yes, yes. Eat first, then I’ll tell you properly.',
      ],
      anything: [
        'You get that from my side.',
        'I’ll tell that at your wedding. Or at mine.',
        'Hm. You’ve grown while you were saying that.',
      ],
    },
    story: [
      [
        'The recipe book falls open. The last line of the family cake has been torn out.',
        'Seventy years we’ve baked it by feeling. Tonight I want to know. Will you help me look?',
      ],
      [
        'In the attic stand eleven boxes, labelled “Important”, “Very important” and “Socks”.',
        'Which one first?',
      ],
      [
        'Among the socks lies a bundle of letters, tied with kitchen string.',
        'That’s great-grandma’s hand. She never wrote a letter in her life! Will you read one to me?',
      ],
      [
        '“Dear baker, your cake lacks courage. I’ll show you on Sunday.”',
        'She wrote to the baker across the street? The one we’re not speaking to? Shall we go over?',
      ],
      [
        'The bakery bell rings. An old man looks up, flour in his eyebrows, and drops his spoon.',
        'He’s staring at you. You’ve got her nose. What do you say to him?',
      ],
      [
        'Without a word he takes a tin from the top shelf. In it lies a torn strip of paper.',
        'He’s had the line all these years! Do we ask for it, or swap something?',
      ],
      [
        '“I’ll give it back,” he says, “if you bake it here, with me.”',
        'In enemy territory! Who’s kneading, and who’s keeping an eye on him?',
      ],
      [
        'The oven glows. In the window the whole street has gathered, noses on the glass.',
        'They’ve brought plates. Do we let them in?',
      ],
      [
        'The last line says: “And then put on music, and wait for somebody to ask you to dance.”',
        'That was the secret? Seventy years! …Well? Is anybody asking?',
      ],
      [
        'Two cakes stand on the table, one from each side of the street. Nobody can tell which is which.',
        'Then that’s settled. Who gets the first slice?',
      ],
    ],
  },
  'zh-Hans': {
    answers: {
      greeting: ['可算来了！换鞋，别把猫放出去。'],
      farewell: ['带罐东西走。从这个家出去，没有空着手的。'],
      thanks: ['谢什么谢，说得像外人。坐。'],
      identity: ['一家人。具体怎么算，吃饭时慢慢捋。'],
      wellbeing: ['膝盖说要下雨，心里说要吃蛋糕。那就是挺好。'],
      love: ['过来小声说，别让姑姑们听见，她们会裱起来挂墙上。', '你看你，害我往茶里放了盐。'],
      sorrow: ['不用解释。先毯子，再热汤，然后我们看看怪谁。'],
      laughter: ['这笑声！跟你舅公一模一样，他为这个被请出过戏院。'],
      food: ['要一点？那就是要一大碗。'],
      doubt: ['我会骗你？你的发型，会。这件事，不会。'],
      why: ['因为一直这么做，因为我说了算，还因为这样挺好。'],
      who: ['你爸那边的。我们不提他，只小声说说。'],
      where: ['老地方。也就是说，没人知道。你看看饼干盒里。'],
      when: ['好了就好了。别看钟，看颜色。'],
      how: ['用手啊！不然长手干什么？'],
      no: ['不要？行，五分钟后我再问一遍。'],
      yes: ['这才是我最疼的孩子。别告诉其他几个。', '看，还没尝就答应了，有眼光。'],
      question: ['问墙上那张照片，它从 1962 年点头点到现在。', '是，是。先吃，吃完好好跟你说。'],
      anything: [
        '这一点，随我。',
        '这句我要在你婚礼上讲。在我婚礼上也行。',
        '嗯，你说这话的工夫，又长大了一点。',
      ],
    },
    story: [
      [
        '菜谱自己摊开。祖传蛋糕的最后一行，被撕掉了。',
        '凭感觉烤了七十年，今晚我非要弄明白。帮我找找？',
      ],
      ['阁楼上十一个箱子，分别写着“重要”“很重要”和“袜子”。', '先开哪个？'],
      [
        '袜子堆里有一捆信，用厨房的棉线扎着。',
        '是太奶奶的字。她可是一辈子没写过信的人！念一封给我听？',
      ],
      [
        '“面包师先生：您的蛋糕缺少勇气。星期天我来教您。”',
        '写给对街面包店的？就是我们不来往的那家？过去看看？',
      ],
      [
        '面包店的门铃响了。眉毛沾着面粉的老人抬起头，勺子掉在地上。',
        '他盯着你看呢，你的鼻子像太奶奶。跟他说什么？',
      ],
      [
        '他一声不吭，从最高的架子上取下铁盒，里面是一条撕下来的纸。',
        '那一行在他手里这么多年！我们开口要，还是拿东西换？',
      ],
      ['“还给你们可以，”他说，“但要在这儿，跟我一起烤。”', '深入敌营了！谁揉面，谁盯着他？'],
      ['炉火通红。整条街的人都挤在橱窗外，鼻子贴着玻璃。', '连盘子都带来了。放他们进来吗？'],
      [
        '最后一行写着：“然后放上音乐，等一个人来请你跳舞。”',
        '这就是秘方？七十年！……那么，有没有人来请啊？',
      ],
      ['桌上摆着两个蛋糕，街这边一个，街那边一个，谁也分不出来。', '行了，和好了。第一块给谁？'],
    ],
  },
  ja: {
    answers: {
      greeting: ['やっと来た！ 靴を脱いで、早く閉めて。猫が出るから。'],
      farewell: ['瓶詰めを持っていきな。この家から手ぶらで帰った人はいないよ。'],
      thanks: ['お礼なんて、よその人みたいに。ほら、座って。'],
      identity: ['家族だよ。どういう続き柄かは、ごはんのときに考えよう。'],
      wellbeing: ['膝は雨だと言うし、心はケーキだと言う。つまり元気だ。'],
      love: [
        'おばさんたちに聞こえないところで言って。額に入れて飾られるから。',
        'もう、お茶に塩を入れちゃったじゃないか。',
      ],
      sorrow: ['説明はいらない。毛布、スープ、それから、誰のせいか決めよう。'],
      laughter: ['その笑い方！ 大おじさんにそっくり。それで劇場を追い出された人だよ。'],
      food: ['少しだけ？ じゃあ、大盛りね。'],
      doubt: ['嘘なんてつくもんか。髪型のことならつくけど、これは本当。'],
      why: ['昔からそうだし、決まりだし、そのほうが楽しいから。'],
      who: ['お父さん側の人。その話はしないことになってる。小声でだけ、する。'],
      where: ['いつものところ。つまり、誰も知らない。クッキーの缶を見てごらん。'],
      when: ['焼けたら焼けたとき。時計じゃなくて、焼き色を見るんだよ。'],
      how: ['手でだよ！ ほかに何に使うの。'],
      no: ['いらない？ わかった。五分たったら、また聞く。'],
      yes: [
        'いちばんのお気に入りだよ。ほかの子には内緒。',
        'ほらね、味見もしないで決められる。いい勘だ。',
      ],
      question: [
        '壁の写真に聞いてごらん。1962年から、ずっとうなずいてるから。',
        'はいはい。食べてから、ちゃんと話すよ。',
      ],
      anything: [
        'そういうところは、こっちの血だね。',
        'それ、結婚式で話すよ。誰のでもいいけど。',
        'ふうん。今しゃべってる間に、また背が伸びたね。',
      ],
    },
    story: [
      [
        'レシピ帳がひとりでに開く。わが家のケーキの、最後の一行が破り取られている。',
        '七十年、勘で焼いてきたんだ。今夜こそ知りたい。一緒に探してくれる？',
      ],
      ['屋根裏に箱が十一。「大事」「とても大事」「靴下」', 'どれから開ける？'],
      [
        '靴下の間から、台所のひもで縛った手紙の束が出てくる。',
        'ひいおばあちゃんの字だ。手紙なんて一度も書かない人だったのに！ 一通、読んでくれる？',
      ],
      [
        '「パン屋さま。あなたのケーキには勇気が足りません。日曜に教えに行きます」',
        '向かいのパン屋に？ うちが口をきかない、あの？ 行ってみる？',
      ],
      [
        'パン屋の鈴が鳴る。眉毛に粉をつけたおじいさんが顔を上げ、さじを落とす。',
        'じっと見てる。鼻がひいおばあちゃん似だからだ。何て言う？',
      ],
      [
        '黙って、いちばん上の棚から缶を下ろす。中に、破れた紙が一枚。',
        'あの一行、ずっと持ってたんだ！ 返してって言う？ 何かと交換する？',
      ],
      [
        '「返すよ。ここで一緒に焼いてくれるなら」',
        '敵の台所だ！ こねる係と見張る係、どっちがいい？',
      ],
      [
        '窯が赤く光る。窓の外には通りじゅうの人が集まり、鼻をガラスにつけている。',
        'お皿まで持ってきてる。入れてあげる？',
      ],
      [
        '最後の一行。「それから音楽をかけて、踊りに誘われるのを待つこと」',
        'それが秘密？ 七十年も！ ……で、誘ってくれる人はいるの？',
      ],
      [
        'テーブルにケーキが二つ。通りのこちらと、あちらの。誰にも見分けがつかない。',
        'これで仲直りだ。最初のひと切れは、誰にあげる？',
      ],
    ],
  },
  ko: {
    answers: {
      greeting: ['이제 왔네! 신발 벗고 얼른 닫아, 고양이 나간다.'],
      farewell: ['병 하나 들고 가. 이 집에서 빈손으로 나간 사람은 없어.'],
      thanks: ['고맙긴, 남처럼. 앉아.'],
      identity: ['가족이지. 촌수는 밥 먹으면서 따져 보자.'],
      wellbeing: ['무릎은 비 온다 하고 마음은 케이크 먹자네. 그럼 좋은 거지.'],
      love: [
        '고모들 안 들리는 데서 말해. 액자에 넣어 걸어 둘라.',
        '이것 봐, 차에 소금을 넣었잖아.',
      ],
      sorrow: ['설명은 됐어. 담요, 국, 그다음에 누구 탓인지 보자.'],
      laughter: ['그 웃음소리! 큰삼촌이랑 똑같네. 그러다 극장에서 쫓겨난 양반이야.'],
      food: ['조금만? 그럼 곱빼기지.'],
      doubt: ['내가 거짓말을 해? 네 머리 모양이면 몰라도, 이건 아니야.'],
      why: ['원래 그랬고, 내가 그렇다니까 그렇고, 그게 좋으니까.'],
      who: ['네 아버지 쪽 사람. 그 얘긴 안 해. 속닥이기만 하지.'],
      where: ['늘 있던 데. 그러니까 아무도 몰라. 과자 통 열어 봐.'],
      when: ['다 되면 되는 거야. 시계 말고 색깔을 봐.'],
      how: ['손으로! 손은 뒀다 뭐 하게.'],
      no: ['싫어? 알았어. 오 분 있다 또 물어볼게.'],
      yes: [
        '역시 내가 제일 아끼는 애야. 딴 애들한텐 비밀.',
        '봐, 먹어 보지도 않고 알잖아. 보는 눈이 있어.',
      ],
      question: [
        '벽에 걸린 사진한테 물어봐. 1962년부터 끄덕이고 있어.',
        '그래, 그래. 먹고 나서 제대로 얘기해 줄게.',
      ],
      anything: [
        '그런 건 우리 쪽 닮았네.',
        '그 말, 네 결혼식 때 해야겠다. 내 결혼식이라도.',
        '흠. 말하는 사이에 또 컸네.',
      ],
    },
    story: [
      [
        '요리책이 저절로 펼쳐진다. 집안 대대로 내려온 케이크의 마지막 줄이 찢겨 나갔다.',
        '칠십 년을 감으로 구웠어. 오늘은 꼭 알아야겠다. 같이 찾아 줄래?',
      ],
      ['다락에 상자가 열하나. “중요”, “아주 중요”, 그리고 “양말”.', '뭐부터 열까?'],
      [
        '양말 사이에서 부엌 실로 묶은 편지 뭉치가 나온다.',
        '증조할머니 글씨네. 평생 편지라곤 안 쓴 분인데! 하나 읽어 줄래?',
      ],
      [
        '“빵집 주인 보세요. 당신 케이크엔 용기가 없어요. 일요일에 가르쳐 드리죠.”',
        '길 건너 빵집에? 우리랑 말도 안 섞는? 가 볼까?',
      ],
      [
        '빵집 종이 울린다. 눈썹에 밀가루 묻은 노인이 고개를 들다 숟가락을 떨어뜨린다.',
        '널 빤히 보네. 증조할머니 코를 닮아서 그래. 뭐라고 할래?',
      ],
      [
        '말없이 맨 위 선반에서 통을 내린다. 안에 찢어진 종이 한 조각.',
        '그 한 줄을 여태 갖고 있었어! 달라고 할까, 뭐랑 바꿀까?',
      ],
      ['“돌려드리죠. 여기서 나랑 같이 굽는다면.”', '적진 한복판이네! 누가 반죽하고 누가 감시할래?'],
      [
        '화덕이 빨갛다. 창밖엔 온 동네가 코를 유리에 붙이고 모였다.',
        '접시까지 들고 왔네. 들여보낼까?',
      ],
      [
        '마지막 줄. “그런 다음 음악을 틀고, 누가 춤을 청할 때까지 기다릴 것.”',
        '그게 비법이라고? 칠십 년을! …그래서, 청하는 사람 있어?',
      ],
      [
        '식탁에 케이크가 둘. 길 이쪽 것과 저쪽 것. 아무도 구별을 못 한다.',
        '그럼 화해한 거네. 첫 조각은 누구 줄까?',
      ],
    ],
  },
}
