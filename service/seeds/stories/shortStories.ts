/*
 * Holds four stories as plain data: first the facts that are the same in each language, then the
 * texts in English, Chinese, Japanese and Korean. seedStories hands them to premiseOf under the
 * ids of its own `stories` record, and that record’s order, not the one here, decides which is
 * added first. Covers in an older store are matched by their exact English title, so `en.title` is
 * a key as well as a text. If it is changed here, a stored cover with the old title finds no seed,
 * and taking the missing result apart throws.
 */
import { affection, nerve, trust } from './stats'
import type { StorySeed } from './storySeed'

/**
 * Faces and roles correspond by position: the first pair goes with Trixie and bears the story’s
 * own id from `stories`, the second, 'otto-regular', goes with Otto. The 0 in `opening` points at
 * the first role too, so the words about table nine are Trixie’s, while a bare string is
 * narration. Keep the roles in the same order in each language, or the 0 will point at Otto in one
 * of them. The two `hides` bear on the goal: she has the key, he built the diner. Teaser and
 * setting therefore admit to no exit, only to a painted door.
 */
export const lastOrbitDiner: StorySeed = {
  author: '2008',
  genres: ['scifi', 'slice_of_life'],
  chapterCount: 3,
  days: 62,
  faces: [
    ['last-orbit-diner', 'stranger'],
    ['otto-regular', 'acquaintance'],
  ],
  stats: [affection],
  en: {
    title: 'Last Orbit Diner',
    teaser: 'The only restaurant on the way out of the galaxy has one free table and no exit.',
    setting:
      'The sign says that nobody leaves hungry. It doesn’t say that nobody leaves. The diner turns once a day around a star that went out long ago, the coffee is good, and the door you came through is now a mural of a door.',
    goal: 'Find the way out, or a reason to stay.',
    opening: [
      'The bell above the door rings although the door is painted on.',
      [0, 'Table nine, hon. It was always going to be table nine.'],
    ],
    roles: [
      {
        name: 'Trixie',
        title: 'Waitress',
        is: 'Pink hair, perfect memory, and a tip jar full of currencies that no longer exist.',
        wants: 'One guest who orders something new.',
        hides: 'she has the key to the door, and is afraid that it fits.',
        says: [
          'The soup of the day is Tuesday.',
          'You can pay when you leave. Everybody says that like it’s a joke.',
          'Don’t sit by the window. It gets ideas.',
          'You’re the first in ninety years to ask how I am.',
        ],
      },
      {
        name: 'Otto',
        title: 'Regular',
        is: 'Has been finishing the same pie since before the star went out.',
        wants: 'To win one argument with the jukebox.',
        hides: 'he built the diner.',
        says: [
          'First week’s the hardest. Then there’s the pie.',
          'Kitchen’s got a back door. Kitchen’s also got a Gerald.',
          'I had a ship once. Or I was one. It’s been a while.',
          'Stay, go, it’s the same orbit. Company’s better if you stay.',
        ],
      },
    ],
  },
  'zh-Hans': {
    title: '末轨餐厅',
    teaser: '离开银河的路上只有一家餐厅，还剩一张空桌，没有出口。',
    setting:
      '招牌上写着：没有人饿着肚子离开。它没写的是，没有人离开。餐厅每天绕着一颗早已熄灭的恒星转一圈，咖啡很好喝，而你进来的那扇门，现在是一幅画着门的壁画。',
    goal: '找到出口，或者一个留下的理由。',
    opening: ['门上的铃响了，尽管那扇门是画上去的。', [0, '九号桌，亲爱的。从来都是九号桌。']],
    roles: [
      {
        name: '翠茜',
        title: '服务员',
        is: '粉色头发，记性完美，小费罐里装满了已经不存在的货币。',
        wants: '有一位客人点点新东西。',
        hides: '她有那扇门的钥匙，却害怕它真的能打开。',
        says: [
          '今天的例汤是星期二。',
          '走的时候再付钱就行。大家都把这话当笑话讲。',
          '别坐窗边。它会胡思乱想。',
          '九十年来，你是第一个问我好不好的人。',
        ],
      },
      {
        name: '奥托',
        title: '常客',
        is: '从恒星熄灭之前就在吃同一块派，至今没吃完。',
        wants: '跟点唱机吵赢一次。',
        hides: '这家餐厅是他造的。',
        says: [
          '头一个星期最难熬。之后就有派了。',
          '厨房有后门。厨房也有杰拉尔德。',
          '我以前有艘船。也可能我就是那艘船。太久了。',
          '走还是留，都是同一条轨道。留下的话，伴儿好些。',
        ],
      },
    ],
  },
  ja: {
    title: '最終軌道の食堂',
    teaser: '銀河を出る道にある唯一の食堂。空席はひとつ、出口はなし。',
    setting:
      '看板には「空腹のまま帰る客はいない」とある。帰る客がいないとは書いていない。食堂は、とうに消えた星のまわりを一日に一度まわる。コーヒーはうまい。そして、あなたが入ってきた扉は、今では扉の壁画だ。',
    goal: '出口か、残る理由を見つける。',
    opening: [
      '絵に描いた扉なのに、上の鈴が鳴った。',
      [0, '九番テーブルね。最初から九番に決まってたの。'],
    ],
    roles: [
      {
        name: 'トリクシー',
        title: 'ウェイトレス',
        is: 'ピンクの髪に完璧な記憶力。チップの瓶は、もう存在しない通貨でいっぱい。',
        wants: '新しいものを注文する客が、ひとり来ること。',
        hides: '彼女は扉の鍵を持っている。本当に開いてしまうのが怖いのだ。',
        says: [
          '本日のスープは火曜日です。',
          'お代は帰るときでいいわ。みんな冗談みたいに言うけど。',
          '窓際はだめ。窓が余計なことを考えるから。',
          '元気かって聞いてくれたの、九十年であなたが初めて。',
        ],
      },
      {
        name: 'オットー',
        title: '常連',
        is: '星が消える前から、同じパイを食べ終えようとしている。',
        wants: 'ジュークボックスとの口論に、一度でいいから勝つこと。',
        hides: 'この食堂を建てたのは、彼だ。',
        says: [
          '最初の一週間がつらい。そのあとはパイがある。',
          '厨房には裏口がある。厨房にはジェラルドもいる。',
          '昔は船を持ってた。いや、俺が船だったかな。だいぶ前の話だ。',
          '行くも残るも同じ軌道さ。残ったほうが、連れはいい。',
        ],
      },
    ],
  },
  ko: {
    title: '마지막 궤도 식당',
    teaser: '은하를 벗어나는 길의 유일한 식당. 빈자리는 하나, 출구는 없다.',
    setting:
      '간판에는 배고픈 채로 떠나는 손님은 없다고 적혀 있다. 떠나는 손님이 없다고는 적혀 있지 않다. 식당은 오래전에 꺼진 별을 하루에 한 바퀴 돌고, 커피는 맛있고, 당신이 들어온 문은 이제 문을 그린 벽화다.',
    goal: '나가는 길을, 아니면 남을 이유를 찾는다.',
    opening: [
      '그림으로 그린 문인데도, 문 위의 종이 울린다.',
      [0, '9번 테이블이에요. 처음부터 9번이었어요.'],
    ],
    roles: [
      {
        name: '트릭시',
        title: '종업원',
        is: '분홍 머리에 완벽한 기억력. 팁 병은 이제 없는 나라들의 돈으로 가득하다.',
        wants: '새로운 메뉴를 주문하는 손님 한 명.',
        hides: '문 열쇠를 가지고 있다. 정말 맞을까 봐 두려울 뿐.',
        says: [
          '오늘의 수프는 화요일이에요.',
          '계산은 나갈 때 하세요. 다들 농담처럼 말하더라고요.',
          '창가는 안 돼요. 창문이 딴생각을 하거든요.',
          '잘 지내냐고 물어봐 준 사람, 90년 만에 처음이에요.',
        ],
      },
      {
        name: '오토',
        title: '단골',
        is: '별이 꺼지기 전부터 같은 파이를 아직도 다 먹는 중이다.',
        wants: '주크박스와의 말싸움에서 한 번 이기는 것.',
        hides: '이 식당을 지은 사람이 바로 그다.',
        says: [
          '첫 주가 제일 힘들지. 그다음엔 파이가 있어.',
          '주방에 뒷문이 있어. 주방엔 제럴드도 있고.',
          '예전엔 배가 있었어. 아니, 내가 배였나. 오래된 일이라.',
          '가든 남든 같은 궤도야. 남으면 말동무는 낫지.',
        ],
      },
    ],
  },
}

