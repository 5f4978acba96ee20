/*
 * Checks what comes back to the chat from elsewhere: an edited reply, the answer to a deletion and
 * saved settings. The claims in the first test build on each other, so their order matters.
 */
import { expect, test } from 'vitest'
import { memoryStorage } from '@/platform/storage'
import { claimManualEditRequest } from './manualEdit'
import { applyMemoryDeleteResponse } from './memoryDelete'
import { applyUserDefineSavedEvent, buildUserDefineSavedEvent } from './userDefineSaved'

test('an edit that arrives twice is saved once', () => {
  const claim = (requestId: string, storage?: ReturnType<typeof memoryStorage>) =>
    claimManualEditRequest({ requestId }, storage)
  const storage = memoryStorage()
  // Storage holds just the last id, so the second `A` fails, yet `A` passes again after `B`. A
  // blank id is trimmed to nothing and isn't refused.
  expect(['A', 'A', 'B', 'A', ' '].map((id) => claim(id, storage))).toEqual([
    true,
    false,
    true,
    true,
    true,
  ])
  const broken = { ...storage, set: () => expect.fail('full') }
  expect([claim('C', broken), claim('C', broken)]).toEqual([true, false])
  // With `C` these make 65 ids, one above the limit of 64, so the oldest, `C`, is forgotten.
  for (let count = 0; count < 64; count++) claim(`other ${count}`, broken)
  expect(claim('C', broken)).toBe(true)
})

test('a memory leaves the list only when the server deleted it', () => {
  const atoms = [{ atomId: '1' }, { atomId: '2' }]
  expect(applyMemoryDeleteResponse(atoms, '1', { statusCode: 204, data: { ok: true } })).toEqual([
    { atomId: '2' },
  ])
  expect(() =>
    applyMemoryDeleteResponse(atoms, '1', { statusCode: 200, data: { ok: 'true', error: 'Busy' } }),
  ).toThrow('Busy')
})

test('saved settings reach the open chat of the same role', () => {
  const saved = buildUserDefineSavedEvent(
    Object.assign({ roleId: 7 }, { selectModel: 'm2', context: 3, userName: 'Mia' }),
  )
  const settings = { selectModel: 'm1', userName: 'Ann' }
  expect(applyUserDefineSavedEvent(settings, saved, '8')).toBe(false)
  expect(applyUserDefineSavedEvent(settings, saved, '7')).toBe(true)
  // `context` is missing from the settings and `userName` isn't a projected field, so neither is
  // copied.
  expect(settings).toEqual({ selectModel: 'm2', userName: 'Ann' })
})
