/*
 * Signs people in to one data folder again and again, each time with another ADMINS, as if the
 * service had started anew with a changed list. A visit closes its store at the end, and the next
 * one opens the same folder, so what one leaves behind counts for those after it and their order
 * matters.
 */
import { mkdtempSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { afterAll, expect, test, vi } from 'vitest'
import { tellOfWaiting } from '../activity/tellAdministrators'
import { testClient } from '../testing/testClient'

const dataDir = mkdtempSync(join(tmpdir(), 'velmora-'))
afterAll(() => void vi.unstubAllEnvs())

test('who is named in ADMINS is an administrator for as long, and reads what came before', async () => {
  const visit = async (ADMINS: string, email: string) => {
    vi.stubEnv('ADMINS', ADMINS)
    const client = testClient(dataDir)
    await client.signIn(email)
    const path = '/ai/character/interaction/list?type=system&pageNum=0&pageSize=20'
    const { isAdmin } = (await client.get('/ai/character/userInfo')).data
    // Read before this visit reports anything, so it counts only what earlier visits have left.
    const { total } = (await client.get(path)).data
    const report = { roleId: 'mei-lantern', type: 'Other' }
    await client.post('/ai/character/reportProblem', report)
    tellOfWaiting(client.store, 'The Lantern Coast', '/pages/mine/checkWorld')
    client.store.close()
    return [isAdmin, total]
  }
  expect(await visit('', 'ann@friends.example')).toEqual([false, 0])
  expect(
    await visit('Ben@Friends.example; Ann <ann@friends.example>', 'ann@friends.example'),
  ).toEqual([true, 2])
  expect(await visit('ben@friends.example', 'ann@friends.example')).toEqual([false, 0])
  // Each visit adds one report, while the waiting notice counts once: 3 + 1 after three visits, 4
  // + 1 after four.
  expect(await visit('ben@friends.example', 'ben@friends.example')).toEqual([true, 4])
  expect(await visit('', 'admin@example.com')).toEqual([true, 5])
})