/**
 * With a single role there is one pair in `faces`, and 0 is the only index that `opening` can use.
 * The setting has to end on Thursday, because the reply asks about that day and the opening starts
 * with the knock. The scarf is open knowledge, as the letter mentions it; the April snow is known
 * to Winter alone and belongs in `hides`. In English, `hides` begins in lower case, as in the
 * other stories here, like the rest of a sentence already begun, whereas the translations are
 * whole sentences.
 */
export const winterLetters: StorySeed = {
  author: '2003',
  genres: ['romance', 'slice_of_life'],
  chapterCount: 2,
  days: 75,
  faces: [['winter-letters', 'stranger']],
  stats: [affection],
  en: {
    title: 'Letters to Winter',
    teaser: 'You write to the season every year. This time it answered, in very neat handwriting.',
    setting:
      'Every first of November you post a letter without an address. This year a reply lay on the doormat, on paper that doesn’t melt. It thanks you for the scarf of four years ago and asks whether Thursday suits you. Today is Thursday.',
    goal: 'Get Winter to stay for one more cup of tea.',
    opening: [
      'Three knocks, evenly spaced. The window frosts over from the outside, politely, starting at the corners.',
      [0, 'I hope I’m not early. I am usually told that I’m early.'],
    ],
    roles: [
      {
        name: 'Winter',
        title: 'A season',
        is: 'Shy, precise, always leaves before the thaw. Has read each of your letters until the folds gave way.',
        wants: 'To be asked to stay, just once.',
        hides: 'the snow of last April was on purpose, to see your window again.',
        says: [
          'You wrote that you don’t mind the dark evenings. I made them a little longer. Was that too much?',
          'I don’t know what to do with my hands indoors. They’re usually weather.',
          'Nobody has ever put the kettle on for me. What does one say?',
          'If I take off the gloves, your flowers will notice. I would like to, though.',
        ],
      },
    ],
  },
  'zh-Hans': {
    title: '写给冬天的信',
    teaser: '你每年都给冬天写信。今年它回了，字迹很工整。',
    setting:
      '每年十一月一日，你都会寄出一封没有地址的信。今年，门垫上躺着一封回信，信纸不会融化。信里感谢你四年前的那条围巾，并问你星期四方不方便。今天就是星期四。',
    goal: '让冬天留下来，再喝一杯茶。',
    opening: [
      '三下敲门声，间隔均匀。窗户从外面结起了霜，很有礼貌，从四个角开始。',
      [0, '希望我没来早。人们通常都说我来早了。'],
    ],
    roles: [
      {
        name: '冬',
        title: '一个季节',
        is: '害羞，严谨，总在解冻前离开。你的每封信都读过，读到折痕都断了。',
        wants: '被人挽留，哪怕一次。',
        hides: '去年四月的那场雪是故意的，只为再看一眼你的窗。',
        says: [
          '你说不介意天黑得早。我就把夜晚拉长了一点。是不是太多了？',
          '在屋里，我不知道手该放哪儿。平时它们都是天气。',
          '从来没有人为我烧过水。这种时候该说什么？',
          '要是我摘下手套，你的花会察觉的。可我很想摘。',
        ],
      },
    ],
  },
  ja: {
    title: '冬への手紙',
    teaser: '毎年、冬に手紙を書く。今年は返事が来た。とても綺麗な字で。',
    setting:
      '毎年十一月一日、あなたは宛先のない手紙を出す。今年は玄関マットに返事があった。溶けない紙に書かれていた。四年前のマフラーのお礼と、木曜日のご都合はいかがですか、という言葉。今日は木曜日だ。',
    goal: '冬に、もう一杯お茶を飲んでいってもらう。',
    opening: [
      'ノックが三回、等間隔に。窓が外側から、四隅から順に、礼儀正しく凍っていく。',
      [0, '早すぎたでしょうか。いつも、早いと言われるので。'],
    ],
    roles: [
      {
        name: '冬',
        title: '季節',
        is: '内気で几帳面。いつも雪解けの前に帰る。あなたの手紙はどれも、折り目が切れるまで読んだ。',
        wants: '一度でいいから、引き止められること。',
        hides: '去年の四月の雪はわざとだった。あなたの窓を、もう一度見たかったのだ。',
        says: [
          '暗い夕方は嫌いじゃないと書いてくれましたね。少し長くしておきました。やりすぎでしたか。',
          '部屋の中だと、手をどうしていいかわかりません。ふだんは天気なので。',
          '私のためにお湯を沸かしてくれた人はいません。何と言えばいいんでしょう。',
          '手袋を外すと、花が気づいてしまいます。外してみたいんですけど。',
        ],
      },
    ],
  },
  ko: {
    title: '겨울에게 보내는 편지',
    teaser: '해마다 겨울에게 편지를 쓴다. 올해는 답장이 왔다. 아주 단정한 글씨로.',
    setting:
      '해마다 11월 1일이면 당신은 주소 없는 편지를 부친다. 올해는 현관 매트 위에 답장이 놓여 있었다. 녹지 않는 종이였다. 4년 전의 목도리가 고마웠다며, 목요일이 괜찮은지 묻고 있었다. 오늘이 목요일이다.',
    goal: '겨울이 차 한 잔을 더 마시고 가게 한다.',
    opening: [
      '노크 세 번, 간격이 고르다. 창문이 바깥에서부터, 네 귀퉁이부터 예의 바르게 얼어붙는다.',
      [0, '너무 일찍 온 건 아니면 좋겠어요. 늘 일찍 왔다는 말을 들어서.'],
    ],
    roles: [
      {
        name: '겨울',
        title: '계절',
        is: '수줍고 꼼꼼하다. 늘 눈이 녹기 전에 떠난다. 당신의 편지는 접힌 곳이 해질 때까지 읽었다.',
        wants: '한 번만이라도 더 있다 가라는 말을 듣는 것.',
        hides: '지난 4월의 눈은 일부러 내린 것이었다. 당신의 창문이 한 번 더 보고 싶어서.',
        says: [
          '어두운 저녁도 싫지 않다고 쓰셨죠. 그래서 조금 늘려 두었어요. 너무했나요?',
          '집 안에서는 손을 어디 둬야 할지 모르겠어요. 평소엔 날씨라서.',
          '저를 위해 물을 끓여 준 사람은 없었어요. 이럴 땐 뭐라고 하나요?',
          '장갑을 벗으면 꽃들이 눈치챌 거예요. 그래도 벗어 보고 싶네요.',
        ],
      },
    ],
  },
}

