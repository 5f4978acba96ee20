/*
 * Checks that `processImageUrl` exchanges a former host for the present one and leaves path, query
 * and other addresses alone.
 */
import { expect, test } from 'vitest'
import { settings } from '@/platform/settings'
import { processImageUrl } from './pictures'

// Only the host counts: the third address has a former one in its path and stays.
test.each([
  ['https://old.east.example/a/b.png?v=1', 'https://new.example/a/b.png?v=1'],
  ['https://old.example/a.png', 'https://new.example/a.png'],
  ['https://other.example/old.example/a.png', 'https://other.example/old.example/a.png'],
  ['/static/logo.svg', '/static/logo.svg'],
  ['', ''],
])('the picture at %j is now at %j', (old, present) => {
  settings.objectHosts = ['new.example']
  settings.formerObjectHosts = ['old.east.example', 'old.example']
  expect(processImageUrl(old)).toBe(present)
})
