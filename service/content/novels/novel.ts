import type { Customization, Condition } from '@/novels/records'
import type { PlaceName } from '../pictures/places'
import type { LookName } from '../looks'
import type { Mood } from '../pictures/look'
import type { Translations } from '../../frame/words'

export type TimeOfDay = 'morning' | 'dusk' | 'night'
/** "normal" is how a character usually looks. */
export type Emotion = 'normal' | Mood

/** A visual novel as its author has written it. Title, cover and rating are those of its role. */
export interface Novel {
  projectId: string
  protagonist: { id: string; name: Translations; isUnseen?: boolean }
  customization?: Customization
  /** By `characterId`, which no two novels share. */
  characters: Record<string, NovelCharacter>
  /** By `locationId`. */
  locations: Record<string, PlaceName>
  cgs: Record<string, Illustration>
  endings: Record<string, NovelEnding>
  opening: { at: string; lines: SceneLine[] }
  /** The first one comes after the opening. */
  scenes: Record<string, Scene>
  authorTags: string[]
}

export interface NovelCharacter {
  name: Translations
  look: LookName
  /** For whoever writes on: manner, wish and secret. */
  who: string
}

/** One turn of the story. */
export interface Scene {
  at: string
  time?: TimeOfDay
  lines: SceneLine[]
  changes?: Changes
  choices?: SceneChoice[]
  /** What comes when there is nothing to choose. */
  next?: string
  ending?: string
}

export interface SceneLine {
  who?: string
  emotion?: Emotion
  words: Translations
  cg?: string
  leaves?: string[]
}

/** What a scene or a choice does to the story. */
export interface Changes {
  affection?: Record<string, number>
  flags?: Record<string, unknown>
  items?: string[]
}

export interface SceneChoice {
  words: Translations
  to: string
  condition?: Condition
  changes?: Changes
}

/** A picture of a place with people in it. */
export interface Illustration {
  name: Translations
  context?: Translations
  category: 'romance' | 'plot' | 'ending' | 'action' | 'special'
  place: PlaceName
  time: TimeOfDay
  cast: [characterId: string, emotion: Emotion][]
  /** Over everybody's heads. */
  hasUmbrella?: true
}

export interface NovelEnding extends Omit<Illustration, 'category' | 'context'> {
  type: 'good' | 'bad' | 'normal' | 'true' | 'hidden'
  text: Translations
}
