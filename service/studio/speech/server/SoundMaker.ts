import { createHash, randomUUID } from 'node:crypto'
import { piecesOf } from '@/platform/speech/piecesOf'
import { timeToSay } from '@/platform/speech/timeToSay'
import { reasonOf, type Server } from '../../../model/server'
import type { PresetId } from '../../voices/presets'
import { MadeSound } from './MadeSound'
import { forgetVoices, listVoices, voiceFor } from './serverVoices'
import { askSpeech } from './speechServer'
import { SpeechQueue } from './SpeechQueue'

export interface Wish {
  text: string
  speaker: PresetId
  lang: string
  speed: number
}

const mostBytes = 64 * 1024 * 1024
/** A server that had its turn and says nothing for so long is left alone. */
const longestSilence = 20_000
const rest = 60_000
/** Some servers never end. */
const longestPiece = 60_000

/** Has the speech server speak, and keeps what it said for as long as there is room. */
export class SoundMaker {
  /** By name, the oldest first. */
  readonly #sounds = new Map<string, MadeSound>()
  /** Makes names that nobody can guess: whoever knows the name of a sound can hear it. */
  readonly #salt = randomUUID()
  readonly #queue = new SpeechQueue()
  #restsUntil = 0

  find(name: string): MadeSound | undefined {
    const sound = this.#sounds.get(name)
    return sound?.state === 'broken' ? undefined : sound
  }

  /**
   * Answers the name of a sound once it is heard, or nothing was made: then the name leads nowhere, the
   * device speaks, and the next tap asks anew.
   */
  async make(server: Server, accountId: string, wish: Wish): Promise<string> {
    const name = createHash('sha256')
      .update(JSON.stringify([this.#salt, accountId, wish]))
      .digest('hex')
    let sound = this.find(name)
    if (!sound) {
      if (Date.now() < this.#restsUntil) return name
      this.#sounds.set(name, (sound = new MadeSound(accountId)))
      void this.#fill(sound, server, wish)
    }
    this.#queue.overtake(sound)
    await sound.begins()
    return name
  }

  async #fill(sound: MadeSound, server: Server, wish: Wish) {
    const voice = listVoices(server).then((voices) => voiceFor(voices, wish.speaker, wish.lang))
    const giveUp = () => sound.end('broken')
    // If the server has no voice for this, the device speaks at once, and nobody waits for a turn.
    void voice.then((found) => found ?? giveUp(), giveUp)
    if (await this.#queue.wait(sound)) {
      const silence = setTimeout(() => {
        this.#restsUntil = Date.now() + rest
        console.warn('The speech server says nothing.')
        sound.end('broken')
      }, longestSilence)
      void sound.begins().then(() => clearTimeout(silence))
      const saying = voice.then((found) => this.#say(sound, server, wish, found))
      await saying.catch((error: unknown) => {
        // It may have other voices by now.
        forgetVoices(server)
        console.warn(`The speech server failed: ${reasonOf(error)}.`)
      })
    }
    sound.end('broken')
    this.#queue.end(sound)
    this.#makeRoom()
  }

  async #say(sound: MadeSound, server: Server, { text, speed }: Wish, voice?: string) {
    for (const input of piecesOf(text)) {
      // Servers finish what they were asked, whoever still waits: so nothing of it is aborted.
      if (sound.isOvertaken || sound.state !== 'making') return
      const begin = Date.now()
      const line = { input, voice, speed }
      for await (const piece of await askSpeech(server, line, AbortSignal.timeout(longestPiece)))
        sound.add(piece)
      sound.speed = (timeToSay(input) * 1000) / speed / (Date.now() - begin)
      this.#queue.changed()
    }
    if (sound.size) sound.end('whole')
  }

  /** Nobody finds what broke off, and the oldest sounds go first. */
  #makeRoom() {
    let size = [...this.#sounds.values()].reduce((sum, sound) => sum + sound.size, 0)
    for (const [name, sound] of this.#sounds) {
      if (sound.state !== 'broken' && size <= mostBytes) continue
      this.#sounds.delete(name)
      size -= sound.size
    }
  }
}
