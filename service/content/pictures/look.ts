/** What a drawn portrait shows. Every name is a drawing in the file of its kind. */
export interface Look {
  build: Build
  /**
   * The two sets of names share no member, so a swapped pair does not compile.
   */
  scene: [scene: SceneName, light: LightName]
  /** 0 is the fairest. */
  skin: 0 | 1 | 2 | 3 | 4 | 5
  hair: [back: HairName, front: FringeName, colour: string]
  eyes: [shape: EyeShape, colour: string]
  mood: Mood
  /**
   * Same order as the arguments of a garment's drawing function. Both colours are plain strings,
   * so the compiler won't notice when they are swapped.
   */
  wear: [garment: GarmentName, colour: string, accent: string]
  /**
   * May be left out. The type allows several at once and does not forbid naming one twice.
   */
  extras?: ExtraName[]
}

/** Of face and shoulders. */
export type Build = 'soft' | 'strong'

/**
 * Mod covers choose from these names too, not only portraits.
 */
export type SceneName =
  | 'moon'
  | 'city'
  | 'petals'
  | 'stars'
  | 'library'
  | 'sea'
  | 'mountains'
  | 'rain'
  | 'lanterns'
  | 'forest'
  | 'ruins'
  | 'circuit'
  | 'castle'
  | 'snow'
  | 'window'

export type LightName =
  'dusk' | 'rose' | 'ember' | 'night' | 'ocean' | 'jade' | 'violet' | 'frost' | 'gold' | 'neon'

export type HairName =
  'long' | 'waves' | 'bob' | 'short' | 'crop' | 'tail' | 'twin' | 'bun' | 'braid' | 'wild'

export type FringeName = 'swept' | 'parted' | 'straight' | 'spiky' | 'curtain' | 'back'

export type EyeShape = 'round' | 'soft' | 'sharp' | 'sleepy' | 'closed'

export type Mood = 'smile' | 'calm' | 'grin' | 'stern' | 'shy'

/**
 * `garments` is a `Record` over this union, so a new name compiles only once it has a drawing
 * there.
 */
export type GarmentName =
  | 'robe'
  | 'suit'
  | 'sailor'
  | 'hoodie'
  | 'knit'
  | 'armor'
  | 'cloak'
  | 'coat'
  | 'dress'
  | 'jacket'
  | 'tech'

export type ExtraName =
  | 'glasses'
  | 'elfEars'
  | 'horns'
  | 'catEars'
  | 'foxEars'
  | 'halo'
  | 'crown'
  | 'flower'
  | 'headphones'
  | 'witchHat'
  | 'eyepatch'
  | 'scar'
  | 'beard'
  | 'earrings'
  | 'hairpin'
  | 'freckles'
  | 'visor'
  | 'beret'
