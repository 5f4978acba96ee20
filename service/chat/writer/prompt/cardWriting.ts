import { GENERATE_CARD_NOW_LABELS, ROLE_IDS } from '@/studio/cardWriters'
import { spokenLanguage } from '../../../hearing/spokenLanguage'
import type { Task } from '../writer'
import { namesIn } from './names'
import type { Section } from './section'

const character =
  'a character whom others will chat with. It needs a name and an odd habit, a way to talk, a place for the first scene, something that the character wants from the player, and a first message'
const game =
  'a small game that others will play in a chat. It needs a host, a beginning, rules, choices that matter, and a way to win and to lose'

const ideas = new Map<string, string>([
  ...Object.values(ROLE_IDS).map((id) => [id, character] as const),
  [ROLE_IDS.GAME_CARD_CREATOR, game],
  [ROLE_IDS.NON_V3_GAME_CARD_CREATOR, game],
])

export const isCardWriter = (roleId: string): boolean => ideas.has(roleId)

/** So much has to be said before a card can be made of it. */
export const enoughMessages = 3

/** Where there is a recap, enough was said before it. */
const hasEnough = ({ messages }: Task) =>
  messages.some(({ isSummary }) => isSummary) ||
  messages.filter(({ chatRole }) => chatRole === 'USER').length >= enoughMessages

/** What those are told who write cards: they ask what the user has in mind, and play nobody. */
export function cardWriting(task: Task, character: string): Section[] | undefined {
  const { name, user } = namesIn(task)
  const idea = ideas.get(task.role.characterRoleId)
  if (!idea) return undefined
  const text = `You are ${name}, an assistant. You help ${user} to invent ${idea}. Play no scene. Say in a sentence what you make of the last answer, then ask for one thing that is still missing. Once nothing is missing, sum everything up and ask what to change.
The card is made of this conversation when ${user} taps the button above it: you can’t make it, so never say that it is being made.`
  const form = `Write card markup in place of plain text, as here:
<d>What you say</d>
<choices>
<choice>An idea, as ${user} would say it</choice>
<choice>Another idea</choice>
<choice>A third one</choice>
</choices>`
  const card = `The card that was made of this conversation, with all that ${user} has changed since:\n${character}`
  return [
    { key: 'system', text },
    { key: 'system', text: task.isPlain ? '' : form },
    { key: 'roleCard', text: task.card ? card : '' },
  ]
}

/** What a model reads last, it keeps to best. */
export function cardWritingReminder(task: Task): string {
  const [label] = GENERATE_CARD_NOW_LABELS[spokenLanguage(task)]
  const last = hasEnough(task) ? `, and as the last one <choice>${label}</choice>` : ''
  return `(Answer with <d>, then <choices> with two or three ideas of yours${last}.)`
}
