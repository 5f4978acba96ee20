/*
 * Serves a page from a temporary folder and checks that its policy lists the usable hosts and
 * leaves out the rest.
 */
import { mkdtempSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { expect, onTestFinished, test } from 'vitest'
import { settings } from '@/platform/settings'
import { builtPages } from './pages'
import { createService } from './service'

test('the policy of a page names the hosts of the settings, and none that is misspelt ends it', async () => {
  const folder = mkdtempSync(join(tmpdir(), 'pages-'))
  writeFileSync(join(folder, 'index.html'), 'The app')
  const { objectHosts } = settings
  // The settings are shared by whatever imports them, so the hosts are put back even if the test
  // fails.
  onTestFinished(() => void (settings.objectHosts = objectHosts))
  // Only the last one may stay. The others hold a letter outside the allowed set, a space, and a
  // semicolon that would begin a directive of its own.
  settings.objectHosts = ['圖.test', 'a b', 'c;script-src *', 'd.test:9000']

  const { app } = createService({ dataDir: ':memory:', dev: false, pages: builtPages(folder) })
  const page = await app.request('http://here.test/', {
    headers: { 'x-forwarded-proto': 'https' },
  })
  expect(await page.text()).toBe('The app')
  const policy = page.headers.get('content-security-policy')
  for (const kind of ['img-src', 'media-src', 'font-src'])
    expect(policy).toContain(
      `${kind} 'self' data: blob: https://here.test d.test:9000 lh3.googleusercontent.com`,
    )
})
