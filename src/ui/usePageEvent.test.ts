/*
 * Ends one of two effect scopes that listen to the same event, and checks that the listener of the
 * other still gets the payload.
 */
import { expect, test, vi } from 'vitest'
import { effectScope } from 'vue'
import { pageEventBus } from '@/platform/events'
import { usePageEvent } from './usePageEvent'

test('a page that goes takes only its own listener along', () => {
  const [gone, stays] = [vi.fn(), vi.fn()]
  const page = effectScope()
  page.run(() => usePageEvent('voice-changed', gone))
  effectScope().run(() => usePageEvent('voice-changed', stays))
  page.stop()
  pageEventBus.emit('voice-changed', 7)
  expect(gone).not.toHaveBeenCalled()
  expect(stays).toHaveBeenCalledWith(7)
})
