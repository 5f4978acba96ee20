import { isRecord } from '../../frame/fields'
import { wordsIn, type Words } from '../../frame/words'
import { openingLinesFor } from '../openingLines'
import type { CastRole } from '../premise'
import { keyOfStat, stageAt } from '../stats'
import type { StoryTurn } from '../turn'
import { streamAnswer } from '../../model/answer'
import { firstRead } from '../../model/firstRead'
import { findJson } from '../../model/json'
import type { LanguageModel, Line } from '../../model/languageModel'
import type { Suggested } from '../turn'
import type { Outcome, StoryPen, StoryTask, StoryWriter } from './storyWriter'

const languages = {
  en: 'English',
  'zh-Hans': 'Simplified Chinese',
  'zh-Hant': 'Traditional Chinese',
  ja: 'Japanese',
  ko: 'Korean',
}

/** Parts the prose from what follows from it. */
const divider = '==='

/** Has a language model write the turns. */
export const modelStoryWriter =
  (model: LanguageModel): StoryWriter =>
  (task, pen) => {
    const request = new AbortController()
    write(model, task, pen, request.signal).catch((error) => {
      if (request.signal.aborted) return
      console.error('A turn of a story failed', error)
      pen.fail()
    })
    return () => request.abort()
  }

async function write(model: LanguageModel, task: StoryTask, pen: StoryPen, signal: AbortSignal) {
  const scribe = new Scribe(task, pen)
  const messages = conversationOf(task)
  const question = { system: systemOf(task), messages, signal, isFinal: true }
  for await (const { text = '' } of streamAnswer(model, question)) {
    if (signal.aborted) return
    scribe.take(text)
  }
  if (!signal.aborted) scribe.finish()
}

function systemOf({ premise, stats, lore, language }: StoryTask): string {
  const inWords = (words: Words) => wordsIn(language, words)
  const told = (name: string, words: Words) => (inWords(words) ? `${name}: ${inWords(words)}` : '')
  const roles = premise.cast.map((role) =>
    [
      `- ${inWords(role.name)}: ${inWords(role.description)}`,
      told('  wants', role.goal),
      told('  hides from the reader', role.secret),
      told('  ties', role.relationships),
      ...premise.statSystems.map((system) => {
        const value = stats[role.roleId]?.[keyOfStat(system)] ?? 0
        return `  ${keyOfStat(system)}: ${value} of 100, "${inWords(system.stages[stageAt(system, value)] ?? '')}"`
      }),
    ]
      .filter(Boolean)
      .join('\n'),
  )
  return [
    `You tell an interactive story in ${languages[language]}. The reader is its protagonist: never speak or decide for them.`,
    told('Title', premise.title),
    told('Setting', premise.description),
    told('The reader plays', premise.protagonistSetting),
    told('Steer towards this goal', premise.storyGoal),
    ...lore.map(({ name, content }) => told(inWords(name), content)),
    `Cast:\n${roles.join('\n')}`,
    `Write 3 to 6 short paragraphs, each on one line: narration as it is, speech as "Name: what they say", without quotation marks or Markdown.`,
    `Then a line "${divider}" and one JSON object: {"suggestions": [{"text": "what the reader could do", "kind": "do|ask|wait|feel"}], "changes": [{"name": "of the cast", "stat": "as named above", "by": -15 to 15}], "goalReached": false}. Give 3 or 4 suggestions.`,
  ].join('\n')
}

/** As many turns as are read again. */
const longestMemory = 30

function conversationOf({ premise, earlier, input, language }: StoryTask): Line[] {
  const opening = openingLinesFor(language, premise.opening)
    .map((line) => (line.type === 'dialogue' ? `${line.characterName}: ${line.text}` : line.text))
    .join('\n')
  const first = firstRead(
    earlier.map(() => 1),
    { tokens: longestMemory },
  )
  return [
    ...(opening ? [{ role: 'assistant', content: opening } as const] : []),
    ...earlier.slice(first).flatMap((turn): Line[] => [
      { role: 'user', content: turn.input || 'Begin the story.' },
      { role: 'assistant', content: proseOf(turn) },
    ]),
    { role: 'user', content: input || 'Begin the story.' },
  ]
}

