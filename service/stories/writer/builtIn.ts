/*
 * Puts a turn together from prepared lines and the author’s premise, and plays it to the pen
 * through recite. The input goes to firstLifelineFor first: if that gives a text, it alone is told
 * and no scene is made. Otherwise setScene works out the count of turns, the speakers and the kind
 * of input, beginning or answer makes messages of it, and outcomeOf adds suggestions and changes.
 * They share one random source, and the messages draw from it before the outcome does.
 */
import type { Clock } from '@/platform/clock'
import { randomOf } from '../../content/random'
import { spokenIn, wordsIn, type Words } from '../../frame/words'
import { firstLifelineFor } from '../../hearing/comfort'
import type { CastRole } from '../premise'
import { keyOfStat } from '../stats'
import { storyLines } from './lines'
import { recite, type Message } from './recite'
import type { Suggested } from '../turn'
import { usualSuggestions } from './suggestions'
import type { Outcome, StoryTask, StoryWriter } from './storyWriter'

/** How many turns of the reader it takes to reach the story’s goal. */
const wayToGoal = 3

/** Tells stories without any model, from what their authors wrote about cast, stats and goal. */
export const builtInStoryWriter =
  (clock: Clock): StoryWriter =>
  (task, pen) => {
    const { language, input: chatMessage } = task
    const text = firstLifelineFor({ language, messages: [{ chatRole: 'USER', chatMessage }] })
    if (text) return recite([{ type: 'narration', text }], help, pen, clock)
    const scene = setScene(task)
    const messages = task.input ? answer(scene) : beginning(scene)
    return recite(messages, outcomeOf(scene), pen, clock)
  }

/** Somebody who doesn’t want to live is offered no next step of a plot. */
const help: Outcome = { suggestions: [], changes: [], isGoalReached: false, isFree: true }

type Scene = ReturnType<typeof setScene>

/** Who is there, and how far the story has come. */
function setScene(task: StoryTask) {
  const { premise, earlier, input } = task
  const { cast } = premise
  const random = randomOf(task.variation)
  const inWords = (words: Words) => wordsIn(task.language, words)
  // Turns without input and free ones don’t count, but the present input does: two counted turns,
  // a free one and a new input make 3.
  const played = earlier.filter((turn) => turn.input && !turn.isFree).length + (input ? 1 : 0)
  const named = cast.find(({ name }) => input.includes(inWords(name)))
  // When the input names nobody, the cast takes turns: of three roles, played 4 gives the second
  // (4 % 3 is 1). An empty cast leaves this undefined, and say then tells nothing.
  const first = named ?? cast[played % (cast.length || 1)]
  const others = cast.filter((role) => role !== first)
  const isGoalReached =
    played >= wayToGoal &&
    !!inWords(premise.storyGoal) &&
    !earlier.some((turn) => turn.isGoalReached)
  return {
    task,
    premise,
    played,
    first,
    second: others[played % (others.length || 1)],
    kind: kindOf(task),
    isGoalReached,
    lines: storyLines[spokenIn(task.language)],
    random,
    any: <Item>(items: Item[]) => items[Math.floor(random() * items.length)]!,
    inWords,
  }
}

function beginning(scene: Scene): Message[] {
  const { premise, first, second, lines, any, inWords } = scene
  return [
    { type: 'chapter', number: 1, title: inWords(premise.title) },
    { type: 'narration', text: firstSentences(inWords(premise.description)), dropcap: true },
    ...say(scene, first),
    ...say(scene, second, any(lines.gestures)),
  ]
}

