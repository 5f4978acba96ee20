import { BlockKeeper } from '../BlockKeeper'
import { describedPlaces, formOf } from '../forms'
import { namesIn } from '../names'
import { asidesIn } from '../prompt'
import type { Prompt } from '../section'
import { loreInBrackets } from '../repeatedLore'
import type { Task } from '../writer'
import { OwnWords } from './OwnWords'
import { Unwrapper } from './Unwrapper'

/** 守灯人·梅 is 守灯人, too. Other parts of a name can be somebody else’s, or words of the story. */
function ownNames(task: Task): string[] {
  const { name } = namesIn(task)
  return [name, ...name.split('·')].map((one) => one.trim()).filter(Boolean)
}

/** Lets of what a model writes only that through which is to be shown and stored. */
export class ReplyReader {
  readonly #wrapping?: Unwrapper
  readonly #words: OwnWords
  readonly #blocks: BlockKeeper

  constructor(task: Task, prompt: Prompt) {
    this.#blocks = new BlockKeeper(task)
    const asides = [
      ...asidesIn(prompt),
      ...loreInBrackets(task.lore ?? []),
      ...describedPlaces(task),
    ]
    this.#words = new OwnWords({ names: ownNames(task), asides })
    if (formOf(task) !== 'text') this.#wrapping = new Unwrapper()
  }

  take(piece: string): string {
    return this.#pass(this.#wrapping ? this.#wrapping.take(piece) : piece)
  }

  /** The rest, with what a whole reply has below it. */
  end(isWhole: boolean): string {
    const rest = this.#pass(this.#wrapping?.end() ?? '')
    return rest + this.#blocks.take(this.#words.end()) + this.#blocks.end(isWhole)
  }

  #pass = (text: string) => this.#blocks.take(this.#words.take(text))
}
