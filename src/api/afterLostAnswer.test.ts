/*
 * Runs deleteAt against a local server that answers from a list of statuses, to show which of them
 * lead to a second request.
 */
import { expect, test, vi } from 'vitest'
import { testServer } from '@/platform/testServer'
import { deleteAt } from './afterLostAnswer'

vi.stubGlobal('localStorage', { getItem: () => null })

test.each([
  ['is done behind a gateway that knows nothing', [502, 404], true],
  ['is done at the second try', [502, 200], true],
  ['fails twice', [502, 503], false],
  ['is refused', [403], false],
  ['finds nothing', [404], false],
])('a deletion that %s', async (_, statuses, isDeleted) => {
  const left = [...statuses]
  const host = await testServer((_, answer) =>
    answer.writeHead(left.shift()!, { 'content-type': 'application/json' }).end('{}'),
  )
  expect((await deleteAt('/x', {}, { host })).ok).toBe(isDeleted)
  // A status left over would mean that the second request was never made.
  expect(left).toEqual([])
})
