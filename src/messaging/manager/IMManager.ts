/*
 * Reads and sends messages over the connection it inherits: operations go out through call and
 * events come in through hear. Reads of history and of the conversation list pass through
 * #persistently, which repeats them after a token or readiness fault. History and read marks first
 * look up the conversation, since the next operation takes its ID. Two things last between calls:
 * texts whose sending has not been answered, and the listeners that share one subscription to new
 * messages.
 */
import { faultOf, unwrap, type Conversation, type Group, type Message } from './client'
import { Connection, wait } from './Connection'

/** Whom a conversation is with. */
export type Partner = { userID: string } | { groupID: string }

type Heard = (messages: Message[]) => void

const single = 1
const workingGroup = 3

/** The app's one way to the messaging server. */
export class IMManager extends Connection {
  readonly #listeners: Heard[] = []
  #isHearing = false
  /** A text whose answer was lost is sent again as the same message. */
  readonly #unsent = new Map<string, Message>()

  /** A page of history, the oldest message first. Rejects when it could not be read. */
  async getHistoryMessages(
    partner: Partner,
    count = 20,
    startClientMsgID = '',
  ): Promise<Message[]> {
    // The lookup of the conversation is part of what is repeated, so a fault there is retried as
    // well.
    return this.#persistently(async () => {
      const { conversationID } = await this.getConversation(partner)
      const page = await this.call<{ messageList?: Message[] }>(
        'getAdvancedHistoryMessageListReverse',
        {
          conversationID,
          startClientMsgID,
          count,
          ...('groupID' in partner && { lastMinSeq: 0 }),
        },
      )
      // A message without sendTime counts as 0 and comes first; equal times keep the order they
      // came in.
      return (page.messageList ?? []).toSorted((a, b) => (a.sendTime ?? 0) - (b.sendTime ?? 0))
    })
  }

  /** Reads again with a fresh token, or when the client has got ready. */
  async #persistently<Answer>(read: () => Promise<Answer>, retries = 0): Promise<Answer> {
    try {
      return await read()
    } catch (error) {
      const fault = faultOf(error)
      // A token fault is retried once, and only as the first fault: after an earlier retry of
      // either kind it is thrown.
      if (fault === 'token' && (await this.handleTokenExpired()) && retries === 0) await wait(500)
      else if (fault === 'notReady' && retries < 3) await wait(1000 * (retries + 1))
      else throw error
    }
    return this.#persistently(read, retries + 1)
  }

  getConversation = (partner: Partner) =>
    this.call<Conversation>('getOneConversation', {
      sourceID: 'groupID' in partner ? partner.groupID : partner.userID,
      sessionType: 'groupID' in partner ? workingGroup : single,
    })

  async markRead(partner: Partner) {
    const { conversationID, unreadCount = 0 } = await this.getConversation(partner)
    // With nothing unread there is no second call.
    if (conversationID && unreadCount > 0)
      await this.call('markConversationMessageAsRead', conversationID)
  }

  async sendText(partner: Partner, text: string): Promise<Message> {
    // The partner is part of the key, so the same text to two partners makes two messages.
    const key = JSON.stringify([partner, text])
    const message = this.#unsent.get(key) ?? (await this.call<Message>('createTextMessage', text))
    // Kept before sending, so that a rejected send leaves it for the next try.
    this.#unsent.set(key, message)
    const sent = await this.call<Message>(
      'sendMessage',
      'groupID' in partner
        ? { recvID: '', groupID: partner.groupID, message }
        : { recvID: partner.userID, groupID: '', message, offlinePushInfo: {} },
    )
    // Reached only after an answer; the same text written again is then a new message.
    this.#unsent.delete(key)
    return sent
  }

  /** Tells every batch that comes, whoever it is for, until the returned function is called. */
  onMessages(heard: Heard): () => void {
    // The first listener subscribes. The subscription outlives the last one, so the flag is not
    // reset.
    if (!this.#isHearing) {
      this.#isHearing = true
      this.hear('onRecvNewMessages', (batch) => {
        const messages = unwrap<unknown>(batch)
        if (!Array.isArray(messages)) return console.warn('New messages came in no list', batch)
        // Goes over a copy, since a listener that takes itself off during the loop would make the
        // next one miss the batch.
        for (const listener of [...this.#listeners]) listener(messages)
      })
    }
    this.#listeners.push(heard)
    return () => {
      const place = this.#listeners.indexOf(heard)
      // Without the check a second call of the returned function would pass -1 to splice and take
      // off the last listener.
      if (place >= 0) this.#listeners.splice(place, 1)
    }
  }

  async getGroup(groupID: string): Promise<Group | undefined> {
    const groups = await this.call<Group[]>('getSpecifiedGroupsInfo', [groupID])
    if (!Array.isArray(groups)) throw new Error('The groups are not a list')
    return groups[0]
  }

  // What no page asks for yet.

  isJoinGroup = (groupID: string) => this.call<boolean>('isJoinGroup', groupID).catch(() => false)

  async joinGroup(groupID: string, reqMsg = 'Apply to join group'): Promise<true> {
    await this.call('joinGroup', { groupID, reqMsg, joinSource: 3 })
    return true
  }

  /**
   * A failed call and an empty list both give undefined.
   */
  getGroupMemberInfo = (groupID: string, userID: string) =>
    this.call<object[]>('getGroupMembersInfo', { groupID, userIDList: [userID] }).then(
      ([member]) => member,
      () => undefined,
    )

  getGroupMemberList = (asked: object) =>
    this.call<object[]>('getGroupMemberList', asked).catch(() => [])

  getAllConversationList = () =>
    this.#persistently(() => this.call<Conversation[]>('getAllConversationList'))

  onConversationChanged = (heard: (payload: unknown) => void) =>
    this.hear('onConversationChanged', heard)

  onTotalUnreadMessageCountChanged = (heard: (payload: unknown) => void) =>
    this.hear('onTotalUnreadMessageCountChanged', heard)
}
