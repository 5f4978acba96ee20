/*
 * Holds the sentences that the built-in writer tells, one full set for each language. The writer
 * takes a set by the story’s language and goes through outcomes, events and said by the number of
 * turns played, while gestures are drawn at random. It reads these lists by an index modulo or
 * times their length, so a list may have another length but must not be empty. Outcomes and events
 * are told as they stand, without filling in names, so a {name} there would reach the reader as it
 * is written.
 */
import type { Translations } from '../../frame/words'
import type { Suggested } from '../turn'

/**
 * Taken from the suggestions of a turn, so that both use the same kinds. The records below need an
 * entry for each of them: a new kind there doesn’t compile here until every language has outcomes
 * and suggestions for it.
 */
type Kind = Suggested['kind']

/** What is told when no model writes. {name} is somebody of the cast. */
export interface StoryLines {
  /** What comes of what the reader does. */
  outcomes: Record<Kind, string[]>
  /** How somebody speaks. */
  gestures: string[]
  /** For roles without lines of their own. */
  said: string[]
  /** How a turn can end. */
  events: string[]
  /**
   * This and the next three are single texts rather than lists, as the built-in writer has one
   * moment for each. In the second counted turn, later is the label of the shift, and secret is
   * told if the first speaker has one; it is the one line here in which {secret} is filled in,
   * along with {name}. In the turn that reaches the goal, goal labels the milestone and reached
   * takes the place of an event.
   */
  later: string
  secret: string
  goal: string
  reached: string
  suggestions: Record<Kind, string[]>
}

/**
 * All languages have the same number of lines in the same order, so a turn number picks the
 * matching line in each: after one counted turn that is the second event, index 1 % 4. Inserting a
 * line in the middle moves all that follow to other turns. {secret} stands last, behind a colon or
 * a full stop, so that an author’s whole sentence fits. The Korean lines put {name} only before a
 * comma, 에게 or 의, which stay the same whatever sound the name ends in; many other particles would
 * not.
 */
