/*
 * Turns rows of short words into `Look` objects and hands them out by name. Every row of the table
 * calls `look` or `man` once, when the module loads, and the results stay in `looks`. Whoever asks
 * for the same name gets the same object, so changing one in place would change it for all who
 * hold it. The words of a row are checked by the compiler alone: at run time the strings are only
 * cut at their spaces. Code that knows its name beforehand can use `LookName`, and a name that is
 * just a string goes through `lookCalled`.
 */
import type {
  ExtraName,
  EyeShape,
  FringeName,
  GarmentName,
  HairName,
  LightName,
  Look,
  Mood,
  SceneName,
} from './pictures/look'

/**
 * Only the leading `#` is checked, not the number or kind of signs after it. A type that lists all
 * six-digit colours would have 16 to the power of 6 members, about 16.8 million, far more than the
 * compiler takes in a union. So a mistyped digit in a row goes unnoticed until the picture is
 * drawn. No colour may have a space in it either: the type would let it through, but `look` cuts
 * its strings at spaces, and the colour would fall into two parts and lengthen the list it belongs
 * to.
 */
type Colour = `#${string}`

/** A look in one line, so that the table below can be read and compared. */
function look(
  scene: `${SceneName} ${LightName}`,
  skin: Look['skin'],
  hair: `${HairName} ${FringeName} ${Colour}`,
  eyes: `${EyeShape} ${Mood} ${Colour}`,
  wear: `${GarmentName} ${Colour} ${Colour}`,
  ...extras: ExtraName[]
): Look {
  // The eyes are taken apart by hand because their three words go to two fields: shape and iris
  // stay together in `eyes`, while the mood gets a field of its own. 'soft smile #b5483f' becomes
  // `eyes: ['soft', '#b5483f']` and `mood: 'smile'`. The other strings keep their order and become
  // lists as they are, so 'long swept #2b1d33' is `['long', 'swept', '#2b1d33']`. `split` is typed
  // as giving plain strings of unknown number, hence the casts. They check nothing themselves and
  // hold only because the parameter types fix which words come, in which order, with one space
  // between.
  const [shape, mood, iris] = eyes.split(' ') as [EyeShape, Mood, string]
  return {
    build: 'soft',
    scene: scene.split(' ') as Look['scene'],
    skin,
    hair: hair.split(' ') as Look['hair'],
    eyes: [shape, iris],
    mood,
    wear: wear.split(' ') as Look['wear'],
    extras,
  }
}

/**
 * The same row with the other build. `look` sets 'soft' for whatever it makes, and 'strong' has to
 * come after the spread to replace it: written before, it would be overwritten again. For
 * 'wen-sword' all else stays as `look` made it, with the scene `['snow', 'frost']`, skin 1 and an
 * empty list of extras. Taking the parameters from `look` keeps both in step, so a new trait or a
 * renamed word is checked in the rows of either. As a `const`, it has to stand above the table,
 * which calls it while the module loads; `look` is hoisted and could stand anywhere.
 */
const man = (...traits: Parameters<typeof look>): Look => ({ ...look(...traits), build: 'strong' })

