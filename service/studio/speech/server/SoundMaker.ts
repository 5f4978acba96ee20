import { createHash, randomUUID } from 'node:crypto'
import { piecesOf } from '@/platform/speech/piecesOf'
import { reasonOf, type Server } from '../../../model/server'
import type { PresetId } from '../../voices/presets'
import { MadeSound } from './MadeSound'
import { listVoices, voiceFor } from './serverVoices'
import { askSpeech } from './speechServer'

export interface Wish {
  text: string
  speaker: PresetId
  lang: string
  speed: number
}

const mostBytes = 64 * 1024 * 1024
/** So many sounds are made at once for all guests together. For each account, one is. */
const mostForGuests = 4
/** Whoever would wait longer hears their device. */
const longestSilence = 20_000
/** Nobody waits for a silent server again so soon. */
const rest = 60_000

/** Has the speech server speak, and keeps what it said for as long as there is room. */
export class SoundMaker {
  /** By name, the oldest first. */
  readonly #sounds = new Map<string, MadeSound>()
  /** So that nobody can tell the names of what others hear. */
  readonly #salt = randomUUID()
  #restsUntil = 0

  find(name: string): MadeSound | undefined {
    const sound = this.#sounds.get(name)
    return sound?.isKept ? sound : undefined
  }

  /** Answers the name of the sound as soon as it is heard; nothing when the device is to speak. */
  async make(server: Server, accountId: string, wish: Wish): Promise<string | undefined> {
    const name = createHash('sha256')
      .update(JSON.stringify([this.#salt, accountId, wish]))
      .digest('hex')
    const sound = this.find(name) ?? this.#begin(server, accountId, wish)
    if (!sound) return
    this.#sounds.set(name, sound)
    return (await sound.isHeard()) ? name : undefined
  }

  #begin(server: Server, accountId: string, wish: Wish): MadeSound | undefined {
    if (Date.now() < this.#restsUntil) return
    const others = [...this.#sounds.values()].filter(
      (sound) => sound.state === 'making' && sound.accountId === accountId,
    )
    if (accountId) others.forEach((sound) => sound.end('left'))
    else if (others.length >= mostForGuests) return
    const sound = new MadeSound(accountId)
    void this.#fill(sound, server, wish)
    return sound
  }

  async #fill(sound: MadeSound, server: Server, { text, speaker, lang, speed }: Wish) {
    const silence = setTimeout(() => {
      this.#restsUntil = Date.now() + rest
      console.warn('The speech server says nothing.')
      sound.end('broken')
    }, longestSilence)
    try {
      const voice = voiceFor(await listVoices(server), speaker, lang)
      for (const input of voice ? piecesOf(text) : [])
        for await (const piece of await askSpeech(server, { input, voice, speed }, sound.signal)) {
          silence.refresh()
          sound.add(piece)
        }
      sound.end(sound.size ? 'whole' : 'broken')
    } catch (error) {
      if (!sound.signal.aborted) console.warn(`The speech server failed: ${reasonOf(error)}.`)
      sound.end('broken')
    } finally {
      clearTimeout(silence)
      this.#makeRoom()
    }
  }

  /** Nobody finds what broke off, and the oldest sounds go first. */
  #makeRoom() {
    let size = [...this.#sounds.values()].reduce((sum, sound) => sum + sound.size, 0)
    for (const [name, sound] of this.#sounds) {
      if (sound.isKept && size <= mostBytes) continue
      this.#sounds.delete(name)
      size -= sound.size
    }
  }
}
