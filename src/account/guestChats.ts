import { storage } from '@/platform/storage'

/**
 * Under which the device keeps the chat that its guest had last. Those with other roles stand beside
 * it. The guest's page has the rest of them.
 */
export const guestChatKey = 'guestSession'

/** Where a chat stands while its guest talks with somebody else. */
export const besideFor = (roleId: string) => `${guestChatKey} ${roleId}`

interface GuestChat {
  roleId?: string
  conversationId?: string
  /** Whose it is by now. */
  accountId?: string
}

/** The chat with a role that this device keeps, whoever had it. */
export const keptChatWith = (roleId: string) =>
  [guestChatKey, besideFor(roleId)]
    .map((key) => storage.get(key) as GuestChat | undefined)
    .find((chat) => chat?.roleId === roleId)

/** What a guest has said belongs to whoever signs in next. */
const unowned = () =>
  storage
    .keys()
    .filter((key) => key.startsWith(guestChatKey))
    .map((key) => [key, (storage.get(key) ?? {}) as GuestChat] as const)
    .filter(([, { conversationId, accountId }]) => conversationId && !accountId)

/** One after the other, with commas between them. */
export const guestConversations = () =>
  unowned()
    .map(([, { conversationId }]) => conversationId)
    .join(',') || undefined

let signIn: Promise<unknown> = Promise.resolve()

/** The service gives the chats away before its answer to the sign-in is here. */
export const awaitOwner = (answer: Promise<unknown>) => void (signIn = answer)
export const ownerKnown = () => signIn.catch(() => {})

export function giveGuestChatsTo(accountId: string) {
  for (const [key, chat] of unowned()) {
    if (key !== guestChatKey) storage.remove(key)
    else keep({ ...chat, accountId })
  }
}

/** Whoever signs out takes along what they said as a guest. */
export function forgetOwnedChat() {
  if ((storage.get(guestChatKey) as GuestChat | undefined)?.accountId) storage.remove(guestChatKey)
}

function keep(chat: GuestChat) {
  try {
    storage.set(guestChatKey, chat)
  } catch (error) {
    console.warn("The guest's chat stays without an owner on this device:", error)
  }
}
