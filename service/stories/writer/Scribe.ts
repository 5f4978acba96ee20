import { wordsIn } from '../../frame/words'
import type { CastRole } from '../premise'
import { outcomeIn } from './outcomeIn'
import { isRemark } from './storyPrompt'
import type { StoryPen, StoryTask } from './storyWriter'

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
  /** The end of what was written, as long as it may be a divider. */
  #held = ''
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
    if (this.#hasWritten) this.pen.finish(outcomeIn(this.#rest ?? '', this.task))
    else this.pen.fail()
  }

  /** Some models put the whole turn into a fence. */
  #isOpeningFence = () => !this.#hasWritten && /^\s*`{3}/.test(this.#line)

  #endLine() {
    if (this.#isOpeningFence() || isRemark(this.#line.trim(), this.task)) this.#line = ''
    if (outcomeBegins.test(this.#line)) this.#rest = ''
    else if (!this.#isBegun && !onlySigns.test(this.#line)) this.#begin()
    if (this.#held.trim()) this.pen.write(this.#held.trimEnd())
    this.#line = ''
    this.#held = ''
    this.#isBegun = false
  }

  #grow(part: string) {
    this.#line += part
    if (this.#isBegun) this.#write(part)
    else if (onlySigns.test(this.#line) || this.#isOpeningFence()) return
    // Its end tells whether it is a remark.
    else if (/^\s*[(（]/.test(this.#line)) return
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
      this.#write(said)
    } else {
      this.pen.begin({ type: 'narration' })
      this.#write(this.#line.trimStart())
    }
  }

  /** Some models draw the divider right behind their last words. */
  #write(part: string) {
    const text = this.#held + part
    const [told = ''] = text.split('===', 1)
    const length = /^.*[^\s=]/s.exec(told)?.[0].length ?? 0
    if (length) this.pen.write(text.slice(0, length))
    const hasEnded = told !== text
    this.#held = hasEnded ? '' : text.slice(length)
    if (hasEnded) this.#rest = text.slice(told.length)
  }

  #nameOf = ({ name }: CastRole) => wordsIn(this.task.language, name)

  #speech() {
    for (const role of this.task.premise.cast) {
      const said = saidBy(this.#nameOf(role), this.#line)
      if (said !== undefined) return { role, said }
    }
    return undefined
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