/** The portraits of the seeded roles, then those on the covers of stories, and of those who write. */
// prettier-ignore
export const looks = {
  'mei-lantern':   look('lanterns ember', 1, 'long swept #2b1d33', 'soft smile #b5483f', 'robe #a32f3d #f0c987', 'hairpin'),
  'su-physician':  look('mountains jade', 0, 'bun parted #33262c', 'sleepy calm #5c7a52', 'robe #dfe9dc #4c8a6a', 'hairpin', 'earrings'),
  'wen-sword':     man('snow frost', 1, 'tail curtain #20242f', 'sharp stern #7d93ad', 'robe #e9eef4 #3d5a80'),
  'gu-drunkard':   man('moon night', 2, 'wild parted #3a2a26', 'sleepy grin #8a5a34', 'robe #4a5570 #c98a4b', 'beard'),
  'qiu-assassin':  look('rain night', 1, 'tail swept #15131c', 'sharp calm #b23a52', 'cloak #1f2030 #b23a52', 'scar'),
  'bai-fox':       look('snow frost', 0, 'long curtain #f3ecea', 'sharp smile #d9822b', 'robe #f4ece6 #c93a3a', 'foxEars'),
  'yan-alchemist': look('stars violet', 1, 'waves swept #4a2f5e', 'round grin #9a6bd6', 'robe #5a3d8a #ffd27a', 'flower'),
  'long-river':    man('sea ocean', 1, 'long parted #2f6f86', 'sharp calm #e0b040', 'robe #1f5f7a #d9f2e6', 'horns'),

  'adrian-counsel': man('rain night', 1, 'crop back #4a3830', 'sleepy calm #6d7fae', 'suit #2b3044 #8b2f45', 'glasses'),
  'noor-pastry':    look('window gold', 3, 'waves curtain #3b2218', 'round smile #7a4a2c', 'knit #d98a6a #fff0d0', 'flower'),
  'theo-neighbour': man('window dusk', 1, 'short swept #a5673f', 'soft grin #4f7f6a', 'hoodie #5d7290 #ffd9a0', 'freckles'),
  'celeste-violin': look('stars dusk', 0, 'bun swept #e4c88a', 'soft calm #5673b5', 'dress #3a2d5c #f0c987', 'earrings'),
  'matteo-chef':    man('window ember', 2, 'short back #2a1d1a', 'sharp grin #7a5230', 'coat #f2efe9 #b23a3a', 'beard'),
  'ines-florist':   look('petals rose', 2, 'braid curtain #7a3f2a', 'round shy #5f8a4c', 'knit #e8d9c4 #d66a86', 'flower', 'freckles'),
  'julian-rival':   man('city dusk', 0, 'short parted #d8cfc2', 'sharp smile #4c86a8', 'suit #3b2b45 #d9a24b'),
  'hana-nightbus':  look('rain neon', 0, 'bob straight #2d2a45', 'sleepy smile #d0608a', 'jacket #38406a #f2ecff', 'headphones'),

  'yuna-president': look('petals rose', 0, 'bob straight #6b4038', 'round shy #9a5a34', 'sailor #2c4374 #e0485e'),
  'ren-rooftop':    man('city dusk', 1, 'short spiky #23283a', 'sleepy calm #5f86c4', 'jacket #2c3350 #f4f1f8', 'headphones'),
  'sora-surf':      look('sea ocean', 2, 'tail swept #f0a35a', 'round grin #2d8fb0', 'hoodie #e8eef4 #ff8a5c', 'freckles'),
  'mr-hale':        man('library gold', 1, 'short parted #8d8a92', 'soft smile #6a7f5a', 'knit #4f6a58 #e8d2a0', 'glasses', 'beard'),
  'kiko-astronomy': look('stars night', 0, 'twin curtain #4b5fa8', 'round grin #e0b84c', 'sailor #27305e #ffd27a', 'glasses'),
  'bram-coach':     man('mountains gold', 4, 'crop back #1d1716', 'soft grin #6b4428', 'hoodie #c2483c #ffffff'),

  'game-writer':  look('library neon', 1, 'short spiky #3b3f7a', 'round grin #3fc0d0', 'hoodie #2f3560 #6af0c0', 'headphones', 'glasses'),
  'story-writer': look('library gold', 0, 'bun curtain #6a4032', 'soft smile #8a6a3a', 'knit #6a4f78 #ffd27a', 'glasses'),

  'elowen-warden':   look('forest jade', 0, 'waves parted #d9c27a', 'round calm #3f9a63', 'cloak #2f5d46 #e7c56a', 'elfEars', 'flower'),
  'roland-oath':     man('castle dusk', 1, 'short parted #8a4b2c', 'sharp stern #5b7a4c', 'armor #6f7f9e #e4b95c', 'scar'),
  'vesper-demon':    man('moon violet', 3, 'wild curtain #c9c3da', 'sharp stern #d84a6e', 'cloak #2a1a3d #c94a6c', 'horns'),
  'morgana-brew':    look('stars violet', 2, 'waves swept #5a2d6e', 'sleepy smile #4fbf9a', 'dress #2d1e4c #c69cf0', 'witchHat'),
  'isolde-queen':    look('castle frost', 0, 'long parted #dfe6f0', 'sharp calm #5aa0d0', 'armor #8fa8c8 #e6f2ff', 'crown'),
  'pip-apprentice':  man('library violet', 2, 'wild spiky #e07a3a', 'round grin #6a4fb0', 'robe #4b3a86 #ffd27a', 'freckles'),
  'azra-dragon':     look('mountains ember', 3, 'long swept #8e1f2a', 'sharp grin #ffb02e', 'armor #4a1f2c #ffb45a', 'horns', 'earrings'),
  'lumi-angel':      look('stars gold', 0, 'waves straight #fbeecb', 'soft smile #7fb4e8', 'robe #fdf6e6 #e6b85c', 'halo'),
  'tamsin-thief':    look('city night', 2, 'bob swept #a33a2c', 'sharp grin #5fae6a', 'cloak #3a3340 #e0a53a', 'eyepatch'),
  'orrin-smith':     man('castle ember', 4, 'crop back #2a1a16', 'soft smile #a5672f', 'jacket #5a3a2a #c9a27a', 'beard'),
  'nerissa-tide':    look('sea jade', 1, 'waves curtain #2f9a9a', 'round shy #1f7f9a', 'dress #1c6a7a #f6e6c4', 'elfEars', 'earrings'),
  'odo-riddles':     man('library dusk', 2, 'short swept #6b4a2f', 'soft grin #7a5cc0', 'hoodie #4a2f5a #ffd27a', 'glasses'),
  'cat-innkeeper':   look('window ember', 2, 'twin straight #f2b8a0', 'round grin #4aa06a', 'dress #7a3f3a #ffe0b0', 'catEars'),

  'kai-netrunner':  man('city neon', 2, 'short spiky #3a6ea8', 'sharp grin #3bd0e0', 'tech #2a2440 #5ef1ff', 'headphones'),
  'unit-seven':     look('circuit frost', 0, 'bob straight #eef3f8', 'round calm #4fc3ff', 'tech #dfe6ee #3f9fff'),
  'captain-imara':  look('stars night', 5, 'braid back #1a1416', 'sharp calm #c98a3a', 'tech #2c3e5c #ffb45a', 'earrings'),
  'juno-medic':     look('circuit jade', 1, 'tail curtain #c9566a', 'soft smile #3f9a8a', 'coat #f2f6f6 #2f8f86', 'visor'),
  'dex-courier':    man('rain neon', 3, 'wild swept #f2e14c', 'sharp grin #ff4f9a', 'jacket #2b1f45 #ff6fb0', 'visor'),
  'echo-archive':   look('library neon', 0, 'long straight #9a7af0', 'sleepy calm #ff7ad0', 'tech #3a2466 #ff9ae0', 'halo'),
  'rook-android':   man('ruins ember', 1, 'crop parted #8a8f9a', 'sharp stern #ff5a3c', 'tech #3a3236 #ff7a4a', 'scar'),

  'mara-detective': look('rain night', 2, 'bob parted #2a1c1a', 'sleepy calm #7a8a5a', 'coat #8a6a4a #2c2a33'),
  'silas-gambler':  man('lanterns night', 1, 'short back #15131a', 'sharp smile #3f9a6a', 'suit #33202a #d9b04b', 'scar'),
  'vivienne-heist': look('city gold', 1, 'waves swept #7a1f2a', 'sharp smile #3f6a9a', 'suit #f0ebe4 #a3293a', 'earrings', 'beret'),
  'dr-lind':        man('snow night', 0, 'crop swept #c9b79a', 'sleepy smile #8aa0b0', 'coat #e9edf0 #46556a', 'glasses'),
  'oskar-butler':   man('library dusk', 1, 'short parted #b9b6bd', 'closed calm #6a6a7a', 'suit #1f1d28 #e8e4ee'),

  'wren-radio':      man('ruins dusk', 2, 'short swept #b0563a', 'soft smile #4f8a9a', 'jacket #5a6a4a #e8d2a0', 'headphones', 'freckles'),
  'gideon-bunker':   man('ruins ember', 5, 'crop back #201a1c', 'sharp stern #8a5a34', 'jacket #4a4a3a #2a2a30', 'beard'),
  'lark-gardener':   look('forest gold', 1, 'braid straight #caa04a', 'round smile #5a9a4a', 'knit #7a9a5a #fff0c0', 'flower', 'freckles'),

  'grandma-liu':   look('window gold', 1, 'bun back #d6d3da', 'closed smile #6a5a4a', 'knit #8a4a5a #f0cf8a', 'glasses', 'earrings'),
  'uncle-ferro':   man('sea dusk', 3, 'crop back #5a5560', 'soft grin #5a7a8a', 'knit #2f4a66 #e8e4da', 'beard', 'beret'),
  'minjun-brother': man('window rose', 0, 'short spiky #2a2430', 'round grin #7a5a3a', 'hoodie #f2c14c #3a3a4a'),

  'regent-aurel':   man('castle gold', 3, 'long back #2a1d1a', 'sharp calm #b0802a', 'armor #6a2f3a #ffd27a', 'crown'),
  'senator-voss':   look('city dusk', 4, 'bun parted #1f1820', 'sharp smile #7a5a9a', 'suit #4a2f5a #e8c87a', 'earrings'),

  'dungeon-master': look('ruins violet', 1, 'long curtain #5a4a7a', 'sharp grin #e0a53a', 'cloak #2a2046 #ffc45a', 'horns'),
  'ophelia-tutor':  look('library gold', 4, 'bun curtain #241820', 'soft smile #7a4a2c', 'knit #7d3b46 #f0cf8a', 'glasses', 'earrings'),
  'pixel-barista':  look('window neon', 0, 'bob spiky #6af0c0', 'round grin #ff5aa0', 'hoodie #3a2a5a #6af0c0', 'headphones'),
  'mentor-sage':    man('mountains frost', 2, 'long parted #eceaf0', 'closed smile #7a8a9a', 'robe #5a6a7a #e8ecf0', 'beard'),

  'summer-platform': look('petals dusk', 0, 'long straight #3f2f5a', 'soft shy #c0608a', 'sailor #34466e #f2a0b0'),
  'ninth-lighthouse': look('sea night', 1, 'waves swept #e0e4ee', 'sleepy calm #4f9ac0', 'cloak #24405e #ffe0a0'),
  'velvet-masquerade': look('lanterns violet', 2, 'bun swept #6a1f3a', 'sharp smile #c0a03a', 'dress #5a1f4a #ffd27a', 'crown'),
  'clockwork-heart': man('circuit gold', 0, 'short curtain #c98a4a', 'round calm #4f8fa0', 'suit #5a3f2a #e0b04a', 'visor'),

  'novel-ogata':     man('sea dusk', 2, 'crop back #d9d5cf', 'closed calm #6a5a4a', 'coat #2b3f5c #f2efe9', 'beard', 'glasses'),
  'novel-ren':       man('sea dusk', 2, 'wild parted #5a3a2a', 'soft calm #7a5a34', 'hoodie #3f7d6a #f2ecff'),
  'novel-mio':       look('sea dusk', 0, 'twin straight #4a3868', 'round smile #c0608a', 'knit #f0c95a #e0485e', 'flower'),
  'novel-conductor': man('stars night', 1, 'short swept #8f96a8', 'sharp stern #5f7fb0', 'suit #1f2a4a #d9a24b', 'beret'),
  'novel-fenwick':   man('sea dusk', 1, 'short parted #8a5a34', 'sleepy stern #6a7a5a', 'coat #6a5a3f #e8d9c4', 'glasses'),
  'novel-lucan':     man('castle violet', 3, 'long back #1f1820', 'sharp smile #b0802a', 'suit #3a1f4a #ffd27a', 'earrings'),
  'novel-odette':    look('window gold', 4, 'bun curtain #c9c2c8', 'soft calm #7a4a2c', 'coat #5a3f2a #f0d9a8', 'glasses'),

  'tide-museum':      look('sea dusk', 3, 'bob swept #1f2a3a', 'sharp calm #5fb0b8', 'coat #2f5568 #e8e0d0', 'earrings'),
  'salt-crown':       look('castle frost', 0, 'braid parted #f2eee6', 'sleepy stern #9ab0c4', 'robe #e6ecf2 #7a8fa8', 'crown'),
  'last-orbit-diner': look('stars neon', 2, 'wild spiky #ff7a9a', 'round grin #5ef1ff', 'jacket #3a2a6a #ffd27a', 'beret'),
  'winter-letters':   look('snow dusk', 1, 'long straight #5a3a3a', 'closed shy #5a3a3a', 'knit #c9566a #fff0e0', 'earrings'),
  'paper-tigers':     man('mountains gold', 1, 'tail back #2a2420', 'sharp stern #a5672f', 'robe #f0e6d0 #b23a2a', 'scar'),
  'house-of-echoes':  look('library night', 0, 'waves parted #15121c', 'round stern #8fa0c0', 'dress #1f1a2c #9ab0d8', 'hairpin'),

  'pell-diver':    man('sea jade', 2, 'crop back #d8d5d0', 'closed grin #5a7a8a', 'knit #2f5f6a #e8e0d0', 'beard'),
  'ines-assessor': look('rain dusk', 1, 'bun parted #4a2f24', 'sharp stern #7a6a5a', 'suit #3a3f4e #c9a27a', 'glasses'),
  'tomas-heir':    man('castle gold', 0, 'wild swept #c98a5a', 'round grin #7a9a6a', 'coat #7a3f4a #ffe0b0', 'freckles'),
  'otto-regular':  man('stars ember', 4, 'crop back #8a8680', 'sleepy smile #8a6a4a', 'jacket #5a4a3a #e0b04a', 'beard', 'beret'),
  'xiao-zhe':      look('mountains rose', 0, 'twin straight #f6f0e6', 'round shy #c93a3a', 'robe #fbf6ec #e0485e'),
  'corin-heir':    man('library dusk', 0, 'short parted #3a2a24', 'sleepy calm #6a7f8a', 'suit #2a2c3a #8fa0c0'),

  'author-moth':      look('library dusk', 1, 'bun parted #6a4a3a', 'soft calm #5f7a5a', 'knit #4a4460 #e8d2a0', 'glasses'),
  'author-shanyue':   man('mountains night', 1, 'tail parted #1f1d26', 'sleepy smile #6a7f8a', 'robe #3d5a6a #e9eef4'),
  'author-yuzu':      look('window gold', 0, 'bob straight #5a3a2a', 'round smile #b0802a', 'knit #f0d27a #6a9a5a', 'flower'),
  'author-calloway':  man('lanterns dusk', 2, 'short back #8a8690', 'sleepy grin #5a7a8a', 'suit #4a2a34 #d9b04b', 'beard'),
  'author-moonlight': look('moon violet', 0, 'long curtain #2a2436', 'soft shy #7a5ac0', 'hoodie #cfc4ea #6a4fb0'),
  'author-saltwater': man('sea ocean', 4, 'wild swept #2a1d1a', 'round smile #3f8a9a', 'jacket #2f5f7a #f6e6c4'),
  'author-banxia':    look('rain jade', 1, 'braid swept #26212c', 'round calm #4c8a6a', 'coat #5f8f78 #f4efe0', 'beret'),
  'author-pepper':    look('petals ember', 3, 'waves parted #b0462a', 'sharp grin #d9822b', 'jacket #2a2230 #e0553a', 'foxEars'),
  'member-mira':      look('stars rose', 2, 'long swept #3a2434', 'soft smile #7a5a3a', 'hoodie #7fb0a0 #fff0dc', 'earrings'),
} satisfies Record<string, Look>

/**
 * The exact names in the table, as a union. This works because `looks` is checked with `satisfies`
 * and not annotated: declared as `Record<string, Look>`, its keys would widen to `string`, and any
 * misspelt name would pass. Nothing has to be kept up by hand, since a new row adds its name here.
 * Renaming or removing a row makes the compiler point to the places where the old name is still
 * used as a `LookName`, but not to names kept as plain strings, for which `lookCalled` then gives
 * `undefined`.
 */
export type LookName = keyof typeof looks

/**
 * For names that are known only at run time. `Object.hasOwn` asks for the table's own rows, while
 * a bare `looks[name]` would also find what every object inherits: 'toString' would give a
 * function passed off as a `Look`. With the check it gives `undefined`, as do an empty name and
 * one in other capitals, such as 'Mei-Lantern'; 'mei-lantern' gives its portrait. The cast comes
 * after the check and is true because of it, so the two belong together. Callers have to deal with
 * `undefined`, since there is no portrait to fall back on.
 */
export const lookCalled = (name: string): Look | undefined =>
  Object.hasOwn(looks, name) ? looks[name as LookName] : undefined
