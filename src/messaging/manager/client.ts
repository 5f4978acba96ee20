import { requireNativePlugin } from '@/platform/plugins'

/** One message as the client keeps it. */
export interface Message {
  clientMsgID: string
  sendID?: string
  recvID?: string
  groupID?: string
  /** Milliseconds. */
  sendTime?: number
  /** 101 is a text, 1500 and above tell what happened in a group. */
  contentType?: number
  textElem?: { content?: string }
  content?: string
  notificationElem?: { defaultTips?: string; detail?: unknown; text?: string }
  senderNickname?: string
  senderFaceUrl?: string
}

export interface Conversation {
  conversationID: string
  unreadCount?: number
}

export interface Group {
  memberCount?: number
}

export type ClientEvent =
  | 'onConnectSuccess'
  | 'onConnectFailed'
  | 'onConnecting'
  | 'onUserTokenExpired'
  | 'onKickedOffline'
  | 'onRecvNewMessages'
  | 'onConversationChanged'
  | 'onTotalUnreadMessageCountChanged'

type Heard = (payload: unknown) => void

/** What a phone shell brings to reach the messaging server. */
export interface MessagingClient {
  /** Rejects with `errCode` and `errMsg`. */
  asyncApi(operation: string, operationID: string, argument?: unknown): Promise<unknown>
  subscribe(event: ClientEvent, heard: Heard): void
  unsubscribe(event: ClientEvent, heard: Heard): void
  uuid(): string
  /** A folder of the app's own, where the client keeps its files. */
  dataFolder(): Promise<string>
}

export const clientName = 'VX-Messaging'
export const findClient = () => requireNativePlugin<MessagingClient>(clientName)

/** Answers and events may come wrapped. */
export const unwrap = <Payload>(answer: unknown): Payload =>
  ((answer as { data?: unknown } | undefined)?.data ?? answer) as Payload

const notReady = 10004
const internalError = 10006

/** Why an operation failed, as far as it can be helped. */
export function faultOf(failure: unknown): 'token' | 'notReady' | 'other' {
  const { errCode, errMsg = '' } = (failure ?? {}) as { errCode?: number; errMsg?: string }
  if (errCode === internalError || ['TokenKickedError', 'TokenNotExistError'].includes(errMsg))
    return 'token'
  return errCode === notReady ? 'notReady' : 'other'
}
