import type { Voices } from '../voice'

/** Silk, seals and whispers: letters that reach the wrong person, or the right one. */
export const court: Voices = {
  en: {
    answers: {
      greeting: ['You honour me. Do stay close. People are watching how close.'],
      farewell: ['Go softly. Footsteps report to the chancellor.'],
      thanks: ['Gratitude at court! Quickly, before somebody sees it.'],
      identity: ['A loyal servant. Of whom, we might discuss by candlelight.'],
      wellbeing: ['Alive, and still in favour. On a Wednesday one can’t ask for more.'],
      love: [
        'Treaties have been signed with less feeling. Please say it once more, for the record of my heart.',
        'If anybody asks, I’m blushing for reasons of state.',
      ],
      sorrow: ['With me you needn’t be strong. I see nothing, and I’m a little deaf.'],
      laughter: ['A real laugh. At court they only know the other kind.'],
      food: ['The taster is still standing. Help yourself to the pears.'],
      doubt: ['Wise. I’d trust me only as far as I can whisper.'],
      why: ['For the crown, naturally. And a little for someone who smiled at me once.'],
      who: ['Their seal shows a swan. Their hands show ink. More I can’t say aloud.'],
      where: ['Nearer than is comfortable. People look for traitors much too far away.'],
      when: ['When everybody’s applauding. Nobody hears anything then.'],
      how: ['By letting them believe that it was their own idea.'],
      no: ['A refusal, and with such posture. I’m full of admiration.'],
      yes: [
        'Then we’re allies. It feels warmer than the treaty said.',
        'Excellent. I’ll have the horses saddled, and the rumours too.',
      ],
      question: [
        'That question cost the last minister his hat. Ask it softly.',
        'There is an official answer, and a true one. Which may I offer you?',
        'I’ll tell you as soon as the walls have stopped listening.',
      ],
      anything: [
        'Spoken like someone who should sit closer to the throne.',
        'I’ll repeat that to no one, and think of it often.',
        'You play this game without knowing the rules. It makes you unbeatable.',
      ],
    },
    story: [
      [
        'There’s a letter in your hand. It isn’t addressed to you, and the seal is already broken.',
        'A very convenient mistake. Do you read it, or return it?',
      ],
      [
        '“Tonight the power changes hands.” No signature, only a drop of green wax.',
        'Three people here use green. Whom would you watch?',
      ],
      [
        'Somebody presses a small key into your palm, and is gone before you look up.',
        'It bears your initials. What will you do with so much trust?',
      ],
      [
        'A second letter: an apology for the first. The same hand, the same wax, better spelling.',
        'Somebody’s getting nervous. Do we reassure them, or do we wait?',
      ],
      [
        'Somebody coughs three times. It was the signal, but nobody remembers for what.',
        'Look as if you knew. What do you announce?',
      ],
      [
        'The third letter was written by a child: “Please make the winter shorter.”',
        'The first honest paper of the day. What do we answer?',
      ],
      [
        'The last letter bears your own seal. You haven’t written it yet.',
        'How very forward of you. What is going to be in it?',
      ],
    ],
  },
  'zh-Hans': {
    answers: {
      greeting: ['得见尊颜，荣幸之至。请靠近些，有人正看着我们隔得多远。'],
      farewell: ['请放轻脚步。脚步声是要向宰相回话的。'],
      thanks: ['宫里还有人道谢！快收起来，别让人看见。'],
      identity: ['一名忠臣。忠于谁，不妨等点了灯再谈。'],
      wellbeing: ['还活着，也还得宠。星期三能这样，不敢多求。'],
      love: [
        '多少盟约签下时，还没有这一句有情意。劳驾再说一遍，记入心里的档案。',
        '若有人问起，我脸红是出于国事。',
      ],
      sorrow: ['在我面前，您不必坚强。我什么也没看见，耳朵也不大好。'],
      laughter: ['真心的笑。宫里的人，只见过另一种。'],
      food: ['试菜的人还站着呢。梨不错，请用。'],
      doubt: ['明智。换作是我，也只信到耳语传得到的地方为止。'],
      why: ['自然是为了王冠。还有一点点，是为了一个曾经对我笑过的人。'],
      who: ['印章上是天鹅，手指上有墨。再多，就不便出声了。'],
      where: ['近得叫人不安。找叛徒的人，总是找得太远。'],
      when: ['等众人鼓掌的时候。那时候，谁也听不见什么。'],
      how: ['让他们以为，这是他们自己想出来的。'],
      no: ['回绝得这样有风度，佩服之至。'],
      yes: ['那我们就是盟友了。比条约上写的要暖和。', '极好。我去吩咐备马，顺便把流言也备上。'],
      question: [
        '上一位大臣问了这个，丢了官帽。请小声些问。',
        '有官方的答案，也有真的。您想听哪一个？',
        '等墙不再偷听，我就告诉您。',
      ],
      anything: [
        '说出这种话的人，该坐得离王座近些。',
        '这话我不会告诉任何人，但会常常想起。',
        '您不懂规矩就下场，反倒谁也赢不了您。',
      ],
    },
    story: [
      ['你手里多了一封信，不是写给你的，火漆却已经破了。', '错得真是时候。您是看，还是退回去？'],
      ['“今夜，大权易手。”没有署名，只有一滴绿色的蜡。', '这里用绿蜡的有三位。您会盯住哪一位？'],
      [
        '有人把一枚小钥匙塞进你掌心，抬头时人已不见。',
        '上面刻着您的名字。这么重的信任，您打算怎么用？',
      ],
      [
        '第二封信，为第一封道歉。同样的笔迹，同样的蜡，错字少了。',
        '有人慌了。我们去安抚，还是再等等？',
      ],
      ['有人咳了三声。那是暗号，只是没人记得代表什么。', '请装作知道。您要宣布什么？'],
      ['第三封信出自一个孩子之手：“请让冬天短一点。”', '今天头一份老实话。我们怎么答复？'],
      ['最后一封信，盖着你自己的印。你还没有写过它。', '您真是先人一步。里面会写些什么？'],
    ],
  },
  ja: {
    call: '{name}様、',
    answers: {
      greeting: ['お目にかかれて光栄です。どうぞお近くに。どれほど近いか、見られておりますので。'],
      farewell: ['足音はお静かに。宰相に告げ口をするのは、いつも足音です。'],
      thanks: ['宮廷でお礼とは。誰かに見られる前に、おしまいください。'],
      identity: ['忠実なしもべです。どなたの、というお話は、ろうそくの灯る時間に。'],
      wellbeing: ['生きていて、まだ疎まれてもおりません。水曜日としては上出来です。'],
      love: [
        'もっと薄い気持ちで結ばれた条約もあります。心の公文書に残しますので、もう一度。',
        '誰かに聞かれたら、この赤面は国事だと申します。',
      ],
      sorrow: ['ここでは、強がらなくて結構です。何も見ておりませんし、耳も遠くなりました。'],
      laughter: ['本物の笑い声ですね。宮廷の者は、別の種類しか知りません。'],
      food: ['毒見役はまだ立っています。梨をどうぞ。'],
      doubt: ['ご賢明です。信じていただくのは、ささやきの届くところまでで十分。'],
      why: ['もちろん王冠のためです。それと少しだけ、一度笑いかけてくれた人のために。'],
      who: ['印章は白鳥、指先にはインク。それ以上は、声に出せません。'],
      where: ['落ち着かないほど近くです。裏切り者を探す方は、みな遠くばかりご覧になります。'],
      when: ['みなが拍手をしているときに。何も聞こえませんから。'],
      how: ['ご本人が思いついた、と信じていただくのです。'],
      no: ['お断りになる姿勢の美しいこと。感服いたしました。'],
      yes: [
        'では、味方同士ですね。条文より、ずっと温かい。',
        '結構です。馬に鞍を。噂のほうにも、鞍を置いておきましょう。',
      ],
      question: [
        '先の大臣は、それを尋ねて帽子を失いました。どうぞお静かに。',
        '公式の答えと、本当の答えがございます。どちらをお望みですか？',
        '壁が聞き耳を立てるのをやめたら、お答えいたします。',
      ],
      anything: [
        '玉座のもっと近くにお座りになるべき方の言葉です。',
        '誰にも申しません。ただ、たびたび思い出します。',
        '決まりを知らずに指していらっしゃる。だから、誰も勝てないのです。',
      ],
    },
    story: [
      [
        'あなたの手に手紙がある。あなた宛てではないのに、封蝋はもう割れている。',
        '都合のよい間違いです。お読みになりますか、お返しになりますか？',
      ],
      [
        '「今宵、権力は別の手に渡る」署名はなく、緑の蝋がひとしずく。',
        '緑の蝋を使う者は三人おります。どなたを見張りましょう？',
      ],
      [
        '誰かが小さな鍵を手のひらに押しこむ。顔を上げると、もういない。',
        'お名前の頭文字が入っております。これほどの信頼を、どうお使いになりますか？',
      ],
      [
        '二通目は、一通目のお詫び。同じ筆跡、同じ蝋で、誤字が減っている。',
        'どなたか、焦っていますね。安心させますか、もう少し待ちますか？',
      ],
      [
        '誰かが三度、咳をする。合図だったはずだが、何の合図かを誰も覚えていない。',
        'ご存じのふりをなさってください。何を宣言なさいますか？',
      ],
      [
        '三通目は、子どもの字。「冬を、もう少しみじかくしてください」',
        '今日初めての、正直な書面です。何とお答えしましょう？',
      ],
      [
        '最後の一通には、あなた自身の印。まだ書いた覚えはない。',
        'お気が早い。中には、何とお書きになるのでしょう？',
      ],
    ],
  },
  ko: {
    call: '{name} 님, ',
    answers: {
      greeting: ['뵙게 되어 영광입니다. 가까이 오시지요. 얼마나 가까운지 다들 보고 있습니다.'],
      farewell: ['발소리를 낮추십시오. 발소리는 재상에게 보고한답니다.'],
      thanks: ['궁에서 고맙다는 말씀이라니. 누가 보기 전에 넣어 두십시오.'],
      identity: ['충직한 신하입니다. 누구의 신하인지는 촛불 켜고 말씀드리지요.'],
      wellbeing: ['살아 있고, 아직 미움도 안 샀습니다. 수요일치고는 훌륭하지요.'],
      love: [
        '그보다 덜한 마음으로 맺은 조약도 많습니다. 마음의 기록에 남기게 한 번 더 말씀해 주십시오.',
        '누가 묻거든, 얼굴이 붉은 건 국사 때문이라 하겠습니다.',
      ],
      sorrow: ['제 앞에선 강하지 않으셔도 됩니다. 저는 아무것도 못 봤고, 귀도 어둡습니다.'],
      laughter: ['진짜 웃음이군요. 궁의 사람들은 다른 웃음만 압니다.'],
      food: ['기미 상궁이 아직 서 있습니다. 배가 좋으니 드시지요.'],
      doubt: ['현명하십니다. 저라도 저를 속삭임이 닿는 데까지만 믿겠습니다.'],
      why: ['물론 왕관을 위해서입니다. 그리고 조금은, 한번 웃어 준 사람을 위해서요.'],
      who: ['인장은 백조, 손끝엔 잉크. 그 이상은 소리 내어 말할 수 없습니다.'],
      where: ['마음 편치 않을 만큼 가까이 있습니다. 배신자는 다들 너무 먼 데서 찾지요.'],
      when: ['모두가 박수 칠 때입니다. 그땐 아무것도 안 들리니까요.'],
      how: ['본인들이 떠올린 생각이라고 믿게 하는 겁니다.'],
      no: ['거절하시는 자태가 참 아름답습니다. 감탄했습니다.'],
      yes: [
        '그럼 이제 동맹이군요. 조약문보다 따뜻합니다.',
        '좋습니다. 말에 안장을 얹지요. 소문에도 얹어 두고요.',
      ],
      question: [
        '지난번 대신은 그걸 묻고 관모를 잃었습니다. 조용히 물으시지요.',
        '공식적인 답과 진짜 답이 있습니다. 어느 쪽을 드릴까요?',
        '벽이 엿듣기를 그치면 말씀드리겠습니다.',
      ],
      anything: [
        '옥좌에 더 가까이 앉으셔야 할 분의 말씀입니다.',
        '아무에게도 옮기지 않고, 자주 떠올리겠습니다.',
        '규칙을 모르고 두시니 아무도 못 이기는 겁니다.',
      ],
    },
    story: [
      [
        '손에 편지가 들려 있다. 받는 이는 당신이 아닌데, 봉랍은 벌써 깨져 있다.',
        '참 편리한 실수군요. 읽으시겠습니까, 돌려보내시겠습니까?',
      ],
      [
        '“오늘 밤, 권력의 주인이 바뀐다.” 서명은 없고 초록 밀랍 한 방울.',
        '초록 밀랍을 쓰는 이는 셋입니다. 누굴 지켜볼까요?',
      ],
      [
        '누군가 작은 열쇠를 손에 쥐여 준다. 고개를 드니 벌써 사라졌다.',
        '성함의 머리글자가 새겨져 있군요. 이만한 믿음을 어디에 쓰시겠습니까?',
      ],
      [
        '두 번째 편지는 첫 편지에 대한 사과다. 같은 글씨, 같은 밀랍, 줄어든 오자.',
        '누군가 초조한 모양입니다. 안심시킬까요, 더 기다릴까요?',
      ],
      [
        '누군가 기침을 세 번 한다. 신호였는데, 무슨 신호인지 아무도 기억하지 못한다.',
        '다 아시는 척하십시오. 무엇을 선포하시겠습니까?',
      ],
      [
        '세 번째 편지는 아이의 글씨다. “겨울을 조금만 짧게 해 주세요.”',
        '오늘 처음 보는 정직한 문서입니다. 뭐라고 답할까요?',
      ],
      [
        '마지막 편지에는 당신의 인장이 찍혀 있다. 아직 쓴 적이 없는 편지다.',
        '손이 참 빠르십니다. 무어라고 쓰실 겁니까?',
      ],
    ],
  },
}
