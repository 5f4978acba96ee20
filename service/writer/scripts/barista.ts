/*
 * Builds a whole reply in HTML from fixed texts in the user's language, without asking a model.
 * The user's last message decides between two openings: one of the messages the slip's own buttons
 * send gets a short serving line, and anything else is taken as a new task and quoted. Everything
 * else on the slip is the same in both cases, apart from the order number and the drawn meter
 * value. The buttons and the matching read the same texts, which is how the script knows its own
 * messages again.
 */
import { randomOf } from '../../pictures/random'
import { spokenIn, type Translations } from '../../roles/words'
import type { Script } from '../recite'
import type { Task } from '../writer'
import { escapeHtml } from './escape'

/**
 * These strings go into the markup unescaped, many of them inside attributes. A straight double
 * quote in a translation would end the attribute early, so quotations use typographic marks.
 */
interface Texts {
  title: string
  /** {task} is what the user wants to get done. */
  intro: string[]
  /** To an order, or to a bite that is done. */
  served: string
  /**
   * Label of the meter, whose value is drawn anew for each reply.
   */
  energy: string
  bites: string
  /** Four bites of any task. */
  steps: [icon: string, text: string][]
  menu: string
  /**
   * Each drink becomes a button and also fills {drink} in the message that button sends.
   */
  drinks: string[]
  /**
   * Must contain {drink}; without it every button would send the same message.
   */
  order: string
  /**
   * Both the label of the button and the message it sends, so the two cannot drift apart.
   */
  done: string
  tip: string
  /**
   * The form for the next task. Its moods are a single string, handed unchanged to the radio field
   * as its options.
   */
  next: { title: string; button: string; mood: string; moods: string; wish: string }
}

/**
 * Traditional Chinese has no entry of its own; spokenIn picks one of these four keys for each
 * locale.
 */
const texts: Record<keyof Translations, Texts> = {
  en: {
    title: 'Order no. {number}',
    intro: [
      '“{task}” coming right up. I’ve cut it into four bites, none bigger than a biscuit.',
      'One “{task}”, extra small. Start with the top one; it’s still warm.',
    ],
    served: 'There you go. Drink it while it’s warm; the next bite isn’t going anywhere.',
    energy: 'You today',
    bites: 'Four bites',
    steps: [
      ['⏱️', 'Two minutes: put everything you need on one spot. That’s all. Really.'],
      ['✏️', 'Write down the ugliest possible first version. It has to be ugly, house rule.'],
      ['☕', 'Sip. Look out of the window. This one counts.'],
      ['🎯', 'Make one single part of it nice. Then stop, even if you’d like to go on.'],
    ],
    menu: 'Menu',
    drinks: ['A tiny espresso', 'Cocoa with courage', 'Tea, no questions asked'],
    order: 'One of these, please: {drink}',
    done: 'First bite done!',
    tip: 'Today’s foam says: done is a flavour too.',
    next: {
      title: 'What shall I make smaller next?',
      button: 'Put it on the tray',
      mood: 'Mood',
      moods: 'sleepy, fine, on fire',
      wish: 'Too big for today',
    },
  },
  'zh-Hans': {
    title: '{number} 号单',
    intro: [
      '“{task}”马上就好。我把它切成了四小口，每口都不比饼干大。',
      '一份“{task}”，特小杯。先吃最上面那口，还热着。',
    ],
    served: '来啦。趁热喝，下一口不会跑的。',
    energy: '今天的你',
    bites: '四小口',
    steps: [
      ['⏱️', '两分钟：把要用的东西放到一处。就这样，真的。'],
      ['✏️', '写一个丑到不行的初稿。必须丑，本店规矩。'],
      ['☕', '喝一口，看看窗外。这也算一步。'],
      ['🎯', '只把其中一小块弄漂亮，然后停下，哪怕还想继续。'],
    ],
    menu: '菜单',
    drinks: ['一小杯浓缩', '加了勇气的可可', '什么都不问的热茶'],
    order: '来一份：{drink}',
    done: '第一口吃完了！',
    tip: '今天的奶泡说：完成，也是一种口味。',
    next: {
      title: '接下来把什么变小？',
      button: '放上托盘',
      mood: '心情',
      moods: '困, 还行, 火力全开',
      wish: '今天太大的事',
    },
  },
  ja: {
    title: '注文番号 {number}',
    intro: [
      '「{task}」ですね、ただいま。四口に切っておきました。どれもクッキーより小さいですよ。',
      '「{task}」をひとつ、いちばん小さいサイズで。上からどうぞ、まだ温かいです。',
    ],
    served: 'はい、どうぞ。温かいうちに。次のひと口は逃げませんから。',
    energy: '今日のあなた',
    bites: '四口',
    steps: [
      ['⏱️', '二分だけ。必要なものを一か所に集める。ほんとに、それだけ。'],
      ['✏️', 'とびきり不格好な下書きを書く。不格好なのが、この店の決まりです。'],
      ['☕', 'ひと口飲んで、窓の外を見る。これも一歩です。'],
      ['🎯', 'ひとつの部分だけ、きれいにする。もっとやりたくても、そこで止める。'],
    ],
    menu: 'メニュー',
    drinks: ['小さなエスプレッソ', '勇気入りココア', '何も聞かないお茶'],
    order: 'これをください：{drink}',
    done: '最初のひと口、終わりました！',
    tip: '今日の泡占い：「終わった」も、味のひとつ。',
    next: {
      title: '次は何を小さくしましょう？',
      button: 'トレーにのせる',
      mood: '気分',
      moods: 'ねむい, ふつう, 燃えてる',
      wish: '今日には大きすぎること',
    },
  },
  ko: {
    title: '주문 번호 {number}',
    intro: [
      '“{task}” 바로 나갑니다. 네 입 크기로 잘랐어요. 전부 쿠키보다 작아요.',
      '“{task}” 하나, 제일 작은 컵으로. 맨 위부터요, 아직 따뜻해요.',
    ],
    served: '여기요. 따뜻할 때 드세요. 다음 한 입은 도망 안 가요.',
    energy: '오늘의 당신',
    bites: '네 입',
    steps: [
      ['⏱️', '딱 이 분. 필요한 걸 한곳에 모으기. 진짜 그게 다예요.'],
      ['✏️', '최대한 못생긴 첫 버전 쓰기. 못생겨야 해요, 가게 규칙이에요.'],
      ['☕', '한 모금 마시고 창밖 보기. 이것도 한 걸음이에요.'],
      ['🎯', '딱 한 부분만 예쁘게. 더 하고 싶어도 거기서 멈추기.'],
    ],
    menu: '메뉴',
    drinks: ['작은 에스프레소', '용기 넣은 코코아', '아무것도 안 묻는 차'],
    order: '이걸로 주세요: {drink}',
    done: '첫 입 끝!',
    tip: '오늘의 거품 점괘: “끝냄”도 하나의 맛.',
    next: {
      title: '다음엔 뭘 작게 만들까요?',
      button: '쟁반에 올리기',
      mood: '기분',
      moods: '졸림, 괜찮음, 불타는 중',
      wish: '오늘은 너무 큰 일',
    },
  },
}

