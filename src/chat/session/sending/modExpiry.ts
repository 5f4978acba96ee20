import { t } from '@/i18n'
import type { ChatSession } from '../ChatSession'
import { withdraw } from '../ending/endings'
import { trimmed, type Fields } from '../fields'
import { takeFromComposer } from '../progress/undecided'
import { shouldRecoverTransientTurn } from '../state/pendingTurn'
import { prepareChatPayload, type ChatTurnPayload } from '../turn/payload'
import { startTurn } from './startTurn'

export interface ExpiredMod {
  name: string
  nameEn?: string
  nameJa?: string
  nameKo?: string
  expiresAt?: string
  canRenew?: boolean
}

/** A turn that waits for the user: mods that the role uses have expired. */
export interface ModExpiry {
  /** Asking: the sheet is open. Set aside: it opens again with the same message. */
  step: 'asking' | 'setAside' | 'renewing'
  ackToken: string
  payload: ChatTurnPayload
  draft: string
  expiredMods: ExpiredMod[]
}

const noticeTime = 2200

/** Takes the turn back until the user has decided. False when the server didn't mean this turn. */
export function suspendPendingTurnForModExpiry(session: ChatSession, data: Fields): boolean {
  const { turn, view } = session
  const [ackToken, clientTurnId] = [trimmed(data.ackToken), trimmed(data.clientTurnId)]
  if (!turn?.payload || !ackToken || turn.payload.clientTurnId !== clientTurnId) return false
  // Without records a new reply to an old message is never confirmed; only its stream tells.
  const isUnconfirmed = turn.operationKind !== 'send' && !session.stream.id
  if (!shouldRecoverTransientTurn(turn) && !isUnconfirmed) return false
  withdraw(session, turn)
  view.modExpiry = {
    step: 'asking',
    ackToken,
    payload: turn.payload,
    // The message of any other turn stands in the history.
    draft: turn.operationKind === 'send' ? turn.draft : '',
    expiredMods: Array.isArray(data.expiredMods) ? data.expiredMods : [],
  }
  return true
}

/** Sends the message this once without the expired mods. */
export function continueWithoutExpiredMods(session: ChatSession) {
  const { host, view } = session
  const held = view.modExpiry
  if (held?.step !== 'asking' || session.isTimelineMutationBlocked || !host.loginCheck()) return
  const { payload } = prepareChatPayload({ ...held.payload, ackToken: held.ackToken })
  view.modExpiry = null
  takeFromComposer(session, held.draft)
  startTurn(session, payload)
}

export function cancelModExpiryAcknowledgement({ view }: ChatSession) {
  if (view.modExpiry) view.modExpiry = { ...view.modExpiry, step: 'setAside' }
}

/** The user goes to the mod market; the room opens its page. */
export function renewExpiredMods({ view }: ChatSession) {
  if (view.modExpiry) view.modExpiry = { ...view.modExpiry, step: 'renewing' }
}

/** The same message brings the same question; any other one forgets it. */
export function reopenModExpirySheet({ view }: ChatSession, message: string): boolean {
  const held = view.modExpiry
  const isSame = held?.step === 'setAside' && held.draft === message
  view.modExpiry = held && isSame ? { ...held, step: 'asking' } : null
  return isSame
}

/** Whenever the room shows: the user may come back from renewing. */
export async function refreshModExpiryAfterRenewal({ view, host }: ChatSession): Promise<boolean> {
  if (view.modExpiry?.step !== 'renewing') return false
  view.modExpiry = null
  await host.loadEnabledModIds()
  host.toast(t('chat.modExpiryAck.recheckReady'), noticeTime)
  return true
}
