import { inject, provide, type InjectionKey } from 'vue'
import type { HtmlThemeRecord, RoleThemeRecord } from '@/cards'
import type { ContextFootprint, RoleMod } from '@/mods'
import type { PageEntry } from '@/platform/pages'
import type { ChatMessage, ChatSession, SessionView } from '../session'
import type { UserDefine } from '../settings'
import type { CardReadiness } from './cardCreation/readiness'
import type { Following } from '@/ui/talk/following'
import type { Panel } from './panel'
import type { RoleRecord } from './role'

/**
 * One open chat room. The fields are reactive one by one: a value is replaced, never changed, and
 * whoever wants to know of it reads or watches its field. What can be done in a room are functions
 * that take it, in files named after them.
 */
export interface ChatRoom {
  readonly page: PageEntry
  readonly roleId: string
  readonly storyId: string
  /** The page is the one that the user sees. */
  isActive: boolean

  role?: RoleRecord
  /** The role's picture beside its replies. */
  pic: string
  /** What the user has chosen for this role. */
  settings: UserDefine
  mods: EnabledMods
  /** The newest call for them. */
  askedMods?: Promise<unknown>
  /** How the scene behind the chat is lit. */
  themeId: string
  /** The skin of the bubbles. */
  skinId: string
  /** The look of the role's card replies, and that of its HTML cards. */
  cardTheme?: RoleThemeRecord
  htmlTheme?: HtmlThemeRecord

  /** Empty until the conversation has started. */
  conversationId: string
  /** Under way while the service is asked for the conversation. */
  starting?: Promise<void>
  /** It didn't come when it was last asked for. */
  hasStartFailed?: boolean
  /** Under way until the service has told the id of a new chat's greeting. */
  greeting?: Promise<void>
  /**
   * Oldest first, and the only timeline there is. Reading `timeline[i]` follows that row alone.
   * The session writes it; everything else changes a row with `changeRow`.
   */
  timeline: ChatMessage[]
  history: HistoryState
  contextFootprint?: ContextFootprint
  /** Of a conversation with an assistant that writes role cards. */
  cardReadiness?: CardReadiness
  /** The reply that has just been completed in front of the user. */
  finishedReply?: ChatMessage

  /** What stands in the composer, as typed. */
  draft: string
  /** What stands open at the composer. */
  composerMenu?: 'more' | 'suggestions'
  panel?: Panel

  /** Turns, and what they are doing. */
  readonly session: ChatSession
  readonly view: SessionView
  readonly following: Following
  /** Several passes prepare and follow the next reply. */
  isMultiPass: boolean
  /** A changing phrase while there is no news of a reply. */
  thinkingPhrase: string
  quotaToast?: 'free' | 'temp'
}

interface HistoryState {
  /** The page that was loaded last; 1 is the newest. */
  page: number
  hasNextPage: boolean
  load: 'idle' | 'loading' | 'loaded' | 'failed'
}

interface EnabledMods {
  /** In the service's order. */
  ids: readonly string[]
  looks: ReadonlyMap<string, ModLook>
  templatesAllowed: boolean
}

export type ModLook = Pick<RoleMod, 'enabledVersion' | 'renderSpec'>

const key: InjectionKey<ChatRoom> = Symbol('chat room')

export const provideRoom = (room: ChatRoom) => provide(key, room)

/** The room around the calling component, if there is one. */
export const findRoom = () => inject(key, undefined)

/** The room that the calling component belongs to. */
export function useRoom(): ChatRoom {
  const room = findRoom()
  if (!room) throw new Error('Only a component inside a chat room has a room')
  return room
}

/** Gives one message new fields, wherever it stands by now. */
export function changeRow(room: ChatRoom, id: ChatMessage['id'], change: Partial<ChatMessage>) {
  const { timeline } = room
  const index = timeline.findIndex((row) => row.id === id)
  if (index >= 0) timeline[index] = { ...timeline[index]!, ...change }
}
