/*
 * Pins the addresses by which roles open and are shared, the choice of fallback colours and the
 * reading of tags. Expected addresses are written out in full, so a change in the order of the
 * query shows here too.
 */
import { expect, test } from 'vitest'
import { isHomeEntry, resolveRoleEntryUrl, resolveRoleShareUrl, shouldPrewarmHome, tagsOf } from '.'
import { roleToFallbackBg } from './fallbackBackground'

const home = { characterRoleId: 42, roleEntry: 'home' }
const chat = { characterRoleId: 42 }

// The comparison with 'home' is exact, so 'Home' opens the chat room. An id of '' or 0 gives way
// to the next one. An `entry` in the extra query replaces the value but not the path, which
// follows the role. Of the extra values, 0 and false stay, while null and '' are dropped.
test.each([
  [home, {}, '/pages/chat/roleDetail?roleId=42&entry=home'],
  [chat, {}, '/pages/chat/chat?roleId=42'],
  [{ ...chat, roleEntry: 'Home' }, {}, '/pages/chat/chat?roleId=42'],
  [{ characterRoleId: '', roleId: 'r7' }, {}, '/pages/chat/chat?roleId=r7'],
  [{ roleId: 0, conversationRoleId: 'c1' }, {}, '/pages/chat/chat?roleId=c1'],
  [{ roleEntry: 'home' }, {}, ''],
  [home, { entry: 'chat' }, '/pages/chat/roleDetail?roleId=42&entry=chat'],
  [
    chat,
    { page: 0, on: false, none: null, empty: '', text: 'a & b' },
    '/pages/chat/chat?roleId=42&page=0&on=false&text=a & b',
  ],
])('%j opens with %j at %s', (role, extraQuery, url) => {
  expect(resolveRoleEntryUrl(role, { extraQuery })).toBe(url)
})

test('share links carry the invite code when there is one', () => {
  // Cuts off the origin, so that the cases don't depend on the site's setting.
  const pathOf = (role: object, inviteCode?: string) =>
    resolveRoleShareUrl(role, { inviteCode }).replace(/^https?:\/\/[^/]+/, '')
  expect(pathOf(home, 'i1')).toBe('/pages/chat/roleDetail?roleId=42&entry=home&inviteCode=i1')
  expect(pathOf(home)).toBe('/pages/chat/roleDetail?roleId=42&entry=home')
  expect(pathOf(chat, '')).toBe('/pages/chat/chat?roleId=42')
  // Without an id there is no link at all, not even the bare origin.
  expect(resolveRoleShareUrl({}, { inviteCode: 'i1' })).toBe('')
})

test('only "home" is the home page', () => {
  expect([isHomeEntry(home), isHomeEntry(chat), isHomeEntry(undefined)]).toEqual([
    true,
    false,
    false,
  ])
  expect([shouldPrewarmHome({ entry: 'home' }), shouldPrewarmHome({ entry: 'chat' })]).toEqual([
    true,
    false,
  ])
  expect(shouldPrewarmHome()).toBe(false)
})

test('a role keeps the colours that its id hashes to', () => {
  // The places in this list are those of the sample ids, not of the palette: 'b' has the code 98
  // and takes colour 2 of 6.
  const ordinary = ['0', 'b', 'c', '12345', 'e', 'f'].map((id) => roleToFallbackBg(id))
  // 'abc' hashes to 96354 and '0' to 48, and both are multiples of 6.
  expect(roleToFallbackBg('abc')).toBe(ordinary[0])
  for (const nothing of [undefined, null, '', 0, NaN])
    expect(roleToFallbackBg(nothing)).toBe(ordinary[0])
  expect(roleToFallbackBg(12345)).toBe(ordinary[3])
  expect(roleToFallbackBg(12345)).toContain('rgba(236,72,153,0.35)')
  expect(roleToFallbackBg('abc', true)).toContain('rgba(190,24,93,0.55)')
  expect(roleToFallbackBg('0', true)).not.toBe(roleToFallbackBg('12345', true))
})

test('tags come from a list only', () => {
  expect(tagsOf({ roleTag: '[{"text":"Wuxia"},{},null]' })).toEqual(['Wuxia'])
  // Nothing to parse, nothing again, text that is no JSON, and JSON that is no list.
  for (const roleTag of [undefined, '', 'Wuxia', '{}']) expect(tagsOf({ roleTag })).toEqual([])
})