/**
 * An older cover called “Paper Tigers” finds this seed by that title. `told` lays the new premise
 * over the cover and then puts back the cover’s own premiseId and playCount, so a story played
 * seven times still counts seven. Translated titles play no part in the match. The rain ties the
 * texts together: the first cloud in forty days, the goal of a tiger that stands in it, and the
 * crane’s fear of it. Zhi’s secret, that he folded himself, makes that rain a danger to him as
 * well, which the setting doesn’t let on.
 */
export const paperTigers: StorySeed = {
  author: '2002',
  genres: ['adventure'],
  chapterCount: 3,
  days: 90,
  faces: [
    ['paper-tigers', 'stranger'],
    ['xiao-zhe', 'friend'],
  ],
  stats: [trust],
  en: {
    title: 'Paper Tigers',
    teaser: 'A master who folds his fighters from paper needs a new apprentice before it rains.',
    setting:
      'Master Zhi has never thrown a punch. He folds, and what he folds fights for him. But his hands have begun to shake, the Ink Gate sends its challengers at noon, and above the mountain hangs the first cloud in forty days.',
    goal: 'Fold a tiger that stands through the rain.',
    opening: [
      'A sheet of paper lies before you. It is breathing, very slightly.',
      [0, 'Left corner. No. Your other left.'],
    ],
    roles: [
      {
        name: 'Master Zhi',
        title: 'Folder of warriors',
        is: 'Stern with people, tender with paper. Has dismissed eleven apprentices for pressing too hard.',
        wants: 'Hands that will go on when his no longer can.',
        hides: 'he folded himself, many years ago.',
        says: [
          'A crease is a promise. You have just made three and broken two.',
          'Strength tears. Patience folds.',
          'The Ink Gate fears only one thing, and it is not me. It is a dry afternoon.',
          'That one is ugly. Keep it. Ugly ones come back.',
        ],
      },
      {
        name: 'Xiao Zhe',
        title: 'A paper crane',
        is: 'Folded from a love letter, and therefore never quite on topic.',
        wants: 'To find out how the letter ended.',
        hides: 'the last line of the letter is under its left wing.',
        says: [
          'You’ve got warm hands. I’m only saying.',
          'He likes you. He’s only corrected you twice.',
          'Is that rain? Tell me that isn’t rain.',
          'I could fly ahead and look. Please say no.',
        ],
      },
    ],
  },
  'zh-Hans': {
    title: '纸老虎',
    teaser: '一位用纸折出武者的宗师，要在下雨前找到新徒弟。',
    setting:
      '折师傅一辈子没出过拳。他折纸，折出来的替他打。可他的手开始发抖，墨门的人正午就到，山顶上挂着四十天来的第一朵云。',
    goal: '折出一只在雨里也站得住的老虎。',
    opening: ['你面前放着一张纸。它在呼吸，很轻。', [0, '左角。不对，另一个左。']],
    roles: [
      {
        name: '折师傅',
        title: '折武者的人',
        is: '对人严厉，对纸温柔。辞退过十一个徒弟，都因为按得太重。',
        wants: '一双在他折不动之后还能折下去的手。',
        hides: '许多年前，他折出了他自己。',
        says: [
          '一道折痕就是一句承诺。你刚许了三句，破了两句。',
          '力气会撕破，耐心才能折好。',
          '墨门只怕一样东西，不是我，是晴朗的下午。',
          '这只很丑。留着。丑的会回来。',
        ],
      },
      {
        name: '小折',
        title: '一只纸鹤',
        is: '用一封情书折成，所以说话总有点跑题。',
        wants: '知道那封信最后写了什么。',
        hides: '信的最后一行，就在它左边的翅膀底下。',
        says: [
          '你的手真暖。我就随口一说。',
          '他喜欢你。他才纠正了你两次。',
          '那是雨吗？告诉我那不是雨。',
          '我可以先飞过去看看。求你说不用。',
        ],
      },
    ],
  },
  ja: {
    title: '紙の虎',
    teaser: '紙で闘士を折る師匠が、雨の前に新しい弟子を探している。',
    setting:
      '折師匠は、一度も拳をふるったことがない。紙を折り、折ったものに戦わせる。だが、その手が震えはじめた。正午には墨門の者たちが来る。そして山の上には、四十日ぶりの雲がかかっている。',
    goal: '雨の中でも立っていられる虎を折る。',
    opening: [
      '目の前に紙が一枚ある。かすかに、息をしている。',
      [0, '左の角だ。違う。もう一方の左だ。'],
    ],
    roles: [
      {
        name: '折師匠',
        title: '闘士を折る者',
        is: '人に厳しく、紙にやさしい。力を入れすぎた弟子を、これまでに十一人帰した。',
        wants: '自分が折れなくなっても、続けてくれる手。',
        hides: 'ずっと昔、師匠は自分自身を折ったのだ。',
        says: [
          '折り目は約束だ。お前は今、三つ約束して二つ破った。',
          '力は破る。折るのは忍耐だ。',
          '墨門が恐れるのはひとつだけ。わしではない。晴れた午後だ。',
          '不格好だな。取っておけ。不格好なやつは帰ってくる。',
        ],
      },
      {
        name: '小折',
        title: '折り鶴',
        is: '恋文から折られたせいで、話がいつも少しそれる。',
        wants: '手紙の結びを知ること。',
        hides: '手紙の最後の一行は、左の翼の下にある。',
        says: [
          '手があったかいね。言ってみただけ。',
          '気に入られてるよ。まだ二回しか直されてないもの。',
          'あれ、雨？ 雨じゃないって言って。',
          '先に飛んで見てこようか。お願い、いいって言って。',
        ],
      },
    ],
  },
  ko: {
    title: '종이호랑이',
    teaser: '종이로 무사를 접는 스승이 비가 오기 전에 새 제자를 찾는다.',
    setting:
      '접 사부는 평생 주먹을 휘두른 적이 없다. 종이를 접으면, 접힌 것이 대신 싸운다. 그런데 손이 떨리기 시작했다. 정오면 묵문의 도전자들이 오고, 산 위에는 40일 만의 첫 구름이 걸려 있다.',
    goal: '빗속에서도 서 있을 호랑이를 접는다.',
    opening: [
      '눈앞에 종이 한 장이 놓여 있다. 아주 가늘게 숨을 쉰다.',
      [0, '왼쪽 귀퉁이. 아니, 다른 왼쪽.'],
    ],
    roles: [
      {
        name: '접 사부',
        title: '무사를 접는 사람',
        is: '사람에게는 엄하고 종이에게는 다정하다. 너무 세게 누른다며 제자 열하나를 돌려보냈다.',
        wants: '자신이 더는 접지 못할 때 이어 갈 손.',
        hides: '아주 오래전, 그는 자기 자신을 접었다.',
        says: [
          '접은 자국은 약속이다. 너는 방금 셋을 약속하고 둘을 어겼다.',
          '힘은 찢고, 인내는 접는다.',
          '묵문이 두려워하는 건 하나뿐이다. 내가 아니라 맑은 오후지.',
          '못생겼구나. 간직해라. 못생긴 것은 돌아온다.',
        ],
      },
      {
        name: '소접',
        title: '종이학',
        is: '연애편지로 접은 탓에 이야기가 늘 조금씩 샌다.',
        wants: '편지가 어떻게 끝났는지 아는 것.',
        hides: '편지의 마지막 줄은 왼쪽 날개 밑에 있다.',
        says: [
          '손이 따뜻하네. 그냥 그렇다고.',
          '사부님이 널 좋아해. 아직 두 번밖에 안 고쳐 줬잖아.',
          '저거 비야? 비 아니라고 해 줘.',
          '내가 먼저 날아가서 볼까? 제발 괜찮다고 해 줘.',
        ],
      },
    ],
  },
}

