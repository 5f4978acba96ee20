/*
 * Turns the messages of a conversation into what its rows show. `merge` builds the list, without
 * repeats and sorted by sending time, and the labels for time and sender rely on that order, as
 * they compare a message with the one before it. Content types from 1500 on are notices, whose
 * text is put together from their type and detail instead of being typed by somebody.
 */
import { t, type TextKey } from '@/i18n'
import { formatDate } from '@/ui/format/dates'
import type { Message } from '../manager/client'

const minute = 60_000
const firstNotice = 1500

/** A message together with those of the same conversation that are shown already: each one once. */
export function merge(shown: readonly Message[], more: readonly Message[]): Message[] {
  const known = new Set(shown.map(({ clientMsgID }) => clientMsgID))
  // `add` returns the set, which is truthy, so the filter keeps a message and remembers its id in
  // one go. A second copy within `more` is dropped too, and a message already shown wins over its
  // later copy.
  const added = more.filter(({ clientMsgID }) => !known.has(clientMsgID) && known.add(clientMsgID))
  // The sort is stable: with equal times, what was shown stays in front of what was added. Without
  // a `sendTime` a message counts as 0 and comes first.
  return [...shown, ...added].sort((a, b) => timeOf(a) - timeOf(b))
}

export const timeOf = ({ sendTime = 0 }: Message) => sendTime
export const isNotice = ({ contentType = 0 }: Message) => contentType >= firstNotice

/** A label stands above the first message, and after a pause of five minutes. */
export function timeAbove(message: Message, before?: Message): string {
  if (before && timeOf(message) - timeOf(before) <= 5 * minute) return ''
  const date = formatDate(timeOf(message))
  // The slices count on a date written like 2026-03-12 09:05: 0 to 10 is the day, 5 to 10 the
  // month and day, 11 to 16 the time.
  const time = date.slice(11, 16)
  const today = new Date()
  if (date.slice(0, 10) === formatDate(today).slice(0, 10)) return time
  // `setDate` rolls over, so on the 1st this gives the last day of the month before.
  today.setDate(today.getDate() - 1)
  const isYesterday = date.slice(0, 10) === formatDate(today).slice(0, 10)
  return `${isYesterday ? t('community.yesterday') : date.slice(5, 10)} ${time}`
}

/** Who speaks is shown again after somebody else has spoken, and after a minute. */
export function showsSender(message: Message, before?: Message): boolean {
  if (isNotice(message)) return false
  if (!before || isNotice(before) || before.sendID !== message.sendID) return true
  return timeOf(message) - timeOf(before) > minute
}

export const textOf = (message: Message): string =>
  isNotice(message) ? noticeText(message) : (message.textElem?.content ?? message.content ?? '')

const plainNotices: Partial<Record<number, TextKey>> = {
  1501: 'community.chat.groupCreated',
  1507: 'community.chat.ownerTransferred',
  1511: 'community.chat.groupDisbanded',
  1514: 'community.chat.muteEnabled',
  1515: 'community.chat.muteDisabled',
  1519: 'community.chat.announcementChanged',
  1520: 'community.chat.groupNameChanged',
}
const left = 1504
const removed = 1508
const joined = 1510
/** After these the group has another number of members. */
export const changesMembers = ({ contentType = 0 }: Message) =>
  [left, removed, joined].includes(contentType)

/** What happened in a group. */
function noticeText({ contentType = 0, notificationElem = {}, content }: Message): string {
  // A text that came ready with the notice wins over the fixed ones.
  if (notificationElem.defaultTips) return notificationElem.defaultTips
  const plain = plainNotices[contentType]
  if (plain) return t(plain)
  if (changesMembers({ clientMsgID: '', contentType }))
    return memberNotice(contentType, notificationElem.detail)
  return (
    notificationElem.text ||
    content ||
    t('community.chat.systemNotificationGeneric', { type: contentType })
  )
}

interface Person {
  nickname?: string
}
interface Detail {
  entrantUser?: Person
  quitUser?: Person
  kickedUserList?: Person[]
  opUser?: Person
}

function memberNotice(type: number, written: unknown): string {
  let detail: Detail
  try {
    // The detail comes as an object or as JSON. Where it is absent, or the JSON says null, the
    // empty object leads to the unknown user below.
    detail = (typeof written === 'string' ? JSON.parse(written) : written) ?? {}
  } catch {
    // Broken JSON, such as '{', still gives a notice, only without a name. Leaving and being
    // removed share one text here.
    return t(
      type === joined ? 'community.chat.memberJoinedGeneric' : 'community.chat.memberLeftGeneric',
    )
  }
  const { entrantUser, quitUser, kickedUserList, opUser } = detail
  const member = type === joined ? entrantUser : (quitUser ?? kickedUserList?.[0])
  const nickname = member?.nickname || opUser?.nickname || t('community.chat.unknownUser')
  if (type === joined) return t('community.chat.memberJoined', { nickname })
  const action = type === removed ? 'memberKickedAction' : 'memberLeftAction'
  return `${nickname} ${t(`community.chat.${action}`)}`
}

/** The text cut into plain pieces and links to pages of this app, on the domains that show it. */
export function segmentsOf(text: string, domains: readonly string[]) {
  // The group in the pattern makes `split` keep the addresses between the plain pieces. A text
  // that begins or ends with an address yields empty pieces, which the filter drops.
  return text
    .split(/(https?:\/\/\S+)/)
    .filter(Boolean)
    .map((piece) => ({ text: piece, page: pageIn(piece, domains) }))
}

function pageIn(address: string, domains: readonly string[]): string | undefined {
  const link = linkIn(address)
  if (!link) return undefined
  const { host, pathname, search } = link
  const isOwn = domains.some(
    (domain) => host === domain || host.replace(/^[a-z0-9-]+\./i, '') === domain,
  )
  return isOwn && pathname.startsWith('/pages/') ? pathname.replace(/\/$/, '') + search : undefined
}

/** Not everything that begins like an address is one. */
function linkIn(text: string): URL | undefined {
  try {
    return /^https?:/.test(text) ? new URL(text) : undefined
  } catch {
    return undefined
  }
}
