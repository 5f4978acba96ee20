import { t } from '@/i18n'
import type { EndingScene, Line } from '../records'
import { entryOf } from './Log'
import { charactersOf, type Script } from './lines'
import type { Play } from './Play'

const typingPace = 50
const shortestRead = 2500
const readingPace = 80

/** Shows the lines of a script one after the other. */
export class Playback {
  script: Script = { kind: 'turn', lines: [] }
  /** The line that is shown; -1 before the first. */
  at = -1
  /** The turn that the script belongs to; absent before the first turn. */
  turn?: number
  ending?: EndingScene
  /** A picture of an older turn, which waits for the line that asks for one. */
  pendingCG?: Pick<Line, 'cgUrl' | 'cgId' | 'cgName'>
  #isLogged = false
  /** A line that is still on its way to the stage belongs to the script that it came with. */
  #scripts = 0
  #stopTyping = () => {}
  #stopWaiting = () => {}

  constructor(readonly play: Play) {}

  get #view() {
    return this.play.view
  }

  /** A script without lines gets them while it is played. */
  begin(script: Script, turn?: number) {
    this.stop()
    this.#scripts++
    this.script = script
    this.turn = turn
    this.at = -1
    this.ending = undefined
    this.pendingCG = undefined
    this.#isLogged = false
  }

  /** More lines of the turn. Whoever waits for them reads on at once. */
  async add(lines: Line[]) {
    this.script.lines.push(...lines)
    void this.play.game.pictures.warm(lines)
    if (!lines.length) return
    if (this.isWaiting) await this.show(this.at + 1)
  }

  /** Nothing is left to read, and the player has asked for more. */
  get isWaiting() {
    const { wait } = this.#view
    return wait.for === 'batch' || wait.for === 'turn'
  }

  async show(index: number) {
    const { stage } = this.play
    const line = this.script.lines[index]
    if (!line) return this.endScript()
    this.at = index
    this.#view.wait = { for: 'line' }
    if (this.script.kind === 'opening') void stage.moveTo(line.locationId)
    else {
      const scripts = this.#scripts
      await stage.prepare(line)
      if (scripts !== this.#scripts) return
    }
    this.#view.line = this.#shown(line)
    this.#type(line.text ?? '')
    if (this.script.kind === 'turn')
      this.play.log.add(this.turn, { ...entryOf(line), characterName: nameOf(line) })
    if (line.showCGAfter) this.#showPicture(line)
  }

  #shown(line: Line) {
    const { characterId = '', characterName = '', text = '' } = line
    if (this.script.kind === 'opening')
      return { kind: 'opening' as const, characterId, characterName: nameOf(line), text }
    const kind = characterId ? ('dialogue' as const) : ('narration' as const)
    return { kind, characterId, characterName, text }
  }

  #showPicture(line: Line) {
    if (line.cgUrl || line.cgId) return this.play.stage.showCG(line)
    if (this.pendingCG) this.play.stage.showCG(this.pendingCG)
    this.pendingCG = undefined
  }

  #type(text: string) {
    this.stop()
    const characters = charactersOf(text)
    let typed = 0
    this.#view.typed = ''
    this.#view.wait = { for: 'typing' }
    const next = () => {
      if (typed === characters.length) return this.finishLine()
      this.#view.typed += characters[typed++]
      this.#stopTyping = this.play.clock.after(typingPace, next)
    }
    this.#stopTyping = this.play.clock.after(typingPace, next)
  }

  finishLine() {
    this.#stopTyping()
    this.#view.typed = this.#view.line?.text ?? ''
    this.#view.wait = { for: 'tap' }
    this.readOnAlone()
  }

  /** With auto-play, the next tap comes by itself once the line can have been read. */
  readOnAlone() {
    this.#stopWaiting()
    const { view, isCovered } = this.play.game
    if (!view.autoPlay || isCovered() || this.#view.wait.for !== 'tap') return
    const time = Math.max(shortestRead, readingPace * (this.#view.line?.text.length ?? 0))
    this.#stopWaiting = this.play.clock.after(Math.round(time / view.autoPlay), () => {
      if (view.autoPlay && !isCovered() && this.#view.wait.for === 'tap') this.play.tap()
    })
  }

  next() {
    if (this.at + 1 < this.script.lines.length) return this.show(this.at + 1)
    if (this.play.turns.isWriting) return void (this.#view.wait = { for: 'batch' })
    return this.endScript()
  }

  /** All has been read: the story ends, asks the player, or goes on. */
  endScript() {
    if (this.script.kind !== 'turn' && !this.#isLogged)
      this.play.log.add(this.turn, ...entriesOf(this.script))
    this.#isLogged = true
    const { ending } = this
    if (ending?.isEnding) {
      this.play.stage.closeCG()
      const { endingImage: image = '', endingText: text = '' } = ending
      this.#view.wait = { for: 'ending', image, text }
      if (!image) void this.play.game.finish()
    } else if (this.play.choices.length)
      this.#view.wait = { for: 'choice', choices: this.play.choices }
    else void this.play.prefetch.proceed()
  }

  stop() {
    this.#stopTyping()
    this.#stopWaiting()
  }
}

const nameOf = ({ characterId, characterName }: Line) =>
  characterName || (characterId ? '' : t('galgame.player.narration.default'))

function entriesOf({ kind, lines }: Script) {
  if (kind === 'opening')
    return lines.map((line) => ({ ...entryOf(line), characterName: nameOf(line) }))
  const [first] = lines
  if (!first) return []
  return [{ ...entryOf(first), text: lines.map(({ text }) => text).join('\n') }]
}
