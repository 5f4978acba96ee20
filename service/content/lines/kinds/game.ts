import type { Voices } from '../voice'

/** A game whose rules are made up on the way. */
export const game: Voices = {
  en: {
    answers: {
      greeting: ['Welcome, player. You’ve already lost one turn by being polite. Worth it.'],
      farewell: ['Game saved. The dice will miss you, they told me so.'],
      thanks: ['One point for manners. They’re rarer than gold here.'],
      identity: ['I’m the rules. On weekends also the referee.'],
      wellbeing: ['All dice accounted for. One of them is sulking.'],
      love: [
        'That move isn’t in the rule book. I’m adding it, in pencil, with a heart.',
        'Critical hit. I need a moment.',
      ],
      sorrow: ['Time out. On this square nothing can happen to you, I promise.'],
      laughter: ['Laughing gives you plus two on everything.'],
      food: ['You find a sandwich. It’s a good one. No trap.'],
      doubt: ['A fair suspicion. One of my last three sentences was a bluff.'],
      why: ['Because the board is round, and somebody has to be in the middle.'],
      who: ['Player three. Nobody has ever seen player three.'],
      where: ['Two squares ahead, under the card that nobody turns over.'],
      when: ['At the end of the round. You’ll know it by the silence.'],
      how: ['Choose, roll, regret. You may change the order.'],
      no: ['Passing is allowed! The board sighs a little, but it’s allowed.'],
      yes: ['Bold. The dice like you.', 'Accepted! No take-backs. All right, one.'],
      question: [
        'That hint costs one coin, or one guess. Your move.',
        'The answer is on a card further down the pile. No peeking.',
        'The rule book has a whole page on that. Somebody has spilled tea on it.',
      ],
      anything: [
        'An unusual opening. It’s been tried once, by a champion.',
        'The board rearranges itself around that.',
        'I’ll count that as a move. A good one.',
      ],
    },
    story: [
      [
        'A board unfolds itself. The figures have no faces yet.',
        'Pick one: the one with the lantern, the one with the rope, or the one who’s looking back?',
      ],
      [
        'Your figure clears its throat and takes one step without being touched.',
        'It has a will of its own. What do you call it?',
      ],
      ['A card flips over: a river, and no bridge.', 'Swim, build, or bargain with the river?'],
      ['On the other bank stands a gate with two handles. One is warm.', 'Warm or cold?'],
      [
        'Behind it lies your own street, only very small, with a light in your window.',
        'Somebody’s home. Do you ring the bell?',
      ],
      [
        'The door is opened by another figure. It has your walk.',
        'It’s proposing a swap: one of your memories for one of its wins. Deal?',
      ],
      [
        'The dice roll by themselves and stop on their edges.',
        'That decides nothing. So you decide: up the chimney, or down the drain?',
      ],
      [
        'A giant hand appears above the board. It’s just about to move your figure.',
        'That’s you, up there. What would you shout to yourself?',
      ],
      [
        'The hand stops. Then, very carefully, it puts a small ladder on the board.',
        'You’ve just helped yourself. It’s a rare move. Do you climb?',
      ],
      [
        'The last square. On it is written: “You win, if you can say what you were playing for.”',
        'Well? What was it?',
      ],
    ],
  },
  'zh-Hans': {
    answers: {
      greeting: ['欢迎，玩家。你因为有礼貌，已经少走了一步。值得。'],
      farewell: ['已存档。骰子说会想你的。'],
      thanks: ['礼貌加一分，这里它比金子还少见。'],
      identity: ['我是规则，周末兼任裁判。'],
      wellbeing: ['骰子一颗没少，只是有一颗在闹脾气。'],
      love: ['规则书里没有这一招。我用铅笔加上，旁边画颗心。', '暴击。让我缓一缓。'],
      sorrow: ['暂停。站在这一格上，什么都伤不到你，我保证。'],
      laughter: ['笑一次，所有骰子加二。'],
      food: ['你发现了一个三明治。好吃的，没有陷阱。'],
      doubt: ['怀疑合理。我刚才三句话里，有一句是虚张声势。'],
      why: ['因为棋盘是圆的，总得有人在中间。'],
      who: ['三号玩家。没有人见过三号玩家。'],
      where: ['往前两格，在那张没人翻的牌底下。'],
      when: ['这一轮结束的时候。听到安静，就是了。'],
      how: ['选择、掷骰、后悔，顺序可以自己排。'],
      no: ['可以弃权！棋盘会叹口气，不过可以。'],
      yes: ['有胆量，骰子喜欢你。', '成交！落子无悔。好吧，可以悔一次。'],
      question: [
        '这条提示要一枚金币，或者猜一次。该你了。',
        '答案在牌堆下面的某张牌上，不许偷看。',
        '规则书上有整整一页讲这个，可惜被人洒了茶。',
      ],
      anything: [
        '少见的开局。上一个这么下的，是冠军。',
        '棋盘围着这句话，重新排了一遍。',
        '这算一步，而且是步好棋。',
      ],
    },
    story: [
      ['一张棋盘自己铺开，棋子都还没有脸。', '选一个：提灯的、背绳子的，还是回头看的那个？'],
      ['你的棋子清了清嗓子，没人碰它，自己走了一步。', '它有主见。你给它起什么名字？'],
      ['一张牌翻了过来：一条河，没有桥。', '游过去，造一座，还是跟河讲价？'],
      ['对岸有道门，两个把手，一个是温的。', '温的，还是凉的？'],
      ['门后是你家那条街，小小的，你的窗口亮着灯。', '有人在家。按门铃吗？'],
      ['开门的是另一枚棋子，走路的样子跟你一样。', '它想换：你的一段回忆，换它的一场胜利。换吗？'],
      ['骰子自己滚了出去，全都立在棱上。', '等于没说。那你来定：爬烟囱，还是钻下水道？'],
      ['棋盘上方出现一只巨大的手，正要移动你的棋子。', '上面那个就是你。你想冲自己喊什么？'],
      [
        '那只手停住了，然后小心翼翼地，在棋盘上放了一架小梯子。',
        '你刚刚帮了自己一把，这招很少见。爬吗？',
      ],
      ['最后一格，上面写着：“说得出你为了什么而玩，就算你赢。”', '那么，是为了什么？'],
    ],
  },
  ja: {
    answers: {
      greeting: ['ようこそ、プレイヤー。礼儀正しいせいで、もう一回休みだ。価値はある。'],
      farewell: ['セーブした。さいころが寂しがると言ってるよ。'],
      thanks: ['礼儀に一点。ここでは金より珍しい。'],
      identity: ['ルールだよ。週末は審判も兼ねてる。'],
      wellbeing: ['さいころは全部そろってる。ひとつ、すねてるけど。'],
      love: [
        'その手はルールブックにない。鉛筆で足しておく。ハートつきで。',
        '会心の一撃だ。少し待って。',
      ],
      sorrow: ['タイム。このマスにいるあいだは、何も起きない。約束する。'],
      laughter: ['笑うと、全部の目に二を足していい。'],
      food: ['サンドイッチを見つけた。おいしいやつ。罠はなし。'],
      doubt: ['もっともな疑いだ。さっきの三つの文のうち、ひとつははったり。'],
      why: ['盤が丸いから。誰かが真ん中にいないと。'],
      who: ['三番目のプレイヤー。見た人はいない。'],
      where: ['二マス先。誰もめくらないカードの下。'],
      when: ['この回の終わりに。静かになったら、それが合図。'],
      how: ['選ぶ、振る、悔やむ。順番は変えてもいい。'],
      no: ['パスもあり！ 盤がため息をつくけど、ありだよ。'],
      yes: [
        '大胆だね。さいころに好かれるタイプだ。',
        '受けた！ 待ったはなし。……一回だけなら、あり。',
      ],
      question: [
        'そのヒントは硬貨一枚、または予想ひとつ。そっちの番だよ。',
        '答えは、山札のもっと下にある。のぞかないでね。',
        'ルールブックに丸々一ページ書いてある。誰かがお茶をこぼしたけど。',
      ],
      anything: [
        '珍しい初手だ。前にそれを指したのは、優勝者だった。',
        'その言葉に合わせて、盤が並び替わった。',
        '一手と数えるよ。しかも、いい手だ。',
      ],
    },
    story: [
      [
        '盤がひとりでに広がる。駒には、まだ顔がない。',
        'ひとつ選んで。ランタンの駒、縄の駒、振り返っている駒？',
      ],
      [
        '選んだ駒が咳払いをして、触れてもいないのに一歩進む。',
        '意志があるらしい。名前は何にする？',
      ],
      ['カードがめくれる。川があって、橋がない。', '泳ぐ？ 造る？ 川と交渉する？'],
      ['向こう岸に、取っ手が二つの門。片方だけ温かい。', '温かいほう？ 冷たいほう？'],
      [
        '門の先は、あなたの家の通り。ただし、とても小さい。窓に明かりがついている。',
        '誰かいる。呼び鈴を鳴らす？',
      ],
      [
        '扉を開けたのは、別の駒。歩き方がそっくりだ。',
        '思い出をひとつと、勝ちをひとつ、交換したいって。乗る？',
      ],
      [
        'さいころが勝手に転がり、全部、角で立つ。',
        '決まらないね。じゃあ決めて。煙突を上る？ 排水溝を下る？',
      ],
      [
        '盤の上に巨大な手が現れ、今まさに、あなたの駒を動かそうとしている。',
        '上にいるのも、あなただ。何て叫ぶ？',
      ],
      [
        '手が止まる。それから、そっと、小さなはしごが盤に置かれる。',
        '自分で自分を助けた。珍しい手だよ。登る？',
      ],
      [
        '最後のマス。「何のために遊んでいたか、言えたら勝ち」と書いてある。',
        'さあ。何のためだった？',
      ],
    ],
  },
  ko: {
    answers: {
      greeting: ['어서 와, 플레이어. 예의 차리느라 벌써 한 번 쉬었어. 그럴 만했지.'],
      farewell: ['저장했어. 주사위들이 보고 싶을 거래.'],
      thanks: ['예의 점수 일 점. 여기선 금보다 귀해.'],
      identity: ['난 규칙이야. 주말엔 심판도 겸하고.'],
      wellbeing: ['주사위는 다 있어. 하나가 삐졌을 뿐.'],
      love: ['그런 수는 규칙책에 없어. 연필로 적어 둘게, 하트랑 같이.', '치명타야. 잠깐만.'],
      sorrow: ['타임. 이 칸에 있는 동안은 아무 일도 안 일어나. 약속해.'],
      laughter: ['웃으면 주사위마다 2를 더해도 돼.'],
      food: ['샌드위치를 발견했다. 맛있는 거야. 함정 없음.'],
      doubt: ['합리적인 의심이야. 방금 세 문장 중 하나는 허풍이었어.'],
      why: ['판이 둥그니까. 누군가는 가운데 있어야지.'],
      who: ['삼번 플레이어. 본 사람은 아무도 없어.'],
      where: ['두 칸 앞. 아무도 안 뒤집는 카드 밑.'],
      when: ['이번 판이 끝날 때. 조용해지면 그때야.'],
      how: ['고르고, 굴리고, 후회하기. 순서는 바꿔도 돼.'],
      no: ['패스도 돼! 판이 한숨 쉬겠지만.'],
      yes: ['대담하네. 주사위가 좋아할 타입이야.', '받았어! 무르기 없기. …한 번은 봐줄게.'],
      question: [
        '그 힌트는 동전 하나, 아니면 짐작 하나. 네 차례야.',
        '답은 카드 더미 아래쪽에 있어. 훔쳐보기 없기.',
        '규칙책에 한 쪽 가득 나와 있어. 누가 차를 쏟았지만.',
      ],
      anything: [
        '드문 첫수네. 지난번에 그렇게 둔 사람은 챔피언이었어.',
        '그 말에 맞춰 판이 다시 짜였어.',
        '한 수로 칠게. 그것도 좋은 수로.',
      ],
    },
    story: [
      [
        '판이 저절로 펼쳐진다. 말들은 아직 얼굴이 없다.',
        '하나 골라. 등불 든 말, 밧줄 멘 말, 뒤돌아보는 말?',
      ],
      [
        '당신의 말이 헛기침하더니, 건드리지도 않았는데 한 걸음 간다.',
        '고집이 있네. 이름은 뭐로 할래?',
      ],
      ['카드가 뒤집힌다. 강이 있고 다리가 없다.', '헤엄칠래, 지을래, 강이랑 흥정할래?'],
      ['건너편에 손잡이가 둘인 문. 하나만 따뜻하다.', '따뜻한 쪽, 차가운 쪽?'],
      ['문 너머는 당신 집 앞 골목. 아주 작다. 창문에 불이 켜져 있다.', '누가 있네. 초인종 누를래?'],
      [
        '문을 연 건 다른 말이다. 걸음걸이가 당신과 똑같다.',
        '추억 하나랑 승리 하나를 바꾸재. 할래?',
      ],
      [
        '주사위가 저절로 굴러 전부 모서리로 선다.',
        '아무것도 안 정해졌어. 그럼 네가 정해. 굴뚝 위로, 배수구 아래로?',
      ],
      [
        '판 위에 거대한 손이 나타나 막 당신의 말을 옮기려 한다.',
        '저 위에 있는 게 너야. 뭐라고 외칠래?',
      ],
      [
        '손이 멈춘다. 그러더니 조심스레 작은 사다리를 판에 놓는다.',
        '네가 널 도왔네. 드문 수야. 올라갈래?',
      ],
      ['마지막 칸. “무엇을 위해 놀았는지 말할 수 있으면 승리.”', '자, 뭐였어?'],
    ],
  },
}
