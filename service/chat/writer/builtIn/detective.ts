/*
 * Builds the detective's reply by putting her thoughts and, in a multi-pass task, her looking-up
 * steps and a case file around the text that replyOf writes. The user's language picks one set of
 * texts, and the messages of the task supply the rest. Nothing is stored between replies: the clue
 * and the doubt are worked out anew from how many messages the user has sent and how long the last
 * one is.
 */
import type { Translations } from '../../../frame/words'
import { spokenLanguage } from '../../../hearing/spokenLanguage'
import { escapeCard } from '../../../roles/inMarkup'
import type { PassBlock } from '../../message'
import type { PrepStep, Task } from '../writer'
import { replyOf } from './converse'
import type { Script } from './recite'

interface Texts {
  searched: string
  /** {said} is what the user told her. */
  thoughts: string
  file: string
  subtitle: string
  statement: string
  doubt: string
  clue: string
  /**
   * Picked by position, so the order is the order of discovery. The first statement gives index 1,
   * the crumbs; the butter knife comes with the seventh, when the count wraps to 0.
   */
  clues: string[]
}

const texts: Record<keyof Translations, Texts> = {
  en: {
    searched: 'breakfast',
    thoughts:
      '“{said}” Chosen words. People who are innocent don’t choose, they spill. Compare with what was said before; leave the jam for last.',
    file: 'Case file: The Apricot Affair',
    subtitle: 'Kept after every answer',
    statement: 'Latest statement',
    doubt: 'Doubt',
    clue: 'Found',
    clues: [
      'a butter knife, too clean',
      'crumbs facing the wrong way',
      'a jar with two lids',
      'a third plate, still warm',
      'a key that fits nothing here',
      'a clock, four minutes fast',
      'a strawberry stain, the size of a coin',
    ],
  },
  'zh-Hans': {
    searched: '早餐',
    thoughts:
      '“{said}”措辞是挑过的。清白的人不挑词，他们直接往外倒。和之前说的对一对，果酱留到最后问。',
    file: '案卷：杏子酱事件',
    subtitle: '每次回答后更新',
    statement: '最新证词',
    doubt: '疑点',
    clue: '发现',
    clues: [
      '一把过于干净的黄油刀',
      '方向不对的面包屑',
      '有两个盖子的果酱瓶',
      '第三个盘子，还是温的',
      '一把这里哪儿都用不上的钥匙',
      '快了四分钟的钟',
      '一块硬币大的草莓渍',
    ],
  },
  ja: {
    searched: '朝食',
    thoughts:
      '「{said}」選んだ言葉だ。潔白な人は選ばない。こぼす。前の話と突き合わせること。ジャムは最後に取っておく。',
    file: '事件簿：あんずジャムの件',
    subtitle: '答えのたびに書き足される',
    statement: '最新の証言',
    doubt: '疑い',
    clue: '見つけた物',
    clues: [
      'きれいすぎるバターナイフ',
      '向きのおかしいパンくず',
      'ふたが二つある瓶',
      'まだ温かい、三枚目の皿',
      'どこにも合わない鍵',
      '四分進んだ時計',
      '硬貨ほどの、いちごの染み',
    ],
  },
  ko: {
    searched: '아침 식사',
    thoughts:
      '“{said}” 고른 말이다. 결백한 사람은 고르지 않는다. 쏟아 낸다. 앞서 한 말과 맞춰 볼 것. 잼은 마지막에.',
    file: '사건 기록: 살구잼 사건',
    subtitle: '대답할 때마다 갱신됨',
    statement: '최근 진술',
    doubt: '의심',
    clue: '발견',
    clues: [
      '지나치게 깨끗한 버터나이프',
      '방향이 이상한 빵 부스러기',
      '뚜껑이 두 개인 병',
      '아직 따뜻한 세 번째 접시',
      '여기선 아무 데도 안 맞는 열쇠',
      '사 분 빠른 시계',
      '동전만 한 딸기 얼룩',
    ],
  },
}

/** She looks things up before she answers, and keeps her case file after it. */
export function detective(task: Task): Script {
  const { messages, variation, multiPass } = task
  // The rest pattern leaves the title, subtitle and three labels in an object that is itself
  // called file, hence file.file for the title below.
  const { searched, thoughts, clues, ...file } = texts[spokenLanguage(task)]
  const text = replyOf(task)
  const statements = messages.filter(({ chatRole }) => chatRole === 'USER')
  // The user's latest message, even if a reply stands after it; with no user message the quote is
  // empty.
  const said = statements.at(-1)?.chatMessage ?? ''
  // A function as the replacement keeps dollar signs in the user's words literal, where a plain
  // string would treat “$&” as a pattern.
  const thinking = thoughts.replace('{said}', () => said)
  if (!multiPass) return { thinking, text }

  const steps: PrepStep[] = [
    { stage: 'looking_up', resource: 'past', query: searched },
    { stage: 'found', resource: 'past', count: Math.min(messages.length, 9) },
    { stage: 'reading', resource: 'note' },
    { stage: 'noting', resource: 'note' },
    { stage: 'drafting' },
    { stage: 'done' },
  ]
  const clue = clues[statements.length % clues.length]!
  // Whoever tells a lot gives less to doubt.
  const doubt = Math.max(5, 90 - 7 * statements.length - Math.min(said.length, 30))
  // The meter stays between 5 and 90: three statements, the last of 12 characters, give 90 - 21 -
  // 12 = 57. The user's words pass through escapeCard because they stand inside markup.
  const block: PassBlock = {
    passType: 'status',
    outcome: 'ok',
    format: 'structured_markup',
    payload: `<panel title="${file.file}" subtitle="${file.subtitle}" tone="clue">
<field label="${file.statement}">${escapeCard(said)}</field>
<field label="${file.clue}" value="${clue}"/>
<meter label="${file.doubt}" value="${doubt}" max="100" tone="danger"/>
</panel>`,
    usageRef: `${variation}-status`,
  }
  return { steps, thinking, text, blocks: [block] }
}
