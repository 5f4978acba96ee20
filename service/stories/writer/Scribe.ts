import { wordsIn } from '../../frame/words'
import { nameInFront } from '../../model/reply/namesInFront'
import type { CastRole } from '../premise'
import { namesIn } from './namesIn'
import { outcomeIn } from './outcomeIn'
import { isRemark } from './storyPrompt'
import type { StoryPen, StoryTask } from './storyWriter'

/** What follows from a turn is JSON behind a divider. Some models draw another one, or none. */
const outcomeBegins = /^\s*(?:`{3,}\w*\s*)?(?:={3,}\s*[{[`]|\{|\[\s*\{)/
/** Asked for “=== and the record”, some write that word, too. */
const divider = /^\s*={3}[\s=]*(?:(?:record|json)[\s=:]*)?$/i
/** Some draw it right behind their last words. A heading, as in “=== Log ===”, is none. */
const dividerBehind = /(?<!=)={3,}\s*[{[`]/
/**
 * A line that tells nothing, or nothing yet. Fences stand around a screen, a letter, the record or
 * the whole turn.
 */
const saysNothing = /^(?:\s*`{3,}\w*\s*|[\s=`[*_~#+|─-╿–—-]*)$/
/** A bold name has these around it, and the colon within or behind them. */
const lengthOfSigns = 7

/** Puts what a model writes on paper: every line is a message of its own. */
export class Scribe {
  #line = ''
  /** The line stands on paper as far as it has come. */
  #isBegun = false
  /** The end of what was written, as long as it may be a divider. */
  #held = ''
  #rest?: string
  /** Their name stood in a line of its own, and what they say follows. */
  #named?: CastRole
  #hasWritten = false
  readonly #longestName: number
  readonly #cast: { role: CastRole; inFront: RegExp }[]

  constructor(
    readonly task: StoryTask,
    readonly pen: StoryPen,
  ) {
    const names = task.premise.cast.map((role) => this.#nameOf(role).length)
    this.#longestName = Math.max(0, ...names) + lengthOfSigns
    this.#cast = namesIn(task)
      .filter(({ role }) => this.#nameOf(role))
      .map(({ role, names }) => ({ role, inFront: nameInFront(names) }))
  }

  take(text: string) {
    for (const part of text.split(/(\n)/)) {
      if (this.#rest !== undefined) this.#rest += part
      else if (part === '\n') this.#endLine()
      else this.#grow(part)
    }
  }

  finish() {
    if (this.#rest === undefined) this.#endLine()
    if (this.#hasWritten) this.pen.finish(outcomeIn(this.#rest ?? '', this.task))
    else this.pen.fail()
  }

  #endLine() {
    if (divider.test(this.#line)) this.#rest = ''
    else if (!this.#isBegun && !saysNothing.test(this.#line) && !this.#isRemark()) {
      const speech = this.#speech()
      if (speech && !speech.said) this.#named = speech.role
      else this.#begin()
    }
    if (this.#held.includes('===') && !/^\s*=/.test(this.#line)) this.#rest = ''
    else if (this.#held.trim()) this.pen.write(this.#held.trimEnd())
    this.#line = ''
    this.#held = ''
    this.#isBegun = false
  }

  #isRemark = () => isRemark(this.#line.trim(), this.task)

  #grow(part: string) {
    if (this.#isBegun) return this.#write(part)
    this.#line += part
    if (outcomeBegins.test(this.#line)) this.#rest = this.#line
    // A line in brackets may be a remark, and one with === a heading: only its end tells.
    else if (saysNothing.test(this.#line) || /^\s*(?:[(（]|={3})/.test(this.#line)) return
    // While it is no longer than a name, it may still turn out to be somebody’s speech.
    else if (this.#line.length > this.#longestName || this.#speech()?.said) this.#begin()
  }

  #begin() {
    const speech = this.#speech()
    const role = speech?.role ?? this.#named
    this.#named = undefined
    this.#isBegun = true
    this.#hasWritten = true
    this.pen.begin(
      role
        ? { type: 'dialogue', roleId: role.roleId, speaker: this.#nameOf(role) }
        : { type: 'narration' },
    )
    this.#write(speech?.said ?? this.#line.trimStart())
  }

  #write(part: string) {
    const text = this.#held + part
    const end = text.search(dividerBehind)
    const told = end < 0 ? text : text.slice(0, end)
    const length = /^.*[^\s=]/s.exec(told)?.[0].length ?? 0
    if (length) this.pen.write(text.slice(0, length))
    this.#held = end < 0 ? text.slice(length) : ''
    if (end >= 0) this.#rest = text.slice(end)
  }

  #nameOf = ({ name }: CastRole) => wordsIn(this.task.language, name)

  #speech() {
    const line = this.#line.trimStart()
    for (const { role, inFront } of this.#cast) {
      const [name] = inFront.exec(line) ?? []
      if (name) return { role, said: line.slice(name.length) }
    }
    return undefined
  }
}
