/*
 * Pins down that a card needs at least one user message, and that a missing or null readiness
 * blocks nothing, unlike ready: false.
 */
import { expect, test } from 'vitest'
import { canGenerateCard } from './cardWriters'

test.each([
  [undefined, false],
  [{ userMessageCount: 0 }, false],
  [{ userMessageCount: 1 }, true],
  [{ userMessageCount: 1, readiness: null }, true],
  [{ userMessageCount: 1, readiness: {} }, true],
  [{ userMessageCount: 5, readiness: { ready: false } }, false],
])('%j can become a card: %s', (conversation, expected) => {
  expect(canGenerateCard(conversation)).toBe(expected)
})
