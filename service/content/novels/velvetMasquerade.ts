/*
 * Describes a branching masked-ball story as one object of plain data, with no logic of its own
 * beyond the calls that build its texts. Names, choices and lines come as four texts in a fixed
 * order: English, Chinese, Japanese, Korean. The parts refer to each other by string keys, so
 * cast, places, pictures, scenes and endings have to be renamed together. A line built by say
 * starts with a key from characters, optionally followed by a mood, as in 'seraphine shy'; one
 * built by tell has no speaker, and show ties a line to a picture.
 */
import type { Novel } from './novel'
import { say, show, tell, words } from './novelSeed'

/**
 * The route runs from the opening to ball, then by next to whisper, whose two choices lead to
 * garden or mirror. Those two have neither next nor choices but name an ending: garden gives
 * 'unmasked', the good one, and mirror gives 'wrong-face', the normal one. Scenes name a key of
 * locations in at, while endings and cgs name the place itself. So the garden scene stands at
 * 'night-garden', which locations maps to 'garden', and its ending says 'garden' directly. The
 * word is also a scene key, which is what the choice's to means. The 'first-dance' passed to show
 * must match its key in cgs.
 */
export const velvetMasquerade: Novel = {
  projectId: 'velvet-masquerade',
  protagonist: { id: 'guest', name: words('Guest', '宾客', '客人', '손님'), isUnseen: true },
  customization: { allowNameChange: true },
  authorTags: ['otome', 'historical', 'mystery'],
  characters: {
    seraphine: {
      name: words('Seraphine', '瑟拉芬', 'セラフィーヌ', '세라핀'),
      look: 'velvet-masquerade',
      who: 'the guest who has borrowed the player’s heart and wears it to the ball. Quick, playful, a little afraid of midnight, when she has to be herself again.',
    },
    lucan: {
      name: words('Lucan', '卢坎', 'ルーカン', '루칸'),
      look: 'novel-lucan',
      who: 'the master of ceremonies. Polite without mercy, knows every mask by its wearer, and speaks of lost hearts as others do of lost hats.',
    },
  },
  locations: { ballroom: 'ballroom', 'night-garden': 'garden' },
  cgs: {
    'first-dance': {
      name: words('The first dance', '第一支舞', '最初のダンス', '첫 춤'),
      context: words(
        'Two people with one face, and neither leads.',
        '两个人，一张脸，谁也不领舞。',
        '顔はひとつ、人は二人。どちらもリードしない。',
        '얼굴은 하나, 사람은 둘. 아무도 이끌지 않는다.',
      ),
      category: 'romance',
      place: 'ballroom',
      time: 'night',
      cast: [
        ['lucan', 'smile'],
        ['seraphine', 'smile'],
      ],
    },
  },
  endings: {
    unmasked: {
      type: 'good',
      name: words('Unmasked', '摘下面具', '仮面の下', '가면을 벗고'),
      place: 'garden',
      time: 'night',
      cast: [['seraphine', 'shy']],
      text: words(
        'She gave your heart back. You told her to keep it another evening.',
        '她把心还给你。你让她再留一晚。',
        '彼女は心を返した。あなたは、もう一晩預かっていてと頼んだ。',
        '그녀는 마음을 돌려주었다. 당신은 하루만 더 맡아 달라고 했다.',
      ),
    },
    'wrong-face': {
      type: 'normal',
      name: words('The wrong face', '认错了脸', '人違い', '엉뚱한 얼굴'),
      place: 'ballroom',
      time: 'night',
      cast: [['lucan', 'grin']],
      text: words(
        'You danced with yourself until dawn. There are worse partners.',
        '你和自己跳到天亮。比这差的舞伴有的是。',
        '夜明けまで自分と踊った。もっとひどい相手もいる。',
        '새벽까지 자기 자신과 춤췄다. 더 나쁜 상대도 있다.',
      ),
    },
  },
  opening: {
    at: 'ballroom',
    lines: [
      tell(
        'Two hundred guests, and every one of them wears your face.',
        '两百位宾客，人人戴着你的脸。',
        '客は二百人。その全員が、あなたの顔をしている。',
        '손님은 이백 명. 모두가 당신의 얼굴을 하고 있다.',
      ),
      say(
        'seraphine',
        'Dance with me. Quickly, before you arrive.',
        '跟我跳支舞。快，趁你还没到。',
        '踊って。急いで、あなたが来る前に。',
        '나와 춤춰요. 어서, 당신이 도착하기 전에.',
      ),
    ],
  },
  scenes: {
    ball: {
      at: 'ballroom',
      time: 'night',
      next: 'whisper',
      lines: [
        say(
          'lucan smile',
          'Lucan, master of ceremonies. One of these ladies has borrowed your heart.',
          '卢坎，司仪。这些女士里，有一位借走了您的心。',
          '司会のルーカンです。この中のお一人が、あなたの心をお借りしています。',
          '사회자 루칸입니다. 여기 계신 한 분이 당신의 마음을 빌려 가셨습니다.',
        ),
        tell(
          'He says it in the voice of a man who has lost a hat.',
          '他的语气，像是在说丢了顶帽子。',
          '帽子でもなくしたような口ぶりだった。',
          '모자라도 잃어버린 듯한 말투였다.',
        ),
        show(
          'first-dance',
          say(
            'seraphine smile',
            'You step on your own feet. I would know you anywhere.',
            '你老踩自己的脚。到哪儿我都认得出你。',
            '自分の足を踏むのね。どこにいても、あなただとわかる。',
            '자기 발을 밟네요. 어디서든 당신인 줄 알겠어요.',
          ),
        ),
      ],
    },
    whisper: {
      at: 'ballroom',
      choices: [
        {
          words: words(
            'Follow her into the garden',
            '跟她去花园',
            '彼女を追って庭へ出る',
            '그녀를 따라 정원으로 간다',
          ),
          to: 'garden',
        },
        {
          words: words(
            'Ask the one by the mirror',
            '去问镜子旁的那位',
            '鏡のそばの人に聞く',
            '거울 옆 사람에게 묻는다',
          ),
          to: 'mirror',
        },
      ],
      lines: [
        say(
          'lucan',
          'Midnight in ten minutes. After that, everybody keeps the face they have.',
          '还有十分钟到午夜。过了点，戴着谁的脸就是谁了。',
          '真夜中まで十分。それを過ぎれば、今の顔のままです。',
          '자정까지 십 분입니다. 그 뒤엔 지금 얼굴로 살아야 하죠.',
        ),
        say(
          'seraphine shy',
          'It beats very loudly, by the way. Yours. I hardly hear the orchestra.',
          '顺便说一句，你的心跳得真响，我都听不见乐队了。',
          'ところで、ずいぶん大きな音で打つのね。あなたの心。楽団が聞こえない。',
          '그나저나 아주 크게 뛰네요. 당신 마음요. 악단 소리가 안 들려요.',
        ),
      ],
    },
    garden: {
      at: 'night-garden',
      ending: 'unmasked',
      lines: [
        say(
          'seraphine calm',
          'You found me. I was the only one who looked at you, and not at the mask.',
          '你找到我了。只有我看的是你，不是面具。',
          '見つけたのね。仮面ではなく、あなたを見ていたのは私だけ。',
          '찾았네요. 가면이 아니라 당신을 본 건 나뿐이었어요.',
        ),
        tell(
          'The clock strikes. Two hundred strangers remember who they are.',
          '钟响了。两百个陌生人想起了自己是谁。',
          '時計が鳴る。二百人の他人が、自分を思い出す。',
          '시계가 울린다. 이백 명의 낯선 이가 자신을 떠올린다.',
        ),
      ],
    },
    mirror: {
      at: 'ballroom',
      ending: 'wrong-face',
      lines: [
        tell(
          'The one by the mirror is the mirror.',
          '镜子旁的那位，就是镜子。',
          '鏡のそばの人は、鏡だった。',
          '거울 옆 사람은 거울이었다.',
        ),
        say(
          'lucan grin',
          'An excellent choice. You make a lovely couple.',
          '选得好。二位真般配。',
          'お目が高い。お似合いですよ。',
          '탁월한 선택입니다. 잘 어울리시네요.',
        ),
      ],
    },
  },
}
