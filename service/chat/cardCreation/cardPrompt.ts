import type { LocaleCode } from '@/i18n'
import { changesIn } from '@/ui/drafts/changesIn'
import { sameNamed } from '@/ui/drafts/draftContent'
import { alternating } from '../../model/alternating'
import { leastTalk, roomForPrompt } from '../../model/context'
import { jsonOnly } from '../../model/json'
import type { ModelMessage, Question } from '../../model/languageModel'
import { sizeOfLine } from '../../model/tokens'
import type { Role } from '../../roles/role'
import type { CardOrder, CardTask } from '../cardTask'
import { cardAsWritten, type MadeCard } from '../madeCard'
import { wordsWithoutChoices } from '../words'
import type { Told } from './endOfTalk'

const contents = {
  none: 'all that was said, in full',
  smart: 'what was agreed on in the end, worked out so that it can be played at once',
}

const instructionsFor = (summaryMode: CardOrder['summaryMode']) =>
  `Below is a talk in which a user invents a character or a small game, which others will play in a chat. Make a card of it: ${contents[summaryMode]}. Write in the language of the user. Answer an object with
"roleName": what the character is called, or who leads the game,
"roleDesc": one or two sentences that make somebody want to begin,
"roleDetailDesc": what only the one knows who plays the character: who they are and how they talk, the places, every rule with its numbers, how it is won and lost, and all that players are to find out, with its solution. Somebody who plays well wins, somebody careless loses: count it through,
"roleWelcome": the first message, at most 80 words: between stars what happens, then what the character says,
"choices": three short answers that a player could give to it,
"figures": up to four things that the player sees counted. Each is a text with an emoji, a name of one or two words, a colon, the number at the beginning and, where there is a highest one, a slash and that number. Nothing is counted in a mere talk: an empty list,
"colours": two texts like #1a2b3c that suit it: the ground of the cards, and a colour that shines on it,
"letters": one of the English words book, plain, machine and round, whichever suits it,
"picture": what a painter needs to know, in English and without names: a woman, a man or whatever else it is, age, face, hair, clothes, what they do, the place and the light. At most 50 words.`

const changeRequest = `Change the card by this. Answer "roleName" and, of the rest, only what changes, each text from beginning to end. What you leave out stays as it is.`

const editsNote =
  'You wrote this instead, and the card below shows how the user has edited it since. If you take yours back, keep their edits:'

/** A card that is there already, as a model would write it, and the talk around its order. */
export interface Change {
  role: Role
  card: ReturnType<typeof cardAsWritten>
  /** How a model is told what the card said before its last change. */
  former: string
  before: Told[]
  since: Told[]
}

/** No change if the author has asked for nothing since the card was made: they want another one. */
export function changeIn(said: Told[], made: MadeCard, language: LocaleCode): Change | undefined {
  const ordered = new Date(made.task.createdAt).toISOString()
  const last = said.findLast((one) => !one.isSummary && one.createTime <= ordered)?.position ?? 0
  // A recap stands behind what it tells of.
  const isBefore = ({ isSummary, tellsUntil, position }: Told) =>
    (isSummary ? (tellsUntil ?? position - 1) : position) <= last
  const since = said.filter((one) => !isBefore(one))
  if (!since.some(({ chatRole }) => chatRole === 'USER')) return undefined
  const card = cardAsWritten(made, language)
  return {
    role: made.role,
    card,
    former: formerWords(made.task, card),
    before: said.filter(isBefore),
    since,
  }
}

/** Tells only what the last change replaced: undoing it must keep the author’s own edits. */
function formerWords({ replaced = {}, before = replaced, after = {} }: CardTask, card: object) {
  const differing = (words: object) => changesIn(words, sameNamed(card, words))
  const former = differing(before)
  const edited = differing(sameNamed(after, former))
  return paragraphs(
    isEmpty(former) ? '' : `The card said before:\n${asJson(former)}`,
    isEmpty(edited) ? '' : `${editsNote}\n${asJson(edited)}`,
  )
}

const isEmpty = (record: object) => !Object.keys(record).length
const paragraphs = (...texts: string[]) => texts.filter(Boolean).join('\n\n')

/** How a model is asked for a card, or for what changes in the one that is there. */
export function cardQuestion(
  said: Told[],
  { summaryMode, holds }: { summaryMode: CardOrder['summaryMode']; holds: number },
  changed?: Change,
): Question {
  const system = instructionsFor(summaryMode)
  const rules = sizeOfLine(system + jsonOnly)
  const room = roomForPrompt(holds) - rules
  if (!changed) return { system, messages: [{ role: 'user', content: talkIn(said, room) }] }
  const card = asJson(changed.card)
  const size = sizeOfLine(card)
  // There has to be room for writing the whole card once more.
  const left = Math.min(room, holds - rules - size) - size
  // The wish has room beside the longest card. A question that is too long fails, and is paid back.
  const roomForWish = Math.max(left - sizeOfLine(changeRequest), holds * leastTalk)
  const wish = `${talkIn(changed.since, roomForWish)}\n\n${changeRequest}`
  // What was said before gives way first, since the card tells most of it.
  const rest = left - sizeOfLine(wish)
  const former = sizeOfLine(changed.former) <= rest ? changed.former : ''
  const talk = talkIn(changed.before, rest - sizeOfLine(former))
  const told = [paragraphs(talk, former), former].find((text) => sizeOfLine(text) <= rest)
  const messages: ModelMessage[] = [
    { role: 'user', content: told ?? '' },
    { role: 'assistant', content: card },
    { role: 'user', content: wish },
  ]
  return {
    system,
    messages: alternating(messages.filter(({ content }) => content)),
    // Without the whole card before it, a model would leave out parts that should stay.
    mustFit: true,
  }
}

const asJson = (card: object) => JSON.stringify(card, undefined, 1)

/** A talk that doesn’t fit is told by its last recap: what was agreed on last stands at the end. */
function talkIn(said: Told[], room: number): string {
  const lines = said
    .filter(({ isSummary }) => !isSummary)
    .map((one) => `${one.chatRole === 'AI' ? 'Assistant' : 'User'}: ${wordsWithoutChoices(one)}`)
  const recap = said.findLast(({ isSummary }) => isSummary)?.chatMessage
  const newest = newestOf(lines, room)
  if (!recap || newest.length === lines.length) return newest.join('\n\n')
  const before = `What was said before:\n${recap}`
  return [before, ...newestOf(lines, room - sizeOfLine(before))].join('\n\n')
}

/** As many lines as there is room for, and the last one in any case. */
function newestOf(lines: string[], room: number): string[] {
  let left = room
  const first = lines.findLastIndex((line) => (left -= sizeOfLine(line)) < 0) + 1
  return lines.slice(Math.min(first, lines.length - 1))
}
