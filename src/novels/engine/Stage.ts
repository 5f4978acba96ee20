import { cfImageMobile } from '@/api/images'
import { pause, type Clock } from '@/platform/clock'
import type { GameState, Line } from '../records'
import type { Pictures } from './Pictures'

const positions = ['left', 'center-left', 'center', 'center-right', 'right'] as const
export type Position = (typeof positions)[number]

/** Where as many sprites stand, from left to right. */
const layouts: Position[][] = [
  [],
  ['center'],
  ['center-left', 'center-right'],
  ['left', 'center', 'right'],
  ['left', 'center-left', 'center-right', 'right'],
]
const mostSprites = 4
const leavingTime = 300
/** Nobody waits longer than this for a picture before reading on. */
const patience = 1500

export interface Sprite {
  characterId: string
  emotion: string
  imageUrl: string
  /** What it looked like until now, under the picture that comes. */
  formerUrl?: string
  position: Position
  isLeaving: boolean
  /** The place of its latest line among all that were spoken; 0 before the first. */
  lastSpokeAt: number
}

export interface StageView {
  sprites: Sprite[]
  /** Who has the word. While that is somebody on the stage, the others stand in the dark. */
  speaker: string
  /** Two pictures, one of which shows, so that one can fade into the other. */
  backgrounds: [string, string]
  shown: 0 | 1
  cg?: { url: string; name: string }
}

export const newStageView = (): StageView => ({
  sprites: [],
  speaker: '',
  backgrounds: ['', ''],
  shown: 0,
})

interface Cast {
  view: StageView
  gameState: GameState
  pictures: Pictures
  clock: Clock
  /** A protagonist who sees with the player's eyes is never drawn. */
  isUnseen(characterId: string): boolean
}

/** Everything behind the text: the background, up to four characters, and pictures over it all. */
export class Stage {
  /** The background that was asked for last. */
  background = ''
  /** The one in front of which the characters stand. */
  #castBackground = ''
  #asked = 0
  #spoken = 0

  constructor(readonly cast: Cast) {}

  get #standing() {
    return this.cast.view.sprites.filter(({ isLeaving }) => !isLeaving)
  }

  /** Sets the stage for a line. Resolves when the line can be read. */
  async prepare(line: Line) {
    const { clock } = this.cast
    if (line.backgroundUrl) void this.showBackground(line.backgroundUrl)
    if (this.background !== this.#castBackground) {
      this.#castBackground = this.background
      await this.#clear()
    }
    await Promise.race([this.#giveWordTo(line), pause(clock, patience)])
    const leaving = line.exitCharacters ?? []
    for (const characterId of leaving) await this.#hide(characterId)
    if (leaving.length) this.#arrange(this.#standing)
  }

  async #clear() {
    for (const sprite of this.cast.view.sprites) sprite.isLeaving = true
    if (this.cast.view.sprites.length) await pause(this.cast.clock, leavingTime)
    this.cast.view.sprites = []
  }

  async #giveWordTo({ characterId = '', emotion = 'normal' }: Line) {
    const { view, pictures, isUnseen } = this.cast
    view.speaker = isUnseen(characterId) ? '' : characterId
    if (!view.speaker) return
    const turn = ++this.#spoken
    const here = this.#find(characterId)
    if (here) here.lastSpokeAt = turn
    if (here?.emotion === emotion) return
    const imageUrl = await pictures.sprite(characterId, emotion)
    if (!imageUrl) return
    await pictures.preload(cfImageMobile(imageUrl, 'roleBackgroundLarge'))
    await this.#place({ characterId, emotion, imageUrl, lastSpokeAt: turn })
  }

  #find = (characterId: string) => this.#standing.find((one) => one.characterId === characterId)

  async #place(look: Pick<Sprite, 'characterId' | 'emotion' | 'imageUrl' | 'lastSpokeAt'>) {
    const { view } = this.cast
    const here = this.#find(look.characterId)
    if (here) {
      // A picture that comes late must not take the place of a newer one.
      if (look.lastSpokeAt >= here.lastSpokeAt)
        Object.assign(here, look, { formerUrl: here.imageUrl })
      return
    }
    if (this.#standing.length >= mostSprites) {
      const [longestSilent] = this.#standing.sort((a, b) => a.lastSpokeAt - b.lastSpokeAt)
      await this.#hide(longestSilent!.characterId)
    }
    const others = this.#standing
    const place = layouts[others.length + 1]!.at(-1)!
    this.#arrange(others, others.length + 1)
    view.sprites.push({ ...look, position: place, isLeaving: false })
  }

  /** Keeps the order from left to right. */
  #arrange(sprites: Sprite[], count = sprites.length) {
    const places = layouts[count] ?? []
    const order = (sprite: Sprite) => positions.indexOf(sprite.position)
    sprites
      .sort((one, other) => order(one) - order(other))
      .forEach((sprite, index) => (sprite.position = places[index]!))
  }

  async #hide(characterId: string) {
    const leaving = this.#find(characterId)
    if (!leaving) return
    leaving.isLeaving = true
    await pause(this.cast.clock, leavingTime)
    const { view } = this.cast
    view.sprites = view.sprites.filter((sprite) => sprite !== leaving)
  }

  /** Of two that are asked for, the later one wins, however long each takes. */
  async moveTo(locationId: string | undefined, { atOnce = false } = {}) {
    if (!locationId) return
    const asked = ++this.#asked
    const url = await this.cast.pictures.background(locationId, this.cast.gameState)
    if (!url || asked !== this.#asked) return
    if (atOnce) this.setBackground(url)
    else void this.showBackground(url)
  }

  /** Fades into a picture as soon as it is there. */
  async showBackground(url: string) {
    this.#asked++
    if (url === this.background) return
    const { view, pictures } = this.cast
    this.background = url
    const next = view.shown ? 0 : 1
    view.backgrounds[next] = url
    await pictures.preload(cfImageMobile(url, 'fullscreen'))
    if (url === this.background) view.shown = next
  }

  /** Where play goes on, nothing fades. */
  setBackground(url: string) {
    this.#asked++
    this.background = this.#castBackground = url
    const { view } = this.cast
    view.backgrounds = [url, '']
    view.shown = 0
  }

  showCG({ cgUrl, cgId, cgName = '' }: Pick<Line, 'cgUrl' | 'cgId' | 'cgName'>) {
    const { view, gameState } = this.cast
    if (!cgUrl) return
    view.cg = { url: cgUrl, name: cgName }
    if (cgId && !gameState.unlockedCGs.includes(cgId)) gameState.unlockedCGs.push(cgId)
  }

  closeCG = () => void (this.cast.view.cg = undefined)
}