export const storyLines: Record<keyof Translations, StoryLines> = {
  en: {
    outcomes: {
      do: [
        'You don’t wait for permission. It works, almost too well.',
        'Your hands are quicker than your doubts. Something gives way.',
      ],
      ask: [
        'The question stays in the air longer than it should.',
        'Nobody answers at once. That is an answer, too.',
      ],
      wait: [
        'You let the silence work for you, and it does.',
        'Nothing moves. Then, very slowly, something does.',
      ],
      feel: [
        'Something softens in the room, and nobody mentions it.',
        'You have said more than you meant to. It was heard.',
      ],
    },
    gestures: ['after a moment', 'without looking up', 'more quietly', 'with half a smile'],
    said: [
      'I was hoping that somebody would finally do that.',
      'Careful. You’re closer than you think.',
      'Ask me again when nobody is listening.',
      'We have less time than I said.',
      'That’s the second time you’ve surprised me.',
      'All right. I’m with you. Don’t make me regret it.',
    ],
    events: [
      'Somewhere a door closes, carefully, from the other side.',
      'A light goes on where nobody should be.',
      'Outside, something falls that no one had been holding.',
      'The clock has skipped a minute. You are sure of it.',
    ],
    later: 'A little later',
    secret: 'For a moment {name} forgets to hide it, and you understand: {secret}',
    goal: 'Goal',
    reached: 'And then the last piece falls into place. What you came for is done.',
    suggestions: {
      do: ['Take a closer look before it is gone', 'Go first, and let {name} follow'],
      ask: ['“What are you not telling me, {name}?”', '“Who else knows about this?”'],
      wait: ['Stay where you are and listen', 'Watch what {name} does next'],
      feel: ['Tell {name} that you are glad not to be alone', 'Admit that you are afraid'],
    },
  },
  'zh-Hans': {
    outcomes: {
      do: ['你没有等谁点头。事情成了，顺利得有些可疑。', '手比犹豫更快。有什么东西松动了。'],
      ask: ['问题悬在半空，久得不太自然。', '没有人马上回答。这本身就是回答。'],
      wait: ['你让沉默替你开口，它果然开了口。', '什么都没动。然后，有什么慢慢动了。'],
      feel: ['空气软了一点，谁也没有说破。', '你说得比打算的多。有人听见了。'],
    },
    gestures: ['过了一会儿', '没有抬头', '压低声音', '似笑非笑'],
    said: [
      '我一直在等有人终于这么做。',
      '小心。你比自己以为的更接近了。',
      '等没人听的时候，再问我一次。',
      '时间比我说的还要少。',
      '这是你第二次让我意外了。',
      '好吧，我跟你一起。别让我后悔。',
    ],
    events: [
      '不知哪里有扇门，从另一边轻轻关上了。',
      '本该没人的地方，亮起了一盏灯。',
      '外面有东西掉了下来，可刚才并没有人拿着它。',
      '钟跳过了一分钟。你很确定。',
    ],
    later: '片刻之后',
    secret: '有那么一瞬，{name}忘了掩饰。你明白了：{secret}',
    goal: '目标',
    reached: '最后一块拼图落了位。你要做的事，做成了。',
    suggestions: {
      do: ['趁它还在，凑近看个仔细', '走在前面，让{name}跟上'],
      ask: ['“{name}，你还有什么没告诉我？”', '“这件事还有谁知道？”'],
      wait: ['待在原地，静静听着', '看看{name}接下来做什么'],
      feel: ['告诉{name}，幸好不是一个人', '承认自己有点害怕'],
    },
  },
  ja: {
    outcomes: {
      do: [
        '許しを待たずに動いた。うまくいった。いきすぎたくらいに。',
        '迷いより手のほうが早かった。何かが外れる音がした。',
      ],
      ask: [
        '問いは、不自然なほど長く宙に残った。',
        '誰もすぐには答えない。それも、ひとつの答えだった。',
      ],
      wait: [
        '沈黙に任せてみた。沈黙は、ちゃんと仕事をした。',
        '何も動かない。それから、ごくゆっくりと、何かが動いた。',
      ],
      feel: [
        '部屋の空気が少しやわらいだ。誰もそれを口にしない。',
        '言うつもりのなかったことまで言った。それは、届いていた。',
      ],
    },
    gestures: ['少し間を置いて', '顔を上げずに', '声を落として', '片頬だけで笑って'],
    said: [
      '誰かがそうしてくれるのを、ずっと待っていた。',
      '気をつけて。思っているより、近くまで来ている。',
      '誰も聞いていないときに、もう一度聞いて。',
      '時間は、さっき言ったほど残っていない。',
      '驚かされたのは、これで二度目だ。',
      'わかった、付き合う。後悔はさせないで。',
    ],
    events: [
      'どこかで扉が閉まった。向こう側から、そっと。',
      '誰もいないはずの場所に、明かりがついた。',
      '外で何かが落ちた。誰も持っていなかったはずのものが。',
      '時計が一分飛んだ。間違いない。',
    ],
    later: 'しばらくして',
    secret: '{name}が隠すのを忘れた一瞬、あなたは悟る。{secret}',
    goal: '目標',
    reached: '最後のかけらがはまった。ここへ来た目的は、果たされた。',
    suggestions: {
      do: ['消えてしまう前に、近くで調べる', '先に立って、{name}についてきてもらう'],
      ask: ['「{name}、まだ話していないことは？」', '「このことを、ほかに誰が知っている？」'],
      wait: ['その場を動かず、耳を澄ます', '{name}が次にどうするか見守る'],
      feel: ['ひとりじゃなくてよかった、と{name}に伝える', '怖い、と正直に言う'],
    },
  },
  ko: {
    outcomes: {
      do: [
        '허락을 기다리지 않았다. 일은 풀렸다. 수상할 만큼 쉽게.',
        '망설임보다 손이 빨랐다. 무언가가 풀리는 소리가 났다.',
      ],
      ask: [
        '질문은 어색할 만큼 오래 허공에 머물렀다.',
        '아무도 바로 대답하지 않는다. 그것도 하나의 대답이다.',
      ],
      wait: [
        '침묵에 맡겨 보았다. 침묵은 제 몫을 했다.',
        '아무것도 움직이지 않는다. 그러다 아주 천천히, 무언가가 움직였다.',
      ],
      feel: [
        '방 안의 공기가 조금 누그러졌다. 누구도 그 말은 꺼내지 않는다.',
        '하려던 것보다 많이 말해 버렸다. 그 말은 가닿았다.',
      ],
    },
    gestures: ['잠시 뜸을 들이고', '고개를 들지 않은 채', '목소리를 낮추며', '반쯤 웃으며'],
    said: [
      '누군가 드디어 그래 주기를 기다렸어.',
      '조심해. 생각보다 가까이 왔으니까.',
      '아무도 듣지 않을 때 다시 물어봐.',
      '시간은 아까 말한 것보다 적어.',
      '날 놀라게 한 게 벌써 두 번째네.',
      '좋아, 함께할게. 후회하게 만들지는 마.',
    ],
    events: [
      '어디선가 문이 닫혔다. 건너편에서, 조심스럽게.',
      '아무도 없어야 할 곳에 불이 켜졌다.',
      '밖에서 무언가 떨어졌다. 아무도 들고 있지 않던 것이.',
      '시계가 1분을 건너뛰었다. 분명히 보았다.',
    ],
    later: '잠시 후',
    secret: '{name}, 감추는 것을 잊은 한순간. 당신은 알아차린다. {secret}',
    goal: '목표',
    reached: '마지막 조각이 맞아떨어졌다. 여기 온 이유를 이루었다.',
    suggestions: {
      do: ['사라지기 전에 가까이서 살펴본다', '앞장서고, {name}에게 따라오라고 한다'],
      ask: ['“{name}, 아직 말하지 않은 게 뭐야?”', '“이 일을 또 누가 알아?”'],
      wait: ['그 자리에서 가만히 귀를 기울인다', '{name}의 다음 행동을 지켜본다'],
      feel: ['혼자가 아니라 다행이라고 {name}에게 말한다', '무섭다고 솔직하게 말한다'],
    },
  },
}
