import type { Kind, Store } from '../../store/store'
import { refuse } from './refusal'
import type { TurnFrame } from './turnFrame'

interface ExpiredMod {
  name: string
  nameEn: string
  nameJa: string
  nameKo: string
  expiresAt: string
  canRenew: boolean
}

/** Mods that ran out, of which the user of a conversation hasn't been told yet. */
interface ExpiryNotice {
  conversationId: string
  ackToken: string
  mods: ExpiredMod[]
}

export const expiryNotices: Kind<ExpiryNotice> = {
  name: 'modExpiry',
  id: (notice) => notice.conversationId,
}

/** The turn goes on when it comes again with the token: its user has agreed to go without them. */
export function holdForExpiredMods(store: Store, frame: TurnFrame) {
  const notice = store.get(expiryNotices, frame.conversationId)
  if (!notice) return
  const { ackToken, mods } = notice
  if (frame.ackToken !== ackToken)
    refuse('mod_expiry_ack_required', {
      ackToken,
      clientTurnId: frame.clientTurnId,
      expiredMods: mods,
    })
  store.delete(expiryNotices, frame.conversationId)
}