function answer(scene: Scene): Message[] {
  const { premise, played, first, second, kind, lines, any, inWords } = scene
  const isTurningPoint = played === 2
  const secret = isTurningPoint && first ? inWords(first.secret) : ''
  return [
    ...(isTurningPoint ? [{ type: 'shift', label: lines.later } as const] : []),
    { type: 'narration', text: lines.outcomes[kind][played % lines.outcomes[kind].length]! },
    ...say(scene, first, any(lines.gestures)),
    ...(secret ? [{ type: 'narration', text: fill(scene, lines.secret, first) } as const] : []),
    ...say(scene, second),
    ...(scene.isGoalReached
      ? [
          {
            type: 'milestone',
            kind: lines.goal,
            text: inWords(premise.storyGoal),
            roleId: first?.roleId,
            speaker: first && inWords(first.name),
          } as const,
        ]
      : []),
    {
      type: 'narration',
      text: scene.isGoalReached ? lines.reached : lines.events[played % lines.events.length]!,
    },
  ]
}

/** Each role has its own lines, or begins elsewhere among those that anybody could say. */
function say(scene: Scene, role?: CastRole, action?: string): Message[] {
  if (!role) return []
  const { premise, played, lines, inWords } = scene
  const said = role.lines ?? lines.said
  // Two places apart, so that neighbours in the cast don’t say the same in one turn. With six
  // shared lines, the third role starts at 4 and in turn 3 says line (4 + 3) % 6, which is index
  // 1.
  const start = role.lines ? 0 : premise.cast.indexOf(role) * 2
  const text = inWords(said[(start + played) % said.length]!)
  return [{ type: 'dialogue', roleId: role.roleId, speaker: inWords(role.name), action, text }]
}

/**
 * The replacements are functions because replaceAll would read signs like $& in a plain string as
 * patterns, and names and secrets are the author’s free text.
 */
const fill = ({ inWords }: Scene, line: string, role?: CastRole) =>
  line
    .replaceAll('{name}', () => (role ? inWords(role.name) : '…'))
    .replaceAll('{secret}', () => (role ? inWords(role.secret) : ''))

const warmth = { do: 9, ask: 7, wait: 4, feel: 13 }

function outcomeOf(scene: Scene): Outcome {
  const { task, premise, played, first, second, kind, random, isGoalReached } = scene
  const suggestions = usualSuggestions(task.language, played, second ?? first)
  const touched = task.input ? [first, second].filter((role) => role !== undefined) : []
  const changes = premise.statSystems.flatMap((system, index) =>
    touched.map(({ roleId }, place) => {
      // Whatever the second stat is, it can fall, too.
      const setback = index && random() < 0.3 ? 16 : 0
      // The second role gets half of the warmth, but the whole setback. For ask and a draw of 0.5,
      // the first gets 7 + 3 = 10 and the second 5; with a setback they get -6 and -11. The first
      // stat has index 0, so it has no setback and takes no draw for one.
      const by = (warmth[kind] + random() * 6) / (place + 1) - setback
      return { roleId, stat: keyOfStat(system), by }
    }),
  )
  return { suggestions, changes, isGoalReached }
}

/** What the author wrote first, as far as it makes a good beginning. */
function firstSentences(description: string): string {
  const beginning = description.slice(0, 1000)
  // eslint-disable-next-line regexp/no-super-linear-move -- of 1000 letters
  const sentences = beginning.match(/[^.!?。！？]+[.!?。！？]+[”」』"]?\s*/g) ?? [beginning]
  // Whole sentences are added up to 280 characters: 200 and 70 fit, another 30 don’t. The first
  // one is taken however long it is, so that a beginning isn’t empty just because its author
  // writes long sentences.
  let text = ''
  for (const sentence of sentences) {
    if (text && text.length + sentence.length > 280) break
    text += sentence
  }
  return text.trim()
}

/** A suggestion is known by its words; anything else is read roughly. */
function kindOf({ earlier, input }: StoryTask): Suggested['kind'] {
  // Only the latest turn’s suggestions count, and only word for word. Wait and feel can come from
  // here alone, as typed text is read as ask or do.
  const offered = earlier.at(-1)?.suggestions.find(({ text }) => text === input)
  if (offered) return offered.kind
  return /[?？]/.test(input) ? 'ask' : 'do'
}
