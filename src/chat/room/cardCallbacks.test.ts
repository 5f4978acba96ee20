/*
 * Checks what a tapped choice does to the draft, when a label orders a card instead, and which
 * text a copied message yields. The card order, the reporting and the clipboard are mocked, while
 * the draft logic and the text conversion run for real. Rooms are bare objects with just the
 * fields that the tested path reads.
 */
import { expect, test, vi } from 'vitest'
import { setLocale, tify } from '@/i18n'
import { copyText } from '@/platform/clipboard'
import { copyMessage } from './actions/copyMessage'
import { cardCallbacksOf } from './cardCallbacks'
import { createCardFromConversation } from './cardCreation/createCard'
import type { ChatRoom } from './room'

vi.mock('./cardCreation/createCard')
vi.mock('./actions/reportAction')
vi.mock('@/platform/clipboard')

const ready = { ready: true, score: 35 }

test.each([
  ['a choice fills the composer', ' Open the door ', ready, 'Open the door', 0],
  ['so does a label in other letters', 'generate card now', ready, 'generate card now', 0],
  ['the label makes a card of a conversation that is ready', ' Generate card now ', ready, '', 1],
  ['and of no other', '✨ Generate card now', undefined, '', 0],
])('%s', (_, text, cardReadiness, draft, orders) => {
  vi.mocked(createCardFromConversation).mockClear()
  const room = { draft: '', cardReadiness } as ChatRoom
  // Nothing is awaited: with readiness at hand the order goes out before the first `await`, and a
  // room without a `roleId` is no card creator, so it fetches no readiness.
  cardCallbacksOf(room).sendUserMessage(text)
  expect(room.draft).toBe(draft)
  expect(createCardFromConversation).toHaveBeenCalledTimes(orders)
})

test('what the user typed stays before the choice that was tapped last', () => {
  const room = { roleId: 'mei', draft: 'I smile.' } as ChatRoom
  const { fillUserMessage } = cardCallbacksOf(room)
  fillUserMessage('Sit down')
  fillUserMessage('Open the door')
  expect(room.draft).toBe('I smile.\nOpen the door')
  cardCallbacksOf({ roleId: 'kai', draft: '' } as ChatRoom).fillUserMessage('Run')
  // A new object with the same `roleId` stands for a room opened again; its draft still equals the
  // remembered one, so "Open the door" is replaced.
  const reopened = { ...room }
  cardCallbacksOf(reopened).fillUserMessage('Sit down')
  expect(reopened.draft).toBe('I smile.\nSit down')
  room.draft = ''
  fillUserMessage('Sit down')
  expect(room.draft).toBe('Sit down')
})

test.each([
  ['到家發個消息', { type: 0, content: '<p>到家发个消息</p>' }],
  // No sign that divides the run for the screen.
  ['（'.repeat(700), { type: 0, content: '（'.repeat(700) }],
  ['我叫范云', { type: 1, content: '我叫范云' }],
] as const)('readers of Traditional Chinese copy what was written, %#', async (copied, message) => {
  await setLocale('zh-Hant')
  await expect.poll(() => tify('发个消息')).toBe('發個消息')
  await copyMessage({} as ChatRoom, { id: 'm1', ...message })
  expect(copyText).toHaveBeenLastCalledWith(copied)
})
