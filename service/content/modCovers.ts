/*
 * Lists what is drawn on the covers of mods and tells under which path a cover is found. The key
 * of a row is also the name of its picture, so renaming a key changes the path that `coverOf`
 * gives.
 */
import type { ModCover } from './pictures/modCover'

/** What the covers of official mods show, by `modId`. A mod without one is drawn as a tile. */
export const modCovers: Record<string, ModCover> = {
  'lantern-hours': ['lanterns', 'night', 'flame'],
  'crooked-coin': ['moon', 'gold', 'coin'],
  'weather-glass': ['sea', 'ocean', 'potion'],
  'letters-home': ['mountains', 'dusk', 'letter'],
  'stage-play': ['window', 'ember', 'mask'],
  'heart-ledger': ['petals', 'rose', 'heart'],
  'pocket-clock': ['window', 'gold', 'clock'],
  'body-weather': ['rain', 'ocean', 'star'],
  'hunger-bar': ['castle', 'ember', 'flame'],
  'secret-count': ['library', 'violet', 'key'],
  'honest-dice': ['stars', 'violet', 'dice'],
  'small-quests': ['forest', 'jade', 'scroll'],
  'deep-pockets': ['ruins', 'gold', 'bag'],
  'locked-room': ['library', 'ember', 'lens'],
  'tavern-cards': ['lanterns', 'dusk', 'crown'],
  'heist-clock': ['city', 'neon', 'key'],
  'garden-year': ['petals', 'jade', 'branch'],
  'slow-burn': ['window', 'rose', 'cup'],
  unreliable: ['window', 'night', 'mask'],
  'rain-city': ['rain', 'neon', 'lens'],
  'three-doors': ['ruins', 'violet', 'branch'],
  'old-house': ['forest', 'night', 'eye'],
  'relay-slang': ['circuit', 'ocean', 'talk'],
  'slower-burn': ['snow', 'gold', 'cup'],
  'text-thread': ['city', 'rose', 'talk'],
  newspaper: ['city', 'gold', 'scroll'],
  'radio-play': ['moon', 'dusk', 'note'],
  'name-keeper': ['library', 'gold', 'book'],
  'spoiler-guard': ['snow', 'violet', 'eye'],
  'harbour-guide': ['sea', 'dusk', 'compass'],
  'night-train': ['mountains', 'night', 'train'],
}

/**
 * Only the key matters here, not what the cover shows: 'night-train' gives
 * '/pictures/mods/night-train.svg'. Own keys alone count, so an id like 'constructor' gets
 * `undefined` and no path to a picture that isn't in the table.
 */
export const coverOf = (modId: string) =>
  Object.hasOwn(modCovers, modId) ? `/pictures/mods/${modId}.svg` : undefined
