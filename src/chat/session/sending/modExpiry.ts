import { t } from '@/i18n'
import { takeFromComposer } from '../progress/undecided'
import type { SessionState } from '../state/SessionState'
import { prepareChatPayload } from '../turn/payload'
import { startTurn } from './startTurn'

const noticeTime = 2200

/** Sends the message this once without the expired mods. */
export function continueWithoutExpiredMods(session: SessionState) {
  const { host, view } = session
  const held = view.modExpiry
  if (held?.step !== 'asking' || session.isTimelineMutationBlocked || !host.loginCheck()) return
  const { payload } = prepareChatPayload({ ...held.payload, ackToken: held.ackToken })
  view.modExpiry = null
  takeFromComposer(session, held.draft)
  startTurn(session, payload)
}

export function cancelModExpiryAcknowledgement({ view }: SessionState) {
  if (view.modExpiry) view.modExpiry = { ...view.modExpiry, step: 'setAside' }
}

/** The user goes to the mod market; the room opens its page. */
export function renewExpiredMods({ view }: SessionState) {
  if (view.modExpiry) view.modExpiry = { ...view.modExpiry, step: 'renewing' }
}

/** The same message opens the sheet again; any other one forgets it. */
export function reopenModExpirySheet({ view }: SessionState, message: string): boolean {
  const held = view.modExpiry
  const isSame = held?.step === 'setAside' && held.draft === message
  view.modExpiry = held && isSame ? { ...held, step: 'asking' } : null
  return isSame
}

/** Called whenever the room shows: the user may come back from renewing. */
export async function refreshModExpiryAfterRenewal({ view, host }: SessionState): Promise<boolean> {
  if (view.modExpiry?.step !== 'renewing') return false
  view.modExpiry = null
  await host.loadEnabledModIds()
  host.toast(t('chat.modExpiryAck.recheckReady'), noticeTime)
  return true
}