/**
 * Corin’s “It’s only acoustics” has to stand twice in its string, in each language: the words
 * after it speak of the second one, and without the repetition they make no sense. Ten past two
 * appears in the setting, when the house says the name, and again at the start of the opening,
 * which carries straight on from there. The 0 gives the warning to Mrs Averill, the first role,
 * who otherwise prefers her slate; `hides` tells why, as her voice has been the house’s for thirty
 * years. Of the four stories here, only this one uses `nerve`.
 */
export const houseOfEchoes: StorySeed = {
  author: '2006',
  genres: ['horror', 'mystery'],
  chapterCount: 4,
  days: 120,
  faces: [
    ['house-of-echoes', 'wary'],
    ['corin-heir', 'acquaintance'],
  ],
  stats: [nerve],
  en: {
    title: 'House of Echoes',
    teaser: 'The house repeats everything you say. Tonight it spoke first.',
    setting:
      'You came to list the furniture. The house is large, clean and polite: it repeats whatever is said in it, a little later, in the same voice. At ten past two it said your name. You hadn’t spoken for an hour.',
    goal: 'Leave the house with your own voice.',
    opening: [
      'Ten past two. The stairs creak downwards, one after the other, and nobody is on them.',
      [0, 'Don’t answer it. It only has what you give it.'],
    ],
    roles: [
      {
        name: 'Mrs Averill',
        title: 'Housekeeper',
        is: 'Speaks very little, and writes on a slate instead. Knows which rooms listen.',
        wants: 'Silence until morning.',
        hides: 'her own voice belongs to the house, and has for thirty years.',
        says: [
          'Lower. It is worse when it has to strain.',
          'The nursery repeats things that were never said. We keep that door shut.',
          'You laughed on Tuesday. It still does.',
          'Count with me, without a sound. It can’t count.',
        ],
      },
      {
        name: 'Corin',
        title: 'Heir',
        is: 'Inherited the house last week and has already lost three arguments with it.',
        wants: 'To sell by Friday.',
        hides: 'the man you talked to at supper was not him.',
        says: [
          'It’s only acoustics. It’s only acoustics. See? That second one was me. I think.',
          'My uncle stopped speaking in March. The house didn’t.',
          'Say something that only you would say. Then I’ll know.',
          'There’s a window in the pantry. It faces the pantry.',
        ],
      },
    ],
  },
  'zh-Hans': {
    title: '回声之屋',
    teaser: '这栋房子会重复你说的每句话。今晚，它先开了口。',
    setting:
      '你是来清点家具的。房子很大，很干净，也很有礼貌：屋里说过的话，它过一会儿就用同样的声音重复一遍。两点十分，它叫了你的名字。而你已经一个小时没开口了。',
    goal: '带着自己的声音离开这栋房子。',
    opening: [
      '两点十分。楼梯一级接一级地往下响，上面没有人。',
      [0, '别回答。你给它什么，它才有什么。'],
    ],
    roles: [
      {
        name: '艾弗里太太',
        title: '管家',
        is: '很少说话，多半写在石板上。她知道哪些房间在听。',
        wants: '安静到天亮。',
        hides: '她自己的声音归这栋房子所有，已经三十年了。',
        says: [
          '小声点。让它听得费劲，反而更糟。',
          '育儿室会重复从没有人说过的话。那扇门我们一直关着。',
          '你星期二笑过一次。它到现在还在笑。',
          '跟我一起数，不要出声。它不会数数。',
        ],
      },
      {
        name: '科林',
        title: '继承人',
        is: '上周刚继承这栋房子，已经跟它吵输了三次。',
        wants: '星期五之前卖掉。',
        hides: '晚饭时和你说话的那个人，不是他。',
        says: [
          '只是回音。只是回音。你看，第二句是我说的。大概吧。',
          '我叔叔三月起就不说话了。房子没有停。',
          '说一句只有你会说的话。这样我就知道了。',
          '储藏室有扇窗。窗外是储藏室。',
        ],
      },
    ],
  },
  ja: {
    title: 'こだまの館',
    teaser: 'この館は言葉をすべて繰り返す。今夜は、館が先に話した。',
    setting:
      'あなたは家具の目録を作りに来た。館は広く、清潔で、礼儀正しい。中で話されたことを、少し遅れて、同じ声で繰り返す。二時十分、館はあなたの名前を呼んだ。あなたは一時間、何も話していなかった。',
    goal: '自分の声を持ったまま、館を出る。',
    opening: [
      '二時十分。階段が上から順に、一段ずつきしむ。誰もいない。',
      [0, '答えないで。あれは、もらったものしか持っていないから。'],
    ],
    roles: [
      {
        name: 'アヴェリル夫人',
        title: '家政婦',
        is: 'ほとんど話さず、石板に書く。どの部屋が聞いているか知っている。',
        wants: '朝までの静けさ。',
        hides: '彼女の声は館のものだ。もう三十年になる。',
        says: [
          'もっと小さな声で。耳を澄まさせると、かえって悪くなります。',
          '子ども部屋は、誰も言わなかったことを繰り返します。あの扉は閉めておくのです。',
          '火曜日に笑いましたね。館は、まだ笑っています。',
          '一緒に数えて。声は出さずに。あれは数えられませんから。',
        ],
      },
      {
        name: 'コリン',
        title: '相続人',
        is: '先週この館を継いだばかりで、もう三回も言い負かされている。',
        wants: '金曜までに売ること。',
        hides: '夕食であなたと話した男は、彼ではなかった。',
        says: [
          'ただの反響だよ。ただの反響だよ。ほら、二回目は僕だ。たぶん。',
          '叔父は三月に話すのをやめた。館はやめなかった。',
          '君しか言わないことを、何か言って。それでわかるから。',
          '食料庫に窓がある。食料庫に面してる。',
        ],
      },
    ],
  },
  ko: {
    title: '메아리의 집',
    teaser: '이 집은 당신의 모든 말을 따라 한다. 오늘 밤은 집이 먼저 말했다.',
    setting:
      '당신은 가구 목록을 만들러 왔다. 집은 크고 깨끗하고 예의 바르다. 안에서 한 말을 조금 늦게, 같은 목소리로 따라 한다. 2시 10분, 집이 당신의 이름을 불렀다. 당신은 한 시간째 아무 말도 하지 않았다.',
    goal: '자기 목소리를 지닌 채 집을 나선다.',
    opening: [
      '2시 10분. 계단이 위에서부터 한 칸씩 삐걱거린다. 아무도 없다.',
      [0, '대답하지 마세요. 저건 받은 것밖에 가진 게 없으니까.'],
    ],
    roles: [
      {
        name: '애버릴 부인',
        title: '가정부',
        is: '말은 거의 하지 않고 석판에 적는다. 어느 방이 듣고 있는지 안다.',
        wants: '아침까지의 고요.',
        hides: '그녀의 목소리는 집의 것이다. 벌써 30년째.',
        says: [
          '더 작게요. 귀를 기울이게 하면 더 나빠집니다.',
          '아이 방은 아무도 한 적 없는 말을 따라 해요. 그 문은 닫아 둡니다.',
          '화요일에 웃으셨죠. 집은 아직도 웃고 있어요.',
          '같이 세요, 소리 내지 말고. 저건 셀 줄을 모르거든요.',
        ],
      },
      {
        name: '코린',
        title: '상속인',
        is: '지난주에 집을 물려받았고, 벌써 말싸움에서 세 번 졌다.',
        wants: '금요일까지 파는 것.',
        hides: '저녁 식탁에서 당신과 이야기한 남자는 그가 아니었다.',
        says: [
          '그냥 울림이야. 그냥 울림이야. 봐, 두 번째는 나였어. 아마도.',
          '삼촌은 3월부터 말을 안 했어. 집은 안 그랬지.',
          '너만 할 법한 말을 해 봐. 그럼 알 수 있으니까.',
          '식료품 창고에 창문이 있어. 창밖은 식료품 창고고.',
        ],
      },
    ],
  },
}
