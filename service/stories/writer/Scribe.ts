import { isRecord } from '../../frame/fields'
import { wordsIn } from '../../frame/words'
import { findJson } from '../../model/json'
import { textsIn } from '../../model/texts'
import type { CastRole } from '../premise'
import { keyOfStat } from '../stats'
import type { Suggested } from '../turn'
import type { Outcome, StoryPen, StoryTask } from './storyWriter'
import { usualSuggestions } from './suggestions'

/** What follows from a turn is JSON behind a divider. Some models draw another one, or none. */
const outcomeBegins = /^\s*(?:={3}|`{3}|\{|\[\s*\{)/
/** A line that tells nothing, or nothing yet. */
const onlySigns = /^[\s=`[*_~#–—-]*$/
/** A bold name has these around it, and the colon within or behind them. */
const lengthOfSigns = 7

/** Puts what a model writes on paper: every line is a message of its own. */
export class Scribe {
  #line = ''
  /** The line stands on paper as far as it has come. */
  #isBegun = false
  #rest?: string
  #hasWritten = false
  readonly #longestName: number

  constructor(
    readonly task: StoryTask,
    readonly pen: StoryPen,
  ) {
    const names = task.premise.cast.map((role) => this.#nameOf(role).length)
    this.#longestName = Math.max(0, ...names) + lengthOfSigns
  }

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

  /** Some models put the whole turn into a fence. */
  #isOpeningFence = () => !this.#hasWritten && /^\s*`{3}/.test(this.#line)

  #endLine() {
    if (this.#isOpeningFence()) this.#line = ''
    if (outcomeBegins.test(this.#line)) this.#rest = ''
    else if (!this.#isBegun && !onlySigns.test(this.#line)) this.#begin()
    this.#line = ''
    this.#isBegun = false
  }

  #grow(part: string) {
    this.#line += part
    if (this.#isBegun) this.pen.write(part)
    else if (onlySigns.test(this.#line) || this.#isOpeningFence()) return
    else if (outcomeBegins.test(this.#line)) {
      this.#rest = this.#line
      this.#line = ''
    }
    // Until it is long enough, it may still turn out to be somebody's.
    else if (this.#line.length > this.#longestName || this.#speech()?.said) this.#begin()
  }

  #begin() {
    const speech = this.#speech()
    this.#isBegun = true
    this.#hasWritten = true
    if (speech) {
      const { role, said } = speech
      this.pen.begin({ type: 'dialogue', roleId: role.roleId, speaker: this.#nameOf(role) })
      this.pen.write(said)
    } else {
      this.pen.begin({ type: 'narration' })
      this.pen.write(this.#line.trimStart())
    }
  }

  #nameOf = ({ name }: CastRole) => wordsIn(this.task.language, name)

  #speech() {
    for (const role of this.task.premise.cast) {
      const said = saidBy(this.#nameOf(role), this.#line)
      if (said !== undefined) return { role, said }
    }
    return undefined
  }

  /** A model that forgot it leaves the story as it was, and the reader with the usual suggestions. */
  #outcome(): Outcome {
    const read = findJson(this.#rest ?? '')
    const { suggestions, changes, goalReached } = isRecord(read) ? read : {}
    const { language, premise, earlier } = this.task
    const { cast, statSystems, storyGoal } = premise
    const suggested = suggestedIn(suggestions)
    const isNamed = (known: string, name: unknown) =>
      typeof name === 'string' && name.trim().toLowerCase() === known.toLowerCase()
    const wasReached = earlier.some((turn) => turn.isGoalReached)
    return {
      // An empty list would be copied from then on.
      suggestions: suggested.length
        ? suggested
        : usualSuggestions(language, earlier.length + 1, cast[0]),
      changes: recordsIn(changes).flatMap(({ name, stat, by }) => {
        const role = cast.find((one) => isNamed(this.#nameOf(one), name))
        const system = statSystems.find((one) =>
          [keyOfStat(one), wordsIn(language, one.name)].some((key) => isNamed(key, stat)),
        )
        if (!role || !system || typeof by !== 'number') return []
        const { roleId } = role
        return { roleId, stat: keyOfStat(system), by: Math.max(-15, Math.min(15, by)) }
      }),
      isGoalReached: goalReached === true && !wasReached && !!storyGoal,
    }
  }
}

/** "Name: …", "**Name**: …" or "**Name:** …" */
function saidBy(name: string, line: string): string | undefined {
  const [before, signs] = /^\s*([*_]*)/.exec(line)!
  const rest = line.slice(before.length)
  if (!name || !rest.startsWith(name)) return undefined
  const after = rest.slice(name.length).trimStart()
  const colon = [':', '：']
    .flatMap((one) => [signs + one, one + signs])
    .find((one) => after.startsWith(one))
  return colon && after.slice(colon.length).trimStart()
}

/** Records with a text and its kind, plain texts, or the texts by their kinds. */
function suggestedIn(value: unknown): Suggested[] {
  const rows = isRecord(value)
    ? Object.entries(value).flatMap(([kind, texts]) =>
        textsIn(texts).map((text) => ({ text, kind })),
      )
    : [value].flat()
  return rows.flatMap((row) => {
    const kind = isRecord(row) ? row.kind : undefined
    return textsIn([row]).map((text) => ({ text, kind: isKind(kind) ? kind : 'do' }))
  })
}

const kinds = ['do', 'ask', 'wait', 'feel']
const isKind = (kind: unknown): kind is Suggested['kind'] => kinds.includes(kind as string)

const recordsIn = (value: unknown) => (Array.isArray(value) ? value.filter(isRecord) : [])