/**
 * Counted before escaping and without the ellipsis: a line of 45 characters is shown as its first
 * 40 and "…".
 */
const longestTask = 40

/** Whatever is asked of her comes back as an order slip in HTML, cut into four bites. */
export function barista({ language, messages, variation }: Task): Script {
  const { title, intro, served, energy, bites, steps, menu, drinks, order, done, tip, next } =
    texts[spokenIn(language)]
  // The draws happen in a fixed order, first the opening and then the meter. The opening is drawn
  // even when an order is served, so the meter uses the second draw either way.
  const random = randomOf(variation)
  // The last message may be the AI's own, so the user's is searched from the end. Before the user
  // has said anything, an ellipsis stands in for the task.
  const said = messages.findLast(({ chatRole }) => chatRole === 'USER')?.chatMessage ?? '…'
  // Only an exact match counts, in the current language. "One of these, please: Cocoa with
  // courage" is an order, while the same words with anything added become a new task.
  const isOrder = said === done || drinks.some((drink) => said === order.replace('{drink}', drink))
  // A form comes as "label：value".
  const line = said.trim().split('\n')[0]!.replace(/^.*：/, '')
  // The cut comes before the escaping, so it cannot fall inside something the escaping has put in.
  const task = escapeHtml(line.length > longestTask ? `${line.slice(0, longestTask)}…` : line)
  // A function as replacement puts the task in literally; in a plain string, signs such as $&
  // would be read as patterns.
  const offer = intro[Math.floor(random() * intro.length)]!.replace('{task}', () => task)
  const items = steps.map(([icon, text]) => `<hc-item icon="${icon}">${text}</hc-item>`)
  const cups = drinks.map(
    (drink) =>
      `<hc-btn bg="#6b3fa0,#e0559b" send="${order.replace('{drink}', drink)}">${drink}</hc-btn>`,
  )
  // The order number is 100 plus the number of messages, so a third message gives 103. The meter
  // lies between 40 and 89 for draws from 0 up to, but not including, 1.
  return {
    text: `<section class="px-slip">
<h3>${title.replace('{number}', String(100 + messages.length))}</h3>
<p>${isOrder ? served : offer}</p>
<hc-meter label="${energy}" value="${40 + Math.floor(random() * 50)}" max="100"></hc-meter>
<hc-tabs>
<hc-tab title="${bites}"><hc-list>
${items.join('\n')}
</hc-list><hc-btn bg="#1f8f6f,#3fc99a" send="${done}">${done}</hc-btn></hc-tab>
<hc-tab title="${menu}">${cups.join('\n')}</hc-tab>
</hc-tabs>
<hc-alert type="success">${tip}</hc-alert>
<hc-form title="${next.title}" btn="${next.button}" bg="#6b3fa0">
<hc-input label="${next.wish}" name="wish"></hc-input>
<hc-radio label="${next.mood}" name="mood" options="${next.moods}"></hc-radio>
</hc-form>
</section>`,
  }
}
