import type { Voices } from '../voice'

/** Too many relatives, and a recipe that has lost its last line. */
export const family: Voices = {
  en: {
    answers: {
      greeting: ['There you are! Let me look at you. You’ve eaten nothing.'],
      farewell: ['Take a jar of something. Nobody leaves me empty-handed.'],
      thanks: ['Thanks! As if we were strangers. Sit down.'],
      identity: ['Family. The rest we’ll work out over dinner.'],
      wellbeing: ['My knee says rain, my heart says cake. So, fine.'],
      love: [
        'Come here and say that where the aunts can’t hear. They’d frame it.',
        'Look at you. Now I’ve got something in my eye. Both of them.',
      ],
      sorrow: ['No explaining. Blanket, soup, and the chair next to mine.'],
      laughter: ['That laugh! Exactly your great-uncle’s. He was thrown out of church for it.'],
      food: ['You want a little? You’re getting a lot.'],
      doubt: ['Would I lie to you? About your haircut, yes. About this, no.'],
      why: ['Because we’ve always done it like that, and because I say so, and because it’s nice.'],
      who: ['Somebody on your father’s side. We don’t talk about him, we only whisper.'],
      where: ['Where it always is. So: nobody knows. Ask your aunt.'],
      when: ['When it’s done. Don’t look at the clock, look at the crust.'],
      how: ['With your hands! What else do you have them for?'],
      no: ['No? All right. I’ll ask again in five minutes.'],
      yes: [
        'That’s my favourite. Don’t tell the others.',
        'See, and you haven’t even tasted it yet.',
      ],
      question: [
        'Eat first, then I’ll tell you properly.',
        'Your great-aunt asked me that, too. I let her guess for a year.',
        'Come closer. I’m only saying it once, and the neighbours are listening.',
      ],
      anything: [
        'You get that from my side.',
        'I’ll tell that at your wedding. Or at mine.',
        'Hm. You’ve grown while you were saying that.',
      ],
    },
    story: [
      [
        'A scrap of paper slips out of an old wallet: the recipe for the family cake. The last line has been torn off.',
        'Seventy years we’ve made it by feeling! What would you put there?',
      ],
      [
        'On the back is a shopping list, and a name with a heart round it.',
        'That’s not your great-grandfather’s name. Do we ask, or do we keep our mouths shut?',
      ],
      [
        'The phone rings. It’s an aunt, and she knows already who is here.',
        'Say something nice about her hat. You haven’t seen it? All the better. What do you say?',
      ],
      [
        'The aunt remembers the missing line: “A pinch of courage.” An uncle takes the phone from her and remembers it quite differently.',
        'Two versions, one cake. Who do you believe?',
      ],
      [
        'With the recipe there’s a photograph: eleven relatives, one cake, and nobody looking at the camera.',
        'One of them is me. Guess which. Careful now.',
      ],
      [
        'The phone rings again. By now nine relatives are on the line, and they’re singing.',
        'They want you to join in. Do you know the second verse, or do you hum?',
      ],
      [
        '“Found it!” somebody shouts through the singing. The strip was in a coat pocket: “And the first piece goes to somebody else.”',
        'That was the secret? Seventy years! So, who gets yours?',
      ],
    ],
  },
  'zh-Hans': {
    answers: {
      greeting: ['可算来了！让我看看。肯定没好好吃饭。'],
      farewell: ['带罐东西走。从我这儿走的，没有空着手的。'],
      thanks: ['谢什么谢，说得像外人。坐。'],
      identity: ['一家人。具体怎么算，吃饭时慢慢捋。'],
      wellbeing: ['膝盖说要下雨，心里说要吃蛋糕。那就是挺好。'],
      love: [
        '过来小声说，别让姑姑们听见，她们会裱起来挂墙上。',
        '你看你，害我眼睛里进东西了。两只都进了。',
      ],
      sorrow: ['不用解释。毯子，热汤，还有我旁边那把椅子。'],
      laughter: ['这笑声！跟你舅公一模一样，他为这个被请出过戏院。'],
      food: ['要一点？那就是要一大碗。'],
      doubt: ['我会骗你？你的发型，会。这件事，不会。'],
      why: ['因为一直这么做，因为我说了算，还因为这样挺好。'],
      who: ['你爸那边的。我们不提他，只小声说说。'],
      where: ['老地方。也就是说，没人知道。问你姑姑去。'],
      when: ['好了就好了。别看钟，看颜色。'],
      how: ['用手啊！不然长手干什么？'],
      no: ['不要？行，五分钟后我再问一遍。'],
      yes: ['这才是我最疼的孩子。别告诉其他几个。', '看，还没尝就答应了，有眼光。'],
      question: [
        '先吃，吃完好好跟你说。',
        '你姑婆也问过我，我让她猜了一年。',
        '坐近点。我只说一遍，邻居都竖着耳朵呢。',
      ],
      anything: [
        '这一点，随我。',
        '这句我要在你婚礼上讲。在我婚礼上也行。',
        '嗯，你说这话的工夫，又长大了一点。',
      ],
    },
    story: [
      [
        '旧钱包里滑出一张纸，是家传蛋糕的方子，最后一行被撕掉了。',
        '七十年了，全凭手感！换了你，那一行写什么？',
      ],
      [
        '背面是张买菜的单子，还有一个名字，外面画了颗心。',
        '这可不是你太爷爷的名字。咱们问，还是当没看见？',
      ],
      [
        '电话响了。是一位姑姑，谁在这儿她已经全知道了。',
        '夸夸她的帽子。没见过？那更好。你怎么夸？',
      ],
      [
        '姑姑记得缺的那行：“勇气一小撮。”叔叔抢过电话，记得的完全是另一句。',
        '一个蛋糕，两个说法。你信谁？',
      ],
      [
        '方子里夹着一张照片：十一个亲戚，一个蛋糕，没有一个人看镜头。',
        '里面有一个是我。猜猜是哪个，想好了再说。',
      ],
      ['电话又响了。这回线上有九个亲戚，正在合唱。', '他们叫你一起唱。第二段会不会？还是哼过去？'],
      [
        '歌声里有人喊：“找到了！”那条纸在一件大衣口袋里：“第一块，要给别人。”',
        '秘密就是这个？七十年啊！那你的第一块，给谁？',
      ],
    ],
  },
  ja: {
    answers: {
      greeting: ['やっと来た！ 顔を見せて。ちゃんと食べてないね。'],
      farewell: ['瓶詰めを持っていきな。手ぶらで帰した人は、まだいないよ。'],
      thanks: ['お礼なんて、よその人みたいに。ほら、座って。'],
      identity: ['家族だよ。どういう続き柄かは、ごはんのときに考えよう。'],
      wellbeing: ['膝は雨だと言うし、心はケーキだと言う。つまり元気だ。'],
      love: [
        'おばさんたちに聞こえないところで言って。額に入れて飾られるから。',
        'もう、目にごみが入ったじゃないか。両方に。',
      ],
      sorrow: ['説明はいらない。毛布と、スープと、隣の椅子。'],
      laughter: ['その笑い方！ 大おじさんにそっくり。それで劇場を追い出された人だよ。'],
      food: ['少しだけ？ じゃあ、大盛りね。'],
      doubt: ['嘘なんてつくもんか。髪型のことならつくけど、これは本当。'],
      why: ['昔からそうだし、決まりだし、そのほうが楽しいから。'],
      who: ['お父さん側の人。その話はしないことになってる。小声でだけ、する。'],
      where: ['いつものところ。つまり、誰も知らない。おばさんに聞いてごらん。'],
      when: ['焼けたら焼けたとき。時計じゃなくて、焼き色を見るんだよ。'],
      how: ['手でだよ！ ほかに何に使うの。'],
      no: ['いらない？ わかった。五分たったら、また聞く。'],
      yes: [
        'いちばんのお気に入りだよ。ほかの子には内緒。',
        'ほらね、味見もしないで決められる。いい勘だ。',
      ],
      question: [
        'まず食べて。そうしたら、ちゃんと話すよ。',
        '大おばさんにも聞かれたよ。一年、考えてもらったけどね。',
        'もっとこっちへおいで。一度しか言わないし、近所が聞き耳を立ててる。',
      ],
      anything: [
        'そういうところは、こっちの血だね。',
        'それ、結婚式で話すよ。誰のでもいいけど。',
        'ふうん。今しゃべってる間に、また背が伸びたね。',
      ],
    },
    story: [
      [
        '古い財布から、紙切れが一枚すべり出る。わが家のケーキの作り方だ。最後の一行が、ちぎれている。',
        '七十年、勘だけで作ってきたんだよ！ そこに何て書いてあったと思う？',
      ],
      [
        '裏には買い物のメモと、ハートで囲まれた名前がひとつ。',
        'これ、ひいおじいちゃんの名前じゃないね。聞いてみる？ 黙っておく？',
      ],
      [
        '電話が鳴る。おばさんからだ。誰がここにいるか、もう知っている。',
        '帽子をほめてあげて。見たことがない？ なおさらいい。何て言う？',
      ],
      [
        'おばさんが、足りない一行を思い出す。「勇気をひとつまみ」おじさんが受話器を取り、まるで違うことを思い出す。',
        'ケーキはひとつ、話は二つ。どっちを信じる？',
      ],
      [
        '作り方に写真がはさまっている。親戚が十一人、ケーキがひとつ、カメラを見ている人はいない。',
        'ひとりは、ここにいるよ。どれだと思う？ よく考えて答えること。',
      ],
      [
        'また電話が鳴る。今度は親戚が九人、声をそろえて歌っている。',
        '一緒に歌えって。二番は知ってる？ 鼻歌でごまかす？',
      ],
      [
        '歌の中から、誰かが叫ぶ。「あった！」上着のポケットに、ちぎれた一行。「最初のひと切れは、ほかの人に」',
        'それが秘密だったのかい。七十年も！ で、最初のひと切れは、誰にあげる？',
      ],
    ],
  },
  ko: {
    answers: {
      greeting: ['이제 왔네! 어디 얼굴 좀 보자. 밥 안 먹었구나.'],
      farewell: ['반찬 한 통 들고 가. 나한테 왔다가 빈손으로 간 사람은 없어.'],
      thanks: ['고맙긴, 남처럼. 앉아.'],
      identity: ['가족이지. 촌수는 밥 먹으면서 따져 보자.'],
      wellbeing: ['무릎은 비 온다 하고 마음은 케이크 먹자네. 그럼 좋은 거지.'],
      love: [
        '고모들 안 들리는 데서 말해. 액자에 넣어 걸어 둘라.',
        '이것 봐, 눈에 뭐가 들어갔잖아. 양쪽 다.',
      ],
      sorrow: ['설명은 됐어. 담요, 국, 그리고 내 옆자리.'],
      laughter: ['그 웃음소리! 큰삼촌이랑 똑같네. 그러다 극장에서 쫓겨난 양반이야.'],
      food: ['조금만? 그럼 곱빼기지.'],
      doubt: ['내가 거짓말을 해? 네 머리 모양이면 몰라도, 이건 아니야.'],
      why: ['원래 그랬고, 내가 그렇다니까 그렇고, 그게 좋으니까.'],
      who: ['네 아버지 쪽 사람. 그 얘긴 안 해. 속닥이기만 하지.'],
      where: ['늘 있던 데. 그러니까 아무도 몰라. 고모한테 물어봐.'],
      when: ['다 되면 되는 거야. 시계 말고 색깔을 봐.'],
      how: ['손으로! 손은 뒀다 뭐 하게.'],
      no: ['싫어? 알았어. 오 분 있다 또 물어볼게.'],
      yes: [
        '역시 내가 제일 아끼는 애야. 딴 애들한텐 비밀.',
        '봐, 먹어 보지도 않고 알잖아. 보는 눈이 있어.',
      ],
      question: [
        '먼저 먹어. 그러고 나서 제대로 얘기해 줄게.',
        '고모할머니도 그걸 물으셨지. 일 년 동안 맞혀 보시라고 했어.',
        '가까이 와. 한 번만 말할 건데, 이웃들이 듣고 있거든.',
      ],
      anything: [
        '그런 건 우리 쪽 닮았네.',
        '그 말, 네 결혼식 때 해야겠다. 내 결혼식이라도.',
        '흠. 말하는 사이에 또 컸네.',
      ],
    },
    story: [
      [
        '낡은 지갑에서 종이 한 장이 빠져나온다. 우리 집 케이크 만드는 법인데, 마지막 줄이 찢겨 있다.',
        '칠십 년을 손맛으로만 만들었어! 너라면 거기 뭐라고 쓸래?',
      ],
      [
        '뒷면에는 장 볼 목록, 그리고 하트를 두른 이름 하나.',
        '이건 증조할아버지 이름이 아닌데. 물어볼까, 입 다물까?',
      ],
      [
        '전화가 울린다. 고모다. 누가 와 있는지 벌써 다 안다.',
        '고모 모자 칭찬 좀 해 드려. 못 봤다고? 더 잘됐네. 뭐라고 할래?',
      ],
      [
        '고모가 찢겨 나간 한 줄을 기억해 낸다. “용기 한 꼬집.” 삼촌이 전화를 빼앗더니 전혀 다르게 기억한다.',
        '케이크는 하난데 말은 둘이네. 누구 말을 믿을래?',
      ],
      [
        '종이 사이에 사진이 끼어 있다. 친척 열하나, 케이크 하나, 카메라를 보는 사람은 없다.',
        '그중 하나가 나야. 맞혀 봐. 잘 생각하고 말해.',
      ],
      [
        '전화가 또 울린다. 이번엔 친척 아홉이 한꺼번에 노래를 부른다.',
        '같이 부르라네. 2절 알아, 아니면 흥얼거릴래?',
      ],
      [
        '노래 틈으로 누가 외친다. “찾았다!” 외투 주머니에 있던 마지막 줄. “첫 조각은 다른 사람에게.”',
        '그게 비밀이었어? 칠십 년을! 그럼 네 첫 조각은 누구 줄래?',
      ],
    ],
  },
}
