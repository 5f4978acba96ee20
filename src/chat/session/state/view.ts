import type { ChatOperation } from '../turn/operation'
import type { ChatTurnPayload } from '../turn/payload'

interface ExpiredMod {
  name: string
  nameEn?: string
  nameJa?: string
  nameKo?: string
  expiresAt?: string
  canRenew?: boolean
}

/** A turn that waits for the user: mods that the role uses have expired. */
interface ModExpiry {
  /** Asking: the sheet is open. Set aside: it opens again with the same message. */
  step: 'asking' | 'setAside' | 'renewing'
  ackToken: string
  payload: ChatTurnPayload
  draft: string
  expiredMods: ExpiredMod[]
}

/** What the screen shows of a session beside the timeline. The room may make it reactive. */
export interface SessionView {
  /** A reply is under way and can be stopped. */
  isStreamActive: boolean
  compactStatus: 'compacting' | 'success' | 'failed' | ''
  rollbackPending: boolean
  /** The reply stands, and passes after it are under way. */
  multiPassUpdating: boolean
  /** The lines of the preparation so far. */
  prepSteps: string[]
  /** A finished preparation that waits for the first words of its reply. */
  pendingPrepTrail: string[]
  /** The turns that the newest page of the history told about. */
  knownOperations: ChatOperation[]
  modExpiry: ModExpiry | null
}

export const createSessionView = (): SessionView => ({
  isStreamActive: false,
  compactStatus: '',
  rollbackPending: false,
  multiPassUpdating: false,
  prepSteps: [],
  pendingPrepTrail: [],
  knownOperations: [],
  modExpiry: null,
})
