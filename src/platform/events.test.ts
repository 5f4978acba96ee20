/*
 * Checks when the page event bus keeps a payload for a listener that comes later, and when it lets
 * it go. A clock moved by hand tests the time limit without waiting.
 */
import { expect, test, vi } from 'vitest'
import { createPageEventBus } from './events'

function busAt(clock: { now: number }) {
  return createPageEventBus<Record<string, unknown>>({ now: () => clock.now })
}

// The limit itself still counts: held at 1000, a payload is delivered at 31000 and no longer at
// 31001.
test.each([
  { after: 30_000, delivered: 1 },
  { after: 30_001, delivered: 0 },
])('a hand-off is held $after ms for a late listener', ({ after, delivered }) => {
  const clock = { now: 1000 }
  const bus = busAt(clock)
  bus.emit('selectVoice', 'old')
  bus.emit('selectVoice', 'new')
  clock.now += after
  const listener = vi.fn()
  bus.on('selectVoice', listener)
  expect(listener).toHaveBeenCalledTimes(delivered)
  if (delivered) expect(listener).toHaveBeenCalledWith('new')
  // A payload that is too old is removed as well, though nobody received it.
  expect(bus.held.size).toBe(0)
})

test('a page that listens hears an event once, and nothing is held for the next', () => {
  const bus = createPageEventBus<Record<string, unknown>>()
  const [first, second] = [vi.fn(), vi.fn()]
  bus.on('checkRole', first)
  bus.emit('checkRole', 1)
  bus.on('checkRole', second)
  expect(first).toHaveBeenCalledTimes(1)
  expect(second).not.toHaveBeenCalled()
})

test('an event that is no hand-off is lost when nobody listens', () => {
  const bus = createPageEventBus<Record<string, unknown>>()
  const listener = vi.fn()
  bus.emit('languageChanged', 1)
  bus.on('languageChanged', listener)
  expect(listener).not.toHaveBeenCalled()
})

test('a listener that leaves while it takes a held payload leaves the event free again', () => {
  const bus = createPageEventBus<Record<string, unknown>>()
  bus.emit('importTemplate', 1)
  // The bus adds a listener before it hands over the held payload, so this off finds something to
  // remove. In the other order the listener would stay and take the second event.
  const once = vi.fn(() => bus.off('importTemplate', once))
  bus.on('importTemplate', once)
  bus.emit('importTemplate', 2)
  expect(once).toHaveBeenCalledTimes(1)
  expect(bus.held.get('importTemplate')?.payload).toBe(2)
})
