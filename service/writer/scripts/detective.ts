/*
 * Puts together a reply from fixed texts: a thought that quotes the user, an answer not yet used
 * in this conversation and, when multiPass is set, the steps before it and a status panel after
 * it. The conversation itself is the only memory, as used answers are recognised by their text
 * among the messages. The random draws depend on the task's variation and are taken in the order
 * answer, clue, doubt.
 */
import type { PassBlock } from '../../chat/conversation'
import type { PrepStep } from '../../chat/turns/turn'
import { randomOf } from '../../pictures/random'
import { spokenIn, type Translations } from '../../roles/words'
import type { Script } from '../recite'
import type { Task } from '../writer'
import { escapeCard } from './escape'

/**
 * Apart from searched, thoughts and replies, these strings are placed in the panel's markup as
 * they are, so they must not contain a straight double quote or a tag.
 */
interface Texts {
  /**
   * The query shown with the looking_up step; nothing is really searched for.
   */
  searched: string
  /** {said} is what the user told her. */
  thoughts: string
  /**
   * Each entry is a complete answer in Markdown. Its exact text also serves to tell whether it was
   * used, so after a change of wording an old conversation may get the new version as a fresh
   * answer.
   */
  replies: string[]
  file: string
  subtitle: string
  statement: string
  doubt: string
  /**
   * The label of the field, while clues holds what can be listed under it.
   */
  clue: string
  clues: string[]
}

/**
 * The entries have the same shape in each language, but answers are compared by text, so one given
 * in English does not count as used in Japanese.
 */
const texts: Record<keyof Translations, Texts> = {
  en: {
    searched: 'breakfast',
    thoughts:
      '“{said}” Chosen words. People who are innocent don’t choose, they spill. Compare with what was said before; leave the jam for last.',
    replies: [
      '*She turns the page before answering.*\n\nYou told me that without looking at your hands. Nearly everybody looks at their hands.\n\nSo let’s leave the crime alone for a moment. **What was on the table?** Not what you ate. What was on the table.',
      '*The pen stops.*\n\nThat’s interesting, and I don’t say that to be kind. Three people have told me the same story today, and yours is the only one with a draught in it.\n\n**Who left the window open?**',
      '*She pours two cups and pushes the wrong one towards you.*\n\nYou took it. A guest would have said something; a person who lives here would have swapped them.\n\nTell me: **how long have you had the key?**',
    ],
    file: 'Case file: The Apricot Affair',
    subtitle: 'Kept after every answer',
    statement: 'Latest statement',
    doubt: 'Doubt',
    clue: 'Found',
    clues: ['a butter knife, too clean', 'crumbs facing the wrong way', 'a jar with two lids'],
  },
  'zh-Hans': {
    searched: '早餐',
    thoughts:
      '“{said}”措辞是挑过的。清白的人不挑词，他们直接往外倒。和之前说的对一对，果酱留到最后问。',
    replies: [
      '*她先翻过一页，才开口。*\n\n你说这话的时候没有看自己的手。几乎每个人都会看自己的手。\n\n案子先放一放。**桌上有什么？**不是你吃了什么，是桌上有什么。',
      '*笔停了。*\n\n有意思，我可不是客气。今天有三个人给我讲了同一个故事，只有你的版本里有穿堂风。\n\n**窗户是谁开的？**',
      '*她倒了两杯茶，把拿错的那杯推给你。*\n\n你接了。客人会开口提醒，住在这儿的人会直接换过来。\n\n告诉我：**钥匙在你手里多久了？**',
    ],
    file: '案卷：杏子酱事件',
    subtitle: '每次回答后更新',
    statement: '最新证词',
    doubt: '疑点',
    clue: '发现',
    clues: ['一把过于干净的黄油刀', '方向不对的面包屑', '有两个盖子的果酱瓶'],
  },
  ja: {
    searched: '朝食',
    thoughts:
      '「{said}」選んだ言葉だ。潔白な人は選ばない。こぼす。前の話と突き合わせること。ジャムは最後に取っておく。',
    replies: [
      '*答える前に、彼女はページをめくる。*\n\n今、手を見ずに言いましたね。たいていの人は自分の手を見るんです。\n\n事件の話は少し置きましょう。**テーブルには何がありました？** 食べた物ではなく、あった物です。',
      '*ペンが止まる。*\n\n面白い。お世辞ではありません。今日、三人から同じ話を聞きましたが、すきま風が吹いているのはあなたの話だけ。\n\n**窓を開けたのは誰です？**',
      '*彼女は二つのカップに注ぎ、違うほうをあなたへ押し出す。*\n\n受け取りましたね。客なら何か言う。ここに住む人なら、黙って取り替える。\n\n教えてください。**鍵を持って、どのくらいになります？**',
    ],
    file: '事件簿：あんずジャムの件',
    subtitle: '答えのたびに書き足される',
    statement: '最新の証言',
    doubt: '疑い',
    clue: '見つけた物',
    clues: ['きれいすぎるバターナイフ', '向きのおかしいパンくず', 'ふたが二つある瓶'],
  },
  ko: {
    searched: '아침 식사',
    thoughts:
      '“{said}” 고른 말이다. 결백한 사람은 고르지 않는다. 쏟아 낸다. 앞서 한 말과 맞춰 볼 것. 잼은 마지막에.',
    replies: [
      '*그녀는 대답하기 전에 페이지를 넘긴다.*\n\n방금 손을 안 보고 말했네요. 거의 모두가 자기 손을 보는데.\n\n사건은 잠깐 접어 두죠. **식탁 위에 뭐가 있었어요?** 먹은 것 말고, 있던 것.',
      '*펜이 멈춘다.*\n\n흥미롭네요. 예의로 하는 말이 아니에요. 오늘 세 사람이 같은 이야기를 했는데, 외풍이 드는 건 당신 이야기뿐이에요.\n\n**창문은 누가 열었죠?**',
      '*그녀는 차 두 잔을 따르고, 잘못된 쪽을 당신에게 민다.*\n\n받았네요. 손님이라면 말했을 테고, 여기 사는 사람이라면 바꿨을 거예요.\n\n말해 봐요. **열쇠를 가진 지 얼마나 됐죠?**',
    ],
    file: '사건 기록: 살구잼 사건',
    subtitle: '대답할 때마다 갱신됨',
    statement: '최근 진술',
    doubt: '의심',
    clue: '발견',
    clues: ['지나치게 깨끗한 버터나이프', '방향이 이상한 빵 부스러기', '뚜껑이 두 개인 병'],
  },
}