const proseOf = ({ items }: StoryTurn) =>
  items
    .map(
      (item) => ('speaker' in item && item.speaker ? `${item.speaker}: ` : '') + (item.text ?? ''),
    )
    .join('\n')

/** Puts what a model writes on paper: every line is a message of its own. */
class Scribe {
  #line = ''
  /** The line stands on paper as far as it has come. */
  #isBegun = false
  #rest?: string
  #hasWritten = false

  constructor(
    readonly task: StoryTask,
    readonly pen: StoryPen,
  ) {}

  take(text: string) {
    for (const part of text.split(/(\n)/)) {
      if (this.#rest !== undefined) this.#rest += part
      else if (part === '\n') this.#endLine()
      else this.#grow(part)
    }
  }

  finish() {
    this.#endLine()
    if (this.#hasWritten) this.pen.finish(this.#outcome())
    else this.pen.fail()
  }

  #endLine() {
    if (this.#isDivider) this.#rest = ''
    else if (this.#line.trim() && !this.#isBegun) this.#begin()
    this.#line = ''
    this.#isBegun = false
  }

  #grow(part: string) {
    this.#line += part
    if (this.#isBegun) this.pen.write(part)
    // Until it is long enough, it may still turn out to be somebody's.
    else if (this.#isDivider) return
    else if (this.#line.length > this.#longestName || this.#speaker()) this.#begin()
  }

  #begin() {
    const line = this.#line.trimStart()
    const role = this.#speaker()
    this.#isBegun = true
    this.#hasWritten = true
    if (!role) this.pen.begin({ type: 'narration' })
    else this.pen.begin({ type: 'dialogue', roleId: role.roleId, speaker: this.#nameOf(role) })
    this.pen.write(role ? line.slice(this.#nameOf(role).length + 1).trimStart() : line)
  }

  get #isDivider() {
    return /^\s*===/.test(this.#line)
  }

  #nameOf = ({ name }: CastRole) => wordsIn(this.task.language, name)

  get #longestName() {
    return Math.max(...this.task.premise.cast.map((role) => this.#nameOf(role).length), 3) + 1
  }

  #speaker(): CastRole | undefined {
    const line = this.#line.trimStart()
    return this.task.premise.cast.find((role) =>
      [':', '：'].some((colon) => line.startsWith(this.#nameOf(role) + colon)),
    )
  }

  /** A model that forgot it leaves the story as it was. */
  #outcome(): Outcome {
    const { suggestions, changes, goalReached } = readRecord(this.#rest)
    const { cast, storyGoal } = this.task.premise
    const wasReached = this.task.earlier.some((turn) => turn.isGoalReached)
    return {
      suggestions: recordsIn(suggestions).flatMap(({ text, kind }) =>
        typeof text === 'string' ? { text, kind: isKind(kind) ? kind : 'do' } : [],
      ),
      changes: recordsIn(changes).flatMap(({ name, stat, by }) => {
        const role = cast.find((one) => this.#nameOf(one) === name)
        const isChange = role && typeof stat === 'string' && typeof by === 'number'
        return isChange ? { roleId: role.roleId, stat, by: Math.max(-15, Math.min(15, by)) } : []
      }),
      isGoalReached: goalReached === true && !wasReached && !!storyGoal,
    }
  }
}

const kinds = ['do', 'ask', 'wait', 'feel']
const isKind = (kind: unknown): kind is Suggested['kind'] => kinds.includes(kind as string)

const recordsIn = (value: unknown) => (Array.isArray(value) ? value.filter(isRecord) : [])

function readRecord(text = ''): Record<string, unknown> {
  const read = findJson(text)
  return isRecord(read) ? read : {}
}
