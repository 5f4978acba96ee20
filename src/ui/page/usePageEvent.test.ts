/*
 * Runs two listeners for one event in separate effect scopes, standing in for two pages, and stops
 * one scope before the event is sent.
 */
import { expect, test, vi } from 'vitest'
import { effectScope } from 'vue'
import { pageEventBus } from '@/platform/events'
import { usePageEvent } from './usePageEvent'

test('a page that goes takes only its own listener along', () => {
  const [gone, stays] = [vi.fn(), vi.fn()]
  const page = effectScope()
  page.run(() => usePageEvent('languageChanged', gone))
  effectScope().run(() => usePageEvent('languageChanged', stays))
  page.stop()
  pageEventBus.emit('languageChanged')
  expect(gone).not.toHaveBeenCalled()
  expect(stays).toHaveBeenCalledOnce()
})
