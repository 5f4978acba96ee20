/*
 * Holds the words of a riddle game in each language, as plain data. The game keeps no state of its
 * own: it finds its place by comparing earlier replies with these questions and hints, so the
 * texts serve as markers as well as wording. A place found in one language is used as an index
 * into another, which is why the lists must run in the same order and have the same length.
 */
import type { Translations } from '../../../frame/words'

/**
 * One place in the game. The question and the hint each have to close a reply, since they are
 * recognised with endsWith, and no other reply may end with the same words. After a rewording,
 * chats that contain the old text no longer match it.
 */
export interface Riddle {
  question: string
  hint: string
  answer: string
  /** Any of these words is a right answer. */
  words: RegExp
}

/**
 * Keyed by the languages of the translations, so one added there won't compile until its riddles
 * are here. The type doesn't check that the lists agree in length or order.
 */
type RiddleTexts = Record<
  keyof Translations,
  {
    /**
     * Put between asterisks ahead of a new question, at the first deal and after a finished
     * riddle.
     */
    deals: string
    /**
     * Followed by a space and the hint, so it has to lead into it.
     */
    wrong: string
    /**
     * Only the first {answer} is filled in, since replace() with a string pattern changes one
     * match.
     */
    right: string
    lost: string
    over: string
    /**
     * Asked from first to last and then from the start again: after index 5 of 6 comes 0.
     */
    riddles: Riddle[]
  }
>

/**
 * The patterns carry no g flag and need to stay that way: test() on a shared global pattern
 * remembers where it stopped and could miss a right answer the next time.
 */
