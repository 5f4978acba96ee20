import { inject, provide, type InjectionKey } from 'vue'

/** What a card may ask of the page that shows it. A page offers what it can. */
export interface ChatRoomCallbacks {
  /** Puts a text into the composer, or starts what the text asks for. Nothing is sent. */
  sendUserMessage?(text: string): void
  /** Puts a text into the composer. */
  fillUserMessage?(text: string): void
  /** Copies with the page's own notices; the feedback is shown on success. */
  copyTextToClipboard?(text: string, feedback?: string): void
  /** Read anew at each use: the room may change its conversation. */
  themeV3ChatContext?: { readonly conversationId: string; readonly roleId: string }
}

const key: InjectionKey<ChatRoomCallbacks> = Symbol('chat room callbacks')

export const provideChatRoomCallbacks = (callbacks: ChatRoomCallbacks) => provide(key, callbacks)
export const useChatRoomCallbacks = () => inject(key, {})
