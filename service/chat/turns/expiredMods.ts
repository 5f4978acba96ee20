import { textsOf } from '../../mods/textsOf'
import { isSold } from '../../mods/mod'
import { hasEnded } from '../../mods/right'
import { modsOn } from '../../mods/roleMod'
import { defineKind } from '../../store/kind'
import type { Store } from '../../store/store'
import type { Conversation } from '../../roles/conversation'
import { refuse } from './refusal'
import type { TurnFrame } from './turnFrame'

/** The user of a conversation has agreed to go on without a mod that ran out. */
interface Agreement {
  conversationId: string
  /** The mod, and when its right ended: the next time it ends, the user is asked again. */
  ended: string
}

const agreements = defineKind<Agreement>({
  name: 'modExpiry',
  id: ({ conversationId, ended }) => `${conversationId} ${ended}`,
  owner: { kind: 'conversation', id: ({ conversationId }) => conversationId },
})

/** Holds a turn whose mods have run out, once for each of them. It goes on with the token. */
export function holdForExpiredMods(store: Store, frame: TurnFrame, conversation: Conversation) {
  const { conversationId, accountId, roleId } = conversation
  const expired = modsOn(store, accountId, roleId)
    .filter(({ entry, right }) => entry.enabled && right && hasEnded(right))
    .map((on) => ({ ...on, ended: `${on.mod.modId} ${on.right?.expiresAt}` }))
    .filter(({ ended }) => !store.get(agreements, `${conversationId} ${ended}`))
  if (!expired.length) return
  const ackToken = expired.map(({ ended }) => ended).join()
  if (frame.ackToken !== ackToken)
    refuse('mod_expiry_ack_required', {
      ackToken,
      clientTurnId: frame.clientTurnId,
      expiredMods: expired.map(({ mod, right }) => {
        const { name, nameEn, nameJa, nameKo } = textsOf(mod)
        const canRenew = isSold(mod)
        return { name, nameEn, nameJa, nameKo, expiresAt: right?.expiresAt, canRenew }
      }),
    })
  for (const { ended } of expired) store.put(agreements, { conversationId, ended })
}
