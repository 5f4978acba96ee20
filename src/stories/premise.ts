/** In the order in which authors choose from them. */
export const genreIds = [
  'romance',
  'mystery',
  'horror',
  'adventure',
  'slice_of_life',
  'scifi',
] as const
export type GenreId = (typeof genreIds)[number]

export const isGenre = (id: unknown): id is GenreId => genreIds.some((genre) => genre === id)

/** In the order in which new stat systems and the cards of roles take them. */
export const statColors = {
  gold: '#F5C542',
  blue: '#465CFF',
  green: '#09BE4F',
  pink: '#FF5C8A',
  purple: '#6831FF',
} as const
export type StatColor = keyof typeof statColors

export const statColorOf = (id = ''): string =>
  Object.hasOwn(statColors, id) ? statColors[id as StatColor] : statColors.gold

/** Something that is kept for each character while the story is played. */
export interface StoryStatSystem {
  name: string
  color?: string
  /** From lowest to highest. */
  stages?: string[]
}

/** A line that stands there when a play-through begins. */
export type StoryOpeningItem =
  | { type: 'narration'; text: string }
  | { type: 'dialogue'; characterId: string; characterName: string; text: string }

export interface StoryChapter {
  /** A number, or whatever else the chapter is called by. */
  n?: number | string
  title?: string
  sub?: string
  state?: string
  /** From 0 to 1. */
  progress?: number
  currentScene?: number
  totalScenes?: number
  estimatedMinutes?: number
}

export interface StoryReview {
  name?: string
  avatar?: string
  stars?: number
  text?: string
}

/** Writes a story until its reader chooses another one. */
export const firstStoryModel = 'kiro-claude-sonnet-4-5'

/** An interactive story as the service sends it. */
export interface StoryPremise {
  premiseId: string
  title?: string
  subtitle?: string
  tagline?: string
  enTitle?: string
  coverImage?: string
  description?: string
  storyGoal?: string
  /** The main genre. Authors who change a story send it as `toneStyle`. */
  genre?: string
  toneStyle?: string
  genres?: string[] | string
  visibility?: string
  protagonistSetting?: string
  openingMessages?: StoryOpeningItem[] | string
  statSystems?: StoryStatSystem[] | string
  statName?: string
  worldbookId?: string
  creatorId?: string
  authorId?: string
  userId?: string
  authorName?: string
  authorAvatar?: string
  authorMeta?: string
  isFollowingAuthor?: boolean
  playCount?: number
  goalAchievedCount?: number
  createdAt?: number | string
  publishedAt?: number | string
  chapterCount?: number
  chapters?: StoryChapter[]
  conflicts?: { who?: string; what?: string }[]
  reviews?: StoryReview[]
  reviewsEnabled?: boolean
  progressLabel?: string
  chapterLabel?: string
  /** Credits for a turn by the reader's model. */
  turnPrice?: number
  unpublished?: boolean
}

/**
 * Lists travel as they are, or as JSON text. Undefined when there is none to be read. An item that is
 * nothing is left out.
 */
export function readList<Item>(value: Item[] | string | undefined): Item[] | undefined {
  const read = readJson(value)
  return Array.isArray(read) ? (read as Item[]).filter((item) => item !== null) : undefined
}

export function readJson(value: unknown): unknown {
  if (typeof value !== 'string') return value
  try {
    return JSON.parse(value)
  } catch {
    return undefined
  }
}
