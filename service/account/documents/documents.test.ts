/*
 * Checks that a document in the data folder replaces the built-in one.
 */
import { mkdtempSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { expect, onTestFinished, test } from 'vitest'
import { testClient } from '../../testing/testClient'

test('the host’s own privacy policy stands in place of the sample', async () => {
  const dataDir = mkdtempSync(join(tmpdir(), 'velmora-'))
  const client = testClient(dataDir)
  onTestFinished(() => client.store.close())
  const read = async () => (await client.get('/files/privacy.md')).data
  expect(await read()).toContain('sample')
  // Written while the service is already running: the folder is looked at again on each request,
  // so the second read shows the new text without a restart.
  writeFileSync(join(dataDir, 'privacy.md'), '# Ours\n')
  expect(await read()).toBe('# Ours\n')
})
