import { BlockKeeper } from '../BlockKeeper'
import { formOf } from '../forms'
import { namesIn } from '../names'
import { asidesIn, type Prompt } from '../prompt'
import { isGame } from '../rules'
import type { Task } from '../writer'
import { OwnWords } from './OwnWords'
import { Unwrapper } from './Unwrapper'

/** Many models were taught to call the user so. */
const user = ['User', '{{user}}', '用户', '用戶', 'ユーザー', '사용자']

/** Lantern Mei is Mei, too. But what a game is called can be a word of the game: "Dare: …" */
function ownNames(task: Task): string[] {
  const { name } = namesIn(task)
  return isGame(task) ? [name] : [name, ...name.split(/[^\p{L}\p{M}\p{N}]+|の/u)].filter(Boolean)
}

/** Lets of what a model writes only that through which is to be shown and stored. */
export class ReplyReader {
  readonly #wrapping?: Unwrapper
  readonly #words?: OwnWords
  readonly #blocks: BlockKeeper

  constructor(task: Task, prompt: Prompt) {
    this.#blocks = new BlockKeeper(task)
    // A recap speaks of everybody.
    if (task.isRecap) return
    const names = ownNames(task)
    const isOwn = (name: string) => names.some((one) => one.toLowerCase() === name.toLowerCase())
    const users = [...user, task.userName.trim()].filter((name) => name && !isOwn(name))
    const hasMarkup = formOf(task) !== 'text'
    this.#words = new OwnWords({ names, users, asides: asidesIn(prompt), hasMarkup })
    if (hasMarkup) this.#wrapping = new Unwrapper()
  }

  get hasEnded() {
    return this.#words?.hasEnded === true
  }

  take(piece: string): string {
    return this.#pass(this.#wrapping ? this.#wrapping.take(piece) : piece)
  }

  /** The rest, with what a whole reply has below it. */
  end(isWhole: boolean): string {
    const rest = this.#pass(this.#wrapping?.end() ?? '')
    return rest + this.#blocks.take(this.#words?.end() ?? '') + this.#blocks.end(isWhole)
  }

  #pass = (text: string) => this.#blocks.take(this.#words ? this.#words.take(text) : text)
}
