import { describedPlaces } from '../../../roles/replyExample'
import { Unwrapper } from '../../../model/reply/Unwrapper'
import { formOf } from '../prompt/forms'
import { namesIn } from '../prompt/names'
import { asidesIn } from '../prompt/prompt'
import type { Prompt } from '../prompt/section'
import { loreInBrackets } from '../prompt/repeatedLore'
import type { Task } from '../writer'
import { BlockKeeper } from './BlockKeeper'
import { OwnWords } from './OwnWords'
import { Secrets } from './Secrets'
import { Stars } from './Stars'

/** 守灯人·梅 is 守灯人, too. Other parts of a name can be somebody else’s, or words of the story. */
function ownNames(task: Task): string[] {
  const { name } = namesIn(task)
  return [name, ...name.split('·')].map((one) => one.trim()).filter(Boolean)
}

/** Takes what a model writes, and returns what of it is to be shown and stored. */
export class ReplyReader {
  /** What a text passes, one after the other, before the blocks of mods are taken out. */
  readonly #steps: { take(text: string): string; end(isWhole: boolean): string }[]
  readonly #secrets = new Secrets()
  readonly #blocks: BlockKeeper

  constructor(task: Task, prompt: Prompt) {
    const isMarkup = formOf(task) !== 'text'
    const asides = [
      ...asidesIn(prompt),
      ...loreInBrackets(task.lore ?? []),
      ...(isMarkup ? describedPlaces : []),
    ]
    const words = new OwnWords({ names: ownNames(task), asides })
    this.#steps = isMarkup ? [new Unwrapper(), words, this.#secrets, new Stars()] : [words]
    this.#blocks = new BlockKeeper(task)
  }

  /** What the reply keeps from its reader, once it has ended. */
  get secret(): string | undefined {
    return this.#secrets.found
  }

  take(piece: string): string {
    return this.#blocks.take(this.#steps.reduce((text, step) => step.take(text), piece))
  }

  /** The rest, with what a whole reply has below it. */
  end(isWhole: boolean): string {
    const rest = this.#steps.reduce((text, step) => step.take(text) + step.end(isWhole), '')
    return this.#blocks.take(rest) + this.#blocks.end(isWhole)
  }
}
