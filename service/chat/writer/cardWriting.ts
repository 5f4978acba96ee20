/*
 * Gives the role ids that help a user to invent a card, and the system prompt for them. One map
 * serves both: its keys tell who is a card writer, its values complete the sentence about what is
 * to be invented.
 */
import { ROLE_IDS } from '@/studio/cardWriters'
import { namesIn } from './names'
import type { Section } from './section'
import type { Task } from './writer'

const character =
  'a character whom others will chat with. It needs a name and an odd habit, a way to talk, a place for the first scene, something that the character wants from the player, and a first message'
const game =
  'a small game that others will play in a chat. It needs a host, a beginning, rules, choices that matter, and a way to win and to lose'

/**
 * The last entry of a key wins in a Map, so the two game makers must stand after the spread, which
 * has already given each id the character's text.
 */
const ideas = new Map<string, string>([
  ...Object.values(ROLE_IDS).map((id) => [id, character] as const),
  [ROLE_IDS.GAME_CARD_CREATOR, game],
  [ROLE_IDS.NON_V3_GAME_CARD_CREATOR, game],
])

export const isCardWriter = (roleId: string): boolean => ideas.has(roleId)

/** What those are told who write cards: they ask what the user has in mind, and play nobody. */
export function cardWriting(task: Task): Section[] | undefined {
  const { name, user } = namesIn(task)
  const idea = ideas.get(task.role.characterRoleId)
  // For a role that writes no cards the result is undefined, not an empty list.
  if (!idea) return undefined
  const text = `You are ${name}, an assistant. You help ${user} to invent ${idea}. Play no scene. Say in a sentence what you make of the last answer, then ask for one thing that is still missing, with two or three ideas to choose from. Once nothing is missing, sum everything up and ask what to change: the card is made from this conversation.`
  return [{ key: 'system', text }]
}
