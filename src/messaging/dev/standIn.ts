/*
 * Plays a messaging server in memory behind the same client interface that the real plugin is
 * called through. `startStandIn` registers the client and fills `stored` with a history; after
 * that, calls go through `asyncApi` to `operations`, and events go back through `tell` to the
 * listeners. `stored` is kept oldest first, since the history is read by position and not sorted.
 * The switches in `faults` make calls fail or lose their answers.
 */
import { reactive } from 'vue'
import { registerNativePlugin } from '@/platform/plugins'
import { clientName, type ClientEvent, type Message, type MessagingClient } from '../manager/client'

export const groupID = 'harbour'
export const people = {
  2001: {
    senderNickname: 'Moth & Ink',
    senderFaceUrl: '/pictures/portraits/ines-florist/avatar.svg',
  },
  2002: { senderNickname: '山月', senderFaceUrl: '/pictures/portraits/wen-sword/avatar.svg' },
} as const
export type PersonID = keyof typeof people

/** What can go wrong, switched on and off by hand. */
export const faults = reactive({ isDown: false, losesAnswers: false })

/** A messaging server in memory, with a group and two people who answer. */
const stored: Message[] = []
const listeners = new Map<ClientEvent, Set<(payload: unknown) => void>>()
let user = ''
let lastId = 0

const tell = (event: ClientEvent, payload?: unknown) =>
  listeners.get(event)?.forEach((heard) => heard(payload))

function message(content: string, more: Partial<Message>): Message {
  const clientMsgID = `m${++lastId}`
  return { clientMsgID, contentType: 101, textElem: { content }, sendTime: Date.now(), ...more }
}

/** One of the people writes, whether or not the user can hear it now. */
export function say(id: PersonID, text: string, inGroup: boolean) {
  // A message has either a group or a recipient, and `isIn` tells conversations apart by that.
  const to = inGroup ? { groupID } : { recvID: user }
  const said = message(text, { sendID: String(id), ...people[id], ...to })
  stored.push(said)
  // While the line is down the message is stored but not told, so it turns up only when the
  // history is read.
  if (!faults.isDown) tell('onRecvNewMessages', [said])
}

/** The line goes, and comes back when the user says so. */
export function cutLine(isDown: boolean) {
  faults.isDown = isDown
  // Only the loss is told. That the line is back shows when a call succeeds again.
  if (isDown) tell('onConnectFailed')
}

/**
 * Between two people, the id may be the sender's or the recipient's, and messages of the group are
 * left out even if that person wrote them.
 */
const isIn = (id: string) => (one: Message) =>
  id === groupID ? one.groupID === id : !one.groupID && [one.sendID, one.recvID].includes(id)

interface Sent {
  recvID: string
  groupID: string
  message: Message
}

const operations: Record<string, (argument: never) => unknown> = {
  initSDK: () => true,
  login: ({ userID }: { userID: string }) => void (user = userID),
  logout: () => void (user = ''),
  // 3 is signed in and 1 signed out, the values that `Connection` compares with.
  getLoginStatus: () => (user ? 3 : 1),
  getSpecifiedGroupsInfo: () => [{ memberCount: 1 + Object.keys(people).length }],
  // The conversation has the id of its group or person, so `isIn` can take it as it is.
  getOneConversation: ({ sourceID }: { sourceID: string }) => ({ conversationID: sourceID }),
  createTextMessage: (text: string) => message(text, { sendID: user }),
  getAdvancedHistoryMessageListReverse({
    conversationID,
    startClientMsgID,
    count,
  }: {
    conversationID: string
    startClientMsgID: string
    count: number
  }) {
    const all = stored.filter(isIn(conversationID))
    const start = all.findIndex((one) => one.clientMsgID === startClientMsgID)
    // The message with the start id isn't part of the answer. Without a start id the newest
    // `count` are given: of 50 messages and a count of 20, the last 20.
    const older = startClientMsgID ? all.slice(0, start) : all
    return { messageList: older.slice(-count) }
  },
  sendMessage({ recvID, groupID: group, message: sent }: Sent) {
    const whole = { ...sent, sendTime: Date.now(), ...(group ? { groupID: group } : { recvID }) }
    // Sending the same message again doesn't store it twice.
    if (!stored.some(({ clientMsgID }) => clientMsgID === sent.clientMsgID)) stored.push(whole)
    // Thrown after storing: the sender hears of a failure, though the message is in the history.
    if (faults.losesAnswers) throw { errCode: 1, errMsg: 'The answer was lost' }
    // In the group, 2001 answers; otherwise the recipient does, if it is one of the two. Any other
    // id gets no answer.
    const friend = group ? 2001 : (Number(recvID) as PersonID)
    if (friend in people)
      setTimeout(() => say(friend, `“${sent.textElem?.content}”, you say.`, !!group), 900)
    return whole
  },
}

const client: MessagingClient = {
  uuid: () => String(Math.random()),
  dataFolder: async () => 'memory',
  // The listeners are a set, so one function subscribed twice to an event is called once.
  subscribe: (event, heard) =>
    void listeners.set(event, (listeners.get(event) ?? new Set()).add(heard)),
  unsubscribe: (event, heard) => void listeners.get(event)?.delete(heard),
  async asyncApi(operation, _id, argument) {
    // The delay comes before the check, so a line cut within these 120 ms fails the call that is
    // under way.
    await new Promise((done) => setTimeout(done, 120))
    if (faults.isDown) throw { errCode: 1, errMsg: 'The line is down' }
    // An operation that throws rejects the promise, as this function is async. An unknown one
    // answers with undefined data.
    return { data: operations[operation]?.(argument as never) }
  },
}

export function startStandIn() {
  // A second start would repeat the history.
  if (stored.length) return
  registerNativePlugin(clientName, client)
  const ids = Object.keys(people).map(Number) as PersonID[]
  const hour = 3600_000
  stored.push(
    message('', {
      groupID,
      contentType: 1510,
      notificationElem: { detail: { entrantUser: { nickname: '山月' } } },
      sendTime: Date.now() - 30 * hour,
    }),
  )
  for (let index = 0; index < 50; index++) {
    // Every fifth entry, from the first on, is by 2002, the others by 2001.
    const id = ids[index % 5 ? 0 : 1]!
    // Half an hour apart: the first entry is 25 hours old, the last one 30 minutes.
    const sendTime = Date.now() - (50 - index) * 0.5 * hour
    const said = { sendID: String(id), ...people[id], sendTime }
    stored.push(message(`Entry ${index + 1} of the harbour log.`, { ...said, groupID }))
    // The last five entries each come with a private message from the same person.
    if (index > 44) stored.push(message('Is your role out yet?', { ...said, recvID: 'me' }))
  }
}
