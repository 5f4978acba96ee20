import { hasHtmlCardContent, looksLikeV3Content } from '@/cards/markup/routing'
import { extractLastStateBlock, type StatusEntry } from '@/cards/markup/stateBlock'
import { parseLoosely } from '../model/json'
import type { Role } from './role'

/** How replies are written that are more than rich text. */
export type ReplyForm = 'card' | 'html'

/** A tap on it puts what it sends into the composer. */
export const usualButton =
  '<hc-btn send="A short answer of the user">A short answer of the user</hc-btn>'

/** Small models take the contents of an example for their own, so these say what belongs where. */
export const usualExamples: Record<ReplyForm, string> = {
  card: `<scene time="" location="" mood="">
<n>What happens now, and what can be seen and heard</n>
<speaker>Who speaks</speaker><d>What they say</d>
</scene>
<choices>
<choice tone="action">A deed, in a few words</choice>
<choice tone="clue">A question, in a few words</choice>
<choice tone="risk">A risk, in a few words</choice>
</choices>
<state>{"scene":{"round":1},"status":[{"label":"Life","current":10,"max":10}],"inventory":{"gold":0,"items":[]}}</state>`,
  html: `<section>
<p>What happens, and what is said</p>
${usualButton}
<hc-btn send="Another short answer">Another short answer</hc-btn>
<hc-btn send="A third short answer">A third short answer</hc-btn>
</section>`,
}

/** What a game counts, as its players see it. */
export type Figure = Pick<StatusEntry, 'icon' | 'label' | 'current' | 'max'>

/** For a role that counts something else, and has no looks for moods and tones. */
const bareExamples: Record<ReplyForm, string> = {
  card: usualExamples.card
    .replace(/ (?:mood|tone)="\w*"/g, '')
    .replace(/,"inventory":.*(?=\}<)/, ''),
  html: usualExamples.html,
}

/** The usual example or an author’s own, which counts this in place of what it counted. */
export function exampleWith(form: ReplyForm, figures: readonly Figure[], own = ''): string {
  const example = formIn(own) === form ? own : bareExamples[form]
  const rest = withoutFigures(example)
  if (form === 'html')
    return rest.replace(/(?=<hc-btn\b|<\/section>)|$/i, () => figures.map(elementOf).join(''))
  const state = { ...extractLastStateBlock(example), status: figures }
  return `${rest}\n<state>${JSON.stringify(state)}</state>`
}

const counted = /<state>[^<]*<\/state>|<hc-(?:meter|stat)\s[^<>]*>(?:<\/hc-(?:meter|stat)>)?\n?/gi

export const withoutFigures = (markup: string): string => markup.replace(counted, '').trimEnd()

function elementOf({ icon, label, current, max }: Figure): string {
  const name = [icon, label].filter(Boolean).join(' ')
  return max === undefined
    ? `<hc-stat label="${name}" value="${current}"></hc-stat>\n`
    : `<hc-meter label="${name}" value="${current}" max="${max}"></hc-meter>\n`
}

const usualLines = new Set(
  (['card', 'html'] as const).flatMap((form) =>
    `${usualExamples[form]}\n${exampleWith(form, [])}`.split('\n'),
  ),
)

/** What somebody has written themselves. */
export const withoutUsualLines = (example = ''): string =>
  example
    .split('\n')
    .filter((line) => !usualLines.has(line))
    .join('\n')

/** Small models repeat what belongs somewhere in place of writing it. Such a line is none of the story. */
export const describedPlaces = [...usualLines].filter((line) => /^<[^>]+>\w/.test(line))

/** The part of an example that shows what is counted. */
export const figuresIn = (example = ''): string => example.match(counted)?.join('').trim() ?? ''

/** That of the role’s author, where it has the form of the replies. */
export function exampleFor(
  { roleOutputContract }: Pick<Role, 'roleOutputContract'>,
  form: ReplyForm,
) {
  const own = roleOutputContract?.trim()
  if (!own) return usualExamples[form]
  return formIn(own) === form ? own : exampleWith(form, [])
}

/** In the place of which a model writes what its reader must not know. */
export const secretPlace = 'What the user must not know yet'

/** Read as replies are read: authors spread a state over lines, and lose commas. */
export function withSecret(example: string): string {
  const state = /<state\b[^<>]*>([^<]*)<\/state>|$/i
  const [, told = ''] = state.exec(example)!
  const known = { ...parseLoosely(told), secret: secretPlace }
  return example.replace(state, () => `<state>${JSON.stringify(known)}</state>`)
}

/** The form that an example is written in. */
export function formIn(example = ''): ReplyForm | undefined {
  const markup = example.slice(example.search(/<[a-z]|$/i))
  if (hasHtmlCardContent(markup)) return 'html'
  return looksLikeV3Content(markup) ? 'card' : undefined
}

/** Whoever names all of these describes a card. */
const partsOfCard = [
  /scene|场景|場景|情景|場面|シーン|장면/i,
  /status|figures|stats|状态|狀態|状態|数值|數值|ステータス|상태|수치/i,
  /choices|options|(?:\d|two|three|four|few|possible|suggested)\b.{0,20}actions|选项|選項|選択肢|선택지|행동 ?[\d두세네]|[두세네] ?가지 행동/i,
]
/** Finds "no choices", but not a limit such as "no more than three choices". */
const refusal =
  /(?:\b(?:no|not|never|without)\b(?! more)|n[’']t\b)[^.,;]{0,20}(?:choices|options)|[不没沒别別無无](?!超)[^，。、]{0,6}(?:选项|選項)|選択肢[^。、]{0,6}(?:ない|なし|不要)|선택지[^.,]{0,6}(?:말|마|않|없)/i
/** What happens and what is said: a reply in rich text. */
const isSample = /[*"“”「」『』]/

/**
 * The form that an author wants by this example. Other words are a wish for replies of any form:
 * "Shorter, please."
 */
export function wantedForm(example = ''): ReplyForm | 'text' | undefined {
  if (!example.trim()) return 'text'
  const isCard =
    partsOfCard.every((part) => part.test(example)) &&
    !refusal.test(example) &&
    !isSample.test(example)
  return formIn(example) ?? (isCard ? 'card' : undefined)
}
