/*
 * Builds a whole reply from fixed texts in the language of the task. The newest user message is
 * sorted into a finished task, a drink order, chat, small talk or a new task, which decides the
 * lines and whether a slip is shown. The buttons send texts that answerTo compares word for word
 * on the next turn, so both sides must draw on the same baristaTexts entries.
 */
import { randomOf } from '../../../content/random'
import { narrators } from '../../../content/lines/narrators'
import { topicOf } from '../../../hearing/hearing'
import { heardIn, spokenLanguage } from '../../../hearing/spokenLanguage'
import { escapeHtml } from '../../../frame/escapeHtml'
import type { Task } from '../writer'
import { freshOf } from './fresh'
import type { Script } from './recite'
import { baristaTexts } from './baristaTexts'

type Texts = (typeof baristaTexts)['en']

const longestTask = 40

/** Whatever is asked of her comes back as an order slip in HTML, cut into four bites. */
export function barista(task: Task): Script {
  const { messages, variation, takenBack = '' } = task
  const language = spokenLanguage(task)
  const texts = baristaTexts[language]
  const random = randomOf(variation)
  const said = messages.findLast(({ chatRole }) => chatRole === 'USER')?.chatMessage ?? '…'
  const told = messages.filter(({ chatRole }) => chatRole === 'AI').map((one) => one.chatMessage)
  const answer = answerTo(heardIn(language, said), language)
  // Counting the reply that was taken back as told keeps a rewrite from repeating its line. When
  // no fresh line is left, the first serves again, whereas a missing tip is just left out.
  const line = freshOf([answer.lines], [...told, takenBack], random) ?? answer.lines[0]!
  const tip = freshOf([texts.tips], told, random)
  // With 3 messages the slip has number 103; a random() of 0.5 gives an energy of 65.
  return {
    text: `<section>
<h3>${texts.title.replace('{number}', String(100 + messages.length))}</h3>
<p>${line}</p>
<hc-meter label="${texts.energy}" value="${40 + Math.floor(random() * 50)}" max="100"></hc-meter>
${tabs(texts, answer.bites)}
${tip ? `<hc-alert type="success">${tip}</hc-alert>` : ''}
${wishForm(texts)}
</section>`,
  }
}

/** Only a task is cut into bites. */
function answerTo(
  said: string,
  language: keyof typeof baristaTexts,
): { lines: string[]; bites?: Texts['tasks'][0] } {
  const texts = baristaTexts[language]
  const { drinks, order, tasks } = texts
  if (said === texts.done) return { lines: texts.praise }
  if (drinks.some((drink) => said === order.replace('{drink}', drink)))
    return { lines: texts.served }
  // A form comes as "label：value".
  const line = said.trim().split('\n')[0]!.replace(/^.*：/, '')
  const topic = topicOf(line, narrators[language], language)
  // Who can’t, or doesn’t know where to begin, is offered a rest, too.
  const chat = texts.chat[topic === 'no' || topic === 'unsure' ? 'sorrow' : topic]
  if (chat) return { lines: chat }
  // The last entry of tasks has to match any line, or bites would be undefined. Landing on it
  // means that the task isn't a known one.
  const bites = tasks.find(([words]) => words.test(line))!
  const isKnown = bites !== tasks.at(-1)
  const isForHer = /[?？]/.test(line) && !texts.own.test(line)
  // A 'how' topic is a task even when it is a question. Otherwise a question needs words that
  // texts.own matches, and an unknown task needs the topic 'anything'.
  const isTask = topic === 'how' || (!isForHer && (isKnown || topic === 'anything'))
  if (!isTask) return { lines: texts.smallTalk }
  // "Tidy up!!" becomes "Tidy up". The lookbehind lets a match start only where a run of marks
  // begins, which spares long runs repeated scans.
  const named = line.replace(/(?<![\s.!?。！？…])[\s.!?。！？…]+$/, '')
  // Cutting comes before escaping, so that no HTML entity is split.
  const task = escapeHtml(named.length > longestTask ? `${named.slice(0, longestTask)}…` : named)
  const intro = isKnown ? texts.intro : texts.told
  // The replacement is a function because signs such as $& in the user's words would otherwise be
  // expanded.
  return { lines: intro.map((text) => text.replace('{task}', () => task)), bites }
}

function tabs(
  { bites: title, first, sip, done, menu, drinks, order }: Texts,
  bites?: Texts['tasks'][0],
) {
  // The first element of a task is its pattern, which isn't shown; the rest stand between the
  // common first and last bites.
  const [, ...own] = bites ?? []
  const items = [first, ...own, sip].map(
    ([icon, text]) => `<hc-item icon="${icon}">${text}</hc-item>`,
  )
  const cups = drinks.map(
    (drink) =>
      `<hc-btn bg="#6b3fa0,#e0559b" send="${order.replace('{drink}', drink)}">${drink}</hc-btn>`,
  )
  const slip = `<hc-tab title="${title}"><hc-list>
${items.join('\n')}
</hc-list><hc-btn bg="#1f8f6f,#3fc99a" send="${done}">${done}</hc-btn></hc-tab>`
  return `<hc-tabs>
${bites ? slip : ''}
<hc-tab title="${menu}">${cups.join('\n')}</hc-tab>
</hc-tabs>`
}

const wishForm = ({ next }: Texts) =>
  `<hc-form title="${next.title}" btn="${next.button}" bg="#6b3fa0">
<hc-input label="${next.wish}" name="wish"></hc-input>
<hc-radio label="${next.mood}" name="mood" options="${next.moods}"></hc-radio>
</hc-form>`
