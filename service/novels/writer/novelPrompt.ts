/*
 * Builds the question for a novel's next turn: a system text with the author's plan and the record
 * format, the opening as a first exchange, the told turns as pairs of player and model, and the
 * new request. Past turns are written as the same JSON records that the model is to send, so they
 * serve as examples too. task.told has to be newest first: novelPrompt reverses it for the
 * messages, and whereTheyAre takes its first entry as the latest.
 */
import type { Line } from '@/novels/records'
import type { Novel } from '../../content/novels/novel'
import { wordsIn } from '../../frame/words'
import { firstOfLast } from '../../model/firstRead'
import { languageNames } from '../../model/languageNames'
import type { ModelMessage, Question } from '../../model/languageModel'
import type { NovelTurn } from '../session'
import type { NovelTask } from './novelWriter'
import { lineOf } from './scenes'

/** As many turns are read again where nobody tells how much a model holds. */
const usualMemory = 18
/** Until then, the story doesn't end. */
const shortestStory = 6

/**
 * Also stands in for an empty answer in earlier turns, so that no user message is empty.
 */
const goOn = '(Go on.)'
/** A model keeps best to what it reads last. An ending is read from the first record only. */
const formOf = (task: NovelTask) =>
  `(Tell what comes of it in records as before: the place${mayEnd(task) ? ', and in the same record the "ending" if the story ends now' : ''}, four to eight new lines, then two or three new choices for the player${mayEnd(task) ? ', unless it ends' : ''}.)`

/**
 * Counts the turns before the one being written: with six told, the seventh is the first that may
 * end the story.
 */
const mayEnd = ({ told }: NovelTask) => told.length >= shortestStory

/**
 * The novel as its author planned it, and all turns in the form that the next one is to have. What a
 * model doesn’t hold is left out when it is asked.
 */
export function novelPrompt(task: NovelTask, holds?: number): Question {
  const { told, choice, message } = task
  const turns = told.toReversed()
  // With a known size, all turns go in and the cut is left for later. Otherwise this is the index
  // of the first turn to keep.
  const first = holds ? 0 : firstOfLast(usualMemory, turns)
  // Turns before that index add no messages. The turn before is still looked up in the full list,
  // so the first one kept compares its affection with its real predecessor.
  const earlier = turns.flatMap((turn, index): ModelMessage[] =>
    index < first
      ? []
      : [asked(turn.answer), answered(recordsOf(turn, turns[index - 1], task.novel))],
  )
  // What the player typed goes before a choice, and goOn fills in when both are empty.
  const answer = asked([whereTheyAre(task), message || choice || goOn, formOf(task)].join('\n\n'))
  return { system: systemOf(task), messages: [...openingOf(task), ...earlier, answer] }
}

const asked = (answer: string): ModelMessage => ({ role: 'user', content: answer || goOn })
const answered = (records: object[]): ModelMessage => ({
  role: 'assistant',
  content: records.map((record) => JSON.stringify(record)).join('\n'),
})

/** Ends with the first choices of the author's script: turns are written as this one is. */
function openingOf({ novel, language }: NovelTask): ModelMessage[] {
  const { at, lines } = novel.opening
  const told = lines.map((line) => lineOf(line, novel, language))
  // The first scene with any choices, in the order of the novel. If there is none, the opening
  // simply has no choices record.
  const scene = Object.values(novel.scenes).find(({ choices }) => choices?.length)
  const choices = (scene?.choices ?? []).map(({ words }) => wordsIn(language, words))
  return [
    asked('(Begin.)'),
    answered([{ place: at }, ...told.map(recordOf), ...choicesOf(choices)]),
  ]
}

/**
 * Turns a stored turn back into the records a model would have sent for it: the scene, then the
 * lines, then the choices. Fields that are undefined, such as a missing ending, vanish in
 * JSON.stringify.
 */
