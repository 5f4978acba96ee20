/*
 * Checks which tags `tagsIn` keeps, and that unusable input gives none.
 */
import { expect, test, vi } from 'vitest'
import { tagsIn } from './usePublicRole'

// Text that is no JSON makes `tagsIn` warn.
vi.spyOn(console, 'warn').mockReturnValue()

test.each([
  ['["a",{"text":"b"},"",{"name":"c"}]', ['a', 'b']],
  ['{"text":"a"}', []],
  ['no JSON', []],
  [undefined, []],
])('the tags in %j', (json, tags) => expect(tagsIn(json)).toEqual(tags))
