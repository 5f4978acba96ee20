/** Visual novels as the service sends them. Field names are the wire's. */

export interface Project {
  title: string
  description: string
  coverImage: string
  contentRating: string
  isR18: boolean
  /** The model that writes this novel for the player; empty when none was chosen. */
  aiModel: string
  /** Credits that each turn takes. */
  turnPrice: number
  protagonistId: string
  protagonistName: string
  /** "firstPerson": the protagonist is never drawn. */
  protagonistMode: string
}

/** What players may decide about the protagonist. */
export interface Customization {
  allowNameChange?: boolean
  allowGenderChoice?: boolean
  allowAppearance?: boolean
  allowPersonality?: boolean
  genderOptions?: string[]
  personalityOptions?: { value: string; label: string }[]
}

export interface ProjectDetail {
  project?: Project
  creatorInfo?: { id: string; nickName: string; avatar: string }
  protagonistCustomization?: Customization
}

export interface Character {
  characterId: string
  name: string
}

export interface Location {
  locationId: string
  /** JSON of an object from a time of day to a picture; "default" stands in for missing ones. */
  images?: string
}

/** An illustration that a scene unlocks. */
export interface CG {
  cgId: string
  cgName: string
  imageUrl: string
  thumbnailUrl?: string
  displayOrder?: number
  category?: string
  sceneContext?: string
}

export interface Ending {
  chapterId: string
  title: string
  endingType: string
  endingImage?: string
  endingText?: string
  isUnlocked: boolean
  order?: number
}

/** A line of a turn. */
export interface Line {
  /** Absent: it is narrated. */
  characterId?: string
  characterName?: string
  /** "normal" when absent. */
  emotion?: string
  text: string
  locationId?: string
  backgroundUrl?: string
  /** The line opens a CG. */
  showCGAfter?: boolean
  cgId?: string
  cgName?: string
  cgUrl?: string
  /** Who leaves the stage at this line. */
  exitCharacters?: string[]
}

export interface Condition {
  /** The least affection of a character. */
  affection?: Record<string, number>
  flags?: Record<string, unknown>
  variables?: Record<string, unknown>
  items?: string[]
}

export interface Choice {
  text: string
  /** Marked as "required" in the menu, nothing else. */
  required?: boolean
  condition?: Condition
}

export interface GameState {
  variables: Record<string, unknown>
  characterAffection: Record<string, number>
  flags: Record<string, unknown>
  inventory: string[]
  unlockedCGs: string[]
  visitedLocations?: string[]
  completedEvents?: string[]
  timeOfDay?: string
  currentLocation?: string
  emotionalTone?: string
  /** The opening of a new session. */
  currentChapterID?: string
}

export interface EndingScene {
  isEnding?: boolean
  endingImage?: string
  endingText?: string
}

/** What a turn will do, told before its lines. */
export interface TurnMetadata extends EndingScene {
  stateChanges?: Partial<GameState>
  locationId?: string
}

export interface Turn extends EndingScene {
  turnNumber?: number
  dialogues?: Line[]
  choices?: Choice[]
  gameState?: Partial<GameState>
  /** An older form: one text, cut into lines, and a CG of the whole turn. */
  dialogue?: string
  character?: string
  characterId?: string
  emotion?: string
  cg?: string
  cgId?: string
  cgName?: string
}

/** A turn as the service keeps it. Lists also come as JSON texts. */
export interface HistoryRow extends EndingScene {
  role: string
  turnNumber?: number
  aiDialogues?: Line[] | string
  aiChoices?: Choice[] | string
  message?: string
  characterId?: string
  aiEmotion?: string
  aiBackgroundId?: string
  gameState?: Partial<GameState>
}

export interface HistoryPage {
  chatHistory?: HistoryRow[]
  total?: number
  hasMore?: boolean
  openingDialogues?: Line[]
}

export interface PlayerProfile {
  name: string
  gender: string
  appearance: string
  personality: string
  customData: object
}

export interface SessionAnswer {
  session?: {
    sessionId: string
    currentTurn?: number
    currentBackgroundId?: string
    /** A turn was told, or is being written. */
    isBegun?: boolean
  }
  gameState?: Partial<GameState>
  playerProfile?: PlayerProfile
  /** Played before the first turn. */
  openingDialogues?: Line[]
}

export interface LoadAnswer extends SessionAnswer {
  lastChat?: HistoryRow
  /** The line of `lastChat` that was shown. */
  dialogueIndex?: number
  /** Where the story stood before `lastChat`. */
  prevBackgroundId?: string
}

export interface Chapter {
  chapterId: string
  chapterType: string
  openingDialogues?: Line[]
}

export interface StartChapter {
  chapter?: Chapter
  openingDialogues?: Line[]
  chapterLocations?: string[]
}

/** What is sent to be saved. */
export interface GameToSave {
  projectId: string
  /** 0 is the quick save, 1 to 10 are the slots of the panel. */
  saveSlot: number
  saveName: string
  sessionId: string
  gameState: GameState
  dialogueHistory: { character: string; characterName: string; text: string }[]
  dialogueIndex?: number
  screenshot: string
}

export interface Save {
  saveId: string
  saveSlot: number | string
  saveName: string
  screenshot?: string
  saveTime?: number | string
  updateTime?: number | string
}

export interface NovelModel {
  value: string
  name: string
  description?: string
  icon: string
  provider: string
  /** Of five stars, where somebody has measured them. */
  quality?: number
  speed?: number
  estimatedCostPerTurn: number
  isDefault?: boolean
}

export interface ProjectTags {
  authorTags?: string[]
  userTags?: { tagId: string; count: number }[]
  myVotes?: string[]
}

declare module '@/platform/events' {
  interface PageEvents {
    /** The player has chosen the model that writes the novel. */
    galgameModelSelect: { model: string }
  }
}
