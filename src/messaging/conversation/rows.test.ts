/*
 * Checks the functions that turn messages into rows: merging, time labels, sender names, notice
 * texts and links. The clock is frozen at a fixed noon, so that labels which depend on today come
 * out the same on any day.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import type { Message } from '../manager/client'
import { merge, segmentsOf, showsSender, textOf, timeAbove } from './rows'

// The texts are replaced by the last part of their key and the values, so
// `community.chat.memberJoined` with Iris reads 'memberJoined Iris' and no language has to be
// loaded.
vi.mock('@/i18n', () => ({
  t: (key: string, values = {}) => [key.split('.').at(-1), ...Object.values(values)].join(' '),
}))
/**
 * Months count from 0, so this is 14 March in local time, and the 13th below is yesterday.
 */
const noon = new Date(2026, 2, 14, 12).getTime()
beforeEach(() => void vi.useFakeTimers({ now: noon }))
afterEach(() => void vi.useRealTimers())

const message = (sendTime: number, more: Partial<Message> = {}): Message => ({
  clientMsgID: String(sendTime),
  sendTime,
  sendID: 'ann',
  ...more,
})

test('what comes twice is shown once, in the order of sending', () => {
  const rows = merge([message(1), message(3)], [message(3), message(2), message(2)])
  expect(rows.map(({ sendTime }) => sendTime)).toEqual([1, 2, 3])
})

test('times and senders are told when they change', () => {
  const second = 1000
  const first = message(noon)
  expect(timeAbove(first)).toBe('12:00')
  // Exactly five minutes is still no pause; a label needs more than that.
  expect(timeAbove(message(noon + 300 * second), first)).toBe('')
  expect(timeAbove(message(new Date(2026, 2, 13, 23, 58).getTime()))).toBe('yesterday 23:58')
  expect(timeAbove(message(new Date(2026, 2, 12, 9, 5).getTime()))).toBe('03-12 09:05')
  expect(showsSender(message(noon + 59 * second), first)).toBe(false)
  expect(showsSender(message(noon + 61 * second), first)).toBe(true)
  expect(showsSender(message(noon, { sendID: 'ben' }), first)).toBe(true)
  // 1501 is a notice. After one the name is shown again, even for the same sender at the same
  // time.
  expect(showsSender(message(noon), message(noon, { contentType: 1501 }))).toBe(true)
})

const entrantUser = { nickname: 'Iris' }
test.each([
  [1512, { defaultTips: 'Hello' }, 'Hello'],
  [1510, { detail: { entrantUser } }, 'memberJoined Iris'],
  [1510, { detail: JSON.stringify({ entrantUser }) }, 'memberJoined Iris'],
  [1510, { detail: '{' }, 'memberJoinedGeneric'],
  [1508, { detail: { kickedUserList: [entrantUser] } }, 'Iris memberKickedAction'],
  [1504, {}, 'unknownUser memberLeftAction'],
  [1512, {}, 'systemNotificationGeneric 1512'],
])('notice %i with %o', (contentType, notificationElem, text) => {
  expect(textOf(message(1, { contentType, notificationElem }))).toBe(text)
})

test.each([
  ['https://www.own.example/pages/chat/chat?roleId=1', '/pages/chat/chat?roleId=1'],
  ['https://own.example/pages/chat/main/', '/pages/chat/main'],
  ['https://a.b.own.example/pages/chat/chat', undefined],
  ['https://own.example/terms', undefined],
  ['https://evil.example/pages/chat/chat', undefined],
  ['https://own.example.evil.example/pages/chat/chat', undefined],
])('%s leads to %s', (address, page) => {
  // The text is cut into three pieces, of which the first two matter here.
  const [before, link] = segmentsOf(`See ${address} there`, ['own.example'])
  expect(before).toEqual({ text: 'See ', page: undefined })
  expect(link).toEqual({ text: address, page })
})
