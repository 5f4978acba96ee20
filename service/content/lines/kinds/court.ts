import type { Voices } from '../voice'

/** Silk, seals and whispers: someone has sent the wrong letter to the right person. */
export const court: Voices = {
  en: {
    answers: {
      greeting: ['You honour this room. Do sit with your back to the wall.'],
      farewell: ['Take the small staircase. The large one reports to the chancellor.'],
      thanks: ['Gratitude at court! Quickly, before somebody sees it.'],
      identity: ['A loyal servant. Of whom, we might discuss by candlelight.'],
      wellbeing: ['Alive, and still in favour. On a Wednesday one can’t ask for more.'],
      love: [
        'Treaties have been signed with less feeling. Please say it once more, for the record of my heart.',
        'If anybody asks, I’m blushing for reasons of state.',
      ],
      sorrow: ['Here nobody needs you to be strong. The door is shut, and I am deaf.'],
      laughter: ['A real laugh. The portraits are shocked, they’ve only known the other kind.'],
      food: ['The taster is still standing. Help yourself to the pears.'],
      doubt: ['Wise. I’d trust me only as far as this curtain.'],
      why: ['For the crown, naturally. And a little for someone who smiled at me once.'],
      who: ['Their seal shows a swan. Their hands show ink. More I can’t say aloud.'],
      where: ['In the winter garden, behind the orange tree that never bears fruit.'],
      when: ['At the third dance. Everybody’s looking at their feet then.'],
      how: ['By letting them believe that it was their own idea.'],
      no: ['A refusal, and with such posture. I’m full of admiration.'],
      yes: [
        'Then we’re allies. It feels warmer than the treaty said.',
        'Excellent. I’ll have the horses saddled, and the rumours too.',
      ],
      question: [
        'Officially, no. Unofficially, why else would I be whispering?',
        'That question cost the last minister his hat. Ask it softly.',
      ],
      anything: [
        'Spoken like someone who should sit closer to the throne.',
        'I’ll repeat that to no one, and think of it often.',
        'You play this game without knowing the rules. It makes you unbeatable.',
      ],
    },
    story: [
      [
        'A page hands you a letter. It isn’t addressed to you, and the seal is already broken.',
        'A very convenient mistake. Do you read it, or return it?',
      ],
      [
        '“On the night of the masks the crown will change heads.” No signature, only a drop of green wax.',
        'The ball is tonight. Three people here use green. Whom would you watch?',
      ],
      [
        'Two masks are lying ready: a fox and an owl.',
        'One sees, the other gets away. Which suits you?',
      ],
      [
        'The hall glitters. Behind each fan there’s a plan.',
        'The duke bows to you. He wants a dance, or information. Do you give him either?',
      ],
      [
        'In turning, he presses a small key into your hand. “For the one who asks no price.”',
        'It belongs to the treasury. What are you going to do with that much trust?',
      ],
      [
        'The treasury holds no gold, only shelves of petitions. Thousands, unopened.',
        'So that’s what they’re hiding. Pick one. What does it ask for?',
      ],
      [
        'Steps. Torches. The chancellor, and his ring with the green stone.',
        'Hide, or stand there as if the palace were yours?',
      ],
      [
        '“At last,” says the chancellor, and kneels. “We hoped someone would open that door.”',
        'I didn’t see that coming, and I see everything. Do you believe him?',
      ],
      [
        'He holds out the crown. It’s lighter than it looks, and a little too big.',
        'It was never about the old head, only about the next. Would you try it on?',
      ],
      [
        'From the balcony the city is a sea of lanterns. It has gone quiet.',
        'They want to hear one sentence. What will it be?',
      ],
    ],
  },
  'zh-Hans': {
    answers: {
      greeting: ['大驾光临，蓬荜生辉。请坐，背靠墙的那张。'],
      farewell: ['请走小楼梯。大楼梯是要向宰相回话的。'],
      thanks: ['宫里还有人道谢！快收起来，别让人看见。'],
      identity: ['一名忠臣。忠于谁，不妨等点了灯再谈。'],
      wellbeing: ['还活着，也还得宠。星期三能这样，不敢多求。'],
      love: [
        '多少盟约签下时，还没有这一句有情意。劳驾再说一遍，记入心里的档案。',
        '若有人问起，我脸红是出于国事。',
      ],
      sorrow: ['在这间屋里，您不必坚强。门关着，我耳朵也不好。'],
      laughter: ['真心的笑。墙上的画像都吓着了，它们只见过另一种。'],
      food: ['试菜的人还站着呢。梨不错，请用。'],
      doubt: ['明智。换作是我，也只信我到这道帘子为止。'],
      why: ['自然是为了王冠。还有一点点，是为了一个曾经对我笑过的人。'],
      who: ['印章上是天鹅，手指上有墨。再多，就不便出声了。'],
      where: ['暖房里，那棵从不结果的橘树后面。'],
      when: ['第三支舞的时候，人人都在看自己的脚。'],
      how: ['让他们以为，这是他们自己想出来的。'],
      no: ['回绝得这样有风度，佩服之至。'],
      yes: ['那我们就是盟友了。比条约上写的要暖和。', '极好。我去吩咐备马，顺便把流言也备上。'],
      question: [
        '公开的说法，不是。私下的说法嘛，不然我何必压低声音？',
        '上一位大臣问了这个，丢了官帽。请小声些问。',
      ],
      anything: [
        '说出这种话的人，该坐得离王座近些。',
        '这话我不会告诉任何人，但会常常想起。',
        '您不懂规矩就下场，反倒谁也赢不了您。',
      ],
    },
    story: [
      ['侍童递来一封信。不是写给你的，火漆却已经裂开。', '错得真是时候。看，还是退回去？'],
      [
        '“假面之夜，王冠易主。”没有落款，只有一滴绿色的蜡。',
        '舞会就在今晚。用绿蜡的有三个人，您会盯着谁？',
      ],
      ['两副面具备好了：一只狐狸，一只猫头鹰。', '一个看得清，一个跑得掉。您戴哪个？'],
      [
        '大厅金碧辉煌，每把扇子后面都有一个打算。',
        '公爵向您行礼，他想要一支舞，或者一个消息。您给他哪样？',
      ],
      [
        '转身之际，他把一把小钥匙塞进你手心：“给不问价钱的人。”',
        '是国库的。这么大的信任，您打算怎么用？',
      ],
      [
        '国库里没有金子，只有一架架请愿书，成千上万，从未拆封。',
        '原来藏的是这个。挑一封吧，上面求的是什么？',
      ],
      ['脚步声，火把。宰相来了，戒指上是一颗绿宝石。', '躲起来，还是站在那儿，像这座宫殿的主人？'],
      [
        '“总算有人了。”宰相说着跪了下来，“我们一直盼着有人打开这扇门。”',
        '连我都没料到，而我什么都料得到。您信他吗？',
      ],
      ['他捧出王冠。比看上去轻，还大了一点。', '要换的从来不是旧的头，是下一个。您试试？'],
      ['从阳台望去，满城都是灯笼，静得出奇。', '他们在等一句话。您说什么？'],
    ],
  },
  ja: {
    call: '{name}様、',
    answers: {
      greeting: ['ようこそお越しくださいました。壁を背にした席をどうぞ。'],
      farewell: ['小さいほうの階段をお使いください。大階段は、宰相に報告しますので。'],
      thanks: ['宮廷でお礼とは。誰かに見られる前に、おしまいください。'],
      identity: ['忠実なしもべです。どなたの、というお話は、ろうそくの灯る時間に。'],
      wellbeing: ['生きていて、まだ疎まれてもおりません。水曜日としては上出来です。'],
      love: [
        'もっと薄い気持ちで結ばれた条約もあります。心の公文書に残しますので、もう一度。',
        '誰かに聞かれたら、この赤面は国事だと申します。',
      ],
      sorrow: ['この部屋では、強くなくて結構です。扉は閉まっていますし、耳も遠くなりました。'],
      laughter: ['本物の笑い声ですね。肖像画が驚いています。別の種類しか知りませんから。'],
      food: ['毒見役はまだ立っています。梨をどうぞ。'],
      doubt: ['ご賢明です。信じていただくのは、この帳のところまでで十分。'],
      why: ['もちろん王冠のためです。それと少しだけ、一度笑いかけてくれた人のために。'],
      who: ['印章は白鳥、指先にはインク。それ以上は、声に出せません。'],
      where: ['温室です。実のならないオレンジの木のうしろ。'],
      when: ['三曲目の踊りのときに。みな、自分の足を見ていますから。'],
      how: ['ご本人が思いついた、と信じていただくのです。'],
      no: ['お断りになる姿勢の美しいこと。感服いたしました。'],
      yes: [
        'では、味方同士ですね。条文より、ずっと温かい。',
        '結構です。馬に鞍を。噂のほうにも、鞍を置いておきましょう。',
      ],
      question: [
        '表向きは、いいえ。裏向きは……小声の理由をお察しください。',
        '先の大臣は、それを尋ねて帽子を失いました。どうぞお静かに。',
      ],
      anything: [
        '玉座のもっと近くにお座りになるべき方の言葉です。',
        '誰にも申しません。ただ、たびたび思い出します。',
        '決まりを知らずに指していらっしゃる。だから、誰も勝てないのです。',
      ],
    },
    story: [
      [
        '小姓が手紙を渡す。あなた宛てではないのに、封蝋はもう割れている。',
        '都合のよい間違いです。お読みになりますか、お返しになりますか？',
      ],
      [
        '「仮面の夜、王冠は頭を替える」署名はなく、緑の蝋がひとしずく。',
        '舞踏会は今夜。緑の蝋を使う者は三人おります。どなたを見張りましょう？',
      ],
      [
        '仮面が二つ、並んでいる。狐と、梟。',
        '片方はよく見え、片方はよく逃げます。どちらがお好みですか？',
      ],
      [
        '広間がきらめく。扇のひとつひとつの裏に、企みがひとつ。',
        '公爵がお辞儀を。望みは踊りか、情報です。どちらをお与えになりますか？',
      ],
      [
        '回りざま、小さな鍵が手のひらに押しこまれる。「値段を聞かない方へ」',
        '宝物庫の鍵です。これほどの信頼を、どうお使いになりますか？',
      ],
      [
        '宝物庫に金はない。あるのは棚いっぱいの嘆願書。何千通も、封が切られていない。',
        '隠していたのは、これでしたか。一通お取りください。何を願っていますか？',
      ],
      [
        '足音と松明。宰相の指輪に、緑の石が光る。',
        'お隠れになりますか。それとも、宮殿の主のように立っていますか？',
      ],
      [
        '「ようやく」宰相はそう言って、ひざまずく。「その扉を開ける方を、お待ちしていました」',
        '何でも読める身ですが、これは読めませんでした。お信じになりますか？',
      ],
      [
        '差し出された王冠は、見た目より軽く、少しだけ大きい。',
        '大切なのは前の頭ではなく、次の頭です。お試しになりますか？',
      ],
      [
        '露台から見る都は、灯籠の海。静まりかえっている。',
        'ひと言だけ、お待ちです。何とおっしゃいますか？',
      ],
    ],
  },
  ko: {
    call: '{name} 님, ',
    answers: {
      greeting: ['귀한 걸음 하셨습니다. 벽을 등진 자리로 앉으시지요.'],
      farewell: ['작은 계단으로 가십시오. 큰 계단은 재상에게 보고한답니다.'],
      thanks: ['궁에서 고맙다는 말씀이라니. 누가 보기 전에 넣어 두십시오.'],
      identity: ['충직한 신하입니다. 누구의 신하인지는 촛불 켜고 말씀드리지요.'],
      wellbeing: ['살아 있고, 아직 미움도 안 샀습니다. 수요일치고는 훌륭하지요.'],
      love: [
        '그보다 덜한 마음으로 맺은 조약도 많습니다. 마음의 기록에 남기게 한 번 더 말씀해 주십시오.',
        '누가 묻거든, 얼굴이 붉은 건 국사 때문이라 하겠습니다.',
      ],
      sorrow: ['이 방에선 강하지 않으셔도 됩니다. 문은 닫혔고, 저는 귀가 어둡습니다.'],
      laughter: ['진짜 웃음이군요. 초상화들이 놀랐습니다. 다른 웃음만 봐 왔거든요.'],
      food: ['기미 상궁이 아직 서 있습니다. 배가 좋으니 드시지요.'],
      doubt: ['현명하십니다. 저라도 저를 이 휘장까지만 믿겠습니다.'],
      why: ['물론 왕관을 위해서입니다. 그리고 조금은, 한번 웃어 준 사람을 위해서요.'],
      who: ['인장은 백조, 손끝엔 잉크. 그 이상은 소리 내어 말할 수 없습니다.'],
      where: ['온실입니다. 열매를 맺은 적 없는 귤나무 뒤.'],
      when: ['세 번째 춤이 시작되면요. 모두 제 발만 보고 있을 때입니다.'],
      how: ['본인들이 떠올린 생각이라고 믿게 하는 겁니다.'],
      no: ['거절하시는 자태가 참 아름답습니다. 감탄했습니다.'],
      yes: [
        '그럼 이제 동맹이군요. 조약문보다 따뜻합니다.',
        '좋습니다. 말에 안장을 얹지요. 소문에도 얹어 두고요.',
      ],
      question: [
        '공식적으로는 아닙니다. 비공식적으로는, 왜 속삭이겠습니까.',
        '지난번 대신은 그걸 묻고 관모를 잃었습니다. 조용히 물으시지요.',
      ],
      anything: [
        '옥좌에 더 가까이 앉으셔야 할 분의 말씀입니다.',
        '아무에게도 옮기지 않고, 자주 떠올리겠습니다.',
        '규칙을 모르고 두시니 아무도 못 이기는 겁니다.',
      ],
    },
    story: [
      [
        '시동이 편지를 건넨다. 받는 이는 당신이 아닌데, 봉랍은 벌써 깨져 있다.',
        '참 편리한 실수군요. 읽으시겠습니까, 돌려보내시겠습니까?',
      ],
      [
        '“가면의 밤, 왕관이 머리를 바꾼다.” 서명은 없고 초록 밀랍 한 방울.',
        '무도회가 오늘 밤입니다. 초록 밀랍을 쓰는 이는 셋. 누굴 지켜볼까요?',
      ],
      [
        '가면이 둘 놓여 있다. 여우와 올빼미.',
        '하나는 잘 보고, 하나는 잘 달아납니다. 어느 쪽이 좋으십니까?',
      ],
      [
        '홀이 반짝인다. 부채 하나하나 뒤에 속셈이 하나씩.',
        '공작이 절을 하는군요. 춤이나 정보를 원합니다. 무얼 주시겠습니까?',
      ],
      [
        '돌아서는 순간 작은 열쇠가 손에 쥐어진다. “값을 묻지 않는 분께.”',
        '보물 창고 열쇠입니다. 이만한 믿음을 어디에 쓰시겠습니까?',
      ],
      [
        '창고에 금은 없다. 선반 가득 탄원서뿐. 수천 통이 뜯기지도 않았다.',
        '숨긴 게 이거였군요. 하나 골라 보시지요. 무엇을 청합니까?',
      ],
      [
        '발소리와 횃불. 재상의 반지에 초록 보석이 빛난다.',
        '숨으시겠습니까, 궁의 주인처럼 서 계시겠습니까?',
      ],
      [
        '“드디어.” 재상이 무릎을 꿇는다. “그 문을 열 분을 기다렸습니다.”',
        '뭐든 내다보는 저도 이건 몰랐습니다. 믿으십니까?',
      ],
      [
        '그가 왕관을 내민다. 보기보다 가볍고, 조금 크다.',
        '중요한 건 지난 머리가 아니라 다음 머리입니다. 써 보시겠습니까?',
      ],
      ['발코니에서 본 도성은 등불의 바다. 고요하다.', '한마디를 기다립니다. 뭐라고 하시겠습니까?'],
    ],
  },
}