function recordsOf(
  { gameState, lines, choices, ...turn }: NovelTurn,
  before: NovelTurn | undefined,
  { protagonist }: Novel,
) {
  const liked = before?.gameState.characterAffection ?? {}
  // The state holds running totals, but a record tells the change. A character at 3 before and 5
  // now gives 2; one who stayed the same gives 0 and is dropped; one not seen before counts from
  // 0.
  const affection = Object.entries(gameState.characterAffection)
    .map(([id, now]) => [id, now - (liked[id] ?? 0)] as const)
    .filter(([, more]) => more)
  const scene = {
    place: turn.locationId,
    time: gameState.timeOfDay,
    ...(affection.length && { affection: Object.fromEntries(affection) }),
    ending: turn.ending,
  }
  // The system text forbids the model to speak for the player, so the protagonist's lines aren't
  // shown to it as examples.
  const others = lines.filter(({ characterId }) => characterId !== protagonist.id)
  return [scene, ...others.map(recordOf), ...choicesOf(choices.map(({ text }) => text))]
}

/** An empty list would be copied from then on. */
const choicesOf = (choices: string[]) => (choices.length ? [{ choices }] : [])

/**
 * These short keys are the ones the system text asks for. A line with nothing but text becomes
 * {"text":"Rain."}.
 */
const recordOf = ({ characterId: who, emotion, text, cgId: cg }: Line) => ({
  who,
  emotion,
  text,
  cg,
})

function whereTheyAre({ novel, told: [latest] }: NovelTask): string {
  // Before the first turn there is no latest one, so the opening's place is named and the time is
  // left out.
  const { locationId = novel.opening.at, gameState } = latest ?? {}
  return `(The place is ${locationId}${gameState?.timeOfDay ? `, the time ${gameState.timeOfDay}` : ''}.)`
}

function systemOf(task: NovelTask): string {
  const { novel, language, profile } = task
  // Gives each entry as "id (name)", since the model has to answer with the id.
  const named = (table: Record<string, { name: Parameters<typeof wordsIn>[1] }>) =>
    Object.entries(table).map(([id, { name }]) => `${id} (${wordsIn(language, name)})`)
  const characters = Object.entries(novel.characters).map(
    ([id, { name, who }]) => `- ${id}: ${wordsIn(language, name)}, ${who}`,
  )
  // Line breaks within an ending's text become spaces, which keeps each ending on one line of the
  // list.
  const endings = Object.entries(novel.endings).map(
    ([id, { name, text }]) =>
      `- ${id} (${wordsIn(language, name)}): ${wordsIn(language, text).replace(/\s+/g, ' ')}`,
  )
  const script = Object.values(novel.scenes).flatMap(({ lines }) =>
    lines.map(({ who, words }) => (who ? `${who}: ` : '') + wordsIn(language, words)),
  )
  // "||" matters here: readProfile stores a missing name as an empty string, which "??" would let
  // through.
  const name = profile?.name || wordsIn(language, novel.protagonist.name)
  const traits = [profile?.gender, profile?.appearance, profile?.personality].filter(Boolean)
  // The keys named here have to agree with those that recordsOf, recordOf and choicesOf write, or
  // the earlier turns would contradict the instructions.
  return `You write a visual novel in ${languageNames[language]}, turn by turn. Dry humour, concrete things, short lines.
The player is ${name}${traits.length ? ` (${traits.join('; ')})` : ''}, told in the second person. Never speak for the player.
Characters:
${characters.join('\n')}
Places: ${Object.keys(novel.locations).join(', ')}
Pictures, each at most once: ${named(novel.cgs).join(', ')}
Endings, with what the player reads behind the last line:
${endings.join('\n')}
How its author tells it, for tone and plot:
${script.join('\n')}

Answer with one JSON record a line and nothing else:
first {"place": "…", "time": "morning|dusk|night", "affection": {"character": 1}}${mayEnd(task) ? ', with "ending": "…" if the story ends with this turn' : ''}
then four to eight lines {"who": "character, absent for narration", "emotion": "normal|smile|calm|grin|stern|shy", "text": "…", "cg": "a picture, rarely"}
last {"choices": ["…", "…"]} with two or three choices${mayEnd(task) ? ', unless the story ends' : ''}.`
}
