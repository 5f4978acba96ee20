import { storage } from '@/platform/storage'

/** The one chat that the device keeps of its guest. The guest's page has the rest of it. */
export const guestChatKey = 'guestSession'

interface GuestChat {
  conversationId?: string
  /** Whose it is by now. */
  accountId?: string
}

const kept = () => (storage.get(guestChatKey) ?? {}) as GuestChat

/** What a guest has said belongs to whoever signs in next. */
export function guestConversation(): string | undefined {
  const { conversationId, accountId } = kept()
  return accountId ? undefined : conversationId || undefined
}

export function giveGuestChatTo(accountId: string) {
  if (!guestConversation()) return
  try {
    storage.set(guestChatKey, { ...kept(), accountId })
  } catch (error) {
    console.warn("The guest's chat stays without an owner on this device:", error)
  }
}