export const riddleTexts: RiddleTexts = {
  en: {
    deals: 'Odo turns over the next card and hums, badly.',
    wrong: 'No, but I like how you think. One more try:',
    right: 'Right. {answer} I’d hoped you wouldn’t get that one.',
    lost: 'It was this: {answer} Don’t be sad, my landlord still guesses “soup”.',
    over: 'Game Over',
    riddles: [
      {
        question: 'What has teeth and never bites?',
        hint: 'You had it in your hand this morning, unless you didn’t bother.',
        answer: 'A comb.',
        words: /comb|zip|saw/i,
      },
      {
        question: 'The more you take away from me, the bigger I get. What am I?',
        hint: 'You can fall into me.',
        answer: 'A hole.',
        words: /hole|pit|ditch/i,
      },
      {
        question: 'I’m full of holes and still hold water. What am I?',
        hint: 'I live beside your sink.',
        answer: 'A sponge.',
        words: /sponge/i,
      },
      {
        question: 'The more I dry, the wetter I get. What am I?',
        hint: 'I hang around in bathrooms.',
        answer: 'A towel.',
        words: /towel/i,
      },
      {
        question: 'I have a face and two hands, and no arms at all. What am I?',
        hint: 'You’re looking at me when you’re late.',
        answer: 'A clock.',
        words: /clock|watch/i,
      },
      {
        question: 'I go up and up and never come down. What am I?',
        hint: 'There’s cake involved.',
        answer: 'Your age.',
        words: /\bage\b|years|old/i,
      },
    ],
  },
  'zh-Hans': {
    deals: '奥多翻开下一张牌，哼着跑调的歌。',
    wrong: '不对，不过你的思路我喜欢。再猜一次：',
    right: '答对了，就是{answer}我还盼着你猜不出来呢。',
    lost: '答案是{answer}别难过，我房东到现在还在猜“汤”。',
    over: '游戏结束',
    riddles: [
      {
        question: '什么东西有牙齿，却从来不咬人？',
        hint: '今天早上你还拿过它，除非你懒得拿。',
        answer: '梳子。',
        words: /梳|拉链|锯/,
      },
      {
        question: '越拿走就越大，我是什么？',
        hint: '你可能会掉进来。',
        answer: '洞。',
        words: /洞|坑/,
      },
      {
        question: '我浑身是孔，却能装水，我是什么？',
        hint: '我住在你家水槽边上。',
        answer: '海绵。',
        words: /海绵/,
      },
      {
        question: '越擦越湿的，是什么？',
        hint: '我常挂在浴室里。',
        answer: '毛巾。',
        words: /毛巾|浴巾|抹布/,
      },
      {
        question: '有脸，有两只手，却没有胳膊，我是什么？',
        hint: '你迟到的时候总盯着我看。',
        answer: '时钟。',
        words: /钟|表/,
      },
      {
        question: '只会往上涨，从来不会降，我是什么？',
        hint: '这事跟蛋糕有关。',
        answer: '你的年龄。',
        words: /年龄|岁|年纪/,
      },
    ],
  },
  ja: {
    deals: 'オドは次の札をめくり、調子はずれの鼻歌を歌う。',
    wrong: 'はずれ。でも、その考え方は好きだな。もう一度どうぞ。',
    right: '正解。{answer}当てられたくなかったなあ。',
    lost: '答えは、{answer}気にしない、うちの大家さんなんて今でも「スープ」って答えるから。',
    over: 'GAME OVER',
    riddles: [
      {
        question: '歯があるのに、絶対にかまないものは？',
        hint: '今朝、手に持ったはず。さぼっていなければね。',
        answer: 'くし。',
        words: /くし|櫛|クシ|ファスナー|のこぎり/,
      },
      {
        question: '取れば取るほど大きくなるものは？',
        hint: '落ちることもあるよ。',
        answer: '穴。',
        words: /穴|あな/,
      },
      {
        question: '穴だらけなのに、水をためられるものは？',
        hint: '流しの横に住んでいる。',
        answer: 'スポンジ。',
        words: /スポンジ/,
      },
      {
        question: 'ふけばふくほどぬれるものは？',
        hint: 'よくお風呂場にぶら下がっている。',
        answer: 'タオル。',
        words: /タオル|ふきん|雑巾|ぞうきん/,
      },
      {
        question: '顔と二本の針があるのに、体がないものは？',
        hint: '遅刻しそうなとき、みんなこっちを見る。',
        answer: '時計。',
        words: /時計|とけい/,
      },
      {
        question: '上がるばかりで、けっして下がらないものは？',
        hint: 'ケーキが関係している。',
        answer: '年齢。',
        words: /年|歳|とし/,
      },
    ],
  },
  ko: {
    deals: '오도가 다음 카드를 뒤집으며 음정 틀린 콧노래를 부른다.',
    wrong: '땡. 그래도 그 발상은 마음에 들어. 한 번 더:',
    right: '정답. {answer} 못 맞히길 바랐는데.',
    lost: '답은 이거야. {answer} 속상해하지 마, 우리 집주인은 아직도 “수프”라고 하니까.',
    over: 'Game Over',
    riddles: [
      {
        question: '이빨이 있는데 절대 물지 않는 것은?',
        hint: '오늘 아침에 손에 들었을걸. 귀찮지 않았다면.',
        answer: '빗.',
        words: /빗|지퍼|톱/,
      },
      {
        question: '덜어 낼수록 커지는 것은?',
        hint: '빠질 수도 있어.',
        answer: '구멍.',
        words: /구멍|구덩이/,
      },
      {
        question: '온몸이 구멍인데 물을 담는 것은?',
        hint: '싱크대 옆에 살아.',
        answer: '스펀지.',
        words: /스펀지|스폰지|수세미/,
      },
      {
        question: '닦을수록 젖는 것은?',
        hint: '욕실에 자주 걸려 있어.',
        answer: '수건.',
        words: /수건|타월|걸레/,
      },
      {
        question: '얼굴과 바늘은 있는데 몸이 없는 것은?',
        hint: '늦을 때마다 다들 나를 봐.',
        answer: '시계.',
        words: /시계/,
      },
      {
        question: '올라가기만 하고 절대 내려오지 않는 것은?',
        hint: '케이크가 관련 있어.',
        answer: '나이.',
        words: /나이|살|연세/,
      },
    ],
  },
}
