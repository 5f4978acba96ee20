/*
 * Finds the image URLs for characters, places and CGs through the client in the surroundings, and
 * loads pictures ahead of need. Requests under way are shared as promises, so callers that come at
 * the same moment cause one request. A lookup that fails is logged and gives an empty result
 * instead of rejecting, so a missing picture doesn't stop the story. Incoming lines go through
 * warm, while stored lines go through enrich, which fills in their URLs from the location and CG
 * lists.
 */
import { cfImageMobile } from '@/api/images'
import { NovelError } from '../client'
import type { GameState, Line, Location } from '../records'
import type { Surroundings } from './surroundings'

interface CachedSprite {
  /** Null: the character has none for this emotion. */
  data: { imageUrl: string } | null
  cachedAt: number
}

const storageKey = 'sprite_cache'
const spriteLifetime = 2 * 3600_000

/** Where a novel's pictures are. Each is asked for once, and sprites also outlive the app. */
export class Pictures {
  readonly #sprites: Map<string, CachedSprite>
  /**
   * Requests under way, by the same key as the sprites. An entry goes when its request settles, so
   * a failed one can be tried again.
   */
  readonly #asked = new Map<string, Promise<string | undefined>>()
  #locations?: Promise<Location[]>
  #cgs?: Promise<Map<string, { cgUrl: string; cgName: string }>>

  constructor(
    readonly projectId: string,
    readonly surroundings: Surroundings,
  ) {
    const stored = surroundings.storage.get(storageKey) ?? {}
    // Entries are taken over whatever their age; sprite() checks that before it uses one.
    this.#sprites = new Map(Object.entries(stored as Record<string, CachedSprite>))
  }

  /** The picture of a character, or nothing when it has none or can't be had now. */
  sprite(characterId: string, emotion = 'normal'): Promise<string | undefined> {
    const key = `${characterId}:${emotion}`
    const cached = this.#sprites.get(key)
    // A fresh entry with null data also answers here, with undefined, so the service isn't asked
    // again for a sprite it doesn't have.
    if (cached && this.#isFresh(cached)) return Promise.resolve(cached.data?.imageUrl)
    const known = this.#asked.get(key)
    if (known) return known
    const asked = this.#askForSprite(characterId, emotion).finally(() => this.#asked.delete(key))
    this.#asked.set(key, asked)
    return asked
  }

  async #askForSprite(characterId: string, emotion: string) {
    try {
      const data = await this.surroundings.client.getSprite(characterId, emotion)
      // An answer without a URL isn't kept, so the next call asks again.
      if (!data?.imageUrl) return undefined
      this.#keep(`${characterId}:${emotion}`, data)
      return data.imageUrl
    } catch (error) {
      // Only a 404 is remembered as "has none". Other errors may pass, and keeping them would hide
      // the sprite for two hours.
      if (error instanceof NovelError && error.statusCode === 404)
        this.#keep(`${characterId}:${emotion}`, null)
      else console.warn('No sprite:', error)
      return undefined
    }
  }

  #keep(key: string, data: CachedSprite['data']) {
    this.#sprites.set(key, { data, cachedAt: this.surroundings.clock.now() })
    // Expired sprites are left out of what is stored, though they stay in the map until they are
    // replaced.
    const fresh = [...this.#sprites].filter(([, sprite]) => this.#isFresh(sprite))
    try {
      this.surroundings.storage.set(storageKey, Object.fromEntries(fresh))
    } catch (error) {
      console.warn('The sprites are not kept:', error)
    }
  }

  /**
   * An entry is stale from exactly two hours on: an age of 7,199,999 ms is fresh, 7,200,000 ms is
   * not.
   */
  #isFresh = ({ cachedAt }: CachedSprite) =>
    this.surroundings.clock.now() - cachedAt < spriteLifetime

  /** Lets pictures come before their lines do. */
  async warm(lines: Line[]) {
    for (const { characterId, emotion, backgroundUrl, cgUrl } of lines) {
      if (backgroundUrl) void this.preload(cfImageMobile(backgroundUrl, 'fullscreen'))
      if (cgUrl) void this.preload(cfImageMobile(cgUrl, 'fullscreen'))
      // Sprites are looked up one after the other, so a later line with the same character and
      // emotion finds the kept one. Backgrounds and CGs aren't waited for.
      const sprite = characterId && (await this.sprite(characterId, emotion))
      if (sprite) void this.preload(cfImageMobile(sprite, 'roleBackgroundLarge'))
    }
  }

  /**
   * Failures are swallowed because callers don't wait for the result; otherwise they would surface
   * as unhandled rejections.
   */
  preload = (url: string) => this.surroundings.preloadPicture(url).catch(() => {})

  /** What a location looks like at this time of day; empty when nobody knows. */
  async background(locationId: string | undefined, { timeOfDay }: GameState): Promise<string> {
    if (!locationId) return ''
    // The promise itself is kept, not its result, so the many calls that enrich makes at once
    // share one list.
    this.#locations ??= this.surroundings.client
      .getLocationList(this.projectId)
      .then((data) => data?.locations ?? [])
    try {
      const found = (await this.#locations).find((one) => one.locationId === locationId)
      // The images are JSON text that maps a time of day to a URL. An unknown place counts as an
      // empty map. Without a time of day "morning" is tried, then "default", then nothing.
      const images = JSON.parse(found?.images || '{}') as Record<string, string>
      return images[timeOfDay || 'morning'] || images.default || ''
    } catch (error) {
      console.warn('No background:', error)
      // Forgetting the promise lets the next call fetch the list anew; a rejected one would fail
      // for good.
      this.#locations = undefined
      return ''
    }
  }

  /** Stored lines name places and CGs only by their ids. */
  async enrich(lines: Line[], state: GameState): Promise<Line[]> {
    // The CG list is fetched only if some line has an id but no URL.
    const needsCGs = lines.some(({ cgId, cgUrl }) => cgId && !cgUrl)
    const cgs = needsCGs ? await this.#cgMap() : undefined
    return Promise.all(
      lines.map(async (line) => {
        const cg = cgs?.get(line.cgId ?? '')
        // A CG name or URL that the line brings itself wins over the list, but the background is
        // taken from the location in every case.
        return {
          ...line,
          backgroundUrl: await this.background(line.locationId, state),
          cgName: line.cgName || cg?.cgName,
          cgUrl: line.cgUrl || cg?.cgUrl,
        }
      }),
    )
  }

  async #cgMap() {
    this.#cgs ??= this.surroundings.client
      .getCGList(this.projectId)
      .then(
        (data) =>
          new Map(
            (data?.cgs ?? []).map(({ cgId, imageUrl, cgName }) => [
              cgId,
              { cgUrl: imageUrl, cgName },
            ]),
          ),
      )
    try {
      return await this.#cgs
    } catch (error) {
      console.warn('No CGs:', error)
      this.#cgs = undefined
      return undefined
    }
  }
}
