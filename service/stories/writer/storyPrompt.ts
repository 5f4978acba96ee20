import { wordsIn, type Words } from '../../frame/words'
import { firstOfLast } from '../../model/firstRead'
import { languageNames } from '../../model/languageNames'
import type { ModelMessage, Question } from '../../model/languageModel'
import { openingLinesFor } from '../openingLines'
import { keyOfStat, nameForModel, stageAt, valueOf } from '../stats'
import type { StoryTurn } from '../turn'
import { usualSuggestions } from './suggestions'
import type { StoryTask } from './storyWriter'

/** As many turns are read again where nobody tells how much a model holds. */
const usualMemory = 30

/**
 * The story as its author planned it, and its turns, many in the form that the next one is to have. What
 * a model doesn’t hold is left out when it is asked.
 */
export function storyPrompt(task: StoryTask, holds?: number): Question {
  const { earlier, input } = task
  const first = holds ? 0 : firstOfLast(usualMemory, earlier)
  const messages: ModelMessage[] = [
    ...openingOf(task),
    ...earlier
      .slice(first)
      .flatMap((turn) => [
        asked(turn.input),
        answered(proseOf(turn), showsForm(turn, task) && outcomeOf(turn, task)),
      ]),
    asked([...standingOf(task), input || begin, form].join('\n\n')),
  ]
  return { system: systemOf(task), messages }
}

const begin = 'Begin the story.'
/** A model keeps best to what it reads last. */
const formBegins = '(Tell in three to six lines'
const form = `${formBegins} what comes of it, then write === and the record with new suggestions.)`

const toReach =
  'Until it is reached, something stands in its way, and whatever the reader does towards it is an attempt: tell how far it gets. goalReached is true in the turn that reaches the goal, and only there.'
const reached = 'The reader has reached this goal. Tell what follows from it.'

/** Whether a model repeats what stands in brackets for it alone. */
export function isRemark(line: string, { premise, language }: StoryTask): boolean {
  if (line.startsWith(formBegins)) return true
  const names = premise.statSystems.flatMap((system) => [
    nameForModel(system),
    wordsIn(language, system.name),
  ])
  return /^[(（].*\d/.test(line) && names.some((name) => name && line.includes(name))
}

const asked = (input: string): ModelMessage => ({ role: 'user', content: input || begin })
const answered = (prose: string, outcome: object | false): ModelMessage => ({
  role: 'assistant',
  content: outcome ? `${prose}\n===\n${JSON.stringify(outcome)}` : prose,
})

/**
 * With all records, a quarter of the story would be pushed out. It goes by a turn’s number, as a model
 * reads a beginning that hasn’t changed faster.
 */
const showsForm = (turn: StoryTurn, { earlier }: StoryTask) =>
  turn.number % 2 === 1 || turn === earlier.at(-1)

function systemOf({ premise, language, earlier }: StoryTask): string {
  const { title, description, protagonistSetting, storyGoal, cast, statSystems } = premise
  const inWords = (words: Words) => wordsIn(language, words)
  const told = (name: string, words: Words) => (inWords(words) ? `${name}: ${inWords(words)}` : '')
  const roles = cast.flatMap((role) => [
    `- ${inWords(role.name)}: ${inWords(role.description)}`,
    told('  wants', role.goal),
    told('  hides', role.secret),
    told('  ties', role.relationships),
  ])
  const [someone, stat] = [cast[0], statSystems[0]]
  const change =
    someone && stat
      ? `{"name": "${inWords(someone.name)}", "stat": "${nameForModel(stat)}", "by": 5}`
      : ''
  return [
    `You tell “${inWords(title)}”, an interactive story, in ${languageNames[language]}. The reader is its protagonist, told in the second person: never speak, act or decide for them.`,
    `The reader was told beforehand: “${[description, protagonistSetting].map(inWords).filter(Boolean).join(' ')}”`,
    told('The reader’s goal', storyGoal),
    inWords(storyGoal) && (earlier.some(({ isGoalReached }) => isGoalReached) ? reached : toReach),
    cast.length && ['Cast:', ...roles.filter(Boolean)].join('\n'),
    `Each time, write 3 to 6 short paragraphs, each on one line: narration as it is, speech as Name: what they say, without quotation marks or Markdown.`,
    `Then write a line === and one JSON object: {"suggestions": [{"text": "…", "kind": "do"}], "changes": [${change}], "goalReached": false}`,
    `It has 3 or 4 suggestions of what the reader could do next, of the kinds do, ask, wait and feel${change && ', and how the turn has changed the cast, by -15 to 15'}.`,
  ]
    .filter(Boolean)
    .join('\n')
}

/** The author’s opening is the first turn. */
function openingOf({ premise, language }: StoryTask): ModelMessage[] {
  const lines = openingLinesFor(language, premise.opening)
  if (!lines.length) return []
  const prose = lines.map((line) =>
    line.type === 'dialogue' ? `${line.characterName}: ${line.text}` : line.text,
  )
  const suggestions = usualSuggestions(language, 0, premise.cast[0])
  const outcome = { suggestions, changes: [], goalReached: false }
  return [asked(begin), answered(prose.join('\n'), outcome)]
}

/** Line by line. What a model told again and again would be copied, and so stands here once. */
function proseOf({ items }: StoryTurn): string {
  const lines = items.flatMap((item) => {
    const text = item.text ?? ('title' in item ? item.title : undefined)
    return text ? [('speaker' in item && item.speaker ? `${item.speaker}: ` : '') + text] : []
  })
  return [...new Set(lines)].join('\n')
}

const outcomeOf = (
  { suggestions, changes, isGoalReached }: StoryTurn,
  { premise, language }: StoryTask,
) => ({
  suggestions,
  changes: changes.flatMap(({ roleId, stat, delta }) => {
    const role = premise.cast.find((one) => one.roleId === roleId)
    const system = premise.statSystems.find((one) => keyOfStat(one) === stat)
    if (!role || !system) return []
    return { name: wordsIn(language, role.name), stat: nameForModel(system), by: delta }
  }),
  goalReached: isGoalReached,
})

/** What changes with every turn stands late: a model reads an unchanged beginning faster. */
function standingOf({ premise, stats, lore, language }: StoryTask): string[] {
  const inWords = (words: Words) => wordsIn(language, words)
  const known = lore.map(({ name, content }) => `(${inWords(name)}: ${inWords(content)})`)
  const roles = premise.statSystems.length ? premise.cast : []
  // As "Vesna: Trust 0", or in a line each, it looks like speech, and is told as such.
  const standing = roles.map(({ roleId, name }) => {
    const values = premise.statSystems.map((system) => {
      const value = valueOf(stats, roleId, keyOfStat(system))
      const stage = inWords(system.stages[stageAt(system, value)] ?? '')
      return `${nameForModel(system)} ${value} of 100${stage && `, “${stage}”`}`
    })
    return `${inWords(name)} has ${values.join('; ')}.`
  })
  return [...known, ...(standing.length ? [`(${standing.join(' ')})`] : [])]
}
