/*
 * Checks how rows of the Chat tab are told apart, chosen between and put under headings. Rows are
 * built by `chat`, which gives them all the same role unless a case says otherwise. The times are
 * counted from a fixed `now`, so the day on which the tests run doesn't matter.
 */
import { expect, test } from 'vitest'
import {
  buildItemPayload,
  conversationKey,
  newerConversation,
  type ConversationItem,
} from './conversation'
import { groupChats } from './groupChats'
import { storyRow } from './playThrough'

/**
 * The given fields come last and may replace even the id, as the case of the smaller id does.
 */
const chat = (conversationId: string, fields: ConversationItem = {}): ConversationItem => ({
  itemType: 'conversation',
  conversationRoleId: 'mei',
  conversationId,
  ...fields,
})

test.each([
  ['the later message', { lastChatTime: 2 }, { lastChatTime: 1, pinnedTime: 9 }],
  ['a time over none', { lastChatTime: '2026-01-01T00:00:00Z' }, {}],
  ['the later pin', { lastChatTime: 1, pinnedTime: 2 }, { lastChatTime: 1 }],
  ['the smaller id', { conversationId: 'a' }, { conversationId: 'b' }],
])('of two conversations with a role %s is listed', (_, wins, loses) => {
  // Both share the id `x` unless the case sets another, so only the listed fields decide.
  const [winner, loser] = [chat('x', wins), chat('x', loses)]
  expect(newerConversation(winner, loser)).toBe(winner)
  // Asked in the other order too, since the choice must not depend on which row comes first.
  expect(newerConversation(loser, winner)).toBe(winner)
})

test('only chats with the same role take the place of one another', () => {
  const rows = [
    chat('1'),
    chat('2'),
    chat('3', { conversationRoleId: '' }),
    chat('4', { conversationRoleId: '' }),
    { itemType: 'galgame', sessionId: 's1', conversationRoleId: 'mei' },
    { itemType: 'galgame', sessionId: 's2', conversationRoleId: 'mei' },
  ]
  // Chats 1 and 2 share the key of their role. The two without a role and the two visual novels go
  // by their own ids, which makes 5 keys for 6 rows.
  expect(new Set(rows.map(conversationKey)).size).toBe(5)
  expect(buildItemPayload(rows[4]!)).toEqual({ itemType: 'galgame', itemId: 's1' })
})

const hour = 3_600_000
const now = new Date(2026, 4, 20, 13, 30)
/**
 * The cases sit on both sides of each border: midnight itself is today, and a millisecond before
 * it is yesterday.
 */
const midnight = new Date(2026, 4, 20).getTime()

test.each([
  ['today', midnight],
  ['yesterday', midnight - 1],
  ['yesterday', midnight - 24 * hour],
  ['thisWeek', midnight - 24 * hour - 1],
  ['thisWeek', midnight - 6 * 24 * hour],
  ['earlier', midnight - 6 * 24 * hour - 1],
  ['earlier', undefined],
  ['earlier', 'soon'],
])('%s holds what was said at %s', (section, lastChatTime) => {
  // Empty groups are left out, so a single row gives a single group.
  const [group] = groupChats([chat('1', { lastChatTime })], now)
  expect(group!.label).toBe(`chat.section.${section}`)
})

test('stories stand among the chats, pinned ones above all, each group newest first', () => {
  const groups = groupChats(
    [
      chat('old', { lastChatTime: midnight - 900 * hour, isPinned: true }),
      chat('late', { lastChatTime: midnight + 3 * hour }),
      chat('pin', { lastChatTime: midnight - 2 * hour, isPinned: true }),
      chat('early', { lastChatTime: midnight + hour }),
      storyRow({
        conversationId: 'story',
        premiseId: 'p',
        lastActiveTime: new Date(midnight + 2 * hour).toISOString(),
      }),
    ],
    now,
  )
  // Pinned rows keep to their own group even when 900 hours old. Below them the story, at two
  // hours past midnight, falls between the chats at three and one.
  expect(groups.map(({ items }) => items.map(({ conversationId }) => conversationId))).toEqual([
    ['pin', 'old'],
    ['late', 'story', 'early'],
  ])
})