/** She looks things up before she answers, and keeps her case file after it. */
export function detective({ language, messages, variation, multiPass }: Task): Script {
  // What is left in file after the others are taken out is the title and the labels of the panel.
  const { searched, thoughts, replies, clues, ...file } = texts[spokenIn(language)]
  const random = randomOf(variation)
  const said = messages.findLast(({ chatRole }) => chatRole === 'USER')?.chatMessage ?? ''
  // Keeps the answers that equal no message so far. In an empty conversation that is all of them.
  const fresh = replies.filter((text) => messages.every((one) => one.chatMessage !== text))
  // Once every answer has been used, all are open again, so choices is never empty. With three
  // answers, the fourth turn may repeat any of them.
  const choices = fresh.length ? fresh : replies
  // Drawn before multiPass is looked at, so the panel's draws cannot change which answer is given.
  const text = choices[Math.floor(random() * choices.length)]!
  // The replacement is a function so that a $ in the user's words stays as typed. The words are
  // not escaped here, unlike in the panel, which is markup.
  const thinking = thoughts.replace('{said}', () => said)
  // Steps and blocks belong to the multi-pass form only; a simple reply ends here and draws no
  // clue.
  if (!multiPass) return { thinking, text }

  // Told in the order they are to be shown. The number found follows the length of the
  // conversation but stops at nine: 4 messages give 4, and 12 give 9.
  const steps: PrepStep[] = [
    { stage: 'looking_up', resource: 'past', query: searched },
    { stage: 'found', resource: 'past', count: Math.min(messages.length, 9) },
    { stage: 'reading', resource: 'note' },
    { stage: 'noting', resource: 'note' },
    { stage: 'drafting' },
    { stage: 'done' },
  ]
  // The clue is drawn without regard to earlier ones, so unlike the answers it may repeat at once.
  const clue = clues[Math.floor(random() * clues.length)]!
  // The user's statement is the only foreign text in the payload and the only one escaped. Doubt
  // is drawn between 20 and 89, so the meter is neither empty nor full.
  const block: PassBlock = {
    passType: 'status',
    outcome: 'ok',
    format: 'structured_markup',
    payload: `<panel title="${file.file}" subtitle="${file.subtitle}" tone="clue">
<field label="${file.statement}">${escapeCard(said)}</field>
<field label="${file.clue}" value="${clue}"/>
<meter label="${file.doubt}" value="${20 + Math.floor(random() * 70)}" max="100" tone="danger"/>
</panel>`,
    usageRef: `${variation}-status`,
  }
  return { steps, thinking, text, blocks: [block] }
}
